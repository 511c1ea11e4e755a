/*
 * Tests the puzzles of the hatch, the swapped picture, the voltmeter and the fuse board by calling
 * their logic directly. One part follows moves step by step, from dials that swing to and fro to
 * tiles that are brought home one by one. The other hands over saved positions and expects
 * SetPositions to tell possible ones from impossible ones by its result.
 */
#include "Scripts/Scene/Scenes/EquipmentShed/SwappedTiles.h"
#include "Scripts/Scene/Scenes/RadioCompound/FuseBoard.h"
#include "Scripts/Scene/Scenes/RadioCompound/VoltmeterRoll.h"
#include "Scripts/Scene/Scenes/Tower/HatchDials.h"
#include "Scripts/Scene/Solutions.h"

#include <gtest/gtest.h>

TEST(HatchDials, TurnToAndFro)
{
    struct
    {
        int Start;
        std::vector<int> Following;
    } Cases[] = {{0, {45, 90, 135, 90, 45, 0, 45}}, {90, {135, 90}}, {135, {90, 45, 0}}};
    for (const auto& [Start, Following] : Cases)
    {
        HatchDials Dials(Solutions::TowerHatch);
        EXPECT_TRUE(Dials.SetPositions({0, Start, 0, 0, 0, 0}));
        for (const int Angle : Following)
        {
            Dials.Turn(1);
            EXPECT_EQ(Dials.GetPositions(), std::vector({0, Angle, 0, 0, 0, 0})) << "from " << Start;
        }
    }
}

TEST(SwappedTiles, OneAfterAnotherIsBroughtHome)
{
    SwappedTiles Tiles(25);
    ASSERT_TRUE(Tiles.SetPositions({10, 23, 8, 22, 0, 9, 7, 17, 16, 11, 6, 14, 18, 5, 20, 24, 21, 4, 1, 13, 12, 19, 15, 3, 2}));
    int Swaps = 0;
    // The layout consists of two rings of misplaced tiles, one of 6 and one of 19. A ring of n
    // tiles needs n - 1 swaps, hence 5 + 18 = 23. The limit of 25 ends the loop if no progress is
    // made.
    while (!Tiles.IsSolved() && Swaps < 25)
    {
        Tiles.BringOneHome();
        ++Swaps;
        EXPECT_EQ(Tiles.GetTile(0), 0);
    }
    EXPECT_EQ(Swaps, 23);

    Tiles.BringOneHome(); // as when the progress was lost, but not the picture
    EXPECT_TRUE(Tiles.IsSolved());
}

TEST(VoltmeterRoll, TurnsItsDrumsAsTheVoltagePasses)
{
    struct
    {
        VoltmeterRoll Roll;
        double Volts;
        std::array<int, 3> Frames;
    } Cases[] = {
        {{0, 0}, 0.0, {0, 0, 0}},      {{0, 360}, 360.0, {30, 18, 0}}, {{0, 10}, 7.5, {0, 2, 2}},     {{120, 150}, 135.0, {10, 10, 5}},
        {{90, 150}, 120.0, {5, 6, 0}}, {{90, 150}, 90.0, {0, 27, 0}},  {{150, 90}, 105.0, {2, 1, 5}}, {{110, 110}, 110.0, {10, 3, 0}},
    };
    for (const auto& [Roll, Volts, Frames] : Cases)
    {
        const double Way = Roll.To - Roll.From;
        // GetFrames takes the share of the way covered: from 150 to 90, 105 volts is -45 / -60 =
        // 0.75. A roll without a way counts as finished, which also avoids dividing by zero.
        EXPECT_EQ(Roll.GetFrames(Way != 0.0 ? (Volts - Roll.From) / Way : 1.0), Frames) << Volts;
    }
    // The time does not grow in proportion: 60 volts take 1.07, and six times as many take 1.65.
    EXPECT_NEAR(VoltmeterRoll({90, 150}).GetSeconds(), 1.07, 1e-9);
    EXPECT_NEAR(VoltmeterRoll({360, 0}).GetSeconds(), 1.65, 1e-9);
}

// The lock then begins as in a new game.
TEST(SavedPuzzle, IsRefusedWhenItCantBe)
{
    HatchDials Dials(Solutions::TowerHatch);
    // 180 lies beyond the last angle of 135, and 50 is no multiple of 45.
    EXPECT_FALSE(Dials.SetPositions({0, 90, 135, 180, 0, 0}));
    EXPECT_FALSE(Dials.SetPositions({0, 90, 135, 50, 0, 0}));

    SwappedTiles Tiles(4);
    // Four tiles are numbered 0 to 3, each once: the first layout repeats 1, the second holds a 4.
    EXPECT_FALSE(Tiles.SetPositions({0, 1, 1, 2}));
    EXPECT_FALSE(Tiles.SetPositions({1, 2, 3, 4}));

    FuseBoard Board(Solutions::FuseBoard, true);
    EXPECT_TRUE(Board.SetPositions({61, 0, 40, 48, 50, 26, 13, 65, 9, 11})); // as in a new game
    // Compared with the accepted layout, this one uses 61 twice; the next two hold numbers out of
    // range.
    EXPECT_FALSE(Board.SetPositions({61, 0, 40, 61, 50, 26, 13, 65, 9, 11}));
    EXPECT_FALSE(Board.SetPositions({90, 0, 40, 48, 50, 26, 13, 65, 9, 11}));
    EXPECT_FALSE(Board.SetPositions({61, -4, 40, 48, 50, 26, 13, 65, 9, 1000}));
}
