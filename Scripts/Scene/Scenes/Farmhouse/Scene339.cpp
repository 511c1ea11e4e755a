#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Puzzles/QuiltBlocks.h"

// The oven mitt. It is sewn of the same patches as the right quilt block of the trunk.
class Scene339 : public BaseAct3FarmhouseInteriorScenes
{
public:
    Scene339() : BaseAct3FarmhouseInteriorScenes({.SceneNum = 339, .BackSceneNum = 337, .bShouldAutoLoadImage = false}) {}

    void Arrive() override { Note("3_SeenQB3"); }

    void Build() override
    {
        Base("", {.bColourBlind = true, .Thing = QuiltBlocks::Right.GetThing()});
        Tap("Scene337Mitt", Say("INGAMETEXT_65"));
    }
};
template struct SceneEntry<Scene339, 339>;
