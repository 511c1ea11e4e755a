#include "Scripts/Math/Math.h"

#include <algorithm>
#include <cmath>

Vector2 Math::ProjectPointInsideRect(Vector2 Point, const Vector4QLM& Rect)
{
    return {std::clamp(Point.X, Rect.X, Rect.Z), std::clamp(Point.Y, Rect.Y, Rect.W)};
}

double Math::GetShortestAngle(double Rot1, double Rot2)
{
    const double Turn = std::fmod(Rot2 - Rot1, 360.0);
    return std::fmod(2.0 * Turn, 360.0) - Turn;
}
