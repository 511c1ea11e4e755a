/*
 * Moves tiles by swapping one with the gap, and derives the solved board from the size of the
 * start and the number of columns.
 */
#include "Scripts/Scene/Scenes/Puzzles/SlidingTiles.h"

#include <algorithm>
#include <cstdlib>
#include <numeric>

SlidingTiles::SlidingTiles(int PassedColumns, std::vector<int> PassedStart)
    : Columns(PassedColumns), Start(std::move(PassedStart)), Tiles(Start)
{}

std::optional<int> SlidingTiles::Slide(int Cell)
{
    const int GapCell = static_cast<int>(std::ranges::find(Tiles, Gap) - Tiles.begin());
    const int Across = std::abs(Cell % Columns - GapCell % Columns);
    const int Down = std::abs(Cell / Columns - GapCell / Columns);
    // Neighbouring numbers aren't enough: with three columns, cells 2 and 3 lie on different rows,
    // which gives 2 + 1 = 3 and no move.
    if (Across + Down != 1)
    {
        return {};
    }
    std::swap(Tiles[Cell], Tiles[GapCell]);
    return GapCell;
}

void SlidingTiles::SetPositions(const std::vector<int>& Saved)
{
    Tiles = std::ranges::is_permutation(Saved, Start) ? Saved : Start;
}

std::vector<int> SlidingTiles::GetSolution() const
{
    std::vector<int> Solved(Start.size());
    std::iota(Solved.begin(), Solved.end(), 0);
    // The gap replaces the last number of the top row, so with three columns no tile is numbered
    // 2.
    Solved[Columns - 1] = Gap;
    return Solved;
}
