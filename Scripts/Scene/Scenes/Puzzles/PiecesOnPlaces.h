#pragma once

#include "Scripts/Manager/Layout.h"
#include "Scripts/Scene/BaseGameScene/ScenePuzzle.h"

#include <algorithm>
#include <map>
#include <set>

// Places of a board between four corners, numbered row by row. A line of them has one row, a single one also one column.
struct PlaceGrid
{
    int First;
    int Columns;
    int Rows;
    Vector2 TopLeft;
    Vector2 TopRight{};
    Vector2 BottomLeft{};
    Vector2 BottomRight{};
};

// Pieces on numbered places. One that is let go takes the nearest place, and what lies there takes its old one.
class PiecesOnPlaces : public PuzzleRules
{
public:
    // With groups, so many pieces after one another can stand in for each other.
    PiecesOnPlaces(const std::vector<PlaceGrid>& Grids, std::vector<int> PassedSolution, int PassedGroupSize = 1)
        : Solution(std::move(PassedSolution)), GroupSize(PassedGroupSize), Pieces(Solution)
    {
        for (const PlaceGrid& Grid : Grids) { AddPlaces(Grid); }
    }

    Vector2 GetPoint(int Piece) const { return Places.at(Pieces[Piece]); }

    // Answers which one has made room for it, or -1.
    int Drop(int Piece, Vector2 Point)
    {
        const auto GetWay = [Point](const auto& Place) { return Layout::GetDistance(Place.second, Point); };
        const int Nearest = std::ranges::min_element(Places, {}, GetWay)->first;
        const auto Other = std::ranges::find(Pieces, Nearest);
        const int Yielding = Nearest != Pieces[Piece] && Other != Pieces.end() ? static_cast<int>(Other - Pieces.begin()) : -1;
        std::ranges::replace(Pieces, Nearest, Pieces[Piece]);
        Pieces[Piece] = Nearest;
        return Yielding;
    }

    std::vector<int> GetPositions() const override { return Pieces; }
    bool SetPositions(const std::vector<int>& Saved) override
    {
        Pieces = Saved;
        return std::ranges::all_of(Saved, [this](int Place) { return Places.contains(Place); }) &&
               std::set(Saved.begin(), Saved.end()).size() == Saved.size();
    }
    bool IsSolved() const override
    {
        for (std::size_t First = 0; First < Pieces.size(); First += GroupSize)
        {
            const auto Goals = Solution.begin() + First;
            if (!std::is_permutation(Goals, Goals + GroupSize, Pieces.begin() + First)) { return false; }
        }
        return true;
    }
    void Solve() override { Pieces = Solution; }

private:
    void AddPlaces(const PlaceGrid& Grid)
    {
        for (int Number = 0; Number < Grid.Columns * Grid.Rows; ++Number)
        {
            const double Across = Number % Grid.Columns / std::max(Grid.Columns - 1.0, 1.0);
            const double Down = Number / Grid.Columns / std::max(Grid.Rows - 1.0, 1.0);
            const Vector2 Above = Grid.TopLeft + (Grid.TopRight - Grid.TopLeft) * Across;
            const Vector2 Below = Grid.BottomLeft + (Grid.BottomRight - Grid.BottomLeft) * Across;
            Places[Grid.First + Number] = Above + (Below - Above) * Down;
        }
    }

    std::map<int, Vector2> Places;
    const std::vector<int> Solution;
    const int GroupSize;
    std::vector<int> Pieces;
};
