#include "Scripts/Scene/BaseGameScene/Custom/Act1Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The view out of the attic's window, down on the birdhouse: its roof has a number and a symbol.
class Scene68 : public BaseAct1CabinScenes
{
public:
    Scene68() : BaseAct1CabinScenes({.SceneNum = 68, .BackSceneNum = 65}) {}

    void Arrive() override { Note("1_SeenAC2"); }

    void Build() override
    {
        Base("", {.Thing = "roofmarks"});
        Tap("Scene68Birdhouse", Say("INGAMETEXT_1254"));
    }
};
template struct SceneEntry<Scene68, 68>;
