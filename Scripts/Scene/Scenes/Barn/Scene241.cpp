/*
 * Lets the player take the jack out of the open cabinet, and plays the sounds of the door on the
 * way in from the lock.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The open tool cabinet, with the jack.
class Scene241 : public BaseAct3BarnInteriorScenes
{
public:
    Scene241() : BaseAct3BarnInteriorScenes({.SceneNum = 241, .BackSceneNum = 239}) {}

    void Arrive() override
    {
        // Only the way from the lock has the door opening; coming in from 239, it is open already.
        if (CameFrom(220))
        {
            Sound("sfx_hatch_open_01", 0.5);
            Sound("sfx_door_metalsqueak_02_2", 0.25, 0.9);
        }
    }

    void Build() override
    {
        // The remark waits until the jack is gone.
        Tap("Scene241Inside", Is("3_Jack", "no") ? Nothing : Say("INGAMETEXT_79", 3.9));
        Takeable("jack", "Scene241Jack",
                 {.Item = "item_jack",
                  .Gives = {{"3_Jack", "yes"}},
                  .Sounds = {{"sfx_item_takeequipment_07", 0.325, 1.45}, {"sfx_item_takemetal_03", 0.8}},
                  .Said = {"INGAMETEXT_513", 3.9}});
    }
};
template struct SceneEntry<Scene241, 241>;
