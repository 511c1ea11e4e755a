/*
 * Builds the hall from the state of the mill: door, log, small gear, drill bit, coal crate and
 * tool cabinet are still pictures. Running water adds the wheel, and with the large gear in place
 * the gears and the blade turn as looping sheets. Without the saw, ShowIdleShaft draws the shaft
 * instead.
 */
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Sawmill/MillScene.h"

// The hall of the sawmill, with the waterwheel behind it.
class Scene134 : public MillScene
{
public:
    Scene134() : MillScene({.SceneNum = 134, .BackSceneNum = 101}) {}

    void Arrive() override { Note("2_SeenSawmill"); }

    void Build() override
    {
        HearMill({.Wheel = 0.05, .Waterfall = 0.0065, .Sawblade = 0.0175, .WaterfallPitch = 0.75});
        if (Is("2_SawmillDoor", "open")) { Picture("dooropen"); }
        const std::string Log = "log" + State("2_Log");
        if (!Is("2_Log", "0")) { Picture(Log); }
        if (Is("2_Gear3", "no")) { Picture("gear"); }
        if (Is("2_DrillBit", "attached")) { Picture("drillbit"); }
        if (Is("2_Coal", "no", "unlocked")) { Picture("coalcrate"); }
        Picture(Is("2_ToolBox", "open") ? "toolcabinet_openslight" : "toolcabinet_closed");
        if (IsWaterRunning()) { ShowWheel(); }
        // The other branch covers both still water and a wheel that turns without its large gear;
        // ShowIdleShaft tells them apart.
        if (IsSawRunning())
        {
            Sheet("gear_sheet", {.Columns = 6, .Rows = 20, .Seconds = LargeGearTurn, .bLoops = true});
            Sheet("gearlarge_sheet", {.Columns = 20, .Rows = 6, .Seconds = LargeGearTurn, .bLoops = true});
            Sheet("sawblade_sheet", {.Columns = 5, .Rows = 3, .Seconds = 0.75, .bLoops = true});
            // Comes after the blade's sheet. With 2_Log at "0" this is log0_front, though no log0
            // was drawn above.
            Picture(Log + "_front");
        }
        else { ShowIdleShaft("gearlarge", "bit_sheet", 20, 6); }
        Dust({{.Position = {0.55945, 0.145}, .Radius = {0.195, 0.1}, .Amount = 1.35, .Size = 0.775}});
        Tap({"Scene134To135", "Scene134To135_2"}, Go(135, Steps::Wood));
        Tap("Scene134To143", Go(143, Steps::Wood));
    }
};
template struct SceneEntry<Scene134, 134>;
