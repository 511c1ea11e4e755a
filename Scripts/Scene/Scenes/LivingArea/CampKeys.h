#pragma once

#include "Scripts/Scene/BaseGameScene/SceneLooks.h"

// The keys of the logging camp. Three of them belong to the fence of the bridge; they are found in any order.
namespace CampKeys
{
// Number is that of the key, from 1.
inline Deed FindForBridge(int Number, double Pitch)
{
    const bool bIsFirst = Is("2_KeyExit1", "no") && Is("2_KeyExit2", "no") && Is("2_KeyExit3", "no");
    return {.Item = "item_keybridge" + std::to_string(Number),
            .Gives = {{"2_KeyExit" + std::to_string(Number), "yes"}},
            .Sounds = {{"sfx_item_takekeys_02", 0.8, Pitch}},
            .Said = {"INGAMETEXT_575", 3.75, bIsFirst ? "Found a key." : "Another one of those keys."}};
}

// A lock refuses all that its own answers don't name.
inline Answers WithWrongKeys(Answers Lock, const Action& Refuse)
{
    for (const char* Key : {"item_keybridge1", "item_keybridge2", "item_keybridge3", "item_keyshack", "item_keyoffice"})
    {
        Lock.emplace_back(Key, Refuse);
    }
    return Lock;
}
}
