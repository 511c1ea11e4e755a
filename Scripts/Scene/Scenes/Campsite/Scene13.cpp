/*
 * Records the second tracks under a key of their own as soon as the player arrives, and leads on
 * to scene 14. Both log areas share one remark.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act1Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The forest path: more tracks, by the fallen logs.
class Scene13 : public BaseAct1CampsiteScenes
{
public:
    Scene13() : BaseAct1CampsiteScenes({.SceneNum = 13, .BackSceneNum = 12}) {}

    void Arrive() override { SeeTracks("1_SeenTC2"); }

    void Build() override
    {
        ShowPollen();
        Tap("Scene13To14", Go(14, Steps::Grass));
        Tap({"Scene13Log1", "Scene13Log2"}, Say("INGAMETEXT_1060"));
        Leaves({{.Position = {0.885, -0.1}, .Scale = 0.9, .Speed = -0.085}});
    }
};
template struct SceneEntry<Scene13, 13>;
