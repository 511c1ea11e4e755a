/*
 * Offers the hammer until it is taken, which sets "2_Hammer"; Scene96 reads that value to draw the
 * hammer in its own view.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The open drawer of the tool cabinet.
class Scene98 : public BaseAct2ShedScenes
{
public:
    Scene98() : BaseAct2ShedScenes({.SceneNum = 98, .BackSceneNum = 95}) {}

    void Arrive() override
    {
        // Coming from 97 means that the panel has just been solved. From 95 or 96 the drawer is
        // already open and makes no sound.
        if (CameFrom(97)) { Sound("sfx_drawer_metal_01", 0.1); }
    }

    void Build() override
    {
        Tap("Scene98Drawer", Is("2_Hammer", "no") ? Nothing : Say("INGAMETEXT_11", 4.0, "I can't use anything else, only the hammer"));
        Takeable("hammer", "Scene98Hammer",
                 {.Item = "item_hammer",
                  .Gives = {{"2_Hammer", "yes"}},
                  .Sounds = {{"sfx_item_takeequipment_05", 0.3}},
                  .Said = {"INGAMETEXT_543", 3.4}});
    }
};
template struct SceneEntry<Scene98, 98>;
