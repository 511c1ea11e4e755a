/*
 * Shows the shut dresser with a remark and the way to its lock in scene 59, plus extra marks for
 * colour-blind players.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act1Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The dresser as long as it is closed.
class Scene58 : public BaseAct1CabinScenes
{
public:
    Scene58() : BaseAct1CabinScenes({.SceneNum = 58, .BackSceneNum = 54}) {}

    void Build() override
    {
        Tap("Scene58Dresser", Say("INGAMETEXT_41", 3.6));
        Tap("Scene58To59", Go(59));
        if (IsColourBlind()) { Picture("puzzle_cb"); }
    }
};
template struct SceneEntry<Scene58, 58>;
