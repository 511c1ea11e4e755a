/*
 * Gives a remark for the boots and one for the campfire, and leads only back to scene 1. The smoke
 * uses the same film settings as there.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act1Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The campfire, with a pair of boots beside it.
class Scene8 : public BaseAct1CampsiteScenes
{
public:
    Scene8() : BaseAct1CampsiteScenes({.SceneNum = 8, .BackSceneNum = 1}) {}

    void Build() override
    {
        HidePollen();
        Tap("Scene8Boots", Say("INGAMETEXT_1262", 3.9));
        Tap("Scene8Campfire", Say("INGAMETEXT_1263", 3.9));
        Film("steam_video", "smoke_anim_01", {.Mask = "campfire_mask", .Alpha = 0.7, .Speed = 0.925});
    }
};
static const SceneEntry<Scene8> Entry(8);
