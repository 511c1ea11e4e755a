/*
 * A base for tests that start the game in a given scene with given progress and then play it with
 * the mouse.
 */
#pragma once

#include "Scripts/Manager/InGame/SceneManager.h"
#include "Scripts/Scene/BaseGameScene/BaseGameScene.h"
#include "Tests/TestProgram.h"

#include <gtest/gtest.h>

// The in-game screen of a continued game.
class InGameTest : public testing::Test
{
protected:
    explicit InGameTest(const std::string& SystemName = "Windows") : Run({1920, 1080}, SystemName) {}

    void Continue(int Scene, const Dictionary& Progress = {}) { Run.Continue(Scene, Progress); }

    // The same, with the scene at hand.
    template <class Kind>
    Kind& Open(int Scene, const Dictionary& Progress = {})
    {
        Continue(Scene, Progress);
        // The cast to a reference throws if another kind of scene was loaded, so a wrong number
        // ends the test here.
        return dynamic_cast<Kind&>(*SceneManagerRef()->GetCurrentLoadedScene());
    }

    void Point(Vector2 Place, InputKind Kind, bool bPressed)
    {
        Run.Game.GameWindow.AddEvent({.Kind = Kind, .Position = Place, .Button = MouseButton::Left, .bPressed = bPressed});
        // One frame runs after each event, so the game has reacted before the next one comes.
        Run.Run(1.0 / 60.0);
    }

    void Tap(Vector2 Place)
    {
        Point(Place, InputKind::MouseButton, true);
        Point(Place, InputKind::MouseButton, false);
    }

    TestProgram Run;
};
