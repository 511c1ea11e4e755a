/*
 * Builds small trees of nodes, draws them offscreen into an image and compares single pixels with
 * colours worked out by hand. The fixture holds the program and its root node, to which each test
 * adds its shapes and pictures. A second fixture adds two big image files, to see when pixels that
 * are still being loaded hold up a frame and when they don't. The last tests need no tree: they
 * write, read and cut images and ask textures for their sizes.
 */
#include "Engine/Draw/Picture.h"
#include "Engine/Draw/Shapes.h"
#include "Tests/TestProgram.h"

#include <algorithm>
#include <array>
#include <gtest/gtest.h>

// A small program that draws in memory.
class Drawing : public testing::Test
{
protected:
    using Pixel = std::array<int, 4>;

    // The area counts from the parent's place, and a higher depth lies further in front.
    static ColourFill* Fill(Node& Parent, Rect Area, Colour Filling, int Depth = 0)
    {
        auto* Added = Parent.Create<ColourFill>();
        Added->SetPosition(Area.Position);
        Added->SetSize(Area.Size);
        Added->SetFilling(Filling);
        Added->SetDepth(Depth);
        return Added;
    }

    static Picture* Show(Node& Parent, std::shared_ptr<Texture> Shown, Vector2 Position = {})
    {
        auto* Added = Parent.Create<Picture>();
        Added->SetTexture(std::move(Shown));
        Added->SetPosition(Position);
        return Added;
    }

    // A row of pixels, each given as red, green, blue and alpha, and as large as it says.
    static Image MakeRow(const std::vector<Pixel>& Colours, int Size = 10)
    {
        // Four colours of size 10 give an image of 40 x 10, in which X / Size finds the colour:
        // column 25 belongs to colour 2.
        Image Made(static_cast<int>(Colours.size()) * Size, Size);
        for (int Y = 0; Y < Made.Height; ++Y)
        {
            for (int X = 0; X < Made.Width; ++X)
            {
                std::ranges::copy(Colours[X / Size], Made.At(X, Y));
            }
        }
        return Made;
    }

    // Draws the whole tree anew at each call, so it sees whatever was changed since the last one.
    Pixel GetPixel(int X, int Y)
    {
        const Image Drawn = Test.Game.Pictures.DrawToImage(Root);
        Pixel Found;
        std::copy_n(Drawn.At(X, Y), 4, Found.begin());
        return Found;
    }

    // Two steps of 255 are allowed for rounding, as blending and scaling don't give whole numbers.
    static void ExpectNear(Pixel Seen, Pixel Wanted, const std::string& What)
    {
        for (int Channel = 0; Channel < 4; ++Channel)
        {
            EXPECT_NEAR(Seen[Channel], Wanted[Channel], 2) << What << ", channel " << Channel;
        }
    }

    // Has to stand before Root, which is taken from it while the members are set up in this order.
    TestProgram Test{{64, 48}, "Windows", "en", Display::Offscreen};
    Node& Root = Test.Game.Nodes.GetRoot();
};

constexpr Colour Red{1.0f, 0.0f, 0.0f, 1.0f};
constexpr Colour Green{0.0f, 1.0f, 0.0f, 1.0f};
constexpr Colour Blue{0.0f, 0.0f, 1.0f, 1.0f};

TEST_F(Drawing, LaysColoursOverTheViewInEveryWay)
{
    Fill(Root, {{}, {64, 48}}, {0.4f, 0.4f, 0.4f, 1.0f});
    ColourFill* Above = Fill(Root, {{}, {64, 48}}, Colour());
    // The ground is 0.4, or 102. With red 1 at alpha 0.5, normal gives 0.5 + 0.2 = 0.7, or 179;
    // add gives 0.4 + 0.5 = 0.9, or 230; subtract stops at 0. Multiply and divide mix their result
    // half and half with the ground: for green, 0.4 * 0.5 = 0.2 becomes 0.3, or 77, and 0.4 / 0.8
    // = 0.5 becomes 0.45, or 115. A filling of 2 counts as 1, otherwise "brightened" would reach
    // 255.
    struct
    {
        const char* Name;
        Blend Mode;
        Colour Filling;
        Pixel Wanted;
    } Cases[] = {
        {"normal", Blend::Normal, {1.0f, 0.5f, 0.0f, 0.5f}, {179, 115, 51, 255}},
        {"brightened", Blend::Normal, {2.0f, 0.5f, 0.0f, 0.5f}, {179, 115, 51, 255}},
        {"add", Blend::Add, {1.0f, 0.5f, 0.0f, 0.5f}, {230, 166, 102, 255}},
        {"subtract", Blend::Subtract, {1.0f, 0.5f, 0.0f, 0.5f}, {0, 38, 102, 255}},
        {"multiply", Blend::Multiply, {1.0f, 0.5f, 0.0f, 0.5f}, {102, 77, 51, 255}},
        {"divide", Blend::Divide, {0.5f, 0.8f, 1.0f, 0.5f}, {153, 115, 102, 255}},
    };
    for (const auto& Case : Cases)
    {
        Above->SetBlend(Case.Mode);
        Above->SetFilling(Case.Filling);
        ExpectNear(GetPixel(20, 20), Case.Wanted, Case.Name);
    }
}

