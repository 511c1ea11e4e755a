/*
 * Holds a table of points in three acts at which play can be entered, and writes the state of a
 * chosen one into the store. EnterCheckpoint resets the store, sets act and scene, replays the
 * changes of the act's entries up to and including the chosen one, and saves the items last.
 * Changes therefore add up from entry to entry, while items are listed in full at each. GetWords
 * splits both kinds of text into words, and MakeChange gives each value the type that the store
 * already holds for its key.
 */
#include "Scripts/Scene/HomeScreen/Checkpoints.h"

#include "Scripts/Manager/InventoryManager.h"
#include "Scripts/Scene/InGameUI/ItemList.h"

#include <iterator>
#include <span>
#include <sstream>
#include <utility>

// One list for each act. An entry holds a name, a scene, the items carried there and the changes
// since the entry before, so moving or removing one alters the state at the later ones of its act.
// Items do not add up, and one that is gone is simply absent: "Axe Down Tree" lists axe, "Up
// Hunter Perch" after it only ropeladder. A key may come again, and the later value wins: 1_Teapot
// goes from yes through yes_filled and yes_boiled to placed3.
static const std::vector<Checkpoint> Checkpoints[] = {
    {
        {"Start with cinematic", 1, "", ""},
        {"Start without cinematic", 1, "", ""},
        {"Journal Open", 4, "", "1_Backpack=open 1_Journal=open"},
        {"At Hunter Camp", 16, "", "1_JournalFirst 1_JournalSeen 1_SeenBadge 1_SeenTC1 1_SeenTC2 1_SeenTC3"},
        {"Dresser Puzzle", 59, "", "1_SeenCabin 1_SeenCamp"},
        {"Inside Attic", 61, "coathanger", "1_CoatHanger 1_Dresser=open"},
        {"Butterfly puzzle", 21, "", "1_AtticDoor=open 1_SeenAttic 1_SeenBB 1_SeenSide"},
        {"Log Splitter", 23, "lshandle axelog", "1_Axe 1_LSHandle 1_SeenAC1 1_SeenAC2 1_StorageDoor=open"},
        {"Axe Down Tree", 38, "axe", "1_Axe=yes_final 1_LSHandle=placed 1_LogSplitter=5 1_SeenUpper"},
        {"Up Hunter Perch", 40, "ropeladder", "1_Tree=3 1_RopeLadder"},
        {"Bear Trap + Well", 33, "beartrap",
         "1_BearTrap 1_RopeLadder=placed 1_SeenPerch 1_SeenTar2 1_SeenVFF 1_SeenWell 1_TargetFirstScene=2 1_TargetPaper=open"},
        {"Safe Puzzle", 76, "spadehead", "1_BearTrap=placed 1_SeenBack 1_SeenTar1 1_SpadeHead"},
        {"Night stand key", 66, "spadehead keyns", "1_KeyNS 1_Safe=open 1_SeenBP"},
        {"Tool cabinet puzzle", 299, "spadehead hexkey", "1_HexKey 1_NS=open"},
        {"Sliding buried box", 27, "spade", "1_SpadeHandle=combined 1_SpadeHead=combined 1_TC=open 1_TCHatch=open"},
        {"Basement Unlocked", 27, "basementkey", "1_BuriedBox=open 1_Hole=dug 1_Key"},
        {"Hunter perch puzzle", 47, "", "1_BasementDoor=open 1_Rug=moved 1_SeenAC3 1_SeenBasement"},
        {"Filling Teapot", 25, "spigot teapot", "1_PerchBox=open 1_Spigot 1_Teapot"},
        {"Boiling Teapot", 63, "teapotfilled firewood matches",
         "1_Firewood 1_FirewoodTaken=3 1_Matches 1_Spigot=placed 1_Teapot=yes_filled"},
        {"Teapot Thermometer", 41, "teapotboiled", "1_Firewood=placed 1_SeenThermo 1_StoveFire=on 1_Teapot=yes_boiled"},
        {"Basement Box Puzzle", 74, "", "1_SeenThermoFilled 1_Teapot=placed3"},
        {"In Perch With Scope", 45, "scope", "1_Scope 1_ScopeBox=open 1_ScopeUsed"},
        {"Final Scene", 36, "scope", "1_RadioTowerSeen"},
    },
    {
        {"Start with cinematic", 84, "scope", ""},
        {"Start without cinematic", 84, "scope", ""},
        {"Sawmill toolbox puzzle", 138, "scope", "2_SeenSawmill 2_SeenFlume"},
        {"Cookhouse door with saw", 152, "scope saw", "2_Saw 2_SeenBH 2_SeenCH 2_ToolBox=open"},
        {"Logging truck door", 126, "scope dart card rag bakingsoda",
         "2_BakingSoda 2_CHB=open 2_CHD=open 2_Card 2_Cloth 2_Dart 2_SeenKP 2_SeenTruck"},
        {"Inside logging truck", 128, "scope dart card rag bakingsoda", "2_Truck=unlocked"},
        {"Bunkhouse 1 with key", 205, "scope dart card rag bakingsoda keyoffice", "2_KeyOverseer 2_SeenTP 2_TruckVisor2=open"},
        {"Cookhouse with paper+pegs", 180, "scope dart card rag bakingsoda pegs tp keybridge1",
         "2_CribPegs 2_KeyCabinet=open 2_KeyExit1 2_OverseerDoor=unlocked 2_SeenDomino 2_SeenOB 2_ToyBox=open 2_TracingPaper"},
        {"Outhouse puzzle", 162, "scope dart card rag bakingsoda pegs keybridge1", "2_TracingPaper=placed"},
        {"Outhouse open", 160, "scope dart card rag bakingsoda pegs keybridge1", "2_Outhouse=open"},
        {"Infoboard with dart", 155, "scope dart card rag bakingsoda pegs keybridge1 ladder", "2_Ladder 2_SeenON"},
        {"Info board open", 156, "scope card rag bakingsoda pegs keybridge1 ladder", "2_Dart=placed 2_InfoBoard=open"},
        {"Shack with key", 94, "scope card rag bakingsoda pegs keybridge1 ladder keyshack", "2_KeyShack"},
        {"Cookhouse kitchen cabinet", 187, "scope card rag bakingsoda pegs keybridge1 ladder jerrycan handdrill",
         "2_HandDrill 2_Jerrycan 2_ShackDoor=open"},
        {"Overseer box", 176, "scope card rag bakingsoda pegs keybridge1 ladder jerrycan handdrill gearcrane1 vinegar",
         "2_Gear1 2_KitchenCabinet=open 2_Vinegar"},
        {"Drill chuck at drill press", 139, "scope card rag bakingsoda pegs keybridge1 ladder jerrycan handdrill gearcrane1 vinegar chuck",
         "2_Chuck 2_OverseerBox=open"},
        {"Ladder at oil barrel", 117, "scope card rag bakingsoda pegs keybridge1 jerrycan gearcrane1 vinegar handdrill2 crowbar",
         "2_Crowbar 2_DrillBit 2_HandDrill=combined 2_Ladder=placed1 2_SeenDB"},
        {"Oil barrel with hand drill", 119, "scope card rag bakingsoda pegs keybridge1 jerrycan gearcrane1 vinegar handdrill2 crowbar",
         "2_OilBarrelHatch=open"},
        {"Filling up crane with diesel", 122, "scope card rag bakingsoda pegs keybridge1 gearcrane1 vinegar crowbar jerrycanfilled",
         "2_Jerrycan=filled 2_OilBarrel=punctured 2_SeenCrane"},
        {"Crane puzzle with 3 gears", 124,
         "scope card rag bakingsoda pegs keybridge1 gearcrane1 vinegar crowbar jerrycanfilled gearcrane2 gearcrane3",
         "2_CraneFuelTank=filled 2_CraneHatch=open 2_Gear2 2_Gear3"},
        {"Bucket, filling up at river", 88, "scope card rag bakingsoda pegs keybridge1 vinegar crowbar jerrycanfilled bucket1",
         "2_Bucket 2_Gear1=placed 2_Gear2=placed 2_Gear3=placed 2_Hook=placed 2_SeenWW 2_SteamdonkeyHatch=open 2_WarehouseChain=1"},
        {"Coal+Flint steel, steamdonkey", 112,
         "scope card rag bakingsoda pegs keybridge1 vinegar jerrycanfilled bucket2 flint striker coal",
         "2_Bucket=filled 2_CStriker 2_Coal 2_Flint 2_FlintBox=open 2_SatchelDebris=0 2_SeenCoal"},
        {"Making cleaning solution", 110, "scope card rag bakingsoda pegs keybridge1 vinegar bucket2",
         "2_CStriker=combined 2_Coal=diesel 2_Flint=combined 2_SteamdonkeyFire=on"},
        {"Steamdonkey valve puzzle", 113, "scope card pegs keybridge1",
         "2_BakingSoda=combined 2_Bucket=combined 2_SeenPlaque 2_SteamdonkeyPlaque=clean 2_Vinegar=combined"},
        {"Steamdonkey chain anim", 114, "scope card pegs keybridge1", "2_Steamdonkey=on"},
        {"Inside warehouse", 194, "scope card pegs keybridge1", "2_WarehouseChain=broken 2_WarehouseDoor=open"},
        {"Warehouse card puzzle", 204, "scope pegs keybridge1 plywood ladder", "2_Card=placed 2_Ladder 2_Plywood 2_SeenWarehouse"},
        {"Warehouse ladder placement", 196, "scope pegs keybridge1 plywood ladder crank", "2_Crank 2_ToolDrawer=open"},
        {"Crib board", 181, "scope pegs keybridge1 plywood crank nails gearsawmill",
         "2_GearLarge 2_Ladder=placed2 2_Nails 2_SeenBridge 2_SeenPadlock 2_SeenPegboard 2_SeenRoadSign 2_SeenTTT 2_SeenWU"},
        {"Shack Tic Tac Toe puzzle", 97, "scope keybridge1 plywood crank nails gearsawmill keybridge2",
         "2_CribBoard=open 2_CribPegs=placed2 2_KeyExit2"},
        {"Plywood+hammer+nails, flume fix", 93, "scope keybridge1 plywood crank nails gearsawmill keybridge2 hammer",
         "2_Hammer 2_ToolCabinet=open"},
        {"Crank, testing sluice anim", 90, "scope keybridge1 crank gearsawmill keybridge2", "2_Flume=fixed"},
        {"Large gear in sawmill", 142, "scope keybridge1 gearsawmill keybridge2", "2_Crank=placed 2_SluiceGate=open"},
        {"Sawmill move log anim", 141, "scope keybridge1 keybridge2", "2_GearLarge=placed"},
        {"Inside sawmill storage", 145, "scope keybridge1 keybridge2", "2_Log=3 2_LogGearFrame=144 2_SawmillDoor=open"},
        {"Bridge with 3 keys", 133, "scope keybridge1 keybridge2 keybridge3", "2_KeyExit3"},
        {"Fence open", 131, "scope", "2_KeyExit1=placed1 2_KeyExit2=placed2 2_KeyExit3=placed3 2_Fence=unlocked"},
    },
    {
        {"Start without cinematic", 80, "scope", ""},
        {"Pitchfork cellar", 219, "scope tire rope pitchfork", "3_SeenBarn 3_SeenFH 3_SeenCellar 3_Pitchfork 3_Rope 3_Tire"},
        {"Grain silo puzzle", 236, "scope tire rope banjo",
         "3_Banjo 3_Cellar=open 3_Fence=open 3_Scarecrow=open 3_SeenGS 3_SeenQB1 3_SeenStairs"},
        {"Ivy cut", 243, "scope tire rope banjo scythe", "3_GS=open 3_Scythe"},
        {"Farmhouse unlocked", 215, "scope tire rope banjo keyfh fiddle",
         "3_BarnBox=open 3_BarnWindow=open 3_Fiddle 3_Ivy 3_KeyFH 3_SeenBarnUp 3_SeenW1"},
        {"Candelebrum puzzle", 249, "scope tire rope banjo fiddle hs cb",
         "3_CB 3_FH=unlocked 3_HS 3_SeenCandle1 3_SeenCandle2 3_SeenCandle3 3_SeenFHInside 3_SeenQB2 3_SeenW2 3_SeenW3"},
        {"Mailbox puzzle", 232, "scope tire rope banjo fiddle hs cb lantern", "3_BarnChest=open 3_Lantern"},
        {"Inside kitchen", 340, "scope tire rope banjo fiddle hs cb lantern keykitchen",
         "3_KeyKitchen 3_MailNote=moved 3_Mailbox=open 3_SeenNote 3_SeenStamp1"},
        {"Calendar padlock puzzle", 253, "scope tire rope banjo fiddle hs cb lantern goblet",
         "3_Goblet 3_Hutch=open 3_KitchenDoor=open 3_SeenCal 3_SeenQB3 3_SeenRP 3_SeenRadio"},
        {"Quilt puzzle", 313, "scope tire rope banjo fiddle hs cb lantern goblet bullets",
         "3_Ammo 3_AmmoBox=open 3_BDoor=open 3_SeenEnclosure 3_SeenLP3"},
        {"Placing instruments", 322, "scope tire rope banjo fiddle hs cb lantern goblet bullets lyre",
         "3_ChessP=placed 3_Lyre 3_QB1=solved 3_QB2=solved 3_QB3=solved"},
        {"Shooting weather vane", 213, "scope tire rope hs cb lantern goblet bullets gun",
         "3_Banjo=placed 3_Fiddle=placed 3_Gun 3_GunCase=open 3_Lyre=placed"},
        {"Scale puzzle", 336, "tire rope lantern gunscope cb hs goblet wv",
         "3_SeenFP 3_Gun=combined 1_Scope=combined 3_CB 3_Goblet 3_HS 3_WV"},
        {"Root cellar with lantern", 28, "tire rope lantern gunscope kerosene",
         "3_CB=r 3_Fridge=open 3_Goblet=r 3_HS=r 3_Kerosene 3_Scale=-1 3_ScalePI 3_WV=l 3_WVShot"},
        {"Grappling hook use", 279, "tire rope gunscope lantern hook2",
         "3_Hook 3_LP 3_Lantern=combined 3_SeenCC 3_SeenCellarDown 3_SeenLP2 3_SeenRadioPlatform"},
        {"Inside utility building", 286, "tire gunscope lantern lugwrench",
         "3_ESHatch=open 3_Hook=placed 3_Rope=combined 3_SeenES 3_TireIron"},
        {"Unlock service truck", 257, "tire gunscope lantern lugwrench carkey",
         "3_CarKey 3_ESDoor=unlocked 3_ESKeyRack=open 3_SeenCB 3_SeenStamp2 3_SeenTT"},
        {"Radio hatch puzzle", 274, "tire gunscope lantern carkey screwdriver",
         "3_Battery=no 3_ST=unlocked 3_STGB=open 3_STHood=2 3_STWheel=unlocked 3_Screwdriver 3_SeenLP1 3_SeenWheel 3_Wheel=unlocked"},
        {"On top of radio tower", 276, "tire gunscope lantern carkey screwdriver", "3_RadioHatch=open"},
        {"Fuse box puzzle", 285, "tire gunscope lantern carkey ec", "3_EC 3_RadioBox=open 3_SeenRoad 3_SeenSS"},
        {"Main power switch", 287, "tire gunscope lantern carkey", "3_EBox=on 3_EC=placed"},
        {"Fence console puzzle", 271, "tire gunscope lantern carkey", "3_Power=on 3_SeenConsole"},
        {"Stamp puzzle", 230, "tire gunscope lantern carkey", "3_Gate=open 3_StampBox=closed"},
        {"Service truck hood open", 258, "tire gunscope lantern carkey jc", "3_JC 3_StampBox=open"},
        {"Charging battery", 289, "tire gunscope lantern carkey jc battery", "3_Battery 3_SeenBattery"},
        {"Chessboard puzzle", 311, "tire gunscope lantern carkey", "3_Battery=placed1 3_BatteryFC 3_JC=placed"},
        {"Grandfather clock", 312, "tire gunscope lantern carkey", "3_ChessP=solved 3_SeenGC"},
        {"Stairdoor", 324, "tire gunscope lantern carkey keysd", "3_GC=open 3_KeySD"},
        {"Barn tool cabinet puzzle", 220, "tire gunscope lantern carkey wc windupkey", "3_StairDoor=open 3_WC 3_WindupKey"},
        {"Getting stuff from farm truck", 226, "tire gunscope lantern carkey wc jack hose", "3_Hose 3_Jack 3_TC=open 3_WindupKey=placed"},
        {"Repairing service truck", 257, "gunscope lantern carkey wheelfix jack wcfilled battery",
         "3_Battery=charged 3_FTCap=off 3_Hose=placed 3_Tire=combined 3_WC=filled 3_Wheel=combined"},
        {"Ready to leave", 265, "gunscope lantern carkey",
         "3_Battery=placed2 3_Jack=placed2 3_STGas=filled 3_STWheel=off 3_SeenGas 3_Wheel=placed 3_STHood=0"},
        {"Scarecrow interaction", 209, "gunscope lantern carkey", "3_SS"},
        {"Mailbox interaction", 231, "gunscope lantern carkey", "3_MailboxText"},
        {"Red door interaction", 215, "gunscope lantern carkey", "3_DoorRed"},
        {"Doll interaction", 303, "gunscope lantern carkey", "3_Doll"},
    },
};

