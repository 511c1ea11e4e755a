/*
 * Shows the bottle until it is taken, which sets 2_Vinegar and removes it from the cabinet in 186
 * and 187 too.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// A bottle of vinegar.
class Scene190 : public BaseAct2CookhouseInteriorScenes
{
public:
    Scene190() : BaseAct2CookhouseInteriorScenes({.SceneNum = 190, .BackSceneNum = 187}) {}

    void Build() override
    {
        // Bottle, label and tap area belong together, so one check drops all three.
        if (!Is("2_Vinegar", "no")) { return; }
        Picture("vinegar");
        Picture("vinegar_lang", {.File = "vinegar", .bPerLanguage = true, .ClueText = "VINEGAR"});
        Tap("Scene190Vinegar", Take({.Item = "item_vinegar",
                                     .Gives = {{"2_Vinegar", "yes"}},
                                     .Sounds = {{"sfx_item_bottle_01", 0.15, 0.925}},
                                     .Said = {"INGAMETEXT_816", 3.9}}));
    }
};
template struct SceneEntry<Scene190, 190>;
