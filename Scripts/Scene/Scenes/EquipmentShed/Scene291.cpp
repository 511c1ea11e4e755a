#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/EquipmentShed/Board.h"

// The board in the equipment shed, with a card on it and room for a mark.
class Scene291 : public BaseAct3EquipmentShedScenes
{
public:
    Scene291() : BaseAct3EquipmentShedScenes({.SceneNum = 291, .BackSceneNum = 290, .bShouldAutoLoadImage = false}) {}

    void Build() override
    {
        Base(Lights());
        ShowBoard(*this);
        ShowCard(*this);
        Tap("Scene291To292", Go(292));
        Tap("Scene291To293", Go(293));
    }
};
template struct SceneEntry<Scene291, 291>;
