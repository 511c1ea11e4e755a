/*
 * Gives a distant view of the yard, where changes made in other scenes show up: hatch, warehouse
 * door, coal, ladder and crane hook. It changes none of them itself and leads on to the coal and
 * to the yard before the warehouse.
 */
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/LoggingCamp/WinchScene.h"

// The camp yard, with the warehouse far behind it.
class Scene104 : public WinchScene
{
public:
    Scene104() : WinchScene({.SceneNum = 104, .BackSceneNum = 143, .OffsetBiasX = 0.75, .GlobalShiftX = 0.015}) {}

    void Build() override
    {
        ShowPollen();
        if (Is("2_OilBarrelHatch", "open")) { Picture("hatch"); }
        if (Is("2_WarehouseDoor", "open")) { Picture("warehouse_open", {.Fades = {.In = 0.6}}); }
        ShowChain();
        // Is takes several values and holds for either one, so the coal stays in view with its lid
        // on or off, until it is taken.
        if (Is("2_Coal", "no", "unlocked")) { Picture("coal"); }
        if (Is("2_Ladder", "placed1")) { Picture("ladder"); }
        Picture(Is("2_Hook", "raised") ? "cranehook_up" : "cranehook_lowered", {.Fades = {.In = 0.8, .Out = 0.4}});
        Tap("Scene104To105", Go(105, Steps::Dirt));
        Tap({"Scene104To106", "Scene104To106_2"}, Go(106, Steps::Dirt));
        Tap("Scene104Logs", Say("INGAMETEXT_1018", 4.2));
        WinchSmoke({.Position = {0.16875, 0.43303}, .Scale = 0.5, .Speed = 2.5, .Opacity = 0.2});
        Leaves({{.Position = {0.945, -0.065}, .Size = 0.14, .Amount = 10, .Scale = 0.8, .Speed = -0.2}});
    }
};
template struct SceneEntry<Scene104, 104>;
