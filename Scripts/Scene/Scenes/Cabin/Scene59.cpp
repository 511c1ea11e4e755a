/*
 * Draws the turntable puzzle and turns drags into moves of Table, which holds the disk's angle and
 * the tokens' positions. Dragging the disk turns it freely; let go, it runs on to an angle of rest
 * in TurnToRail(), which ends in ShowMove(). Dragging a token slides it within its reach. Each
 * Rebuild() draws everything anew from Table, while Angles and the clasp arrays keep what must
 * last from one build to the next.
 */
#include "Scripts/Manager/Layout.h"
#include "Scripts/Scene/BaseGameScene/Custom/Act1Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Cabin/Turntable.h"

#include <algorithm>
#include <cmath>

// The lock of the dresser: tokens that are shunted by way of a turntable. A clasp opens over each that is where it belongs.
class Scene59 : public BaseAct1CabinScenes
{
public:
    Scene59()
        : BaseAct1CabinScenes({.SceneNum = 59,
                               .BackSceneNum = 58,
                               .OffsetBiasX = 0.0,
                               .OffsetBiasY = 0.6,
                               .GlobalShiftX = 0.0135,
                               .bShouldAutoLoadImage = false})
    {
        SetPuzzle(Table, {.Key = "1_Dresser", .BackSceneNum = 60, .Sound = Later(0.2, {"sfx_door_unlock_04", 0.25, 1.15})});
    }

    void Arrive() override
    {
        // Both arrays start from the real state, so that clasps already open on arrival neither
        // play nor sound in the first build.
        for (int Number = 0; Number < Turntable::NumTokens; ++Number) { bWasOpen[Number] = bIsOpen[Number] = Table.IsHome(Number); }
    }

    void Build() override
    {
        ShowResetIcon(ResetIcon::Raised);
        Rail("rail_left", "rail_left");
        Rail("rail_right", "rail_right");
        Base();
        LitPart("DiskImage", Placement::Around(Turntable::Centre, {Turntable::DiskWidth, 0.475 * Layout::VisibleAR}),
                {.File = "disk", .Angle = Table.GetAngle()});
        // Once solved, the disk can no longer be turned; ShowToken() leaves out the tokens' drags
        // likewise.
        if (!IsPuzzleComplete()) { ShowGrip(); }
        // Two passes, so that no shadow is drawn after a token and falls on its neighbour.
        for (const bool bIsShadow : {true, false})
        {
            for (int Token = 0; Token < Turntable::NumTokens; ++Token) { ShowToken(Token, bIsShadow); }
        }
        for (int Number = 0; Number < Turntable::NumTokens; ++Number) { ShowClasp(Number); }
        for (const std::string Corner : {"bottomleft", "bottomright", "topleft", "topright"}) { Rail(Corner, "outerrail_" + Corner); }
    }

    // Solved for the player, the tokens stand upright.
    void SolvePuzzle() override
    {
        // Angles must be cleared before the base class solves the puzzle. The test keeps a call
        // during a move, or after the end, from twisting tokens that lie still.
        if (!IsBusy() && !IsPuzzleComplete()) { Angles = {}; }
        BaseAct1CabinScenes::SolvePuzzle();
    }

private:
    static std::string GetID(const std::string& Part, int Token) { return "Token" + Part + "_" + std::to_string(Token); }

    void Rail(const std::string& ID, const std::string& File) { Picture(ID, {.File = "scene259_" + File, .bColourBlind = true}); }

    void ShowGrip()
    {
        const Placement Circle{.Way = Placement::Kind::Circle, .Point = Turntable::Centre, .Radius = 0.475 / 2, .NumberOfSides = 16};
        Drag("DragCircle", Circle,
             {.Angle = Table.GetAngle(),
              .Moved =
                  [this](const Held& Now) {
                      Table.Turn(Now.Angle);
                      Rebuild();
                  },
              .Dropped = [this](const Held&) { TurnToRail(); }});
    }

