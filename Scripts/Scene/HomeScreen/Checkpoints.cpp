#include "Scripts/Scene/HomeScreen/Checkpoints.h"

#include "Scripts/Manager/InventoryManager.h"

#include <span>

// Those that name nothing but their scene get their changes and items together with the places that lead up to them.
static const std::vector<Checkpoint> Checkpoints[] = {
    {
        {"Start with cinematic", 1, {{"Starting", true}}},
        {"Start without cinematic", 1, {{"Starting", false}}},
        {"Journal Open", 4, {{"1_Backpack", "open"}, {"1_Journal", "open"}}},
        {"At Hunter Camp",
         16,
         {{"1_SeenBadge", "yes"},
          {"1_JournalSeen", "yes"},
          {"1_JournalFirst", "yes"},
          {"1_SeenTC1", "yes"},
          {"1_SeenTC2", "yes"},
          {"1_SeenTC3", "yes"}}},
        {"Dresser Puzzle", 59},
        {"Inside Attic", 61, {{"1_CoatHanger", "yes"}, {"1_Dresser", "open"}}, {"item_coathanger"}},
        {"Butterfly puzzle",
         21,
         {{"1_AtticDoor", "open"}, {"1_SeenAttic", "yes"}, {"1_SeenBB", "yes"}, {"1_SeenSide", "yes"}, {"NumberOfItems", 0}}},
        {"Log Splitter", 23},
        {"Axe Down Tree", 38},
        {"Up Hunter Perch", 40, {{"1_Tree", 3}, {"1_RopeLadder", "yes"}}, {"item_ropeladder"}},
        {"Bear Trap + Well", 33},
        {"Safe Puzzle", 76},
        {"Night stand key", 66},
        {"Tool cabinet puzzle", 299},
        {"Sliding buried box", 27},
        {"Basement Unlocked", 27},
        {"Hunter perch puzzle", 47},
        {"Filling Teapot", 25},
        {"Boiling Teapot", 63},
        {"Teapot Thermometer", 41},
        {"Basement Box Puzzle", 74},
        {"In Perch With Scope", 45},
        {"Final Scene", 36, {{"1_RadioTowerSeen", "yes"}}},
    },
    {
        {"Start with cinematic", 84, {}, {"item_scope"}},
        {"Start without cinematic", 84},
        {"Sawmill toolbox puzzle", 138, {{"2_SeenSawmill", "yes"}, {"2_SeenFlume", "yes"}}},
        {"Cookhouse door with saw", 152},
        {"Logging truck door", 126},
        {"Inside logging truck", 128},
        {"Bunkhouse 1 with key", 205},
        {"Cookhouse with paper+pegs", 180},
        {"Outhouse puzzle", 162},
        {"Outhouse open", 160},
        {"Infoboard with dart", 155},
        {"Info board open", 156},
        {"Shack with key", 94},
        {"Cookhouse kitchen cabinet", 187},
        {"Overseer box", 176},
        {"Drill chuck at drill press", 139},
        {"Ladder at oil barrel", 117},
        {"Oil barrel with hand drill", 119},
        {"Filling up crane with diesel", 122},
        {"Crane puzzle with 3 gears", 124},
        {"Bucket, filling up at river", 88},
        {"Coal+Flint steel, steamdonkey", 112},
        {"Making cleaning solution", 110},
        {"Steamdonkey valve puzzle", 113},
        {"Steamdonkey chain anim", 114},
        {"Inside warehouse", 194},
        {"Warehouse card puzzle", 204},
        {"Warehouse ladder placement", 196},
        {"Crib board", 181},
        {"Shack Tic Tac Toe puzzle", 97},
        {"Plywood+hammer+nails, flume fix", 93},
        {"Crank, testing sluice anim", 90},
        {"Large gear in sawmill", 142},
        {"Sawmill move log anim", 141},
        {"Inside sawmill storage", 145},
        {"Bridge with 3 keys", 133},
        {"Fence open",
         131,
         {{"2_KeyExit1", "placed1"}, {"2_KeyExit2", "placed2"}, {"2_KeyExit3", "placed3"}, {"2_Fence", "unlocked"}},
         {"item_scope"}},
    },
    {
        {"Start without cinematic", 80, {}, {"item_scope"}},
        {"Pitchfork cellar",
         219,
         {{"3_SeenBarn", "yes"},
          {"3_SeenFH", "yes"},
          {"3_SeenCellar", "yes"},
          {"3_Pitchfork", "yes"},
          {"3_Rope", "yes"},
          {"3_Tire", "yes"}},
         {"item_scope", "item_tire", "item_rope", "item_pitchfork"}},
        {"Grain silo puzzle", 236},
        {"Ivy cut", 243},
        {"Farmhouse unlocked", 215},
        {"Candelebrum puzzle", 249},
        {"Mailbox puzzle", 232},
        {"Inside kitchen", 340},
        {"Calendar padlock puzzle", 253},
        {"Quilt puzzle", 313},
        {"Placing instruments", 322},
        {"Shooting weather vane", 213},
        {"Scale puzzle",
         336,
         {{"3_SeenFP", "yes"},
          {"3_Gun", "combined"},
          {"1_Scope", "combined"},
          {"3_CB", "yes"},
          {"3_Goblet", "yes"},
          {"3_HS", "yes"},
          {"3_WV", "yes"}},
         {"item_tire", "item_rope", "item_lantern", "item_gunscope", "item_cb", "item_hs", "item_goblet", "item_wv"}},
        {"Root cellar with lantern", 28},
        {"Grappling hook use", 279},
        {"Inside utility building", 286},
        {"Unlock service truck", 257},
        {"Radio hatch puzzle", 274},
        {"On top of radio tower", 276},
        {"Fuse box puzzle", 285},
        {"Main power switch", 287},
        {"Fence console puzzle", 271},
        {"Stamp puzzle", 230},
        {"Service truck hood open", 258},
        {"Charging battery", 289},
        {"Chessboard puzzle", 311},
        {"Grandfather clock", 312},
        {"Stairdoor", 324},
        {"Barn tool cabinet puzzle", 220},
        {"Getting stuff from farm truck", 226},
        {"Repairing service truck", 257},
        {"Ready to leave", 265},
        {"Scarecrow interaction", 209, {{"3_SS", "yes"}}},
        {"Mailbox interaction", 231, {{"3_MailboxText", "yes"}}},
        {"Red door interaction", 215, {{"3_DoorRed", "yes"}}},
        {"Doll interaction", 303, {{"3_Doll", "yes"}}},
    },
};

const std::vector<Checkpoint>& GetCheckpoints(int Act)
{
    return Checkpoints[Act - 1];
}

void EnterCheckpoint(InventoryManager& Store, int Act, int Index)
{
    Store.ResetMainInventory();
    Store.ResetPuzzleInventory();
    Store.SetValueInMain("Act", Act);
    Store.SetValueInMain("Starting", false);
    for (const Checkpoint& Passed : std::span(GetCheckpoints(Act)).first(Index + 1))
    {
        Store.SetValueInMain("Scene", Passed.Scene);
        for (const auto& [Key, Held] : Passed.Changes)
        {
            Store.SetValueInMain(Key, Held);
        }
        for (int Count = 0; const std::string& Item : Passed.Items)
        {
            Store.SetValueInMain("Item" + std::to_string(Count++), Item);
            Store.SetValueInMain("NumberOfItems", Count);
        }
    }
}
