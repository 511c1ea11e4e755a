/*
 * Follows a photo from the camera through the store to the album. The store keeps a picture file
 * for each photo and the facts about it in the save, so the tests look at both, also after
 * removals, damaged values and a failed write. The camera tests work out the region to photograph
 * and take a real picture offscreen. The album tests tap and pinch their way through the album
 * window, and let time run for its movements to finish.
 */
#include "Engine/System/Console.h"
#include "Engine/System/Files.h"
#include "Scripts/Manager/ComponentManager.h"
#include "Scripts/Manager/InGame/InGameUIManager.h"
#include "Scripts/Manager/PhotoStore.h"
#include "Scripts/Scene/InGameUI/Album/AlbumLayout.h"
#include "Scripts/Scene/InGameUI/AlbumUI.h"
#include "Scripts/Scene/InGameUI/CameraUI.h"
#include "Scripts/Scene/InGameUI/LabelUI.h"
#include "Scripts/Scene/SceneTable.h"
#include "Tests/InGameTest.h"
#include "Tests/TestScreen.h"

// A place that is red all over, with a number above those of the game.
constexpr int Dusk = 9005;

struct DuskScene : BaseGameScene
{
    DuskScene() : BaseGameScene({.SceneNum = Dusk}) {}

    void OnEnterTree() override
    {
        BaseGameScene::OnEnterTree();
        ComponentManagerRef()->LoadColoredRectFromConstraints({0.0, 1.0, 0.0, 1.0}, this, "Sky")->SetColorOfRect({1.0f, 0.0f, 0.0f});
    }
};
// Nothing else here tells the game how to make the scene for this number, which Continue(Dusk)
// asks for below.
template struct SceneEntry<DuskScene, Dusk>;

static void TakePhotos(PhotoStore& Photos, int Count)
{
    // Count is the total to reach, not the number to add: with one photo stored, 2 adds a single
    // one. Append raises the count, which gives the next ID and ends the loop.
    while (Photos.GetCount() < Count)
    {
        const std::string ID = std::to_string(Photos.GetCount()) + "-1";
        // The file comes before the entry, so that the save does not name a photo without a
        // picture.
        SavePng(PhotoStore::GetFile(ID), Image(16, 10));
        Photos.Append({.ID = ID, .Tilt = 0.3, .AttachmentType = 7, .FrameType = 2});
    }
}

TEST(PhotoStore, LosesOnlyThePhotoThatIsThrownAway)
{
    const TestProgram Run;
    InventoryManager Progress;
    PhotoStore Photos(Progress);
    TakePhotos(Photos, 3);
    Photos.Remove(1);
    EXPECT_TRUE(std::filesystem::exists(PhotoStore::GetFile("1-1"))); // as long as the save names it
    Progress.SaveToDisk();
    EXPECT_FALSE(std::filesystem::exists(PhotoStore::GetFile("1-1")));
    EXPECT_TRUE(std::filesystem::exists(PhotoStore::GetFile("2-1")));
    EXPECT_EQ(Photos.GetCount(), 2);
    // The photo behind the removed one has moved up from 2 to 1 and kept its ID, so its file need
    // not be renamed.
    EXPECT_EQ(Photos.GetPhoto(1).ID, "2-1");
    EXPECT_EQ(Photos.GetPhoto(1).Tilt, 0.3);
    EXPECT_EQ(Photos.GetPhoto(1).AttachmentType, 7);
    // The last place is empty after the move, and its keys must not stay behind in the save.
    EXPECT_EQ(Progress.GetValueFromMain("S2Hash"), nullptr);
}

TEST(PhotoStore, ClearsAwayUnfinishedPhotosOnly)
{
    const TestProgram Run;
    {
        InventoryManager Progress;
        PhotoStore Photos(Progress);
        TakePhotos(Photos, 1);
    }
    const std::filesystem::path OfOtherSave = PhotoStore::GetFile("7-1");
    // += adds to the file name itself, where /= would begin a new folder level.
    const std::filesystem::path Unfinished = PhotoStore::GetFile("8-1") += ".new";
    ReplaceFile(OfOtherSave, "picture");
    ReplaceFile(Unfinished, "pic");
    // This manager lives for one line, and the clearing has to be done by its end. A finished
    // picture stays even if the save at hand does not name it, as with 7-1.
    InventoryManager().SetValueInMain("Scene", 20);
    EXPECT_TRUE(std::filesystem::exists(OfOtherSave));
    EXPECT_FALSE(std::filesystem::exists(Unfinished));
    EXPECT_TRUE(std::filesystem::exists(PhotoStore::GetFile("0-1")));
}

