#pragma once

#include "Scripts/Math/Vector4QLM.h"

#include <vector>

// How a screen frames the design area: the biases scale what a window crops of it, the shifts move it by fractions of its size.
struct Framing
{
    double ScreenOffsetXBias = 1.0;
    double ScreenOffsetYBias = 1.0;
    double ScreenShiftX = 0.0;
    double ScreenShiftY = 0.0;

    bool operator==(const Framing&) const = default;
};

// Where a component belongs, whatever the window's size. From it the component is placed, and placed again after every resize.
struct Placement
{
    enum class Kind {
        Custom,      // its screen places it
        Constraints, // a constraint box on the design area
        Interface,   // a constraint box on what the window shows of the design area, with an edge derived from TargetAR if that is set
        Position,    // a point and a size
        Circle,      // a centre and a radius
        Polygon,     // a point and the corners, measured from it
        FullScreen
    };

    Kind Way = Kind::Custom;
    Vector4QLM Box;
    double TargetAR = -1.0;
    Vector2 Point; // all as fractions of the design area
    Vector2 Size;
    double Radius = 0.0;    // of its width
    int NumberOfSides = 32; // of a circle, which is a polygon
    std::vector<Vector2> Corners;
};
