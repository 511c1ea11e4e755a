#pragma once

#include "Scripts/Scene/BaseGameScene/SceneLooks.h"

// One of the three keys of the bridge, 1 to 3, as the player finds it. They can be found in any order.
inline Deed FindBridgeKey(int Number, double Pitch)
{
    const std::string Key = std::to_string(Number);
    const bool bIsFirst = Is("2_KeyExit1", "no") && Is("2_KeyExit2", "no") && Is("2_KeyExit3", "no");
    return {.Item = "item_keybridge" + Key,
            .Gives = {{"2_KeyExit" + Key, "yes"}},
            .Sounds = {{"sfx_item_takekeys_02", 0.8, Pitch}},
            .Said = {"INGAMETEXT_575", 3.75, bIsFirst ? "Found a key" : "Another one of those keys"}};
}
