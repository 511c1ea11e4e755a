/*
 * Links the porch to 41 and 52 and keeps its look in step with the kettle that is placed in scene
 * 41: once 1_Teapot is placed3, the teapot, the filled thermometer and the steam appear.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act1Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The porch, with the cabin's door and the thermometer.
class Scene32 : public BaseAct1HunterCampScenes
{
public:
    Scene32() : BaseAct1HunterCampScenes({.SceneNum = 32, .BackSceneNum = 18}) {}

    void Build() override
    {
        Tap({"Scene32To41", "Scene32To41_2"}, Go(41, Steps::Wood, 0.2));
        Tap("Scene32To52", Go(52, [this] {
                Sound("sfx_door_open_09", 0.5);
                Sound(Later(0.15, {"sfx_door_squeak_01", 0.4, 1.15}));
            }));
        if (Is("1_Teapot", "placed3"))
        {
            Picture("teapot");
            Picture("thermometer_filled");
            Film("steam_video", {.Shared = "steam_anim_01", .Mask = "teapot_mask", .Alpha = 0.9});
        }
        // This sets 1_Axe to "yes", while scene 38 takes strokes only at "yes_final", so this
        // alone doesn't fell the tree.
        Takeable(
            "axe", "Scene32Axe",
            {.Item = "item_axelog", .Gives = {{"1_Axe", "yes"}}, .Sounds = {{"sfx_item_grass_02", 0.85}}, .Said = {"INGAMETEXT_1194"}});
    }
};
template struct SceneEntry<Scene32, 32>;
