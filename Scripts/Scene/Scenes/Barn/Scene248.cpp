/*
 * Shows two containers that open in different ways: the chest through its lock in scene 249, the
 * box by a tap right here. Each has a stored state, and what lies inside can be taken only once
 * that state is no longer "closed". The two don't depend on each other, so either can be emptied
 * first.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The locked chest with the lantern, and the box with the fiddle.
class Scene248 : public BaseAct3BarnInteriorScenes
{
public:
    Scene248() : BaseAct3BarnInteriorScenes({.SceneNum = 248, .BackSceneNum = 246}) {}

    void Arrive() override
    {
        // Coming from the lock isn't enough: a player who gives up there comes back to a closed
        // chest, which must stay silent.
        if (CameFrom(249) && Is("3_BarnChest", "open"))
        {
            Sound("sfx_door_open_09", 0.6, 1.05);
            Sound(Later(0.15, {"sfx_door_squeak_02", 0.5, 1.6}));
        }
    }

    void Build() override
    {
        ShowChest();
        ShowBox();
    }

private:
    void ShowChest()
    {
        Picture("chest_" + State("3_BarnChest"));
        if (Is("3_BarnChest", "closed"))
        {
            Tap("Scene248Chest", Say("INGAMETEXT_320", 3.9));
            // The way to the lock exists only while the chest is closed, so a solved lock can't be
            // reached again from here.
            Tap("Scene248To249", Go(249));
        }
        else
        {
            Takeable("lantern", "Scene248Lantern",
                     {.Item = "item_lantern",
                      .Gives = {{"3_Lantern", "yes"}},
                      .Sounds = {{"sfx_item_takeequipment_08", 0.75, 1.25}},
                      .Said = {"INGAMETEXT_1127", 3.9}});
        }
    }

    void ShowBox()
    {
        if (Is("3_BarnBox", "closed"))
        {
            Picture("box_closed");
            Tap("Scene248Box", Do({.Gives = {{"3_BarnBox", "open"}}, .Sounds = {{"sfx_box_cardboard_01", 0.25, 0.9}}, .Seconds = 0.6}));
            // Leaves before the fiddle is offered, so it can't be taken through the closed lid.
            return;
        }
        Picture("box_open", {.File = "scence248_box_open"});
        Takeable("fiddle", "Scene248Fiddle",
                 {.Item = "item_fiddle",
                  .Gives = {{"3_Fiddle", "yes"}},
                  .Sounds = {{"sfx_item_takesmall_07", 0.65, 1.35}},
                  .Said = {"INGAMETEXT_1126", 3.9}});
    }
};
template struct SceneEntry<Scene248, 248>;
