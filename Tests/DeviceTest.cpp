/*
 * Tests what the program derives from its system and window: device and store names, the cap on
 * frames, the shift of the layout and the stored window size. A test program pretends to run on a
 * given system, and the managers then read the system and window from it. The cap is low on mobile
 * systems at rest and rises while something moves or is dragged.
 */
#include "Engine/System/Console.h"
#include "Scripts/Level/BaseLevel.h"
#include "Scripts/Manager/AnimationManager.h"
#include "Scripts/Manager/ComponentManager.h"
#include "Scripts/Manager/DeviceManager.h"
#include "Scripts/Manager/InventoryManager.h"
#include "Scripts/Manager/ScreenManager.h"
#include "Tests/TestProgram.h"

#include <gtest/gtest.h>

TEST(Device, IsKnownByItsSystem)
{
    struct
    {
        std::string System, BuiltFor, Name, Store;
        bool bIsMobile;
        int FramesWhenIdle;
    } Cases[] = {
        {"Windows", "iOS App Store", "PC", "Steam", false, 60},   {"macOS", "Steam", "MacOS", "Steam", false, 60},
        {"macOS", "Amazon", "MacOS", "Mac App Store", false, 60}, {"Android", "Amazon", "Android", "Amazon", true, 30},
        {"Android", "Steam", "Android", "Google Play", true, 30}, {"iOS", "iOS App Store", "iOS", "iOS App Store", true, 30},
        {"Linux", "iOS App Store", "iOS", "Steam", false, 60},
    };
    // A store that does not exist on the system gives way to the system's usual one: Android built
    // for Steam becomes Google Play. Linux takes the device name iOS but is not mobile.
    for (const auto& [System, BuiltFor, Name, Store, bIsMobile, FramesWhenIdle] : Cases)
    {
        SCOPED_TRACE(System + ", built for " + BuiltFor);
        const ConsoleCapture Console;
        TestProgram Program({1920, 1080}, System);
        DeviceManager Device(BuiltFor);
        EXPECT_EQ(Device.DeviceName, Name);
        EXPECT_EQ(Device.StoreName, Store);
        EXPECT_EQ(Device.bIsMobile, bIsMobile);
        // The warning has to appear exactly when the store was replaced.
        EXPECT_EQ(Console.Has("WARNING: Device is "), Store != BuiltFor);
        Device.SetMinTargetFPS();
        EXPECT_EQ(Program.Game.GameWindow.GetFrameCap(), FramesWhenIdle);
    }
}

TEST(Device, ShowsMoreFramesUntilTheLastMovementEnds)
{
    TestProgram Program({1920, 1080}, "Android");
    auto* Level = Program.Game.Nodes.GetRoot().Create<BaseLevel>();
    auto* Screen = Level->RootSceneNode->Create<Base2D>();
    auto* Piece = ComponentManagerRef()->LoadEmptyComponent(Screen, "piece");
    AnimationManagerRef()->MoveNodeToXY(Screen, Piece, {10.0, 0.0}, 1.0);
    // Asks for the low cap while the movement of one second is still running. It has to wait: the
    // cap is 60 after 0.5 seconds and 30 after 1.1.
    DeviceManagerRef()->SetMinTargetFPS(); // as when a finger lets go
    Program.Run(0.5);
    EXPECT_EQ(Program.Game.GameWindow.GetFrameCap(), 60);
    Program.Run(0.6);
    EXPECT_EQ(Program.Game.GameWindow.GetFrameCap(), 30);

    // What is dragged may go while the player holds it.
    auto* Grip = ComponentManagerRef()->LoadDragRectButtonFromConstraints(
        {0.0, 1.0, 0.0, 1.0}, Screen, [](const std::string&, DragEvent, const DragData&) {}, "grip");
    Program.Game.GameWindow.AddEvent({.Kind = InputKind::Touch, .Position = {800.0, 500.0}, .bPressed = true});
    Program.Run(0.1);
    EXPECT_EQ(Program.Game.GameWindow.GetFrameCap(), 60);
    // No release of the finger is ever sent, so the cap can only fall because the dragged
    // component itself is gone.
    Grip->Free();
    Program.Run(0.1);
    EXPECT_EQ(Program.Game.GameWindow.GetFrameCap(), 30);
}

TEST(Device, ShiftsTheLayoutOnTheWidestPhonesOnly)
{
    struct
    {
        std::string System;
        IntPair Window;
        double Centre;
    } Cases[] = {
        {"iOS", {2000, 1000}, 1070.0},
        {"iOS", {1990, 1000}, 995.0},
        {"Linux", {2000, 1000}, 1000.0},
    };
    // The shift begins when the width is twice the height: 2000 by 1000 moves the centre by 70,
    // 1990 by 1000 leaves it at 995. Linux is not shifted at the same size.
    for (const auto& [System, Window, Centre] : Cases)
    {
        TestProgram Program(Window, System);
        Program.Game.Nodes.GetRoot().Create<BaseLevel>();
        EXPECT_EQ(ScreenManagerRef()->GetCenterOfScreen().X, Centre) << System << " " << Window.X;
    }
}

TEST(Device, RemembersTheSizeOfAWindowButNotOfAFullScreen)
{
    TestProgram Program;
    Window& Shown = Program.Game.GameWindow;
    Program.Game.Nodes.GetRoot().Create<BaseLevel>();
    EXPECT_TRUE(Shown.IsFullScreen());
    Shown.SetSize({1000, 500});
    // Null means that nothing was stored, since the size came while the window was full screen.
    EXPECT_EQ(InventoryManagerRef()->GetValueFromConfig("ScreenResolution"), nullptr);

    InventoryManagerRef()->SetValueInConfig("Fullscreen", false);
    Shown.SetSize({1200, 800});
    Shown.SetSize({0, 0}); // minimised
    // A size of zero is passed over, so both the stored value and the screen manager keep the last
    // real size.
    EXPECT_EQ(InventoryManagerRef()->GetValueFromConfig("ScreenResolution"), (IntPair{1200, 800}));
    EXPECT_EQ(ScreenManagerRef()->GetScreenSize(), (Vector2{1200, 800}));
}
