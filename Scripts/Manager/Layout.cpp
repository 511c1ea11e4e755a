#include "Scripts/Manager/Layout.h"

#include "Scripts/Math/Math.h"

#include <algorithm>

// The pixel box of a constraint box whose corners are placed by the given function.
template <class Placing>
static Vector4QLM PlaceCorners(const Vector4QLM& BoxConstraints, const Placing& Place)
{
    const Vector2 TopLeft = Place(Vector2{BoxConstraints.X, BoxConstraints.Z});
    const Vector2 BottomRight = Place(Vector2{1.0 / BoxConstraints.Y, 1.0 / BoxConstraints.W});
    return {TopLeft.X, TopLeft.Y, BottomRight.X, BottomRight.Y};
}

static Vector2 Clamp(Vector2 Point, Vector2 Size)
{
    return {std::clamp(Point.X, 0.0, Size.X), std::clamp(Point.Y, 0.0, Size.Y)};
}

Layout::Layout(Vector2 PassedScreenSize, double PassedScreenGlobalShiftX)
    : ScreenSize(PassedScreenSize), ScreenGlobalShift{PassedScreenGlobalShiftX, 0.0}
{}

double Layout::GetViewableAR() const
{
    return std::clamp(GetScreenAR(), MinAR, MaxAR);
}

double Layout::GetForShape(double NarrowAR, double AtNarrow, double AtWidest) const
{
    return Math::LinearInterp(std::clamp(GetScreenAR(), NarrowAR, MaxAR), NarrowAR, MaxAR, AtNarrow, AtWidest);
}

// On windows wider than the design area its height is cropped, on others its width; the bias scales how much. The other side follows.
Layout::Area Layout::GetArea(const Framing& Frame) const
{
    const double Crop = GetViewableAR() / VisibleAR;
    const double Width = GetScreenAR() > VisibleAR ? ScreenSize.Y * (1.0 + Frame.ScreenOffsetYBias * (Crop - 1.0)) * VisibleAR
                                                   : ScreenSize.X * (1.0 + Frame.ScreenOffsetXBias * (1.0 / Crop - 1.0));
    const Vector2 Size{Width, Width / VisibleAR};
    return {Size, (Size - ScreenSize) / 2.0};
}

Vector2 Layout::GetXYForLeadingTop(Vector2 LeadingTop, const Framing& Frame) const
{
    const Area Design = GetArea(Frame);
    return (LeadingTop + Vector2{Frame.ScreenShiftX, Frame.ScreenShiftY} + ScreenGlobalShift) * Design.Size - Design.Offset;
}

Vector2 Layout::GetLeadingTopForXY(Vector2 XY, const Framing& Frame) const
{
    const Area Design = GetArea(Frame);
    return (XY + Design.Offset) / Design.Size - Vector2{Frame.ScreenShiftX, Frame.ScreenShiftY} - ScreenGlobalShift;
}

Vector4QLM Layout::GetBoundingBoxForConstraints(const Vector4QLM& BoxConstraints, const Framing& Frame) const
{
    return PlaceCorners(BoxConstraints, [&](Vector2 Corner) { return GetXYForLeadingTop(Corner, Frame); });
}

double Layout::GetAbsWidthForRelWidth(double WidthRel, const Framing& Frame) const
{
    return GetArea(Frame).Size.X * WidthRel;
}

Vector2 Layout::GetAbsWidthHeightForRelWidthHeight(Vector2 WidthHeightRel, const Framing& Frame) const
{
    return GetArea(Frame).Size * WidthHeightRel;
}

Vector2 Layout::GetRelWidthHeightForAbsWidthHeight(Vector2 WidthHeightAbs, const Framing& Frame) const
{
    return WidthHeightAbs / GetArea(Frame).Size;
}

Vector2 Layout::GetUIXYForLeadingTop(Vector2 LeadingTop) const
{
    const Area Design = GetArea();
    return Clamp(LeadingTop * Design.Size - Design.Offset, ScreenSize) + ScreenGlobalShift * Design.Size;
}

