/*
 * Lets the player read the plaque while the machine behind it can still be heard. Build turns the
 * saved state of fire and winch into three volumes, then hands the picture and its text to the
 * scrolling base.
 */
#include "Scripts/Scene/BaseGameScene/BaseScrollableStoryElementScene.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Solutions.h"

// The plaque of the steam winch, once it is clean. It tells the pressures at which she runs.
class Scene111 : public BaseScrollableStoryElementScene
{
public:
    Scene111() : BaseScrollableStoryElementScene({.SceneNum = 111, .BackSceneNum = 109}) {}

    void EnterPlace() override { PlayAmbience(Ambience::Act2Exterior); }
    void Arrive() override { Note("2_SeenPlaque"); }

    void Build() override
    {
        // Serves as a factor: with the winch off both products are 0, with it on they are 0.0125
        // and 0.015.
        const double Running = Is("2_Steamdonkey", "on") ? 1.0 : 0.0;
        Hear("sfx_machine_steam_01", Is("2_SteamdonkeyFire", "on") ? 0.0125 : 0.0);
        Hear("sfx_machine_steamdonkey_01", Running * 0.0125);
        Hear("sfx_machine_gears_02", Running * 0.015);
        // The pressures come from Solutions, so the plaque follows when the gauges' solution is
        // changed there.
        Scrollable({.Picture = {.bPerLanguage = true,
                                .ClueText = "Steam winch\nRead before use\n\nWith the fire lit, bring the gauges to\n" +
                                            Solutions::ToText(Solutions::SteamGauges) +
                                            "\n\nThen hold the lever down\n\nNever work her half asleep!"},
                    .MovableMultiplier = 0.9});
    }
};
template struct SceneEntry<Scene111, 111>;
