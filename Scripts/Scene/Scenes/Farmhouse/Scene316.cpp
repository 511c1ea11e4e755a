#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Puzzles/QuiltBlocks.h"

// The seat in the bathroom. Its cover shows the middle quilt block of the trunk.
class Scene316 : public BaseAct3FarmhouseInteriorScenes
{
public:
    Scene316() : BaseAct3FarmhouseInteriorScenes({.SceneNum = 316, .BackSceneNum = 309}) {}

    void Arrive() override { Note("3_SeenQB2"); }

    void Build() override
    {
        Base("", {.Thing = QuiltBlocks::Middle.GetThing()});
        Tap("Scene316Seat", Say("INGAMETEXT_65", 3.9, "What a strange looking pattern..."));
    }
};
template struct SceneEntry<Scene316, 316>;
