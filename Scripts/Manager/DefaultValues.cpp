#include "Scripts/Manager/DefaultValues.h"

#include <numeric>
#include <sstream>
#include <vector>

namespace
{
// Keys, parted by spaces, that start with the same value.
struct Row
{
    Value Start;
    const char* Keys;
};

// Keys that are numbered, with the value of each.
struct Series
{
    std::string Prefix;
    std::vector<int> Starts;
    int FirstNumber = 0;
};
}

static const Row MainRows[] = {
    {true, "Starting HasCamera HasAlbum TooltipEnabled"},
    {false, "FinishedGame iOSReview"},
    {0, "Difficulty NumberOfItems ItemPosition NumberOfScreenshots AlbumPosition"},
    {1, "Scene Act"},
    {"no", R"(
        1_RI 1_Axe 1_BearTrap 1_CoatHanger 1_Firewood 1_HexKey 1_Key 1_KeyNS 1_LSHandle 1_Matches 1_RopeLadder 1_Scope 1_SpadeHandle
        1_Spigot 1_Teapot 1_AA 1_JournalSeen 1_JournalFirst 1_RadioTowerSeen 1_RadioTowerJustSeen 1_ScopeUsed 1_TeapotForceBoil
        1_SeenAC1 1_SeenAC2 1_SeenAC3 1_SeenAttic 1_SeenBack 1_SeenBadge 1_SeenBasement 1_SeenBB 1_SeenBP 1_SeenCabin 1_SeenCamp
        1_SeenPerch 1_SeenVFF 1_SeenSide 1_SeenTar1 1_SeenTar2 1_SeenThermoFilled 1_SeenThermo 1_SeenTC1 1_SeenTC2 1_SeenTC3 1_SeenUpper
        1_SeenWell
        2_RI 2_BakingSoda 2_Bucket 2_Coal 2_Crank 2_CribPegs 2_Cloth 2_Crowbar 2_CStriker 2_Dart 2_Chuck 2_Flint 2_Gear1 2_Gear2 2_Gear3
        2_GearLarge 2_Hammer 2_HandDrill 2_Jerrycan 2_KeyExit1 2_KeyExit2 2_KeyExit3 2_KeyShack 2_KeyOverseer 2_Nails 2_Plywood 2_Card
        2_Saw 2_Ladder 2_TracingPaper 2_Vinegar 2_CraneNoFuelLabel 2_SteamdonkeyNoPressure 2_SawmillLeverLabel 2_SeenBridge 2_SeenBH
        2_SeenCoal 2_SeenCH 2_SeenCrane 2_SeenDB 2_SeenDomino 2_SeenFlume 2_SeenKP 2_SeenON 2_SeenOB 2_SeenPadlock 2_SeenPegboard
        2_SeenPlaque 2_SeenRoadSign 2_SeenSawmill 2_SeenTruck 2_SeenTP 2_SeenTTT 2_SeenWarehouse 2_SeenWU 2_SeenWW
        3_Ammo 3_Banjo 3_CarKey 3_CB 3_EC 3_Fiddle 3_Goblet 3_Gun 3_Hook 3_Hose 3_HS 3_Jack 3_JC 3_Lantern 3_Lyre 3_Kerosene 3_KeyFH
        3_KeyKitchen 3_KeySD 3_Pitchfork 3_Rope 3_Tire 3_ScalePI 3_Screwdriver 3_Scythe 3_TireIron 3_WC 3_WindupKey 3_Wheel 3_WVShot
        3_BatteryFC 3_Doll 3_DoorRed 3_Ivy 3_LP 3_MailboxText 3_MailNote 3_Marked 3_SS 3_TriedCar 3_SeenBarn 3_SeenBarnUp 3_SeenBattery
        3_SeenCal 3_SeenCandle1 3_SeenCandle2 3_SeenCandle3 3_SeenCC 3_SeenCB 3_SeenCellar 3_SeenCellarDown 3_SeenConsole
        3_SeenEnclosure 3_SeenES 3_SeenFP 3_SeenFH 3_SeenFHInside 3_SeenGas 3_SeenGS 3_SeenGC 3_SeenLP1 3_SeenLP2 3_SeenLP3 3_SeenNote
        3_SeenQB1 3_SeenQB2 3_SeenQB3 3_SeenRadio 3_SeenRadioPlatform 3_SeenRP 3_SeenRoad 3_SeenSS 3_SeenStamp1 3_SeenStamp2
        3_SeenStairs 3_SeenTT 3_SeenWheel 3_SeenW1 3_SeenW2 3_SeenW3)"},
    {"closed", R"(
        1_AtticDoor 1_Backpack 1_BuriedBox 1_Dresser 1_PerchBox 1_Safe 1_StorageDoor 1_ScopeBox 1_StoveDoor 1_TargetPaper 1_TC
        2_CHB 2_CribBoard 2_CraneHatch 2_CraneFuelTank 2_OilBarrelHatch 2_Fence 2_FlintBox 2_InfoBoard 2_KeyCabinet 2_KitchenCabinet
        2_OverseerBox 2_Outhouse 2_SluiceGate 2_SteamdonkeyHatch 2_ToolBox 2_ToolCabinet 2_ToolDrawer 2_SawmillDoor 2_ToyBox
        2_TruckVisor1 2_TruckVisor2 2_WarehouseDoor
        3_GunCase 3_AmmoBox 3_BDoor 3_BarnBox 3_BarnChest 3_BarnCabinet 3_BarnWindow 3_Cellar 3_EBox 3_ESHatch 3_ESKeyRack 3_Fence
        3_Fridge 3_Gate 3_GC 3_GS 3_KitchenDoor 3_Hutch 3_Mailbox 3_RadioHatch 3_Scarecrow 3_StairDoor 3_STGB 3_TC)"},
    {"locked", R"(
        1_BasementDoor 1_NS 1_TCHatch
        2_CHD 2_OverseerDoor 2_ShackDoor 2_Truck
        3_Battery 3_ESDoor 3_FH 3_QB1 3_QB2 3_QB3 3_RadioBox 3_STWheel 3_ST)"},
    {"normal", "1_Bed 1_Hole 1_Rug 2_OilBarrel 2_WarehouseChain"},
    {"off", "1_StoveFire 2_SteamdonkeyFire 2_Steamdonkey 3_Power"},
    {"on", "3_FTCap 3_STGas"},
    {"down", "1_SpadeHead"},
    {"in", "1_Journal"},
    {"none", "1_TargetFirstScene"},
    {"attached", "2_DrillBit"},
    {"raised", "2_Hook"},
    {"broken", "2_Flume"},
    {"dirty", "2_SteamdonkeyPlaque"},
    {"box", "3_ChessP"},
    {"up", "3_WV"},
    {"under", "3_StampBox"},
    {"0", "1_LogSplitter 2_Log 3_STHood"}, // these stages are texts, the next ones are numbers
    {0, "1_FirewoodTaken 1_Tree 2_LogGearFrame"},
    {2, "2_SatchelDebris"},
    {107, "2_Scene115CameFrom"},
    {-1, "1_TeapotUTime 3_BatteryUTime"}, // Unix seconds; -1 for none
    {0.0, "3_Scale"},
};

