/*
 * Works out the points of a grid once, on construction, and keeps what lies on it in a separate
 * list of keys and values. That list is searched from the front and its keys are not checked
 * against the points. LatticeGrid stores its points and values in two lists that run in step.
 */
#include "Scripts/Math/Grid.h"

#include "Engine/System/Console.h"
#include "Scripts/Math/Math.h"

#include <algorithm>

Grid::Grid(int PassedNumX, int PassedNumY, Vector2 StartXY, Vector2 EndXY) : NumX(PassedNumX), NumY(PassedNumY), LenGrid(NumX * NumY)
{
    for (int Row = 0; Row < NumY; ++Row)
    {
        for (int Column = 0; Column < NumX; ++Column)
        {
            // Three columns from 0 to 100 lie at 0, 50 and 100. With a count of 1 the
            // interpolation would divide by zero.
            GridPosition.push_back(
                {Math::LinearInterp(Column, 0, NumX - 1, StartXY.X, EndXY.X), Math::LinearInterp(Row, 0, NumY - 1, StartXY.Y, EndXY.Y)});
        }
    }
}

int Grid::GetClosestPositionInGridFromPosition(Vector2 PositionXY) const
{
    const auto Distance = [&](Vector2 Point) { return (Point - PositionXY).Length(); };
    // The distance from the start of the list is the flat index, and min_element returns the first
    // of equal points.
    return static_cast<int>(std::ranges::min_element(GridPosition, {}, Distance) - GridPosition.begin());
}

void Grid::SetInGrid(int Key, const Value& Val)
{
    const auto Found = std::ranges::find(GridIndex, Key, &std::pair<int, Value>::first);
    if (Found == GridIndex.end())
    {
        GridIndex.emplace_back(Key, Val);
    }
    else
    {
        // Overwriting in place keeps the key's position, on which the search by value depends.
        Found->second = Val;
    }
}

Value Grid::GetFromGrid(int Key) const
{
    const auto Found = std::ranges::find(GridIndex, Key, &std::pair<int, Value>::first);
    return Found == GridIndex.end() ? Value() : Found->second;
}

std::optional<int> Grid::GetFromGridByValue(const Value& Val) const
{
    const auto Found = std::ranges::find(GridIndex, Val, &std::pair<int, Value>::second);
    return Found == GridIndex.end() ? std::nullopt : std::optional(Found->first);
}

// A key that was never set counts as null here and is entered. Moving a value to an unset key thus
// leaves a null entry under the old one.
void Grid::SwapInGrid(int Key1, int Key2)
{
    const Value First = GetFromGrid(Key1);
    SetInGrid(Key1, GetFromGrid(Key2));
    SetInGrid(Key2, First);
}

void LatticeGrid::AddLatticePoint(Vector2 Point, double Val)
{
    LatticePoints.push_back(Point);
    Values.push_back(Val);
}

std::optional<double> LatticeGrid::GetValueByPoint(Vector2) const
{
    if (LatticePoints.size() < 4)
    {
        Print("ERROR: Need at least 4 points in Lattice Grid!");
    }
    return {};
}
