/*
 * Shows the inside of the clock and hands out the key that scene 324 needs for its door.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The open clock, with the key to the door under the stairs.
class Scene328 : public BaseAct3FarmhouseInteriorScenes
{
public:
    Scene328() : BaseAct3FarmhouseInteriorScenes({.SceneNum = 328, .BackSceneNum = 327}) {}

    void Arrive() override
    {
        // Scene 327 leads to 312 only while the clock is closed, so these sounds belong to its
        // opening and stay silent on entry from the landing.
        if (CameFrom(312))
        {
            Sound("sfx_misc_cuckoo_01", 0.15, 1.15);
            Sound("sfx_latch_unlock_07", 0.2, 0.925);
            Sound(Later(0.85, {"sfx_latch_small_06", 0.15, 0.9}));
        }
    }

    void Build() override
    {
        Takeable("key", "Scene328Key",
                 {.Item = "item_keysd",
                  .Gives = {{"3_KeySD", "yes"}},
                  .Sounds = {{"sfx_item_takekeys_06", 0.4, 1.25}},
                  .Said = {"INGAMETEXT_593", 3.6}});
    }
};
template struct SceneEntry<Scene328, 328>;
