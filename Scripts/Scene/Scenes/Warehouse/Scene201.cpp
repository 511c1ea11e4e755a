/*
 * Shows the loft, notes that it was seen, and leads to the desk in scene 202. Going back ends in
 * 196, even for those who climbed up from 200.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The loft. Somebody worked here, above the large gear of the sawmill.
class Scene201 : public BaseAct2WarehouseScenes
{
public:
    Scene201() : BaseAct2WarehouseScenes({.SceneNum = 201, .BackSceneNum = 196}) {}

    void Arrive() override { Note("2_SeenWU"); }

    void Build() override
    {
        Tap("Scene201Office", Say("INGAMETEXT_1089", 3.7));
        Picture("paper", {.bPerLanguage = true, .ClueText = "Order\nUrgent"});
        // Once 2_GearLarge is "yes", ShowLoft leaves the gear out of scenes 196 and 200.
        Takeable("gear", "Scene201Gear",
                 {.Item = "item_gearsawmill",
                  .Gives = {{"2_GearLarge", "yes"}},
                  .Sounds = {{"sfx_item_metal_03", 0.25, 1.25}},
                  .Said = {"INGAMETEXT_1090", 3.5}});
        Tap("Scene201To202", Go(202));
    }
};
template struct SceneEntry<Scene201, 201>;
