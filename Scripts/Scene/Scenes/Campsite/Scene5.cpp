#include "Scripts/Scene/BaseGameScene/Custom/Act1Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Puzzles/CycleLock.h"
#include "Scripts/Scene/Solutions.h"

// The padlock of the journal: four dials with digits.
class Scene5 : public BaseAct1CampsiteScenes
{
public:
    Scene5() : BaseAct1CampsiteScenes({.SceneNum = 5, .BackSceneNum = 4, .bIsPuzzleScene = true})
    {
        SetPuzzle(Dials, {.Key = "1_Journal", .Sound = {"sfx_latch_unlock_02", 0.4, 1.25}, .SoundDelay = 0.15});
    }

    void Build() override
    {
        HidePollen();
        for (int Number = 0; Number < 4; ++Number)
        {
            Dial(GetSheet(Number), {.Columns = 10, .Rows = 3, .Positions = 10, .Seconds = StepTime, .FrameOfZero = 6, .bRunsDown = true},
                 Dials.GetPosition(Number));
            Tap("Scene5Dial_" + std::to_string(Number), [=, this] { TurnOne(Number); });
        }
    }

private:
    static constexpr double StepTime = 0.115;
    static std::string GetSheet(int Number) { return "dial" + std::to_string(Number) + "_sheet"; }

    void TurnOne(int Number)
    {
        if (IsPuzzleComplete() || IsBusy())
        {
            return;
        }
        BusyFor(StepTime);
        Sound({.Name = "sfx_puzzle_click_01", .Volume = 0.35, .PitchVariance = 0.085});
        const int From = Dials.GetPosition(Number);
        Dials.Turn(Number);
        TurnDial(GetSheet(Number), From, Dials.GetPosition(Number));
        CheckPuzzle();
    }

    CycleLock Dials{10, Solutions::JournalPadlock};
};
static const SceneEntry<Scene5> Entry(5);
