/*
 * Lets the player take the rope from the clothesline, which leaves the two pulleys behind. Tree,
 * mist and leaves are the same before and after.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The clothesline between its pulleys.
class Scene217 : public BaseAct3FarmScenes
{
public:
    Scene217() : BaseAct3FarmScenes({.SceneNum = 217, .BackSceneNum = 216, .OffsetBiasX = 0.6, .GlobalShiftX = 0.0125}) {}

    void Build() override
    {
        Takeable("rope", "Scene217Rope",
                 {.Item = "item_rope",
                  .Gives = {{"3_Rope", "yes"}},
                  .Sounds = {{"sfx_item_rope_01_2", 0.3, 0.85}},
                  .Said = {"INGAMETEXT_634"},
                  .Seconds = 0.2});
        // Anything but "no" counts as taken, the same test that makes 216 draw its pulleys, so the
        // two views agree even if 3_Rope moves on from "yes".
        if (!Is("3_Rope", "no"))
        {
            for (const std::string Pulley : {"1", "2"})
            {
                Picture("pulley" + Pulley);
                // The loop gives each pulley its own picture and area, while both answer with the
                // same line.
                Tap("Scene217Pulley" + Pulley, Say("INGAMETEXT_1100", 3.9));
            }
        }
        Mist({0.26453, 0.47883}, 1.3, -1.2, 0.7); // to the right
        Sway("tree", {.Pivot = {0.5657, 1.2784}, .Degrees = 0.7, .Period = 0.85, .Fades = {.In = 0.45}});
        if (bHasBase) // where it ends, the tree does, too, in windows that reach further up
        {
            // A brightness of 0 turns the plain white image black. The bar starts at -0.2, above
            // the top edge of the picture, and spans the full width, so it covers what the swaying
            // tree leaves open there.
            PictureFile("black_bar", Placement::At({0.0, -0.2}, {1.0, 0.205}), "Assets/UI/Shaders/white_image.png", {.Brightness = 0.0f});
        }
        Leaves(
            {{.Position = {0.265, -0.175}, .Size = 0.3, .Amount = 6, .Scale = 0.975, .Speed = 0.15, .Gravity = 4.0, .Brightness = 0.75f}},
            "leavesmask");
    }
};
template struct SceneEntry<Scene217, 217>;
