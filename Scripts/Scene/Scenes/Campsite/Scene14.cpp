/*
 * Leads on to scene 15 and back to 13, with falling leaves and a shrub that sways about a point
 * near its lower edge.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act1Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The forest path: the shrubs.
class Scene14 : public BaseAct1CampsiteScenes
{
public:
    Scene14() : BaseAct1CampsiteScenes({.SceneNum = 14, .BackSceneNum = 13}) {}

    void Build() override
    {
        ShowPollen();
        Tap("Scene14To15", Go(15, Steps::Dirt));
        Leaves({{.Position = {0.89, -0.1}, .Type = 2, .Amount = 6, .Speed = -0.055}});
        Sway("shrub", {.Pivot = {0.53135, 0.99414}, .Degrees = 2.0});
    }
};
template struct SceneEntry<Scene14, 14>;