TEST_F(Drawing, MultipliesColoursDownTheTreeAndBrightensAboveOne)
{
    auto* Parent = Root.Create<Node>();
    Parent->SetColour({0.5f, 0.5f, 0.5f, 0.5f});
    // Red is multiplied by 0.5 * 4 = 2, which makes 200 of 100, and the parent's alpha of 0.5 over
    // black leaves 100. Green keeps its 60 and ends at 30. Cutting the factor off at one would
    // give 50 for red.
    Show(*Parent, Texture::FromImage(MakeRow({{100, 60, 0, 255}}, 48)))->SetColour({4.0f, 2.0f, 1.0f, 1.0f});
    ExpectNear(GetPixel(5, 5), {100, 30, 0, 255}, "half of the doubled colour over black");
}

TEST_F(Drawing, SortsByDepthWithinEachScopeAndDrawsTheScopeInOnePiece)
{
    auto* OldScene = Root.Create<Node>();
    OldScene->SetSortsOwnDepths(true);
    auto* NewScene = Root.Create<Node>();
    NewScene->SetSortsOwnDepths(true);
    const Rect All{{}, {64, 48}};
    // The depth of 500 counts only within the old scene. Both scenes have depth 0 themselves, so
    // the later one covers the earlier.
    Fill(*OldScene, All, Red, 500);
    auto* Below = NewScene->Create<Node>();
    // A depth is added to those above it up to the scope: -3 + 4 = 1 beats the green's 0, although
    // green was created later.
    Below->SetDepth(-3);
    Fill(*Below, All, Blue, 4); // adds up to 1
    Fill(*NewScene, All, Green, 0);
    ExpectNear(GetPixel(5, 5), {0, 0, 255, 255}, "the new scene's highest");

    OldScene->SetDepth(1);
    ExpectNear(GetPixel(5, 5), {255, 0, 0, 255}, "the old scene, lifted as a whole");
}

TEST_F(Drawing, ShowsOneFrameOfASheetMirroredAndShifted)
{
    // The row is 40 x 10, so two columns make frames of 20 x 10. Doubled, the frame is 40 wide,
    // and the offset is doubled with it: the picture reaches from 10 to 50, with the change of
    // colour at 30. Mirroring swaps the halves but leaves these borders where they are.
    Picture* Sheet = Show(Root, Texture::FromImage(MakeRow({{255, 0, 0, 255}, {0, 255, 0, 255}, {0, 0, 255, 255}, {255, 255, 255, 255}})));
    Sheet->SetSheet(2, 1);
    Sheet->SetFrame(1); // blue and white, 20 x 10
    Sheet->SetScale({2.0, 2.0});
    Sheet->SetOffset({5.0, 0.0});
    ExpectNear(GetPixel(5, 5), {0, 0, 0, 255}, "left of the shifted picture");
    ExpectNear(GetPixel(15, 5), {0, 0, 255, 255}, "its first half");
    ExpectNear(GetPixel(45, 15), {255, 255, 255, 255}, "its second half");
    Sheet->SetMirrored(true, false);
    ExpectNear(GetPixel(15, 5), {255, 255, 255, 255}, "its first half, mirrored");
}

