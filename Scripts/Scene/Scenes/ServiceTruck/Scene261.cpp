/*
 * Draws the wheel as the stored values have it and answers the items used on it. "3_STWheel" goes
 * from "locked" through "unlocked" to "off", and then "3_Wheel" becomes "placed". Build turns
 * these and the jack's value into pictures and a list of answers, and Loosen and PutOn carry out
 * two of the steps. The repair is noted on the first visit and again when the wheel is put on.
 */
#include "Engine/System/Console.h"
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/RadioCompound/UtilityBuilding.h"
#include "Scripts/Scene/Scenes/ServiceTruck/ServiceTruck.h"

// The flat wheel of the service truck. Wheels come off and on only while the jack holds the truck up.
class Scene261 : public BaseAct3RadioTowerScenes
{
public:
    Scene261() : BaseAct3RadioTowerScenes({.SceneNum = 261, .BackSceneNum = 260, .bShouldAutoLoadImage = false}) {}

    void Arrive() override
    {
        if (IsFirst("3_SeenWheel")) { ServiceTruck::NoteRepair(*this); }
    }

    void Build() override
    {
        HearFan(*this, 0.3);
        const bool bIsJacked = Is("3_Jack", "placed2");
        // The jack is tested first, so "wheelfixed" needs both the jack at "placed2" and the wheel
        // at "placed".
        Base(!bIsJacked ? "fallen" : Is("3_Wheel", "placed") ? "wheelfixed" : "jacked");
        if (!Is("3_STWheel", "off")) { Picture(bIsJacked ? "truckjacked_wheel" : "truckfallen_wheel"); }
        if (Is("3_STWheel", "locked"))
        {
            for (const std::string& Bolt : Bolts) { Picture(Bolt); }
        }
        Target("Scene261Wheel", WheelAnswers(bIsJacked));
    }

private:
    const std::vector<std::string> Bolts = {"bolt0", "bolt1", "bolt2", "bolt3", "bolt4"};

    // "placed" is tested before the rest because "3_STWheel" is still "off" by then and would lead
    // to the last list, which offers PutOn again.
    Answers WheelAnswers(bool bIsJacked)
    {
        if (Is("3_Wheel", "placed")) { return {{AnyOther, Say("INGAMETEXT_108", 3.8, "Looks great!")}}; }
        const Action RefuseJack = Say("INGAMETEXT_1148", 3.87);
        if (Is("3_STWheel", "locked"))
        {
            // The lug wrench works with or without the jack; it is the next step, taking the wheel
            // off, that asks for it.
            return {{"item_lugwrench", [this] { Loosen(); }}, {"item_jack", RefuseJack}, {AnyOther, Say("INGAMETEXT_1149")}};
        }
        if (Is("3_STWheel", "unlocked"))
        {
            return bIsJacked ? Answers{{AnyOther, Do({.Gives = {{"3_STWheel", "off"}},
                                                      .Sounds = {{"sfx_item_placemetal_04", 0.35}},
                                                      .Said = {"INGAMETEXT_1150", 3.9}})}}
                             : Answers{{"item_jack", RefuseJack}, {AnyOther, Say("INGAMETEXT_1107")}};
        }
        return {
            {"item_jack", RefuseJack},
            {"item_wheel", Say("INGAMETEXT_1151", 3.9)},
            {"item_wheelfix", bIsJacked ? [this] { PutOn(); } : Say("INGAMETEXT_1153", 3.9)},
            {AnyOther, Say("INGAMETEXT_1152", 3.9)},
        };
    }

    // The value changes at once and does not wait for the bolts; the call two seconds later just
    // prints a line.
    void Loosen()
    {
        SetValueInMain("3_STWheel", "unlocked");
        SpendLugWrench();
        Unscrew(Bolts, 0.4, {"sfx_action_metalscrew_01_", 0.095, 0.9});
        After(2.0, [] { Print("OnLugNutFinish called"); });
    }

    void PutOn()
    {
        Use({.Gives = {{"3_Wheel", "placed"}}, .Sounds = {{"sfx_item_takemetal_03", 0.75}, {"sfx_item_takemetal_02", 0.45, 0.875}}})();
        ServiceTruck::NoteRepair(*this);
    }
};
template struct SceneEntry<Scene261, 261>;
