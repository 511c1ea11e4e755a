#pragma once

#include "Scripts/Scene/BaseGameScene/ScenePuzzle.h"

#include <algorithm>
#include <numeric>

// The tiles of a picture, which swap places two at a time until each lies in the cell of its own number.
class SwappedTiles : public PuzzleRules
{
public:
    explicit SwappedTiles(int NumTiles) : Tiles(NumTiles) { SwappedTiles::Solve(); }

    int GetTile(int Cell) const { return Tiles[Cell]; }
    void Swap(int First, int Second) { std::swap(Tiles[First], Tiles[Second]); }

    // The first cell with a wrong tile, if there is one, gets its own.
    void BringOneHome()
    {
        for (int Cell = 0; Cell < static_cast<int>(Tiles.size()); ++Cell)
        {
            if (Tiles[Cell] != Cell) { return Swap(Cell, static_cast<int>(std::ranges::find(Tiles, Cell) - Tiles.begin())); }
        }
    }

    std::vector<int> GetPositions() const override { return Tiles; }
    bool SetPositions(const std::vector<int>& Saved) override
    {
        const bool bIsComplete = std::ranges::is_permutation(Saved, Tiles); // one of each
        if (bIsComplete) { Tiles = Saved; }
        return bIsComplete;
    }
    bool IsSolved() const override { return std::ranges::is_sorted(Tiles); }
    void Solve() override { std::iota(Tiles.begin(), Tiles.end(), 0); }

private:
    std::vector<int> Tiles; // of each cell
};
