/*
 * Lets the player open the tank and fill it, with "3_STGas" going from "on" to "off" to "filled".
 * Build picks the tank's answers and the cap from that value, and Fill pours in timed steps that
 * put one picture of the can after another in PouringCan.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/RadioCompound/UtilityBuilding.h"
#include "Scripts/Scene/Scenes/ServiceTruck/ServiceTruck.h"

// The gas tank of the service truck, which a watering can fills.
class Scene262 : public BaseAct3RadioTowerScenes
{
public:
    Scene262() : BaseAct3RadioTowerScenes({.SceneNum = 262, .BackSceneNum = 260}) {}

    void Build() override
    {
        HearFan(*this, 0.3);
        Target("Scene262GasTank", TankAnswers());
        // After filling, the value alone would bring the cap back at the next build, so
        // bWasFilledNow holds it off. A cap shown on a filled tank does nothing when tapped.
        if (Is("3_STGas", "on", "filled") && !bWasFilledNow)
        {
            Picture("gascap");
            Tap("Scene262GasCap", Is("3_STGas", "on") ? [this] { TakeOffCap(); } : Nothing);
        }
        Picture("gas_lang", {.File = "gas", .bPerLanguage = true, .ClueText = "FUEL\nFor company trips only"});
        if (!PouringCan.empty()) { Picture(PouringCan); }
    }

private:
    Answers TankAnswers()
    {
        // While the cap is on, the tank itself stays silent, since the cap has its own tap.
        if (Is("3_STGas", "on")) { return {{AnyOther, Nothing}}; }
        if (Is("3_STGas", "filled")) { return {{AnyOther, Say("INGAMETEXT_1155", 3.9)}}; }
        return {{"item_wcfilled", [this] { Fill(); }}, {PlainTap, Say("INGAMETEXT_1154")}};
    }

    void TakeOffCap()
    {
        Do({.Gives = {{"3_STGas", "off"}}, .Sounds = {{"sfx_puzzle_unlock_05", 0.3}}, .Seconds = 0.525})();
        if (IsFirst("3_SeenGas")) { ServiceTruck::NoteRepair(*this); }
    }

    void Fill()
    {
        // Set before Use changes the value, so that no build in between can draw the cap.
        bWasFilledNow = true;
        Use({.Gives = {{"3_STGas", "filled"}},
             .Sounds = {{.Name = "sfx_liquid_pour_02", .Volume = 0.4, .Pitch = 0.75, .FadeInTime = 0.4, .Delay = 0.15},
                        {.Name = "sfx_liquid_pour_01", .Volume = 0.25, .Pitch = 0.7, .FadeInTime = 0.4, .Delay = 0.15}},
             .Seconds = 3.8})();
        // The can appears at once, changes at 1.4 and goes at 3.0 seconds. The note and the spoken
        // line follow at 3.8, the same length that Use is given.
        Set(PouringCan, "wc1", 0.6);
        After(1.4, [this] { Set(PouringCan, "wc2", 0.6); });
        After(3.0, [this] { Set(PouringCan, "", 0.6); });
        After(3.8, [this] {
            ServiceTruck::NoteRepair(*this);
            Say("INGAMETEXT_167", 3.9)();
        });
    }

    bool bWasFilledNow = false; // the cap stays off until the player has left
    std::string PouringCan;     // its picture
};
template struct SceneEntry<Scene262, 262>;
