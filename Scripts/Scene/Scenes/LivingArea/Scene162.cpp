/*
 * Shows four dials that turn a step with each tap and opens the outhouse when they match
 * Solutions::Outhouse. The result is kept as "2_Outhouse", which Scene157 reads, and the player
 * goes on to scene 160.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/BaseGameScene/CycleLock.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Solutions.h"

// The lock of the outhouse: four dials.
class Scene162 : public BaseAct2LivingAreaScenes
{
public:
    Scene162() : BaseAct2LivingAreaScenes({.SceneNum = 162, .BackSceneNum = 158})
    {
        SetPuzzle(Dials, {.Key = "2_Outhouse",
                          .BackSceneNum = 160,
                          .Sound = Later(0.2, {"sfx_latch_small_02", 0.75, 1.85}),
                          .GoBackAfter = 2.2,
                          .GoBackWhenEntered = 2.2,
                          .KeyStarts = {"s162_dial"}});
    }

    void Build() override
    {
        for (int Number = 0; Number < 4; ++Number)
        {
            // Sheets count from 1 and buttons from 0: dial 0 has "dial1_sheet" and "DialButton_0".
            const std::string Sheet = "dial" + std::to_string(Number + 1) + "_sheet";
            // The 30 frames of a sheet are shared by 10 positions, three to a step.
            Dial(Sheet, {.Columns = 6, .Rows = 5, .Positions = 10, .Seconds = 0.095, .FrameOfZero = 27}, Dials.GetPosition(Number));
            Tap("DialButton_" + std::to_string(Number), TurnPart(Dials, Number, Sheet, {"sfx_puzzle_switch_14", 0.1, 1.45}));
        }
    }

private:
    CycleLock Dials{10, Solutions::Outhouse};
};
template struct SceneEntry<Scene162, 162>;
