/*
 * Shows the sink and lets the player take the rag, which sets 2_Cloth and so removes it from the
 * kitchen in 186.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The sink, with a rag on it.
class Scene191 : public BaseAct2CookhouseInteriorScenes
{
public:
    Scene191() : BaseAct2CookhouseInteriorScenes({.SceneNum = 191, .BackSceneNum = 186}) {}

    void Build() override
    {
        Tap("Scene191Background", Say("INGAMETEXT_107"));
        Takeable("cloth", "Scene191Cloth",
                 {.Item = "item_rag",
                  .Gives = {{"2_Cloth", "yes"}},
                  .Sounds = {{"sfx_item_takecloth_03", 0.65, 1.25}},
                  .Said = {"INGAMETEXT_536"}});
        // The faucet gets its own answer only after the rag is gone.
        if (!Is("2_Cloth", "no")) { Tap("Scene191Tap", Say("INGAMETEXT_37", 3.8, "Unsurprisingly, the faucet doesn't work")); }
    }
};
template struct SceneEntry<Scene191, 191>;
