/*
 * Shows the flume dry or running, depending on IsWaterRunning, and answers items used on the river
 * as scene 88 does. Arriving notes that the flume was seen.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/River/RiverBank.h"

// The head of the flume, beside the sluice gate.
class Scene89 : public BaseAct2RiverShedScenes
{
public:
    Scene89()
        : BaseAct2RiverShedScenes(
              {.SceneNum = 89, .BackSceneNum = 88, .OffsetBiasX = 0.8, .GlobalShiftX = 0.02, .bShouldAutoLoadImage = false})
    {}

    void Arrive() override { Note("2_SeenFlume"); }

    void Build() override
    {
        ShowPollen();
        Film("river", {.Fades = {.In = 0.5}});
        Base();
        if (IsWaterRunning())
        {
            Hear("ambience_flume_01", 0.025);
            Picture("sluice");
            Film("river_sluiceopen", {.Mask = "sluiceopen_river_mask", .Fades = {.In = 0.5}});
            // Each sheet holds 120 frames for 4.61 seconds, about 26 a second, and loops for as
            // long as the water is shown.
            for (const char* Water : {"sluice_open1_sheet", "sluice_open2_sheet"})
            {
                Sheet(Water, {.Columns = 12, .Rows = 10, .Seconds = 4.61, .bLoops = true});
            }
        }
        else if (Is("2_Crank", "placed")) { Picture("crank"); }
        const char* WhereTo = "This must've been used to divert water from this stream. I wonder where it leads?";
        // The question of where the flume leads is passed along only until the sawmill has been
        // seen.
        Tap("Scene89Flume", Say("INGAMETEXT_1267", 3.8, Is("2_SeenSawmill", "no") ? WhereTo : ""));
        Tap("Scene89To90", Go(90));
        Tap("Scene89To91", Go(91));
        // Also 42 frames, like the bucket's sheet in scene 88, but laid out seven by six.
        Target("Scene89River", RiverAnswers(*this, 7, 6));
    }
};
template struct SceneEntry<Scene89, 89>;
