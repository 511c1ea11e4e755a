#pragma once

#include "Scripts/Scene/BaseGameScene/BaseScrollableStoryElementScene.h"

struct ScopeLook
{
    double Sway = 0.001; // how far the picture sways in the hand, as a fraction of its width
    double MovableMultiplier = 1.0;
    double TopMargin = 0.0;
    double BottomMargin = 0.0;
    std::optional<Vector2> FirstAim; // else the row "Scrollable" says where the picture lies at first
};

// The view through binoculars or a rifle's scope: the player drags a wide picture behind a mask with a crosshair, and it never quite stands
// still. Points and distances on the picture are fractions of it and of its width.
class ScopeScene : public BaseScrollableStoryElementScene
{
public:
    using BaseScrollableStoryElementScene::BaseScrollableStoryElementScene;

    void OnDraw(Canvas& Target) const override;

protected:
    void LookThrough(const ScopeLook& PassedLook, const Action& Things = {});

    Vector2 GetAim() const; // the point under the crosshair, whatever the sway
    double GetDistanceFromAim(Vector2 Point) const;
    void AimAt(Vector2 Point, double Seconds);

    void Kick(double Way, double Seconds, Curve Course, Ease Easing); // the whole view slides down by this; 0: back
    double Unrest = 1.0;                                              // makes the sway wider

    void ScrollBy(Vector2 Pixels) override;

private:
    void SwayOn();

    ScopeLook Scope;
    Vector2 Swayed;
    double Kicked = 0.0;
    Vector2 Offset; // of the picture from where it was dragged to, on the design area
};
