/*
 * Draws the basement with the rug, supply box and matches as their stored states have them, and
 * leads on to scene 71 or to the table in 73. Nothing is taken here: box and matches are only
 * pictures that follow what happens at the table.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act1Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The basement, with the bear rug on its floor and the hunter's supply box on a table.
class Scene70 : public BaseAct1CabinScenes
{
public:
    Scene70() : BaseAct1CabinScenes({.SceneNum = 70, .BackSceneNum = 69, .OffsetBiasY = 0.0}) {}

    void Arrive() override { Note("1_SeenBasement"); }

    void Build() override
    {
        // The rug has a picture of its own only once it has been moved.
        if (Is("1_Rug", "moved")) { Picture("rug", {.Fades = {.In = 0.35}}); }
        if (Is("1_ScopeBox", "open")) { Picture("boxopen", {.File = "box_open"}); }
        else { Picture("box_closed"); }
        // Two spots, one answer.
        Tap({"Scene70Shelf", "Scene70Table"}, Say("INGAMETEXT_107"));
        if (Is("1_Matches", "no")) { Picture("matches"); }
        Tap("Scene70To71", Go(71));
        Tap("Scene70To73", Go(73, Steps::Carpet));
        Film("dust_video", {.Shared = "dust_anim_01", .Mask = "dust_mask", .Alpha = 0.825, .Speed = 0.975, .Skew = -15.0});
        Dust({{.Position = {0.72734, 0.32824}, .Radius = {0.15, 0.15}, .Amount = 1.15, .Size = 0.8},
              {.Position = {0.86211, 0.28105}, .Radius = {0.165, 0.15}, .Amount = 1.15, .Size = 0.9}},
             "particle_mask");
    }
};
template struct SceneEntry<Scene70, 70>;
