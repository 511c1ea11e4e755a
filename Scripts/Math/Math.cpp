/*
 * Geometry on plain values, without any state: clamping, a polygon test, the difference of angles
 * and reads from flat lists.
 */
#include "Scripts/Math/Math.h"

#include <algorithm>
#include <cmath>

Vector2 Math::ProjectPointInsideRect(Vector2 Point, const Vector4QLM& Rect)
{
    // Needs a box whose left is not beyond its right, nor its top beyond its bottom, as std::clamp
    // does.
    return {std::clamp(Point.X, Rect.X, Rect.Z), std::clamp(Point.Y, Rect.Y, Rect.W)};
}

bool Math::IsPointInPolygon(Vector2 Point, std::span<const Vector2> Corners)
{
    bool bInside = false;
    // Starting from the last corner includes the edge that closes the outline. There must be at
    // least one corner.
    Vector2 From = Corners.back();
    for (const Vector2 To : Corners)
    {
        // The ray runs to the right. The first test skips level edges, so the division never meets
        // a zero.
        if ((From.Y > Point.Y) != (To.Y > Point.Y) && Point.X < From.X + (To.X - From.X) * (Point.Y - From.Y) / (To.Y - From.Y))
        {
            bInside = !bInside;
        }
        From = To;
    }
    return bInside;
}

double Math::GetShortestAngle(double Rot1, double Rot2)
{
    // From 350 to 10 Turn is -340. Doubled and reduced it is -320, and -320 + 340 gives a turn of
    // 20.
    const double Turn = std::fmod(Rot2 - Rot1, 360.0);
    return std::fmod(2.0 * Turn, 360.0) - Turn;
}

std::optional<Vector4QLM> Math::GetVector4QLMFromFlatArray(std::span<const double> FlatArray, std::size_t Index)
{
    // Index 1 reads the numbers 4 to 7, so the list must hold at least 8.
    const std::size_t At = 4 * Index;
    return At + 3 < FlatArray.size() ? std::optional(Vector4QLM{FlatArray[At], FlatArray[At + 1], FlatArray[At + 2], FlatArray[At + 3]})
                                     : std::nullopt;
}

std::optional<Vector2> Math::GetPointFromFlatArray(std::span<const double> FlatArray, std::size_t Index)
{
    const std::size_t At = 2 * Index;
    return At + 1 < FlatArray.size() ? std::optional(Vector2{FlatArray[At], FlatArray[At + 1]}) : std::nullopt;
}