static const Row PuzzleRows[] = {
    {"no", "s29_hassaved"},
    {"normal", "s29_difficulty"},
    {0.0, "s59_angle"},
    {"0.5_0.5", "s184_paper"},
    {Vector2{0.28411, 0.51134}, "s220_tokenpos"},
    {14, "s220_tokenedge"},
    {11, "s220_tokenintersection"},
    {0, "s271_ticker"},
};

static std::vector<int> Same(std::size_t Count, int Start)
{
    return std::vector<int>(Count, Start);
}

static std::vector<int> Ascending(std::size_t Count)
{
    std::vector<int> Numbers(Count);
    std::iota(Numbers.begin(), Numbers.end(), 0);
    return Numbers;
}

static const Series PuzzleSeries[] = {
    {"s5_", {3, 8, 6, 4}},
    {"s21_", {8, 9, 4, 6, 6, 7, 8, 8, 1}},
    {"s29_", Ascending(12)},
    {"s47_d", {4, 1, 3, 9}},
    {"s47_r", {2, 0, 2, 1}},
    {"s59_", {8, 7, 5, 6, 9}},
    {"s74_", {4, 3, 5, 5, 9}},
    {"s76_", Same(29, 0)},
    {"s97_", {0, 1, 0, 1, 1, 0, 1, 0, 0, 1, 0, 0, 1, 1, 0, 0}},
    {"s113_dial", {5, 5, 5}},
    {"s124_gear", {2, 10, 5, 8, 24, 27}, 1},
    {"s127_dial", {5, 4, 1, 8, 9, 3}},
    {"s138_piece", {31, 0, 1, 2, 5, 10, 12, 14, 24, 29, 35, 38, 34, 43, 48, 52, 47}},
    {"s162_dial", {9, 8, 4, 0}},
    {"s175_", Same(16, 0)},
    {"s176_", Same(15, 0), 1},
    {"s182_piece", {1, 2, 3, 11, 12, 13, 6, 7, 8}},
    {"s188_", {1, 4, 2, 1, 5}},
    {"s204_token", {11, 4, 5, 10, 0, 2, 3, 8, 1, 7, 6, 9}},
    {"s220_g", {270, 90, 270, 90, 270, 0, 0, 0, 90, 270, 90, 180, 90, 0, 90, 180, 270, 180, 225, 270, 270, 90, 90, 270, 0, 90, 270, 270}},
    {"s230_", {4, 6, 1, 11}},
    {"s232_d", {7, 9, 2, 3}},
    {"s232_r", {0, 1, 3, 2}},
    {"s236_", {0, 1, 1, 0, 1, 1, 0, 0, 0, 0, 1, 0, 0, 0, 1, 0, 1, 1, 0, 1}},
    {"s249_", {0, 2, 3, 2, 2, 1, 0}},
    {"s250_", {61, 0, 40, 48, 50, 26, 13, 65, 9, 11}},
    {"s253_", {5, 8, 2, 0, 4, 6}},
    {"s271_", Same(9, -1)},
    {"s274_", {0, 90, 135, 90, 0, 0}},
    {"s310_", {5, 1, 11}},
    {"s311_", {27, 37, 44}},
    {"s312_", {120, 222, 72}},
    {"s313_", {1, 3, 2, 3, 0, 1}},
    {"s314_", {3, 1, 2, 3, 0, 0}},
    {"s315_", {1, 2, 0, 1, 2, 1, 3}},
    {"s343_", {10, 23, 8, 22, 0, 9, 7, 17, 16, 11, 6, 14, 18, 5, 20, 24, 21, 4, 1, 13, 12, 19, 15, 3, 2}},
};

