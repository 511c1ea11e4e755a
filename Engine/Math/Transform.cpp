#include "Engine/Math/Transform.h"

Transform Transform::From(Vector2 Position, double Rotation, Vector2 Scale, double Skew)
{
    if (Rotation == 0.0 && Skew == 0.0) // as most do, and sines take long on Windows
    {
        return {{Scale.X, 0.0}, {0.0, Scale.Y}, Position};
    }
    const double AngleX = ToRadians(Rotation);
    const double AngleY = ToRadians(Rotation + Skew);
    return {{std::cos(AngleX) * Scale.X, std::sin(AngleX) * Scale.X}, {-std::sin(AngleY) * Scale.Y, std::cos(AngleY) * Scale.Y}, Position};
}

Transform Transform::operator*(const Transform& Inner) const
{
    return {AxisX * Inner.AxisX.X + AxisY * Inner.AxisX.Y, AxisX * Inner.AxisY.X + AxisY * Inner.AxisY.Y, *this * Inner.Origin};
}

Transform Transform::Inverse() const
{
    const double Area = AxisX.X * AxisY.Y - AxisX.Y * AxisY.X;
    if (Area == 0.0)
    {
        return {{0.0, 0.0}, {0.0, 0.0}, {0.0, 0.0}};
    }
    Transform Result{{AxisY.Y / Area, -AxisX.Y / Area}, {-AxisY.X / Area, AxisX.X / Area}, {}};
    Result.Origin = -(Result * Origin);
    return Result;
}
