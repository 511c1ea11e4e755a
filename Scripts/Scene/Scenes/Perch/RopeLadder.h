#pragma once

#include "Scripts/Scene/BaseGameScene/BuiltScene.h"

// The rope ladder, which the player hangs from the perch and climbs.
namespace RopeLadder
{
inline Deed Hang(double Loudness = 1.0)
{
    return {.Gives = {{"1_RopeLadder", "placed"}},
            .Sounds = {{"sfx_item_takebag_01", 0.45 * Loudness, 1.2}, {"sfx_item_rope_01_1", 0.225 * Loudness, 1.05}}};
}

inline void Climb(BuiltScene& Scene, double Volume = 0.1, double Pitch = 1.6)
{
    Scene.Sound("sfx_misc_clothmovement_01", Volume, Pitch);
    PlayFootsteps(Steps::Ladder, 1.0, 0.15);
}
}
