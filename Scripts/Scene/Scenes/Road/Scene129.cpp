#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The road to the bridge, with a road sign.
class Scene129 : public BaseAct2LoggingCampScenes
{
public:
    Scene129() : BaseAct2LoggingCampScenes({.SceneNum = 129, .BackSceneNum = 125}) {}

    void Build() override
    {
        ShowPollen();
        if (Is("2_Fence", "closed")) { Picture("gate_open"); } // as the art has it, against its name
        Leaves({{.Position = {0.2, -0.08}, .Type = 2, .Size = 0.14, .Scale = 1.1, .Speed = 0.175, .Brightness = 0.8f},
                {.Position = {0.975, -0.1}, .Size = 0.14, .Amount = 4, .Scale = 0.8, .Speed = -0.11}});
        Sway("tree", {.Pivot = {0.5, 0.98}, .Degrees = 0.65});
        Tap({"Scene129To131", "Scene129To131_2"}, Go(131, Steps::Dirt));
        Tap("Scene129To130", Go(130, Steps::Leaves, 1.0));
    }
};
template struct SceneEntry<Scene129, 129>;
