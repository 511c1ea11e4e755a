/*
 * Takes "2_Coal" from "no" through "unlocked" to "yes": the crowbar lifts the lid, and a further
 * tap takes the coal. Scene104 reads the same value to show the coal from afar.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The crate of coal on its cart. A crowbar takes its lid off.
class Scene105 : public BaseAct2LoggingCampScenes
{
public:
    Scene105() : BaseAct2LoggingCampScenes({.SceneNum = 105, .BackSceneNum = 104}) {}

    void Arrive() override { Note("2_SeenCoal"); }

    void Build() override
    {
        Tap("Scene105Cart", Say("INGAMETEXT_1021"));
        // Once the coal is taken neither value fits, and just the cart is left to tap.
        if (!Is("2_Coal", "no", "unlocked")) { return; }
        Picture("coalcrate");
        if (Is("2_Coal", "no"))
        {
            Picture("lid");
            Target("Scene105Coal",
                   {{"item_crowbar", Use({.Gives = {{"2_Coal", "unlocked"}},
                                          .Sounds = {{"sfx_action_nails_01", 0.125}, {"sfx_action_nails_02", 0.195, 1.25}}})},
                    {PlainTap, Say("INGAMETEXT_1019", 3.6)}});
            return;
        }
        // Reached only with "unlocked", so the coal cannot be taken through the closed lid.
        Target("Scene105Coal", Take({.Item = "item_coal",
                                     .Gives = {{"2_Coal", "yes"}},
                                     .Sounds = {{"sfx_item_takemisc_01", 0.35, 0.825}},
                                     .Said = {"INGAMETEXT_1020"}}));
    }
};
template struct SceneEntry<Scene105, 105>;
