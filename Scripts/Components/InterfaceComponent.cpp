/*
 * Gives touchable areas their shape, tests points against it and draws it where the screen shows
 * its hot spots. Circles and polygons share one list of corners in pixels, and a box is simply the
 * case in which that list is empty. A resize derives the corners anew from the placement's
 * fractions, and the hit test and the drawing then work from the same corners.
 */
#include "Scripts/Components/InterfaceComponent.h"

#include "Engine/Draw/Canvas.h"
#include "Scripts/Manager/ScreenManager.h"
#include "Scripts/Scene/Base2D.h"

#include <algorithm>

InterfaceComponent::InterfaceComponent(const std::string& ID, const std::string& NodePrefix)
    : BaseComponent(NodePrefix, ID), OutlineText(ID)
{
    SetListening(true);
}

bool InterfaceComponent::IsPress(const InputEvent& Event)
{
    return Event.bPressed && (Event.Kind == InputKind::Touch || Event.Button == MouseButton::Left);
}

bool InterfaceComponent::IsRelease(const InputEvent& Event)
{
    return !Event.bPressed && (Event.Kind == InputKind::Touch || Event.Button == MouseButton::Left);
}

void InterfaceComponent::UpdateLastEventPosition(Vector2 Point)
{
    if (ParentNodeRef)
    {
        ParentNodeRef->SetLastEventLocation(Point);
    }
}

void InterfaceComponent::SetSizeAndPositionOfPolygon(Vector2 Centre, const std::vector<Vector2>& Corners)
{
    // These corners decide what kind of area it is: an empty list would make it a box again.
    Outline = Corners;
    SetPosition(Centre);
    Redraw();
}

void InterfaceComponent::SetSizeAndPositionOfCircle(Vector2 Centre, double Radius)
{
    std::vector<Vector2> Corners;
    for (int Side = 0; Side < Place.NumberOfSides; ++Side)
    {
        // The first corner lies at the radius along X, and with 32 sides the next follow 11.25
        // degrees apart. The corners lie on the circle, so the edges run slightly inside it.
        const double Angle = 2.0 * Pi * Side / Place.NumberOfSides;
        Corners.push_back(Vector2{std::cos(Angle), std::sin(Angle)} * Radius);
    }
    SetSizeAndPositionOfPolygon(Centre, Corners);
}

void InterfaceComponent::ResizeComponent(bool bShouldUpdatePosition, bool bShouldUpdateScale)
{
    const ScreenManager& Screen = *ScreenManagerRef();
    const Framing Frame = GetFraming();
    // Circles and polygons start from the fractions each time, so rounding doesn't build up over
    // many resizes. For them both flags go unused: place and corners are always set together.
    if (Place.Way == Placement::Kind::Circle)
    {
        SetSizeAndPositionOfCircle(Screen.GetXYForLeadingTop(Place.Point, Frame), Screen.GetAbsWidthForRelWidth(Place.Radius, Frame));
    }
    else if (Place.Way == Placement::Kind::Polygon)
    {
        std::vector<Vector2> Corners;
        for (const Vector2 Corner : Place.Corners)
        {
            Corners.push_back(Screen.GetAbsWidthHeightForRelWidthHeight(Corner, Frame));
        }
        SetSizeAndPositionOfPolygon(Screen.GetXYForLeadingTop(Place.Point, Frame), Corners);
    }
    else
    {
        BaseComponent::ResizeComponent(bShouldUpdatePosition, bShouldUpdateScale);
    }
}

// Even-odd: a ray from the point crosses the outline of a polygon around it an odd number of times.
bool InterfaceComponent::Contains(Vector2 Point) const
{
    if (IsBox())
    {
        return GetComponentDimension().IsPointInside(Point);
    }
    const Transform Global = GetGlobalTransform();
    bool bInside = false;
    // Starting from the last corner closes the outline without repeating the first one.
    Vector2 From = Global * Outline.back();
    for (const Vector2 Corner : Outline)
    {
        const Vector2 To = Global * Corner;
        // The first test skips level edges, so the division never meets a zero, and counts a
        // corner at the point's own height for one side only. An edge from (0, 0) to (10, 10)
        // crosses the height of point (3, 5) at X = 5; 3 is less, so the edge counts.
        if ((From.Y > Point.Y) != (To.Y > Point.Y) && Point.X < From.X + (To.X - From.X) * (Point.Y - From.Y) / (To.Y - From.Y))
        {
            bInside = !bInside;
        }
        From = To;
    }
    return bInside;
}

Vector4QLM InterfaceComponent::GetComponentDimension() const
{
    if (IsBox())
    {
        return BaseComponent::GetComponentDimension();
    }
    const Transform Global = GetGlobalTransform();
    const Vector2 First = Global * Outline.front();
    // It grows from the first corner, not from zeros, which would draw the canvas origin into the
    // box.
    Vector4QLM Box{First.X, First.Y, First.X, First.Y};
    for (const Vector2 Corner : Outline)
    {
        const Vector2 Shown = Global * Corner;
        Box = {std::min(Box.X, Shown.X), std::min(Box.Y, Shown.Y), std::max(Box.Z, Shown.X), std::max(Box.W, Shown.Y)};
    }
    return Box;
}

void InterfaceComponent::OnDraw(Canvas& Target) const
{
    if (!ParentNodeRef || !ParentNodeRef->ShowsHotSpots())
    {
        return;
    }
    const Colour Line{0.45f, 0.2f, 0.1f, 0.8f};
    std::vector<Vector2> Corners = Outline;
    if (IsBox())
    {
        const Vector2 Start = -(GetSize() * GetPositionOffset());
        const Vector2 End = Start + GetSize();
        Corners = {Start, {End.X, Start.Y}, End, {Start.X, End.Y}};
    }
    std::vector<Vertex> Edges;
    Vector2 TopLeft = Corners.front();
    double Right = TopLeft.X;
    Vector2 From = Corners.back();
    for (const Vector2 To : Corners)
    {
        TopLeft = {std::min(TopLeft.X, To.X), std::min(TopLeft.Y, To.Y)};
        Right = std::max(Right, To.X);
        const Vector2 Along = To - From;
        // Turns the edge by a right angle and shortens it to length 1, the thickness of the line:
        // (10, 0) gives (0, 1). The lower limit of 1 keeps two equal corners from dividing by
        // zero.
        const Vector2 Across = Vector2{-Along.Y, Along.X} / std::max(Along.Length(), 1.0);
        // Two triangles for each edge, together a thin four-sided strip.
        for (const Vector2 Corner : {From, To, To + Across, From, To + Across, From + Across})
        {
            Edges.push_back({Corner, {}, Line});
        }
        From = To;
    }
    Target.Mesh(nullptr, Edges);
    Letters = Letters ? Letters : Font::Load("");
    constexpr int LetterSize = 16;
    // The 8 leaves 4 on either side of the name. If 50 remain for a name 100 wide, 0.5 is raised
    // to 0.7 and the letters get size 11, so a long name may run past the outline.
    const double Room = (Right - TopLeft.X - 8.0) / std::max(Letters->GetWidth(OutlineText, LetterSize), 1.0);
    Letters->Draw(Target, OutlineText, static_cast<int>(LetterSize * std::clamp(Room, 0.7, 1.0)), TopLeft + Vector2{4.0, 2.0}, Line);
}
