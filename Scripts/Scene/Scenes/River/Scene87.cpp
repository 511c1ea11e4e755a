#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The last stretch of the river path. Behind it there is no way back.
class Scene87 : public BaseAct2RiverShedScenes
{
public:
    Scene87() : BaseAct2RiverShedScenes({.SceneNum = 87, .BackSceneNum = 86, .bShouldAutoLoadImage = false}) {}

    void Build() override
    {
        ShowPollen();
        Film("river", {.Fades = {.In = 0.5}});
        Base();
        Tap("Scene87To88", Go(88, Steps::Dirt));
        Leaves({{.Position = {0.865, -0.075}, .Size = 0.185, .Amount = 7, .Scale = 0.825, .Speed = -0.175, .Brightness = 0.8f}});
    }
};
template struct SceneEntry<Scene87, 87>;
