#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Solutions.h"

// Two stamps in the key cabinet, for the lower corners of the box from under the farming truck.
class Scene296 : public BaseAct3EquipmentShedScenes
{
public:
    Scene296()
        : BaseAct3EquipmentShedScenes(
              {.SceneNum = 296, .BackSceneNum = 295, .OffsetBiasX = 0.25, .GlobalShiftX = 0.015, .bShouldAutoLoadImage = false})
    {}

    void Arrive() override { Note("3_SeenStamp2"); }

    void Build() override
    {
        Base(Lights(), {.ClueText = "Two stamps inside the cabinet\n\nLower left: " + std::to_string(Solutions::StampBox[2]) +
                                    "\nLower right: " + std::to_string(Solutions::StampBox[3])});
        Tap({"Scene296Stamp_1", "Scene296Stamp_2"}, Say("INGAMETEXT_1138", 3.9));
    }
};
template struct SceneEntry<Scene296, 296>;
