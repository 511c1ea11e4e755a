/*
 * Shows from afar what was opened further on: the board and the outhouse each get a picture only
 * once their state reads open. The ways on to 149 and 157 depend on nothing.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The crossroads, with the information board and the outhouse in sight.
class Scene148 : public BaseAct2LivingAreaScenes
{
public:
    Scene148() : BaseAct2LivingAreaScenes({.SceneNum = 148, .BackSceneNum = 147, .GlobalShiftX = 0.015}) {}

    void Build() override
    {
        ShowPollen();
        if (Is("2_InfoBoard", "open")) { Picture("infoboardopen"); }
        if (Is("2_Outhouse", "open")) { Picture("outhouseopen", {.Fades = {.In = 0.45, .Course = Curve::Quadratic, .Out = 0.25}}); }
        Tap({"Scene148To149", "Scene148To149_2"}, Go(149, Steps::Dirt));
        Tap("Scene148To157", Go(157, Steps::Dirt));
        if (IsWaterRunning())
        {
            Hear("ambience_flume_01", 0.0225);
            // These match the first two drips of scene 147, with the same lifetimes but each 0.4
            // smaller.
            Drips({{.Position = {0.965, 0.5062}, .Size = 1.35, .Lifetime = 1.25, .FrameSpeed = 1.25},
                   {.Position = {0.93168, 0.51245}, .Size = 1.19615, .Lifetime = 1.45, .FrameSpeed = 1.25}},
                  "drippingmask");
        }
    }
};
template struct SceneEntry<Scene148, 148>;
