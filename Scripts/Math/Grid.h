#pragma once

#include "Engine/Math/Vector2.h"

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

private:
    std::vector<Vector2> GridPosition;
};
