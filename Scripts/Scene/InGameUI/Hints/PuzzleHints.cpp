/*
 * Lists by scene number how the hint button helps with a puzzle: with a series of pictures, with a
 * prompt to skip it, or by solving it. The Before remarks of an entry depend on the player's
 * progress, so that the help waits until the clues named there have been seen or the parts placed.
 * The sketched answers come from Solutions, and small functions turn raw numbers into what a
 * player would recognise, such as an arrow, a numeral, a chess square or the picture of a peg. The
 * table itself is constant; progress enters through its conditions.
 */
#include "Scripts/Scene/InGameUI/Hints/Hints.h"
#include "Scripts/Scene/Scenes/Puzzles/Chessboard.h"
#include "Scripts/Scene/Scenes/Puzzles/Marks.h"
#include "Scripts/Scene/Scenes/Puzzles/QuiltBlocks.h"
#include "Scripts/Scene/Scenes/Tower/HatchDials.h"

#include <algorithm>

// Where the moth on a knob of the storage-room door looks, row by row.
static std::string FindMoth(int Place, int)
{
    // Places run row by row over three columns, while Solutions::StorageDoor is stored column by
    // column, so the index is transposed. Place 5 is the last knob of the middle row: 5 % 3 * 3 +
    // 5 / 3 = 7, the middle entry of the last stored column. That entry picks the arrow, 0 for up
    // and then clockwise, and has to lie between 0 and 3, as neither index is checked.
    return std::vector{"↑", "→", "↓", "←"}[Solutions::StorageDoor[Place % 3 * 3 + Place / 3]];
}

// The tool drawer's token that belongs into a cell.
static std::string FindToken(int Cell, int)
{
    // ToolDrawer holds a cell for each token, the wrong way round for a question about a cell, so
    // the cell is searched for and its position picks the token. If ToolDrawer began with 6, 2, 9,
    // cell 2 would be found at position 1 and answer with the second token. A cell asked for must
    // occur in ToolDrawer, or the index would lie one behind its last entry.
    return Solutions::ToolDrawerTokens[std::ranges::find(Solutions::ToolDrawer, Cell) - Solutions::ToolDrawer.begin()];
}

