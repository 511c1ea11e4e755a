#pragma once

// The courses that a movement can take from its start to its end.
enum class Curve { Linear, Sine, Quadratic, Cubic, Quartic, Back };
enum class Ease { In, Out, InOut };

// How far a movement has come at a share of its time: 0 at 0 and 1 at 1.
double CurveAt(double Share, Curve Course, Ease Easing);
