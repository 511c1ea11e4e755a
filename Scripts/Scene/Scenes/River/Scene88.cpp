/*
 * Shows the shack and the river as progress left them, and lets items be used on the water through
 * RiverAnswers.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/River/RiverBank.h"

// The shack by the river, with the sluice gate in the distance.
class Scene88 : public BaseAct2RiverShedScenes
{
public:
    Scene88() : BaseAct2RiverShedScenes({.SceneNum = 88, .OffsetBiasX = 0.75, .GlobalShiftX = 0.035, .bShouldAutoLoadImage = false}) {}

    void Build() override
    {
        ShowPollen();
        Film("river", {.Fades = {.In = 0.5}});
        Base();
        // Running water goes before the crank, so only one of the two is drawn.
        if (IsWaterRunning()) { Picture("sluice"); }
        else if (Is("2_Crank", "placed")) { Picture("crank"); }
        // The padlock is named only for "locked"; an unlocked but unopened door uses the same
        // picture without it.
        Picture(Is("2_ShackDoor", "open") ? "door_open" : "door_closed", {.Thing = Is("2_ShackDoor", "locked") ? "shackpadlock" : ""});
        if (Is("2_Jerrycan", "no"))
        {
            Picture("jerrycan");
            Tap("Scene88To94_2", Go(94));
        }
        // The sheet of the bucket is six by seven here.
        Target("Scene88River", RiverAnswers(*this, 6, 7));
        Tap("Scene88To89", Go(89, Steps::Dirt));
        Tap("Scene88To94", Go(94));
        Leaves({{.Position = {0.86, -0.15}, .Size = 0.14, .Amount = 7, .Scale = 0.875, .Speed = -0.15, .Brightness = 0.985f}});
    }
};
template struct SceneEntry<Scene88, 88>;
