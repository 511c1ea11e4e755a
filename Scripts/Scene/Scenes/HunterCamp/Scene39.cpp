/*
 * Offers the rope ladder to take and records that in 1_RopeLadder. Scene 37 reads the same value
 * and shows its bag only while it is still "no".
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act1Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The fallen pine, and what was in the bag.
class Scene39 : public BaseAct1HunterCampScenes
{
public:
    Scene39() : BaseAct1HunterCampScenes({.SceneNum = 39, .BackSceneNum = 37}) {}

    void Build() override
    {
        Takeable("ropeladder", "Scene39RopeLadder",
                 {.Item = "item_ropeladder",
                  .Gives = {{"1_RopeLadder", "yes"}},
                  .Sounds = {{"sfx_item_takecloth_03", 0.35, 1.25}, {"sfx_item_takemisc_02", 0.65, 0.975}},
                  .Said = {"INGAMETEXT_1224"}});
    }
};
template struct SceneEntry<Scene39, 39>;
