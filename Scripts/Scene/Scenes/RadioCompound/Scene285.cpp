/*
 * Takes the fuse box through its states: a tap on the door turns "closed" into "open", and
 * throwing the switch turns "solved" into "on". The step from "open" to "solved" isn't made here;
 * scene 250 is reached from the open box. Build picks pictures and taps from the same state.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/RadioCompound/DeadSwitch.h"

// The fuse box up close. Its switch gives power to the compound once all fuses are in.
class Scene285 : public BaseAct3RadioTowerScenes
{
public:
    Scene285() : BaseAct3RadioTowerScenes({.SceneNum = 285, .BackSceneNum = 284, .bShouldAutoLoadImage = false}) {}

    void Build() override
    {
        const bool bIsOn = Is("3_EBox", "on");
        if (bIsOn) { Hear({.Name = "ambience_electricalhum_02", .Volume = 0.055, .FadeInTime = 0.25}); }
        if (Is("3_EBox", "closed"))
        {
            Base("closed");
            Tap("Scene285Door", Do({.Gives = {{"3_EBox", "open"}},
                                    .Sounds = {{"sfx_latch_small_05", 0.75, 1.25}, {"sfx_hatch_metalcreak_01", 0.04, 2.25}},
                                    .Seconds = 0.6}));
        }
        else
        {
            const bool bIsOpen = Is("3_EBox", "open");
            Base("open");
            // "solved" and "on" both show the finished fuses; before that, 3_EC picks between two
            // pictures.
            Picture(!bIsOpen ? "ec_solved" : Is("3_EC", "placed") ? "ec_2" : "ec_1");
            Target("Scene285To250",
                   bIsOpen ? Go(250) : Say("INGAMETEXT_666", 3.9, "The electrical box is already solved, no need to mess around with it"));
        }
        // Seven by two makes fourteen frames, so 13 is the last one, where the switch rests when
        // on.
        Sheet("Switch_anim", {.File = "switch_sheet", .Columns = 7, .Rows = 2, .Seconds = 0.345, .Frame = bIsOn ? 13 : 0});
        Tap("Scene285Switch", !bIsOn ? [this] { Throw(); } : Nothing);
        Tap("Scene285SwitchDown", bIsOn ? Say("INGAMETEXT_347", 3.9) : Nothing);
    }

private:
    // Only "solved" brings the power. In any other state the same movement plays, and Switch gets
    // a callback that plays the sheet again with false, along with a second sound.
    void Throw()
    {
        Sound(Later(0.1, {"sfx_puzzle_switch_10_1", 0.3, 0.85}));
        if (Is("3_EBox", "solved"))
        {
            Sound(Later(0.25, {"sfx_puzzle_electric_01", 0.125}));
            Change({{"3_EBox", "on"}});
            Play("Switch_anim");
            return;
        }
        Play("Switch_anim");
        Switch.Throw(
            *this, 1.25,
            [this] {
                Sound(Later(0.1, {"sfx_puzzle_switch_10_2", 0.2, 0.825}));
                Play("Switch_anim", false);
            },
            "The switch isn't working, there must be something wrong here");
    }

    DeadSwitch Switch;
};
template struct SceneEntry<Scene285, 285>;
