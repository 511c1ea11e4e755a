/*
 * Gives the player a remark on the tower when it is tapped; the way back leads to 131.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The tower, seen past the fence.
class Scene132 : public BaseAct2LoggingCampScenes
{
public:
    Scene132() : BaseAct2LoggingCampScenes({.SceneNum = 132, .BackSceneNum = 131, .GlobalShiftX = 0.035}) {}

    void Build() override { Tap("Scene132Tower", Say("INGAMETEXT_1063", 4.5)); }
};
template struct SceneEntry<Scene132, 132>;
