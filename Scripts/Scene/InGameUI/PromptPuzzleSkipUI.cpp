/*
 * Calls on the current scene to solve its puzzle for "PromptButton1", then hands the choice to
 * PromptUI.
 */
#include "Scripts/Scene/InGameUI/PromptPuzzleSkipUI.h"

#include "Scripts/Manager/InGame/SceneManager.h"

void PromptPuzzleSkipUI::OnButtonChosen(const std::string& ButtonID)
{
    if (ButtonID == "PromptButton1")
    {
        SceneManagerRef()->CallSolvePuzzleOnCurrentScene();
    }
    PromptUI::OnButtonChosen(ButtonID);
}
