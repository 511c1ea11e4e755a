/*
 * Runs the peg puzzle from the first drag to the opened drawer. Pegs decides where a dropped peg
 * ends and which other peg has to make room; ShowPeg draws each one and hands its drops to Drop.
 * Land runs as a peg comes to rest and opens the drawer once the puzzle is complete and nothing is
 * lifted any more. The way back then changes to Scene183, and the scene leaves after a delay.
 * SavePegs stores a rough state for the views from further away.
 */
#include "Scripts/Manager/DefaultValues.h"
#include "Scripts/Manager/DeviceManager.h"
#include "Scripts/Manager/Layout.h"
#include "Scripts/Manager/Managers.h"
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Puzzles/PiecesOnPlaces.h"
#include "Scripts/Scene/Solutions.h"

#include <algorithm>
#include <ranges>

// The crib board: nine pegs in three colours, and 127 holes. Pegs of one colour can stand in for each other.
class Scene182 : public BaseAct2CookhouseInteriorScenes
{
public:
    Scene182()
        : BaseAct2CookhouseInteriorScenes({.SceneNum = 182,
                                           .BackSceneNum = 180,
                                           .OffsetBiasX = 0.25,
                                           .OffsetBiasY = 1.35,
                                           .GlobalShiftX = 0.01,
                                           .GlobalShiftY = 0.0125})
    {
        // The other scenes test 2_CribBoard for open. The leaving is handled here, by GoToDrawer.
        SetPuzzle(Pegs, {.Key = "2_CribBoard", .bStays = true, .KeyStarts = {"s182_piece"}});
    }

    void Arrive() override
    {
        // A board that is already solved gets its open drawer without the sounds, and a longer
        // wait than the 1.75 seconds after solving.
        if (IsPuzzleComplete()) { GoToDrawer(2.5); }
    }

    void Build() override
    {
        if (bIsDrawerOpen)
        {
            Picture("drawer");
            Picture("key");
        }
        // Lifted pegs come last so that they pass over the standing ones.
        for (const int Peg : LiftedLast(NumPegs, [this](int Each) { return GetHeight(Each); })) { ShowPeg(Peg); }
    }

protected:
    void PuzzleIsSolved() override
    {
        SavePegs();
        if (!IsBusy()) // else it opens when the last peg has landed
        {
            After(0.15, [this] { OpenDrawer(); });
        }
    }

private:
    static constexpr int NumPegs = 9;
    const SoundCue Settles{"sfx_puzzle_switch_20", 0.065, 1.35};

    static std::string GetID(int Peg) { return "Piece_" + std::to_string(Peg); }
    int GetHeight(int Peg) const { return IsHeld(GetID(Peg)) ? 2 : Peg == Yielding ? 1 : 0; } // what is held lies above what makes room
    bool IsLifted(int Peg) const { return GetHeight(Peg) > 0; }

    void ShowPeg(int Peg)
    {
        const std::string ID = GetID(Peg);
        const bool bIsLifted = IsLifted(Peg);
        const bool bIsGreen = Peg / 3 == 1;
        // Three pegs share a colour, and the middle one has a picture of its own: peg 4 gives 4 /
        // 3 + 1 = 2 and 4 % 3 = 1, so peg_2_2, with _cb added for colour-blind players.
        const std::string File =
            "peg_" + std::to_string(Peg / 3 + 1) + (Peg % 3 == 1 ? "_2" : "_1") + (bIsGreen && IsColourBlind() ? "_cb" : "");
        const Vector2 Size{0.04, 0.049};
        const Placement Place = Placement::At(Pegs.GetPoint(Peg), Size * Vector2{0.975, 2.0}, {0.465, 0.65});
        const double Scale = bIsLifted ? 1.15 : 1.0;
        Picture(ID + "_Shadow", Place, {.File = "peg_shadow", .Alpha = bIsLifted ? 0.675 : 0.3, .Scale = Scale});
        Picture(ID + "_AOShadow", Place, {.File = "peg_aoshadow", .Alpha = 0.6, .Scale = Scale});
        Picture(ID + "_ImageMasked", Place, {.File = File + "_masked", .Scale = Scale}); // in its hole
        // Both pictures are present all the time: the whole peg is at alpha 0 while it stands, so
        // the masked one shows, and covers it when lifted.
        Picture(ID + "_Image", Place, {.File = File, .Alpha = bIsLifted ? 1.0 : 0.0, .Scale = Scale});
        // Without a Drag the pegs of a solved board stay where they are.
        if (IsPuzzleComplete()) { return; }
        const Vector2 Grip = DeviceManagerRef()->bIsMobile ? Vector2{1.125, 1.175} : Vector2{1.0, 1.0};
        Drag(ID, Placement::At(Pegs.GetPoint(Peg), Size * Grip, {0.5, 0.9}),
             {.Carries = {ID + "_Shadow", ID + "_AOShadow", ID + "_ImageMasked", ID + "_Image"},
              .Grabbed = [this] { Sound("sfx_puzzle_switch_19", 0.05, 1.65); },
              .Dropped = [=, this](const Held& Now) { Drop(Peg, Now.Point); },
              .Landed = [this] { Land(); }});
    }

