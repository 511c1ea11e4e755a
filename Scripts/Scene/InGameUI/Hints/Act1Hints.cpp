/*
 * Holds the remarks for the first act as an ordered list, each with a condition on the state of
 * the game. HintUI turns to it when the act is 1 and no entry of PuzzleHints fits, and speaks the
 * first entry whose condition holds. An entry is therefore heard only when all those above it have
 * failed, and it can rely on what they rule out. The order is the path along which the player is
 * led, so moving an entry changes when it is heard and what it may take for granted.
 */
#include "Scripts/Scene/InGameUI/Hints/Hints.h"

// Where entries share a condition, the narrower ones stand first. While 1_PerchBox is closed, the
// rug and three clues are asked for in turn, and the entry that tests the box alone follows; above
// them it would hide them all. With 1_Rug no longer normal, 1_SeenAC1 no longer no and 1_SeenAC2
// still no, the remark is the one about the birdhouse. Once the box isn't closed, clues not yet
// seen are passed over. The last entry has true as its condition, so the list always yields a
// remark, and anything added below it would never be heard.
const std::vector<Hint> Act1Hints = {
    // The campsite
    {Key("1_Backpack", "closed") || Key("1_Journal", "in"), {"INGAMETEXT_219"}},
    {Key("1_Journal", "closed"), {"INGAMETEXT_834"}},
    {Key("1_JournalSeen", "no"), {"INGAMETEXT_835"}},
    {Key("1_SeenCamp", "no"), {"INGAMETEXT_836"}},

    // Into the cabin and up to its attic
    {Key("1_SeenCabin", "no"), {"INGAMETEXT_216", 3.8, "Is anybody inside the trapper's cabin?"}},
    {Key("1_Dresser", "closed"), {"INGAMETEXT_837"}},
    {Key("1_CoatHanger", "no"), {"INGAMETEXT_838"}},
    {Key("1_AtticDoor", "closed"), {"INGAMETEXT_839"}},
    {Key("1_SeenAttic", "no"), {"INGAMETEXT_217"}},
    {Key("1_SeenBB", "no"), {"INGAMETEXT_218", 3.8, "The board with the insects in the attic deserves a closer look"}},

    // The axe, which is stuck in a log, and the tree that it fells
    {Key("1_SeenSide", "no"), {"INGAMETEXT_660", 3.8, "What is outside, to the right of the cabin?"}},
    {Key("1_StorageDoor", "closed"), {"INGAMETEXT_840"}},
    {Key("1_LSHandle", "no"), {"INGAMETEXT_6"}},
    {Key("1_Axe", "no"), {"INGAMETEXT_841"}},
    {!Key("1_LSHandle", "placed"), {"INGAMETEXT_842"}},
    {Key("1_Axe", "yes", "placed"), {"INGAMETEXT_843"}},
    {!Key("1_Axe", "yes_final"), {"INGAMETEXT_658", 3.8, "The axe is free. I can take it now"}},
    {Key("1_SeenUpper", "no"), {"INGAMETEXT_660", 3.8, "Outside, stairs lead up to a perch. I should see what it is for"}},
    {!Key("1_Tree", 3), {"INGAMETEXT_844"}},
    {Key("1_RopeLadder", "no"), {"INGAMETEXT_658", 3.8, "What is in the bag that hung in the tree?"}},
    {!Key("1_RopeLadder", "placed"), {"INGAMETEXT_845"}},
    {Key("1_SeenPerch", "no"), {"INGAMETEXT_846"}},
    {Key("1_BearTrap", "no"), {"INGAMETEXT_847"}},

    // The safe, the nightstand and the tool cabinet, each with the key to the next
    {Key("1_SeenBack", "no"), {"INGAMETEXT_660", 3.8, "What is behind the cabin? I haven't been there yet"}},
    {Key("1_SeenTar2", "no"), {"INGAMETEXT_848"}},
    {Key("1_SeenTar1", "no"), {"INGAMETEXT_655"}},
    {Key("1_Safe", "closed"), {"INGAMETEXT_849"}},
    {Key("1_KeyNS", "no"), {"INGAMETEXT_139", 3.8, "There is something to take in the safe"}},
    {Key("1_NS", "locked"), {"INGAMETEXT_850"}},
    {Key("1_HexKey", "no"), {"INGAMETEXT_218", 3.8, "There is something to take in the nightstand in the attic"}},
    {Key("1_TC", "closed") && Key("1_TCHatch", "locked", "unlocked"), {"INGAMETEXT_391"}},
    {Key("1_TC", "closed"), {"INGAMETEXT_851"}},
    {Key("1_SpadeHandle", "no"), {"INGAMETEXT_6"}},

    // The spade, and what it digs up
    {Key("1_SeenWell", "no"), {"INGAMETEXT_660", 3.8, "The well in the middle of the camp deserves a closer look"}},
    {Key("1_BearTrap", "yes") || Key("1_SpadeHead", "down", "no"), {"INGAMETEXT_852"}},
    {Key("1_SpadeHandle", "yes"), {"INGAMETEXT_652", 3.8, "The head of the spade fits its handle. I can combine them"}},
    {Key("1_SeenBP", "no"), {"INGAMETEXT_139", 3.8, "The picture in the safe could be a clue"}},
    {Key("1_Hole", "normal"), {"INGAMETEXT_853"}},
    {!Key("1_BuriedBox", "open"), {"INGAMETEXT_854"}},
    {Key("1_Key", "no"), {"INGAMETEXT_658", 3.8, "There is a key in the box that I dug up"}},
    {Key("1_BasementDoor", "locked"), {"INGAMETEXT_855"}},
    {Key("1_SeenBasement", "no"), {"INGAMETEXT_136", 3.8, "What is behind the door next to the deer head?"}},
    {Key("1_Matches", "no"), {"INGAMETEXT_656"}},

    // The box on the perch, whose lock shows animals
    {Key("1_PerchBox", "closed") && Key("1_Rug", "normal"),
     {"INGAMETEXT_136", 3.8, "There is a bear rug in the basement. It could hide a clue"}},
    {Key("1_PerchBox", "closed") && Key("1_SeenAC1", "no"),
     {"INGAMETEXT_654", 3.8, "There is a rabbit decoy in the wooden wardrobe. I should look at it"}},
    {Key("1_PerchBox", "closed") && Key("1_SeenAC2", "no"),
     {"INGAMETEXT_218", 3.8, "From the attic window I could look closer at the birdhouse"}},
    {Key("1_PerchBox", "closed") && Key("1_SeenAC3", "no"),
     {"INGAMETEXT_654", 3.8, "The deer head in the cabin could be a clue. I should look closer"}},
    {Key("1_PerchBox", "closed"), {"INGAMETEXT_856"}},
    {Key("1_Spigot", "no"), {"INGAMETEXT_847"}},

    // Boiling water for the thermometer
    {Key("1_Teapot", "no"), {"INGAMETEXT_659"}},
    {Key("1_Firewood", "no"), {"INGAMETEXT_857"}},
    {Key("1_StoveFire", "off"), {"INGAMETEXT_858"}},
    {Key("1_SeenThermo", "no"), {"INGAMETEXT_1295"}},
    {!Key("1_Teapot", "placed3") && (Key("1_Teapot", "yes", "placed1") || Key("1_Spigot", "yes")), {"INGAMETEXT_859"}},
    {Key("1_Teapot", "filled", "yes_filled"), {"INGAMETEXT_860"}},
    {!Key("1_Teapot", "placed3"), {"INGAMETEXT_861"}},

    // The scope, and what it shows
    {Key("1_ScopeBox", "closed"), {"INGAMETEXT_862"}},
    {Key("1_Scope", "no"), {"INGAMETEXT_656"}},
    {Key("1_ScopeUsed", "no") || Key("1_RadioTowerSeen", "no"), {"INGAMETEXT_863"}},
    {true, {"INGAMETEXT_864"}},
};
