/*
 * Shows the corner with or without its plywood, which can be taken once.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// A corner of the warehouse where a sheet of plywood leans.
class Scene195 : public BaseAct2WarehouseScenes
{
public:
    // The image isn't loaded by itself, as Build chooses between two. Each of its branches
    // therefore has to call Base.
    Scene195() : BaseAct2WarehouseScenes({.SceneNum = 195, .BackSceneNum = 194, .bShouldAutoLoadImage = false}) {}

    void Build() override
    {
        if (!Is("2_Plywood", "no"))
        {
            Base();
            return;
        }
        Base("plywood");
        Tap("Scene195Plywood", Take({.Item = "item_plywood",
                                     .Gives = {{"2_Plywood", "yes"}},
                                     .Sounds = {{"sfx_item_takewood_01", 0.3}},
                                     .Said = {"INGAMETEXT_1085", 4.0}}));
    }
};
template struct SceneEntry<Scene195, 195>;
