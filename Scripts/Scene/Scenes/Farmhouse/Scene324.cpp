/*
 * Takes the door under the stairs from locked to unlocked to open, and then offers the two things
 * in the closet. 3_StairDoor holds the progress: Build picks the image by it, and DoorAnswers
 * picks what the door does with an item or a plain tap.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The door under the stairs, with a closet behind it.
class Scene324 : public BaseAct3FarmhouseInteriorScenes
{
public:
    // Automatic loading is off because Build chooses between two base images itself.
    Scene324() : BaseAct3FarmhouseInteriorScenes({.SceneNum = 324, .BackSceneNum = 321, .bShouldAutoLoadImage = false}) {}

    void Build() override
    {
        const bool bIsOpen = Is("3_StairDoor", "open");
        Base(bIsOpen ? "open" : "closed");
        Target("Scene324Door", DoorAnswers());
        // The closet's things can be taken only while the door is open.
        if (!bIsOpen) { return; }
        Takeable("wc", "Scene324WC",
                 {.Item = "item_wc",
                  .Gives = {{"3_WC", "yes"}},
                  .Sounds = {{"sfx_item_placeequipment_01", 0.75, 0.9}},
                  .Said = {"INGAMETEXT_1201", 3.9}});
        Takeable("windupkey", "Scene324WindupKey",
                 {.Item = "item_windupkey",
                  .Gives = {{"3_WindupKey", "yes"}},
                  .Sounds = {{"sfx_item_takesmall_04", 0.6}},
                  .Said = {"INGAMETEXT_1202", 3.9}});
    }

private:
    Answers DoorAnswers()
    {
        if (Is("3_StairDoor", "open")) { return {{AnyOther, Say("INGAMETEXT_820", 3.7)}}; }
        if (Is("3_StairDoor", "unlocked"))
        {
            // Unlocking and opening are separate steps: the key only sets unlocked, and the next
            // tap, with whatever item, opens the door.
            return {{AnyOther, Do({.Gives = {{"3_StairDoor", "open"}},
                                   .Sounds = {{"sfx_door_open_05", 0.5}, {"sfx_door_squeak_04", 0.35, 1.6}},
                                   .Seconds = 0.6})}};
        }
        // Shared by the two other keys; only item_keysd moves the state on.
        const Action DoesNotFit = Say("INGAMETEXT_89", 3.6);
        return {
            {"item_keysd", Use({.Gives = {{"3_StairDoor", "unlocked"}}, .Sounds = {Later(0.1, {"sfx_door_unlock_04", 0.35, 0.975})}})},
            {"item_keykitchen", DoesNotFit},
            {"item_carkey", DoesNotFit},
            {PlainTap, Do({.Sounds = {{.Name = "sfx_door_locked_01", .Volume = 0.135, .Pitch = 1.4, .Gap = 0.5}},
                           .Said = {"INGAMETEXT_22", 3.8, "The staircase door is locked, I'll need to find a key"}})},
        };
    }
};
template struct SceneEntry<Scene324, 324>;
