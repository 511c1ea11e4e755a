#include "Scripts/Scene/BaseGameScene/Custom/Act1Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The forest path: the last tracks, at the edge of the hunter camp.
class Scene15 : public BaseAct1CampsiteScenes
{
public:
    Scene15() : BaseAct1CampsiteScenes({.SceneNum = 15, .BackSceneNum = 14}) {}

    void Arrive() override { SeeTracks("1_SeenTC3"); }

    void Build() override
    {
        ShowPollen();
        Tap("Scene15To16", Go(16, Steps::Leaves));
        for (const char* Tree : {"Scene15Tree1", "Scene15Tree2", "Scene15Tree3"})
        {
            Tap(Tree, Say("INGAMETEXT_1073"));
        }
    }
};
static const SceneEntry<Scene15> Entry(15);
