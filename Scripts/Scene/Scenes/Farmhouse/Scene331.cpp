/*
 * Lets the player open the hutch, which makes the picture above it fall, then take the goblet and
 * examine the picture. Open stores the new state and sets a flag for this visit, by which Build
 * chooses between the falling animation and the picture already lying there.
 */
#include "Scripts/Scene/BaseGameScene/BaseStoryElementScene.h"
#include "Scripts/Scene/SceneTable.h"

// The hutch in the kitchen, with a goblet in it. When its door opens, the picture above falls down.
class Scene331 : public BaseStoryElementScene
{
public:
    Scene331() : BaseStoryElementScene({.SceneNum = 331, .BackSceneNum = 330}) {}

    void Build() override
    {
        if (Is("3_Hutch", "closed"))
        {
            Picture("door_closed");
            Picture("picture_up");
            Tap("Scene331DoorClosed", [this] { Open(); });
            // Neither the goblet nor the fallen picture can be reached while the door is closed.
            return;
        }
        Picture("door_open");
        Takeable("goblet", "Scene331Goblet",
                 {.Item = "item_goblet",
                  .Gives = {{"3_Goblet", "yes"}},
                  .Sounds = {{"sfx_item_metal_07", 0.065}},
                  .Said = {"INGAMETEXT_1210", 3.7}});
        // A picture of its own, so it has to go along with the goblet.
        if (Is("3_Goblet", "no")) { Picture("goblet_reflection"); }
        if (bPictureFalls)
        {
            Sheet("picture_anim", {.File = "picture_sheet", .Columns = 6, .Rows = 7, .Seconds = PictureAnimTime, .bRuns = true});
        }
        else { Picture("picture_down"); }
        Tap("TapOnSceneStoryElement",
            Examine({.Picture = {.File = "picture", .ClueText = "The whole family in front of the house\n\nThe door is red"},
                     .Sound = {"sfx_paper_pickup_03", 0.25},
                     .Tapped = Say("INGAMETEXT_1298", 4.0)}));
    }

private:
    void Open()
    {
        // Set before the key changes, so that a Build with the open hutch finds it and shows the
        // animation instead of picture_down.
        bPictureFalls = true;
        // Holds input for 2.0 + 0.1 = 2.1 seconds, a little longer than the fall.
        LockFor(PictureAnimTime + 0.1);
        Fade("picture_up", 0.0, 0.35);
        // Do only makes the action; the parentheses at its end run it. The paper sound comes at
        // 0.8 * 2.0 = 1.6 seconds, near the end of the fall.
        Do({.Gives = {{"3_Hutch", "open"}},
            .Sounds = {Later(0.075, {"sfx_hatch_woodenopen_03", 0.5, 0.85}),
                       Later(0.8 * PictureAnimTime, {"sfx_puzzle_paper_02", 0.5, 0.8})},
            .Seconds = 0.8})();
        Fade("picture_anim", 1.0, 0.5);
    }

    static constexpr double PictureAnimTime = 2.0;
    bool bPictureFalls = false; // in this visit
};
template struct SceneEntry<Scene331, 331>;
