#pragma once

#include "Engine/Math/Vector2.h"
#include "Engine/Tree/Curve.h"

// What there is to note of a movement that is under way, for a screen that wants to go on with it later.
struct PositionAnimSavedState
{
    bool bDidInitiatePositionAnimation = false;
    double PositionAnimLength = 0.0;
    Vector2 PositionAnimStartPos;
    Vector2 PositionAnimEndPos;
    bool PositionAnimbShouldMoveParent = true;
    bool PositionAnimbShouldMoveTethered = true;
    Curve PositionAnimInterpType = Curve::Linear;
};

struct RotationAnimSavedState
{};

struct ScaleAnimSavedState
{
    double ScaleAnimLength = 0.0;
    Vector2 ScaleAnimTargetScale;
    bool ScaleAnimbShouldScaleParent = true;
    bool bDidInitiateScaleAnimation = false;
};
