#pragma once

#include <cmath>

// A point, a size or a direction, in whatever unit its user works in.
struct Vector2
{
    double X = 0.0;
    double Y = 0.0;

    bool operator==(const Vector2&) const = default;

    Vector2 operator+(Vector2 Other) const { return {X + Other.X, Y + Other.Y}; }
    Vector2 operator-(Vector2 Other) const { return {X - Other.X, Y - Other.Y}; }
    Vector2 operator*(Vector2 Other) const { return {X * Other.X, Y * Other.Y}; }
    Vector2 operator/(Vector2 Other) const { return {X / Other.X, Y / Other.Y}; }
    Vector2 operator*(double Factor) const { return {X * Factor, Y * Factor}; }
    Vector2 operator/(double Factor) const { return {X / Factor, Y / Factor}; }
    Vector2 operator-() const { return {-X, -Y}; }
    Vector2& operator+=(Vector2 Other) { return *this = *this + Other; }
    Vector2& operator-=(Vector2 Other) { return *this = *this - Other; }
    double Length() const { return std::hypot(X, Y); }
};

// A pair of whole numbers, such as a window's size in pixels.
struct IntPair
{
    int X = 0;
    int Y = 0;

    bool operator==(const IntPair&) const = default;
};

struct Rect
{
    Vector2 Position;
    Vector2 Size;

    bool operator==(const Rect&) const = default;

    Vector2 End() const { return Position + Size; }
    Vector2 Centre() const { return Position + Size * 0.5; }
};

constexpr double Pi = 3.14159265358979323846;

constexpr double ToRadians(double Degrees)
{
    return Degrees * Pi / 180.0;
}
constexpr double ToDegrees(double Radians)
{
    return Radians * 180.0 / Pi;
}
