/*
 * Offers the scythe until it is taken, and plays the door's sounds on the way in from the lock.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// Inside the silo. The field is heard only faintly, as in the barn.
class Scene237 : public BaseAct3BarnInteriorScenes
{
public:
    Scene237() : BaseAct3BarnInteriorScenes({.SceneNum = 237, .BackSceneNum = 234}) {}

    void Arrive() override
    {
        // Scene236 leads here when its lock is solved, so the door is heard then. Later visits
        // come from 234 and are silent.
        if (CameFrom(236))
        {
            Sound("sfx_door_metalopen_04", 0.5, 1.15);
            Sound("sfx_door_metalsqueak_02_1", 0.225, 0.9);
        }
    }

    void Build() override
    {
        // Silent until the scythe is gone, so that a tap beside it gives no answer.
        Tap("Scene237Background", Is("3_Scythe", "no") ? Nothing : Say("INGAMETEXT_1119", 3.9));
        Takeable("scythe", "Scene237Scythe",
                 {.Item = "item_scythe",
                  .Gives = {{"3_Scythe", "yes"}},
                  .Sounds = {{"sfx_item_takemetal_02", 0.5, 0.95}, {"sfx_item_takeequipment_03", 0.3, 1.55}},
                  .Said = {"INGAMETEXT_1120"}});
    }
};
template struct SceneEntry<Scene237, 237>;
