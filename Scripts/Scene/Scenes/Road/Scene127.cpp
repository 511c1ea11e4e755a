/*
 * Ties six dials to one CycleLock: each tap turns a wheel of the lock together with its sheet.
 * Solving it stores "unlocked" in 2_Truck, which scene 126 checks, and leads on to scene 128.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/BaseGameScene/CycleLock.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Solutions.h"

// The lock of the logging truck: six digit wheels.
class Scene127 : public BaseAct2LoggingCampScenes
{
public:
    Scene127() : BaseAct2LoggingCampScenes({.SceneNum = 127, .BackSceneNum = 126, .GlobalShiftX = 0.015})
    {
        SetPuzzle(Wheels, {.Key = "2_Truck",
                           .Solved = {"unlocked"},
                           .BackSceneNum = 128,
                           .Sound = Later(0.15, {"sfx_latch_unlock_02", 0.2}),
                           .GoBackAfter = 2.2,
                           .GoBackWhenEntered = 2.2,
                           .KeyStarts = {"s127_dial"}});
    }

    void Build() override
    {
        // Wheels 1 and 2 share a file, as do 3 and 4, so each dial gets an ID from its own number
        // instead.
        constexpr const char* Sheets[] = {"dial1_sheet", "dial2_sheet", "dial2_sheet", "dial4_sheet", "dial4_sheet", "dial5_sheet"};
        for (int Wheel = 0; Wheel < 6; ++Wheel)
        {
            const std::string ID = "dial" + std::to_string(Wheel) + "_sheet";
            // Thirty frames over ten positions make three frames a digit, with zero at frame 21.
            Dial(ID,
                 {.File = Sheets[Wheel], .Columns = 10, .Rows = 3, .Positions = 10, .Seconds = 0.125, .FrameOfZero = 21, .bRunsDown = true},
                 Wheels.GetPosition(Wheel));
            Tap("DialButton_" + std::to_string(Wheel), TurnPart(Wheels, Wheel, ID, {"sfx_puzzle_switch_19", 0.07, 1.25}));
        }
    }

private:
    CycleLock Wheels{10, Solutions::LoggingTruck};
};
template struct SceneEntry<Scene127, 127>;
