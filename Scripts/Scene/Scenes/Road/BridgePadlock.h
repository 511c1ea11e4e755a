#pragma once

#include "Scripts/Scene/Progress.h"

// The padlock of the bridge's fence. Each of its three slots takes any of the three bridge keys.
namespace BridgePadlock
{
inline bool HasKey(int Slot)
{
    const std::string Placed = "placed" + std::to_string(Slot);
    return Is("2_KeyExit1", Placed) || Is("2_KeyExit2", Placed) || Is("2_KeyExit3", Placed);
}

inline bool HasAllKeys()
{
    return HasKey(1) && HasKey(2) && HasKey(3);
}
}
