/*
 * Tests how components are placed, moved, tethered, named, animated and masked. Most tests create
 * components through the factory on a shared screen, change the component or the window, and
 * compare boxes in pixels. The starting window is 1600 by 900, which the expected numbers rest on.
 * The last test needs real pixels, so it sets up its own program, draws offscreen and reads the
 * image.
 */
#include "Engine/System/Console.h"
#include "Tests/TestFilm.h"
#include "Tests/TestScreen.h"

#include <algorithm>

class Components : public ScreenTest
{};

// Where a picture is drawn on the canvas, from what the renderer is given.
static Vector4QLM GetDrawnBox(const Picture& Drawn)
{
    // The frame's corners go through the global transform, so scale and pivot are included, and
    // the result can be compared with what the component itself reports.
    const Transform Place = Drawn.GetGlobalTransform();
    const Vector2 Start = Place * Drawn.GetOffset();
    const Vector2 End = Place * (Drawn.GetOffset() + Drawn.GetFrameSize());
    return {Start.X, Start.Y, End.X, End.Y};
}

TEST_F(Components, DrawPicturesInTheirBoxWithThePivotAtItsCorner)
{
    struct
    {
        IntPair Frames;
        Vector2 Pivot;
        Vector2 Scale;
        Vector4QLM Expected;
    } Cases[] = {
        {{1, 1}, {0.0, 0.0}, {1.0, 1.0}, {10, 20, 110, 70}},   {{1, 1}, {0.5, 0.5}, {1.0, 1.0}, {-40, -5, 60, 45}},
        {{1, 1}, {0.5, 0.5}, {2.0, 2.0}, {-90, -30, 110, 70}}, {{4, 2}, {0.0, 0.0}, {1.0, 1.0}, {10, 20, 110, 70}},
        {{4, 2}, {1.0, 0.5}, {1.0, 1.0}, {-90, -5, 10, 45}},
    };
    // The pivot is the point of the picture that lands on the box's corner at 10, 20, and scaling
    // keeps that point in place. With the pivot in the middle and a scale of 2, the 100 by 50 box
    // becomes 200 by 100 around the corner: from -90, -30 to 110, 70.
    for (const auto& [Frames, Pivot, Scale, Expected] : Cases)
    {
        auto* Shown = Factory.LoadSpriteWithCustomPosition("sheet.png", Frames.X, Frames.Y, Frames.X * Frames.Y, 1.0, Screen, "sheet");
        // Cut into 4 by 2 frames, this image has frames of 100 by 100 instead of 400 by 200, yet
        // the box must be filled all the same.
        Shown->SetImageTexture(Texture::FromImage(Image(400, 200)));
        Shown->SetPositionOffset(Pivot);
        Shown->SetDimensionOfRect({10, 20, 110, 70});
        Shown->SetComponentScale(Scale);
        ExpectNear(GetDrawnBox(*Shown->BaseImage), Expected);
        ExpectNear(Shown->GetComponentDimension(), Expected);
    }
}

