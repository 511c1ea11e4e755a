/*
 * Here the hook goes into the chain, which is the step that lets the winch pull. Build offers the
 * hook's action on both chain and bar while the chain is untouched, and afterwards just draws the
 * state the chain has reached.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Puzzles/OtherKeys.h"

// The bar across the warehouse door, with a chain and a padlock. The hook of the crane holds in the chain.
class Scene116 : public BaseAct2LoggingCampScenes
{
public:
    Scene116() : BaseAct2LoggingCampScenes({.SceneNum = 116, .BackSceneNum = 115, .OffsetBiasX = 0.8, .GlobalShiftX = 0.035}) {}

    void Build() override
    {
        HearWinch(0.0, 0.005, 0.0075);
        // The bar is left out from state "3" on, though the chain is still drawn then.
        if (Is("2_WarehouseChain", "normal", "1", "2")) { Picture("bar1"); }
        if (Is("2_WarehouseChain", "normal"))
        {
            // Chain and hook change in one action, so the hook can't be in the chain and still
            // count as carried.
            const Action Hang = Use({.Gives = {{"2_WarehouseChain", "1"}, {"2_Hook", "placed"}},
                                     .Sounds = {{"sfx_item_metal_04", 0.125}, {"sfx_item_chain_01", 0.025, 0.925}}});
            Picture("chain0");
            Target("Scene116Chain", {{"item_hook", Hang}, {AnyOther, Say("INGAMETEXT_1040", 3.6)}});
            Target("Scene116Bar", {{"item_hook", Hang}, {PlainTap, Say("INGAMETEXT_1038")}});
        }
        else
        {
            // "normal" was dealt with above, so the state is a number here: "1" gives "chain1".
            if (!Is("2_WarehouseChain", "broken")) { Picture("chain" + State("2_WarehouseChain")); }
            Target("Scene116Bar", Say("INGAMETEXT_1039"));
        }
        Target("Scene116Padlock", WithOtherKeys({{AnyOther, Say("INGAMETEXT_290", 3.8, "The padlock looks like it's in good shape")}},
                                                Say("INGAMETEXT_89", 3.8, "This key doesn't fit in this padlock")));
    }
};
template struct SceneEntry<Scene116, 116>;
