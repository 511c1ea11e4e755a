/*
 * Hands over the hook that Scene116 needs for the chain, and stores that it is taken.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The hook of the crane, once it is lowered.
class Scene123 : public BaseAct2LoggingCampScenes
{
public:
    Scene123() : BaseAct2LoggingCampScenes({.SceneNum = 123, .BackSceneNum = 120}) {}

    void Build() override
    {
        // Silent while the hook still hangs here, so that the remark about the pulley comes only
        // after it is taken.
        Tap("Scene123Pulley", Is("2_Hook", "no") ? Nothing : SayInEnglish("I only need the crane hook, I won't need the pulley", 4.0));
        Takeable("hook", "Scene123Hook",
                 {.Item = "item_hook",
                  .Gives = {{"2_Hook", "yes"}},
                  .Sounds = {{"sfx_item_chain_02_2", 0.2}, {"sfx_item_takeequipment_05", 0.2, 1.25}},
                  .Said = {"INGAMETEXT_1058"}});
    }
};
template struct SceneEntry<Scene123, 123>;
