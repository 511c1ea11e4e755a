#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The key cabinet, shut as long as the shed is dark.
class Scene342 : public BaseAct3EquipmentShedScenes
{
public:
    Scene342() : BaseAct3EquipmentShedScenes({.SceneNum = 342, .BackSceneNum = 294, .bShouldAutoLoadImage = false}) {}

    void Build() override
    {
        Base(Lights());
        Tap("Scene342Cabinet", Say("INGAMETEXT_27"));
        Tap("Scene342To343", Go(343));
    }
};
template struct SceneEntry<Scene342, 342>;
