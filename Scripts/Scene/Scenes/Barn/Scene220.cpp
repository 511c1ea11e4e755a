/*
 * Draws a board of gears, a token and a latch from the state that Maze holds, and turns drags and
 * taps back into calls on Maze. A drag goes through DragToken to the maze, which decides how far
 * the token gets; a tap on the key goes through TurnKey, which either turns all gears or only
 * strains them. Both handlers do nothing while the scene is busy or the puzzle is complete. Swing
 * and KeyFrame belong to the scene alone and only affect what is drawn.
 */
#include "Scripts/Components/SpriteComponent.h"
#include "Scripts/Manager/Layout.h"
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Barn/GearMaze.h"

// The lock of the tool cabinet. A windup key turns its gears, and between turns the token can be dragged through them.
class Scene220 : public BaseAct3BarnInteriorScenes
{
public:
    Scene220() : BaseAct3BarnInteriorScenes({.SceneNum = 220, .BackSceneNum = 240, .OffsetBiasX = 0.5})
    {
        SetPuzzle(Maze, {.Key = "3_TC", .BackSceneNum = 241, .Sound = {"sfx_puzzle_unlock_02", 0.175, 1.25}, .KeyStarts = {"s220_g"}});
    }

    // Taken once on arrival, so a latch that was open before starts on its last frame, 19 of the 0
    // to 19 in a sheet of 10 by 2. If the lock is solved during the visit, the flag stays false
    // and PuzzleIsSolved plays the sheet from the closed latch.
    void Arrive() override { bIsLatchOpen = IsPuzzleComplete(); }

    void Build() override
    {
        ShowResetIcon(ResetIcon::Small);
        const auto& Gears = GearMaze::GetGears();
        // A loop of its own, so that the shadows of all gears are made before the first gear is.
        // In one loop, the shadow of a later gear would come after its neighbour's picture.
        for (std::size_t Number = 0; Number < Gears.size(); ++Number) { ShowShadows(Number, Gears[Number]); }
        for (std::size_t Number = 0; Number < Gears.size(); ++Number)
        {
            const GearMaze::Gear& Gear = Gears[Number];
            LitPart("Gear_" + std::to_string(Number), Around(Gear.Centre, GetSize(Gear)),
                    {.File = "gear" + std::to_string(Gear.Type), .Brightness = Gear.Brightness, .Angle = GetAngle(Gear)});
        }
        ShowToken();
        Picture("endpiece");
        Sheet("LatchAnim", {.File = "latch_sheet", .Columns = 10, .Rows = 2, .Seconds = 0.95, .Frame = bIsLatchOpen ? 19 : 0});
        // Without the key there is only its slot, and no way to turn the gears. The token can be
        // dragged either way.
        if (Is("3_WindupKey", "placed"))
        {
            Picture("windupkey_shadow", {.Alpha = 0.8});
            Sheet("WindupKey", {.File = "windupkey_sheet", .Columns = 7, .Rows = 4, .NumFrames = 27});
            Tap("Scene220WindupKey", [this] { TurnKey(); });
            return;
        }
        Target("Scene220WindupKeySlot",
               {{"item_windupkey", Use({.Gives = {{"3_WindupKey", "placed"}}, .Sounds = {{"sfx_item_placemetal_01", 0.45}}})},
                {PlainTap, Say("INGAMETEXT_183")}});
    }

protected:
    void PuzzleIsSolved() override
    {
        After(0.1, [this] { Play("LatchAnim"); });
    }

private:
    static Placement Around(Vector2 Centre, double Side) { return Placement::Around(Centre, Layout::GetSquare(Side)); }
    static double GetSize(const GearMaze::Gear& Gear) { return Gear.IsLarge() ? 0.094 : 0.0585; }
    double GetAngle(const GearMaze::Gear& Gear) const
    {
        // The direction gives the strain its sign, so gears that turn opposite ways also give
        // opposite ways. With Swing at 2, a large clockwise gear is drawn 2 degrees further, a
        // small one 4.
        return Maze.GetAngle(Gear) + Gear.Direction * (Gear.IsLarge() ? Swing : 2.0 * Swing);
    }

    void ShowShadows(std::size_t Number, const GearMaze::Gear& Gear)
    {
        const std::string ID = "Gear_" + std::to_string(Number);
        // Small gears share two contact shadows: types 1 and 3 take gear1, 2 and 4 take gear2.
        // This shadow turns with the maze's angle but leaves out Swing, so it stays put while a
        // gear strains.
        const std::string Contact = Gear.IsLarge() ? "gear6" : Gear.Type % 2 == 1 ? "gear1" : "gear2";
        Picture(ID + "_aoshadow", Around(Gear.Centre, 1.245 * GetSize(Gear)),
                {.File = Contact + "_aoshadow", .Alpha = 0.475, .Angle = static_cast<double>(Maze.GetAngle(Gear))});
        const Vector2 Cast{Gear.IsLarge() ? -0.055 : -0.025, 0.0};
        Picture(ID + "_shadow", Around(Gear.Centre + Cast, 1.45 * GetSize(Gear)),
                {.File = Gear.IsLarge() ? "gear6_shadow" : "gear1_shadow", .Alpha = 0.65});
    }

