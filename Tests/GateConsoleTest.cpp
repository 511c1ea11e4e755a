/*
 * Writes a code of nine symbols into the console and checks that it opens only on confirming, and
 * that a saved state is taken only within its limits.
 */
#include "Scripts/Scene/Scenes/RadioCompound/GateConsole.h"

#include <gtest/gtest.h>

static const std::vector<int> Code = {4, 11, 2, 9, 0, 14, 7, 5, 12};

TEST(GateConsole, OpensOnlyWhenTheWholeCodeIsConfirmed)
{
    GateConsole Console(Code);
    for (const int Symbol : Code)
    {
        // Confirms before each symbol, so every unfinished code from none to eight symbols is
        // refused.
        Console.Confirm();
        EXPECT_FALSE(Console.IsSolved());
        Console.Write(Symbol);
        Console.MoveCursor(1);
    }
    // Nine steps lead the cursor around to the first place.
    EXPECT_EQ(Console.GetCursor(), 0);
    EXPECT_FALSE(Console.IsSolved());
    Console.Confirm();
    EXPECT_TRUE(Console.IsSolved());
}

TEST(GateConsole, HelpFillsInTheCodeButLeavesItToBeConfirmed)
{
    GateConsole Console(Code);
    Console.Solve();
    EXPECT_EQ(Console.GetPositions(), Code);
    EXPECT_FALSE(Console.IsSolved());
}

TEST(GateConsole, RefusesWhatCannotBeOnItsScreen)
{
    const std::vector<int> Blank(9, -1);
    struct
    {
        int Symbol;
        int Cursor;
        bool bCanBe;
    } Cases[] = {{-1, 0, true}, {15, 8, true}, {16, 0, false}, {-2, 0, false}, {0, 9, false}, {0, -1, false}};
    // Symbols may go from -1, which is blank, to 15, and the cursor from 0 to 8. Each row breaks
    // one limit at most, so a refusal has a single cause.
    for (const auto& Case : Cases)
    {
        GateConsole Console(Code);
        std::vector<int> Saved = Blank;
        Saved[8] = Case.Symbol;
        EXPECT_EQ(Console.SetPositions(Saved) && Console.SetMore({{"s271_ticker", Case.Cursor}}), Case.bCanBe)
            << Case.Symbol << " " << Case.Cursor;
    }
}
