/*
 * Lets the player take the saw from the open tool box, which sets 2_Saw to "yes". The sounds on
 * arrival depend on the view the player comes from, 138 or 135; any other way in is silent.
 */
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Sawmill/MillScene.h"

// The open tool box, with a saw in it.
class Scene137 : public MillScene
{
public:
    Scene137() : MillScene({.SceneNum = 137, .BackSceneNum = 135}) {}

    void Arrive() override
    {
        if (CameFrom(138)) // it opens for the first time
        {
            Sound("sfx_action_metaltool_04_1", 0.24);
            Sound("sfx_drawer_open_04", 0.16, 0.9);
        }
        // The same two sounds as on the first opening, but softer: 0.105 against 0.24 and 0.085
        // against 0.16.
        if (CameFrom(135))
        {
            Sound("sfx_action_metaltool_04_1", 0.105, 1.15);
            Sound("sfx_drawer_open_04", 0.085, 0.9);
        }
    }

    void Build() override
    {
        HearMill({.Wheel = 0.055, .Waterfall = 0.0075});
        Tap("Scene137Bottom", Is("2_Saw", "no") ? Nothing : Say("INGAMETEXT_79", 3.5, "Nothing useful, save for that saw"));
        Takeable("saw", "Scene137Saw",
                 {.Item = "item_saw",
                  .Gives = {{"2_Saw", "yes"}},
                  .Sounds = {{"sfx_item_taketool_02", 0.4, 1.25}},
                  .Said = {"INGAMETEXT_532", 3.5}});
    }
};
template struct SceneEntry<Scene137, 137>;
