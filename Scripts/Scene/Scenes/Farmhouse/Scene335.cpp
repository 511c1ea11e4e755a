/*
 * Shows the fridge closed, with a way to its lock in scene 310, or open, with the kerosene to
 * take.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The fridge. Somebody has locked the kerosene in it.
class Scene335 : public BaseAct3FarmhouseInteriorScenes
{
public:
    Scene335() : BaseAct3FarmhouseInteriorScenes({.SceneNum = 335, .BackSceneNum = 334, .bShouldAutoLoadImage = false}) {}

    void Arrive() override
    {
        // The lock can be reached from here only while the fridge is closed, so coming from it to
        // an open fridge means it was just solved.
        if (Is("3_Fridge", "open") && CameFrom(310))
        {
            Sound("sfx_hatch_open_05", 0.7, 0.85);
            Sound(Later(0.05, {"sfx_door_squeak_05", 0.135, 1.15}));
        }
    }

    void Build() override
    {
        Base(State("3_Fridge"));
        if (Is("3_Fridge", "closed"))
        {
            Tap("Scene335Door", Say("INGAMETEXT_1213", 4.2));
            Tap("Scene335To310", Go(310));
            return;
        }
        // Says that only the kerosene is of use once it has been taken; before that a tap on the
        // background does nothing.
        Tap("Scene335Background",
            Is("3_Kerosene", "no") ? Nothing : Say("INGAMETEXT_79", 3.7, "There's nothing else useful in here, only the kerosene"));
        // Also sets 3_Doll to yes, the state in which scene 303 counts the doll as haunted.
        Takeable("kerosene", "Scene335Kerosene",
                 {.Item = "item_kerosene",
                  .Gives = {{"3_Kerosene", "yes"}, {"3_Doll", "yes"}},
                  .Sounds = {{"sfx_item_metal_06", 0.35, 1.5}},
                  .Said = {"INGAMETEXT_1212"}});
    }
};
template struct SceneEntry<Scene335, 335>;
