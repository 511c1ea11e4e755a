/*
 * Leads to the crane's tank and to its gears, and shows the state of both. The tank can be reached
 * from the start, but the first tap on the hatch only opens it, and the gears follow after that.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The body of the crane: the hatch of its gears, and its fuel tank.
class Scene121 : public BaseAct2LoggingCampScenes
{
public:
    Scene121() : BaseAct2LoggingCampScenes({.SceneNum = 121, .BackSceneNum = 120}) {}

    void Arrive() override { Note("2_SeenCrane"); }

    void Build() override
    {
        Picture("tank", {.bPerLanguage = true, .ClueText = "DIESEL"});
        // The lid shows for "closed" and for "filled" alike.
        if (!Is("2_CraneFuelTank", "open")) { Picture("fueltank_lid"); }
        Tap("Scene121Crane", Say("INGAMETEXT_1052", 4.0));
        Target("Scene121To122", Go(122));
        if (Is("2_CraneHatch", "closed"))
        {
            Picture("crane_closed");
            Target("Scene121To124", Do({.Gives = {{"2_CraneHatch", "open"}},
                                        .Sounds = {{"sfx_hatch_open_07", 0.4}, {"sfx_door_squeak_06", 0.5}},
                                        .Seconds = 0.45}));
            return;
        }
        Picture("crane_open");
        Picture(Is("2_Hook", "raised") ? "puzzle_incomplete" : "puzzle_complete");
        // The loop variable has to be a std::string, as + can't join two plain literals.
        for (const std::string Number : {"1", "2", "3"})
        {
            // Once the hook is down, "puzzle_complete" stands alone. A gear that is merely
            // carried, with "yes", isn't drawn.
            if (Is("2_Hook", "raised") && Is("2_Gear" + Number, "placed")) { Picture("gear" + Number); }
        }
        Target("Scene121To124", Go(124));
    }
};
template struct SceneEntry<Scene121, 121>;
