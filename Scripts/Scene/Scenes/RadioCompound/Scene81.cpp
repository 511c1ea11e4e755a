/*
 * Builds a stretch of road with pollen, leaves and mist, where two tap areas share one way on to
 * scene 82.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The road from the farm to the radio tower.
class Scene81 : public BaseAct3RadioTowerScenes
{
public:
    Scene81() : BaseAct3RadioTowerScenes({.SceneNum = 81, .BackSceneNum = 222}) {}

    void Build() override
    {
        ShowPollen();
        Tap({"Scene81To82", "Scene81To82_2"}, Go(82, Steps::Dirt));
        Leaves(
            {{.Position = {0.865, 0.0}, .Size = 0.175, .Amount = 8, .Scale = 0.6, .Speed = 0.075, .Gravity = 2.5, .Brightness = 0.875f}});
        Mist({0.60883, 0.56656}, 1.45, 0.975, 0.9);
    }
};
template struct SceneEntry<Scene81, 81>;
