/*
 * Offers the hand drill until it is taken; "2_HandDrill" is then "yes", and Scene95 drops its
 * picture of the drill and the way here.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The work table of the shack, with a hand drill.
class Scene99 : public BaseAct2ShedScenes
{
public:
    Scene99() : BaseAct2ShedScenes({.SceneNum = 99, .BackSceneNum = 95}) {}

    void Build() override
    {
        // No answer while the drill lies there, since the line would dismiss the table too early.
        Tap("Scene99Table",
            Is("2_HandDrill", "no") ? Nothing : Say("INGAMETEXT_11", 3.8, "Nothing else useful there, only the hand drill"));
        Takeable("handdrill", "Scene99Drill",
                 {.Item = "item_handdrill",
                  .Gives = {{"2_HandDrill", "yes"}},
                  .Sounds = {{"sfx_item_takeequipment_01", 0.75}},
                  .Said = {"INGAMETEXT_1281", 4.2}});
    }
};
template struct SceneEntry<Scene99, 99>;