TEST_F(Drawing, AMaskHidesItsChildrenButDoesNotMoveThem)
{
    // The mask covers the canvas from 20 to 40: first half, then fully opaque.
    auto* Holder = Root.Create<Node>();
    Holder->SetPosition({20.0, 0.0});
    Picture* Mask = Show(*Holder, Texture::FromImage(MakeRow({{0, 0, 0, 128}, {0, 0, 0, 255}})));
    Mask->SetIsMask(true);
    Mask->SetScale({1.0, 4.0});
    // Reaches from 10 to 64 on the canvas, wider than the mask on both sides, so that the mask
    // alone decides what is seen at 15 and 45.
    ColourFill* Child = Fill(*Mask, {{10.0, 0.0}, {54.0, 40.0}}, Red);
    ExpectNear(GetPixel(15, 20), {0, 0, 0, 255}, "outside the mask");
    ExpectNear(GetPixel(25, 20), {128, 0, 0, 255}, "half hidden");
    ExpectNear(GetPixel(35, 20), {255, 0, 0, 255}, "shown");
    ExpectNear(GetPixel(45, 20), {0, 0, 0, 255}, "outside the mask");
    // Neither the mask nor its holder at 20 adds to the child's place, which would otherwise be
    // 30.
    EXPECT_EQ(Child->GetGlobalPosition(), Vector2(10.0, 0.0));

    Mask->SetTexture(Texture::Load("Assets/no such mask.png"));
    ExpectNear(GetPixel(15, 20), {255, 0, 0, 255}, "a missing mask lets everything through");
}

TEST_F(Drawing, ClipsToTheCommonPartOfNestedBoxes)
{
    auto* Outer = Root.Create<ClipBox>();
    Outer->SetPosition({10.0, 10.0});
    Outer->SetSize({30.0, 30.0});
    auto* Inner = Outer->Create<ClipBox>();
    Inner->SetPosition({20.0, -5.0});
    Inner->SetSize({30.0, 20.0});
    Fill(*Inner, {{-50.0, -50.0}, {200.0, 200.0}}, Green);
    // The outer box covers 10 to 40 both ways, the inner one 30 to 60 across and 5 to 25 down, so
    // they share 30 to 40 across and 10 to 25 down. Each false point lies outside just one of the
    // two boxes.
    const std::pair<Vector2, bool> Cases[] = {{{35, 12}, true}, {{35, 8}, false}, {{45, 12}, false}, {{25, 12}, false}, {{35, 30}, false}};
    for (const auto& [Point, bShown] : Cases)
    {
        EXPECT_EQ(GetPixel(int(Point.X), int(Point.Y))[1], bShown ? 255 : 0) << Point.X << ", " << Point.Y;
    }
}

TEST_F(Drawing, APictureOfAPartOfTheTreeShowsItWhereItStands)
{
    auto* Scene = Root.Create<Node>();
    Scene->SetPosition({20.0, 0.0});
    Node* Part = Fill(*Scene, {{}, {10.0, 48.0}}, Red);
    Fill(Root, {{}, {64.0, 48.0}}, Green);
    // Only the part is drawn, without the green that would cover it, but on the full canvas and
    // still moved by its parent: it stands from 20 to 30.
    const Image Photo = Test.Game.Pictures.DrawToImage(*Part);
    EXPECT_EQ(Photo.At(25, 40)[0], 255);
    EXPECT_EQ(Photo.At(25, 40)[1], 0);
    EXPECT_EQ(Photo.At(15, 40)[1], 0);
}

// Two files, each so large that only one of them fits into a frame.
class LatePixels : public Drawing
{
protected:
    std::shared_ptr<Texture> Load(const std::string& Name)
    {
        // This already runs while the members below are set up, which works because the base class
        // with its program is complete by then.
        const std::string Path = Test.Game.GetUserFile(Name).string();
        SavePng(Path, MakeRow({{0, 255, 0, 255}}, 1300));
        return Texture::Load(Path);
    }

    // Expects the tree to hold both pictures already. The first drawing must leave at least one of
    // them without pixels; after that each drawing has to ask for another until both are there.
    void ExpectToComeLate()
    {
        Test.Game.Draw();
        EXPECT_FALSE(First->IsReady() && Second->IsReady());
        while (Test.Game.Nodes.TakeDrawingRequest())
        {
            Test.Game.Pictures.DrawToWindow(Root);
        }
        EXPECT_TRUE(First->IsReady() && Second->IsReady());
    }

    const std::shared_ptr<Texture> First = Load("first.png");
    const std::shared_ptr<Texture> Second = Load("second.png");
};

