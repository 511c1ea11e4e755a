/*
 * Shows the drawer closed or open. Closed, it sends the player to the lock in scene 204; open, it
 * offers the crank. The lock writes 2_ToolDrawer, and everything here follows from it.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The tool drawer with its lock. The crank of the sluice gate lies in it.
class Scene199 : public BaseAct2WarehouseScenes
{
public:
    Scene199() : BaseAct2WarehouseScenes({.SceneNum = 199, .BackSceneNum = 197, .bShouldAutoLoadImage = false}) {}

    void Arrive() override
    {
        if (CameFrom(204) && Is("2_ToolDrawer", "open"))
        {
            Sound("sfx_hatch_metalcreak_01", 0.04, 1.6);
            Sound("sfx_hatch_metalopen_04", 0.65, 0.925);
        }
    }

    void Build() override
    {
        // The value is itself the name of the image, "closed" or "open", which is why automatic
        // loading is off.
        Base(State("2_ToolDrawer"));
        if (Is("2_ToolDrawer", "closed"))
        {
            Tap("Scene199Closed", Say("INGAMETEXT_41", 3.9, "The tool drawer is closed up by that rather inconvenient locking mechanism"));
            Tap("Scene199To204", Go(204));
            return;
        }
        // With the crank still there, the open drawer says nothing, since the remark speaks of it
        // as already taken.
        Tap("Scene199Open", Is("2_Crank", "no") ? Nothing : Say("INGAMETEXT_79", 3.7, "Mostly just old junk, only the crank was useful"));
        Takeable("crank", "Scene199Crank",
                 {.Item = "item_crank",
                  .Gives = {{"2_Crank", "yes"}},
                  .Sounds = {{"sfx_item_metal_04", 0.2, 0.95}},
                  .Said = {"INGAMETEXT_557"}});
        // The same spot that led to the lock now only gives a remark, so the solved puzzle isn't
        // entered again.
        Tap("Scene199To204", Say("INGAMETEXT_666", 3.7, "No need to mess around with that anymore, the drawer is already open"));
    }
};
template struct SceneEntry<Scene199, 199>;
