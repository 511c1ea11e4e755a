#pragma once

#include "Engine/Math/Vector2.h"

// The weather vane on the farmhouse roof, as a shot through the scope finds it.
namespace WeatherVane
{
// What a shot does to it.
enum class Shot { Misses, Falls, TurnsForward, TurnsBack, Swings };

// Points are fractions of the picture that the scope shows.
Shot FireAt(Vector2 Point);

inline constexpr Vector2 WeakSpot{0.53576, 0.77926};
inline constexpr Vector2 Middle{0.54401, 0.66829};
}
