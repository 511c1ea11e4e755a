/*
 * Shows the log carriage, with gears that move only while the saw runs, and leads to 141 and to
 * the shaft in 142. The order of the pictures follows the log: an uncut one is drawn before the
 * moving parts, a cut one after them.
 */
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Sawmill/MillScene.h"

// The carriage that takes the log to the saw, and the gears that drive it.
class Scene140 : public MillScene
{
public:
    Scene140() : MillScene({.SceneNum = 140, .BackSceneNum = 135, .OffsetBiasX = 0.6, .GlobalShiftX = 0.05}) {}

    void Build() override
    {
        HearMill({.Wheel = 0.065, .Waterfall = 0.0085, .Gears = 0.03, .Sawblade = 0.045, .SawbladeFrom = 0.1});
        Picture("label", {.bPerLanguage = true, .ClueText = "LOG CARRIAGE\nKeep off the track"});
        // At "0" the log comes before the blade and the gears, and log0_front follows them while
        // the saw runs. At "2", say, log2 is drawn once, after them all.
        if (Is("2_Log", "0")) { Picture("log0"); }
        if (IsWaterRunning()) { Sheet("ground_sheet", {.Columns = 4, .Rows = 4, .Seconds = LargeGearTurn / 7.5, .bLoops = true}); }
        if (IsSawRunning())
        {
            Sheet("sawblade_sheet", {.Columns = 7, .Rows = 2, .Seconds = 0.65, .bLoops = true});
            Sheet("gear1_sheet", {.Columns = 10, .Rows = 6, .Seconds = LargeGearTurn / 2.0, .bLoops = true});
            Sheet("gear2_sheet", {.Columns = 3, .Rows = 10, .Seconds = LargeGearTurn / 4.0, .bLoops = true});
            // A film of WheelTurn seconds slowed by SawmillAnimSpeedMult lasts as long as
            // LargeGearTurn, which keeps it in step with the two sheets above.
            Film("largegear", {.Mask = "waterwheel_mask", .Speed = SawmillAnimSpeedMult, .Seconds = WheelTurn});
        }
        else { ShowIdleShaft("gearlarge", "hexbit_sheet", 12, 10); }
        if (!Is("2_Log", "0")) { Picture("log" + State("2_Log")); }
        else if (IsSawRunning()) { Picture("log0_front"); }
        if (Is("2_SawmillDoor", "open")) { Picture("door_open"); }
        if (Is("2_WarehouseDoor", "open")) { Picture("warehousedoor_open"); }
        Tap({"Scene140To141", "Scene140To141_2"}, Go(141));
        Tap("Scene140To142", Go(142, Steps::Wood));
    }
};
template struct SceneEntry<Scene140, 140>;
