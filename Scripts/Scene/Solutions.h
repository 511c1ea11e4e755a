#pragma once

#include <string>
#include <vector>

// What opens the locks of the game. The lock, the hint and the picture of the clue all read it here.
namespace Solutions
{
// The four digits of the journal's padlock, which are the number on the badge.
inline const std::vector<int> JournalPadlock = {5, 1, 9, 7};

// The nine knobs on the storage-room door, as the insects on the display board in the attic sit: column by column, from the top.
inline const std::vector<int> StorageDoor = {2, 1, 3, 0, 2, 1, 3, 0, 2};

// How the tiles on the buried box lie at first, row by row; -1 is the gap.
inline const std::vector<int> BuriedBoxStart = {3, 8, 1, 4, -1, 7, 0, 6, 5};
inline const std::vector<int> BuriedBoxStartHard = {8, 0, 5, 1, 6, 4, 10, 2, 9, -1, 11, 7};

// As the sketch card of a clue tells it.
inline std::string ToText(const std::vector<int>& Positions)
{
    std::string Text;
    for (const int Position : Positions)
    {
        Text += (Text.empty() ? "" : " ") + std::to_string(Position);
    }
    return Text;
}
}
