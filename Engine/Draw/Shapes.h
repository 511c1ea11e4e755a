#pragma once

#include "Engine/Tree/Node.h"

// A rectangle of one colour, from its top-left corner.
class ColourFill : public Node
{
public:
    void SetSize(Vector2 NewSize) { Change(Size, NewSize); }
    void SetFilling(Colour NewFilling) { Change(Filling, NewFilling); }

    void OnDraw(Canvas& Target) const override;

private:
    Vector2 Size;
    Colour Filling{0.0f, 0.0f, 0.0f, 1.0f};
};

// Shows its children only within its rectangle.
class ClipBox : public Node
{
public:
    void SetSize(Vector2 NewSize) { Change(Size, NewSize); }

    void OnDrawChildren(DrawState& State) const override;

private:
    Vector2 Size;
};
