#include "Scripts/Scene/BaseGameScene/Custom/Act1Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The underside of the bear rug, with a number and a symbol.
class Scene72 : public BaseAct1CabinScenes
{
public:
    Scene72() : BaseAct1CabinScenes({.SceneNum = 72, .BackSceneNum = 71}) {}

    void Build() override
    {
        Base("", {.Thing = "bearhide"});
        Tap("Scene72Symbol", Say("INGAMETEXT_19", 3.6));
    }
};
template struct SceneEntry<Scene72, 72>;