// The order inside Before matters, since the first remark that holds is said. In scene 124 the
// remark for unplaced gears also holds while a gear isn't found yet, so it has to follow the one
// for that. Scene 311 applies until 3_ChessP is solved, and scene 312 helps only from then on.
// Some Name functions convert units: in scene 312 an angle of 90 reads 3 on hand 0 (90 / 30) and
// 15 on another (90 / 6). In scene 176 Name ignores the listed values, so the list gives just the
// number of buttons.
const std::vector<PuzzleHint> PuzzleHints = {
    // Act 1
    {.Scene = 5, .Before = {{Key("1_SeenBadge", "no")}}, .NumberOfPictures = 3, .Solution = Solutions::JournalPadlock},
    {.Scene = 21,
     .Before = {{Key("1_SeenBB", "no")}},
     .NumberOfPictures = 4,
     .Solution = Solutions::StorageDoor,
     .Name = FindMoth,
     .Columns = 3},
    {.Scene = 29, .Help = PuzzleHelp::SkipPrompt},
    {.Scene = 47,
     .Before = {{Key("1_Rug", "normal") || AnyKey({"1_SeenAC1", "1_SeenAC2", "1_SeenAC3"}, "no")}},
     .NumberOfPictures = 5,
     .Solution = Solutions::PerchBox,
     .Name = [](int Place, int Position) { return Place < 4 ? std::to_string(Position) : Solutions::PerchSymbols[Position]; },
     .Columns = 4},
    {.Scene = 59, .Help = PuzzleHelp::SkipPrompt},
    {.Scene = 74, .Before = {{Key("1_SeenThermoFilled", "no")}}, .NumberOfPictures = 5, .Solution = Solutions::SupplyBox},
    {.Scene = 76, .Before = {{AnyKey({"1_SeenTar1", "1_SeenTar2"}, "no")}}, .NumberOfPictures = 3, .Solution = Solutions::Safe},
    {.Scene = 300, .Help = PuzzleHelp::SkipPrompt},

    // Act 2
    {.Scene = 97,
     .Before = {{Key("2_SeenTTT", "no")}},
     .NumberOfPictures = 5,
     .Solution = Solutions::ShackCabinet,
     .Name = [](int, int Position) { return std::string(Position == 1 ? "X" : "O"); },
     .Columns = 4},
    {.Scene = 113,
     .Before = {{Key("2_Steamdonkey", "on"),
                 {"INGAMETEXT_666", 3.9, "There, I think it's solved. No need to mess around with these valves anymore"}},
                {Key("2_SteamdonkeyFire", "off") || Key("2_SeenPlaque", "no")}},
     .Help = PuzzleHelp::SkipPrompt},
    {.Scene = 124,
     .Before = {{!Key("2_CraneFuelTank", "filled")},
                {AnyKey({"2_Gear1", "2_Gear2", "2_Gear3"}, "no"), {"INGAMETEXT_0", 4.0}},
                {!Key("2_Gear1", "placed") || !Key("2_Gear2", "placed") || !Key("2_Gear3", "placed"), {"INGAMETEXT_286", 4.0}}},
     .Help = PuzzleHelp::Solve},
    {.Scene = 127, .Before = {{Key("2_Dart", "no")}}, .NumberOfPictures = 4, .Solution = Solutions::LoggingTruck},
    {.Scene = 138, .Help = PuzzleHelp::SkipPrompt},
    {.Scene = 161, .Help = PuzzleHelp::SkipPrompt},
    {.Scene = 162, .Before = {{!Key("2_TracingPaper", "placed")}}, .NumberOfPictures = 5, .Solution = Solutions::Outhouse},
    {.Scene = 175, .Help = PuzzleHelp::SkipPrompt},
    {.Scene = 176,
     .Before = {{Key("2_SeenON", "no")}},
     .NumberOfPictures = 2,
     .Solution = std::vector<int>(15), // its buttons, row by row
     .Name = [](int Button, int) { return DrawMarks(Solutions::OverseerBox, 1, 1, Button + 1); },
     .Columns = 5},
    {.Scene = 182,
     .Before = {{Key("2_CribPegs", "no", "yes") || AnyKey({"2_SeenRoadSign", "2_SeenPegboard", "2_SeenTP", "2_SeenDomino"}, "no")}},
     .NumberOfPictures = 5,
     .Solution = Solutions::CribBoard,
     .bColourBlind = true,
     .Thing = [](int Told) { return "cribpegs" + std::to_string(Told) + (Told > 3 && IsColourBlind() ? "cb" : ""); }},
    {.Scene = 184, .Before = {{!Key("2_TracingPaper", "placed")}}, .Help = PuzzleHelp::Solve},
    {.Scene = 188,
     .Before = {{Key("2_InfoBoard", "closed")}},
     .NumberOfPictures = 7,
     .Solution = Solutions::KitchenCabinet,
     .Name = [](int, int Stop) { return std::to_string(5 - Stop); }}, // from below
    {.Scene = 204,
     .Before = {{!Key("2_Card", "placed") || Key("2_SeenOB", "no")}},
     .NumberOfPictures = 4,
     .Solution = Solutions::ToolDrawer,
     .Name = FindToken,
     .Columns = 4},

    // Act 3
    {.Scene = 220,
     .Before = {{Key("3_WindupKey", "no")}, {Key("3_WindupKey", "yes"), {"INGAMETEXT_1008"}}},
     .Help = PuzzleHelp::SkipPrompt},
    {.Scene = 230, .Before = {{AnyKey({"3_SeenStamp1", "3_SeenStamp2"}, "no")}}, .NumberOfPictures = 4, .Solution = Solutions::StampBox},
    {.Scene = 232,
     .Before = {{AnyKey({"3_SeenW1", "3_SeenW2", "3_SeenW3"}, "no") || Key("3_BarnWindow", "closed")}},
     .NumberOfPictures = 8,
     .Solution = Solutions::Mailbox,
     .Name =
         [](int Place, int Position) {
             // The first four places tell a plain number, the later ones a diagonal arrow,
             // clockwise from the upper left: Position 2 reads "2" at place 3 but ↘ at place 5.
             // From place 4 on, Position must lie between 0 and 3, because the lookup is
             // unchecked.
             return Place < 4 ? std::to_string(Position) : std::vector{"↖", "↗", "↘", "↙"}[Position];
         },
     .Columns = 4},
    {.Scene = 236,
     .Before = {{Key("3_SeenStairs", "no")}},
     .NumberOfPictures = 6,
     .Solution = Solutions::Silo,
     .Name = [](int, int Position) { return std::string(Position == 1 ? "⚫" : "⚪"); },
     .Columns = 4},
    {.Scene = 249,
     .Before = {{AnyKey({"3_SeenCandle1", "3_SeenCandle2", "3_SeenCandle3"}, "no")}},
     .NumberOfPictures = 5,
     .Solution = Solutions::LoftChest,
     .Name = [](int, int Stop) { return std::to_string(3 - Stop); }}, // from below
    {.Scene = 250, .Before = {{Key("3_EC", "no")}, {Key("3_EC", "yes"), {"INGAMETEXT_986"}}}, .Help = PuzzleHelp::Solve},
    {.Scene = 251,
     .Before = {{Key("3_WVShot", "no"), {"INGAMETEXT_965"}}},
     .Help = PuzzleHelp::Solve,
     .Applies = Key("3_WV", "up") && Key("1_Scope", "combined") && Key("3_Gun", "combined")},
    {.Scene = 253, .Before = {{Key("3_SeenCal", "no")}}, .NumberOfPictures = 4, .Solution = Solutions::CompoundDoor},
    {.Scene = 271,
     .Before = {{Key("3_Power", "off"), {"INGAMETEXT_650", 3.9, "Hmm... There's no power to the console, I can't use this yet"}},
                {AnyKey({"3_SeenLP1", "3_SeenLP2", "3_SeenLP3"}, "no")}},
     .NumberOfPictures = 4,
     .Solution = Solutions::Gate},
    {.Scene = 274,
     .Before = {{Key("3_SeenCB", "no")}},
     .NumberOfPictures = 7,
     .Solution = Solutions::TowerHatch,
     .Name = [](int, int Angle) { return HatchDials::DrawHand(Angle); },
     .Columns = 3},
    {.Scene = 310,
     .Before = {{Key("3_WV", "up") || AnyKey({"3_ScalePI", "3_WV", "3_CB", "3_Goblet", "3_HS"}, "no")}},
     .NumberOfPictures = 4,
     .Solution = Solutions::Fridge,
     .Name = [](int, int Stop) { return std::to_string(Stop - 6); }}, // from the middle
    {.Scene = 311,
     .Before = {{Key("3_SeenCC", "no") || !Key("3_ChessP", "placed")}},
     .NumberOfPictures = 4,
     .Solution = Solutions::Chessboard,
     .Applies = !Key("3_ChessP", "solved"),
     .Name = [](int, int Square) { return Chessboard::Describe(Square); },
     .Columns = 1},
    {.Scene = 312,
     .Before = {{!Key("3_ChessP", "solved") || Key("3_SeenTT", "no")}},
     .NumberOfPictures = 4,
     .Solution = Solutions::GrandfatherClock,
     .Name = [](int Hand, int Angle) { return std::to_string(Angle / (Hand == 0 ? 30 : 6)); }},
    {.Scene = 313,
     .Before = {{Key("3_SeenQB1", "no")}},
     .NumberOfPictures = 3,
     .Solution = Solutions::FirstQuiltBlock,
     .bColourBlind = true,
     .Thing = [](int Told) { return QuiltBlocks::Left.GetThing(Told); }},
    {.Scene = 314,
     .Before = {{Key("3_SeenQB2", "no")}},
     .NumberOfPictures = 2,
     .Solution = Solutions::SecondQuiltBlock,
     .Thing = [](int Told) { return QuiltBlocks::Middle.GetThing(Told); }},
    {.Scene = 315,
     .Before = {{Key("3_SeenQB3", "no")}},
     .NumberOfPictures = 2,
     .Solution = Solutions::ThirdQuiltBlock,
     .bColourBlind = true,
     .Thing = [](int Told) { return QuiltBlocks::Right.GetThing(Told); }},
    {.Scene = 343, .Help = PuzzleHelp::Solve},
};
