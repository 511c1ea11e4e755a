/*
 * Draws a grey scene under the overlay into an image and reads single points of it. This shows the
 * black cover opening and closing, the bars around the design area, and the brightening. The scene
 * is larger than the window, so black comes from the overlay.
 */
#include "Engine/Draw/Shapes.h"
#include "Scripts/Level/BaseLevel.h"
#include "Scripts/Manager/InventoryManager.h"
#include "Scripts/Scene/GeneralUI/OverlayUI.h"
#include "Tests/TestProgram.h"

#include <gtest/gtest.h>

class OverlayTest : public testing::Test
{
protected:
    // How bright a point of the window is, from 0 to 255.
    int See(int X, int Y) { return Run.Game.Pictures.DrawToImage(Run.Game.Nodes.GetRoot()).At(X, Y)[0]; }

    TestProgram Run{{480, 216}, "Windows", "en", Display::Offscreen};
    BaseLevel* Level = Run.Game.Nodes.GetRoot().Create<BaseLevel>();
    ColourFill* Scene = Level->RootSceneNode->Create<ColourFill>();

    void SetUp() override
    {
        Scene->SetSize({1000.0, 1000.0});
        Scene->SetFilling({0.4f, 0.4f, 0.4f});
    }
};

TEST_F(OverlayTest, LiftsTheCoverAndLeavesBarsBesideTheDesignArea)
{
    auto* Overlay = Level->UINode->Create<OverlayUI>();
    EXPECT_EQ(See(240, 108), 0);
    Overlay->FadeOutBlackRect(0.2);
    Run.Run(0.3);
    // The scene's grey comes through unchanged: 0.4 * 255 = 102.
    EXPECT_EQ(See(240, 108), 102);
    // The area is at most twice as wide as high: 2 * 216 = 432 of 480, which leaves a bar of 24 on
    // each side.
    EXPECT_EQ(See(22, 108), 0);
    EXPECT_EQ(See(26, 108), 102);
    EXPECT_EQ(See(454, 108), 102);
    EXPECT_EQ(See(458, 108), 0);

    Run.Game.GameWindow.SetSize({480, 400});
    EXPECT_EQ(See(2, 200), 102);
    // Now the window is too high: 480 / 1.6 = 300 of 400, so the bars are 50 high.
    EXPECT_EQ(See(240, 48), 0);
    EXPECT_EQ(See(240, 52), 102);
    EXPECT_EQ(See(240, 348), 102);
    EXPECT_EQ(See(240, 352), 0);

    // The cover that closes last stays closed.
    Overlay->FadeOutBlackRect(1.0);
    Overlay->FadeInBlackRect(0.2);
    Run.Run(1.1);
    EXPECT_EQ(See(240, 200), 0);
}

TEST_F(OverlayTest, BrightensWhatTheCoverLeavesOpen)
{
    Level->InventoryManagerNode->SetValueInConfig("Brightness", 1.0);
    auto* Overlay = Level->UINode->Create<OverlayUI>();
    EXPECT_EQ(See(240, 108), 0);
    Overlay->FadeOutBlackRect(0.2);
    Run.Run(0.3);
    EXPECT_NEAR(See(240, 108), 102 + 15, 1);
    Overlay->SetSceneBrightness(0.5);
    // Half the brightness adds half as much: 15 / 2 is 7.5, so about 8.
    EXPECT_NEAR(See(240, 108), 102 + 8, 1);
}
