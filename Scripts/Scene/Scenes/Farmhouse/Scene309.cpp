/*
 * Shows the bathroom, where the player can take the horseshoe or go on to the seat in scene 316.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The bathroom. A horseshoe lies on its floor.
class Scene309 : public BaseAct3FarmhouseInteriorScenes
{
public:
    Scene309() : BaseAct3FarmhouseInteriorScenes({.SceneNum = 309, .BackSceneNum = 306}) {}

    void Build() override
    {
        Tap("Scene309Destruction", Say("INGAMETEXT_55", 3.9));
        Tap("Scene309To316", Go(316));
        // Setting 3_HS to yes also makes scene 306 leave out its distant picture of the horseshoe.
        Takeable("horseshoe", "Scene309HS",
                 {.Item = "item_hs",
                  .Gives = {{"3_HS", "yes"}},
                  .Sounds = {{"sfx_item_takesmall_04", 0.6, 0.9}},
                  .Said = {"INGAMETEXT_1189", 3.9}});
    }
};
template struct SceneEntry<Scene309, 309>;
