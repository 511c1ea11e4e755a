/*
 * Shows the gate shut or open by 3_Fence, and lets the player through only when it is open. A tap
 * on the shut gate saves it as "open" and does not move the player; the way to 79 comes with the
 * next Build.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The gate in the fence, the only way to the farmhouse.
class Scene211 : public BaseAct3FarmScenes
{
public:
    Scene211() : BaseAct3FarmScenes({.SceneNum = 211, .BackSceneNum = 208}) {}

    void Build() override
    {
        ShowPollen();
        if (Is("3_Fence", "closed"))
        {
            Picture("fence_closed");
            // The squeak starts 0.25 seconds after the gate's own sound, well inside the 0.8
            // seconds the action is given.
            Tap("Scene211Fence", Do({.Gives = {{"3_Fence", "open"}},
                                     .Sounds = {{"sfx_door_gate_01", 0.5}, Later(0.25, {"sfx_door_metalsqueak_02_1", 0.45, 0.85})},
                                     .Seconds = 0.8}));
        }
        else
        {
            Picture("fence_open");
            Picture("fence_open_barbedwire");
            Tap("Scene211To79", Go(79, Steps::GrassLong));
        }
        // The weather vane is seen from here only while 3_WV is "up".
        if (Is("3_WV", "up")) { Picture("wv", {.Fades = {.In = 0.3, .Delay = 0.3, .Out = 0.3}}); }
        Sway("tree", {.Pivot = {0.57534, 0.99}, .Degrees = 0.7, .Brightness = 0.775f});
        Mist({0.56914, 0.52047}, 1.15, 0.7, 0.75);
        Leaves({{.Position = {0.895, -0.1}, .Type = 2, .Size = 0.15, .Amount = 8, .Scale = 0.725, .Speed = -0.1, .Brightness = 0.75f}});
    }
};
template struct SceneEntry<Scene211, 211>;
