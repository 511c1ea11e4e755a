/*
 * Lets the player take the tire, and afterwards shows the bare rope in its place. The falling
 * leaves and the weather vane in the distance don't depend on the tire.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The tire swing.
class Scene212 : public BaseAct3FarmScenes
{
public:
    Scene212() : BaseAct3FarmScenes({.SceneNum = 212, .BackSceneNum = 79}) {}

    void Build() override
    {
        Hear("ambience_fallingleaves_01", 0.095);
        Takeable("tire", "Scene212Tire",
                 {.Item = "item_tire",
                  .Gives = {{"3_Tire", "yes"}},
                  .Sounds = {{"sfx_item_rope_01_5", 0.4, 1.1}, {"sfx_item_bag_02", 0.4, 0.9}},
                  .Said = {"INGAMETEXT_1097"}},
                 {.Fades = {.In = 0.3}});
        // Tests for anything but "no" rather than for "yes", so the rope stays bare whatever value
        // 3_Tire takes after the tire has been picked up. Before that, neither the rope's picture
        // nor its reply exists.
        if (!Is("3_Tire", "no"))
        {
            Picture("rope", {.Fades = {.In = 0.3}});
            Tap("Scene212Rope", Say("INGAMETEXT_1096", 3.7));
        }
        if (Is("3_WV", "up")) { Picture("wv", {.Fades = {.In = 0.3, .Delay = 0.3, .Out = 0.45}}); }
        Leaves(
            {{.Position = {0.3, -0.2}, .Size = 0.25, .Amount = 4, .Scale = 1.05, .Gravity = 5.5, .Brightness = 0.75f},
             {.Position = {0.885, -0.25}, .Size = 0.175, .Amount = 3, .Scale = 1.05, .Speed = -0.1, .Gravity = 5.5, .Brightness = 0.75f}});
    }
};
template struct SceneEntry<Scene212, 212>;