TEST_F(Components, ComeBackToTheirPlaceInEveryWindow)
{
    Screen->SetFraming({.ScreenShiftX = 0.1});
    auto* InScene = Factory.LoadColoredRectFromConstraints(Vector4QLM::FromEdges(0.25, 0.5, 0.5, 1.0), Screen, "scene");
    auto* InInterface = Factory.LoadUIColoredRectFromConstraints(Vector4QLM::FromEdges(0.25, 0.5, 0.5, 1.0), Screen, "interface");
    auto* AtPoint = Factory.LoadImageFromPosition("lamp.png", {0.5, 0.5}, {0.1, 0.1}, Screen, "point", {0.5, 0.5});
    auto* Placed = Factory.LoadImageWithCustomPosition("lamp.png", Screen, "custom");
    Placed->SetDimensionOfRect({1, 2, 3, 4});
    auto* Film = Factory.LoadFullscreenVideo("none", Screen, "film");

    // The shift adds 0.1 of the width: the left edge is 0.25 * 1600 + 160 = 560.
    ExpectNear(InScene->GetComponentDimension(), {560, 450, 960, 900});
    ExpectNear(AtPoint->GetComponentDimension(), {880, 405, 1040, 495});

    ResizeWindow({2400, 1080});
    // In this wide window the scene is 2160 by 1215 and centred, so it begins at 120 and hangs
    // over by 67.5 above and below. The left edge is 120 + 540 + 216 = 876, the bottom 1215 - 67.5
    // = 1147.5.
    ExpectNear(InScene->GetComponentDimension(), {876, 540, 1416, 1147.5});
    // The interface has the same 2160 in width but keeps to the window's height, and the scene's
    // shift does not apply to it.
    ExpectNear(InInterface->GetComponentDimension(), {660, 540, 1200, 1080});
    // A film keeps its shape of 16 to 9 and fits in whole, which leaves 240 free on either side.
    ExpectNear(Film->GetComponentDimension(), {240, 0, 2160, 1080});
    // A box set by hand in pixels has no share of the window to be worked out from, so it stays.
    ExpectNear(Placed->GetComponentDimension(), {1, 2, 3, 4});
}

TEST_F(Components, StayWhereTheyWereMovedToWhenTheWindowChanges)
{
    const Vector4QLM Box = Vector4QLM::FromEdges(0.1, 0.1, 0.2, 0.2);
    BaseComponent* Moved[] = {
        Factory.LoadColoredRectFromConstraints(Box, Screen, "box"),
        Factory.LoadUIColoredRectFromConstraints(Box, Screen, "interface"),
        Factory.LoadImageFromPosition("lamp.png", {0.1, 0.1}, {0.1, 0.1}, Screen, "point"),
        Factory.LoadDragCircleButtonFromPosition({0.1, 0.1}, 0.05, Screen, {}, "circle"),
    };
    for (BaseComponent* Each : Moved)
    {
        Each->SetComponentToPosition({800, 450});
        // Comes after the move and before the resize: the new place, not the one given at loading,
        // has to scale with the window.
        Each->UpdatePositionOfComponent();
    }
    ResizeWindow({800, 450});
    for (BaseComponent* Each : Moved)
    {
        SCOPED_TRACE(Each->ComponentID);
        ExpectNear(Each->GetPosition(), {400, 225});
        // Sizes still follow the shares given at loading: 0.1 of 800 by 450 is 80 by 45. The
        // circle takes 0.05 of the width to each side of its centre and so stays round.
        ExpectNear(Each->GetComponentSize(), Each->ComponentID == "circle" ? Vector2{80, 80} : Vector2{80, 45}, 0.5);
    }
}

TEST_F(Components, FollowTheOneTheyAreTetheredTo)
{
    auto* Piece = Factory.LoadEmptyComponent(Screen, "piece");
    auto* Picture = Factory.LoadEmptyComponent(Screen, "picture");
    auto* Shadow = Factory.LoadEmptyComponent(Screen, "shadow");
    auto* Other = Factory.LoadEmptyComponent(Screen, "other");
    Picture->SetPosition({5, 5});
    Piece->AddTetheredComponent(Picture);
    Picture->AddTetheredComponent(Shadow);

    Piece->SetComponentToPosition({10, 20});
    // Tethered components move by the same distance and keep their offset: 5, 5 becomes 15, 25.
    // The shadow hangs on the picture alone, so it shows that the move is passed down the chain.
    EXPECT_EQ(Picture->GetPosition(), Vector2(15, 25));
    EXPECT_EQ(Shadow->GetPosition(), Vector2(10, 20));
    // With false the piece moves alone, and the shadow stays where it was.
    Piece->SetComponentToPosition({0, 0}, false);
    EXPECT_EQ(Shadow->GetPosition(), Vector2(10, 20));

    Piece->SetComponentRotation(-90.0);
    // Angles are brought into one positive turn, and below, an alpha of 1.7 is cut to 1.0.
    EXPECT_EQ(Shadow->GetComponentRotation(), 270.0);
    Piece->SetComponentAlpha(1.7);
    EXPECT_EQ(Shadow->GetComponentAlpha(), 1.0);

    // A piece is drawn above its picture, and that above its shadow.
    Piece->RaiseComponent();
    // Other was made last and so lay above the rest; raising the piece has to lift its whole chain
    // over it.
    EXPECT_LT(Other->GetPlace(), Shadow->GetPlace());
    EXPECT_LT(Shadow->GetPlace(), Picture->GetPlace());
    EXPECT_LT(Picture->GetPlace(), Piece->GetPlace());
}

