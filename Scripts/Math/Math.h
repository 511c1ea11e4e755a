#pragma once

#include "Scripts/Math/Vector4QLM.h"

#include <optional>
#include <span>

struct Math
{
    // The value at X of the line through (X0, Y0) and (X1, Y1). It goes on beyond both points.
    static double LinearInterp(double X, double X0, double X1, double Y0, double Y1) { return Y0 + (X - X0) * (Y1 - Y0) / (X1 - X0); }

    // The point of a pixel box that is nearest to the given one.
    static Vector2 ProjectPointInsideRect(Vector2 Point, const Vector4QLM& Rect);

    // Even-odd: a ray from the point crosses the outline of a polygon around it an odd number of times.
    static bool IsPointInPolygon(Vector2 Point, std::span<const Vector2> Corners);

    // The shortest turn from one rotation to another, in degrees from -180 to 180.
    static double GetShortestAngle(double Rot1, double Rot2);

    // Boxes and points kept one after another in a plain list of numbers. Nothing beyond its end.
    static std::optional<Vector4QLM> GetVector4QLMFromFlatArray(std::span<const double> FlatArray, std::size_t Index);
    static std::optional<Vector2> GetPointFromFlatArray(std::span<const double> FlatArray, std::size_t Index);
};
