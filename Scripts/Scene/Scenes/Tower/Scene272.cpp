/*
 * Shows the foot of the tower, with the grappling hook once 3_Hook is "placed", and leads up the
 * metal ladder to scene 273.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The foot of the radio tower.
class Scene272 : public BaseAct3RadioTowerScenes
{
public:
    Scene272() : BaseAct3RadioTowerScenes({.SceneNum = 272, .BackSceneNum = 254}) {}

    void Build() override
    {
        if (Is("3_Hook", "placed")) { Picture("grapplinghook"); }
        Tap("Scene272To273", Go(273, Steps::MetalLadder, 1.0));
    }
};
template struct SceneEntry<Scene272, 272>;