TEST(PhotoStore, TrustsNoNumberOfADamagedSave)
{
    const TestProgram Run;
    InventoryManager Progress;
    const PhotoStore Photos(Progress);
    for (const int Count : {-5, 2000000000})
    {
        Progress.SetValueInMain("NumberOfScreenshots", Count);
        // A count below zero becomes 0, and one that is too high is held at the limit, so that
        // loops over the photos stay short.
        EXPECT_EQ(Photos.GetCount(), Count < 0 ? 0 : PhotoStore::MaxPhotos);
    }
    // Too short, not a number, and out of range: each has to end in values the album can show.
    for (const std::string Data : {"", "0.5", "0.5,x,1", "0.0,99,-3"})
    {
        Progress.SetValueInMain("S0Data", Data);
        const Photo Found = Photos.GetPhoto(0);
        EXPECT_TRUE(Found.AttachmentType >= 1 && Found.AttachmentType <= 7) << Data;
        EXPECT_EQ(Found.FrameType, 1) << Data;
    }
}

TEST(Camera, ShowsThePartOfTheSceneBesideTheInventory)
{
    const struct
    {
        Vector2 Window;
        Rect Region;
        IntPair Photo;
    } Cases[] = {
        {{1920, 1080}, {{96, 0}, {1728, 1080}}, {1200, 750}},  {{1280, 800}, {{0, 0}, {1280, 800}}, {960, 600}},
        {{1024, 768}, {{0, 64}, {1024, 640}}, {768, 480}},     {{2000, 1000}, {{340, 0}, {1600, 1000}}, {1200, 750}},
        {{1700, 1000}, {{0, -31}, {1700, 1062}}, {1200, 750}},
    };
    for (const auto& [Window, Region, Photo] : Cases)
    {
        // The region is 1.6 times as wide as high: a height of 1080 gives a width of 1728. At 1700
        // by 1000 it keeps the full width instead and stands out by 31 at the top.
        EXPECT_EQ(CameraUI::GetPhotoRegion(Layout(Window)), Region) << Window.X;
        // Three quarters of the region, up to 1200 by 750: 1280 gives 960, while 1728 would give
        // 1296 and is held at 1200.
        EXPECT_EQ(CameraUI::GetPhotoSize(Region.Size), Photo) << Window.X;
    }
}

TEST(Camera, TakesTheSceneWithoutTheInterface)
{
    // The pixels are checked below, so this test needs a program that really draws.
    TestProgram Run({1920, 1080}, "Windows", "en", Display::Offscreen);
    Run.Continue(Dusk);
    CameraUI& Camera = *InGameUIManagerRef()->CameraUINode;
    const PhotoStore Photos(*InventoryManagerRef());
    int Stored = 0;
    Camera.TakeScreenshot([&] { ++Stored; });
    // The first photo is still under way, and a second one may not begin before it is stored.
    EXPECT_FALSE(Camera.CanTakeScreenshot());
    EXPECT_EQ(Photos.GetCount(), 0); // the save names a photo only when its file is there
    Run.Run(0.2);
    EXPECT_EQ(Stored, 1);
    ASSERT_EQ(Photos.GetCount(), 1);
    const std::optional<Image> Taken = LoadImageFile(PhotoStore::GetFile(Photos.GetPhoto(0).ID));
    ASSERT_TRUE(Taken);
    EXPECT_EQ((IntPair{Taken->Width, Taken->Height}), (IntPair{1200, 750}));
    for (std::size_t Index = 0; Index < Taken->Pixels.size(); Index += 4)
    {
        // Four bytes make a pixel. Full red without green is the plain scene, so a button or frame
        // in the photo would fail here.
        ASSERT_TRUE(Taken->Pixels[Index] == 255 && Taken->Pixels[Index + 1] == 0) << Index;
    }

    Run.Run(3.0);
    // Lowered first, as the usual minimum would keep the window from becoming a single point wide.
    Run.Game.GameWindow.SetMinimumSize({1, 1});
    Run.Game.GameWindow.SetSize({1, 600});
    EXPECT_FALSE(Camera.CanTakeScreenshot()) << "a photo of nothing";
    Run.Game.GameWindow.SetSize({800, 600});

    InventoryManagerRef()->SaveToDisk(); // which may still go on, and bring the folder back
    // Without its folder the picture can't be written, which brings about the failure that the
    // checks below expect.
    std::filesystem::remove_all(Run.Folder.Path);
    const ConsoleCapture Console;
    Camera.TakeScreenshot([&] { ++Stored; });
    Run.Run(0.2);
    EXPECT_TRUE(Console.Has("ERROR: the photo can't be written"));
    EXPECT_EQ(InGameUIManagerRef()->LabelUINode->RemarkKey, "WARNING_PHOTO");
    // The call for a stored photo must not come after a failure, and the save must not count the
    // photo either.
    EXPECT_EQ(Stored, 1);
    EXPECT_EQ(Photos.GetCount(), 1);
    Camera.TakeScreenshot([] {}); // the program ends before it could tell the player
}

