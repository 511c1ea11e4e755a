/*
 * Arithmetic on the four numbers, in which moving and shrinking a box are both additions of
 * another one.
 */
#include "Scripts/Math/Vector4QLM.h"

#include "Engine/System/Console.h"

Vector2 Vector4QLM::GetCenter(double AdditionalX, double AdditionalY) const
{
    // The additions are shares of the box's size: 0.5 for X reaches the right edge.
    return GetPosition() + GetSize() * Vector2{0.5 + AdditionalX, 0.5 + AdditionalY};
}

void Vector4QLM::AddVector4QLM(const Vector4QLM& Other)
{
    *this = {X + Other.X, Y + Other.Y, Z + Other.Z, W + Other.W};
}

void Vector4QLM::SubtractVector4QLM(const Vector4QLM& Other)
{
    *this = {X - Other.X, Y - Other.Y, Z - Other.Z, W - Other.W};
}

void Vector4QLM::AddPoint(Vector2 Point)
{
    AddVector4QLM({Point.X, Point.Y, Point.X, Point.Y});
}

void Vector4QLM::ShrinkByFloat(double ShrinkAmt)
{
    // Both sides move inwards, so (0, 0, 100, 50) shrunk by 10 is (10, 10, 90, 40). A negative
    // amount enlarges the box.
    AddVector4QLM({ShrinkAmt, ShrinkAmt, -ShrinkAmt, -ShrinkAmt});
}

bool Vector4QLM::IsPointInside(Vector2 Point) const
{
    return X < Point.X && Point.X < Z && Y < Point.Y && Point.Y < W;
}

void Vector4QLM::PrintVector() const
{
    Print("( ", X, ", ", Y, ", ", Z, ", ", W, " )");
}
