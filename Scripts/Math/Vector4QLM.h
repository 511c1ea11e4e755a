#pragma once

#include "Engine/Math/Vector2.h"

// Four reals that are read in one of two ways; who receives them decides which.
// As a constraint box: left edge, 1 / right edge, top edge, 1 / bottom edge, as fractions of the design area or of a parent box.
// (0, 1, 0, 1) is the whole area.
// As a pixel box: left, top, right and bottom in pixels.
struct Vector4QLM
{
    double X = 0.0;
    double Y = 0.0;
    double Z = 0.0;
    double W = 0.0;

    bool operator==(const Vector4QLM&) const = default;

    // A constraint box from its plain edges.
    static Vector4QLM FromEdges(double Left, double Top, double Right, double Bottom) { return {Left, 1.0 / Right, Top, 1.0 / Bottom}; }

    // The rest reads a pixel box.
    Rect Vector4QLMToRect() const { return {GetPosition(), GetSize()}; }
    Vector2 GetSize() const { return {Z - X, W - Y}; }
    Vector2 GetPosition() const { return {X, Y}; }
    Vector2 GetCenter(double AdditionalX = 0.0, double AdditionalY = 0.0) const;
    void AddVector4QLM(const Vector4QLM& Other);
    void SubtractVector4QLM(const Vector4QLM& Other);
    void AddPoint(Vector2 Point);
    void SubtractPoint(Vector2 Point) { AddPoint(-Point); }
    void ShrinkByFloat(double ShrinkAmt);
    bool IsPointInside(Vector2 Point) const; // a point on the edge is outside
    void PrintVector() const;
};
