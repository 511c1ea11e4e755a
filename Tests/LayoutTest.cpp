/*
 * Checks how relative positions and boxes become pixels for windows of several shapes. Corners are
 * sent through the scene, interface, home screen and global conversions and compared with expected
 * pixels, and some are converted back again. A layout depends only on the window size and an
 * optional shift given to its constructor, so the cases don't influence each other.
 */
#include "Scripts/Manager/Layout.h"
#include "Tests/TestScreen.h"

// Where the design area's top left and bottom right corners come to lie.
struct Corners
{
    Vector2 TopLeft;
    Vector2 BottomRight;
};

TEST(Layout, FramesTheDesignAreaOfScenes)
{
    // The design area keeps its 16:9 shape. At 2400 x 1080 it is 2160 wide, twice the window's
    // height, and therefore 1215 high, so 67.5 pixels stick out above and below. At 1600 x 1200 it
    // is 1000 high and so 1777.78 wide, which puts 88.89 beyond each side. A shift of 0.1 moves
    // the area by a tenth of its size.
    struct
    {
        Vector2 Window;
        Framing Frame;
        Corners Expected;
    } Cases[] = {
        {{1920, 1080}, {}, {{0, 0}, {1920, 1080}}},
        {{1920, 1080}, {.ScreenShiftX = 0.1, .ScreenShiftY = -0.1}, {{192, -108}, {2112, 972}}},
        {{2400, 1080}, {}, {{120, -67.5}, {2280, 1147.5}}},
        {{2400, 1080}, {.ScreenOffsetXBias = 0.0, .ScreenOffsetYBias = 0.8}, {{144, -54}, {2256, 1134}}},
        {{1600, 1200}, {}, {{-88.89, 100}, {1688.89, 1100}}},
        {{1600, 1200}, {.ScreenOffsetXBias = 0.0, .ScreenOffsetYBias = 0.8}, {{0, 150}, {1600, 1050}}},
    };
    for (const auto& [Window, Frame, Expected] : Cases)
    {
        SCOPED_TRACE(testing::Message() << Window.X << " x " << Window.Y);
        const Layout Fitted(Window);
        ExpectNear(Fitted.GetXYForLeadingTop({0, 0}, Frame), Expected.TopLeft);
        ExpectNear(Fitted.GetXYForLeadingTop({1, 1}, Frame), Expected.BottomRight);
        // Fractions are multiplied by 1000, because a tolerance made for pixels would hide an
        // error in numbers between 0 and 1.
        ExpectNear(Fitted.GetLeadingTopForXY(Expected.TopLeft, Frame) * 1000.0, {0, 0});
        ExpectNear(Fitted.GetLeadingTopForXY(Expected.BottomRight, Frame) * 1000.0, {1000, 1000});
        ExpectNear(Fitted.GetAbsWidthHeightForRelWidthHeight({1, 1}, Frame), Expected.BottomRight - Expected.TopLeft);
    }
}

TEST(Layout, PlacesInterfaceHomeScreenAndSoundsInTheirOwnWays)
{
    // At 2000 x 1080 the interface fills the window, while at 2400 x 1080 it stops at 2160 and is
    // centred. The shift counts in parts of each area's own width: 0.035 * 2160 = 75.6 for the
    // interface, but 0.035 * 2400 = 84 for the global area, which spans the whole window.
    struct
    {
        Vector2 Window;
        double GlobalShift;
        Corners Interface;
        Corners HomeScreen;
        Corners Global;
    } Cases[] = {
        {{1920, 1080}, 0.0, {{0, 0}, {1920, 1080}}, {{0, 0}, {1920, 1080}}, {{0, 0}, {1920, 1080}}},
        {{2000, 1080}, 0.0, {{0, 0}, {2000, 1080}}, {{0, 0}, {2000, 1080}}, {{0, 0}, {2000, 1080}}},
        {{2400, 1080}, 0.0, {{120, 0}, {2280, 1080}}, {{120, 0}, {2280, 1080}}, {{0, 0}, {2400, 1080}}},
        {{2400, 1080}, 0.035, {{195.6, 0}, {2355.6, 1080}}, {{195.6, 0}, {2355.6, 1080}}, {{84, 0}, {2484, 1080}}},
        {{1600, 1200}, 0.0, {{0, 100}, {1600, 1100}}, {{0, 100}, {1600, 1100}}, {{0, 0}, {1600, 1200}}},
    };
    for (const auto& [Window, GlobalShift, Interface, HomeScreen, Global] : Cases)
    {
        SCOPED_TRACE(testing::Message() << Window.X << " x " << Window.Y << ", shifted by " << GlobalShift);
        const Layout Fitted(Window, GlobalShift);
        ExpectNear(Fitted.GetUIXYForLeadingTop({0, 0}), Interface.TopLeft);
        ExpectNear(Fitted.GetUIXYForLeadingTop({1, 1}), Interface.BottomRight);
        ExpectNear(Fitted.GetScreenSpaceXYForLeadingTop({0, 0}), HomeScreen.TopLeft);
        ExpectNear(Fitted.GetScreenSpaceXYForLeadingTop({1, 1}), HomeScreen.BottomRight);
        ExpectNear(Fitted.GetGlobalXYForLeadingTop({0, 0}), Global.TopLeft);
        ExpectNear(Fitted.GetGlobalXYForLeadingTop({1, 1}), Global.BottomRight);
        // A pixel turned into a fraction and back by the interface's conversion must come out
        // unchanged for each window and shift.
        ExpectNear(Fitted.GetUIXYForLeadingTop(Fitted.GetLeadingTopForXY({700, 600})), {700, 600});
    }
}

