/*
 * Draws the entrance from saved state alone: the lights choose the set of pictures, and 3_EBox
 * decides whether a red lamp shows in the dark.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The entrance of the equipment shed, below the ladder to its roof.
class Scene286 : public BaseAct3EquipmentShedScenes
{
public:
    Scene286() : BaseAct3EquipmentShedScenes({.SceneNum = 286, .BackSceneNum = 288, .OffsetBiasY = 0.85, .bShouldAutoLoadImage = false}) {}

    void Arrive() override { Note("3_SeenES"); }

    void Build() override
    {
        Base(Lights());
        Picture("label", {.File = Lights() + "_label", .bPerLanguage = true, .ClueText = "MAIN SWITCH"});
        // The two lamps exclude each other. 3_EBox can still be "on" once the lights are, but the
        // red lamp is tested only in the dark, so it gives way to light1.
        if (AreLightsOn()) { Picture("light1", {.Brightness = LightTint, .Flicker = 1.0}); }
        else if (Is("3_EBox", "on")) { Picture("lightsoff_redlight"); }
        Tap("Scene286Background", Say("INGAMETEXT_1174", 3.9));
        Tap("Scene286To281", Go(281, Steps::Ladder, 1.0));
        Tap("Scene286To287", Go(287, Steps::Concrete));
        Dust({{.Position = {0.36016, 0.0734}, .Radius = {0.15, 0.15}, .Amount = 1.45, .Size = 0.65}});
    }
};
template struct SceneEntry<Scene286, 286>;
