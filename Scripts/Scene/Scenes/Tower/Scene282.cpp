#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// A lug wrench that somebody left on the roof of the equipment shed.
class Scene282 : public BaseAct3RadioTowerScenes
{
public:
    Scene282() : BaseAct3RadioTowerScenes({.SceneNum = 282, .BackSceneNum = 280}) {}

    void Build() override
    {
        Takeable("tireiron", "Scene282TireIron",
                 {.Item = "item_lugwrench",
                  .Gives = {{"3_TireIron", "yes"}},
                  .Sounds = {{"sfx_item_metal_02", 0.4, 1.05}},
                  .Said = {"INGAMETEXT_574", 3.9}},
                 {.Fades = {.In = 0.15, .Course = Curve::Quadratic}});
    }
};
template struct SceneEntry<Scene282, 282>;
