/*
 * Puts the room together from the lights, the battery, the cables and the state of the charging
 * process. Nothing is changed here except the scene: the charger is only shown, and 289 is where
 * it is worked. Board, card, charger lamps and ceiling lights are added in the lit view alone.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/EquipmentShed/Board.h"

// The main room of the equipment shed. Its charger shows from here how far the battery is.
class Scene288 : public BaseAct3EquipmentShedScenes
{
public:
    Scene288() : BaseAct3EquipmentShedScenes({.SceneNum = 288, .bShouldAutoLoadImage = false}) {}

    void Build() override
    {
        Base(Lights());
        Picture("sign", {.File = Lights() + "_sign", .bPerLanguage = true, .ClueText = "Last one out\nlocks the door"});
        if (AreLightsOn())
        {
            ShowBoard(*this, 0.8);
            ShowCard(*this);
        }
        const bool bHasCables = Is("3_JC", "placed");
        // Four cases share one spot: battery and cables give _batteryattached, the battery alone
        // _battery, the cables alone _jc, and neither gives no picture.
        if (Is("3_Battery", "placed1")) { Picture(Lights() + (bHasCables ? "_batteryattached" : "_battery")); }
        else if (bHasCables) { Picture(Lights() + "_jc"); }
        if (AreLightsOn())
        {
            // Done is tested before running, so a finished charge shows led3 whatever the second
            // test would say. 289 picks its lamp by the same rule; change both together.
            Picture(IsProcessDone() ? "lightson_led3" : IsProcessRunning() ? "lightson_led2" : "lightson_led1");
            if (IsProcessRunning()) { Picture("lightson_dial1"); }
            for (int Lamp = 1; Lamp <= 4; ++Lamp)
            {
                Picture("lightson_light" + std::to_string(Lamp), {.Brightness = LightTint, .Flicker = 1.0});
            }
        }
        Tap("Scence288To286", Go(286, Steps::Concrete));
        Tap("Scene288To290", Go(290, Steps::Concrete));
        Tap("Scene288To289", Go(289, Steps::Concrete));
    }
};
template struct SceneEntry<Scene288, 288>;
