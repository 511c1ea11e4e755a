#pragma once

#include "Scripts/Scene/Scenes/Puzzles/SlidingTiles.h"
#include "Scripts/Scene/Solutions.h"

// The tiles on the lid of the buried box: three by three, or four by three for players who want it hard.
inline SlidingTiles MakeBuriedBoxTiles(bool bIsHardMode)
{
    return bIsHardMode ? SlidingTiles(4, Solutions::BuriedBoxStartHard) : SlidingTiles(3, Solutions::BuriedBoxStart);
}
