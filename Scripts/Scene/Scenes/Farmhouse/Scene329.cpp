#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The kitchen, through the window in its locked door.
class Scene329 : public BaseAct3FarmhouseInteriorScenes
{
public:
    Scene329() : BaseAct3FarmhouseInteriorScenes({.SceneNum = 329, .BackSceneNum = 340}) {}
};
template struct SceneEntry<Scene329, 329>;
