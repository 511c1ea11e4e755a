#pragma once

#include "Engine/Math/Vector2.h"

#include <string>

class BaseContainerScene;
class ImageComponent;

// Smoke or fog, made of many large puffs that are renewed out of step.
struct SmokeLook
{
    int Pictures = 8; // of ten
    Vector2 Position;
    Vector2 Size;
    Vector2 Direction;
    double Lifetime = 6.0; // of the first puff; each next one lives longer by the step, and beyond the limit it starts anew
    double LifetimeStep = 1.5;
    double LifetimeLimit = 14.0;
    double LifetimeAfterLimit = 7.0;
    double Scale = 1.0;
    double Speed = 1.0;
    double Opacity = 0.1;
    std::string SizeCurve = "scale_curve_01";
    double PreRun = 4.0;
    double Angle = 0.0;
};

// Shows it on a screen, where the mask is opaque. What smokes there already goes on as it is.
void LoadSmoke(BaseContainerScene& Screen, const SmokeLook& Look, ImageComponent* Mask);