Vector2 Layout::GetUIAbsWidthHeightForRelWidthHeight(Vector2 WidthHeightRel) const
{
    return Clamp(GetArea().Size, ScreenSize) * WidthHeightRel;
}

Vector4QLM Layout::GetUIBoundingBoxForConstraints(const Vector4QLM& BoxConstraints) const
{
    return PlaceCorners(BoxConstraints, [&](Vector2 Corner) { return GetUIXYForLeadingTop(Corner); });
}

Vector4QLM Layout::GetUIBoundingBoxForConstraintsAndAR(const Vector4QLM& BoxConstraints, double AR) const
{
    Vector4QLM Box = GetUIBoundingBoxForConstraints(BoxConstraints);
    const auto IsDerived = [](double Edge) { return Edge < DerivedEdge + 1.0; };
    if (IsDerived(BoxConstraints.X))
    {
        Box.X = Box.Z - Box.GetSize().Y * AR;
    }
    else if (IsDerived(BoxConstraints.Y))
    {
        Box.Z = Box.X + Box.GetSize().Y * AR;
    }
    else if (IsDerived(BoxConstraints.Z))
    {
        Box.Y = Box.W - Box.GetSize().X / AR;
    }
    else
    {
        Box.W = Box.Y + Box.GetSize().X / AR;
    }
    return Box;
}

Vector2 Layout::GetScreenSpaceXYForLeadingTop(Vector2 LeadingTop) const
{
    const Area Design = GetArea();
    const Vector2 Bars{std::max(-Design.Offset.X, 0.0), std::max(-Design.Offset.Y, 0.0)};
    return Clamp(LeadingTop * Design.Size + Bars, ScreenSize) + ScreenGlobalShift * Design.Size;
}

Vector2 Layout::GetGlobalXYForLeadingTop(Vector2 LeadingTop) const
{
    return (LeadingTop + ScreenGlobalShift) * ScreenSize;
}

Vector4QLM Layout::GetBoundingBoxForFullscreenComponent(double AspectRatio) const
{
    const double Height = GetScreenAR() > VisibleAR ? ScreenSize.Y : ScreenSize.X / AspectRatio;
    const Vector2 TopLeft = GetCenterOfScreen() - Vector2{Height * AspectRatio, Height} / 2.0;
    return {TopLeft.X, TopLeft.Y, TopLeft.X + Height * AspectRatio, TopLeft.Y + Height};
}

Vector4QLM Layout::GetBoundingBoxForPlacement(const Placement& Place, const Framing& Frame) const
{
    switch (Place.Way)
    {
    case Placement::Kind::Constraints:
        return GetBoundingBoxForConstraints(Place.Box, Frame);
    case Placement::Kind::Interface:
        return Place.TargetAR > 0.0 ? GetUIBoundingBoxForConstraintsAndAR(Place.Box, Place.TargetAR)
                                    : GetUIBoundingBoxForConstraints(Place.Box);
    case Placement::Kind::Position:
    {
        const Vector2 Start = GetXYForLeadingTop(Place.Point, Frame);
        const Vector2 End = Start + GetAbsWidthHeightForRelWidthHeight(Place.Size, Frame);
        return {Start.X, Start.Y, End.X, End.Y};
    }
    case Placement::Kind::FullScreen:
        return GetBoundingBoxForFullscreenComponent();
    case Placement::Kind::Custom:
    case Placement::Kind::Circle:
    case Placement::Kind::Polygon:
        break;
    }
    return {};
}

Vector2 Layout::GetXYForLeadingTopFromBoundingBox(Vector2 LeadingTop, const Vector4QLM& BoundingBox)
{
    return BoundingBox.GetPosition() + BoundingBox.GetSize() * LeadingTop;
}

Vector4QLM Layout::GetBoundingBoxForConstraintsFromBoundingBox(const Vector4QLM& BoxConstraints, const Vector4QLM& BoundingBox)
{
    return PlaceCorners(BoxConstraints, [&](Vector2 Corner) { return GetXYForLeadingTopFromBoundingBox(Corner, BoundingBox); });
}