template <std::size_t Count>
static Dictionary FromRows(const Row (&Rows)[Count])
{
    Dictionary Values;
    for (const Row& Group : Rows)
    {
        std::istringstream Keys(Group.Keys);
        for (std::string Key; Keys >> Key;)
        {
            Values[Key] = Group.Start;
        }
    }
    return Values;
}

const Dictionary& GetMainDefaults()
{
    static const Dictionary Defaults = [] {
        Dictionary Values = FromRows(MainRows);
        for (int Slot = 0; Slot < 24; ++Slot)
        {
            Values["Item" + std::to_string(Slot)] = nullptr;
            Values["S" + std::to_string(Slot) + "Data"] = nullptr;
            Values["S" + std::to_string(Slot) + "Hash"] = nullptr;
        }
        return Values;
    }();
    return Defaults;
}

const Dictionary& GetPuzzleDefaults()
{
    static const Dictionary Defaults = [] {
        Dictionary Values = FromRows(PuzzleRows);
        for (const Series& Numbered : PuzzleSeries)
        {
            int Number = Numbered.FirstNumber;
            for (const int Start : Numbered.Starts)
            {
                Values[Numbered.Prefix + std::to_string(Number++)] = Start;
            }
        }
        return Values;
    }();
    return Defaults;
}

const Dictionary& GetConfigDefaults()
{
    static const Dictionary Defaults = {
        {"Language", "English"},                                  // or the language of the player's system
        {"Fullscreen", true},      {"ScreenResolution", nullptr}, // a pair of integers once the window had a size
        {"Brightness", 0.0},       {"ColorBlindMode", false},
        {"Subtitles", true},       {"Bloom", nullptr}, // a boolean once the home screen was open
        {"HasGivenReview", false}, {"NumberOfPlaythroughs", 0},
        {"SoundVolume", 0.5},      {"MusicVolume", 0.5},
    };
    return Defaults;
}
