/*
 * Leads through the third act, from the barn to the fuel of the truck, one fitting entry at a
 * time. Some clues are asked for whether or not their puzzle is solved, others only while it is
 * open: 3_SeenLP2 is wanted along with the cellar in any case, but 3_SeenLP1 and 3_SeenLP3 only as
 * long as 3_Gate is closed. One entry tests 1_Scope, which the list of the first act uses too. The
 * state of that act must therefore still be there in this one, and a change to the key or its
 * values concerns both lists.
 */
#include "Scripts/Scene/InGameUI/Hints/Hints.h"

// Entries for one object follow its states, the special case before the general. With 3_Battery at
// placed1, the entry that also wants 3_JC not placed comes first, so the plain one is heard only
// when 3_JC is placed. If 3_GunCase is closed with lyre and banjo placed but not the fiddle,
// INGAMETEXT_961 is said; with all three placed it is INGAMETEXT_962, which also covers an open
// case while 3_Gun is still no. 3_EBox at solved has to be tested before the entry for anything
// but on, which would otherwise take it.
const std::vector<Hint> Act3Hints = {
    // The barn, the farmhouse from the outside, the cellar stairs and the grain silo
    {Key("3_SeenBarn", "no"), {"INGAMETEXT_122", 3.8, "What is inside the old barn in the field?"}},
    {Key("3_Pitchfork", "no"), {"INGAMETEXT_928"}},
    {Key("3_SeenFH", "no"), {"INGAMETEXT_211"}},
    {AnyKey({"3_Tire", "3_Rope"}, "no"), {"INGAMETEXT_929"}},
    {Key("3_SeenCellar", "no"), {"INGAMETEXT_930"}},
    {Key("3_Cellar", "closed", "unlocked"), {"INGAMETEXT_931"}},
    {Key("3_Banjo", "no"), {"INGAMETEXT_932"}},
    {Key("3_SeenStairs", "no"), {"INGAMETEXT_933"}},
    {Key("3_SeenGS", "no"), {"INGAMETEXT_934"}},
    {Key("3_GS", "closed"), {"INGAMETEXT_935"}},
    {Key("3_Scythe", "no"), {"INGAMETEXT_936"}},

    // Up into the barn's loft
    {Key("3_Ivy", "no"), {"INGAMETEXT_937"}},
    {Key("3_SeenBarnUp", "no"), {"INGAMETEXT_938"}},
    {Key("3_KeyFH", "no"), {"INGAMETEXT_939"}},
    {Key("3_BarnWindow", "closed"), {"INGAMETEXT_940"}},
    {Key("3_Fiddle", "no"), {"INGAMETEXT_941"}},

    // Into the farmhouse
    {Key("3_FH", "locked"), {"INGAMETEXT_942"}},
    {Key("3_SeenFHInside", "no"), {"INGAMETEXT_943"}},
    {Key("3_HS", "no"), {"INGAMETEXT_137", 3.8, "There is something to take in the bathroom of the farmhouse"}},
    {Key("3_CB", "no"), {"INGAMETEXT_944"}},
    {Key("3_BarnChest", "closed") && AnyKey({"3_SeenCandle1", "3_SeenCandle2", "3_SeenCandle3"}, "no"), {"INGAMETEXT_945"}},
    {Key("3_BarnChest", "closed"), {"INGAMETEXT_946"}},
    {Key("3_Lantern", "no"), {"INGAMETEXT_941"}},

    // The mailbox and the kitchen
    {Key("3_Mailbox", "closed") && Key("3_SeenW1", "no"), {"INGAMETEXT_947"}},
    {Key("3_Mailbox", "closed") && Key("3_SeenW2", "no"), {"INGAMETEXT_948", 4.2}},
    {Key("3_Mailbox", "closed") && Key("3_SeenW3", "no"), {"INGAMETEXT_949", 4.2}},
    {Key("3_Mailbox", "closed"), {"INGAMETEXT_950", 4.5}},
    {AnyKey({"3_KeyKitchen", "3_SeenStamp1"}, "no"), {"INGAMETEXT_951"}},
    {!Key("3_KitchenDoor", "open"), {"INGAMETEXT_952"}},
    {Key("3_Goblet", "no"), {"INGAMETEXT_5", 3.8, "There is something to take in the kitchen of the farmhouse"}},
    {Key("3_SeenCal", "no"), {"INGAMETEXT_953", 3.9}},

    // Into the radio compound
    {Key("3_SeenRadio", "no"), {"INGAMETEXT_211", 3.9, "What is down the road, past the farmhouse?"}},
    {Key("3_SeenRP", "no"), {"INGAMETEXT_954", 4.2}},
    {Key("3_BDoor", "closed"), {"INGAMETEXT_955", 4.2}},
    {Key("3_SeenEnclosure", "no"), {"INGAMETEXT_211", 3.8, "I should look around inside the radio compound"}},
    {Key("3_Ammo", "no"), {"INGAMETEXT_956"}},

    // The steamer trunk, the chess pieces and the rifle
    {Key("3_QB1", "locked") && Key("3_SeenQB1", "no"), {"INGAMETEXT_957"}},
    {Key("3_QB2", "locked") && Key("3_SeenQB2", "no"),
     {"INGAMETEXT_137", 3.8, "There is a clue in the bathroom of the farmhouse that I haven't seen yet"}},
    {Key("3_QB3", "locked") && Key("3_SeenQB3", "no"), {"INGAMETEXT_5", 3.8, "The oven mitt in the kitchen could be a clue"}},
    {AnyKey({"3_QB1", "3_QB2", "3_QB3"}, "locked"), {"INGAMETEXT_958"}},
    {Key("3_Lyre", "no") || Key("3_ChessP", "box", "no"), {"INGAMETEXT_959"}},
    {Key("3_ChessP", "yes"), {"INGAMETEXT_960"}},
    {Key("3_GunCase", "closed") && !(Key("3_Lyre", "placed") && Key("3_Banjo", "placed") && Key("3_Fiddle", "placed")), {"INGAMETEXT_961"}},
    {Key("3_GunCase", "closed") || Key("3_Gun", "no"), {"INGAMETEXT_962"}},
    {!Key("3_Gun", "combined"), {"INGAMETEXT_963"}},
    {!Key("1_Scope", "combined"), {"INGAMETEXT_1137"}},

    // The weather vane, which is one of the weights for the scale, and the fridge
    {Key("3_WV", "up") && Key("3_WVShot", "no"), {"INGAMETEXT_964"}},
    {Key("3_WV", "up"), {"INGAMETEXT_965"}},
    {Key("3_WV", "no"), {"INGAMETEXT_929", 3.8, "Where did the weather vane fall after my shot?"}},
    {Key("3_Fridge", "closed") && Key("3_SeenFP", "no"), {"INGAMETEXT_966"}},
    {Key("3_Fridge", "closed") && Key("3_ScalePI", "no"), {"INGAMETEXT_967"}},
    {Key("3_Fridge", "closed"), {"INGAMETEXT_825"}},
    {Key("3_Kerosene", "no"), {"INGAMETEXT_968"}},
    {!Key("3_Lantern", "combined"), {"INGAMETEXT_969"}},

    // The dark cellar, and with the hook over to the roof
    {Key("3_SeenCellarDown", "no"), {"INGAMETEXT_136", 3.8, "With the lantern I can explore the root cellar"}},
    {Key("3_Hook", "no"), {"INGAMETEXT_656", 3.8, "There is something to take in the root cellar"}},
    {AnyKey({"3_SeenCC", "3_SeenLP2"}, "no"), {"INGAMETEXT_970"}},
    {Key("3_ChessP", "placed"), {"INGAMETEXT_971"}},
    {Key("3_Hook", "yes"), {"INGAMETEXT_652", 3.8, "The rope and the hook would make a grappling hook"}},
    {Key("3_SeenRadioPlatform", "no"), {"INGAMETEXT_972"}},
    {!Key("3_Hook", "placed"), {"INGAMETEXT_973", 4.5}},
    {Key("3_TireIron", "no"), {"INGAMETEXT_974", 4.5}},
    {Key("3_ESHatch", "closed"), {"INGAMETEXT_975"}},

    // The utility building and the service truck
    {Key("3_SeenES", "no"), {"INGAMETEXT_976"}},
    {Key("3_SeenCB", "no"), {"INGAMETEXT_977"}},
    {Key("3_ESKeyRack", "closed"), {"INGAMETEXT_1289"}},
    {Key("3_CarKey", "no"), {"INGAMETEXT_978"}},
    {Key("3_SeenStamp2", "no"), {"INGAMETEXT_979"}},
    {Key("3_ST", "locked"), {"INGAMETEXT_980"}},
    {Key("3_Screwdriver", "no"), {"INGAMETEXT_981"}},

    // The top of the radio tower, and power for the compound
    {Key("3_RadioHatch", "closed"), {"INGAMETEXT_982"}},
    {Key("3_SeenSS", "no"), {"INGAMETEXT_983"}},
    {!Key("3_RadioBox", "open"), {"INGAMETEXT_984"}},
    {Key("3_EC", "no"), {"INGAMETEXT_985"}},
    {Key("3_SeenRoad", "no"), {"INGAMETEXT_211", 3.8, "What is at the end of the road? I haven't been all the way there"}},
    {!Key("3_EC", "placed"), {"INGAMETEXT_986"}},
    {Key("3_EBox", "solved"), {"INGAMETEXT_987"}},
    {!Key("3_EBox", "on"), {"INGAMETEXT_988"}},
    {Key("3_Power", "off"), {"INGAMETEXT_826"}},
    {Key("3_Gate", "closed") && Key("3_SeenConsole", "no"), {"INGAMETEXT_989"}},
    {Key("3_Gate", "closed") && Key("3_SeenLP1", "no"), {"INGAMETEXT_990"}},
    {Key("3_Gate", "closed") && Key("3_SeenLP3", "no"), {"INGAMETEXT_991"}},
    {Key("3_Gate", "closed"), {"INGAMETEXT_992"}},

    // The truck's battery
    {Key("3_TriedCar", "no"), {"INGAMETEXT_993"}},
    {!Key("3_StampBox", "open"), {"INGAMETEXT_994", 4.2}},
    {Key("3_JC", "no"), {"INGAMETEXT_995"}},
    {!Key("3_Battery", "placed2") && Key("3_STHood", "0", "1"), {"INGAMETEXT_996", 4.2}},
    {Key("3_Battery", "locked", "no"), {"INGAMETEXT_997", 4.2}},
    {Key("3_Battery", "yes"), {"INGAMETEXT_998", 4.2}},
    {Key("3_Battery", "placed1") && !Key("3_JC", "placed"), {"INGAMETEXT_999", 4.2}},
    {Key("3_Battery", "placed1"), {"INGAMETEXT_1000"}},
    {Key("3_Battery", "charged"), {"INGAMETEXT_1001"}},

    // The clock, the staircase door, and the jack in the barn
    {Key("3_SeenTT", "no"), {"INGAMETEXT_1002"}},
    {Key("3_SeenGC", "no"), {"INGAMETEXT_1003"}},
    {Key("3_GC", "closed"), {"INGAMETEXT_1004", 4.4}},
    {Key("3_KeySD", "no"), {"INGAMETEXT_1005", 4.0}},
    {!Key("3_StairDoor", "open"), {"INGAMETEXT_1006", 4.0}},
    {AnyKey({"3_WindupKey", "3_WC"}, "no"), {"INGAMETEXT_1007"}},
    {!Key("3_WindupKey", "placed"), {"INGAMETEXT_1008"}},
    {Key("3_TC", "closed"), {"INGAMETEXT_1009"}},
    {Key("3_Jack", "no"), {"INGAMETEXT_1010"}},

    // The truck's wheel and its fuel
    {Key("3_Wheel", "no"), {"INGAMETEXT_1011"}},
    {Key("3_Wheel", "yes"), {"INGAMETEXT_652", 3.8, "The wheel rim fits the tire that I found. I can combine them"}},
    {!Key("3_Wheel", "placed"), {"INGAMETEXT_1012"}},
    {Key("3_Hose", "no"), {"INGAMETEXT_1013"}},
    {!Key("3_WC", "filled"), {"INGAMETEXT_1014"}},
    {!Key("3_STGas", "filled"), {"INGAMETEXT_1015"}},
    {true, {"INGAMETEXT_1016"}},
};
