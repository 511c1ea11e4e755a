/*
 * Lets the player move two tokens over the board, which holds their places and tells which moves
 * are allowed and which junctions are shut. Press chooses a token and GoTo sends it to a place;
 * both change the state first and then have the view drawn again from Board and Selected. Build
 * draws the shadows, pieces and places, and BuildAbove the tokens over them. A token that has
 * reached its home cannot be chosen again.
 */
#include "Scripts/Manager/Layout.h"
#include "Scripts/Scene/BaseGameScene/Custom/Act1Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/StorageRoom/JunctionPieces.h"
#include "Scripts/Scene/Scenes/StorageRoom/TokenTracks.h"

#include <algorithm>

// The mechanism behind the hatch of the tool cabinet: two tokens on a board of tracks. The player presses one and taps where it shall go.
class Scene300 : public BaseAct1StorageRoomScenes
{
public:
    Scene300()
        : BaseAct1StorageRoomScenes({.SceneNum = 300, .BackSceneNum = 298, .OffsetBiasX = 0.2, .OffsetBiasY = 0.5, .GlobalShiftX = -0.01})
    {
        SetPuzzle(Board, {.Key = "1_TC", .Sound = {"sfx_puzzle_unlock_05", 0.65}, .bEndsAtRest = true});
    }

    void Build() override
    {
        ShowResetIcon();
        for (const int Token : {0, 1}) { ShowToken(Token, true); } // they fall on the board, not on its pieces
        // The shadows of all junctions come before the first piece, so that none falls on a
        // neighbour's piece.
        for (const bool bIsShadow : {true, false})
        {
            for (int Place = 0; Place < TokenTracks::NumPlaces; ++Place) { ShowPieces(Place, bIsShadow); }
        }
        for (int Place = 0; Place < TokenTracks::NumPlaces; ++Place)
        {
            // Places that are neither junctions nor numbered above the second start get no tap
            // area and no highlight.
            if (TokenTracks::IsJunction(Place) || Place > TokenTracks::Starts[1]) { ShowPlace(Place); }
        }
    }

    void BuildAbove() override
    {
        for (const int Token : {0, 1}) { ShowToken(Token, false); }
        Picture("overlay", WholeView, {.Alpha = 0.085});
    }

    // The choice is dropped before the base class does its part, so that what it builds finds no
    // token raised. During a move it is left alone, as GoTo still counts on it.
    void ResetScene() override
    {
        if (!IsBusy()) { Selected = -1; }
        BaseAct1StorageRoomScenes::ResetScene();
    }

    void SolvePuzzle() override
    {
        if (!IsBusy()) { Selected = -1; }
        BaseAct1StorageRoomScenes::SolvePuzzle();
    }

private:
    // They stand off the middle of their junction, and close in on it when it shuts.
    void ShowPieces(int Place, bool bIsShadow)
    {
        const std::vector<JunctionPiece>& Pieces = GetJunctionPieces(Place);
        for (std::size_t Number = 0; Number < Pieces.size(); ++Number)
        {
            const JunctionPiece& Piece = Pieces[Number];
            // The name depends only on the place and the piece's number, so it stays the same
            // whether the junction is open or shut.
            const std::string ID = "movable_" + std::to_string(Place) + "_" + std::to_string(Number);
            // The piece's own Distance multiplies this: for type 0, at 1.75, it is 0.007875 when
            // open and about 0.00044 when shut.
            const Vector2 Point = TokenTracks::GetPoint(Place) + Piece.GetShift(Board.IsShut(Place) ? 0.00025 : 0.0045);
            if (bIsShadow)
            {
                Picture(ID + "_shadow", Piece.GetShadow(Point),
                        {.File = Piece.GetFile() + "_shadow_" + std::to_string(Piece.Step), .Alpha = 0.9, .Angle = Piece.GetAngle()});
                continue;
            }
            const JunctionPiece::Look& Look = Piece.GetLook();
            // The tint is above 1 on an open junction and below 1 on a shut one, so the pieces
            // darken as they close in.
            Sheet(ID, Piece.GetPlace(Point),
                  {.File = Piece.GetFile() + "_sheet",
                   .Columns = Look.Columns,
                   .Rows = Look.Rows,
                   .Frame = Piece.GetFrame(),
                   .Tint = Board.IsShut(Place) ? Colour{0.91f, 0.941f, 0.968f} : Colour{2.117f, 1.951f, 1.664f},
                   .Angle = Piece.GetAngle()});
        }
    }

