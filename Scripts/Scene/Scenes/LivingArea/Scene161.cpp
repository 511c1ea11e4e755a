/*
 * Lets the player push pins one step at a time with the dart until PinLock has its solution. Push
 * runs the whole move on timers: the dart goes to the row, thrusts, takes the pin along and draws
 * back, and only then is it decided whether the pins slip. SpringBack lets them all return to the
 * start. Build draws from Pins, DartPin and DartStep, so the dart is moved by changing these and
 * rebuilding.
 */
#include "Scripts/Components/SpriteComponent.h"
#include "Scripts/Manager/Layout.h"
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/LivingArea/PinLock.h"
#include "Scripts/Scene/Solutions.h"

#include <algorithm>
#include <utility>

// The lock of the information board, which the player picks with the dart.
class Scene161 : public BaseAct2LivingAreaScenes
{
public:
    Scene161()
        : BaseAct2LivingAreaScenes({.SceneNum = 161, .BackSceneNum = 155, .OffsetBiasX = 0.75, .OffsetBiasY = 0.75, .GlobalShiftX = 0.06})
    {
        // Pins is a member and so already exists when this body runs. Solving it leads on to scene
        // 156, not back to the lock in 155.
        SetPuzzle(Pins, {.Key = "2_InfoBoard",
                         .BackSceneNum = 156,
                         .Sound = {"sfx_puzzle_unlock_01", 0.65, 1.1},
                         .GoBackAfter = 2.2,
                         .GoBackWhenEntered = 2.2});
    }

    void Build() override
    {
        for (int Pin = 0; Pin < PinLock::NumPins; ++Pin)
        {
            const int Depth = Pins.GetDepth(Pin);
            Sheet(GetSheet(Pin),
                  {.Columns = 2, .Rows = 15, .Frame = IsPuzzleComplete() ? Frames[Depth] : 0}); // until then each push turns it
            // A pin at depth 4 gets no button. That keeps Depth + 1 in Push within the five
            // entries of Frames and Left.
            if (Depth < 4)
            {
                Tap("DialButton_" + std::to_string(Pin) + "_" + std::to_string(Depth), [=, this] { Push(Pin); }); // where its head is
            }
        }
        Picture("dart", GetDartPlace(), {.Brightness = 0.985f});
    }

private:
    static constexpr int Frames[] = {0, 7, 15, 22, 29}; // of a pin's sheet, by its depth
    // The outer two of four rows are measured and the space between them is split in three, about
    // 0.2214 each. Row 1 is thus at about 0.4115.
    static constexpr double RowHeight = (0.85427 - 0.19015) / 3;

    static std::string GetSheet(int Pin) { return "dial" + std::to_string(Pin + 1) + "_sheet"; }

    Placement GetDartPlace() const
    {
        constexpr double Left[] = {-0.725, -0.505, -0.39, -0.285, -0.205}; // the first one is beside the pins
        return Placement::At({Left[DartStep], 0.19015 + RowHeight * DartPin}, {0.95, 0.1}, {0.0, 0.5});
    }

    // GetDartPlace reads these two fields during the rebuild, so they have to be set before it.
    void MoveDart(int Pin, int Step, double Seconds)
    {
        DartPin = Pin;
        DartStep = Step;
        Rebuild(Seconds);
    }

    // Plays the pin's sheet between the frames of two depths: from 1 to 2 it runs from frame 7 to
    // 15. SpringBack uses it the other way, with To at 0.
    void MovePin(int Pin, int From, int To, double Seconds)
    {
        auto* Shown = Get<SpriteComponent>(GetSheet(Pin));
        Shown->AddCustomTrack("move", 0.0, Frames[From], Seconds, Frames[To]);
        Shown->PlayAnim("move");
    }

    void Push(int Pin)
    {
        // A tap during a running move would start a second set of timers on the same dart and
        // pins.
        if (IsBusy() || IsPuzzleComplete()) { return; }
        const int Depth = Pins.GetDepth(Pin);
        const double RowsAway = std::abs(Pin - DartPin);
        // The way to another row takes 0.05 seconds plus up to 0.24 by distance, so never more
        // than 0.29. In its own row the dart starts at once.
        const double ToRow = RowsAway == 0.0 ? 0.0 : 0.05 + 0.24 * std::min(RowsAway * RowHeight / Layout::VisibleAR / 0.2, 1.0);
        constexpr double Thrust = 0.29; // and as long back
        // Covers the way to the row, the thrust and the way back: 0.58 seconds in the same row, at
        // most 0.87.
        BusyFor(ToRow + 2 * Thrust);
        MoveDart(Pin, 0, ToRow);
        After(ToRow, [=, this] { MoveDart(Pin, Depth + 1, Thrust); });
        // The pin starts 0.16 seconds before the thrust ends and moves for 0.15 at depth 0, or
        // 0.1275 at depth 3, so it is at rest just before the dart stops.
        After(ToRow + Thrust - 0.16, [=, this] {
            Sound("sfx_item_takeequipment_10", 0.125);
            MovePin(Pin, Depth, Depth + 1, 0.15 - 0.0075 * Depth);
        });
        // Pins changes only here, at the end of the thrust.
        After(ToRow + Thrust, [=, this] {
            Pins.Push(Pin);
            MoveDart(Pin, 0, Thrust);
            if (Pins.HasSlipped())
            {
                After(0.1, [this] { SpringBack(); });
            }
            else { ShowMove(); }
        });
    }

    void SpringBack()
    {
        constexpr double Seconds[] = {0.0, 0.12, 0.21, 0.27, 0.33}; // by the depth
        constexpr double Settling[] = {0.2, 0.35, 0.45, 0.55};      // by the pin
        // SpringBack starts 0.1 seconds into the dart's way back of 0.29, which leaves 0.19.
        double LastAtRest = 0.19;                                   // the dart
        double AllButOneAtRest = 0.0;
        int Deepest = 0;
        for (int Pin = 0; Pin < PinLock::NumPins; ++Pin)
        {
            const int Depth = Pins.GetDepth(Pin);
            Deepest = std::max(Deepest, Depth);
            if (Depth > 0)
            {
                MovePin(Pin, Depth, 0, Seconds[Depth]);
                // Settling grows with the pin, so LastAtRest holds the latest time and the one
                // before it moves to AllButOneAtRest. With pins 0 and 2 pushed in, the times are
                // 0.19, 0.2 and 0.45, and the player can go on after 0.2.
                AllButOneAtRest = std::exchange(LastAtRest, Settling[Pin]);
            }
        }
        BusyFor(AllButOneAtRest);
        Sound("sfx_puzzle_machine_01_2", 0.25, 1.45);
        if (Deepest == 2) { Sound("sfx_puzzle_machine_01_6", 0.25, 1.45); }
        if (Deepest > 2) { Sound("sfx_puzzle_machine_01_8", 0.25, 1.35); }
        // The loop above needs the old depths, so the reset has to come after it. The rebuild then
        // puts the buttons back at depth 0.
        Pins.Reset();
        Rebuild();
    }

    PinLock Pins{Solutions::InformationBoard};
    int DartPin = 1;
    int DartStep = 0;
};
template struct SceneEntry<Scene161, 161>;
