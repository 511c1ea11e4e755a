/*
 * Shows the laid table with a paper on it, which can be examined up close to read the whole list.
 */
#include "Scripts/Scene/BaseGameScene/BaseStoryElementScene.h"
#include "Scripts/Scene/SceneTable.h"

// The laid kitchen table, with a list of who stays awake.
class Scene332 : public BaseStoryElementScene
{
public:
    Scene332() : BaseStoryElementScene({.SceneNum = 332, .BackSceneNum = 330, .OffsetBiasY = 0.25}) {}

    void Build() override
    {
        Tap("Scene332Table",
            Say("INGAMETEXT_277", 3.8, "Lots of kitchenware was left behind, almost like the residents suddenly up and left "));
        // Writing is part of the image, hence one per language. From here the clue text gives just
        // the heading; the close-up below has the days as well.
        Picture("paper", {.bPerLanguage = true, .ClueText = "Night watch"});
        Tap("TapOnSceneStoryElement",
            Examine({.Picture =
                         {.File = "paperclose",
                          .bPerLanguage = true,
                          .ClueText =
                              "Night watch\n\nMonday: Father\nTuesday: Grandmother\nWednesday: all of us, with music\nThursday:\nFriday:"},
                     .Sound = {"sfx_paper_pickup_01", 0.25},
                     .Tapped = Say("INGAMETEXT_1211", 4.2)}));
    }
};
template struct SceneEntry<Scene332, 332>;
