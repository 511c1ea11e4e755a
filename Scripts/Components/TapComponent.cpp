/*
 * Turns a press and its release into one call of the handler. The press is remembered between the
 * two events, and a dropped item reaches the same handler without one.
 */
#include "Scripts/Components/TapComponent.h"

#include "Scripts/Scene/Base2D.h"

TapComponent::TapComponent(const std::string& ID, TapHandler PassedHandler, const std::string& NodePrefix)
    : InterfaceComponent(ID, NodePrefix), Handler(std::move(PassedHandler))
{}

bool TapComponent::TakesInput() const
{
    return InterfaceComponent::TakesInput() && (!IsBox() || (IsVisible() && GetParent()->IsVisible()));
}

void TapComponent::TakeDrop(Vector2 Point)
{
    UpdateLastEventPosition(Point);
    Handler(ComponentID);
}

void TapComponent::OnInput(InputEvent& Event)
{
    if (Event.Finger > 0)
    {
        return;
    }
    if (!TakesInput())
    {
        // Forgets the press, so that a release after it takes input again doesn't count as a tap.
        bIsPressed = false;
    }
    else if (IsPress(Event))
    {
        bIsPressed = Event.bHandled = Contains(Event.Position);
    }
    else if (bIsPressed && IsRelease(Event))
    {
        bIsPressed = false;
        // From a circle or polygon the finger may slip off, but who lets go beside a path doesn't take it.
        if ((!IsBox() && !bLeadsOut && Event.Position != Nowhere) || Contains(Event.Position))
        {
            Event.bHandled = true;
            // Noted before the handler runs, so that the handler can already ask for it, and noted
            // even when the screen takes no taps.
            UpdateLastEventPosition(Event.Position);
            if (!ParentNodeRef || ParentNodeRef->bCanInteractWithTapComponents)
            {
                Handler(ComponentID);
            }
        }
    }
}
