#pragma once

#include "Engine/Draw/Shapes.h"
#include "Scripts/Components/BaseComponent.h"

// A rectangle of one colour, black until it is given another. It takes no input.
class ColoredRectComponent : public BaseComponent
{
public:
    explicit ColoredRectComponent(const std::string& ID);

    void SetColorOfRect(Colour NewColor) { Filling->SetFilling(NewColor); }

protected:
    void FitContent() override { FitNode(*Filling); }
    Node& GetContent() override { return *Filling; }

private:
    ColourFill* const Filling;
};

// An invisible rectangle that shows only what lies inside it of the components moved under it.
class RectContainerComponent : public BaseComponent
{
public:
    explicit RectContainerComponent(const std::string& ID);

protected:
    void FitContent() override { FitNode(*Clipping); }
    Node& GetContent() override { return *Clipping; }

private:
    ClipBox* const Clipping;
};
