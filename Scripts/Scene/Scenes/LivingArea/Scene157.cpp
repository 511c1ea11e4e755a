/*
 * Leads to the sawmill and to the outhouse, and shows what was done elsewhere: the door, the
 * ladder and the running water.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The path past the outhouse, on to the sawmill.
class Scene157 : public BaseAct2LivingAreaScenes
{
public:
    Scene157() : BaseAct2LivingAreaScenes({.SceneNum = 157, .BackSceneNum = 148}) {}

    void Build() override
    {
        ShowPollen();
        Sway("tree", {.Pivot = {0.28275, 0.98339}, .Degrees = 0.6, .Fades = {.In = 0.45}});
        const bool bIsClosed = Is("2_Outhouse", "closed");
        // The value itself is part of the name, "closed" giving "outhouse_closed", so a new value
        // of "2_Outhouse" needs a picture to match.
        Picture("outhouse_" + State("2_Outhouse"));
        if (!bIsClosed && Is("2_Ladder", "no")) { Picture("ladder"); }
        if (IsWaterRunning())
        {
            Hear("ambience_flume_01", 0.0225);
            Drips({{{0.90013, 0.4762}, 1.75, 1.25}, {{0.8668, 0.48245}, 1.53947, 1.45}, {{0.83346, 0.4887}, 1.32895, 1.65}},
                  "drippingmask");
        }
        Leaves({{.Position = {0.94, -0.125}, .Size = 0.165, .Scale = 0.7, .Speed = -0.1, .Brightness = 0.8f}}, "drippingmask");
        Tap("Scene157To100", Go(100, Steps::Dirt));
        // A closed door leads to its front and the lock. After that the tap goes straight inside,
        // past scenes 158 and 162.
        Tap("Scene157To158", Go(bIsClosed ? 158 : 160));
    }
};
template struct SceneEntry<Scene157, 157>;