    void ShowToken()
    {
        const Vector2 Token = Maze.GetToken();
        Picture("DialButton_shadow", Placement::Around(Token, Vector2{0.04, 0.07} * 1.76), {.File = "token_shadow", .Alpha = 0.625});
        Picture("DialButton_image", Placement::Around(Token, {0.04, 0.07}), {.File = "token"});
        Surface("DialButton", Around(Token, 0.055),
                [this](const std::string&, DragEvent Event, const DragData& Data) { DragToken(Event, GetLeadingTopForXY(Data.Midpoint)); });
    }

    // The token stays on its tracks, so it doesn't follow the pointer everywhere.
    void DragToken(DragEvent Event, Vector2 Pointer)
    {
        // Noted before the check for busy: a drag that begins during a turn still needs its own
        // offset for the moves that come after it.
        if (Event == DragEvent::Start)
        {
            Finger = Maze.GetToken();
            GrabbedAt = Finger - Pointer;
        }
        if (IsBusy() || IsPuzzleComplete()) { return; }
        switch (Event)
        {
        case DragEvent::Start:
            Sound("sfx_puzzle_click_01", 0.225, 1.15);
            break;
        case DragEvent::Moved:
            // The maze gets the straight way from the finger's last place to its new one, not from
            // the token's place. Finger runs on even where the token is held back, so
            // std::exchange has to hand over the old point while it stores the new one.
            Maze.DragToken(std::exchange(Finger, Pointer + GrabbedAt), Pointer + GrabbedAt);
            Maze.IsSolved() ? ShowMove(0.1) : Rebuild();
            break;
        case DragEvent::End:
            Sound("sfx_puzzle_click_02", 0.145, 1.25);
            ShowMove();
        }
    }

    void TurnKey()
    {
        if (IsBusy() || IsPuzzleComplete()) { return; }
        // Maze.Turn() doesn't check this itself, so it has to be asked here, before anything
        // turns.
        if (Maze.IsTokenOnGear())
        {
            // Covers the strain and the way back: 0.325 until Strain(0), then 0.175 for its
            // movement, 0.5 together.
            BusyFor(0.55);
            Strain(1);
            After(0.325, [this] { Strain(0); });
            return;
        }
        Sound({.Name = "sfx_puzzle_machine_01_" + OneOf({"1", "2", "3", "4", "6", "8"}),
               .Volume = 0.25,
               .Pitch = 0.9,
               .PitchVariance = 0.065});
        SoundRow({.Name = "sfx_machine_gears_01_", .Volume = 0.025, .PitchVariance = 0.05}, {1, 2}, 0.3);
        // Has to run before KeyFrame moves on, as RunKey counts from it. The three pushes of a
        // full turn show frames 0 to 8, 9 to 17 and 18 to 26, after which KeyFrame is 0 again.
        RunKey(0, 8, 0.45);
        KeyFrame = (KeyFrame + 9) % 27;
        Maze.Turn();
        ShowMove(0.45, {Curve::Linear});
        BusyFor(0.55);
    }

    // The token is in the way: gears and key give a little, and spring back.
    void Strain(int Way)
    {
        Swing = 2.0 * Way;
        Sound(Way > 0 ? SoundCue{"sfx_puzzle_machine_01_7", 0.25, 1.35} : SoundCue{"sfx_puzzle_machine_01_9", 0.185, 1.2});
        // Way 1 runs the key from 0 to 2, way 0 from 2 back to 0. With KeyFrame at 9 that is 9 to
        // 11 and back, so the next real turn still begins at the right frame.
        RunKey(2 - 2 * Way, 2 * Way, 0.175);
        Rebuild(0.175);
    }

    // Between two frames of the third of a turn that comes next.
    void RunKey(int From, int To, double Seconds)
    {
        auto* Key = Get<SpriteComponent>("WindupKey");
        // The track is named after its two frames, so each stretch of the sheet has a name of its
        // own, such as "9_17" or "11_9".
        const std::string Track = std::to_string(KeyFrame + From) + "_" + std::to_string(KeyFrame + To);
        Key->AddCustomTrack(Track, 0.0, KeyFrame + From, Seconds, KeyFrame + To);
        Key->PlayAnim(Track);
    }

    GearMaze Maze;
    Vector2 GrabbedAt;  // from the pointer to the token
    Vector2 Finger;     // where the token would be if it followed everywhere
    double Swing = 0.0; // of a large gear, in degrees; small ones give twice as much
    int KeyFrame = 0;   // with which its next turn begins
    bool bIsLatchOpen = false;
};
template struct SceneEntry<Scene220, 220>;