TEST(AlbumLayout, HoldsEachPhotoInItsPlace)
{
    const struct
    {
        int Photo;
        Vector2 Position;
        double Tilt;
        std::string Clip;
    } Cases[] = {
        {0, {0.336, 0.314}, 0.0, "PaperClip_01"},  {8, {0.344, 0.314}, -1.8, "PaperClip_01"}, {11, {0.718, 0.68}, 0.0, "PaperClip_02"},
        {12, {0.348, 0.314}, 0.0, "PaperClip_01"}, {21, {0.73, 0.314}, -1.0, "PaperClip_01"}, {23, {0.73, 0.68}, -1.0, "PaperClip_02"},
    };
    for (const auto& [Photo, Position, Tilt, Clip] : Cases)
    {
        ExpectNear(AlbumLayout::GetPositionForIndex(Photo), Position, 1e-6);
        EXPECT_EQ(AlbumLayout::GetTilt(Photo), Tilt) << Photo;
        EXPECT_EQ(AlbumLayout::GetAttachments(Photo, 7).at(0).Picture, Clip) << Photo;
    }
}

TEST(AlbumLayout, LiftsAndShrinksThePageOnWideWindows)
{
    const Vector4QLM Usual = AlbumLayout::GetPageBox(Layout({1920, 1080}));
    ExpectNear(Usual, {233.28, 16.2, 1714.29, 990.54}, 0.1);
    const Vector4QLM Wide = AlbumLayout::GetPageBox(Layout({2160, 1080}));
    EXPECT_NEAR(Wide.GetSize().X / Wide.GetSize().Y, 1.52, 0.001);
    // The usual page is 1481 of 1920 wide, a share of 0.77. On the wide window it keeps its shape
    // of 1.52 to 1 but takes a smaller share.
    EXPECT_LT(Wide.GetSize().X / 2160.0, Usual.GetSize().X / 1920.0);
}

class AlbumTest : public InGameTest
{
protected:
    void Open(int NumPhotos)
    {
        // The photos go into the save before the game continues from it, so that the album finds
        // them when it is made.
        Run.ChangeSave([=](InventoryManager& Progress) {
            PhotoStore Photos(Progress);
            TakePhotos(Photos, NumPhotos);
        });
        Continue(Dusk);
        Album = InGameUIManagerRef()->AlbumUINode;
        Reopen();
    }

    void Reopen()
    {
        // A failed ASSERT leaves this helper alone; the test that called it goes on.
        ASSERT_TRUE(Album->FadeInWindow());
        Run.Run(0.4);
    }

    void TapOn(const std::string& ID) { Tap(Album->GetComponentByName(ID)->GetComponentDimension().GetCenter()); }

    void Touch(int Finger, Vector2 Place, InputKind Kind, bool bPressed)
    {
        Run.Game.GameWindow.AddEvent({.Kind = Kind, .Position = Place, .bPressed = bPressed, .Finger = Finger});
        // One frame for each event, so that the album handles them one after the other, as with
        // real fingers.
        Run.Run(1.0 / 60.0);
    }

    // Two fingers beside the middle of the photo go so many times as far apart.
    void Pinch(double Factor)
    {
        const Vector2 Middle{1000.0, 530.0};
        const auto Place = [&](int Finger, double Distance) { return Middle + Vector2{Finger == 0 ? -Distance : Distance, 0.0}; };
        // Both fingers have to be down before one moves, or the first would drag the photo instead
        // of enlarging it. They start 200 apart, so a factor of 1.5 ends at 300.
        for (const int Finger : {0, 1})
        {
            Touch(Finger, Place(Finger, 100.0), InputKind::Touch, true);
        }
        for (const int Finger : {0, 1})
        {
            Touch(Finger, Place(Finger, 100.0 * Factor), InputKind::TouchDrag, false);
        }
        for (const int Finger : {0, 1})
        {
            Touch(Finger, Place(Finger, 100.0 * Factor), InputKind::Touch, false);
        }
    }

    double GetScale(int Photo) { return Album->GetComponentByName("PolImage" + std::to_string(Photo))->GetScale().X; }

    // Set by Open, which each test therefore calls first; the album belongs to the game's
    // interface.
    AlbumUI* Album = nullptr;
};

