#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The mailbox, with what is painted on it. Once the farmhouse is open, it says something else, too, until somebody takes a photo.
class Scene231 : public BaseAct3FarmScenes
{
public:
    Scene231() : BaseAct3FarmScenes({.SceneNum = 231, .BackSceneNum = 222}) {}

    void Build() override
    {
        Tap("Scene231Mailbox", Is("3_Mailbox", "closed") ? Say("INGAMETEXT_411", 3.8, "The mailbox won't open") : Nothing);
        const FadeLook Slowly{.In = 0.59, .Course = Curve::Quartic};
        Picture("mailbox1_text", {.File = "text1",
                                  .bPerLanguage = true,
                                  .ClueText = "THE FARM\nPlease knock.\nWe are awake.",
                                  .Fades = Is("3_MailboxText", "yes") ? FadeLook{.In = 0.09, .Delay = 0.5} : Slowly});
        Apparition(
            "mailbox2_text",
            {.Key = "3_MailboxText",
             .Photographed = "done",
             .FlashAlpha = 0.7,
             .Picture = {.File = "text2", .bPerLanguage = true, .ClueText = "COME OUTSIDE\nIt is warm\nby the fire", .Fades = Slowly}});
        Tap("Scene231To232", Go(232));
    }
};
template struct SceneEntry<Scene231, 231>;
