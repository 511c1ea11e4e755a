/*
 * Plays courses of frames on a picture, forwards and backwards, and compares the frame after a
 * given time. Frames between two keys are rounded down.
 */
#include "Engine/Draw/FrameAnimation.h"
#include "Tests/TestProgram.h"

#include <gtest/gtest.h>

TEST(FrameAnimation, ShowsTheFrameOfItsTime)
{
    TestProgram Test;
    auto* Sheet = Test.Game.Nodes.GetRoot().Create<Picture>();
    auto* Player = Sheet->Create<FrameAnimation>(*Sheet);
    Player->Add("linear", 1.0, {{0.0, 0.0}, {1.0, 10.0}}, FrameCourse::Linear);
    // A stepped course holds each frame until the next key: 28 still shows at 0.25, and 29 at 0.5.
    Player->Add("stepped", 0.9, {{0.0, 28.0}, {0.3, 29.0}, {0.6, 0.0}}, FrameCourse::Stepped);
    // The level handles, half a second long, make it start and end slowly: at 0.2 it still shows
    // 0, where a straight line would show 2.
    Player->Add("eased", 1.0, {{0.0, 0.0, {}, {0.5, 0.0}}, {1.0, 10.0, {-0.5, 0.0}, {}}}, FrameCourse::Curved);
    Player->Add("loop", 1.0, {{0.0, 0.0}, {1.0, 10.0}}, FrameCourse::Linear, true);
    struct
    {
        const char* Run;
        bool bForward;
        double Seconds;
        int Frame;
        bool bPlays;
    } Cases[] = {
        {"linear", true, 0.55, 5, true},  {"linear", true, 1.5, 10, false},  {"linear", false, 0.25, 7, true},
        {"linear", false, 1.5, 0, false}, {"stepped", true, 0.25, 28, true}, {"stepped", true, 0.5, 29, true},
        {"stepped", true, 0.8, 0, true},  {"eased", true, 0.2, 0, true},     {"eased", true, 0.6, 6, true},
        {"eased", true, 0.8, 9, true},    {"loop", true, 1.25, 2, true},     {"loop", false, 1.25, 7, true},
    };
    for (const auto& Case : Cases)
    {
        // Starts anew even if the same course is still running: "eased" shows 6 after 0.6 s, not
        // the 9 that 0.2 + 0.6 would give.
        Player->Play(Case.Run, Case.bForward);
        Test.Run(Case.Seconds);
        EXPECT_EQ(Sheet->GetFrame(), Case.Frame) << Case.Run << " after " << Case.Seconds;
        EXPECT_EQ(Player->IsPlaying(), Case.bPlays) << Case.Run << " after " << Case.Seconds;
    }

    Player->Play("linear");
    Test.Run(0.35);
    Player->Pause();
    Test.Run(1.0);
    EXPECT_EQ(Sheet->GetFrame(), 3);
    // After a pause the time is kept: 0.35 + 0.2 = 0.55 gives frame 5, while a new start would
    // give 2.
    Player->Play("linear");
    Test.Run(0.2);
    EXPECT_EQ(Sheet->GetFrame(), 5) << "it goes on from where it was paused";
}
