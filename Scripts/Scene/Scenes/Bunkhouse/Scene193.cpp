/*
 * Lets the player dig through the satchel one layer at a time. 2_SatchelDebris counts down from 2
 * to 0, one tap for each step, and at 0 the striker can be taken. 2_CStriker then tells whether it
 * still lies there.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// A satchel on a bunk. Below two layers of odds and ends lies the fire striker.
class Scene193 : public BaseAct2BunkhouseInteriorScenes
{
public:
    Scene193() : BaseAct2BunkhouseInteriorScenes({.SceneNum = 193, .BackSceneNum = 192}) {}

    void Build() override
    {
        const bool bIsCleared = Is("2_SatchelDebris", 0);
        const bool bHasStriker = Is("2_CStriker", "no");
        // The remark is for the empty satchel; with debris or the striker still in it, the
        // background gives no answer.
        Tap("Scene193Background", bIsCleared && !bHasStriker ? Say("INGAMETEXT_79", 3.6) : Nothing);
        // Under debris the striker is already in the scene, but at alpha 0 and without anything to
        // tap.
        if (bHasStriker) { Picture("striker", {.Alpha = bIsCleared ? 1.0 : 0.0}); }
        if (bIsCleared && bHasStriker)
        {
            Tap("Scene193Striker", Take({.Item = "item_striker",
                                         .Gives = {{"2_CStriker", "yes"}},
                                         .Sounds = {{"sfx_item_placemetal_01", 0.45}},
                                         .Said = {"INGAMETEXT_817"}}));
        }
        if (Is("2_SatchelDebris", 2))
        {
            // The lower layer is present but unseen until the upper one is gone.
            Picture("debris1", {.Alpha = 0.0});
            Picture("debris2");
            Tap("Scene193Debris", Do({.Gives = {{"2_SatchelDebris", 1}},
                                      .Sounds = {{"sfx_item_bag_02", 0.6}, {"sfx_item_debris_02", 0.075, 0.9}},
                                      .Seconds = 0.525}));
        }
        else if (Is("2_SatchelDebris", 1))
        {
            Picture("debris1");
            Tap("Scene193Debris", Do({.Gives = {{"2_SatchelDebris", 0}},
                                      .Sounds = {{"sfx_item_takewrapper_05", 0.35, 1.25}, {"sfx_item_takecloth_04", 0.15, 1.6}},
                                      .Seconds = 0.525}));
        }
    }
};
template struct SceneEntry<Scene193, 193>;
