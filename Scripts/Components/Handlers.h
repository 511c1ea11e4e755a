#pragma once

#include "Engine/Math/Vector2.h"

#include <functional>
#include <string>

// Called with the ID of the component that was tapped, or on which an item was dropped.
using TapHandler = std::function<void(const std::string& ComponentID)>;

enum class DragEvent { Start, Moved, End };

// What every kind of drag reports.
struct DragData
{
    Vector2 Delta;         // pixels since the last report, after bounds and overshoot
    double Rotation = 0.0; // the turn since the last report, in degrees, for components that a drag turns
    Vector2 Midpoint;      // between two fingers, else the pointer
    double Factor = 1.0;   // of a pinch
    int Slot = 0;          // the finger
    int NumDraggingFingers = 1;
};

using DragHandler = std::function<void(const std::string& ComponentID, DragEvent Event, const DragData& Data)>;
