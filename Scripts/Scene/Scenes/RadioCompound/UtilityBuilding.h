#pragma once

#include "Scripts/Scene/BaseGameScene/BuiltScene.h"

// The fan of the utility building. It runs as soon as the compound has power, and is heard around the truck as well.
inline void HearFan(BuiltScene& View, double Volume)
{
    View.Hear({.Name = "ambience_fanloop_02", .Volume = Is("3_Power", "on") ? Volume : 0.0, .FadeInTime = 0.2, .From = Vector2{0.1, 0.5}});
}
