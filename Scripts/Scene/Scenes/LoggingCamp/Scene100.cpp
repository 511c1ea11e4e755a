/*
 * Joins the path past the outhouse to the sawmill in Scene101. The flume is heard and drips only
 * while the water runs; the rest stays the same whatever the player has done.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The path to the sawmill, beside the flume.
class Scene100 : public BaseAct2LoggingCampScenes
{
public:
    Scene100() : BaseAct2LoggingCampScenes({.SceneNum = 100, .BackSceneNum = 157, .GlobalShiftX = 0.015}) {}

    void Build() override
    {
        ShowPollen();
        Sway("tree", {.Pivot = {0.5, 0.98}, .Degrees = 0.675, .Fades = {.In = 0.45}});
        Sway("shrub", {.Pivot = {0.5, 0.98}, .Degrees = 1.25, .Fades = {.In = 0.45}});
        Tap({"Scene100To101", "Scene100To101_2"}, Go(101, Steps::Dirt));
        if (IsWaterRunning())
        {
            Hear("ambience_flume_01", 0.02);
            // The second argument names a mask, which Scene157 and Scene101 pass with their drips
            // too.
            Drips({{{0.95117, 0.32992}, 1.4, 1.25}, {{0.84453, 0.34559}, 1.2, 1.5}}, "drippingmask");
        }
        Leaves({{.Position = {0.175, -0.1}, .Type = 2, .Size = 0.1, .Scale = 1.1, .Speed = 0.05, .Brightness = 0.75f}});
    }
};
template struct SceneEntry<Scene100, 100>;