    void ShowPlace(int Place)
    {
        const std::string Number = std::to_string(Place);
        const Vector2 Point = TokenTracks::GetPoint(Place);
        // Each place takes taps whether or not it can be reached; GoTo turns down those that are
        // not allowed.
        Tap("Node_" + Number, Placement::Around(Point, Layout::GetSquare(0.0675)), [=, this] { GoTo(Place); });
        // The highlight is there even when it cannot be seen, at an alpha of 0. Selected is tested
        // first because CanGo needs a real token, not -1.
        Picture("Highlight_" + Number, Placement::Around(Point, Layout::GetSquare(0.075)),
                {.File = "highlight", .Alpha = Selected >= 0 && Board.CanGo(Selected, Place) ? 0.45 : 0.0, .bAddsLight = true});
    }

    // Called twice for each token, from Build for the shadow and from BuildAbove for the picture
    // and its button. The chosen token looks lifted: it is larger and its shadow is stronger.
    void ShowToken(int Token, bool bIsShadow)
    {
        const std::string ID = "Token_" + std::to_string(Token);
        const std::string File = "token" + std::to_string(Token);
        const Vector2 Point = TokenTracks::GetPoint(Board.GetPlace(Token));
        const bool bIsRaised = Token == Selected;
        const double Scale = bIsRaised ? 1.185 : 1.0;
        if (bIsShadow)
        {
            Picture(ID + "_Shadow", Placement::Around(Point, Layout::GetSquare(0.119)),
                    {.File = File + "_shadow", .Alpha = bIsRaised ? 0.75 : 0.625, .Scale = Scale});
            return;
        }
        Picture(ID + "_Image", Placement::Around(Point, Layout::GetSquare(0.0595)), {.File = File, .Scale = Scale});
        Surface(ID + "_Button", Placement::Around(Point, Layout::GetSquare(0.0595)), [=, this] { Press(Token); });
    }

    // Takes -1 to put the token down, with a sound of its own.
    void Select(int Token)
    {
        Selected = Token;
        Token < 0 ? Sound("sfx_puzzle_machine_01_5", 0.065) : Sound("sfx_puzzle_machine_01_1", 0.1, 1.15);
    }

    void Press(int Token)
    {
        if (IsBusy() || IsPuzzleComplete() || Board.IsHome(Token)) { return; }
        // Former is kept because Select(-1) overwrites Selected. Pressing token 0 while it is
        // chosen just puts it down; pressing 1 while 0 is chosen puts 0 down and then takes up 1.
        const int Former = Selected;
        if (Former >= 0) { Select(-1); }
        if (Former != Token) { Select(Token); }
        ShowMove(0.1);
    }

    void GoTo(int Place)
    {
        if (IsBusy() || IsPuzzleComplete() || Selected < 0 || !Board.CanGo(Selected, Place)) { return; }
        // Read before Leave and Go change the board, while the token still stands at its old
        // place.
        const Vector2 Start = TokenTracks::GetPoint(Board.GetPlace(Selected));
        const double Distance = std::min(Layout::GetDistance(Start, TokenTracks::GetPoint(Place)), 0.15);
        // A distance of 0.01 takes 0.15 seconds and one of 0.08 takes 0.25. The cap of 0.15 above
        // keeps the longest way at 0.35.
        const double Seconds = 0.15 + (Distance - 0.01) * 0.2 / 0.14;
        Sound(Later(0.04, {"sfx_puzzle_slide_03", 0.045, 1.2}));
        Sound(Later(
            0.15,
            {.Name = OneOf({"sfx_puzzle_switch_10_1", "sfx_puzzle_switch_10_2"}), .Volume = 0.025, .Pitch = 0.9, .PitchVariance = 0.06}));
        // The order matters: once the token has left, Rebuild starts the slow closing of what is
        // now shut, and only then does Go set the new place, so that ShowMove can show the way at
        // its own speed.
        Board.Leave(Selected);
        Rebuild(0.5, {Curve::Cubic, Ease::Out}); // what shuts takes longer than the way
        Board.Go(Selected, Place);
        ShowMove(Seconds);
        // The token stays raised until it arrives, and is then put down for good. Anywhere else it
        // stays chosen, so the player can tap the next place at once.
        if (Board.IsHome(Selected))
        {
            After(Seconds, [this] {
                Select(-1);
                Rebuild(0.1);
            });
        }
    }

    TokenTracks Board;
    // The chosen token, 0 or 1, or -1 for none.
    int Selected = -1;
};
template struct SceneEntry<Scene300, 300>;
