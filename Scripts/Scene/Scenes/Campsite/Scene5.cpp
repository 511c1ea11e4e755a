/*
 * Shows the four dials and turns one of them with each tap. Dials holds the digits, and solving it
 * is stored under "1_Journal", the value by which Scene4 decides what to show.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act1Scenes.h"
#include "Scripts/Scene/BaseGameScene/CycleLock.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Solutions.h"

// The padlock of the journal: four dials with digits.
class Scene5 : public BaseAct1CampsiteScenes
{
public:
    Scene5() : BaseAct1CampsiteScenes({.SceneNum = 5, .BackSceneNum = 4})
    {
        SetPuzzle(Dials, {.Key = "1_Journal", .Sound = {"sfx_latch_unlock_02", 0.4, 1.25}, .SoundDelay = 0.15});
    }

    void Build() override
    {
        HidePollen();
        for (int Number = 0; Number < 4; ++Number)
        {
            const std::string Sheet = "dial" + std::to_string(Number) + "_sheet";
            // The sheet has 10 * 3 = 30 frames for ten positions, three to each step.
            Dial(Sheet, {.Columns = 10, .Rows = 3, .Positions = 10, .Seconds = 0.115, .FrameOfZero = 6, .bRunsDown = true},
                 Dials.GetPosition(Number));
            Tap("Scene5Dial_" + std::to_string(Number),
                [=, this] { TurnPart(Dials, Number, Sheet, {.Name = "sfx_puzzle_click_01", .Volume = 0.35, .PitchVariance = 0.085}); });
        }
    }

private:
    CycleLock Dials{10, Solutions::JournalPadlock};
};
static const SceneEntry<Scene5> Entry(5);
