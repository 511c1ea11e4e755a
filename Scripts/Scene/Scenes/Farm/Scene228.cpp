#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The metal box from under the truck, still closed.
class Scene228 : public BaseAct3FarmScenes
{
public:
    Scene228() : BaseAct3FarmScenes({.SceneNum = 228, .BackSceneNum = 226, .OffsetBiasX = 0.85, .GlobalShiftX = 0.035}) {}

    void Build() override
    {
        Tap("Scene228Box", Say("INGAMETEXT_334", 3.9));
        Tap("Scene228To230", Go(230));
    }
};
template struct SceneEntry<Scene228, 228>;
