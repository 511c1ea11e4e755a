/*
 * Checks the game's texts as a whole instead of single screens. The first test reads the table and
 * demands a filled, tidy cell for every key and language. The second searches the scripts for keys
 * and English lines, looks the keys up and then shows everything found in the real label, for each
 * system and language. A line that wraps too often or needs a letter that no font has makes it
 * fail.
 */
#include "Engine/System/Console.h"
#include "Engine/System/Files.h"
#include "Scripts/Components/TextRectComponent.h"
#include "Scripts/Game.h"
#include "Scripts/Manager/InGame/InGameUIManager.h"
#include "Scripts/Manager/InventoryManager.h"
#include "Scripts/Manager/Languages.h"
#include "Scripts/Scene/InGameUI/LabelUI.h"
#include "Tests/TestProgram.h"

#include <algorithm>
#include <gtest/gtest.h>
#include <regex>
#include <set>
#include <sstream>

// A language without a text would show the English one.
TEST(TextTable, IsCompleteInEveryLanguage)
{
    const TestProgram Run;
    std::istringstream Table(ReadFile(Run.Game.GetResource("Assets/Texts.tsv")).value());
    std::string Row;
    std::getline(Table, Row);
    // The heading sets the measure for the rows below: one column for the key and one for each
    // language.
    const auto NumColumns = std::ranges::count(Row, '\t') + 1;
    EXPECT_EQ(NumColumns, 1 + std::ssize(GlobalAllLanguages));
    std::set<std::string> Keys;
    while (std::getline(Table, Row))
    {
        EXPECT_EQ(std::ranges::count(Row, '\t') + 1, NumColumns) << Row;
        // Finds empty cells, blanks at the edge of a cell or row, and double blanks.
        EXPECT_FALSE(std::regex_search(Row, std::regex("\t[ \t]|[ \t]\t|  |[ \t]$")))
            << "A text is missing, or a space is too much: " << Row;
        // insert reports false for a key that was there before, so duplicates are caught as well.
        EXPECT_TRUE(Keys.insert(Row.substr(0, Row.find('\t'))).second) << Row;
    }
}

// All that scenes, hints and items can say, whenever that may be: keys, and the lines that only English players read.
TEST(Remarks, HaveATextThatFitsTheLabelInEveryLanguage)
{
    std::set<std::string> Keys;
    std::set<std::string> EnglishLines;
    {
        const TestProgram Run;
        // In Say("INGAMETEXT_446", 3.9, "The chest is closed.") group 1 is the key and group 3 the
        // English line; group 4 is the text of SayInEnglish. A key followed by a plus sign is
        // skipped, as it is just the start of a longer one.
        const std::regex Remark(
            "\"(INGAMETEXT_[0-9]+|WARNING_[A-Z]+|item_[a-z0-9_]+)\"(?! \\+)(, [0-9.]+,\\s+\"([^\"]+)\")?|SayInEnglish\\(\"([^\"]+)\"");
        for (const auto& File : std::filesystem::recursive_directory_iterator(Run.Game.GetResource("Scripts")))
        {
            const std::string Code = File.is_regular_file() ? ReadFile(File.path()).value() : "";
            for (std::sregex_iterator Found(Code.begin(), Code.end(), Remark); Found != std::sregex_iterator(); ++Found)
            {
                // A group that took no part in the match yields an empty string, so both sets may
                // hold one; the check below lets it pass.
                Keys.insert((*Found)[1]);
                EnglishLines.insert({(*Found)[3], (*Found)[4]});
            }
        }
        for (const std::string& Key : Keys)
        {
            EXPECT_TRUE(Key.empty() || Run.Game.Texts.HasKey(Key)) << Key;
        }
    }
    const std::size_t KnownMissing = GetMissing().size();
    for (const std::string System : {"Windows", "Android"})
    {
        TestProgram Run({1920, 1080}, System);
        for (const GameLanguage& Language : GlobalAllLanguages)
        {
            Run.ChangeSave([&](InventoryManager& Save) {
                Save.SetValueInMain("Starting", false);
                Save.SetValueInConfig("Language", Language.Name);
            });
            ShowScreen(TopLevelScreen::InGame);
            Run.Run(0.1);
            LabelUI& Label = *InGameUIManagerRef()->LabelUINode;
            std::set<std::string> Said = Keys;
            // For other languages than English the range begins and ends at the same place, so
            // nothing is added.
            Said.insert(EnglishLines.begin(), Language.Code == "en" ? EnglishLines.end() : EnglishLines.begin());
            for (const std::string& Each : Said)
            {
                Label.AnimateLabel(Each, 1.0);
                EXPECT_LE(Label.Get<TextRectComponent>("TextID")->BaseLabel->GetLineCount(), 2)
                    << Each << " on " << System << " in " << Language.Name;
            }
        }
    }
    // Compares with the count from before, so letters reported earlier do not matter. The message
    // is built only on failure, so back is not called on an empty list when nothing is missing.
    EXPECT_EQ(GetMissing().size(), KnownMissing) << GetMissing().back(); // a letter that no font has
}
