/*
 * Lets the player put the large gear on the shaft. Placing it sets 2_GearLarge to "placed", and
 * from then on IsSawRunning holds in the views of the mill whenever the water runs. Build draws
 * the gear or the bare bit, moving or still, and then adds the one tap that fits.
 */
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Sawmill/MillScene.h"

// The shaft of the waterwheel, on which the large gear belongs.
class Scene142 : public MillScene
{
public:
    Scene142() : MillScene({.SceneNum = 142, .BackSceneNum = 140}) {}

    void Build() override
    {
        HearMill({.Wheel = 0.0725, .Waterfall = 0.009, .Gears = 0.06, .Sawblade = 0.0225, .SawbladeFrom = 0.1});
        Dust({{.Position = {0.63002, 0.17677}, .Radius = {0.175, 0.1}, .Size = 0.9}});
        const bool bHasGear = Is("2_GearLarge", "placed");
        if (IsWaterRunning())
        {
            Sheet("waterwheel_sheet", {.Columns = 12, .Rows = 10, .Seconds = WheelTurn, .bLoops = true});
            // Fourteen cells in 0.7778 seconds make about 18 a second, the same rate as the
            // wheel's 120 cells in 6.6667.
            Sheet("shadow_sheet", {.Columns = 2, .Rows = 7, .Seconds = 0.7778, .bLoops = true});
            Sheet("shadow1_sheet", {.Columns = 2, .Rows = 7, .Seconds = 0.7778, .bLoops = true});
            if (bHasGear)
            {
                Film("gearbottom", {.Mask = "bit_mask"});
                Film("gear", {.Mask = "largegear_mask", .Seconds = WheelTurn});
            }
            else { Film("bit", {.Mask = "bit_mask", .Tint = {0.885f, 0.885f, 0.885f}, .Seconds = WheelTurn}); }
        }
        else { Picture(bHasGear ? "gear" : "bit"); }
        if (bHasGear)
        {
            Tap("Scene142Gear", IsWaterRunning() ? Say("INGAMETEXT_108", 3.5, "Seems to be working well") : Say("INGAMETEXT_1070", 4.0));
            return;
        }
        // Reached only without the gear, so it can't be placed twice.
        Target("Scene142HexNut",
               {{"item_gearsawmill", Use({.Gives = {{"2_GearLarge", "placed"}}, .Sounds = {{"sfx_item_placemetal_02", 0.2}}})},
                {PlainTap, Say("INGAMETEXT_133", 3.5, "Hmm... I think something's missing from here")}});
    }
};
template struct SceneEntry<Scene142, 142>;
