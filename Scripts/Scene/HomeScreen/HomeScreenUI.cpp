/*
 * Runs the menu from the first black moment to the start of the game. On entry it first settles
 * the stored progress, then builds the main page, the black cover and the reset prompt, and lets
 * timers lift the cover and open the page to input. After that, FadeScene swaps pages, with Page
 * pointing at the one in view, until FadeInBlackRect leaves for the game.
 */
#include "Scripts/Scene/HomeScreen/HomeScreenUI.h"

#include "Engine/System/Console.h"
#include "Scripts/Controller/Audio/Music/MusicController.h"
#include "Scripts/Game.h"
#include "Scripts/Manager/DeviceManager.h"
#include "Scripts/Manager/InventoryManager.h"
#include "Scripts/Manager/ScreenManager.h"
#include "Scripts/Scene/GeneralUI/OverlayUI.h"
#include "Scripts/Scene/HomeScreen/HomeScreenScene.h"
#include "Scripts/Scene/HomeScreen/MainPage.h"
#include "Scripts/Scene/HomeScreen/RequestReviewUI.h"
#include "Scripts/Scene/HomeScreen/ResetGameUI.h"

void HomeScreenUI::OnEnterTree()
{
    BaseContainerScene::OnEnterTree();
    InventoryManager& Store = *InventoryManagerRef();
    // Kept in a local, since the review prompt below still needs it after the reset.
    const bool bHasFinishedGame = Store.GetValueFromMain("FinishedGame").As<bool>();
    if (bHasFinishedGame)
    {
        // The reset writes the new count, too: a program killed now forgets no finished game.
        Store.SetValueInConfig("NumberOfPlaythroughs", Store.GetValueFromConfig("NumberOfPlaythroughs").As<int>() + 1);
        Store.ResetGame();
    }
    if (Store.GetValueFromConfig("Bloom").IsNull())
    {
        Store.SetValueInConfig("Bloom", false);
    }
    Pages = Create<Node>();
    Page = Pages->Create<MainPage>(*this);
    Page->DisableInteractionOfComponents();
    OverlayUINode = Create<OverlayUI>();
    OverlayUINode->SetDepth(500);
    ResetPromptUINode = Create<ResetGameUI>(*this);

    constexpr double BlackTime = 1.0;
    After(BlackTime, [this] { OverlayUINode->FadeOutBlackRect(ScreenManager::BlackRectFadeInTime); });
    // The page takes input only when the cover has gone, with a twentieth of the fade time to
    // spare.
    After(BlackTime + 1.05 * ScreenManager::BlackRectFadeInTime, [this] { Page->EnableInteractionOfComponents(); });
    if (bHasFinishedGame && DeviceManagerRef()->DeviceName != "iOS" && !Store.GetValueFromConfig("HasGivenReview").As<bool>())
    {
        After(1.5, [Prompt = Create<RequestReviewUI>()] { Prompt->FadePrompt(true); });
    }
}

// The old page frees itself later, so both exist for a while under Pages, which takes ownership of
// the new one. Page changes at once, and calls from here on reach only the new page.
void HomeScreenUI::FadeScene(std::unique_ptr<MenuPage> NextPage)
{
    const double Delay = Page->FadeOut();
    Page = Pages->Attach(std::move(NextPage));
    Page->FadeIn(Delay);
}

void HomeScreenUI::FadeInBlackRect()
{
    Print("FadeInBlackRect called");
    constexpr double FadeTime = 1.2 * ScreenManager::BlackRectFadeInTime;
    Page->DisableInteractionOfComponents();
    OverlayUINode->FadeInBlackRect(FadeTime);
    MusicControllerRef()->StopMusic();
    Backdrop.bPrepSceneForDeletion = true;
    // The wait is a quarter longer than the fade, so the change of screens happens behind full
    // black.
    After(1.25 * FadeTime, [] { ShowScreen(TopLevelScreen::InGame); });
}

void HomeScreenUI::ResetGameHomeScreenFunc()
{
    Page->Arrange();
}

void HomeScreenUI::HandleLanguageChange()
{
    ResetPromptUINode->UpdatePrompt();
    Backdrop.PlacePrivacyPolicy();
}
