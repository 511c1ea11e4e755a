#pragma once

#include "Engine/Draw/Font.h"
#include "Engine/Input/InputEvent.h"
#include "Scripts/Components/BaseComponent.h"

#include <memory>

// An invisible area that the player can touch: a box, a circle or a polygon, as its placement says. Of several that lie on one another
// the one created or raised last is asked first. In scenes without art it has a thin outline with its name.
class InterfaceComponent : public BaseComponent
{
public:
    explicit InterfaceComponent(const std::string& ID, const std::string& NodePrefix = "ButtonNode_");

    std::string OutlineText; // what the outline says: the ID, until its screen knows better

    // Whether a point of the canvas lies in it. Circles and polygons turn and scale with the component, boxes only scale.
    bool Contains(Vector2 Point) const;

    // Whether it would take a press inside it now.
    virtual bool TakesInput() const { return !bLockInteraction && !bDisableInteraction; }

    // An item was dropped on it.
    virtual void TakeDrop(Vector2 /*Point*/) {}

    // Makes it a polygon or a circle, in pixels. The corners are measured from the centre, where the component stands.
    void SetSizeAndPositionOfPolygon(Vector2 Centre, const std::vector<Vector2>& Corners);
    void SetSizeAndPositionOfCircle(Vector2 Centre, double Radius);

    void ResizeComponent(bool bShouldUpdatePosition = true, bool bShouldUpdateScale = true) override;
    Vector4QLM GetComponentDimension() const override;

    void OnDraw(Canvas& Target) const override;

protected:
    // Only the left button and touches press: the right button goes back, the wheel turns pages.
    static bool IsPress(const InputEvent& Event);
    static bool IsRelease(const InputEvent& Event);

    // Screens ask where the last tap, drag or drop was.
    void UpdateLastEventPosition(Vector2 Point);

    bool IsBox() const { return Outline.empty(); }

private:
    std::vector<Vector2> Outline;          // the corners of a circle or polygon; a box has none
    mutable std::shared_ptr<Font> Letters; // of the name
};
