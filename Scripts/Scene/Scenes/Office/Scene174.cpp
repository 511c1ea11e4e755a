/*
 * Shows the inside of the box and gives out the chuck key. Arrive adds the sound of the opening
 * lid, and Build places the key until it is taken.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The overseer's open box. In it lies the chuck key of the sawmill's drill.
class Scene174 : public BaseAct2BunkhouseInteriorScenes
{
public:
    Scene174() : BaseAct2BunkhouseInteriorScenes({.SceneNum = 174, .BackSceneNum = 169}) {}

    void Arrive() override
    {
        // Coming from the lock at 176 means the box has just opened; from the room it stood open
        // already.
        if (CameFrom(176))
        {
            Sound("sfx_hatch_open_04", 0.6);
            Sound("sfx_hatch_woodenopen_02", 0.6, 0.9);
        }
    }

    void Build() override
    {
        // Silent while the key lies there, as the line takes it for found.
        Tap("Scene174Base",
            Is("2_Chuck", "no") ? Nothing : Say("INGAMETEXT_11", 3.75, "Nothing much else in here besides the drill chuck key"));
        Takeable("drillchuck", "Scene174Chuck",
                 {.Item = "item_chuck",
                  .Gives = {{"2_Chuck", "yes"}},
                  .Sounds = {{"sfx_item_takeequipment_02", 0.6, 1.65}},
                  .Said = {"INGAMETEXT_813", 3.75}},
                 {.Fades = {.In = 0.5}});
    }
};
template struct SceneEntry<Scene174, 174>;
