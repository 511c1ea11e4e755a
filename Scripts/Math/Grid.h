#pragma once

#include "Engine/Math/Vector2.h"
#include "Engine/System/Value.h"

#include <optional>
#include <utility>
#include <vector>

// The evenly spaced points between two corners, row by row, for puzzles that are laid out on a lattice. Both counts are at least 2.
class Grid
{
public:
    Grid(int PassedNumX, int PassedNumY, Vector2 StartXY, Vector2 EndXY);

    const int NumX;
    const int NumY;
    const int LenGrid;

    IntPair ConvertFlatIndexToXY(int FlatIndex) const { return {FlatIndex % NumX, FlatIndex / NumX}; }
    int ConvertXYToFlatIndex(int XIndex, int YIndex) const { return YIndex * NumX + XIndex; }
    Vector2 GetGridValueForFlatIndex(int FlatIndex) const { return GridPosition.at(static_cast<std::size_t>(FlatIndex)); }
    Vector2 GetGridValueForXY(int XIndex, int YIndex) const { return GetGridValueForFlatIndex(ConvertXYToFlatIndex(XIndex, YIndex)); }

    // The index of the nearest point, the lowest one when several are equally near.
    int GetClosestPositionInGridFromPosition(Vector2 PositionXY) const;

    // What lies where: a value for each key, null for one that was never set.
    void SetInGrid(int Key, const Value& Val);
    Value GetFromGrid(int Key) const;
    std::optional<int> GetFromGridByValue(const Value& Val) const; // the key that was set first, of several
    void SwapInGrid(int Key1, int Key2);

private:
    std::vector<Vector2> GridPosition;
    std::vector<std::pair<int, Value>> GridIndex; // in the order in which the keys were first set
};

// Points that lie anywhere, with a value each. No scene has them so far, so nothing is worked out from them.
class LatticeGrid
{
public:
    void AddLatticePoint(Vector2 Point, double Val);
    std::optional<double> GetValueByPoint(Vector2 Point) const; // none, even with the four points that it takes

private:
    std::vector<Vector2> LatticePoints;
    std::vector<double> Values;
};
