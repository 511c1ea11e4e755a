#include "Scripts/Scene/BaseGameScene/Custom/Act1Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The bed in the attic, and what stands and hangs around it.
class Scene65 : public BaseAct1CabinScenes
{
public:
    Scene65() : BaseAct1CabinScenes({.SceneNum = 65, .BackSceneNum = 64, .OffsetBiasX = 0.4}) {}

    void Build() override
    {
        Picture(Is("1_NS", "open") ? "drawer_open" : "drawer_closed");
        Tap("Scene65Bed", Say("INGAMETEXT_1253", 3.6));
        Tap("Scene65To68", Go(68, Steps::Wood));
        Tap("Scene65To66", Go(66, Steps::Wood));
        Tap("Scene65To67", Go(67, Steps::Wood));
    }
};
template struct SceneEntry<Scene65, 65>;
