#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The last ladder of the radio tower, where the wind isn't as strong as at the top.
class Scene275 : public BaseAct3RadioTopTowerScenes
{
public:
    Scene275() : BaseAct3RadioTopTowerScenes({.SceneNum = 275, .BackSceneNum = 273}) {}

    void Build() override
    {
        Hear("ambience_wind_01", 0.1125);
        Tap("Scene275To276", Go(276, Steps::MetalLadder, 1.0));
    }
};
template struct SceneEntry<Scene275, 275>;
