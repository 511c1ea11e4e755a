/*
 * Checks the arithmetic behind turns and grids with plain values and no running game. A grid
 * numbers its points row by row and can hold a value under each number.
 */
#include "Scripts/Math/Math.h"
#include "Scripts/Math/Grid.h"

#include <gtest/gtest.h>

TEST(Math, FindsTheShortestTurn)
{
    struct
    {
        // A half turn could go either way, so its sign is pinned: 0 to 180 gives -180.
        double From, To, Turn;
    } Cases[] = {{350, 10, 20}, {10, 350, -20}, {0, 180, -180}, {180, 0, 180}, {-90, 270, 0}, {0, 720 + 90, 90}};
    for (const auto& [From, To, Turn] : Cases)
    {
        EXPECT_NEAR(Math::GetShortestAngle(From, To), Turn, 1e-9) << From << " to " << To;
    }
}

TEST(Math, InterpolatesBeyondBothEnds)
{
    EXPECT_DOUBLE_EQ(Math::LinearInterp(1.5, 0, 1, 10, 20), 25);
    // The input range falls here: 0.25 is three quarters of the way from 1 to 0, hence 3 of 4.
    EXPECT_DOUBLE_EQ(Math::LinearInterp(0.25, 1, 0, 0, 4), 3);
}

TEST(Grid, NumbersItsPointsRowByRow)
{
    const Grid Points(3, 2, {0, 0}, {1, 1});
    EXPECT_EQ(Points.GetGridValueForFlatIndex(1), (Vector2{0.5, 0}));
    EXPECT_EQ(Points.GetGridValueForXY(2, 1), (Vector2{1, 1}));
    EXPECT_EQ(Points.ConvertFlatIndexToXY(5), (IntPair{2, 1}));
    EXPECT_EQ(Points.GetClosestPositionInGridFromPosition({0.4, 0.9}), 4);
    // 0.25 is as far from point 0 as from point 1; the lower number wins.
    EXPECT_EQ(Points.GetClosestPositionInGridFromPosition({0.25, 0}), 0);
}

TEST(Grid, KnowsWhatLiesWhereAfterASwap)
{
    Grid Board(3, 3, {0, 0}, {1, 1});
    Board.SetInGrid(5, "knight");
    Board.SetInGrid(3, "rook");
    Board.SetInGrid(4, "knight");
    EXPECT_EQ(Board.GetFromGridByValue("knight"), 5) << "the first one set";
    Board.SwapInGrid(5, 7);
    EXPECT_EQ(Board.GetFromGrid(5), Value());
    EXPECT_EQ(Board.GetFromGrid(7), "knight");
    EXPECT_EQ(Board.GetFromGridByValue("rook"), 3);
    EXPECT_EQ(Board.GetFromGridByValue("queen"), std::nullopt);
}
