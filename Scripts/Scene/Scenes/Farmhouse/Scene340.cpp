/*
 * Treats the kitchen door as a lock while 3_KitchenDoor is "closed" and as a way into scene 330
 * for the other values, with each tap area set up anew by Build for the case at hand.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The kitchen door, from the living room. Its window is the last of those that tell of the mailbox.
class Scene340 : public BaseAct3FarmhouseInteriorScenes
{
public:
    Scene340() : BaseAct3FarmhouseInteriorScenes({.SceneNum = 340, .BackSceneNum = 317}) {}

    void Arrive() override { Note("3_SeenW3"); }

    void Build() override
    {
        // "unlocked" and "open" both come here, so the first entry and later ones share one
        // action.
        if (!Is("3_KitchenDoor", "closed"))
        {
            const Action Enter = Go(330, Do({.Gives = {{"3_KitchenDoor", "open"}, {"3_DoorRed", "yes"}},
                                             .Sounds = {{"sfx_door_squeak_11", 0.3, 1.25}, {"sfx_door_open_06", 0.6, 0.985}}}));
            Target("Scene340Door", Enter);
            Tap("Scene340To329", Enter);
            return;
        }
        const Action Unlock = Use({.Gives = {{"3_KitchenDoor", "unlocked"}}, .Sounds = {{"sfx_door_unlock_06", 0.175}}});
        const Action DoesNotFit = Say("INGAMETEXT_89", 3.6);
        Target("Scene340Door", {
                                   {"item_keykitchen", Unlock},
                                   {"item_keysd", DoesNotFit},
                                   {"item_carkey", DoesNotFit},
                                   {AnyOther, Do({.Sounds = {{.Name = "sfx_door_locked_02", .Volume = 0.15, .Pitch = 1.25, .Gap = 1.0}},
                                                  .Said = {"INGAMETEXT_103"}})},
                               });
        // The selected item is looked up at the tap, as it can change after Build. Both actions
        // are copied into the lambda because the locals are gone by then.
        Tap("Scene340To329", [=, this] { GetSelectedItemString() == "item_keykitchen" ? Unlock() : Go(329)(); });
    }
};
template struct SceneEntry<Scene340, 340>;
