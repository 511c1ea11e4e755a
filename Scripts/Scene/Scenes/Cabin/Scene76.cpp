/*
 * Draws the safe's face as 29 separate button pictures under one shared tap area. A tap runs
 * through TapFace, which converts the point to face coordinates, lets SafeFace find the button
 * there and hands it to PressPanelButton with its picture and sounds. Face holds the state, and
 * Build reads it back to show which buttons are in.
 */
#include "Scripts/Manager/Layout.h"
#include "Scripts/Scene/BaseGameScene/Custom/Act1Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Cabin/SafeFace.h"
#include "Scripts/Scene/Scenes/Puzzles/ButtonPanel.h"
#include "Scripts/Scene/Solutions.h"

// The face of the safe. Its buttons have to be pressed where two paper targets have their holes.
class Scene76 : public BaseAct1CabinScenes
{
public:
    Scene76() : BaseAct1CabinScenes({.SceneNum = 76, .BackSceneNum = 56, .OffsetBiasY = 0.0, .GlobalShiftX = 0.0135})
    {
        SetPuzzle(Face, {.Key = "1_Safe"});
    }

    void Build() override
    {
        ShowResetIcon();
        Tap("TapOnButton", Placement::Around(Centre, Layout::GetSquare(Width)), [this] { TapFace(); });
        for (const int Button : {6,  7,  5, 14, 15, 13, 22, 21, 23, 4,  12, 20, 27, 26, 28,
                                 24, 16, 8, 0,  25, 17, 9,  1,  19, 11, 3,  18, 10, 2}) // nearer ones hide those behind
        {
            // A button that is not at position 0 is drawn fully transparent instead of being left
            // out, so its picture still exists under the name that TapFace passes on.
            Picture("Button_" + std::to_string(Button), {.File = "button" + std::to_string(Button),
                                                         .ClueText = std::to_string(Button),
                                                         .Alpha = Face.GetPosition(Button) == 0 ? 1.0 : 0.0});
        }
    }

protected:
    void PuzzleIsSolved() override
    {
        Sound(Later(0.15, {"sfx_puzzle_unlock_04", 0.45, 0.9}));
        Sound(Later(0.15, {"sfx_puzzle_unlock_02", 0.08, 1.15}));
    }

private:
    static constexpr Vector2 Centre{0.53555, 0.49618};
    static constexpr double Width = 0.535;

    void TapFace()
    {
        const Vector2 Point = GetLeadingTopForXY(GetLastEventLocation()) - Centre;
        // Both axes end up in units of half the face's width: a tap 0.13375 to the right of Centre
        // gives 0.13375 / 0.2675 = 0.5. The division by VisibleAR brings y to the same scale as x.
        const int Button = SafeFace::FindButton(Point * Vector2{1.0, 1.0 / Layout::VisibleAR} / (Width / 2));
        if (Button < 0) { return; }
        PressPanelButton(*this, Face, Button,
                         {.Picture = "Button_" + std::to_string(Button),
                          .GoesIn = {.Name = "sfx_puzzle_switch_10_1", .Volume = 0.085, .PitchVariance = 0.05},
                          .GoesOut = {.Name = "sfx_puzzle_switch_10_2", .Volume = 0.055, .PitchVariance = 0.05},
                          .Seconds = 0.25});
    }

    SafeFace Face{Solutions::Safe};
};
template struct SceneEntry<Scene76, 76>;
