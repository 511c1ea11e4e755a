/*
 * Shows the note and the kitchen key in the mailbox, with 3_MailNote and 3_KeyKitchen as their
 * state. While the note is unmoved the key is drawn but can't be taken; examining the note gives
 * 3_MailNote the value moved, which opens the way to the key and changes the note's picture.
 */
#include "Scripts/Scene/BaseGameScene/BaseStoryElementScene.h"
#include "Scripts/Scene/SceneTable.h"

// The open mailbox. A note lies on the key of the farmhouse's kitchen; whoever has read it knows where to go.
class Scene233 : public BaseStoryElementScene
{
public:
    Scene233() : BaseStoryElementScene({.SceneNum = 233, .BackSceneNum = 222, .OffsetBiasY = 0.25}) {}

    void EnterPlace() override { PlayAmbience(Ambience::Act3Exterior); }

    void Arrive() override
    {
        // Scene232 leads here once its lock is solved. A return from the envelope in scene 252
        // stays silent.
        if (CameFrom(232))
        {
            Sound("sfx_hatch_metalopen_06", 0.325, 1.15);
            Sound("sfx_hatch_open_07", 0.325, 0.95);
        }
    }

    void Build() override
    {
        const bool bIsNoteMoved = Is("3_MailNote", "moved");
        if (Is("3_KeyKitchen", "no"))
        {
            Picture("key");
            if (bIsNoteMoved)
            {
                Tap("Scene233Key", Take({.Item = "item_keykitchen",
                                         .Gives = {{"3_KeyKitchen", "yes"}},
                                         .Sounds = {{"sfx_item_takekeys_04", 0.85, 1.05}},
                                         .Said = {"INGAMETEXT_575"}}));
            }
        }
        Tap("Scene233To252", Go(252));
        // The number picks both the picture and the tap area. The unmoved note appears at once,
        // the moved one fades in over 0.5.
        const std::string Number = bIsNoteMoved ? "2" : "1";
        Picture("paper" + Number, {.bPerLanguage = true,
                                   .ClueText = "To whoever\nfinds this",
                                   .Fades = {.In = bIsNoteMoved ? 0.5 : 0.0, .Course = Curve::Quadratic}});
        Tap("Scene233Paper" + Number,
            Examine({.Picture = {.File = "paperclose",
                                 .bPerLanguage = true,
                                 .ClueText =
                                     "To whoever finds this\n\nThe key is for the kitchen. Eat something.\n\nThen climb the radio tower "
                                     "and look where they all went.\n\nI have been awake for four days.\n\nThe radio operator"},
                     .Gives = {{"3_MailNote", "moved"}},
                     .Sound = {"sfx_paper_crumple_01", 0.25},
                     .Tapped = [this] {
                         // Say gives back an action, and the second pair of parentheses runs it.
                         Say("INGAMETEXT_1117", 4.0)();
                         NoteIsRead();
                     }}));
    }

protected:
    // Putting the note away counts as reading it, even if it was never tapped in the close view.
    void PutAway() override
    {
        BaseStoryElementScene::PutAway();
        NoteIsRead();
    }

private:
    void NoteIsRead()
    {
        // A tap on the note and PutAway can both lead here for the same reading, so IsFirst lets
        // the objective be updated just once.
        if (IsFirst("3_SeenNote")) { UpdateObjectiveText(true); }
    }
};
template struct SceneEntry<Scene233, 233>;
