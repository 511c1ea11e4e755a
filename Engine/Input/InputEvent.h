#pragma once

#include "Engine/Math/Vector2.h"

enum class InputKind { MouseButton, MouseMotion, Wheel, Touch, TouchDrag, Pan };
enum class MouseButton { None, Left, Right };

// Where a finger or button comes up when another program takes the focus meanwhile. What it has pressed then does nothing, and what it has
// dragged stays.
constexpr Vector2 Nowhere{-1e9, -1e9};

// One thing that the player did with mouse or fingers. A touch arrives once, as a touch, without a copy as a mouse event.
struct InputEvent
{
    InputKind Kind = InputKind::MouseMotion;
    Vector2 Position;                       // in window pixels
    MouseButton Button = MouseButton::None; // of a mouse button event
    bool bPressed = false;                  // a mouse button or a finger went down; otherwise it came up
    int Finger = 0;                         // of a touch or touch drag, from 0
    Vector2 Delta;                          // in notches of the wheel: y is 1 away from the player; of a pan: 1 towards the player
    bool bHandled = false;                  // set by whoever takes the event; nobody else then sees it
};
