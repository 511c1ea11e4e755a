/*
 * Offers the spigot until it is taken, and lets the background remark on the empty box only after
 * that. Arriving straight from the lock in scene 47 is heard as the box opening; coming from
 * elsewhere is silent.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act1Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The open box on the perch.
class Scene48 : public BaseAct1HunterPerchScenes
{
public:
    Scene48() : BaseAct1HunterPerchScenes({.SceneNum = 48, .BackSceneNum = 46}) {}

    void Arrive() override
    {
        if (CameFrom(47))
        {
            Sound("sfx_box_tackle_01", 0.5, 1.25);
            Sound("sfx_hatch_woodenopen_02", 0.75, 0.9);
        }
    }

    void Build() override
    {
        // While the spigot is still there a tap beside it does nothing, as the remark would be
        // untrue.
        Tap("Scene48Background", Is("1_Spigot", "no") ? Nothing : Say("INGAMETEXT_79", 3.8, "There isn't anything else useful in here"));
        Takeable("spigot", "Scene48Spigot",
                 {.Item = "item_spigot",
                  .Gives = {{"1_Spigot", "yes"}},
                  .Sounds = {{"sfx_item_takeequipment_10", 0.55, 0.9}},
                  .Said = {"INGAMETEXT_510"}});
    }
};
template struct SceneEntry<Scene48, 48>;
