#pragma once

#include "Scripts/Components/Handlers.h"
#include "Scripts/Components/InterfaceComponent.h"

// An area to tap: pressed and released. A box takes taps only while it can be seen; circles and polygons also while hidden.
class TapComponent : public InterfaceComponent
{
public:
    TapComponent(const std::string& ID, TapHandler PassedHandler, const std::string& NodePrefix = "ButtonNode_");

    bool TakesInput() const override;

    // Locked and hidden areas take items too, and whether or not the screen takes taps.
    void TakeDrop(Vector2 Point) override;

protected:
    void OnInput(InputEvent& Event) override;

    bool IsPressed() const { return bIsPressed; }

private:
    TapHandler Handler;
    bool bIsPressed = false; // its release is awaited
};

using ButtonRectTapComponent = TapComponent;
using PolygonTapComponent = TapComponent;
using CircularTapComponent = TapComponent;
