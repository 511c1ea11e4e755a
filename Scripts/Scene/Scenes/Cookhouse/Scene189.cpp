/*
 * Shows the eggbeater and lets the player take its gear, which sets 2_Gear1 and so removes the
 * gear from the views in 186 and 187.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The eggbeater up close. Its gear fits the crane.
class Scene189 : public BaseAct2CookhouseInteriorScenes
{
public:
    Scene189() : BaseAct2CookhouseInteriorScenes({.SceneNum = 189, .BackSceneNum = 187}) {}

    void Build() override
    {
        // While the gear is there, a tap beside it does nothing; afterwards the eggbeater gets a
        // remark.
        Tap("Scene189EggBeater", Is("2_Gear1", "no") ? Nothing : SayInEnglish("I only needed the gear, the eggbeater won't be of use"));
        Takeable("gear", "Scene189Gear",
                 {.Item = "item_gearcrane1",
                  .Gives = {{"2_Gear1", "yes"}},
                  .Sounds = {{"sfx_item_takeequipment_06", 0.5, 1.85}},
                  .Said = {"INGAMETEXT_534", 3.8, "This gear could be useful"}});
    }
};
template struct SceneEntry<Scene189, 189>;
