/*
 * Tests the rules of three puzzle parts without starting a game: locks whose parts turn in a
 * circle, sliders that snap to stops, and tiles that slide into a gap. Small tables of cases hold
 * the inputs beside the expected results. Saved positions get special attention, since a puzzle
 * must stay solvable whatever a save holds. For the sliding tiles, a helper works out by parity
 * whether a layout can be reached.
 */
#include "Scripts/Scene/BaseGameScene/CycleLock.h"
#include "Scripts/Scene/BaseGameScene/SliderLock.h"
#include "Scripts/Scene/Scenes/Puzzles/SlidingTiles.h"
#include "Scripts/Scene/Solutions.h"

#include <algorithm>
#include <gtest/gtest.h>

TEST(CycleLock, OpensFromAnyPositionsThatASaveMayHold)
{
    // The first two saves hold numbers outside 0 to 3, such as 9, -5 and 1000. The last is the
    // solution itself, which must count as solved without a turn.
    const std::vector<int> Saves[] = {{8, 9, 4, 6, 6, 7, 8, 8, 1}, {-1, -5, 1000, 0, 0, 0, 0, 0, 0}, Solutions::StorageDoor};
    for (const std::vector<int>& Saved : Saves)
    {
        CycleLock Knobs(4, Solutions::StorageDoor);
        Knobs.SetPositions(Saved);
        for (int Knob = 0; Knob < 9; ++Knob)
        {
            // From a valid position three turns reach any other of the four. The limit keeps a
            // knob that never gets there from hanging the test.
            for (int Turns = 0; Turns < 4 && Knobs.GetPosition(Knob) != Solutions::StorageDoor[Knob]; ++Turns)
            {
                Knobs.Turn(Knob);
            }
        }
        EXPECT_TRUE(Knobs.IsSolved());
    }
}

TEST(CycleLock, TurnsRoundAndRoundBothWays)
{
    struct
    {
        int Part, Steps, From, To;
    } Cases[] = {{0, 1, 9, 1}, {0, -1, 1, 9}, {1, 1, 3, 0}, {1, -1, 0, 3}, {1, 1, 0, 1}};
    for (const auto& Case : Cases)
    {
        CycleLock Lock({{.NumPositions = 9, .First = 1}, {.NumPositions = 4}}, {5, 1});
        // Both parts get the same number, but only the one under test is read afterwards. Part 0
        // runs from 1 to 9, so one step from 9 leads to 1; part 1 runs from 0 to 3, so one step
        // from 3 leads to 0.
        Lock.SetPositions({Case.From, Case.From});
        Lock.Turn(Case.Part, Case.Steps);
        EXPECT_EQ(Lock.GetPosition(Case.Part), Case.To) << "part " << Case.Part << " from " << Case.From << " by " << Case.Steps;
    }
}

TEST(Slot, BringsASliderToTheNearestStop)
{
    // Six stops make five gaps of 0.1, so the border between stop 1 at 0.2 and stop 2 at 0.3 lies
    // at 0.25, which the values 0.249 and 0.251 straddle.
    const Slot Down{{0.5, 0.1}, {0.5, 0.6}, 6};
    const Slot Slanting{{0.2, 0.8}, {0.8, 0.4}, 3};
    EXPECT_EQ(Down.FindStop({0.5, 0.1}), 0);
    EXPECT_EQ(Down.FindStop({0.5, 0.249}), 1);
    EXPECT_EQ(Down.FindStop({0.5, 0.251}), 2);
    EXPECT_EQ(Down.FindStop({0.5, 0.6}), 5);
    for (int Stop = 0; Stop < 3; ++Stop)
    {
        EXPECT_EQ(Slanting.FindStop(Slanting.GetPoint(Stop)), Stop);
    }
}

TEST(SlidingTiles, SlideOnlyIntoTheGapBesideThem)
{
    struct
    {
        int Cell;
        std::optional<int> NewCell;
    } Cases[] = {{4, {}}, {0, {}}, {2, {}}, {1, 4}, {3, 4}, {5, 4}, {7, 4}, {6, {}}};
    for (const auto& Case : Cases)
    {
        // Built anew for each case, because a slide moves the gap away from cell 4, the middle.
        SlidingTiles Tiles(3, {3, 8, 1, 4, SlidingTiles::Gap, 7, 0, 6, 5});
        EXPECT_EQ(Tiles.Slide(Case.Cell), Case.NewCell) << "cell " << Case.Cell;
    }
    // The end of one row is no neighbour of the beginning of the next.
    SlidingTiles Tiles(3, {0, 1, SlidingTiles::Gap, 3, 4, 5, 6, 7, 8});
    EXPECT_EQ(Tiles.Slide(3), std::nullopt);
}

TEST(SlidingTiles, ASavedLayoutThatCannotBeSolvedBecomesTheStart)
{
    const std::vector<int> Start = Solutions::BuriedBoxStart;
    const std::vector<int> Bad[] = {{0, 1, 2, 3, 4, 5, 6, 7, 8}, {0, 0, -1, 3, 4, 5, 6, 7, 8}, {-1, -1, -1, 3, 4, 5, 6, 7, 8}};
    for (const std::vector<int>& Saved : Bad)
    {
        SlidingTiles Tiles(3, Start);
        // The tiles already hold Start, and a refused save must leave it in place.
        Tiles.SetPositions(Saved);
        EXPECT_EQ(Tiles.GetPositions(), Start);
    }
}

// Whether slides lead from one layout to the other: each slide swaps the gap with a neighbour, so the order of the tiles and the gap's
// way must have the same parity.
static bool CanReach(const std::vector<int>& From, const std::vector<int>& To, int Columns)
{
    std::vector<int> Tiles = From;
    const auto GapCell = [](const std::vector<int>& Layout) {
        return static_cast<int>(std::ranges::find(Layout, SlidingTiles::Gap) - Layout.begin());
    };
    const int GapFrom = GapCell(From);
    const int GapTo = GapCell(To);
    int Swaps = std::abs(GapFrom % Columns - GapTo % Columns) + std::abs(GapFrom / Columns - GapTo / Columns);
    for (std::size_t Cell = 0; Cell < Tiles.size(); ++Cell)
    {
        // Brings the right number into this cell. Cells before it are finished and are not
        // disturbed, as the numbers differ.
        const auto Found = std::ranges::find(Tiles, To[Cell]);
        if (Found != Tiles.begin() + static_cast<std::ptrdiff_t>(Cell))
        {
            std::swap(*Found, Tiles[Cell]);
            ++Swaps;
        }
    }
    return Swaps % 2 == 0;
}

TEST(SlidingTiles, BothStartsOfTheBuriedBoxCanBeSolved)
{
    for (const auto& [Start, Columns] : {std::pair(Solutions::BuriedBoxStart, 3), std::pair(Solutions::BuriedBoxStartHard, 4)})
    {
        SlidingTiles Solved(Columns, Start);
        EXPECT_FALSE(Solved.IsSolved());
        // Solve sets the final layout directly, so CanReach must show that slides could lead there
        // too.
        Solved.Solve();
        EXPECT_TRUE(Solved.IsSolved());
        EXPECT_TRUE(CanReach(Start, Solved.GetPositions(), Columns));
    }
}
