#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/RadioCompound/UtilityBuilding.h"
#include "Scripts/Scene/Solutions.h"

// The license plate of the service truck, the last of three with the symbols of the gate. They stand in the middle of a longer row.
class Scene259 : public BaseAct3RadioTowerScenes
{
public:
    Scene259() : BaseAct3RadioTowerScenes({.SceneNum = 259, .BackSceneNum = 257}) {}

    void Arrive() override { Note("3_SeenLP3"); }

    void Build() override
    {
        HearFan(*this, 0.2);
        const std::vector<int> Symbols(Solutions::Gate.begin() + 6, Solutions::Gate.end());
        Base("", {.ClueText = "The service truck's\nlicense plate\n\n⚫ ⚫ ⚫\n1 " + Solutions::ToText(Symbols) + " 8"});
        if (!IsHard()) { Picture("underline"); }
    }
};
template struct SceneEntry<Scene259, 259>;
