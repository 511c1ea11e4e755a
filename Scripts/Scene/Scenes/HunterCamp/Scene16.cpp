/*
 * Offers one way on, to scene 17, through two tap areas with the same dirt steps, and lets two
 * groups of leaves drift in with opposite speeds.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act1Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The path into the hunter camp.
class Scene16 : public BaseAct1HunterCampScenes
{
public:
    Scene16() : BaseAct1HunterCampScenes({.SceneNum = 16, .BackSceneNum = 15}) {}

    void Build() override
    {
        ShowPollen();
        Tap({"Scene16To17", "Scene16To17_2"}, Go(17, Steps::Dirt));
        Leaves({{.Position = {0.925, -0.1}, .Size = 0.1, .Amount = 4, .Scale = 0.8, .Speed = -0.1},
                {.Position = {0.325, -0.1}, .Size = 0.1, .Amount = 4, .Scale = 0.75, .Speed = 0.1}});
    }
};
template struct SceneEntry<Scene16, 16>;
