/*
 * Joins scene 149 behind it to two ways on, 163 along the dirt path and 192 through a door. What
 * it builds does not depend on the progress of the game.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The front of the bunkhouses.
class Scene150 : public BaseAct2LivingAreaScenes
{
public:
    Scene150() : BaseAct2LivingAreaScenes({.SceneNum = 150, .BackSceneNum = 149}) {}

    void Build() override
    {
        ShowPollen();
        Tap("Scene150Bunkhouse", Say("INGAMETEXT_1074", 3.9));
        Picture("sign", {.bPerLanguage = true, .ClueText = "BUNKHOUSES\nQuiet after nine"});
        Tap("Scene150To163", Go(163, Steps::Dirt));
        // A lambda takes the place of the Steps value here, so two door sounds are played instead
        // of footsteps.
        Tap("Scene150To192", Go(192, [this] {
                Sound("sfx_door_open_09", 0.25);
                Sound("sfx_door_squeak_02", 0.25, 1.15);
            }));
        Tap("Scene150Sign", Say("INGAMETEXT_1286", 3.9));
    }
};
template struct SceneEntry<Scene150, 150>;
