#pragma once

#include "Scripts/Scene/Progress.h"
#include "Scripts/Scene/Solutions.h"

// A picture of a patch; some patches consist of two.
struct QuiltPiece
{
    int Patch;
    std::string Part; // what its file adds to the other's name
};

// A quilt block: a lock whose patches each take one of four fabrics, and what its clue shows.
struct QuiltBlock
{
    std::string Key; // of the progress, "solved" once it is
    std::vector<int> Solution;
    std::vector<int> Colors;           // the number of the picture for each of the four fabrics
    std::vector<int> ColorsColorBlind; // the same for colour-blind players, if there are others for them
    std::vector<QuiltPiece> Pieces;    // from the lowest to the uppermost

    // The picture of a patch that has a fabric.
    int GetColor(int Fabric) const { return (IsColourBlind() && !ColorsColorBlind.empty() ? ColorsColorBlind : Colors)[Fabric]; }

    // What stands in for the picture.
    std::string GetThing(const QuiltPiece& Piece, int Fabric) const
    {
        return "cloth" + std::to_string(GetColor(Fabric)) + " " + Key + "_" + std::to_string(Piece.Patch) + Piece.Part;
    }

    // The first patches as the clue shows them, or all.
    std::string GetThing(int NumPatches = 100) const
    {
        std::string Sewn;
        for (const QuiltPiece& Piece : Pieces) { Sewn += Piece.Patch < NumPatches ? GetThing(Piece, Solution[Piece.Patch]) + "," : ""; }
        return Sewn;
    }
};

// The three that lock the steamer trunk.
namespace QuiltBlocks
{
inline const QuiltBlock Left{.Key = "3_QB1",
                             .Solution = Solutions::FirstQuiltBlock,
                             .Colors = {0, 1, 2, 5},
                             .ColorsColorBlind = {0, 1, 3, 4},
                             .Pieces = {{0}, {2}, {1}, {4}, {3}, {5}}};
inline const QuiltBlock Middle{.Key = "3_QB2",
                               .Solution = Solutions::SecondQuiltBlock,
                               .Colors = {0, 1, 4, 5},
                               .Pieces = {{0}, {1}, {2}, {4}, {3}, {5}, {0, "_extra"}}};
inline const QuiltBlock Right{.Key = "3_QB3",
                              .Solution = Solutions::ThirdQuiltBlock,
                              .Colors = {1, 2, 3, 5},
                              .ColorsColorBlind = {1, 0, 3, 4},
                              .Pieces = {{0}, {2}, {1}, {4}, {3}, {5}, {6}}};
}
