#pragma once

#include "Engine/Math/Vector2.h"

// Takes points of a node into its parent's or the canvas's coordinates: two axes and an origin.
struct Transform
{
    Vector2 AxisX{1.0, 0.0};
    Vector2 AxisY{0.0, 1.0};
    Vector2 Origin;

    // Rotation and skew in degrees.
    static Transform From(Vector2 Position, double Rotation, Vector2 Scale, double Skew);

    Vector2 operator*(Vector2 Point) const { return AxisX * Point.X + AxisY * Point.Y + Origin; }

    Transform operator*(const Transform& Inner) const;
    Transform Inverse() const;

    Vector2 Scale() const { return {AxisX.Length(), AxisY.Length()}; }
};
