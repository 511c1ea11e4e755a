/*
 * Holds a sheet to take and a book to read. The tap on the book goes through Examine, which stores
 * that it was seen and calls ShowPages for the text of the close view.
 */
#include "Scripts/Scene/BaseGameScene/BaseStoryElementScene.h"
#include "Scripts/Scene/SceneTable.h"

// The overseer's bed, with a sheet of tracing paper and a book about card games. From it the order on the tool drawer can be learnt.
class Scene170 : public BaseStoryElementScene
{
public:
    Scene170() : BaseStoryElementScene({.SceneNum = 170, .BackSceneNum = 169}) {}

    void Build() override
    {
        Tap("Scene170Bed", Say("INGAMETEXT_123", 3.75));
        Takeable(
            "paper", "Scene170Paper",
            {.Item = "item_tp", .Gives = {{"2_TracingPaper", "yes"}}, .Sounds = {{"sfx_paper_turn_04", 0.4}}, .Said = {"INGAMETEXT_561"}},
            {.Alpha = 0.9});
        Picture("book_lang", {.File = "base", .bPerLanguage = true, .ClueText = "CARD GAMES\nfor long nights"});
        // "2_SeenOB" is stored by opening the book, whether or not the pages are read to the end.
        Tap("TapOnSceneStoryElement",
            Examine({.Picture = {.File = "book"},
                     .Gives = {{"2_SeenOB", "yes"}},
                     .Sound = {"sfx_item_takebook_02", 0.25, 1.2},
                     .Tapped = SayInEnglish("Instructions on how to play cribbage. I don't have time to read through it", 3.75),
                     .Things = [this] { ShowPages(); }}));
    }

private:
    // Called through Things rather than by Build itself, so the pages belong to the opened book
    // and not to the view of the bed. The text gives a direction, from the left, and a place to
    // count from, the top.
    void ShowPages()
    {
        Picture("book_upclose_lang", {.File = "book",
                                      .bPerLanguage = true,
                                      .ClueText = "Cribbage in 212 rules\n\nThe hand is read from the left.\n\nCount from the top.\n\n"
                                                  "Whoever nods off has lost."});
    }
};
template struct SceneEntry<Scene170, 170>;
