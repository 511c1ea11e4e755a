/*
 * Shows how far the yard has changed: the hatch, the clothesline and the weather vane each follow
 * a saved value of their own. Those values also decide which tap areas exist, so pictures and ways
 * stay in step.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Farm/Grass.h"

// The side yard: the clothesline, the cellar hatch, and the weather vane where it fell.
class Scene216 : public BaseAct3FarmScenes
{
public:
    Scene216() : BaseAct3FarmScenes({.SceneNum = 216, .BackSceneNum = 214}) {}

    // Runs on each arrival, whatever 3_DoorRed held before.
    void Arrive() override { SetValueInMain("3_DoorRed", "no"); }

    void Build() override
    {
        if (Is("3_Cellar", "open")) { Picture("cellar_open"); }
        else { Picture("cellar_closed", {.Thing = Is("3_Cellar", "unlocked") ? "hatchunlocked" : ""}); }
        if (Is("3_Rope", "no")) { Picture("rope"); }
        else
        {
            Picture("pulley1");
            Picture("pulley2");
        }
        // With the rope gone the area over the posts takes over, so 217 can be reached either way.
        Tap(Is("3_Rope", "no") ? "Scene216To217" : "Scene216PostsTo217", Go(217, Steps::GrassLong));
        Tap("Scene216To219", Go(219, Steps::GrassLong));
        // The vane lies here, and 218 can be reached from here, only while 3_WV is "no"; at "up"
        // it is 211 and 212 that show it.
        if (Is("3_WV", "no"))
        {
            Picture("wv");
            Tap("Scene216To218", Go(218, Steps::GrassLong));
        }
        Mist({0.250883, 0.4573}, 1.45, -0.95, 0.5); // to the right
        Leaves({{.Position = {0.24, 0.0}, .Size = 0.225, .Amount = 6, .Scale = 0.65, .Speed = 0.025, .Gravity = 2.5, .Brightness = 0.75f}},
               "leavesmask");
        Sway("shrub", Grass(0.8f, "Scene209/scene209_grass1"));
    }
};
template struct SceneEntry<Scene216, 216>;
