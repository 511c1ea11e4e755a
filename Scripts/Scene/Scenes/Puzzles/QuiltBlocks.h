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

    // As notes name it that stand in for the picture.
    std::string GetName(int Fabric) const
    {
        const char* const Names[] = {"dots", "stripes", "checks", "stars", "waves", "leaves"};
        return Names[GetColor(Fabric)];
    }

    // As its clue shows it.
    std::string Describe() const
    {
        std::string Text;
        for (std::size_t Patch = 0; Patch < Solution.size(); ++Patch)
        {
            Text += "\n" + std::to_string(Patch + 1) + " " + GetName(Solution[Patch]);
        }
        return Text;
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
