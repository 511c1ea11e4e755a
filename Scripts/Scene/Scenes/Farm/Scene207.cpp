#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The front of the barn.
class Scene207 : public BaseAct3FarmScenes
{
public:
    Scene207() : BaseAct3FarmScenes({.SceneNum = 207, .BackSceneNum = 206}) {}

    void Build() override
    {
        Picture("barnwindow_" + State("3_BarnWindow"));
        Tap("Scene207Barn", Say("INGAMETEXT_1094", 3.5));
        Tap("Scene207To238", Go(238, Steps::GrassLong));
        Sway("grass1", {.Pivot = {0.5657, 1.2784}, .Degrees = 0.65, .Period = 0.6, .Brightness = 0.9f, .Fades = {.In = 0.45}});
        Sway("grass2", {.Pivot = {0.5657, 1.2784}, .Degrees = 0.65, .Period = 0.6, .Brightness = 0.9f, .Fades = {.In = 0.45}});
    }
};
template struct SceneEntry<Scene207, 207>;
