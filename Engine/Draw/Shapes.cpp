/*
 * Draws a rectangle of one colour, and limits what the children of a box may cover. The limit
 * travels down in the drawing state, so nested boxes can only narrow it.
 */
#include "Engine/Draw/Shapes.h"

#include "Engine/Draw/Canvas.h"

#include <algorithm>
#include <array>

void ColourFill::OnDraw(Canvas& Target) const
{
    Target.Fill({{}, Size}, Filling);
}

void ClipBox::OnDrawChildren(DrawState& State) const
{
    // All four corners are needed because a turned box is clipped by the upright rectangle around
    // it.
    const std::array<Vector2, 4> Corners = {State.Place * Vector2(), State.Place * Vector2{Size.X, 0.0}, State.Place * Vector2{0.0, Size.Y},
                                            State.Place * Size};
    const auto [Left, Right] = std::ranges::minmax(Corners, {}, &Vector2::X);
    const auto [Top, Bottom] = std::ranges::minmax(Corners, {}, &Vector2::Y);
    Vector2 Start{Left.X, Top.Y};
    Vector2 End{Right.X, Bottom.Y};
    if (State.Clip)
    {
        Start = {std::max(Start.X, State.Clip->Position.X), std::max(Start.Y, State.Clip->Position.Y)};
        End = {std::min(End.X, State.Clip->End().X), std::min(End.Y, State.Clip->End().Y)};
    }
    // Boxes that don't meet give an empty clip: an end at 100 and a start at 150 become width 0,
    // not -50.
    State.Clip = Rect{Start, {std::max(0.0, End.X - Start.X), std::max(0.0, End.Y - Start.Y)}};
}
