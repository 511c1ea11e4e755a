#pragma once

#include "Scripts/Scene/BaseGameScene/SceneLooks.h"

// How the tall grass of the farm sways.
inline SwayLook Grass(float Brightness = 1.0f, const std::string& File = "")
{
    return {.File = File, .Pivot = {0.5657, 1.2784}, .Degrees = 0.65, .Period = 0.6, .Brightness = Brightness, .Fades = {.In = 0.45}};
}
