#pragma once

#include <algorithm>
#include <string>
#include <vector>

// Rows of circles, as clues show buttons, holes and stops. Places are counted row by row, beginning with First; those given are filled.
// Fonts have both of these circles or neither, so that they stand on one line.
inline std::string DrawMarks(const std::vector<int>& Filled, int Columns, int Rows, int First = 0)
{
    std::string Text;
    for (int Place = 0; Place < Columns * Rows; ++Place)
    {
        Text += Place == 0 ? "" : Place % Columns == 0 ? "\n" : " ";
        Text += std::ranges::find(Filled, First + Place) != Filled.end() ? "⚫" : "⚪";
    }
    return Text;
}
