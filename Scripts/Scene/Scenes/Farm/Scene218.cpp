/*
 * Offers a single pickup: taking the vane gives item_wv and sets 3_WV to yes, the key that
 * Scene251 sets to no when a shot brings the vane down.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// Where the weather vane lies once it is shot down.
class Scene218 : public BaseAct3FarmScenes
{
public:
    Scene218() : BaseAct3FarmScenes({.SceneNum = 218, .BackSceneNum = 216}) {}

    void Build() override
    {
        Takeable("wv", "Scene218WV",
                 {.Item = "item_wv",
                  .Gives = {{"3_WV", "yes"}},
                  .Sounds = {{"sfx_item_pickupdirt_01", 0.5, 0.875}, {"sfx_item_metal_03", 0.35, 1.15}},
                  .Said = {"INGAMETEXT_1101"}});
    }
};
template struct SceneEntry<Scene218, 218>;
