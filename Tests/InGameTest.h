#pragma once

#include "Scripts/Game.h"
#include "Scripts/Manager/InventoryManager.h"
#include "Tests/TestProgram.h"

#include <gtest/gtest.h>

// The in-game screen of a continued game.
class InGameTest : public testing::Test
{
protected:
    // Up to the moment when the player can begin.
    void Continue(int Scene, const Dictionary& Progress = {})
    {
        {
            InventoryManager Save;
            Save.SetValueInMain("Scene", Scene);
            Save.SetValueInMain("Starting", false);
            for (const auto& [Key, Held] : Progress)
            {
                Save.SetValueInMain(Key, Held);
            }
        }
        ShowScreen(TopLevelScreen::InGame);
        Run.Run(2.0);
    }

    void Point(Vector2 Place, InputKind Kind, bool bPressed)
    {
        Run.Game.GameWindow.AddEvent({.Kind = Kind, .Position = Place, .Button = MouseButton::Left, .bPressed = bPressed});
        Run.Run(1.0 / 60.0);
    }

    void Tap(Vector2 Place)
    {
        Point(Place, InputKind::MouseButton, true);
        Point(Place, InputKind::MouseButton, false);
    }

    TestProgram Run;
};
