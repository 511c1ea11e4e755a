/*
 * Leads from 92 down to the crossroads in 148. The sound and the drips of the flume are built only
 * while the water runs; the tree and the leaves move either way.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The path beside the flume, down to the camp.
class Scene147 : public BaseAct2LivingAreaScenes
{
public:
    Scene147() : BaseAct2LivingAreaScenes({.SceneNum = 147, .BackSceneNum = 92}) {}

    void Build() override
    {
        ShowPollen();
        // The question is asked only until the sawmill has been seen.
        Tap("Scene147Flume", Is("2_SeenSawmill", "no") ? SayInEnglish("How far down does this flume go?") : Nothing);
        Tap("Scene147To148", Go(148, Steps::Dirt));
        Sway("tree", {.Pivot = {0.5, 0.05}, .Degrees = 0.725, .Fades = {.In = 0.45}});
        if (IsWaterRunning())
        {
            Hear("ambience_flume_01", 0.0225);
            // Each drip lies 0.04 further left than the one before, is smaller and lives 0.2
            // longer.
            Drips({{.Position = {0.915, 0.4762}, .Size = 1.75, .Lifetime = 1.25, .FrameSpeed = 1.25},
                   {.Position = {0.875, 0.48245}, .Size = 1.59615, .Lifetime = 1.45, .FrameSpeed = 1.25},
                   {.Position = {0.835, 0.4887}, .Size = 1.44231, .Lifetime = 1.65, .FrameSpeed = 1.25}},
                  "drippingmask");
        }
        Leaves({{.Position = {0.915, -0.15}, .Size = 0.14, .Amount = 7, .Scale = 0.85, .Speed = -0.15, .Brightness = 0.8f}});
    }
};
template struct SceneEntry<Scene147, 147>;
