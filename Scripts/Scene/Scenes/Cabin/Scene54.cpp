/*
 * Shows the back room and leads to the dresser, the kitchen and the attic. If the hatch has been
 * opened but not yet seen to open, Arrive() starts OpenHatch(), which moves Hatch from Begins to
 * Runs on a timer. Build() picks the picture and the film by Hatch, and the way up by 1_AtticDoor.
 */
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Cabin/CabinRoomScene.h"

// The back room, with the dresser and the hatch to the attic. Once the hatch is hooked, the player sees it swing open from here.
class Scene54 : public CabinRoomScene
{
public:
    Scene54() : CabinRoomScene({.SceneNum = 54, .BackSceneNum = 53, .OffsetBiasX = 0.8, .GlobalShiftX = 0.0275}) {}

    void Arrive() override
    {
        Note("1_SeenCabin");
        if (Is("1_AtticDoor", "open") && Is("1_AA", "yes")) { OpenHatch(); }
    }

    void Build() override
    {
        const bool bIsOpen = Is("1_AtticDoor", "open");
        // While the opening begins, the state is already "open", but the closed hatch must still
        // be drawn.
        if (bIsOpen && Hatch != Opening::Begins) { Picture("hatch_open"); }
        else
        {
            Picture("hatch_closed");
            Picture("window");
        }
        if (Hatch != Opening::IsOver)
        {
            // Held still during Begins and set going by Runs. It does not loop, and nothing sets
            // Hatch back to IsOver.
            Film("scene56_atticanim", {.Mask = "attic_mask", .Speed = 0.95, .bLoops = false, .bRuns = Hatch == Opening::Runs});
        }
        ShowSafe();
        ShowKettleOnShelf();
        ShowDresser();
        if (!Is("1_Dresser", "closed") && Is("1_CoatHanger", "no")) { Picture("coathanger"); }
        Tap("Scene54To58", Go(Is("1_Dresser", "closed") ? 58 : 60));
        Tap({"Scene54To55_1", "Scene54To55_2"}, Go(55, Steps::Wood));
        const Action Climb = bIsOpen ? Go(64, [] { StepOntoLadder(); }) : Go(61, Steps::Wood);
        Target(bIsOpen ? "Scene54To61_Open" : "Scene54To61", Climb);
        if (bIsOpen) { Tap("Scene54To61_2", Climb); }
    }

private:
    enum class Opening { IsOver, Begins, Runs };

    static void StepOntoLadder()
    {
        PlayFootsteps(Steps::Wood); // if these are heard, those on the rungs are not
        PlayFootsteps(Steps::Ladder, 1.0);
    }

    void OpenHatch()
    {
        constexpr double Start = 0.75;
        // Cleared at once, so that the next arrival does not play the opening again.
        SetValueInMain("1_AA", "no");
        Hatch = Opening::Begins;
        // The last sound starts at 0.75 + 1.2 = 1.95 seconds, so the lock outlasts it by 0.8.
        LockFor(2.75);
        After(Start, [this] { Set(Hatch, Opening::Runs, 1.2); });
        Sound(Later(Start, {"sfx_hatch_open_02", 0.065, 1.5}));
        Sound(Later(Start, {"sfx_hatch_woodenopen_01", 0.1}));
        Sound(Later(Start + 0.05, {"sfx_hatch_movement_01", 0.125}));
        Sound(Later(Start + 0.7, {"sfx_puzzle_slide_03", 0.4, 0.6}));
        Sound(Later(Start + 1.2, {"sfx_hatch_hit_01_1", 0.125}));
    }

    Opening Hatch = Opening::IsOver;
};
template struct SceneEntry<Scene54, 54>;
