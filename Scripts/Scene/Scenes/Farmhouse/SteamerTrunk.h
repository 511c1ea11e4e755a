#pragma once

#include "Scripts/Scene/Progress.h"

// The trunk in the foyer has three locks, quilt blocks, which are numbered from 1. It is open once all of them are solved.
namespace SteamerTrunk
{
inline bool IsSolved(int Lock)
{
    return Is("3_QB" + std::to_string(Lock), "solved");
}

inline bool IsOpen()
{
    return IsSolved(1) && IsSolved(2) && IsSolved(3);
}
}
