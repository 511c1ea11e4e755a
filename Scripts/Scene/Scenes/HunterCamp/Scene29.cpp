/*
 * Shows a board of sliding tiles from the positions that Tiles holds: a shadow and a picture for
 * each tile, and a tap area for each cell, the gap included. A tap goes to SlideTile, which lets
 * Tiles make the move, glides both pictures to the new cell and then has the puzzle checked.
 * Leaving stores a mark and the difficulty, and Arrive resets the board when either doesn't match.
 * Board size, art and places all follow from one difficulty flag, read when the scene is
 * constructed.
 */
#include "Scripts/Components/ImageComponent.h"
#include "Scripts/Manager/AnimationManager.h"
#include "Scripts/Math/Grid.h"
#include "Scripts/Scene/BaseGameScene/Custom/Act1Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Puzzles/SlidingTiles.h"
#include "Scripts/Scene/Solutions.h"

// The sliding tiles on the lid of the buried box: three by three, or four by three for players who want it hard.
class Scene29 : public BaseAct1HunterCampScenes
{
public:
    Scene29()
        : BaseAct1HunterCampScenes(
              {.SceneNum = 29, .BackSceneNum = 44, .OffsetBiasX = 0.75, .OffsetBiasY = 0.25, .bShouldAutoLoadImage = false})
    {
        SetPuzzle(Tiles, {.Key = "1_BuriedBox", .Sound = {"sfx_latch_unlock_06", 0.11, 1.1}, .SoundDelay = 0.15, .bCanReset = true});
    }

    void Arrive() override
    {
        // One mismatch is enough: a layout from the other mode belongs to a board with another
        // number of columns.
        if (GetValueFromPuzzle("s29_hassaved") != "yes" || GetValueFromPuzzle("s29_difficulty") != GetMode())
        {
            Tiles.Reset();
        }
    }

    void ExecuteOnLeaveScene() override
    {
        BaseAct1HunterCampScenes::ExecuteOnLeaveScene();
        SetValueInPuzzle("s29_hassaved", "yes");
        SetValueInPuzzle("s29_difficulty", GetMode());
    }

    void Build() override
    {
        HidePollen();
        Picture("background")->SetComponentBrightness(0.975);
        const int NumCells = static_cast<int>(Tiles.GetPositions().size());
        // The shadows get a loop of their own, so that all of them come before the first tile. In
        // a shared loop the shadow of a later tile would follow the picture of an earlier one.
        for (int Cell = 0; Cell < NumCells; ++Cell)
        {
            if (const int Tile = Tiles.GetTile(Cell); Tile != SlidingTiles::Gap)
            {
                PictureAt(GetShadowID(Tile), GetShadowPlace(Cell), GetFile("dial_" + Art + "_shadow"), {.Alpha = 0.75});
            }
        }
        for (int Cell = 0; Cell < NumCells; ++Cell)
        {
            if (const int Tile = Tiles.GetTile(Cell); Tile != SlidingTiles::Gap)
            {
                // Tiles count from 0 in IDs and file names but from 1 in the clue, so tile 0 reads
                // as "1".
                PictureAt(GetTileID(Tile), GetTilePlace(Cell), GetFile("dial_" + Art + "_" + std::to_string(Tile)),
                          {.ClueText = std::to_string(Tile + 1)});
            }
            // The areas belong to cells, not tiles, so they stay put while the pictures slide.
            // Cell is captured by value, as the loop is long over when the tap comes.
            Tap("Button_" + std::to_string(Cell), GetTilePlace(Cell), [=, this] { SlideTile(Cell); });
        }
        Base();
    }

protected:
    void ShowPuzzle() override
    {
        // A tile that still slides would not stay on its new cell.
        for (const int Tile : Tiles.GetPositions())
        {
            if (Tile != SlidingTiles::Gap)
            {
                RemoveComponentByName(GetTileID(Tile));
                RemoveComponentByName(GetShadowID(Tile));
            }
        }
        Rebuild();
    }

private:
    static std::string GetTileID(int Tile) { return "DialImage_" + std::to_string(Tile); }
    static std::string GetShadowID(int Tile) { return "DialShadowImage_" + std::to_string(Tile); }
    const char* GetMode() const { return bIsHardMode ? "hard" : "normal"; }

    Placement GetTilePlace(int Cell) const
    {
        // This comes to 0.159 by about 0.283 in hard mode and 0.21 by about 0.281 otherwise:
        // nearly the same height, but narrower where a fourth column has to fit.
        const Vector2 Size = bIsHardMode ? Vector2{0.159, 0.159 * 1.77777777} : Vector2{0.21, 0.21 * 1.77777777 / 1.3302469};
        const int Columns = Tiles.GetColumns();
        // Cells are placed by their corners, and three rows have four lines of corners. With three
        // columns, cell 4 lands in column 1 of row 1; with four, in column 0 of row 1.
        const Grid Corners(Columns + 1, 4, {0.244044, 0.11452}, {0.87734, 0.9528});
        return {.Way = Placement::Kind::Position, .Point = Corners.GetGridValueForXY(Cell % Columns, Cell / Columns), .Size = Size};
    }

    Placement GetShadowPlace(int Cell) const
    {
        Placement Place = GetTilePlace(Cell);
        Place.Size = Place.Size * (bIsHardMode ? 1.44 : 1.46);
        // The shift is a share of the size already enlarged above, so these two steps can't be
        // swapped. In normal mode the width is 0.21 * 1.46 = 0.3066, and x falls by 0.26 of that,
        // about 0.08.
        Place.Point -= Place.Size * (bIsHardMode ? Vector2{0.235, 0.1875} : Vector2{0.26, 0.22});
        return Place;
    }

    void SlideTile(int Cell)
    {
        if (IsPuzzleComplete() || IsBusy())
        {
            return;
        }
        // Has to be read before the slide, since afterwards the tile is no longer in this cell.
        const int Tile = Tiles.GetTile(Cell);
        const std::optional<int> NewCell = Tiles.Slide(Cell);
        if (!NewCell)
        {
            return;
        }
        BusyFor(0.2275); // the next tile may start before this one has arrived
        Sound({.Name = "sfx_puzzle_button_02", .Volume = 0.165, .Pitch = 0.8, .PitchVariance = 0.05});
        After(0.1, [this] { Sound("sfx_puzzle_slide_01", 0.175); });
        MoveTo(GetShadowID(Tile), GetShadowPlace(*NewCell));
        MoveTo(GetTileID(Tile), GetTilePlace(*NewCell));
        CheckPuzzle();
    }

    void MoveTo(const std::string& ID, const Placement& Place)
    {
        AnimationManagerRef()->MoveNodeToLeadingTop(this, GetComponentByName(ID), Place.Point, 0.35, true, true, Curve::Quadratic);
    }

    // Members are initialised in the order of their declaration, so this flag must stay above Art
    // and Tiles, which read it.
    const bool bIsHardMode = IsHard();
    const std::string Art = bIsHardMode ? "hard" : "easy";
    SlidingTiles Tiles = bIsHardMode ? SlidingTiles(4, Solutions::BuriedBoxStartHard) : SlidingTiles(3, Solutions::BuriedBoxStart);
};
static const SceneEntry<Scene29> Entry(29);