TEST_F(Components, AreNeverTetheredInARing)
{
    auto* First = Factory.LoadEmptyComponent(Screen, "first");
    auto* Second = Factory.LoadEmptyComponent(Screen, "second");
    First->AddTetheredComponent(Second);

    const ConsoleCapture Console;
    // A tether to itself, one back to its owner and one that exists already are each refused with
    // a line on the console. A ring would make moves run along the chain without end.
    First->AddTetheredComponent(First);
    Second->AddTetheredComponent(First);
    First->AddTetheredComponent(Second);
    EXPECT_EQ(Console.Lines.size(), 3u);
    EXPECT_EQ(First->GetAllTethered(), std::vector<BaseComponent*>{Second});
    EXPECT_TRUE(Second->GetAllTethered().empty());
}

TEST_F(Components, TakeOverTheirIDButLeaveTheEarlierOneOnTheScreen)
{
    auto* First = Factory.LoadColoredRectFromConstraints({0.0, 1.0, 0.0, 1.0}, Screen, "lamp");
    auto* Second = Factory.LoadColoredRectFromConstraints({0.0, 1.0, 0.0, 1.0}, Screen, "lamp");
    EXPECT_EQ(Screen->GetComponentByName("lamp"), Second);
    // The name now belongs to the second one, so that is the one removed. The short run lets it
    // leave the children before they are counted.
    Screen->RemoveComponentByName("lamp");
    Run.Run(0.1);
    EXPECT_FALSE(First->IsGone());
    EXPECT_EQ(Screen->GetChildren().size(), 1u);
}

TEST_F(Components, ShowFramesOfASheet)
{
    auto* Dial = Factory.LoadSpriteWithCustomPosition("dial.png", 6, 5, 30, 3.0, Screen, "dial");
    struct
    {
        int Asked;
        int Shown;
    } Cases[] = {{-1, 29}, {33, 3}, {12, 12}};
    // Frames wrap around the 30 of the sheet: -1 becomes 29, and 33 becomes 3.
    for (const auto& [Asked, Shown] : Cases)
    {
        Dial->SetFrame(Asked);
        EXPECT_EQ(Dial->GetFrame(), Shown);
    }

    // From nine over the last frames to zero, each held for a third of the time.
    Dial->AddCustomTrack("9_0", 0.0, 28, 0.9, 29, 0);
    Dial->PlayAnim("9_0");
    for (const int Shown : {28, 29, 0})
    {
        // Each frame is held for 0.3 seconds. Looking halfway through keeps the check away from
        // the moment of change, and the second half leads up to the next frame.
        Run.Run(0.15);
        EXPECT_EQ(Dial->GetFrame(), Shown);
        Run.Run(0.15);
    }
    EXPECT_FALSE(Dial->IsAnimPlaying());
}

