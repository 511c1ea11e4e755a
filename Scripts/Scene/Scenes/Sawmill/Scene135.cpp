/*
 * Shows the mill's floor from the same states as the hall in 134, and leads on to the drill press,
 * the log carriage and the tool box. What moves depends on two steps: water alone turns the wheel
 * and the ground sheet, while the blade and the gears also need the large gear.
 */
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Sawmill/MillScene.h"

// The floor of the sawmill: the log before the saw, the drill press and the tool box.
class Scene135 : public MillScene
{
public:
    Scene135() : MillScene({.SceneNum = 135, .BackSceneNum = 134}) {}

    void Build() override
    {
        HearMill({.Wheel = 0.055, .Waterfall = 0.0075, .Sawblade = 0.03, .SawbladeFrom = 0.15});
        if (Is("2_SawmillDoor", "open")) { Picture("dooropen"); }
        const std::string Log = "log" + State("2_Log");
        if (!Is("2_Log", "0")) { Picture(Log); }
        if (Is("2_Gear3", "no")) { Picture("gear"); }
        // "attached" shows the bit in the press and "no" shows it loosened. At "yes" the player
        // has taken it, so nothing is drawn.
        if (!Is("2_DrillBit", "yes")) { Picture(Is("2_DrillBit", "attached") ? "drillbit" : "drillbit_off"); }
        const bool bIsBoxOpen = Is("2_ToolBox", "open");
        Picture(bIsBoxOpen ? "toolbox_unlocked" : "toolbox_closed");
        if (IsWaterRunning())
        {
            Sheet("ground_sheet", {.Columns = 4, .Rows = 4, .Seconds = LargeGearTurn / 7.5, .bLoops = true});
            ShowWheel();
        }
        if (IsSawRunning())
        {
            // Ten columns by two rows make 20 cells, but the sheet has 19 frames, so the count
            // must be given.
            Sheet("sawblade_sheet", {.Columns = 10, .Rows = 2, .NumFrames = 19, .Seconds = 0.8, .bLoops = true});
            // This sheet loops four times while that of the large gear loops once.
            Sheet("gear1_sheet", {.Columns = 3, .Rows = 10, .Seconds = LargeGearTurn / 4.0, .bLoops = true});
            Sheet("largegear_sheet", {.Columns = 20, .Rows = 6, .Seconds = LargeGearTurn, .bLoops = true});
            Picture(Log + "_front");
        }
        else { ShowIdleShaft("gear_large", "bit_sheet", 10, 12); }
        if (Is("2_WarehouseDoor", "open")) { Picture("warehousedoor_open"); }
        Tap({"Scene135Conveyor", "Scene135Top"}, Say("INGAMETEXT_1065"));
        Tap("Scene135To139", Go(139));
        Tap({"Scene135To140", "Scene135To140_2"}, Go(140, Steps::Wood));
        Tap("Scene135To136", Go(bIsBoxOpen ? 137 : 136));
        Dust({{.Position = {0.58945, 0.08}, .Radius = {0.175, 0.1}, .Amount = 1.25, .Size = 0.85}});
    }
};
template struct SceneEntry<Scene135, 135>;
