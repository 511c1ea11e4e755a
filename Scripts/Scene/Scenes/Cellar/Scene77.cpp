/*
 * Connects the stairs with the shelf in scene 78 and the banner in scene 297, and offers a hook to
 * take. What it shows depends on the stored progress and on the difficulty.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The cellar, as far as the lantern shows it.
class Scene77 : public BaseAct3CellarScenes
{
public:
    Scene77() : BaseAct3CellarScenes({.SceneNum = 77, .BackSceneNum = 28}) {}

    void Arrive() override { Note("3_SeenCellarDown"); }

    void Build() override
    {
        Tap({"Scene77Shelves1", "Scene77Shelves2"}, Say("INGAMETEXT_1258", 3.9));
        Tap("Scene77Lights", SayInEnglish("The lights don't work here", 3.9));
        // "3_LP" is set in Scene78 when the containers are pushed aside, so this view from afar
        // matches the shelf.
        Picture(Is("3_LP", "no") ? "lp_blocked" : "lp_moved");
        Tap("Scene77To78", Go(78, Steps::Dirt));
        // Only the hard banner is per language here.
        if (IsHard()) { Picture("banner_hard", {.File = "bannerhard", .bPerLanguage = true}); }
        else { Picture("banner_easy"); }
        Tap("Scene77To297", Go(297));
        Takeable("hook", "Scene77Hook",
                 {.Item = "item_hook2",
                  .Gives = {{"3_Hook", "yes"}},
                  .Sounds = {{"sfx_item_takemetal_02", 0.325}, {"sfx_item_takemetal_03", 0.2}},
                  .Said = {"INGAMETEXT_1259", 3.9}});
        DustPuffs({.Alpha = 0.99, .Brightness = 0.4f});
    }
};
template struct SceneEntry<Scene77, 77>;
