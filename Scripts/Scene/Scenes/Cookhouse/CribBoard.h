#pragma once

#include "Scripts/Scene/BaseGameScene/BuiltScene.h"

// The crib board on its table: pegs that stand in their rows, scattered or solved, and then the open drawer. On the table and up close
// its pegs have other colours for colour-blind players, and the key in the drawer can be seen.
inline void ShowCribBoard(BuiltScene& View, bool bIsNear)
{
    const std::string Pegs = bIsNear ? "pegs" : "peg";
    const PictureLook Look{.bColourBlind = bIsNear, .Fades = bIsNear ? FadeLook{.In = 0.5, .Out = 0.25} : FadeLook{}};
    if (Is("2_CribBoard", "open"))
    {
        View.Picture(Pegs + "_solved", Look);
        View.Picture("crib_open");
        if (bIsNear && Is("2_KeyExit2", "no")) { View.Picture("key"); }
    }
    else if (Is("2_CribPegs", "placed1")) { View.Picture(Pegs + "_placed", Look); }
    else if (Is("2_CribPegs", "placed2")) { View.Picture(Pegs + "_scattered", Look); }
}
