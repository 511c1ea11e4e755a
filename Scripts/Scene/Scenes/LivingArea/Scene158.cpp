#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The front of the outhouse, with a lock and something carved into its door.
class Scene158 : public BaseAct2LivingAreaScenes
{
public:
    Scene158() : BaseAct2LivingAreaScenes({.SceneNum = 158, .BackSceneNum = 157}) {}

    void Build() override
    {
        Tap("Scene158Door", Say("INGAMETEXT_334", 3.7));
        Tap("Scene158To159", Go(159));
        Tap("Scene158To162", Go(162));
    }
};
template struct SceneEntry<Scene158, 158>;
