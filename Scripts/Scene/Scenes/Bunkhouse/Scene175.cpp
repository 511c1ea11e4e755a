/*
 * Lays out the hexagonal buttons of the lock and hands each push to Buttons, which holds the state
 * of the puzzle. A tap runs Push(), which changes Buttons and then calls ShowMove(). ShowButton()
 * compares each button with AreShownIn, so that those that have changed play their sheet and the
 * rest stay still.
 */
#include "Scripts/Manager/Layout.h"
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Bunkhouse/HexButtons.h"

// The lock of the toy box: buttons that take their neighbours along.
class Scene175 : public BaseAct2BunkhouseInteriorScenes
{
public:
    Scene175()
        : BaseAct2BunkhouseInteriorScenes(
              {.SceneNum = 175, .BackSceneNum = 167, .OffsetBiasX = 0.15, .OffsetBiasY = 0.5, .GlobalShiftX = 0.01})
    {
        SetPuzzle(Buttons, {.Key = "2_ToyBox", .BackSceneNum = 168, .Sound = {"sfx_puzzle_unlock_04", 0.5}});
    }

    void Build() override
    {
        ShowResetIcon(ResetIcon::Raised);
        for (int Button = 0; Button < HexButtons::NumButtons; ++Button)
        {
            ShowButton(Button);
            Tap("Dial_" + std::to_string(Button), GetOutline(Button), [=, this] { Push(Button); });
        }
    }

private:
    static constexpr double Radius = 0.075;

    static Vector2 GetCentre(int Button)
    {
        constexpr double Across[] = {0.2630, 0.3984, 0.5345, 0.6710, 0.8065, 0.1929, 0.3296, 0.4663,
                                     0.6028, 0.7381, 0.8746, 0.2629, 0.3980, 0.5343, 0.6702, 0.8063};
        // Across has one entry per button, but Down one per row, so GetCell() must give a Y from 0
        // to 2.
        constexpr double Down[] = {0.2847, 0.4912, 0.6988};
        return {Across[Button], Down[HexButtons::GetCell(Button).Y]};
    }

    static Placement GetOutline(int Button)
    {
        Placement Hexagon{.Way = Placement::Kind::Polygon, .Point = GetCentre(Button)};
        for (double Degrees = 0.0; Degrees < 360.0; Degrees += 60.0)
        {
            // Corners are offsets from the centre. At 0 degrees the sine is 0, so the hexagon
            // stands on a corner; VisibleAR scales the height alone.
            const double Angle = ToRadians(Degrees);
            Hexagon.Corners.push_back({Radius * std::sin(Angle), Radius * std::cos(Angle) * Layout::VisibleAR});
        }
        return Hexagon;
    }

    void ShowButton(int Button)
    {
        const std::string ID = "dial" + std::to_string(Button) + "_sheet";
        const bool bIsIn = Buttons.IsIn(Button);
        // Must be worked out before Sheet() creates the component and before AreShownIn is
        // overwritten. On the first build there is no component yet, so nothing plays.
        const bool bMoves = DoesComponentExistByName(ID) && bIsIn != AreShownIn[Button];
        AreShownIn[Button] = bIsIn;
        Sheet(
            ID, Placement::Around(GetCentre(Button), Vector2{1.8, 2.0 * Layout::VisibleAR} * Radius),
            {.Columns = 3, .Rows = 3, .Seconds = 0.25, .Frame = bIsIn ? 8 : 0, .Tint = bIsIn ? Colour{0.7226f, 0.6768f, 0.65f} : Colour{}});
        if (bMoves) { Play(ID, bIsIn); }
    }

    void Push(int Button)
    {
        if (IsBusy() || IsPuzzleComplete()) { return; }
        // The sound depends on the state before the push, so it has to be chosen first.
        Sound(Buttons.IsIn(Button) ? SoundCue{"sfx_puzzle_machine_01_1", 0.175, 1.45} : SoundCue{"sfx_puzzle_machine_01_2", 0.175, 1.75});
        Buttons.Push(Button);
        ShowMove(0.25);
    }

    HexButtons Buttons;
    std::array<bool, HexButtons::NumButtons> AreShownIn{};
};
template struct SceneEntry<Scene175, 175>;
