/*
 * Shows the safe shut or open, depending on 1_Safe. Shut, it offers a remark and the way to scene
 * 76; open, it offers the key and the photo. The base picture is chosen in Build(), which is why
 * the automatic one is turned off.
 */
#include "Scripts/Scene/BaseGameScene/BaseStoryElementScene.h"
#include "Scripts/Scene/SceneTable.h"

// The safe. Inside lie a photo of the boulder and the key to the nightstand.
class Scene56 : public BaseStoryElementScene
{
public:
    Scene56() : BaseStoryElementScene({.SceneNum = 56, .BackSceneNum = 55, .bShouldAutoLoadImage = false}) {}

    void Arrive() override
    {
        // Heard on coming from scene 76 with the safe open, not on turning back from there with it
        // still shut.
        if (CameFrom(76) && !Is("1_Safe", "closed")) { Sound("sfx_hatch_metalopen_06", 0.25, 0.9); }
    }

    void Build() override
    {
        if (Is("1_Safe", "closed"))
        {
            Base("closed");
            Tap("Scene56Safe", Say("INGAMETEXT_198"));
            Tap("Scene56To76", Go(76));
            // Leaving here keeps the key and the photo out of reach.
            return;
        }
        Base("open");
        // The remark waits until the key has been taken.
        Tap("Scene56Background", Is("1_KeyNS", "no") ? Nothing : Say("INGAMETEXT_1233"));
        Takeable("key", "Scene56Key",
                 {.Item = "item_keyns",
                  .Gives = {{"1_KeyNS", "yes"}},
                  .Sounds = {{"sfx_item_takekeys_05", 0.5, 1.25}},
                  .Said = {"INGAMETEXT_575", 3.5, "A small, ornate key"}});
        Tap("TapOnSceneStoryElement",
            Examine({
                .Picture = {.File = "photo", .ClueText = "An old photo:\nthe boulder behind the camp,\nfreshly dug earth beside it"},
                .Gives = {{"1_SeenBP", "yes"}},
                .Sound = {"sfx_paper_pickup_03", 0.75, 1.05},
                .Tapped = Say("INGAMETEXT_65", 3.6, "This rock looks familiar..."),
            }));
    }
};
template struct SceneEntry<Scene56, 56>;
