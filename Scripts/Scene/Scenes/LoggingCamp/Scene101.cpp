/*
 * Puts the sawmill together from several separate states: the log, the gears, the drill bit and
 * the water. Without water no film or sheet is shown, so the machines stand still whatever gears
 * are in place.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The open side of the sawmill. Its machines turn as far as they have water and gears.
class Scene101 : public BaseAct2LoggingCampScenes
{
public:
    Scene101() : BaseAct2LoggingCampScenes({.SceneNum = 101, .BackSceneNum = 100}) {}

    void Build() override
    {
        ShowPollen();
        Tap("Scene101To134", Go(134, Steps::Dirt));
        Tap("Scene101To102", Go(102, Steps::Dirt));
        // The value of "2_Log" names two pictures, this one and its "_front", which is added after
        // the machines. A new value needs both.
        const std::string Log = "log" + State("2_Log");
        Picture(Log);
        if (Is("2_Gear3", "no")) { Picture("gear"); }
        if (Is("2_DrillBit", "attached")) { Picture("drillbit"); }
        if (IsWaterRunning())
        {
            Hear("ambience_flume_01", 0.025);
            Hear("ambience_waterwheel_01", 0.02);
            Drips({{{0.87813, 0.2762}, 1.4, 1.25}, {{0.86384, 0.28245}, 1.68571, 1.45}, {{0.72891, 0.2984}, 1.2, 1.5}}, "drippingmask");
            Film("ww1", {.Mask = "ww_mask", .Speed = 0.9, .Seconds = 6.6667});
            const SheetLook Gears{.Columns = 10, .Rows = 12, .Seconds = 7.4074, .bLoops = true};
            // The large gear decides what the water drives: with it the saw blade and the gears
            // turn, without it the sheet of the bit runs instead, at the same pace.
            if (Is("2_GearLarge", "placed"))
            {
                Sheet("sawblade_sheet", {.Columns = 3, .Rows = 5, .Seconds = 0.6, .bLoops = true});
                Sheet("gear_sheet", Gears);
            }
            else { Sheet("bit_sheet", Gears); }
        }
        Picture(Log + "_front");
    }
};
template struct SceneEntry<Scene101, 101>;
