/*
 * Leads on to scene 13, with its own limits for the view on high aspect ratios.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act1Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The forest path: between the trees.
class Scene12 : public BaseAct1CampsiteScenes
{
public:
    Scene12() : BaseAct1CampsiteScenes({.SceneNum = 12, .BackSceneNum = 11})
    {
        // These two are inherited members, so they are assigned in the body and not in an
        // initializer list.
        HighARMaxOffsetBiasY = 0.65;
        HighARMaxGlobalShiftY = -0.02;
    }

    void Build() override
    {
        ShowPollen();
        Tap("Scene12To13", Go(13, Steps::Dirt));
        Sway("tree", {.Pivot = {0.37695, 0.99162}, .Degrees = 0.75});
        Leaves({{.Position = {0.275, -0.1}, .Type = 2, .Scale = 0.9, .Speed = 0.055}});
    }
};
template struct SceneEntry<Scene12, 12>;
