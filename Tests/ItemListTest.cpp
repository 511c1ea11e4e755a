/*
 * Checks which items a list shows and on which page it ends up after items were taken or removed
 * and pages were turned. Each case is a short string of moves that Play carries out on a new list,
 * and the visible slots are then read back as one string.
 */
#include "Scripts/Scene/InGameUI/ItemList.h"

#include <gtest/gtest.h>

// The items are letters. "+x" takes x, "-x" removes it, ">" and "<" press the arrows.
static ItemList Play(const std::string& Start, int Page, const std::string& Moves)
{
    std::vector<std::string> Items;
    for (const char Letter : Start)
    {
        Items.emplace_back(1, Letter);
    }
    ItemList List(Items, Page);
    for (std::size_t Index = 0; Index < Moves.size(); ++Index)
    {
        switch (Moves[Index])
        {
        case '+':
            // The index steps on to the letter here, so the loop goes on with the move after it.
            List.Take(Moves.substr(++Index, 1));
            break;
        case '-':
            // Removing a letter that isn't in the list throws, so a case may only remove what it
            // holds.
            List.Remove(List.Find(Moves.substr(++Index, 1)).value());
            break;
        default:
            List.TurnPage(Moves[Index] == '>' ? 1 : -1);
        }
    }
    return List;
}

TEST(ItemList, ShowsFiveItemsWhereverThereAreFive)
{
    // A full page of five comes before even steps. With twelve items the second ">" can't begin at
    // the eleventh, so it shows h to l. From there "<" goes back five to c, and the next one stops
    // at a. Removing d from "cdefg" likewise pulls b in from the left.
    const struct
    {
        std::string Start;
        int Page;
        std::string Moves;
        std::string Shown;
        int PageAfterwards;
    } Cases[] = {
        {"", 0, "", "", 0},
        {"abc", 0, "-a", "bc", 0},
        {"abcde", 0, "+f", "bcdef", 1},
        {"abcdefghij", 0, "+k", "ghijk", 2},

        {"abcdefghijkl", 0, ">", "fghij", 1},
        {"abcdefghijkl", 0, ">>", "hijkl", 2},
        {"abcdefghijkl", 0, ">><", "cdefg", 1},
        {"abcdefghijkl", 0, ">><<", "abcde", 0},

        {"abcdefghijkl", 1, "-h", "fgijk", 1},
        {"abcdefg", 1, "-d", "bcefg", 1},
        {"abcdef", 1, "-f-e", "abcd", 0},

        // Pages that a save can't have
        {"abcdefg", 3, "", "cdefg", 1},
        {"abcdefg", -1, "", "abcde", 0},
    };
    for (const auto& Case : Cases)
    {
        SCOPED_TRACE(Case.Start + " " + Case.Moves);
        const ItemList List = Play(Case.Start, Case.Page, Case.Moves);
        std::string Shown;
        for (int Slot = 0; Slot < ItemList::NumSlots; ++Slot)
        {
            // Slots without an item add nothing, so a short list gives a short string.
            Shown += List.GetItemInSlot(Slot);
        }
        EXPECT_EQ(Shown, Case.Shown);
        EXPECT_EQ(List.GetPage(), Case.PageAfterwards);
    }
}
