#pragma once

#include "Scripts/Scene/BaseGameScene/SceneLooks.h"

// The answers of a lock, together with its answer to all keys of the logging camp that don't fit.
inline Answers WithOtherKeys(Answers Fitting, const Action& DoesNotFit)
{
    for (const char* Key : {"item_keyshack", "item_keyoffice", "item_keybridge1", "item_keybridge2", "item_keybridge3"})
    {
        Fitting.push_back({Key, DoesNotFit}); // what is named before it comes first
    }
    return Fitting;
}
