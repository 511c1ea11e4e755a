/*
 * Turns a share of elapsed time into progress: one set of ease-in formulas serves, which the other
 * easings mirror or halve.
 */
#include "Engine/Tree/Curve.h"

#include "Engine/Math/Vector2.h"

static double EaseIn(double Share, Curve Course)
{
    switch (Course)
    {
    case Curve::Linear:
        return Share;
    case Curve::Sine:
        return 1.0 - std::cos(Share * Pi / 2.0);
    case Curve::Quadratic:
        return Share * Share;
    case Curve::Cubic:
        return Share * Share * Share;
    case Curve::Quartic:
        return Share * Share * Share * Share;
    case Curve::Back:
        // Dips below 0 before rising: a share of 0.5 gives about -0.088.
        return Share * Share * (2.70158 * Share - 1.70158);
    }
    return Share;
}

double CurveAt(double Share, Curve Course, Ease Easing)
{
    if (Share >= 1.0)
    {
        return 1.0;
    }
    switch (Easing)
    {
    case Ease::In:
        return EaseIn(Share, Course);
    case Ease::Out:
        return 1.0 - EaseIn(1.0 - Share, Course);
    case Ease::InOut:
        // Quadratic at 0.75 gives 1 - 0.5 x 0.5 / 2 = 0.875.
        return Share < 0.5 ? EaseIn(Share * 2.0, Course) / 2.0 : 1.0 - EaseIn(2.0 - Share * 2.0, Course) / 2.0;
    }
    return Share;
}