// Act runs from 1 to 3 and is not checked here. The lists are static, so the reference outlives
// the call; EnterCheckpoint relies on that when it keeps a reference and a span into them.
const std::vector<Checkpoint>& GetCheckpoints(int Act)
{
    // Acts count from 1 and the array from 0: act 3 is element 2.
    return Checkpoints[Act - 1];
}

// Splits at white space of any length, so no word is empty, and a text without words gives an
// empty list, on which the callers' loops do nothing. Names of items and values of changes
// therefore cannot contain a space.
static std::vector<std::string> GetWords(const std::string& Text)
{
    std::istringstream Source(Text);
    // The empty braces make a default iterator, which stands for the end of the stream.
    // "1_Axe=yes_final 1_LSHandle=placed" gives two words, with the equals signs still in them.
    return {std::istream_iterator<std::string>(Source), {}};
}

// "1_Tree=3", or a key alone, which becomes "yes".
static void MakeChange(InventoryManager& Store, const std::string& Change)
{
    // Without an equals sign this is npos. The key is then the whole text, since substr stops at
    // its end, and the value has to be chosen separately.
    const std::size_t KeyLength = Change.find('=');
    const std::string Key = Change.substr(0, KeyLength);
    // In "1_Tree=3" the sign is at 6, so the key is the six characters before it and the value
    // starts at 7.
    const std::string Held = KeyLength == std::string::npos ? "yes" : Change.substr(KeyLength + 1);
    // The table carries no types, so the present value is read for its type alone, before it is
    // replaced.
    const Value Former = Store.GetValueFromMain(Key);
    // Text stays text, a double is parsed as one, and anything else becomes an int, so "3" is
    // stored as "3", 3.0 or 3. Both parsers throw on words such as yes or placed, so a key that
    // stands alone or has a word for its value must already hold text. Each branch is wrapped in
    // Value because a conditional needs one common type, which a string and a number do not have.
    Store.SetValueInMain(Key, Former.Holds<std::string>() ? Value(Held)
                              : Former.Holds<double>()    ? Value(std::stod(Held))
                                                          : Value(std::stoi(Held)));
}

