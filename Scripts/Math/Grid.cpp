#include "Scripts/Math/Grid.h"

#include "Scripts/Math/Math.h"

#include <algorithm>

Grid::Grid(int PassedNumX, int PassedNumY, Vector2 StartXY, Vector2 EndXY) : NumX(PassedNumX), NumY(PassedNumY), LenGrid(NumX * NumY)
{
    for (int Row = 0; Row < NumY; ++Row)
    {
        for (int Column = 0; Column < NumX; ++Column)
        {
            GridPosition.push_back(
                {Math::LinearInterp(Column, 0, NumX - 1, StartXY.X, EndXY.X), Math::LinearInterp(Row, 0, NumY - 1, StartXY.Y, EndXY.Y)});
        }
    }
}

int Grid::GetClosestPositionInGridFromPosition(Vector2 PositionXY) const
{
    const auto Distance = [&](Vector2 Point) { return (Point - PositionXY).Length(); };
    return static_cast<int>(std::ranges::min_element(GridPosition, {}, Distance) - GridPosition.begin());
}
