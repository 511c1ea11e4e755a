/*
 * Turns mouse and touch input into moving, pinching or turning a component together with its
 * followers. OnInput hands an event to Start, Move or End according to whether its finger is
 * already dragging, and each of these updates the finger before Report tells the handler. Followed
 * is the global point up to which the pointer has been followed, and OvershotAmount is how far the
 * component stands from where the pointer asked it to be. Start and End set both anew, because the
 * pointer jumps when a second finger joins or leaves.
 */
#include "Scripts/Components/DragComponent.h"

#include "Scripts/Manager/DeviceManager.h"
#include "Scripts/Manager/ScreenManager.h"
#include "Scripts/Math/Math.h"
#include "Scripts/Scene/Base2D.h"

#include <algorithm>

DragComponent::DragComponent(const std::string& ID, DragHandler PassedHandler) : InterfaceComponent(ID), Handler(std::move(PassedHandler))
{}

DragComponent::~DragComponent()
{
    if (DeviceManagerRef())
    {
        ResetAllDragData();
    }
}

// Lets go of the fingers without reporting an end to the handler.
void DragComponent::ResetAllDragData()
{
    if (GetNumDraggingFingers() > 0)
    {
        Fingers = {};
        SetFrameRate();
    }
}

void DragComponent::OnInput(InputEvent& Event)
{
    const int Slot = Event.Finger;
    // Slots 0 and 1 are the ones that Fingers is used with; without multitouch only the first
    // finger counts.
    if (Slot > (bShouldUseMultitouch ? 1 : 0))
    {
        return;
    }
    if (!TakesInput())
    {
        // A drag that was under way when input was shut off still ends on release, or its finger
        // would count as held and keep the frame rate up.
        if (Fingers[Slot].bIsDragging && IsRelease(Event))
        {
            End(Slot, Event.Position);
        }
    }
    else if (!Fingers[Slot].bIsDragging)
    {
        if (IsPress(Event) && Contains(Event.Position))
        {
            Event.bHandled = true;
            Start(Slot, Event.Position);
        }
    }
    else if (Event.Kind == InputKind::MouseMotion || Event.Kind == InputKind::TouchDrag)
    {
        Move(Slot, Event.Position);
    }
    else
    {
        // Nobody goes back or turns a page in the middle of a drag.
        Event.bHandled = true;
        if (IsRelease(Event))
        {
            End(Slot, Event.Position);
        }
    }
}

void DragComponent::Start(int Slot, Vector2 Point)
{
    Fingers[Slot] = {true, Point};
    Followed = GetPointer();
    OvershotAmount = {};
    // Keeps the component from jumping to the pointer's angle. Gripped at 50 degrees while turned
    // by 20, it stores 30, so a pointer at 60 asks for a rotation of 30.
    RotationAdjusment = GetPointerAngle() - GetRotation();
    UpdateLastEventPosition(Point);
    Report(DragEvent::Start, Slot);
    if (bShouldBringToFront)
    {
        RaiseComponent();
    }
}

void DragComponent::Move(int Slot, Vector2 Point)
{
    // Has to be read before the finger's new position is stored.
    const double OldSpread = GetSpread();
    Fingers[Slot].Position = Point;
    const bool bFollows = bShouldDragExtend || Contains(Point);
    DragData Data;
    if (bUseAsRotation)
    {
        Data.Rotation = Math::GetShortestAngle(GetRotation(), GetPointerAngle() - RotationAdjusment);
        if (bFollows)
        {
            AddComponentRotation(Data.Rotation);
        }
        Report(DragEvent::Moved, Slot, Data);
        return;
    }
    const Transform Around = GetSurroundings();
    const Vector2 Before = GetPosition();
    // This also moves Followed on, so it is called once for each movement, even if the component
    // is not to move.
    const Vector2 Asked = FollowPointer();
    Vector2 Way = DropOvershoot(Asked);
    if (const double Spread = GetSpread(); OldSpread > 0.0 && Spread > 0.0)
    {
        // What lies between the fingers stays there.
        Data.Factor = MultiplyComponentScale(Spread / OldSpread, MinComponentScale, MaxComponentScale);
        // Scaling works about the pivot, so the pivot itself has to shift. At 100 with the
        // midpoint at 160, a factor of 1.5 gives (100 - 160) * 0.5 = -30; from 70, what was 60
        // away is now 90 away, at 160 again. At a scale limit the factor is 1 and nothing shifts.
        Way += (Before + Way - Around.Inverse() * GetPointer()) * (Data.Factor - 1.0);
    }
    if (bShouldMoveOnDrag && bFollows)
    {
        SetComponentToPositionByDeltaPos(Way);
    }
    // Way is a distance, so the origin that the transform adds is taken off again.
    Data.Delta = Around * Way - Around.Origin;
    Report(DragEvent::Moved, Slot, Data);
    // Comes after Report so that it also counts what the handler did to the position.
    OvershotAmount += GetPosition() - (Before + Asked);
}

