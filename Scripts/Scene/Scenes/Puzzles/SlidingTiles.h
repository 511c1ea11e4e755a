#pragma once

#include "Scripts/Scene/BaseGameScene/ScenePuzzle.h"

#include <optional>

// Tiles on a board with one gap, into which a neighbouring tile can slide. Cells are counted row by row; each holds the number of the
// cell that its tile belongs on, the gap -1. It is solved with the gap at the top right.
class SlidingTiles : public PuzzleRules
{
public:
    static constexpr int Gap = -1;

    SlidingTiles(int PassedColumns, std::vector<int> PassedStart);

    // The tile on the cell slides into the gap beside it. Answers the cell where it is then; nothing when there is no gap beside it.
    std::optional<int> Slide(int Cell);

    int GetColumns() const { return Columns; }
    int GetTile(int Cell) const { return Tiles[Cell]; }

    std::vector<int> GetPositions() const override { return Tiles; }
    void SetPositions(const std::vector<int>& Saved) override; // anything else than all tiles with one gap becomes the start
    bool IsSolved() const override { return Tiles == GetSolution(); }
    void Solve() override { Tiles = GetSolution(); }
    void Reset() override { Tiles = Start; }

private:
    std::vector<int> GetSolution() const;

    const int Columns;
    const std::vector<int> Start;
    std::vector<int> Tiles;
};
