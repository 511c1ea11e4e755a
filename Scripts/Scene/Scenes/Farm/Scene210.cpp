#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Puzzles/QuiltBlocks.h"

// The lining of the scarecrow's vest: the colours of the first quilt block.
class Scene210 : public BaseAct3FarmScenes
{
public:
    Scene210() : BaseAct3FarmScenes({.SceneNum = 210, .BackSceneNum = 209, .bShouldAutoLoadImage = false}) {}

    void Arrive() override { Note("3_SeenQB1"); }

    void Build() override { Base("", {.bColourBlind = true, .Thing = "quilthem 3_QB1," + QuiltBlocks::Left.GetThing()}); }
};
template struct SceneEntry<Scene210, 210>;
