#include "Scripts/Scene/InGameUI/Objectives.h"

#include <algorithm>
#include <array>

// Whichever keys are in the padlock at the bridge, they tick the list from the top.
static Condition AreBridgeKeysPlaced(int AtLeast)
{
    return Condition([AtLeast] {
        const auto IsPlaced = [](const char* Name) { return Key(Name, "placed1", "placed2", "placed3").Holds(); };
        return std::ranges::count_if(std::array{"2_KeyExit1", "2_KeyExit2", "2_KeyExit3"}, IsPlaced) >= AtLeast;
    });
}

// The first one counts whose condition holds.
static const Objective Objectives[] = {
    // Search the campsite, follow the tracks, go to the radio tower, find the scope
    {Key("Act", 1) && Key("1_SeenCamp", "no") && Key("1_JournalSeen", "no"), 1},
    {Key("Act", 1) && Key("1_SeenCamp", "no"),
     2,
     {{Key("1_SeenTC1", "yes")}, {Key("1_SeenTC2", "yes")}, {Key("1_SeenTC3", "yes")}, {false}}},
    {Key("Act", 1) && Key("1_SeenPerch", "yes") && Key("1_RadioTowerSeen", "yes"), 4},
    {Key("Act", 1) && Key("1_SeenPerch", "yes"), 3, {{!Key("1_Scope", "no")}}},

    // Cross the bridge
    {Key("Act", 2) && Key("2_SeenPadlock", "yes"), 5, {{AreBridgeKeysPlaced(1)}, {AreBridgeKeysPlaced(2)}, {AreBridgeKeysPlaced(3)}}},

    // Drive to the smoke stack, follow the note from the mailbox
    {!Key("Act", 1, 2) && Key("FinishedGame", false) && Key("3_SeenSS", "yes"),
     7,
     {{Key("3_STGas", "filled"), Key("3_SeenGas", "yes")},
      {Key("3_Wheel", "placed"), Key("3_SeenWheel", "yes")},
      {Key("3_Battery", "placed2"), Key("3_SeenBattery", "yes")},
      {false, !AnyKey({"3_SeenGas", "3_SeenWheel", "3_SeenBattery"}, "yes")},
      {Key("3_Gate", "open")}}},
    {!Key("Act", 1, 2) && Key("FinishedGame", false) && Key("3_SeenNote", "yes"), 6},
};

const Objective* FindObjective()
{
    const auto Found = std::ranges::find_if(Objectives, [](const Objective& Each) { return Each.When.Holds(); });
    return Found == std::end(Objectives) ? nullptr : Found;
}
