/*
 * Declares a prompt that keeps a reference to the home screen, which it resets once the player
 * agrees, so the home screen has to outlive it.
 */
#pragma once

#include "Scripts/Scene/GeneralUI/PromptUI.h"

class HomeScreenUI;

// Asks whether the game should really begin anew.
class ResetGameUI : public PromptUI
{
public:
    explicit ResetGameUI(HomeScreenUI& PassedHomeScreenRef)
        : PromptUI({.UIPromptID = "ResetGamePromptUI", .TitleText = "RESETGAME_TEXT", .MessageText = "RESETGAMEBODY_TEXT"}),
          HomeScreenRef(PassedHomeScreenRef)
    {}

protected:
    void OnButtonChosen(const std::string& ButtonID) override;

private:
    HomeScreenUI& HomeScreenRef;
};
