/*
 * Checks the home screen and the company logo screen by running them inside a TestProgram and
 * reading back what they leave behind. The tests share no state: each builds its own program, puts
 * values into the save where it needs them, creates the screen and then compares label sizes,
 * saved values or the window size. The order matters, because the save has to be changed before
 * the screen that reads it is created.
 */
#include "Scripts/Components/TextRectComponent.h"
#include "Scripts/Game.h"
#include "Scripts/Level/HomeScreenLevel.h"
#include "Scripts/Manager/InventoryManager.h"
#include "Scripts/Manager/Languages.h"
#include "Scripts/Scene/HomeScreen/HomeScreenUI.h"
#include "Scripts/Scene/HomeScreen/MainPage.h"
#include "Scripts/Scene/HomeScreen/SettingsPage.h"
#include "Scripts/Scene/HomeScreen/StartPage.h"
#include "Tests/TestProgram.h"

#include <gtest/gtest.h>

TEST(HomeScreen, FitsEveryTextInEveryLanguageAndWindow)
{
    for (const std::string System : {"Windows", "Android"})
    {
        // One window has the 16:9 shape, one is wider and one is narrower, so texts are measured
        // with the layout fitted in both directions.
        for (const IntPair Window : {IntPair{1920, 1080}, IntPair{2400, 1080}, IntPair{1600, 1200}})
        {
            TestProgram Run(Window, System);
            auto* Level = Run.Game.Nodes.GetRoot().Create<HomeScreenLevel>();
            HomeScreenUI& Menu = *Level->HomeScreenUINode;
            const std::initializer_list<MenuPage*> Pages = {Menu.Create<MainPage>(Menu), Menu.Create<StartPage>(Menu),
                                                            Menu.Create<SettingsPage>(Menu)};
            for (const GameLanguage& Language : GlobalAllLanguages)
            {
                // The language is switched in the config and in the loaded texts before any page
                // is arranged, so that Arrange measures the new words and not those of the
                // previous round.
                Level->InventoryManagerNode->SetValueInConfig("Language", Language.Name);
                Run.Game.Texts.Choose(Language.Code);
                for (MenuPage* Page : Pages)
                {
                    Page->Arrange();
                    for (const auto& [ID, Component] : Page->Components)
                    {
                        // The cast gives null for components of other kinds, which are skipped.
                        if (const auto* Text = dynamic_cast<const TextRectComponent*>(Component.Get()))
                        {
                            SCOPED_TRACE(ID + " in " + Language.Name + " on " + System + " " + std::to_string(Window.X));
                            const Label& Shown = *Text->BaseLabel;
                            EXPECT_LE(Shown.GetLineCount(), ID == "StartRowMessageText" ? 4 : 1);
                            // The lines together must not be higher than the label: four lines of
                            // 30 pixels, for example, need a label at least 120 pixels high.
                            EXPECT_LE(Shown.GetLineCount() * Shown.GetLineHeight(), Shown.GetSize().Y);
                        }
                    }
                }
            }
        }
    }
}

TEST(HomeScreen, CountsAFinishedGameInTheSaveThatBeginsTheNextOne)
{
    TestProgram Run;
    Run.ChangeSave([](InventoryManager& Save) { Save.SetValueInMain("FinishedGame", true); });
    Run.Game.Nodes.GetRoot().Create<HomeScreenLevel>();
    // No frame is run after the level was created, so both values must already be in the save by
    // the time Create returns.
    const InventoryManager Found; // what a program finds that was killed before the frame ended
    EXPECT_FALSE(Found.GetValueFromMain("FinishedGame").As<bool>());
    EXPECT_EQ(Found.GetValueFromConfig("NumberOfPlaythroughs").As<int>(), 1);
}

TEST(CompanyLogo, GivesTheWindowItsLastSizeIfThatCanBe)
{
    // The stored size counts only for a windowed program on Windows and only if it is positive and
    // fits the display. In the other rows the window keeps the 1280 x 720 it was started with.
    struct
    {
        std::string System;
        bool bFullScreen;
        IntPair Stored;
        IntPair Shown;
    } Cases[] = {
        {"Windows", false, {800, 600}, {800, 600}},   {"Windows", true, {800, 600}, {1280, 720}},
        {"Android", false, {800, 600}, {1280, 720}},  {"Windows", false, {-800, 600}, {1280, 720}},
        {"Windows", false, {8000, 600}, {1280, 720}}, // the display is smaller
    };
    for (const auto& [System, bFullScreen, Stored, Shown] : Cases)
    {
        TestProgram Run({1280, 720}, System);
        Run.ChangeSave([&](InventoryManager& Save) {
            Save.SetValueInConfig("Fullscreen", bFullScreen);
            Save.SetValueInConfig("ScreenResolution", Stored);
        });
        ShowScreen(TopLevelScreen::CompanyLogo);
        // The size is compared after a tenth of a second of frames, which gives the screen time to
        // start and to set the window.
        Run.Run(0.1);
        EXPECT_EQ(Run.Game.GameWindow.GetSize(), Shown) << System << " " << bFullScreen << " " << Stored.X;
    }
}
