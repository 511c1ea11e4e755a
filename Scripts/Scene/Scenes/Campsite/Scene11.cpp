/*
 * Records the first tracks as seen on arrival, without a tap, and leads on to scene 12. The
 * outcrop only gives a remark.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act1Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The forest path: the first tracks, by an outcrop.
class Scene11 : public BaseAct1CampsiteScenes
{
public:
    Scene11() : BaseAct1CampsiteScenes({.SceneNum = 11, .BackSceneNum = 10}) {}

    void Arrive() override { SeeTracks("1_SeenTC1"); }

    void Build() override
    {
        ShowPollen();
        Tap("Scene11Outcrop", Say("INGAMETEXT_1024"));
        Tap("Scene11To12", Go(12, Steps::Leaves));
    }
};
template struct SceneEntry<Scene11, 11>;
