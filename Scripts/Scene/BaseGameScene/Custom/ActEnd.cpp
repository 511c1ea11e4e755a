/*
 * Moves the game on at the end of an act or view and clears out what is used up. GoOnAfterFilm
 * sets the next act and scene before it loads the film. RemoveItems does its work once for each
 * key, 1_RI or 2_RI, however often it is called.
 */
#include "Scripts/Scene/BaseGameScene/Custom/ActEnd.h"

#include "Scripts/Controller/Audio/Music/MusicController.h"
#include "Scripts/Manager/InGame/InGameUIManager.h"
#include "Scripts/Manager/InventoryManager.h"
#include "Scripts/Scene/BaseGameScene/BaseGameScene.h"
#include "Scripts/Scene/InGameUI/CinematicUI.h"
#include "Scripts/Scene/InGameUI/InventoryUI.h"

void GoOnAfterFilm(BaseGameScene& Last, const std::string& Film, int Act, int NextScene)
{
    Last.LockSceneTransition();
    InventoryManagerRef()->SetValueInMain("Act", Act);
    InventoryManagerRef()->SetValueInMain("Scene", NextScene);
    MusicControllerRef()->StopMusic();
    InGameUIManagerRef()->CinematicUINode->LoadCinematic(Film);
    Last.UpdateObjectiveText();
}

// The key comes last: only what is done is marked as done.
static void RemoveItems(const std::string& DoneKey, const std::vector<std::string>& Items)
{
    // Once the key says yes nothing is removed again, even if a listed item has come back since.
    if (InventoryManagerRef()->GetValueFromMain(DoneKey) == "yes")
    {
        return;
    }
    InventoryUI& Strip = *InGameUIManagerRef()->InventoryUINode;
    for (const std::string& Item : Items)
    {
        // The lists name several forms of one thing, such as item_teapot and item_teapotfilled, so
        // an entry may well be absent.
        if (Strip.GetItems().Find(Item))
        {
            Strip.RemoveItemNamed(Item);
        }
    }
    InventoryManagerRef()->SetValueInMain(DoneKey, "yes");
}

void RemoveItemsForAct1()
{
    RemoveItems("1_RI", {"item_firewood", "item_matches", "item_teapot", "item_teapotboiled", "item_teapotfilled", "item_spigot"});
}

void RemoveItemsForAct2()
{
    RemoveItems("2_RI", {"item_bakingsoda", "item_bucket1", "item_bucket2", "item_bucket3", "item_bucket4", "item_rag", "item_card",
                         "item_tp", "item_vinegar", "item_keybridge1", "item_keybridge2", "item_keybridge3"});
}
