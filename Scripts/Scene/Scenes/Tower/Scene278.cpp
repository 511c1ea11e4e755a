#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// A smokestack far off, as it is seen from the tower's top after the film.
class Scene278 : public BaseAct3RadioTopTowerScenes
{
public:
    Scene278() : BaseAct3RadioTopTowerScenes({.SceneNum = 278, .BackSceneNum = 276}) {}

    void Build() override { Tap({"Scene278SS_2", "Scene278SS"}, Say("INGAMETEXT_1169", 3.9)); }
};
template struct SceneEntry<Scene278, 278>;
