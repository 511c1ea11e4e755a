#pragma once

#include "Scripts/Components/Placement.h"

// How the 16:9 design area, on which everything is placed, lies on a window of any shape. Between MinAR and MaxAR it fills the window
// and is cropped; beyond them it has bars beside it. Points of the design area ("leading top") are fractions of its size, measured
// from its top left corner; XY are pixels of the window.
//
// There are four ways to place something:
// - scenes move and crop the design area as their framing says, and what lies outside the window stays there;
// - the interface ("UI") stays within the window;
// - the home screen ("screen space") hangs the design area from the window's top left corner;
// - sounds ("global") use fractions of the window itself.
class Layout
{
public:
    static constexpr double VisibleAR = 1.777777; // of the design area
    static constexpr double MinAR = 1.6;
    static constexpr double MaxAR = 2.0;

    // The global shift moves everything to the right by a fraction of the width.
    explicit Layout(Vector2 PassedScreenSize, double PassedScreenGlobalShiftX = 0.0);

    void UpdateScreen(Vector2 NewScreenSize) { ScreenSize = NewScreenSize; }
    Vector2 GetScreenSize() const { return ScreenSize; }
    double GetScreenAR() const { return ScreenSize.X / ScreenSize.Y; }
    double GetViewableAR() const; // the window's, but never beyond MinAR and MaxAR

    // Scenes

    Vector2 GetXYForLeadingTop(Vector2 LeadingTop, const Framing& Frame = {}) const;
    Vector2 GetLeadingTopForXY(Vector2 XY, const Framing& Frame = {}) const;
    Vector4QLM GetBoundingBoxForConstraints(const Vector4QLM& BoxConstraints, const Framing& Frame = {}) const;

    // Sizes, as fractions of the design area's and in pixels. The home screen's are the same.
    double GetAbsWidthForRelWidth(double WidthRel, const Framing& Frame = {}) const;
    Vector2 GetAbsWidthHeightForRelWidthHeight(Vector2 WidthHeightRel, const Framing& Frame = {}) const;
    Vector2 GetRelWidthHeightForAbsWidthHeight(Vector2 WidthHeightAbs, const Framing& Frame = {}) const;

    // Interface. Within the window GetLeadingTopForXY leads back.

    Vector2 GetUIXYForLeadingTop(Vector2 LeadingTop) const;
    Vector2 GetUIAbsWidthHeightForRelWidthHeight(Vector2 WidthHeightRel) const;
    Vector4QLM GetUIBoundingBoxForConstraints(const Vector4QLM& BoxConstraints) const;

    // The edge that holds DerivedEdge, else the bottom one, follows from the others and the shape (width / height).
    static constexpr double DerivedEdge = -9999.0;
    Vector4QLM GetUIBoundingBoxForConstraintsAndAR(const Vector4QLM& BoxConstraints, double AR) const;

    // Home screen

    Vector2 GetScreenSpaceXYForLeadingTop(Vector2 LeadingTop) const;

    // The window itself

    Vector2 GetGlobalXYForLeadingTop(Vector2 LeadingTop) const;
    Vector2 GetCenterOfScreen() const { return GetGlobalXYForLeadingTop({0.5, 0.5}); }

    // A centred box of the given shape that fills the window's height where the window is wider than the design area, else its width.
    Vector4QLM GetBoundingBoxForFullscreenComponent(double AspectRatio = 16.0 / 9.0) const;

    // The pixel box of a component. Circles and polygons have none.
    Vector4QLM GetBoundingBoxForPlacement(const Placement& Place, const Framing& Frame = {}) const;

    // Inside another pixel box, such as a panel's

    static Vector2 GetXYForLeadingTopFromBoundingBox(Vector2 LeadingTop, const Vector4QLM& BoundingBox);
    static Vector4QLM GetBoundingBoxForConstraintsFromBoundingBox(const Vector4QLM& BoxConstraints, const Vector4QLM& BoundingBox);

private:
    // The design area in pixels. Its corner lies at minus the offset: beyond the window where it is cropped, inside it beside a bar.
    struct Area
    {
        Vector2 Size;
        Vector2 Offset;
    };
    Area GetArea(const Framing& Frame = {}) const;

    Vector2 ScreenSize;
    Vector2 ScreenGlobalShift;
};
