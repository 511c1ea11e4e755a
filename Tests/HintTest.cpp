/*
 * Proves that each hint can really appear: for every row of a list it searches for a progress with
 * which this hint's condition holds and none of the earlier ones does, as these would answer
 * first. The values to try are taken from the conditions themselves. It also checks that the hints
 * have texts, that solutions have their notes and that puzzle scenes have their help.
 */
#include "Engine/System/Console.h"
#include "Scripts/Manager/InventoryManager.h"
#include "Scripts/Paper/Notes.h"
#include "Scripts/Scene/InGameUI/Hints/Hints.h"
#include "Scripts/Scene/SceneTable.h"
#include "Tests/TestScreen.h"

#include <algorithm>
#include <functional>
#include <span>

// Looks for a progress for which a hint answers.
class HintListTest : public ScreenTest
{
protected:
    void CheckList(const std::vector<Hint>& List)
    {
        KnownValues.clear();
        for (const Hint& Each : List)
        {
            for (const auto& [Key, Values] : Each.When.GetAskedKeys())
            {
                // A key that is new here starts with one value that stands for all the unnamed
                // ones, so that a condition can also be made false. A key seen before just gets
                // more values.
                std::vector<Value>& Known = KnownValues.try_emplace(Key, 1, "another value").first->second;
                Known.insert(Known.end(), Values.begin(), Values.end());
            }
        }
        for (std::size_t Row = 0; Row < List.size(); ++Row)
        {
            const std::string& Key = List[Row].Said.Key;
            EXPECT_TRUE(Reach(std::span(List).first(Row), List[Row])) << "row " << Row + 1 << ", " << Key;
            EXPECT_TRUE(Program::Get().Texts.HasKey(Key)) << Key;
        }
    }

private:
    // Changes the progress until the hint's condition holds and none of the earlier ones does.
    bool Reach(std::span<const Hint> Earlier, const Hint& Wanted)
    {
        const auto Holds = [](const Hint& Each) { return Each.When.Holds(); };
        // A wanted hint that doesn't hold weighs more than all the earlier ones together: with two
        // of those in the way it makes 1002 faults, without them 1000, and 2 once only they are
        // left.
        const auto CountFaults = [&] { return std::ranges::count_if(Earlier, Holds) + (Holds(Wanted) ? 0 : 1000); };
        while (const auto Faults = CountFaults())
        {
            const Hint& Wrong = Holds(Wanted) ? *std::ranges::find_if(Earlier, Holds) : Wanted;
            Improve(Wrong.When.GetAskedKeys(), CountFaults);
            // The faults must fall with each round. Otherwise the same condition would be tried
            // forever, so the search gives up.
            if (CountFaults() >= Faults)
            {
                return false;
            }
        }
        return true;
    }

    // Gives the keys, from First on, those values with which the fewest faults remain. Returns their number.
    std::ptrdiff_t Improve(const Condition::AskedKeys& Keys, const std::function<std::ptrdiff_t()>& CountFaults, std::size_t First = 0)
    {
        // All keys have their values now, so this combination can be judged.
        if (First == Keys.size())
        {
            return CountFaults();
        }
        const auto Try = [&](const Value& Tried) {
            InventoryManagerRef()->SetValueInMain(Keys[First].first, Tried);
            return Improve(Keys, CountFaults, First + 1);
        };
        // Tries each value together with all those of the later keys, then sets the best one
        // again, since trying leaves the last one behind. The work grows with the product of the
        // numbers of values, which suits conditions with few keys.
        return Try(std::ranges::min(KnownValues[Keys[First].first], {}, Try));
    }

    std::map<std::string, std::vector<Value>> KnownValues; // of the keys that are asked for: those that are named, and another one
};

TEST_F(HintListTest, EveryHintHasATextAndItsMoment)
{
    const std::size_t KnownMissing = GetMissing().size();
    for (const std::vector<Hint>* Act : {&Act1Hints, &Act2Hints, &Act3Hints})
    {
        CheckList(*Act);
    }
    for (const PuzzleHint& Puzzle : PuzzleHints)
    {
        SCOPED_TRACE("scene " + std::to_string(Puzzle.Scene));
        std::vector<Hint> List = Puzzle.Before;
        // A last row that always holds: it can be reached only if some progress leaves all the
        // hints before it silent.
        List.push_back({true});
        CheckList(List);
        for (std::size_t Place = 0; Place < Puzzle.Solution.size(); ++Place)
        {
            EXPECT_TRUE(FindNote(GetNotes(), Puzzle.Name(static_cast<int>(Place), Puzzle.Solution[Place])));
        }
    }
    // The last entry is read only if the check fails, when there is one to name.
    EXPECT_EQ(GetMissing().size(), KnownMissing) << GetMissing().back(); // a key that the progress doesn't have
}

TEST_F(HintListTest, EveryPuzzleHasHelp)
{
    for (int Number = 1; Number < FirstSceneOfTests; ++Number)
    {
        const std::unique_ptr<BaseGameScene> Scene = ConstructScene(Number);
        // Two rows for one puzzle are as wrong as none, and a number without a scene must have no
        // row.
        EXPECT_EQ(std::ranges::count(PuzzleHints, Number, &PuzzleHint::Scene), Scene && Scene->bIsPuzzleScene ? 1 : 0)
            << "Scene " << Number << " and its rows in PuzzleHints.cpp";
    }
}
