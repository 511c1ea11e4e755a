/*
 * Puts the lantern out on arrival and guards the way down to scene 77. The banjo can be taken
 * here.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The stairs down to the cellar. Nobody goes on into the dark without a burning lantern.
class Scene28 : public BaseAct3FarmScenes
{
public:
    Scene28() : BaseAct3FarmScenes({.SceneNum = 28, .BackSceneNum = 219}) {}

    void Arrive() override { PutOutLantern(); }

    void Build() override
    {
        // Having the lantern is not enough: "3_Lantern" must be "combined". Until then the lantern
        // itself gets a different remark from everything else, and afterwards any tap or item
        // leads down.
        Target("Scene28To77", Is("3_Lantern", "combined")
                                  ? Answers{{AnyOther, Go(77, Steps::Concrete, 1.0)}}
                                  : Answers{{"item_lantern", Say("INGAMETEXT_1172", 3.9)}, {AnyOther, Say("INGAMETEXT_351", 3.9)}});
        Takeable("banjo", "Scene28Banjo",
                 {.Item = "item_banjo",
                  .Gives = {{"3_Banjo", "yes"}},
                  .Sounds = {{"sfx_item_takemisc_03", 0.5, 1.2}},
                  .Said = {"INGAMETEXT_1171", 3.9}});
    }
};
template struct SceneEntry<Scene28, 28>;