    void TurnToRail()
    {
        const double Rest = Table.GetRest();
        // The shorter way round, between -180 and 180 degrees: from 350 to a rest at 0, the
        // difference of -350 becomes 10.
        const double Way = std::remainder(Rest - Table.GetAngle(), 360.0);
        if (Way == 0.0) { return; }
        // Longer ways take longer and lower the last figure of the sound: 10 degrees take 0.175
        // seconds and keep 1.35, 20 take 0.2 and give about 1.23. Up to 4 degrees the disk settles
        // silently.
        const double Seconds = 0.15 + 0.0025 * std::abs(Way);
        if (std::abs(Way) > 4.0) { Sound("sfx_puzzle_slide_03", 0.085, 1.35 - std::max(Seconds - 0.175, 0.0) * 4.67); }
        BusyFor(Seconds);
        Animate(
            Seconds,
            [=, this, From = Table.GetAngle()](double Share) {
                Table.Turn(From + Way * Share);
                Rebuild();
            },
            [=, this] {
                // Sets the exact rest, which the last step may miss by rounding or a full turn:
                // 350 + 10 is 360, not 0.
                Table.Turn(Rest);
                ShowMove();
            },
            Curve::Quadratic, Ease::InOut);
    }

    void ShowToken(int Token, bool bIsShadow)
    {
        const Vector2 Point = Table.GetPoint(Table.GetPosition(Token));
        const Vector2 Size{0.0745 * 1.013227, 0.0745 * Layout::VisibleAR};
        // A token on the disk turns with it. Off the disk its entry is left alone, so it keeps the
        // angle at which it was last drawn there.
        if (Table.IsOnDisk(Token)) { Angles[Token] = Table.GetAngle(); } // which it keeps on a rail
        if (bIsShadow)
        {
            Picture(GetID("Shadow", Token), Placement::Around(Point, Size * 1.425), {.File = "token_shadow", .Angle = Angles[Token]});
            return;
        }
        LitPart(GetID("Image", Token), Placement::Around(Point, Size),
                {.File = "token" + std::to_string(Token), .bColourBlind = true, .Angle = Angles[Token]});
        if (IsPuzzleComplete()) { return; }
        // The first and last positions in reach become the ends of the drag's rail, so the list
        // must not be empty.
        const std::vector<int> Reach = Table.GetReach(Token);
        Drag(GetID("Button", Token), Placement::Around(Point, Size),
             {.Carries = {GetID("Shadow", Token), GetID("Image", Token)},
              .Rail = {Table.GetPoint(Reach.front()), Table.GetPoint(Reach.back())},
              .Moved =
                  [=, this](const Held& Now) {
                      if (Table.Slide(Token, Now.Point)) { Rebuild(); }
                  },
              .Dropped =
                  [=, this](const Held& Now) {
                      Table.Slide(Token, Now.Point);
                      // Measured after Slide(), thus from the position the token now has; a
                      // smaller gap than this makes no sound.
                      if (Layout::GetDistance(Now.Point, Table.GetPoint(Table.GetPosition(Token))) > 0.01)
                      {
                          Sound("sfx_puzzle_slide_01", 0.35, 1.15);
                      }
                  }});
    }

    // Both halves of it, above and below the rail.
    void ShowClasp(int Number)
    {
        const bool bOpens = Table.IsHome(Number);
        // Stores the new state and compares it with the old one, so a clasp moves only in the
        // build where it changes. When a token comes home, false is swapped for true and the clasp
        // plays; the next build finds true and leaves it.
        const bool bMoves = std::exchange(bIsOpen[Number], bOpens) != bOpens;
        for (const std::string Half : {"_0", "_1"})
        {
            const std::string Clasp = "clasp" + std::to_string(Number) + Half;
            const std::string ID = "clasp_" + std::to_string(Number) + Half;
            // The frame is that of the arrival, not of now: of the 16 frames, 0 is shut and 15
            // open. Changes since then are left to Play().
            Sheet(ID, {.File = Clasp + "_sheet", .Columns = 4, .Rows = 4, .Seconds = 0.45, .Frame = bWasOpen[Number] ? 15 : 0});
            if (bMoves) { Play(ID, bOpens); }
        }
        if (bMoves) { bOpens ? Sound("sfx_puzzle_switch_20", 0.04, 0.85) : Sound("sfx_puzzle_switch_19", 0.015, 0.75); }
    }

    Turntable Table;
    std::array<double, Turntable::NumTokens> Angles{}; // of the tokens
    std::array<bool, Turntable::NumTokens> bWasOpen{}; // the clasps, when the player came
    // The clasps as of the last build.
    std::array<bool, Turntable::NumTokens> bIsOpen{};
};
template struct SceneEntry<Scene59, 59>;
