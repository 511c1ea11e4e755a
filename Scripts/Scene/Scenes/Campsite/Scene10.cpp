/*
 * Leads on to scene 11 and back to scene 9, past a swaying tree.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act1Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The forest path: its beginning.
class Scene10 : public BaseAct1CampsiteScenes
{
public:
    Scene10() : BaseAct1CampsiteScenes({.SceneNum = 10, .BackSceneNum = 9}) {}

    void Build() override
    {
        ShowPollen();
        Tap("Scene10To11", Go(11, Steps::Dirt));
        // The pivot lies near the lower edge, so the tree swings about its foot.
        Sway("tree", {.Pivot = {0.33333, 0.96962}, .Degrees = 0.6});
        Leaves({{.Position = {0.825, -0.1}, .Amount = 8, .Scale = 0.75, .Speed = -0.025}});
    }
};
template struct SceneEntry<Scene10, 10>;