TEST_F(LatePixels, ANewPictureIsWaitedFor)
{
    // The size is known before anything has been drawn.
    EXPECT_EQ(First->GetSize(), Vector2(1300.0, 1300.0));
    Show(Root, First);
    Show(Root, Second);
    Test.Game.Draw();
    EXPECT_TRUE(First->IsReady() && Second->IsReady());
}

TEST_F(LatePixels, AHardlyVisibleOneMayComeLater)
{
    auto* Scene = Root.Create<Node>();
    // At a tenth of its opacity, a picture that isn't there yet is hardly missed, so the frame
    // needn't wait for it.
    Scene->SetAlpha(0.1f);
    Show(*Scene, First);
    Show(*Scene, Second);
    ExpectToComeLate();
}

TEST_F(LatePixels, AChangedPictureKeepsItsOldPixelsMeanwhile)
{
    const auto Old = Texture::FromImage(MakeRow({{255, 0, 0, 255}}, 48));
    // Both show old pixels that are ready, which can stay on the screen until the new ones arrive.
    Picture* Changing[] = {Show(Root, Old), Show(Root, Old)};
    Changing[0]->SetTexture(First);
    Changing[1]->SetTexture(Second);
    ExpectToComeLate();
    ExpectNear(GetPixel(5, 5), {0, 255, 0, 255}, "the new picture");
}

TEST_F(Drawing, AStillScreenIsNotDrawnAgain)
{
    ColourFill* Shape = Fill(Root, {{}, {64.0, 48.0}}, Red);
    Test.Game.Draw();
    // Setting a value that is already there must not ask for a drawing; a different one, as below,
    // must.
    Shape->SetFilling(Red);
    Shape->SetAlpha(1.0f);
    Test.Run(0.1);
    EXPECT_FALSE(Test.Game.Nodes.TakeDrawingRequest());
    Shape->SetFilling(Green);
    EXPECT_TRUE(Test.Game.Nodes.TakeDrawingRequest());
}

TEST(Images, KeepTheirPixelsInAFile)
{
    const TemporaryFolder Folder;
    Image Written(3, 2);
    // Eight values fill the first two of the six pixels, one opaque and one half transparent.
    std::ranges::copy(std::array{200, 100, 0, 255, 60, 30, 0, 128}, Written.Pixels.begin());
    ASSERT_TRUE(SavePng(Folder.Path / "picture.png", Written));
    EXPECT_EQ(ReadImageSize(Folder.Path / "picture.png"), IntPair(3, 2));
    const auto Read = LoadImageFile(Folder.Path / "picture.png");
    // Stops here on failure, as the loop below reads through the result.
    ASSERT_TRUE(Read);
    for (std::size_t Index = 0; Index < Written.Pixels.size(); ++Index)
    {
        EXPECT_NEAR(Read->Pixels[Index], Written.Pixels[Index], 1) << Index;
    }
    EXPECT_FALSE(SavePng(Folder.Path / "no such folder" / "picture.png", Written));

    // A PNG names its size within its first 33 bytes, so what is left still begins like a good
    // picture, and only the pixels tell that it isn't whole.
    std::filesystem::resize_file(Folder.Path / "picture.png", 60);
    EXPECT_FALSE(LoadImageFile(Folder.Path / "picture.png")) << "a file that was cut off";
}

TEST(Images, AreTransparentOutsideWhenAPartIsCopied)
{
    Image Source(4, 4);
    std::ranges::fill(Source.Pixels, std::uint8_t(200));
    // The part reaches from 2 to 6 across, two columns beyond the source, and is doubled to 8 x 8.
    // Column 1 comes from inside the source, column 6 from about 5.25, where there is nothing.
    const Image Part = CopyPart(Source, {{2.0, 0.0}, {4.0, 4.0}}, {8, 8});
    EXPECT_EQ(Part.At(1, 4)[0], 200);
    EXPECT_EQ(Part.At(6, 4)[3], 0);
}

TEST(Pictures, KnowTheirSizesWithoutADisplayAndWithoutFiles)
{
    const TestProgram Test;
    // The path alone decides the size that is given for a picture without a file.
    EXPECT_EQ(Texture::Load("Assets/SceneAssets/none.png")->GetSize(), Vector2(1920.0, 1080.0));
    EXPECT_EQ(Texture::Load("Assets/UI/item_none.png")->GetSize(), Vector2(256.0, 256.0));
    EXPECT_FALSE(Texture::Load("Assets/UI/Shaders/white_image.png")->IsMissing());
}
