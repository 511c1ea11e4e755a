#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The door of the silo, with its lock.
class Scene235 : public BaseAct3FarmScenes
{
public:
    Scene235() : BaseAct3FarmScenes({.SceneNum = 235, .BackSceneNum = 234}) {}

    void Build() override
    {
        Tap("Scene235Door", Say("INGAMETEXT_334"));
        Tap("Scene235To236", Go(236));
    }
};
template struct SceneEntry<Scene235, 235>;
