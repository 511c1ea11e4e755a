/*
 * Places seven sliders at the stops that Lock holds and lets each be dragged along its rail. On a
 * drop, the point is turned into the number of a stop and given to Lock, which is the only record
 * of where the sliders are. GetRail serves both ways, for drawing a stop and for finding one, so
 * the two can't disagree.
 */
#include "Scripts/Manager/Layout.h"
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/BaseGameScene/SliderLock.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Solutions.h"

// The lock of the chest in the loft: seven sliders, each on a rail with four stops.
class Scene249 : public BaseAct3BarnInteriorScenes
{
public:
    Scene249()
        : BaseAct3BarnInteriorScenes({.SceneNum = 249,
                                      .BackSceneNum = 248,
                                      .OffsetBiasX = 0.2,
                                      .OffsetBiasY = 0.75,
                                      .GlobalShiftX = 0.015,
                                      .bShouldAutoLoadImage = false})
    {
        SetPuzzle(Lock, {.Key = "3_BarnChest", .Sound = Later(0.15, {"sfx_puzzle_unlock_04", 0.5, 1.2}), .GoBackAfter = 2.25});
    }

    void Build() override
    {
        for (int Slider = 0; Slider < NumSliders; ++Slider) { Picture("rail" + std::to_string(Slider)); }
        for (int Slider = 0; Slider < NumSliders; ++Slider) { ShowSlider(Slider); }
        Base();
    }

private:
    static constexpr int NumSliders = 7;
    static constexpr int NumStops = 4;

    static Slot GetRail(int Slider)
    {
        // Spreads the rails evenly between the first and the last X. They lie 0.63911 / 6, or
        // about 0.10652, apart, which puts slider 3 at about 0.53509 and slider 6 at 0.85464.
        const double X = 0.21553 + Slider * (0.85464 - 0.21553) / (NumSliders - 1);
        return {{X, 0.22429}, {X, 0.87864}, NumStops};
    }

    void ShowSlider(int Slider)
    {
        const std::string Number = std::to_string(Slider);
        const Slot Rail = GetRail(Slider);
        const Placement Place = Placement::Around(Rail.GetPoint(Lock.GetStop(Slider)), Layout::GetSquare(0.0885));
        Picture("DialImage_" + Number, Place, {.File = "piece" + Number});
        // Once solved, the sliders are still drawn but can no longer be dragged.
        if (IsPuzzleComplete()) { return; }
        Drag("DialButton_" + Number, Place,
             {.Carries = {"DialImage_" + Number},
              .Rail = {Rail.Start, Rail.End},
              .Grabbed = [this] { Sound("sfx_puzzle_switch_20", 0.06, 0.8); },
              .Dropped =
                  [=, this](const Held& Now) {
                      const int Stop = Rail.FindStop(Now.Point);
                      // Heard only if the slider still has some way to go to its stop. Let go at
                      // 0.23 for a stop at 0.22429, it is 0.00571 off and slides; at 0.228 it is
                      // only 0.00371 off and stays silent.
                      if (std::abs(Now.Point.Y - Rail.GetPoint(Stop).Y) > 0.005) { Sound("sfx_puzzle_slide_01", 0.5); }
                      Lock.Slide(Slider, Stop);
                  }});
    }

    // Shares NumStops with the rails, so that a stop found on a rail means the same to the lock.
    SliderLock Lock{NumStops, Solutions::LoftChest};
};
template struct SceneEntry<Scene249, 249>;