TEST_F(AlbumTest, CanBeClosedInTheMiddleOfAStep)
{
    Open(8);
    // The steps build on one another: turn the page, enlarge photo 5, go on to the next, throw it
    // away, lay back, turn back. Each has to leave an album that can take the next tap.
    for (const std::string Step : {"AlbumArrowRightButton", "ScreenshotButton_5", "AlbumCloseUpRightArrowButton", "AlbumCloseUpTrashButton",
                                   "AlbumCloseUpXButton", "AlbumArrowLeftButton"})
    {
        SCOPED_TRACE(Step);
        TapOn(Step);
        // Closes right after the tap, without waiting for the step's own movement to end.
        ASSERT_TRUE(Album->FadeOutWindow());
        Run.Run(0.4);
        Reopen();
    }
    TapOn("ScreenshotButton_0");
    Run.Run(0.6);
    EXPECT_NEAR(GetScale(0), 3.1, 0.001);
    // One of the eight was thrown away, and closing the album in the middle of that must not bring
    // it back.
    EXPECT_EQ(PhotoStore(*InventoryManagerRef()).GetCount(), 7);
}

TEST_F(AlbumTest, EnlargesAPhotoBetweenTwoFingers)
{
    Open(1);
    Album->FadeOutWindow();
    Run.Run(0.4);
    Run.Game.GameWindow.SetHasTouchScreen(true); // Windows tells of it only now, with the first touch
    Reopen();
    TapOn("ScreenshotButton_0");
    Run.Run(0.6);
    const BaseComponent& Print = *Album->GetComponentByName("PolImage0");
    const Vector2 Middle = Print.GetPosition();

    // Too little: it springs back.
    Pinch(1.05);
    // Looked at before time runs on: 3.1 * 1.05 is about 3.26, and the way back has not ended yet.
    EXPECT_GT(GetScale(0), 3.1);
    Run.Run(0.3);
    EXPECT_NEAR(GetScale(0), 3.1, 0.001);
    ExpectNear(Print.GetPosition(), Middle);

    Pinch(1.5);
    Run.Run(0.3);
    // Enough to stay: 3.1 * 1.5 = 4.65. The next pinch would give 23.25 and is held at 7.5.
    EXPECT_NEAR(GetScale(0), 4.65, 0.001);
    Pinch(5.0);
    EXPECT_NEAR(GetScale(0), 7.5, 0.001);

    // One finger moves it, also from the edge of the page, up to a limit.
    Touch(0, {600.0, 980.0}, InputKind::Touch, true);
    const Vector2 Before = Print.GetPosition();
    Touch(0, {500.0, 980.0}, InputKind::TouchDrag, false);
    ExpectNear(Print.GetPosition(), Before - Vector2{100.0, 0.0});
    Touch(0, {-5000.0, 500.0}, InputKind::TouchDrag, false);
    // The finger goes 5500 to the left, but the middle of the photo has to stay inside the window.
    EXPECT_GT(Print.GetPosition().X, 0.0);
    Touch(0, {500.0, 500.0}, InputKind::Touch, false);

    // A finger that still rests on the photo when another one lays it back has nothing left to move.
    const Vector2 Cross = Album->GetComponentByName("AlbumCloseUpXButton")->GetComponentDimension().GetCenter();
    // Finger 1 stays down while finger 0 taps the cross, and is lifted after the photo is back in
    // its place.
    Touch(1, {1000.0, 500.0}, InputKind::Touch, true);
    Touch(0, Cross, InputKind::Touch, true);
    Touch(0, Cross, InputKind::Touch, false);
    Run.Run(0.6);
    Touch(1, {1000.0, 500.0}, InputKind::Touch, false);
    EXPECT_EQ(GetScale(0), 1.0);
}

TEST_F(AlbumTest, LaysThePhotoBackWhenANewOneComes)
{
    Open(1);
    TapOn("ScreenshotButton_0");
    Run.Run(0.6);
    // The album closes with photo 0 still enlarged, the state in which the new photo finds it.
    Album->FadeOutWindow();
    Run.Run(0.4);
    PhotoStore Photos(*InventoryManagerRef());
    TakePhotos(Photos, 2);
    Album->UpdateAlbumOnScreenshot();
    Reopen();
    // Checked at once after opening: the photo must lie in its place already, so that the new one
    // can be enlarged next.
    EXPECT_EQ(GetScale(0), 1.0);
    TapOn("ScreenshotButton_1");
    Run.Run(0.6);
    EXPECT_NEAR(GetScale(1), 3.1, 0.001);
}
