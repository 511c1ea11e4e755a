#pragma once

#include "Scripts/Scene/Scenes/Puzzles/Marks.h"
#include "Scripts/Scene/Solutions.h"

#include <array>

// What a window tells of a column of the mailbox's lock: it has as many bars as the column has dots, a number, and one broken pane where
// the ring is open.
inline std::string DescribeMailboxWindow(int Column)
{
    const std::array Bars{"one bar", "two bars", "three bars", "four bars"};
    const std::array Panes{0, 1, 3, 2}; // the rings count clockwise
    return std::string("A window with ") + Bars[Column] + "\n(⚫ is broken)\n" + std::to_string(Solutions::Mailbox[Column]) + "\n" +
           DrawMarks({Panes[Solutions::Mailbox[4 + Column]]}, 2, 2);
}
