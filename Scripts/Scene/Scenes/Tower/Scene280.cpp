#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The roof of the equipment shed. Nobody slides back up to the tower: the only way on is the hatch.
class Scene280 : public BaseAct3RadioTowerScenes
{
public:
    Scene280() : BaseAct3RadioTowerScenes({.SceneNum = 280, .BackSceneNum = 279}) {}

    void Build() override
    {
        ShowPollen();
        Picture("hatch_" + State("3_ESHatch"));
        if (Is("3_TireIron", "no")) { Picture("tireiron"); }
        Tap("Scene280To281", Go(281));
        Tap("Scene280To282", Go(282));
        Mist({0.85883, 0.45656}, 1.85, 1.1, 0.8, 1.75);
    }

    void GoBackScene() override { Say("INGAMETEXT_1300", 4.0)(); }
};
template struct SceneEntry<Scene280, 280>;
