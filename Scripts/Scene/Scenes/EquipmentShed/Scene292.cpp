#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/EquipmentShed/Board.h"
#include "Scripts/Scene/Scenes/Tower/HatchDials.h"
#include "Scripts/Scene/Solutions.h"

// The card on the board: six strokes, which lean like those on the dials of the tower's hatch.
class Scene292 : public BaseAct3EquipmentShedScenes
{
public:
    Scene292() : BaseAct3EquipmentShedScenes({.SceneNum = 292, .BackSceneNum = 291, .bShouldAutoLoadImage = false}) {}

    void Arrive() override { Note("3_SeenCB"); }

    void Build() override
    {
        Base(Lights());
        ShowCard(*this, DrawStrokes());
        Tap("Scene292Clue", Say("INGAMETEXT_244", 3.9));
    }

private:
    // On normal each stands beside the number of its dial.
    static std::string DrawStrokes()
    {
        std::string Text;
        for (std::size_t Dial = 0; Dial < Solutions::TowerHatch.size(); ++Dial)
        {
            Text += Dial == 3 ? "\n\n" : Dial > 0 ? "   " : "";
            Text += (IsHard() ? "" : std::to_string(Dial + 1) + " ") + HatchDials::DrawHand(Solutions::TowerHatch[Dial]);
        }
        return Text;
    }
};
template struct SceneEntry<Scene292, 292>;
