/*
 * Lets the player sort twelve tokens by dragging one onto another. PiecesOnPlaces knows who stands
 * where, and the scene draws that and times the swap. Drop first changes the places, then two
 * delayed steps let the picture catch up: Yielding and Taker mark the pair meanwhile, and
 * ShowToken reads both.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Puzzles/PiecesOnPlaces.h"
#include "Scripts/Scene/Solutions.h"

// The lock of the tool drawer: twelve tokens, three of each suit. Dropped on one another they change places.
class Scene204 : public BaseAct2WarehouseScenes
{
public:
    Scene204()
        : BaseAct2WarehouseScenes({.SceneNum = 204, .BackSceneNum = 199, .OffsetBiasX = -0.25, .OffsetBiasY = 0.65, .GlobalShiftX = 0.035})
    {
        SetPuzzle(Tokens, {.Key = "2_ToolDrawer",
                           .BackSceneNum = 199,
                           .Sound = {"sfx_puzzle_unlock_05", 0.85, 0.9},
                           .bEndsAtRest = true,
                           .GoBackAfter = 2.25,
                           .GoBackWhenEntered = 2.25,
                           .KeyStarts = {"s204_token"}});
    }

    void Build() override
    {
        const int NumTokens = static_cast<int>(Solutions::ToolDrawer.size());
        // Lifted tokens come last, so that they are drawn above those at rest.
        for (const int Token : LiftedLast(NumTokens, [this](int Each) { return IsLifted(Each); })) { ShowToken(Token); }
    }

private:
    const SoundCue Settles{"sfx_puzzle_switch_19", 0.0275, 0.9};

    static std::string GetID(int Token) { return "Piece_" + std::to_string(Token); }
    bool IsLifted(int Token) const { return IsHeld(GetID(Token)) || Token == Yielding; }

    // Shadow and image share the token's ID as a prefix, and the drag area carries them both by
    // these names.
    void ShowToken(int Token)
    {
        const std::string& Name = Solutions::ToolDrawerTokens[Token]; // such as "heart 2"
        // Cut at the space, "heart 2" gives "heart" and so the file "token_heart_shadow". The
        // three tokens of a suit share a shadow.
        const std::string Suit = Name.substr(0, Name.find(' '));
        const std::string ID = GetID(Token);
        const double Scale = IsLifted(Token) ? 1.1 : 1.0;
        // The places are already swapped, so the taker's point is where the yielding token stood.
        // It stays there until Taker is cleared, and then takes its own new point.
        const Vector2 Point = Tokens.GetPoint(Token == Yielding && Taker >= 0 ? Taker : Token);
        const Vector2 Size{0.095, 0.17};
        const Vector2 FaceSize = Size * Vector2{1.4, 1.5};
        // Both grow from their foot, and so rise a little.
        Picture(ID + "_Shadow", Placement::At(Point, FaceSize, {0.2, 0.5}).OnPivot({0.2, 1.0}),
                {.File = "token_" + Suit + "_shadow", .Alpha = IsLifted(Token) ? 0.75 : 0.4, .Scale = Scale});
        Picture(ID + "_Image", Placement::Around(Point, FaceSize).OnPivot({0.5, 1.0}),
                {.File = "token" + std::to_string(Token), .Scale = Scale});
        // A solved lock keeps its pictures but gets no drag areas, so nothing can be moved any
        // more.
        if (IsPuzzleComplete()) { return; }
        Drag(ID, Placement::Around(Point, Size),
             {.Carries = {ID + "_Shadow", ID + "_Image"},
              .Within = {{0.175, 0.075}, {1.0 / 1.1, 1.0 / 1.075}},
              .Grabbed = [this] { Sound("sfx_puzzle_switch_20", 0.05, 0.925); },
              .Dropped = [=, this](const Held& Now) { Drop(Token, Now.Point); },
              .Landed = [this] { Sound(Settles); }});
    }

    void Drop(int Token, Vector2 Point)
    {
        Yielding = Tokens.Drop(Token, Point);
        // A negative result means that no token has to make room, so there is no swap to time.
        if (Yielding < 0) { return; }
        Taker = Token;
        // Covers the whole swap: the token rises for 0.125 seconds, crosses in 0.5 and settles in
        // 0.1, which makes 0.725. Change one of these and the others have to follow.
        BusyFor(0.725);
        After(0.125, [this] { Set(Taker, -1, 0.5); });
        After(0.625, [this] {
            Sound(Settles);
            // Clearing Yielding comes last, because IsLifted keeps the token large and on top
            // until then.
            Set(Yielding, -1, 0.1);
        });
    }

    int Yielding = -1; // the token that makes room for another
    int Taker = -1;    // which has its place already while it still rises there
    PiecesOnPlaces Tokens{{{0, 4, 3, {0.31953, 0.25746}, {0.83945, 0.25746}, {0.31953, 0.7821}, {0.83945, 0.7821}}}, Solutions::ToolDrawer};
};
template struct SceneEntry<Scene204, 204>;
