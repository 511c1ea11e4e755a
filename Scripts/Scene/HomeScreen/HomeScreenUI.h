#pragma once

#include "Scripts/Scene/BaseContainerScene.h"

#include <memory>

class HomeScreenScene;
class MenuPage;
class OverlayUI;
class ResetGameUI;

// The menu of the home screen: one page at a time, the questions above it, and the way into the game. It comes up from black.
class HomeScreenUI : public BaseContainerScene
{
public:
    explicit HomeScreenUI(HomeScreenScene& PassedBackdrop) : Backdrop(PassedBackdrop) { SetName("HomeScreenUI"); }

    OverlayUI* OverlayUINode = nullptr;
    ResetGameUI* ResetPromptUINode = nullptr;

    // Puts another page in the place of the present one.
    void FadeScene(std::unique_ptr<MenuPage> NextPage);

    // Fades to black and goes on to the game, which begins or continues as the progress says.
    void FadeInBlackRect();

    // The progress was replaced by another.
    void ResetGameHomeScreenFunc();

    // For all that isn't on the page in view.
    void HandleLanguageChange();

protected:
    void OnEnterTree() override;

private:
    HomeScreenScene& Backdrop;
    Node* Pages = nullptr; // keeps every page below the questions
    MenuPage* Page = nullptr;
};
