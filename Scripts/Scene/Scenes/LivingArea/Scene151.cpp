/*
 * Shows from a distance how far the player has got with the cookhouse door, reading the same
 * "2_CHD" that Scene152 changes, and leads on to that scene.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The way to the cookhouse. A beam bars its door.
class Scene151 : public BaseAct2LivingAreaScenes
{
public:
    Scene151() : BaseAct2LivingAreaScenes({.SceneNum = 151, .BackSceneNum = 163}) {}

    void Build() override
    {
        ShowPollen();
        // The third value, "unlocked", matches neither test: the beam is gone, but the door is not
        // yet open.
        if (Is("2_CHD", "open")) { Picture("dooropen"); }
        if (Is("2_CHD", "locked")) { Picture("woodbeam", {.Fades = {.In = 0.15, .Delay = 0.45, .Out = 0.4}}); }
        Sway("tree", {.Pivot = {0.5, 0.05}, .Degrees = 0.575, .Fades = {.In = 0.45}});
        Tap("Scene151Cookhouse", Say("INGAMETEXT_1075", 3.9));
        Tap("Scene151To152", Go(152, Steps::Wood, 1.0));
        Leaves({{.Position = {0.19, -0.1}, .Size = 0.1, .Amount = 6, .Speed = 0.1}});
    }
};
template struct SceneEntry<Scene151, 151>;
