/*
 * Leads through the second act, from the river to the open bridge, by the first entry that holds.
 * After the condition come the text key, the seconds and, for some, an English wording that is
 * shown in place of the key. Keys such as INGAMETEXT_211 recur with different wordings, so a key
 * alone doesn't tell which remark is meant. The include is needed for more than the types: a const
 * at namespace scope stays private to its file unless declared extern before, and HintUI has to
 * reach this list from another file.
 */
#include "Scripts/Scene/InGameUI/Hints/Hints.h"

// Some objects change state more than once, so their entries need a second condition. The ladder
// counts for the barrel only while 2_OilBarrel is normal; without that test the remark would
// return as soon as 2_Ladder left placed1, which later entries deal with. The 2_Chuck entry has a
// key where others have English: as it isn't empty, INGAMETEXT_873 goes to the label as the text
// and INGAMETEXT_206 as the key. For bucket, vinegar and baking soda, one that isn't combined is
// enough to hold the player at that step.
const std::vector<Hint> Act2Hints = {
    // Along the river and the flume to the sawmill
    {Key("2_SeenFlume", "no"), {"INGAMETEXT_122"}},
    {Key("2_SeenSawmill", "no"), {"INGAMETEXT_211", 3.8, "Where does the wooden flume lead?"}},
    {Key("2_ToolBox", "closed"), {"INGAMETEXT_865", 4.0}},
    {Key("2_Saw", "no"), {"INGAMETEXT_866", 4.0}},

    // The cookhouse
    {Key("2_SeenCH", "no"), {"INGAMETEXT_211", 3.6, "There are bunkhouses past the fork in the path. What is at the end of them?"}},
    {Key("2_CHD", "locked", "unlocked"), {"INGAMETEXT_867", 4.0}},
    {AnyKey({"2_Dart", "2_Card", "2_BakingSoda", "2_Cloth"}, "no"), {"INGAMETEXT_868"}},

    // The logging truck and the overseer's office
    {Key("2_SeenTruck", "no"), {"INGAMETEXT_869", 3.6}},
    {Key("2_Truck", "locked"), {"INGAMETEXT_870", 4.2}},
    {Key("2_KeyOverseer", "no"), {"INGAMETEXT_871", 4.2}},
    {Key("2_SeenBH", "no"), {"INGAMETEXT_211", 3.6, "I should explore the bunkhouses from the inside"}},
    {Key("2_OverseerDoor", "locked"), {"INGAMETEXT_872", 4.2}},
    {AnyKey({"2_TracingPaper", "2_KeyExit1"}, "no"), {"INGAMETEXT_873", 4.2}},
    {!Key("2_TracingPaper", "placed"), {"INGAMETEXT_874", 4.0}},
    {Key("2_Outhouse", "closed"), {"INGAMETEXT_875", 4.0}},
    {Key("2_Ladder", "no"), {"INGAMETEXT_876", 4.0}},

    // The information board, the old shack and the kitchen
    {Key("2_InfoBoard", "closed"), {"INGAMETEXT_877", 4.0}},
    {Key("2_KeyShack", "no"), {"INGAMETEXT_878", 4.0}},
    {Key("2_ShackDoor", "locked", "unlocked"), {"INGAMETEXT_824", 4.0}},
    {AnyKey({"2_HandDrill", "2_Crowbar"}, "no"), {"INGAMETEXT_822", 4.0}},
    {Key("2_Jerrycan", "no"), {"INGAMETEXT_879", 4.0}},
    {Key("2_SeenKP", "no"), {"INGAMETEXT_5", 4.0, "The cabinet in the kitchen of the cookhouse deserves a closer look"}},
    {Key("2_KitchenCabinet", "closed"), {"INGAMETEXT_880", 4.5}},
    {AnyKey({"2_Gear1", "2_Vinegar"}, "no"), {"INGAMETEXT_5", 3.8, "I have missed something in the kitchen cabinet"}},

    // The drill, and the diesel in the red barrel
    {Key("2_SeenON", "no"), {"INGAMETEXT_876", 4.0}},
    {Key("2_OverseerBox", "closed"), {"INGAMETEXT_881", 4.0}},
    {Key("2_Chuck", "no"), {"INGAMETEXT_206", 4.2, "INGAMETEXT_873"}},
    {Key("2_DrillBit", "attached", "no"), {"INGAMETEXT_882", 4.2}},
    {!Key("2_HandDrill", "combined"), {"INGAMETEXT_652", 4.2, "The drill bit fits the hand drill from the shack. I can combine them"}},
    {Key("2_SeenDB", "no"), {"INGAMETEXT_211", 4.0, "The large red barrel at the far end of the logging camp deserves a closer look"}},
    {Key("2_OilBarrel", "normal") && !Key("2_Ladder", "placed1"), {"INGAMETEXT_883", 4.0}},
    {Key("2_OilBarrel", "normal") && Key("2_OilBarrelHatch", "closed"),
     {"INGAMETEXT_374", 4.0, "What is on the platform of the large red barrel? I should look"}},
    {Key("2_OilBarrel", "normal"), {"INGAMETEXT_884", 4.0}},
    {Key("2_Jerrycan", "yes"), {"INGAMETEXT_885", 4.0}},

    // The crane and its hook
    {Key("2_SeenCrane", "no"), {"INGAMETEXT_211", 4.0, "The crane in the yard deserves a closer look"}},
    {!Key("2_CraneFuelTank", "filled"), {"INGAMETEXT_886", 4.0}},
    {Key("2_Gear2", "no"), {"INGAMETEXT_374", 4.0, "I have missed something on the way up to the platform of the large red barrel"}},
    {Key("2_Gear3", "no"), {"INGAMETEXT_887", 4.0}},
    {Key("2_Hook", "raised"), {"INGAMETEXT_888", 4.0}},
    {Key("2_Hook", "no"), {"INGAMETEXT_889", 4.0}},
    {!Key("2_Hook", "placed"), {"INGAMETEXT_890", 4.0}},

    // The steam winch, and the plaque that tells how to run it
    {Key("2_Flint", "no"), {"INGAMETEXT_891", 4.0, "I have missed something inside bunkhouse 1"}},
    {Key("2_CStriker", "no"), {"INGAMETEXT_1288", 4.0}},
    {!Key("2_Flint", "combined"), {"INGAMETEXT_652", 4.0, "Flint and steel belong together. I can combine them"}},
    {Key("2_SeenCoal", "no"), {"INGAMETEXT_892", 4.0}},
    {Key("2_Coal", "no", "unlocked"), {"INGAMETEXT_893", 4.0}},
    {Key("2_Coal", "yes"), {"INGAMETEXT_894", 4.0}},
    {Key("2_SteamdonkeyFire", "off"), {"INGAMETEXT_895", 4.0}},
    {Key("2_SeenWW", "no"), {"INGAMETEXT_896", 4.0}},
    {Key("2_Bucket", "no"), {"INGAMETEXT_897", 4.0}},
    {Key("2_Bucket", "yes"), {"INGAMETEXT_899", 4.0}},
    {!Key("2_Bucket", "combined") || !Key("2_Vinegar", "combined") || !Key("2_BakingSoda", "combined"), {"INGAMETEXT_900", 4.0}},
    {Key("2_SteamdonkeyPlaque", "dirty"), {"INGAMETEXT_901", 4.0}},
    {Key("2_SteamdonkeyPlaque", "sprayed"), {"INGAMETEXT_902", 4.0}},
    {Key("2_SeenPlaque", "no"), {"INGAMETEXT_903", 4.0}},
    {Key("2_Steamdonkey", "off"), {"INGAMETEXT_904", 4.0}},

    // The warehouse
    {!Key("2_WarehouseChain", "broken"), {"INGAMETEXT_905", 4.0}},
    {Key("2_WarehouseDoor", "closed"), {"INGAMETEXT_906", 4.0}},
    {Key("2_SeenWarehouse", "no"), {"INGAMETEXT_216", 4.0, "I should have a look inside the warehouse"}},
    {AnyKey({"2_Plywood", "2_Nails"}, "no"), {"INGAMETEXT_907", 4.0}},

    // The crib board
    {Key("2_ToyBox", "closed"), {"INGAMETEXT_908", 4.0}},
    {Key("2_CribPegs", "no"), {"INGAMETEXT_909", 4.0}},
    {Key("2_SeenBridge", "no"), {"INGAMETEXT_211", 3.6, "What lies past the logging truck?"}},
    {Key("2_CribBoard", "closed") && Key("2_CribPegs", "yes"), {"INGAMETEXT_910", 4.0}},
    {Key("2_CribBoard", "closed") && Key("2_SeenRoadSign", "no"), {"INGAMETEXT_911", 4.0}},
    {Key("2_CribBoard", "closed") && Key("2_SeenDomino", "no"), {"INGAMETEXT_912", 4.0}},
    {Key("2_CribBoard", "closed") && Key("2_SeenTP", "no"), {"INGAMETEXT_913", 4.0}},
    {Key("2_CribBoard", "closed"), {"INGAMETEXT_914", 4.0}},
    {Key("2_KeyExit2", "no"), {"INGAMETEXT_915", 4.0}},

    // What is needed to mend the flume
    {Key("2_ToolDrawer", "closed") && !Key("2_Card", "placed"), {"INGAMETEXT_916", 4.0}},
    {Key("2_ToolDrawer", "closed") && Key("2_SeenOB", "no"), {"INGAMETEXT_891", 4.0, "A book inside bunkhouse 1 could be a clue"}},
    {Key("2_ToolDrawer", "closed"), {"INGAMETEXT_917", 4.0}},
    {Key("2_Crank", "no"), {"INGAMETEXT_907", 4.0}},
    {Key("2_Ladder", "placed1"), {"INGAMETEXT_918", 4.0}},
    {Key("2_Ladder", "yes"), {"INGAMETEXT_919", 4.0}},
    {Key("2_SeenWU", "no"), {"INGAMETEXT_374", 4.0, "I should look around on the upper platform of the warehouse"}},
    {Key("2_GearLarge", "no"), {"INGAMETEXT_208", 4.0, "There is something to take on the upper platform of the warehouse"}},
    {Key("2_SeenTTT", "no"), {"INGAMETEXT_208", 4.0, "There is a clue on the upper platform of the warehouse"}},
    {Key("2_ToolCabinet", "closed"), {"INGAMETEXT_920", 4.0}},
    {Key("2_Hammer", "no"), {"INGAMETEXT_822", 4.0}},

    // The water drives the saw, and the bridge opens
    {Key("2_Flume", "broken"), {"INGAMETEXT_921", 4.0}},
    {Key("2_SluiceGate", "closed"), {"INGAMETEXT_922", 4.0}},
    {!Key("2_GearLarge", "placed"), {"INGAMETEXT_923", 4.0}},
    {Key("2_Log", "0", "1"), {"INGAMETEXT_924", 4.0}},
    {Key("2_SawmillDoor", "closed"), {"INGAMETEXT_925", 4.0}},
    {Key("2_KeyExit3", "no"), {"INGAMETEXT_926", 4.0}},
    {AnyKey({"2_KeyExit1", "2_KeyExit2", "2_KeyExit3"}, "yes"), {"INGAMETEXT_927", 4.0}},
    {true, {"INGAMETEXT_211", 4.0, "The truss bridge is open. What lies past it?"}},
};