TEST_F(Components, SizeTheirTextByTheWidthOfTheInterface)
{
    struct
    {
        IntPair Window;
        std::string Font;
        int Pixels;
    } Cases[] = {
        {{1920, 1080}, "default", 55},
        {{1920, 1080}, "kraskario.regular.ttf", 77},
        {{1600, 1200}, "default", 46},
        {{2400, 1080}, "default", 62},
    };
    // Sizes grow with the interface's width: 55 * 1600 / 1920 is about 46. In the window of 2400
    // the interface is 2160 wide, which gives about 62.
    for (const auto& [Window, Font, Pixels] : Cases)
    {
        auto* Text = Factory.LoadTextWithCustomPosition(Screen, "text", 50, Font);
        Text->SetCustomTextSize(10.0);
        // The detour through a small window shows that the size is worked out anew each time,
        // without rounding that adds up.
        ResizeWindow({800, 450});
        ResizeWindow(Window);
        EXPECT_EQ(Text->BaseLabel->GetFontSize(), Pixels);
    }
}

TEST_F(Components, ReportAFilmThatWasNeverNamed)
{
    auto* Film = Factory.LoadVideoWithCustomPosition("none", Screen, "film");
    const ConsoleCapture Console;
    // "none" names no file, so playing has to report that and leave the video stopped.
    Film->PlayVideo();
    EXPECT_TRUE(Console.Has("ERROR: Video stream is null"));
    EXPECT_FALSE(Film->BaseVideo->IsPlaying());
}

TEST(Masks, LetPicturesAndFilmsThroughWhereTheyAreOpaque)
{
    // Drawing offscreen gives pixels that can be read back below.
    TestProgram Run({1920, 1080}, "Windows", "en", Display::Offscreen);
    auto* Level = Run.Game.Nodes.GetRoot().Create<BaseLevel>();
    auto* Screen = Level->RootSceneNode->Create<Base2D>();
    ComponentManager& Factory = *ComponentManagerRef();
    const auto LoadWhite = [&](int OpaqueColumns, const std::string& ID) {
        Image White(4, 4);
        for (int Y = 0; Y < 4; ++Y)
        {
            // A pixel has four bytes, so two opaque columns are the first eight bytes of a row;
            // the rest stays as a new image has it.
            std::fill(White.At(0, Y), White.At(0, Y) + 4 * OpaqueColumns, 255);
        }
        auto* Loaded = Factory.LoadEmptyImageWithCustomPosition(Screen, ID);
        Loaded->SetImageTexture(Texture::FromImage(std::move(White)));
        return Loaded;
    };
    auto* Mask = LoadWhite(2, "mask");
    Mask->SetDimensionOfRect({100, 100, 300, 300});
    auto* Shown = LoadWhite(4, "picture");
    const auto File = Run.Folder.Path / "white.ogv";
    WriteFilm(File, {32, 32}, 5, [](int, int, int) { return 235; });
    auto* Film = Factory.LoadVideoWithCustomPosition(ToText(File), Screen, "film");
    Film->PlayVideo(true);
    // The left half of the mask lets through what lies under it. Both are placed as if there were no mask.
    Shown->AddComponentToMask(Mask);
    Shown->SetDimensionOfRect({50, 110, 350, 190});
    Film->AddComponentToMask(Mask);
    Film->SetDimensionOfRect({50, 210, 350, 290});

    Run.Run(0.1);
    const Image Drawn = Run.Game.Pictures.DrawToImage(Run.Game.Nodes.GetRoot());
    // Row 150 crosses the picture and row 250 the film. The mask's opaque half reaches from 100 to
    // 200: 70 lies left of the mask, 130 in that half, 270 in the clear half and 330 beyond the
    // mask.
    for (const int Y : {150, 250})
    {
        EXPECT_LT(Drawn.At(70, Y)[0], 10);
        EXPECT_GT(Drawn.At(130, Y)[0], 240);
        EXPECT_LT(Drawn.At(270, Y)[0], 10);
        EXPECT_LT(Drawn.At(330, Y)[0], 10);
    }
    // This point lies between picture and film but under the opaque half, so it shows that the
    // mask itself is not drawn.
    EXPECT_LT(Drawn.At(130, 200)[0], 10);
}
