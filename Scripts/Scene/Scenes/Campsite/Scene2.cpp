/*
 * Shows the tent site according to two stored values, "1_Backpack" and "1_Journal", and lets the
 * player examine the badge. Examining it sets "1_SeenBadge" and calls ShowNumber, which puts the
 * number on the badge.
 */
#include "Scripts/Scene/BaseGameScene/BaseStoryElementScene.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Solutions.h"

// The tent site: supplies, the backpack and beside it a badge, whose number opens the journal.
class Scene2 : public BaseStoryElementScene
{
public:
    Scene2() : BaseStoryElementScene({.SceneNum = 2, .BackSceneNum = 1, .OffsetBiasX = 0.5}) {}

    // The base class here is the one for story elements, not the campsite one, so the scene asks
    // for the campsite's ambience itself.
    void EnterPlace() override { PlayAmbience(Ambience::Act1Campsite); }

    void Build() override
    {
        HidePollen();
        Tap("Scene2Supplies", Say("INGAMETEXT_1088"));
        Tap("Scene2Supplies2", Say("INGAMETEXT_1088"));
        Tap("Scene2To3", Go(3, Steps::Dirt));
        if (Is("1_Backpack", "open"))
        {
            Picture("bag_open");
            // A journal that is still "in" matches neither case, so only the open bag is drawn.
            if (Is("1_Journal", "closed"))
            {
                Picture("journal_out");
            }
            else if (Is("1_Journal", "open"))
            {
                Picture("journal_open", {.bPerLanguage = true});
            }
        }
        else
        {
            Picture("bag_closed");
        }
        Tap("TapOnSceneStoryElement", Examine({
                                          .Picture = {.File = "storyelement", .ClueText = "A ranger's badge"},
                                          .Gives = {{"1_SeenBadge", "yes"}},
                                          .Sound = {"sfx_item_takebook_02", 0.55, 1.75},
                                          .Tapped = Say("INGAMETEXT_1087", 4.0),
                                          .Things = [this] { ShowNumber(); },
                                      }));
    }

private:
    void ShowNumber()
    {
        // The clue is built from the same constant that the padlock in Scene5 is checked against,
        // so the two agree when it changes. The picture is per language and needs its own name
        // beside the plain "storyelement".
        Picture("storyelement_lang", {.File = "storyelement",
                                      .bPerLanguage = true,
                                      .ClueText = "Forest ranger\nNo. " + Solutions::ToText(Solutions::JournalPadlock)});
    }
};
static const SceneEntry<Scene2> Entry(2);
