/*
 * Draws the back wall from the lights, the key cabinet and the car key, and leads on to 294 and
 * 291. Board and card are shown in the light and in the dark alike.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/EquipmentShed/Board.h"

// The back of the equipment shed: a board, the key cabinet and the door.
class Scene290 : public BaseAct3EquipmentShedScenes
{
public:
    Scene290() : BaseAct3EquipmentShedScenes({.SceneNum = 290, .BackSceneNum = 288, .bShouldAutoLoadImage = false}) {}

    void Build() override
    {
        Base(Lights());
        Picture("sign", {.File = Lights() + "_sign",
                         .bPerLanguage = true,
                         .ClueText = "EXIT",
                         .Fades = {.In = AreLightsOn() ? 0.0 : 0.55, .Course = Curve::Quadratic}}); // eyes take a moment in the dark
        ShowBoard(*this);
        ShowCard(*this);
        // The cabinet's lock counts only in the dark. In the light the key shows until it is
        // taken, whatever 3_ESKeyRack says, which agrees with 294, where the light alone makes the
        // cabinet open.
        if (!AreLightsOn())
        {
            if (Is("3_ESKeyRack", "open")) { Picture("lightsoff_keycabinet_open"); }
        }
        else
        {
            if (Is("3_CarKey", "no")) { Picture("lightson_key"); }
            Picture("lightson_light1", {.Brightness = LightTint, .Flicker = 1.0});
        }
        Tap("Scene290To294", Go(294, Steps::Concrete));
        Tap("Scene290To291", Go(291, Steps::Concrete));
    }
};
template struct SceneEntry<Scene290, 290>;
