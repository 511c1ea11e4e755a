/*
 * Runs the tile puzzle that unlocks the cabinet. Tiles holds which tile lies in which cell, and
 * Selected holds the cell tapped first, if there is one. Choose turns taps into a selection or a
 * swap, and SolvePuzzle makes a swap by itself; both end in ShowSwap, which clears the selection
 * and hands over to ShowMove. Build draws whatever these two members say.
 */
#include "Scripts/Manager/Layout.h"
#include "Scripts/Math/Grid.h"
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/EquipmentShed/SwappedTiles.h"

// The lock of the key cabinet: a picture in 25 tiles, two of which swap places with every second tap.
class Scene343 : public BaseAct3EquipmentShedScenes
{
public:
    Scene343() : BaseAct3EquipmentShedScenes({.SceneNum = 343, .BackSceneNum = 342, .OffsetBiasY = 0.4, .bShouldAutoLoadImage = false})
    {
        // Solved, the puzzle leads on to 295 inside the cabinet, while the scene's own way back is
        // 342, its closed front.
        SetPuzzle(Tiles, {.Key = "3_ESKeyRack",
                          .BackSceneNum = 295,
                          .Sound = {"sfx_puzzle_unlock_02", 0.3, 1.25},
                          .GoBackAfter = 2.75,
                          .GoBackWhenEntered = 2.0});
    }

    void Build() override
    {
        Picture("background", {.Brightness = 0.5f});
        for (int Cell = 0; Cell < Cells.LenGrid; ++Cell)
        {
            const bool bIsSelected = Cell == Selected;
            // Tiles count from 0 in the file names and from 1 in the clue: tile 0 is drawn from
            // "dial0" and reads "1". The picture's name follows the cell instead, so a swap
            // changes the file shown there, not the name.
            const std::string Tile = std::to_string(Tiles.GetTile(Cell));
            Picture("DialImage_" + std::to_string(Cell), GetPlace(Cell),
                    {.File = "dial" + Tile,
                     .ClueText = std::to_string(Tiles.GetTile(Cell) + 1),
                     .Brightness = bIsSelected ? 0.55f : 1.0f,
                     .Scale = bIsSelected ? 0.97 : 1.0});
        }
        Base("foreground");
        for (int Cell = 0; Cell < Cells.LenGrid; ++Cell)
        {
            Tap("DialButton_" + std::to_string(Cell), GetPlace(Cell), [=, this] { Choose(Cell); });
        }
    }

    // One tile at a time.
    void SolvePuzzle() override
    {
        if (!IsBusy() && !IsPuzzleComplete())
        {
            // Each call puts at least one more tile right, and the last swap puts two right, so 25
            // tiles take at most 24 calls.
            Tiles.BringOneHome();
            ShowSwap();
        }
    }

private:
    // Cells count from 0, so -1 can't be mistaken for one.
    static constexpr int None = -1;

    Placement GetPlace(int Cell) const { return Placement::Around(Cells.GetGridValueForFlatIndex(Cell), Layout::GetSquare(0.1025)); }

    // With nothing selected, a tap on cell 7 selects it; a second tap on 7 lets it go, and a tap
    // on 12 swaps the two. Taps during a move or after the solution are dropped.
    void Choose(int Cell)
    {
        if (IsBusy() || IsPuzzleComplete()) { return; }
        if (Selected != None && Selected != Cell)
        {
            Tiles.Swap(Selected, Cell);
            ShowSwap();
            return;
        }
        Selected = Selected == Cell ? None : Cell;
        // Selected has already changed here, so the lower pitch means the cell was just chosen and
        // the higher one that it was let go.
        Sound("sfx_puzzle_button_02", 0.2, Selected == Cell ? 1.05 : 1.15);
        BusyFor(0.125);
        Rebuild(0.075);
    }

    void ShowSwap()
    {
        Selected = None;
        Sound("sfx_puzzle_switch_06", 0.055, 0.85);
        ShowMove();
    }

    const Grid Cells{5, 5, {0.35275, 0.12538}, {0.76078, 0.860105}};
    // One tile for each cell of the 5 x 5 grid above. The two sizes must change together, as cell
    // numbers are used directly as indices into the tiles.
    SwappedTiles Tiles{25};
    int Selected = None;
};
template struct SceneEntry<Scene343, 343>;
