/*
 * Lets the player open the cookbook and take the card from it. Build draws the book by 2_CHB;
 * examining it sets that value to open, and the close-up calls ShowCard. Taking the card sets
 * 2_Card, which hides it here and in Scene178.
 */
#include "Scripts/Scene/BaseGameScene/BaseStoryElementScene.h"
#include "Scripts/Scene/SceneTable.h"

// The cookbook on the table. Once it is opened it stays open, and a playing card lies in it.
class Scene179 : public BaseStoryElementScene
{
public:
    Scene179() : BaseStoryElementScene({.SceneNum = 179, .BackSceneNum = 178}) {}

    void Build() override
    {
        Tap({"Scene179Cutlery1", "Scene179Cutlery2", "Scene179Cutlery3"}, SayInEnglish("Unwashed plates and cutlery, nothing useful"));
        Tap("Scene179BookBlank", SayInEnglish("An old journal, but there's nothing written in it"));
        if (Is("2_CHB", "closed")) { Picture("book_closed", {.bPerLanguage = true, .ClueText = "The Camp Cook"}); }
        else
        {
            Picture("book_open", {.bPerLanguage = true, .Thing = "bookopen"});
            // Only a picture of the card; the one that can be taken is added by ShowCard.
            if (Is("2_Card", "no")) { Picture("card_far"); }
        }
        Tap("TapOnSceneStoryElement",
            Examine(
                {.Picture = {.File = "book_upclose",
                             .bPerLanguage = true,
                             .ClueText = "Coffee for the watch\n\nOne sack of coffee, one kettle of water.\nKeep stirring. Keep talking."},
                 .Gives = {{"2_CHB", "open"}},
                 .Sound = {"sfx_item_takebook_03", 0.065, 1.05},
                 .Tapped = Say("INGAMETEXT_1080", 3.75),
                 .Things = [this] { ShowCard(); }}));
    }

private:
    // Runs as Things of the close-up and not from Build, so the card can't be taken from the view
    // of the table.
    void ShowCard()
    {
        Takeable("storyelement_card", "Scene179Card",
                 {.Item = "item_card",
                  .Gives = {{"2_Card", "yes"}},
                  .Sounds = {{"sfx_item_takecard_03", 0.4, 1.25}},
                  .Said = {"INGAMETEXT_620"}},
                 {.File = "book_card"});
    }
};
template struct SceneEntry<Scene179, 179>;
