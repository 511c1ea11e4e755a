/*
 * Tests the rules of two button locks without opening a scene. PinLock compares each push with a
 * fixed sequence, while HexButtons moves a pushed button together with its neighbours.
 */
#include "Scripts/Scene/Scenes/Bunkhouse/HexButtons.h"
#include "Scripts/Scene/Scenes/LivingArea/PinLock.h"

#include <algorithm>
#include <gtest/gtest.h>

TEST(PinLock, SlipsAtTheFirstWrongPush)
{
    struct
    {
        std::vector<int> Pushes;
        bool bSlips;
        bool bOpens;
    } Cases[] = {{{1, 3, 1}, false, false}, {{3}, true, false}, {{1, 3, 1, 1}, true, false}, {{1, 3, 1, 0}, false, true}};
    // After 1, 3, 1 the lock waits for 0: a push of 1 makes it slip, and a push of 0 opens it.
    for (const auto& Case : Cases)
    {
        PinLock Lock({1, 3, 1, 0});
        for (const int Pin : Case.Pushes)
        {
            // Checked before each push, so a slip may come from the last push alone.
            EXPECT_FALSE(Lock.HasSlipped());
            Lock.Push(Pin);
        }
        EXPECT_EQ(Lock.HasSlipped(), Case.bSlips);
        EXPECT_EQ(Lock.IsSolved(), Case.bOpens);
    }
}

TEST(HexButtons, TakeThoseAlongThatTouchThem)
{
    // The buttons lie in staggered rows of 5, 6 and 5. Button 7 in the middle row touches 6 and 8
    // beside it, 1 and 2 above, 12 and 13 below.
    const std::pair<int, std::vector<int>> Cases[] = {{0, {0, 1, 5, 6}},    {4, {3, 4, 9, 10}},           {5, {0, 5, 6, 11}},
                                                      {10, {4, 9, 10, 15}}, {7, {1, 2, 6, 7, 8, 12, 13}}, {14, {8, 9, 13, 14, 15}}};
    for (const auto& [Pushed, Moved] : Cases)
    {
        HexButtons Buttons;
        Buttons.Push(Pushed);
        for (int Button = 0; Button < HexButtons::NumButtons; ++Button)
        {
            EXPECT_EQ(Buttons.IsIn(Button), std::ranges::find(Moved, Button) != Moved.end()) << Pushed << " " << Button;
        }
    }
}

TEST(HexButtons, OpenInSixPushes)
{
    HexButtons Buttons;
    // Each button is moved an odd number of times: 0 by the pushes of 0, 1 and 6, but 13 by that
    // of 12 alone.
    for (const int Button : {0, 1, 6, 9, 11, 12})
    {
        EXPECT_FALSE(Buttons.IsSolved());
        Buttons.Push(Button);
    }
    EXPECT_TRUE(Buttons.IsSolved());
}
