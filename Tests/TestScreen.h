/*
 * Gives a test a running program with a level, a plane to fill and the factory for components, and
 * compares points and boxes within a tolerance. Level is created in Run's tree and Screen below
 * Level, so these members must keep their order.
 */
#pragma once

#include "Scripts/Level/BaseLevel.h"
#include "Scripts/Manager/ComponentManager.h"
#include "Tests/TestProgram.h"

#include <gtest/gtest.h>

// An empty screen with the factory that fills it, in a window shaped like the design area.
class ScreenTest : public testing::Test
{
protected:
    TestProgram Run{{1600, 900}};
    BaseLevel* Level = Run.Game.Nodes.GetRoot().Create<BaseLevel>();
    Base2D* Screen = Level->RootSceneNode->Create<Base2D>();
    ComponentManager& Factory = *ComponentManagerRef();

    void ResizeWindow(IntPair Size)
    {
        Run.Game.GameWindow.SetSize(Size);
        // Six frames pass, so that the test measures after the change of size.
        Run.Run(0.1);
    }
};

inline void ExpectNear(Vector2 Seen, Vector2 Expected, double Allowed = 0.01)
{
    EXPECT_NEAR(Seen.X, Expected.X, Allowed);
    EXPECT_NEAR(Seen.Y, Expected.Y, Allowed);
}

inline void ExpectNear(const Vector4QLM& Seen, const Vector4QLM& Expected, double Allowed = 0.01)
{
    ExpectNear(Vector2{Seen.X, Seen.Y}, {Expected.X, Expected.Y}, Allowed);
    ExpectNear(Vector2{Seen.Z, Seen.W}, {Expected.Z, Expected.W}, Allowed);
}