void DragComponent::End(int Slot, Vector2 Point)
{
    // Cleared before GetPointer is asked, which then gives the finger that is still held.
    Fingers[Slot].bIsDragging = false;
    Followed = GetPointer();
    OvershotAmount = {};
    for (BaseComponent* Each : WithTethered())
    {
        Each->UpdatePositionOfComponent();
    }
    UpdateLastEventPosition(Point);
    Report(DragEvent::End, Slot);
}

void DragComponent::Report(DragEvent Event, int Slot, DragData Data)
{
    Data.Midpoint = GetPointer();
    Data.Slot = Slot;
    Data.NumDraggingFingers = GetNumDraggingFingers();
    SetFrameRate();
    // A screen that has let go of it while it was held doesn't know it any more.
    if (!ParentNodeRef || ParentNodeRef->GetComponentByName(ComponentID) == this)
    {
        Handler(ComponentID, Event, Data);
    }
}

void DragComponent::SetFrameRate() const
{
    DeviceManager& Device = *DeviceManagerRef();
    GetNumDraggingFingers() > 0 ? Device.SetMaxTargetFPS() : Device.SetMinTargetFPS();
}

int DragComponent::GetNumDraggingFingers() const
{
    return static_cast<int>(std::ranges::count(Fingers, true, &Finger::bIsDragging));
}

Vector2 DragComponent::GetPointer() const
{
    if (GetNumDraggingFingers() == 2)
    {
        return (Fingers[0].Position + Fingers[1].Position) * 0.5;
    }
    // When no finger is held, this is the last position of the first one.
    return Fingers[Fingers[1].bIsDragging ? 1 : 0].Position;
}

double DragComponent::GetSpread() const
{
    // Zero stands for no pinch, and Move tests for it before it divides.
    return GetNumDraggingFingers() == 2 ? (Fingers[0].Position - Fingers[1].Position).Length() : 0.0;
}

double DragComponent::GetPointerAngle() const
{
    const Vector2 Way = GetPointer() - GetGlobalPosition();
    return ToDegrees(std::atan2(Way.Y, Way.X));
}

Vector4QLM DragComponent::GetRectBoundsAbs() const
{
    return ScreenManagerRef()->GetBoundingBoxForConstraints(RectBounds, GetFraming());
}

void DragComponent::ConstrainComponentToBounds()
{
    GetRectBoundsAbs().PrintVector();
    SetComponentToPosition(Math::ProjectPointInsideRect(GetPosition(), GetRectBoundsAbs()));
}

// How far the area is to move. Where a bound holds it, the pointer has to come back to the bound first.
Vector2 DragComponent::FollowPointer()
{
    const Transform Around = GetSurroundings();
    const Vector2 Start = Around.Inverse() * Followed;
    Vector2 Way = Around.Inverse() * GetPointer() - Start;
    if (!bShouldIgnoreBounds)
    {
        const Vector2 Goal = GetPosition() + Way;
        Way += Math::ProjectPointInsideRect(Goal, GetRectBoundsAbs()) - Goal;
    }
    // Only the allowed part counts as followed. At 90 with a bound at 100, a pointer that goes 30
    // moves the area by 10 and stays 20 ahead, so it must come back 20 before the area leaves the
    // bound.
    Followed = Around * (Start + Way);
    return Way;
}

// On each axis on which the area is elsewhere than the pointer asked, a movement counts only if it brings them together. A pixel is
// rounding.
Vector2 DragComponent::DropOvershoot(Vector2 Delta) const
{
    const auto Drop = [this](double Way, double Overshot) {
        // If the area was held while the pointer asked for 10, Overshot is -10. A way back of -4
        // would make it -14 and is dropped, after which Move brings Overshot to -6.
        return !bShouldIgnoreOvershooting && std::abs(Overshot) > 1.0 && std::abs(Overshot + Way) >= std::abs(Overshot) ? 0.0 : Way;
    };
    return {Drop(Delta.X, OvershotAmount.X), Drop(Delta.Y, OvershotAmount.Y)};
}
