/*
 * Draws the yard as the progress has it: the log splitter, its handle, the axe, the kettle and the
 * smoke depend on stored states, and nothing here changes them.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act1Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/HunterCamp/LogSplitter.h"

// The yard before the trapper's cabin.
class Scene18 : public BaseAct1HunterCampScenes
{
public:
    Scene18() : BaseAct1HunterCampScenes({.SceneNum = 18, .BackSceneNum = 17, .GlobalShiftX = 0.035}) {}

    void Build() override
    {
        ShowPollen();
        Tap("Scene18House", Say(Is("1_SeenCabin", "no") ? "INGAMETEXT_1081" : "INGAMETEXT_1082"));
        Tap("Scene18To19", Go(19, Steps::Dirt));
        Tap("Scene18To31", Go(31));
        Tap("Scene18To32", Go(32, Steps::Wood, 1.0));
        if (Is("1_LSHandle", "placed"))
        {
            Picture("logsplitter_handle");
        }
        const int Stage = LogSplitter::FromProgress().GetStage();
        // An empty splitter has a picture name of its own here, while other stages use their
        // number: stage 3 shows "logsplitter_3".
        Picture(Stage == 0 ? "logsplitter_empty" : "logsplitter_" + std::to_string(Stage));
        // Placing the log in Scene23 sets 1_Axe to "placed", so this picture is gone from then on.
        if (Is("1_Axe", "no"))
        {
            Picture("axe");
        }
        if (Is("1_Teapot", "placed3"))
        {
            Picture("teakettle");
        }
        if (Is("1_StoveFire", "on"))
        {
            Smoke({.Position = {0.18289, 0.09044},
                   .Size = {0.001, 0.0065},
                   .Direction = {-0.05, -0.9},
                   .Scale = 0.8,
                   .Speed = 4.5,
                   .Opacity = 0.35,
                   .SizeCurve = "scale_curve_04",
                   .Angle = 90.0});
        }
    }
};
static const SceneEntry<Scene18> Entry(18);
