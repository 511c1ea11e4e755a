#pragma once

#include "Scripts/Components/Handlers.h"
#include "Scripts/Components/InterfaceComponent.h"

#include <array>

// An area to drag. It follows the pointer within its bounds, with all that is tethered to it, and reports each movement after it has made
// it: a handler that puts it elsewhere has the last word. While it is locked or carried off it stays, but still reports when the player
// lets go.
class DragComponent : public InterfaceComponent
{
public:
    DragComponent(const std::string& ID, DragHandler PassedHandler);
    ~DragComponent() override;

    bool bShouldMoveOnDrag = true;          // otherwise it stays and only reports
    bool bUseAsRotation = false;            // it turns about its pivot instead of moving
    bool bShouldDragExtend = true;          // otherwise it follows only while the pointer is inside it
    bool bShouldBringToFront = true;        // when it is pressed
    bool bShouldIgnoreBounds = false;       // otherwise its pivot stays within the bounds
    bool bShouldIgnoreOvershooting = false; // otherwise a pointer that ran ahead of it has to come back first

    // With two fingers it is moved and scaled.
    bool bShouldUseMultitouch = false;
    double MinComponentScale = 1.0;
    double MaxComponentScale = 2.0;

    // A constraint box; the whole design area until it is set.
    void SetupRectBounds(const Vector4QLM& PassedRectBounds) { RectBounds = PassedRectBounds; }
    void ConstrainComponentToBounds();

    // Lets go of it. Nothing is reported.
    void ResetAllDragData();

protected:
    void OnInput(InputEvent& Event) override;

private:
    struct Finger
    {
        bool bIsDragging = false;
        Vector2 Position;
    };

    void Start(int Slot, Vector2 Point);
    void Move(int Slot, Vector2 Point);
    void End(int Slot, Vector2 Point);
    void Report(DragEvent Event, int Slot, DragData Data = {});
    void SetFrameRate() const;

    int GetNumDraggingFingers() const;
    Vector2 GetPointer() const;                                                          // the middle of the fingers that drag it
    Transform GetSurroundings() const { return GetParent()->GetTransformForChildren(); } // in which it is placed
    double GetSpread() const;                                                            // how far two fingers are apart
    double GetPointerAngle() const;

    Vector4QLM GetRectBoundsAbs() const;
    Vector2 FollowPointer();
    Vector2 DropOvershoot(Vector2 Delta) const;

    DragHandler Handler;
    Vector4QLM RectBounds{0.0, 1.0, 0.0, 1.0};
    std::array<Finger, 2> Fingers; // the mouse counts as the first
    Vector2 Followed;              // the point of the canvas up to which it has followed the pointer; a bound holds it back
    Vector2 OvershotAmount;        // how far the area is ahead of what the pointer asked of it
    double RotationAdjusment = 0.0;
};

using ButtonRectDragComponent = DragComponent;
using PolygonDragComponent = DragComponent;
using CircularDragComponent = DragComponent;
