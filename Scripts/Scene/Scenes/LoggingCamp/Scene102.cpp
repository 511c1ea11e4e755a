/*
 * Shows the wheel at rest or turning, depending on the water, and leads down to the river in
 * Scene103. The bucket lying there can be seen from here until it is taken.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The waterwheel of the sawmill. The flume pours onto it.
class Scene102 : public BaseAct2LoggingCampScenes
{
public:
    Scene102() : BaseAct2LoggingCampScenes({.SceneNum = 102, .BackSceneNum = 101}) {}

    void Arrive() override { Note("2_SeenWW"); }

    void Build() override
    {
        ShowPollen();
        // The area answers in both states, but with running water the remark is a different one,
        // given as English text instead of a text key.
        Tap("Scene102Waterwheel",
            IsWaterRunning() ? SayInEnglish("The waterwheel seems to be functioning well") : Say("INGAMETEXT_1017", 4.4));
        Tap("Scene102To103", Go(103, Steps::Dirt));
        if (IsWaterRunning())
        {
            Hear("ambience_flume_01", 0.025);
            Hear("ambience_waterwheel_01", 0.065);
            Hear({.Name = "sfx_nature_waterfall_01", .Volume = 0.055, .Pitch = 0.825, .From = Vector2{0.25, 0.5}});
            // These drips set their size, lifetime and gravity by name, where the other sawmill
            // scenes give just three values.
            Drips({{.Position = {0.27656, 0.20958}, .Size = 2.5, .Lifetime = 1.25, .Gravity = 1.4, .PreRun = 0.0},
                   {.Position = {0.1713, 0.22208}, .Size = 2.78571, .Lifetime = 1.45, .Gravity = 1.4, .PreRun = 0.0}},
                  "drippingmask");
            Film("waterspout", {.Mask = "waterspout_mask"});
            Film("waterwheel", {.Mask = "waterwheel_mask", .Speed = 0.95, .Seconds = 6.6667});
        }
        if (Is("2_Bucket", "no"))
        {
            Picture("bucket");
            // The bucket is a second way to scene 103. Its area goes together with its picture, so
            // no tap is left on an empty spot.
            Tap("Scene102To103_2", Go(103, Steps::Dirt));
        }
        Leaves({{.Position = {0.945, -0.1}, .Size = 0.1, .Amount = 7, .Scale = 0.9, .Speed = -0.1}});
    }
};
template struct SceneEntry<Scene102, 102>;
