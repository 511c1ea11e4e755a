/*
 * Lets the player throw the main switch and plays one of two outcomes. Throw moves the handle down
 * either way and then looks at 3_EBox. With power, SwitchOn saves 3_Power, tries to start the
 * charging process and fades the lit view in; without it, Switch gets a callback that puts the
 * handle back up. Build draws from bIsLit and bIsDown, which live in the scene, while the power
 * itself is saved state.
 */
#include "Engine/System/Console.h"
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/RadioCompound/DeadSwitch.h"

// The main switch of the radio compound. It works once the fuse box by the road is on.
class Scene287 : public BaseAct3EquipmentShedScenes
{
public:
    Scene287() : BaseAct3EquipmentShedScenes({.SceneNum = 287, .BackSceneNum = 286, .bShouldAutoLoadImage = false}) {}

    void Build() override
    {
        const std::string Shown = bIsLit ? "lightson" : "lightsoff";
        Base(Shown);
        Picture("label", {.File = Shown + "_label", .bPerLanguage = true, .ClueText = "MAIN SWITCH\nUp: off\nDown: on"});
        if (bIsLit)
        {
            // In the lit view the handle needs a picture of its own only where bHasBase is false;
            // otherwise the base picture already contains it.
            if (!bHasBase) { Picture("lightsoff_handledown"); } // which the painted view shows itself
            Tap({"Scene287SwitchDown_2", "Scene287SwitchDown"}, Say("INGAMETEXT_347", 3.9));
            return;
        }
        if (HasPower()) { Picture("lightsoff_lightred"); }
        Picture(bIsDown ? "lightsoff_handledown" : "lightsoff_handleup");
        Tap("Scene287Switch", [this] { Throw(); });
    }

private:
    static bool HasPower() { return Is("3_EBox", "on"); }

    void Throw()
    {
        Sound("sfx_puzzle_machine_01_6", 0.6, 0.98);
        Set(bIsDown, true, 0.4);
        if (HasPower())
        {
            SwitchOn();
            return;
        }
        Switch.Throw(
            *this, 1.1,
            [this] {
                Sound("sfx_puzzle_machine_01_3", 0.5, 0.9);
                Set(bIsDown, false, 0.4);
            },
            "Hmm... Why isn't the switch working?");
    }

    // The lamps come on, falter and then shine.
    void SwitchOn()
    {
        // The lock lasts as long as the whole show: bIsLit changes at 0.25 and takes 1.65, and the
        // last Shine starts at 1.4 and takes 0.5, so both end at 1.9.
        LockFor(1.9);
        // Saved before the process is tried, so that the attempt already finds the power on. The
        // other way round, a charger with battery and cables in place would be tried without
        // power.
        SetValueInMain("3_Power", "on");
        StartProcessIfReady();
        if (!IsProcessRunning()) { Print("don't charge battery"); }
        Sound(Later(0.25, {"sfx_misc_poweron_01", 1.95, 0.85}));
        Sound(Later(0.25, {"sfx_misc_sparks_06", 0.4}));
        Sound(Later(0.25, {"sfx_misc_sparks_05", 0.35}));
        After(0.25, [this] {
            Fade("lightsoff_lightred", 0.0, 0.05);
            Set(bIsLit, true, 1.65); // until then the dark view stays beneath
            Shine(0.75, 0.8);
        });
        After(1.075, [this] { Shine(0.65, 0.3); });
        After(1.4, [this] {
            Shine(1.0, 0.5);
            PutOutLantern();
        });
    }

    // Fades the base picture and the label together, so that they never differ in brightness.
    // SwitchOn calls it three times: up to 0.75 by 1.05 seconds, down to 0.65 by 1.375, then up to
    // 1.0 by 1.9. Each fade ends just before the next begins.
    void Shine(double Alpha, double Seconds)
    {
        for (const char* Lit : {"Base", "label"}) { Fade(Lit, Alpha, Seconds); }
    }

    // Read once, when the scene is made. After that only SwitchOn changes it, 0.25 seconds after
    // saving 3_Power, so Build keeps to the dark pictures until the lamps come on.
    bool bIsLit = AreLightsOn();
    bool bIsDown = false;
    DeadSwitch Switch;
};
template struct SceneEntry<Scene287, 287>;
