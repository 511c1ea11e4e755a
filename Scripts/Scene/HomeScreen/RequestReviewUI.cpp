/*
 * Stores that a review was agreed to and opens the game's store address on the first button, then
 * hands every choice to PromptUI.
 */
#include "Scripts/Scene/HomeScreen/RequestReviewUI.h"

#include "Engine/System/Program.h"
#include "Scripts/Manager/InventoryManager.h"
#include "Scripts/Scene/HomeScreen/Links.h"

void RequestReviewUI::OnButtonChosen(const std::string& ButtonID)
{
    if (ButtonID == "PromptButton1")
    {
        InventoryManagerRef()->SetValueInConfig("HasGivenReview", true);
        Program::Get().OpenAddress(GetStoreLinks().Game);
    }
    PromptUI::OnButtonChosen(ButtonID);
}
