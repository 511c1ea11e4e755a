/*
 * Plays the progress of the game as a list of changes to the save and compares the objective found
 * after each one, with its ticked lines, to the expected text. The first test checks the course
 * itself; the second repeats it for each language on two systems to see that the texts fit the
 * note.
 */
#include "Engine/System/Console.h"
#include "Scripts/Components/ImageComponent.h"
#include "Scripts/Manager/InGame/InGameUIManager.h"
#include "Scripts/Manager/Languages.h"
#include "Scripts/Scene/InGameUI/ObjectiveUI.h"
#include "Scripts/Scene/InGameUI/Objectives.h"
#include "Tests/InGameTest.h"

using ObjectiveTest = InGameTest;

// The course of the game; each step continues the one before.
static const struct
{
    // Holds just what is new in a step. Earlier values stay in the save, so a row can't be moved
    // or left out without changing what the later ones show.
    Dictionary Change;
    std::string Seen;
} Stages[] = {
    {{}, "1 "},
    {{{"1_JournalSeen", "yes"}}, "2 ----"},
    {{{"1_SeenTC2", "yes"}}, "2 -x--"},
    {{{"1_SeenCamp", "yes"}}, "none"},
    {{{"1_SeenPerch", "yes"}}, "3 -"},
    {{{"1_Scope", "yes"}}, "3 x"},
    {{{"1_RadioTowerSeen", "yes"}}, "4 "},

    {{{"Act", 2}}, "none"},
    {{{"2_SeenPadlock", "yes"}}, "5 ---"},
    {{{"2_KeyExit1", "yes"}, {"2_KeyExit3", "placed2"}}, "5 x--"},
    {{{"2_KeyExit1", "placed1"}}, "5 xx-"},

    {{{"Act", 3}}, "none"},
    {{{"3_SeenNote", "yes"}}, "6 "},
    {{{"3_SeenSS", "yes"}}, "7 --"},
    {{{"3_SeenWheel", "yes"}, {"3_SeenGas", "yes"}, {"3_STGas", "filled"}}, "7 x--"},
    {{{"3_Gate", "open"}}, "7 x-x"},
    {{{"FinishedGame", true}}, "none"},
};

static void Make(const Dictionary& Change)
{
    for (const auto& [Key, Held] : Change)
    {
        InventoryManagerRef()->SetValueInMain(Key, Held);
    }
}

// The number of the objective and the list on its note: "x" for a line that is ticked off, "-" for one that isn't.
static std::string GetObjective()
{
    const Objective* Found = FindObjective();
    if (!Found)
    {
        return "none";
    }
    ObjectiveUI& Note = *InGameUIManagerRef()->ObjectiveUINode;
    Note.UpdateObjectiveText();
    std::string Seen = std::to_string(Found->Number) + " ";
    int Line = 0;
    // Marks are numbered from 0 and the first missing one ends the loop, so an objective without a
    // list gives just its number, as in "4 ".
    while (const auto* Mark = Note.Get<ImageComponent>("ObjectiveChecklistMark" + std::to_string(Line++)))
    {
        Seen += Mark->GetImageTexture().ends_with("checkmark_02.png") ? "x" : "-";
    }
    return Seen;
}

TEST_F(ObjectiveTest, FollowsTheProgress)
{
    Continue(1);
    for (const auto& [Change, Seen] : Stages)
    {
        Make(Change);
        EXPECT_EQ(GetObjective(), Seen) << WriteDictionary(Change);
    }
}

TEST(ObjectiveTexts, FitTheNoteInEveryLanguage)
{
    for (const std::string System : {"Windows", "Android"})
    {
        TestProgram Run({1920, 1080}, System);
        for (const GameLanguage& Language : GlobalAllLanguages)
        {
            Run.ChangeSave([&](InventoryManager& Save) {
                // The language before has left a finished game behind; without a reset the first
                // stage would not show objective 1.
                Save.ResetMainInventory();
                Save.SetValueInMain("Starting", false);
                Save.SetValueInConfig("Language", Language.Name);
            });
            ShowScreen(TopLevelScreen::InGame);
            Run.Run(0.1);
            // Begins after the screen is up and anew for each language, so that a message found
            // belongs to the stages below.
            const ConsoleCapture Console;
            for (const auto& [Change, Seen] : Stages)
            {
                Make(Change);
                // Stops at a wrong objective, as the fit of some other text would tell nothing
                // about this stage.
                ASSERT_EQ(GetObjective(), Seen);
                EXPECT_FALSE(Console.Has("Objective too big")) << Seen << " on " << System << " in " << Language.Name;
            }
        }
    }
}
