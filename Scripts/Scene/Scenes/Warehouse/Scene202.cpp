/*
 * Shows the desk with its maps and the order, and leads to the plank in scene 203. Nothing here
 * depends on saved values, so the desk looks the same on each visit.
 */
#include "Scripts/Scene/BaseGameScene/BaseStoryElementScene.h"
#include "Scripts/Scene/SceneTable.h"

// A desk in the warehouse: maps, and an order that the overseer never sent.
class Scene202 : public BaseStoryElementScene
{
public:
    Scene202() : BaseStoryElementScene({.SceneNum = 202, .BackSceneNum = 201, .OffsetBiasY = 0.25, .GlobalShiftX = -0.0125}) {}

    void Build() override
    {
        Tap({"Scene202Map2", "Scene202Map1"}, Say("INGAMETEXT_1092"));
        Tap("Scene202To203", Go(203));
        Picture("paper", {.bPerLanguage = true, .ClueText = "Order\nUrgent"});
        // The sheet on the desk opens as a larger picture with the whole text as its clue, and a
        // tap on that one brings the remark.
        Tap("TapOnSceneStoryElement",
            Examine({.Picture = {.File = "paperclose",
                                 .bPerLanguage = true,
                                 .ClueText =
                                     "To the company\n\nPlease send forty locks, no two alike.\nPlease send no more men.\n\nThe overseer"},
                     .Sound = {"sfx_paper_crumple_01", 0.25},
                     .Tapped = Say("INGAMETEXT_1091", 4.5)}));
    }
};
template struct SceneEntry<Scene202, 202>;
