/*
 * Checks how far a scrollable scene can be moved, and how scenes follow the pointer and the
 * window. DocumentScene builds only the scrollable part and makes GetScrolled and ScrollBy public,
 * so a test can open it by number, move it and read its position, from 0 at the top to 1 at the
 * end.
 */
#include "Scripts/Scene/BaseGameScene/BaseScrollableStoryElementScene.h"
#include "Scripts/Scene/SceneTable.h"
#include "Tests/InGameTest.h"

// Documents whose place between their limits can be asked for. Their rows differ: one is twice as high as the view, one fits it.
template <int Number>
class DocumentScene : public BaseScrollableStoryElementScene
{
public:
    DocumentScene() : BaseScrollableStoryElementScene({.SceneNum = Number}) { RootAssetPath = "Tests/Scenes/"; }
    void Build() override { Scrollable({}); }

    using BaseScrollableStoryElementScene::GetScrolled;
    using BaseScrollableStoryElementScene::ScrollBy;
};
template struct SceneEntry<DocumentScene<9051>, 9051>;
template struct SceneEntry<DocumentScene<9057>, 9057>;

using ScrollableTest = InGameTest;

TEST_F(ScrollableTest, TellsWhereItStandsBetweenItsLimits)
{
    auto& Document = Open<DocumentScene<9051>>(9051);
    EXPECT_NEAR(Document.GetScrolled().Y, 0.0, 0.001);
    // The whole way is 1.05 * 1080 = 1134 units, so 567 of them lead to 0.5, and the 5000 after
    // that are cut off at 1.0.
    Document.ScrollBy({0.0, -1.05 * 1080.0 / 2.0});
    EXPECT_NEAR(Document.GetScrolled().Y, 0.5, 0.001);
    Document.ScrollBy({0.0, -5000.0});
    EXPECT_NEAR(Document.GetScrolled().Y, 1.0, 0.001);
}

TEST_F(ScrollableTest, FollowsThePointerAgainOnceItIsBackFromBeyondAnEdge)
{
    auto& Document = Open<DocumentScene<9051>>(9051);
    Document.ScrollBy({0.0, -5000.0});
    Point({900.0, 500.0}, InputKind::MouseButton, true);
    Point({900.0, 300.0}, InputKind::MouseMotion, true);
    // Pressed at 500, the pointer is still 50 above its start, so the document stays at its end.
    // At 600 it has gone 100 / 1134 back, to about 0.91.
    Point({900.0, 450.0}, InputKind::MouseMotion, true);
    EXPECT_NEAR(Document.GetScrolled().Y, 1.0, 0.001);
    Point({900.0, 600.0}, InputKind::MouseMotion, true);
    EXPECT_LT(Document.GetScrolled().Y, 0.95);
}

TEST_F(ScrollableTest, APictureThatFitsTheViewStandsStillAtItsTop)
{
    auto& Document = Open<DocumentScene<9057>>(9057);
    Document.ScrollBy({0.0, -100.0});
    EXPECT_EQ(Document.GetScrolled(), Vector2());
}

// The journal's first page, and the arrow beside it
TEST_F(ScrollableTest, FollowsTheWindowsShape)
{
    const BaseGameScene& Journal = Open<BaseGameScene>(6);
    const BaseComponent& Arrow = *Journal.GetComponentByName("RightArrowButton");
    // 1.8 lies halfway between the ratios 1.6 and 2.0, and 0.8575 halfway between their places.
    for (const auto& [Window, Left] : {std::pair{IntPair{1600, 1000}, 0.85}, {IntPair{2000, 1000}, 0.865}, {IntPair{1800, 1000}, 0.8575}})
    {
        Run.Game.GameWindow.SetSize(Window);
        Run.Run(0.1);
        EXPECT_NEAR(Arrow.Place.Point.X, Left, 0.0001);
    }
    EXPECT_EQ(Journal.GetComponentByName("Scrollable")->Place.Point.Y, 0.0); // it had to lie higher in the first window
}