    // The further a peg that makes room has to go, the longer it takes.
    void Drop(int Peg, Vector2 Point)
    {
        if (const int Other = Pegs.Drop(Peg, Point); Other >= 0)
        {
            const double Way = Layout::GetDistance(Pegs.GetPoint(Peg), Pegs.GetPoint(Other));
            // Up to a distance of 0.01 this gives 0.2 seconds, from 0.2 on 0.65; a distance of
            // 0.105 gives 0.2 + 0.45 * 0.5 = 0.425.
            const double Seconds = 0.2 + 0.45 * std::clamp((Way - 0.01) / 0.19, 0.0, 1.0);
            BusyFor(Seconds + 0.1);
            Rebuild(Seconds);
            Yielding = Other; // only now, since it rises faster than it goes
            After(Seconds, [this] {
                // Has to be cleared before Land, which won't open the drawer while a peg counts as
                // lifted.
                Set(Yielding, -1, 0.1);
                Land();
            });
        }
        SavePegs();
    }

    // Called for the dropped peg and for the one that made room. If one lands while the other is
    // still lifted, the check fails, and the later call opens the drawer.
    void Land()
    {
        Sound(Settles);
        if (IsPuzzleComplete() && std::ranges::none_of(std::views::iota(0, NumPegs), [this](int Peg) { return IsLifted(Peg); }))
        {
            After(0.2, [this] { OpenDrawer(); });
        }
    }

    void OpenDrawer()
    {
        Sound("sfx_drawer_open_05", 0.025);
        Sound("sfx_latch_small_01", 0.25, 0.9);
        GoToDrawer(1.75);
        // Comes after GoToDrawer has set bIsDrawerOpen, so that Build now adds the drawer and the
        // key beneath the pegs.
        Rebuild(0.4);
    }

    void GoToDrawer(double Delay)
    {
        bIsDrawerOpen = true;
        // Has to be set before the delayed return, which would otherwise lead to 180.
        BackSceneNum = 183;
        GoBackSceneAfterDelay(Delay);
    }

    // As they are seen from further away.
    void SavePegs()
    {
        const std::vector<int> Start = GetPuzzleKeys("s182_piece").Start;
        const std::vector<int> Now = Pegs.GetPositions();
        int NumMoved = 0;
        // Compares each peg with its own start, so pegs that trade holes within a colour count as
        // moved too. Two moved pegs still give placed1, three give placed2. Both lists need an
        // entry for each of the nine pegs.
        for (int Each = 0; Each < NumPegs; ++Each) { NumMoved += Now[Each] != Start[Each] ? 1 : 0; }
        SetValueInMain("2_CribPegs", NumMoved < 3 ? "placed1" : "placed2");
    }

    int Yielding = -1; // the peg that makes room for another
    bool bIsDrawerOpen = false;

    // An entry has the number of its first hole, its columns and rows, then its corner or end
    // points: {31, 5, 3} holds 31 to 45. The order of the entries is free, but their numbers must
    // not overlap; together they run from 1 to 128 without 79, which makes the 127 holes.
    PiecesOnPlaces Pegs{{
                            // fields of five by three holes and less
                            {1, 5, 3, {0.59688, 0.45211}, {0.75547, 0.45164}, {0.59766, 0.55113}, {0.75755, 0.55113}},
                            {31, 5, 3, {0.59453, 0.14484}, {0.74974, 0.14484}, {0.59531, 0.2397}, {0.75156, 0.24063}},
                            {46, 5, 3, {0.3638, 0.14484}, {0.51901, 0.14484}, {0.3625, 0.2397}, {0.51875, 0.2397}},
                            {98, 5, 3, {0.35807, 0.69227}, {0.51979, 0.69227}, {0.35703, 0.79454}, {0.51979, 0.79454}},
                            {113, 3, 3, {0.59844, 0.69227}, {0.67917, 0.69273}, {0.59922, 0.79408}, {0.68047, 0.79454}},
                            {122, 2, 3, {0.76094, 0.69273}, {0.80156, 0.69273}, {0.76354, 0.795}, {0.80417, 0.795}},
                            // rows of three, around the bends
                            {16, 3, 1, {0.82812, 0.45164}, {0.83047, 0.55113}},
                            {19, 3, 1, {0.86354, 0.41462}, {0.90573, 0.4845}},
                            {22, 3, 1, {0.8776, 0.34567}, {0.93385, 0.34799}},
                            {25, 3, 1, {0.86068, 0.27765}, {0.89948, 0.21333}},
                            {61, 3, 1, {0.2987, 0.2397}, {0.30052, 0.14484}},
                            {64, 3, 1, {0.26823, 0.2485}, {0.24844, 0.15965}},
                            {67, 3, 1, {0.24063, 0.27534}, {0.2026, 0.20731}},
                            {70, 3, 1, {0.22057, 0.31837}, {0.17057, 0.28181}},
                            {73, 3, 1, {0.21328, 0.37066}, {0.15729, 0.37066}},
                            {76, 3, 1, {0.21198, 0.42758}, {0.15625, 0.42851}},
                            {80, 3, 1, {0.21094, 0.49653}, {0.15443, 0.49699}},
                            {83, 3, 1, {0.20911, 0.55946}, {0.15286, 0.55993}},
                            {86, 3, 1, {0.2138, 0.61453}, {0.16068, 0.65294}},
                            {89, 3, 1, {0.23229, 0.65942}, {0.18932, 0.73253}},
                            {92, 3, 1, {0.26042, 0.68487}, {0.2362, 0.78066}},
                            {95, 3, 1, {0.29245, 0.69181}, {0.29063, 0.79408}},
                            // single ones
                            {128, 1, 1, {0.85938, 0.74364}},
                            {28, 1, 1, {0.82344, 0.24063}},
                            {29, 1, 1, {0.82552, 0.19389}},
                            {30, 1, 1, {0.82344, 0.1453}},
                        },
                        Solutions::CribBoard,
                        3};
};
template struct SceneEntry<Scene182, 182>;
