/*
 * Opens the hatch on the tank and then gives access to what lies below. One tap area serves twice:
 * it opens the closed hatch, and afterwards leads down to 119.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// On top of the diesel tank. Below the hatch lie a barrel and a gear.
class Scene118 : public BaseAct2LoggingCampScenes
{
public:
    // The base picture isn't loaded automatically, because Build chooses between "closed" and
    // "open".
    Scene118() : BaseAct2LoggingCampScenes({.SceneNum = 118, .BackSceneNum = 117, .bShouldAutoLoadImage = false}) {}

    void Build() override
    {
        if (Is("2_OilBarrelHatch", "closed"))
        {
            Base("closed");
            Tap("Scene118To119",
                Do({.Gives = {{"2_OilBarrelHatch", "open"}}, .Sounds = {{"sfx_hatch_metalcreak_01", 0.035, 1.15}}, .Seconds = 0.6}));
            // Stops here so that the gear can't be seen or taken through the closed hatch.
            return;
        }
        Base("open");
        Picture("tank", {.bPerLanguage = true, .ClueText = "DIESEL\nKeep the hatch shut", .Fades = {.In = 0.6}});
        Tap("Scene118To119", Go(119));
        Takeable("gear", "Scene118Gear",
                 {.Item = "item_gearcrane2",
                  .Gives = {{"2_Gear2", "yes"}},
                  .Sounds = {{"sfx_item_takeequipment_09", 0.65}},
                  .Said = {"INGAMETEXT_534", 3.4}});
    }
};
template struct SceneEntry<Scene118, 118>;
