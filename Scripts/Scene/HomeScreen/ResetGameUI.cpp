/*
 * Resets the stored game and then the home screen on the first button, and hands every choice to
 * PromptUI.
 */
#include "Scripts/Scene/HomeScreen/ResetGameUI.h"

#include "Scripts/Manager/InventoryManager.h"
#include "Scripts/Scene/HomeScreen/HomeScreenUI.h"

void ResetGameUI::OnButtonChosen(const std::string& ButtonID)
{
    if (ButtonID == "PromptButton1")
    {
        InventoryManagerRef()->ResetGame();
        HomeScreenRef.ResetGameHomeScreenFunc();
    }
    PromptUI::OnButtonChosen(ButtonID);
}
