/*
 * Tests the icons above a scene: what a photo does to the scene, and how the reset icon changes
 * its place and size. HauntScene counts its photos and has a component that is hidden for them, so
 * the tests can look at both sides afterwards.
 */
#include "Scripts/Manager/ComponentManager.h"
#include "Scripts/Manager/InGame/InGameUIManager.h"
#include "Scripts/Scene/InGameUI/IconUI.h"
#include "Scripts/Scene/SceneTable.h"
#include "Tests/InGameTest.h"
#include "Tests/TestScreen.h"

// A place with an arrow that photos must not show, with a number above those of the game.
constexpr int Haunt = 504;

struct HauntScene : BaseGameScene
{
    HauntScene() : BaseGameScene({.SceneNum = Haunt}) {}

    void OnEnterTree() override
    {
        BaseGameScene::OnEnterTree();
        Arrow = ComponentManagerRef()->LoadEmptyComponent(this, "Arrow");
        AddComponentToBeHiddenForScreenshot(Arrow);
    }

    void OnTakeScreenshot() override { ++NumPhotos; }

    BaseComponent* Arrow = nullptr;
    int NumPhotos = 0;
};
// Built before the tests run, so that the scene can be opened by its number.
static const SceneEntry<HauntScene> HauntEntry(Haunt);

using ToolbarTest = InGameTest;

TEST_F(ToolbarTest, TellsTheSceneOnceOfEachPhoto)
{
    auto& Scene = Open<HauntScene>(Haunt);
    IconUI& Icons = *InGameUIManagerRef()->IconUINode;
    // The second round checks that a long flash doesn't report the photo twice.
    for (const bool bLongFlash : {false, true})
    {
        Icons.SetShouldLongFlash(bLongFlash);
        Scene.NumPhotos = 0;
        Tap(Icons.GetComponentByName("CameraIcon")->GetComponentDimension().GetCenter());
        // The photo and its flash are over by then, and the arrow must be back.
        Run.Run(4.0);
        EXPECT_EQ(Scene.NumPhotos, 1);
        EXPECT_TRUE(Scene.Arrow->IsVisible());
    }
}

// The icon hangs from its top right corner.
TEST_F(ToolbarTest, ChangesTheResetIconOnlyWhileItIsHidden)
{
    Continue(Haunt);
    IconUI& Icons = *InGameUIManagerRef()->IconUINode;
    const auto GetBox = [&] { return Icons.GetComponentByName("ResetIcon")->GetComponentDimension(); };
    Icons.ShowHideResetButton(false);
    const Vector4QLM Centred = GetBox();

    // The icon already shows, so the other arguments must leave its box alone. The later calls
    // hide it first with true, and then they take effect.
    Icons.ShowHideResetButton(false, true, false);
    ExpectNear(GetBox(), Centred);

    Icons.ShowHideResetButton(true);
    Icons.ShowHideResetButton(false, false, false);
    EXPECT_LT(GetBox().Y, Centred.Y);

    Icons.ShowHideResetButton(true);
    Icons.ShowHideResetButton(false, true);
    Icons.HandleResize();
    // The box shrinks to 0.7, but its top and right edges stay: one 100 wide loses 30 at the left.
    ExpectNear(GetBox().GetSize(), Centred.GetSize() * 0.7);
    EXPECT_NEAR(GetBox().Y, Centred.Y, 0.01);
    EXPECT_NEAR(GetBox().Z, Centred.Z, 0.01);
}
