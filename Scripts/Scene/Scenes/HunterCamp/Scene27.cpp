/*
 * Draws one of two views, picked by 1_Hole. While the ground is undug, an item used on it is
 * sorted by what it is, and only the whole spade starts the dig. Once the state reads dug, the
 * hole, the dirt, the box and the way on to 44 take over.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act1Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The ground beside the boulder, where the player digs up the buried box.
class Scene27 : public BaseAct1HunterCampScenes
{
public:
    Scene27() : BaseAct1HunterCampScenes({.SceneNum = 27, .BackSceneNum = 26}) {}

    void Build() override
    {
        HidePollen();
        if (Is("1_Hole", "dug"))
        {
            Tap("Scene27To44", Go(44));
            Picture("hole");
            Picture("dirtpile");
            // Only "closed" and "moved" have a picture under their own name; any other value falls
            // to box_open.
            Picture(Is("1_BuriedBox", "closed", "moved") ? "box_" + State("1_BuriedBox") : "box_open");
            return;
        }
        Tap("Scene27Boulder", Say("INGAMETEXT_1165"));
        Target("Scene27HoleArea", {
                                      {"item_spade", [this] { Dig(); }},
                                      {"item_spadehead", Say("INGAMETEXT_1166")},
                                      {"item_spadehandle", Say("INGAMETEXT_1166")},
                                      {AnyOther, Say("INGAMETEXT_1167")},
                                  });
    }

private:
    void Dig()
    {
        UseUp({{"1_Hole", "dug"}}, 1.5);
        // Held for the same 1.5 that UseUp gets, so the second dig sound at 1.2 still falls within
        // the lock.
        LockFor(1.5);
        Sound("sfx_action_dig_01", 0.4, 1.1);
        Sound({.Name = "sfx_action_poursolid_01", .Volume = 0.6, .Pitch = 0.925, .FadeInTime = 0.6});
        After(1.2, [this] { Sound("sfx_action_dig_02", 0.4); });
    }
};
static const SceneEntry<Scene27> Entry(27);
