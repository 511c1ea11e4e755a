#include "Scripts/Scene/BaseGameScene/BaseStoryElementScene.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Puzzles/Marks.h"
#include "Scripts/Scene/Solutions.h"

// The open toy box: the pegs of the crib board, and a domino that shows where three of them belong.
class Scene168 : public BaseStoryElementScene
{
public:
    Scene168() : BaseStoryElementScene({.SceneNum = 168, .BackSceneNum = 205}) {}

    void Arrive() override
    {
        if (CameFrom(175)) { Sound("sfx_hatch_woodenopen_03", 0.75, 0.8); }
    }

    void Build() override
    {
        Tap({"Scene168TapBackground1", "Scene168TapBackground2", "Scene168TapBackground3"},
            Say("INGAMETEXT_106", 3.9, "Some old poker chips and scorecards, won't be useful"));
        Takeable("cribpegs", "Scene168CribPegs",
                 {.Item = IsColourBlind() ? "item_pegs_cb" : "item_pegs",
                  .Gives = {{"2_CribPegs", "yes"}},
                  .Sounds = {{"sfx_item_takesmall_04", 0.45, 0.9}},
                  .Said = {"INGAMETEXT_829"}},
                 {.bColourBlind = true});
        constexpr int FirstHole = 31; // of the upper right field of the crib board
        Tap("TapOnSceneStoryElement",
            Examine(
                {.Picture = {.File = "domino", .ClueText = "A domino\nIts dots:\n\n" + DrawMarks(Solutions::CribBoard, 5, 3, FirstHole)},
                 .Gives = {{"2_SeenDomino", "yes"}},
                 .Sound = {"sfx_item_keycard_01", 0.15, 1.5},
                 .Tapped = Say("INGAMETEXT_1078", 3.75)}));
    }
};
template struct SceneEntry<Scene168, 168>;