TEST(Layout, HangsTheHomeScreenFromTheTopLeftCorner)
{
    // The interface keeps the middle in the middle; the home screen keeps distances from the corner.
    const Layout Narrow({1600, 1000});
    ExpectNear(Narrow.GetUIXYForLeadingTop({0.5, 0.5}), {800, 500});
    // A height of 1000 belongs to a 16:9 width of 1777.78, and half of that is 888.89.
    ExpectNear(Narrow.GetScreenSpaceXYForLeadingTop({0.5, 0.5}), {888.89, 500});
}

TEST(Layout, TurnsConstraintBoxesIntoPixels)
{
    const Layout Wide({2400, 1080});
    const Vector4QLM LeftHalf = Vector4QLM::FromEdges(0, 0, 0.5, 1);
    // The area is 2160 wide and starts at 120, so its left half ends at 120 + 1080 = 1200. The
    // scene's box reaches beyond the window's top and bottom, while the interface's box stays
    // inside.
    ExpectNear(Wide.GetBoundingBoxForConstraints(LeftHalf), {120, -67.5, 1200, 1147.5});
    ExpectNear(Wide.GetUIBoundingBoxForConstraints(LeftHalf), {120, 0, 1200, 1080});
    ExpectNear(Layout::GetBoundingBoxForConstraintsFromBoundingBox(LeftHalf, {100, 200, 300, 600}), {100, 200, 200, 600});
    // Without an argument the shape is 16:9, so 1080 * 16 / 9 = 1920 pixels are centred in 2400.
    // With 1.6, the width of 1600 gives a height of 1000.
    ExpectNear(Wide.GetBoundingBoxForFullscreenComponent(), {240, 0, 2160, 1080});
    ExpectNear(Layout({1600, 1200}).GetBoundingBoxForFullscreenComponent(1.6), {0, 100, 1600, 1100});
}

TEST(Layout, DerivesOneEdgeFromTheShape)
{
    const double Derived = Layout::DerivedEdge;
    // The constraints are given as left, right, top and bottom, with right and bottom as
    // reciprocals, but the boxes come out as left, top, right and bottom. One edge may be replaced
    // by the mark and then follows from the other three and the shape.
    struct
    {
        Vector4QLM Constraints;
        Vector4QLM Expected;
    } Cases[] = {
        {{Derived, 1 / 0.5, 0.2, 1 / 0.4}, {10, 20, 50, 40}}, {{0.1, Derived, 0.2, 1 / 0.4}, {10, 20, 50, 40}},
        {{0.1, 1 / 0.5, Derived, 1 / 0.9}, {10, 70, 50, 90}}, {{0.1, 1 / 0.5, 0.2, Derived}, {10, 20, 50, 40}},
        {{0.1, 1 / 0.5, 0.2, 1 / 0.9}, {10, 20, 50, 40}}, // without a mark it is the bottom
    };
    for (const auto& [Constraints, Expected] : Cases)
    {
        const Layout Fitted({1600, 900});
        // In the first case the height is 20% of 900, which is 180 pixels. The shape 2 * 16 / 9
        // makes that 640 wide, or 40% of 1600, so the left edge lies at 50 - 40 = 10.
        const Vector4QLM Box = Fitted.GetUIBoundingBoxForConstraintsAndAR(Constraints, 2.0 * 16 / 9);
        // Dividing by 16 and 9 turns the pixels of the 1600 x 900 window into percent.
        ExpectNear(Vector4QLM{Box.X / 16, Box.Y / 9, Box.Z / 16, Box.W / 9}, Expected);
    }
}