// Index counts from 0 within the act's list and has to lie inside it. Earlier acts are not
// replayed: on entering act 3, the keys of acts 1 and 2 stay as the reset left them, except where
// act 3's own list names one, as it does 1_Scope.
void EnterCheckpoint(InventoryManager& Store, int Act, int Index)
{
    // Supplies the scene and the items. The changes come from this entry and all those before it.
    const Checkpoint& Entered = GetCheckpoints(Act)[Index];
    // The resets come before any write. The replay touches only the keys it names, so other keys
    // would keep their values from the game in progress, and MakeChange takes its types from what
    // the reset leaves in the store.
    Store.ResetMainInventory();
    Store.ResetPuzzleInventory();
    // The keys in the table all begin with the number of an act, so the replay below cannot
    // overwrite Act, Scene or Starting.
    Store.SetValueInMain("Act", Act);
    Store.SetValueInMain("Scene", Entered.Scene);
    // True for the first entry of act 1 alone. The second entry opens scene 1 as well, and this
    // flag tells the two apart.
    Store.SetValueInMain("Starting", Act == 1 && Index == 0);
    // The chosen entry's own changes count too, hence the added 1. Index 9 of act 1, "Up Hunter
    // Perch", replays the ten entries from 0 to 9. It ends with 1_Tree at 3 and 1_Axe at
    // yes_final, which entry 8 wrote over the yes from entry 7.
    for (const Checkpoint& Passed : std::span(GetCheckpoints(Act)).first(Index + 1))
    {
        for (const std::string& Change : GetWords(Passed.Changes))
        {
            // Goes through the store each time, so a repeated key is converted by the type that
            // its last change left, and that type stays the same.
            MakeChange(Store, Change);
        }
    }
    std::vector<std::string> Items;
    // Only the chosen entry is read here, since its list is already complete. Index 7 of act 1,
    // "Log Splitter", gives item_lshandle and item_axelog, in the table's order.
    for (const std::string& Item : GetWords(Entered.Items))
    {
        // The prefix is added here, so names in the table must go without it.
        Items.push_back("item_" + Item);
    }
    // Runs even when the entry lists no items, and then passes an empty list. Items is moved from
    // and must not be used after this.
    SaveItems(Store, ItemList(std::move(Items), 0));
}
