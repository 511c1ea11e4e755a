#include "Scripts/Scene/BaseGameScene/Custom/Act1Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The deer's head on the wall, seen up close: it has a number and a symbol.
class Scene62 : public BaseAct1CabinScenes
{
public:
    Scene62() : BaseAct1CabinScenes({.SceneNum = 62, .BackSceneNum = 53}) {}

    void Arrive() override { Note("1_SeenAC3"); }

    void Build() override
    {
        HearStove(0.0125, bIsJustDone ? 0.0 : 0.0075); // as beside it, but a kettle that boils now is heard only there
        Base("", {.Thing = "deermarks"});
        Tap("Scene62DeerHead", Say("INGAMETEXT_1241"));
    }
};
template struct SceneEntry<Scene62, 62>;
