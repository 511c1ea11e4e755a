/*
 * Shows the yard from nearer than Scene104 and repeats its hatch, hook, door, chain and ladder, so
 * a new state of one of these has to be handled in both scenes. From here the ways lead to scenes
 * 120 and 107.
 */
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/LoggingCamp/WinchScene.h"

// The yard before the warehouse, between the steam winch and the crane.
class Scene106 : public WinchScene
{
public:
    Scene106() : WinchScene({.SceneNum = 106, .BackSceneNum = 104, .OffsetBiasX = 0.75, .GlobalShiftX = 0.0225}) {}

    void Build() override
    {
        ShowPollen();
        HearWinch(0.0, 0.0025, 0.0035);
        if (Is("2_CraneHatch", "open")) { Picture("cranehatch_open"); }
        if (Is("2_OilBarrelHatch", "open")) { Picture("barrel_hatch"); }
        // Any value of "2_Hook" other than "raised" shows the hook lowered, just as in Scene104.
        Picture(Is("2_Hook", "raised") ? "cranehook_raised" : "cranehook_lowered", {.Fades = {.In = 0.6}});
        if (Is("2_WarehouseDoor", "open")) { Picture("warehousedoor_open", {.Fades = {.In = 0.6}}); }
        ShowChain();
        if (Is("2_Ladder", "placed1")) { Picture("ladder"); }
        Tap({"Scene106To120", "Scene106To120_2"}, Go(120, Steps::Dirt));
        Tap({"Scene106To107", "Scene106To107_2"}, Go(107, Steps::Dirt));
        // The smoke is faster and denser than in Scene104, where the winch is farther away.
        WinchSmoke({.Position = {0.16211, 0.3825}, .Scale = 0.5, .Speed = 3.75, .Opacity = 0.3});
        if (Is("2_Steamdonkey", "on")) { Film("steamdonkey", {.Mask = "steamdonkey_mask"}); }
        Leaves({{.Position = {0.965, -0.02}, .Size = 0.14, .Scale = 0.8, .Speed = -0.25}});
        Sway("tree", {.Pivot = {0.7, 1.0}, .Degrees = 0.7, .Fades = {.In = 0.45}});
    }
};
template struct SceneEntry<Scene106, 106>;
