#pragma once

#include "Engine/Draw/Texture.h"
#include "Engine/Tree/Node.h"

#include <memory>
#include <vector>

// A value's course over a particle's life: points at shares of it, with straight lines between them. Without points it stays neutral.
template <class T>
struct Course
{
    struct Point
    {
        float Share;
        T Value;
    };
    std::vector<Point> Points;

    T At(float Share) const;
};

using ColourRamp = Course<Colour>;
using LifeCurve = Course<float>;

struct Range
{
    double Low = 0.0;
    double High = 0.0;

    Range operator*(double Factor) const { return {Low * Factor, High * Factor}; }
};

enum class EmissionShape { Point, Rectangle, Disc };

// What an emitter does; all of it can be changed at any time. Lengths are in the emitter's own coordinates, so that its scale makes the
// whole effect larger; angles are in degrees. Each particle draws its values from the ranges when it is born.
struct EmitterSettings
{
    int Amount = 8; // alive at once
    double Lifetime = 1.0;
    double LifetimeRandomness = 0.0; // the share of it that may be missing
    double Explosiveness = 0.0;      // 0 spreads the births over a lifetime, 1 has them all at once
    double Randomness = 0.0;         // the share of the time between two births by which one may come late
    double PreRun = 0.0;             // seconds that have passed before the first frame
    bool bOneShot = false;
    EmissionShape Shape = EmissionShape::Point;
    Vector2 Extent; // the size of the rectangle or disc
    Vector2 Direction{1.0, 0.0};
    double Spread = 0.0; // to either side of the direction
    Range Speed;
    Range RadialSpeed; // away from the emitter
    Vector2 Gravity;
    Range Orbit;                  // turns a second about the emitter
    Range TangentialAcceleration; // this and the next are in pixels, however large the emitter is
    Range Damping;                // speed lost in a second
    Range Size{1.0, 1.0};         // the width of the texture
    Range StartAngle;
    Range AngularSpeed;
    bool bAlignsWithSpeed = false;
    Range Hue; // turns of the colour circle
    ColourRamp Ramp;
    LifeCurve SizeCurve; // factors
    LifeCurve AngleCurve;
    LifeCurve TangentialCurve;
    IntPair Sheet{1, 1}; // the texture's columns and rows of frames
    Range FrameSpeed;    // runs through the sheet in a lifetime
    bool bFramesLoop = false;
};

// Particles, computed on the processor. It rests while it doesn't emit and none is alive.
class Emitter : public Node
{
public:
    Emitter() { SetProcessing(true); }

    EmitterSettings Settings;

    // A texture without a file is shown as a soft dot, unless something else is given to stand in for it.
    void SetTexture(std::shared_ptr<Texture> NewTexture);
    void SetStandIn(std::shared_ptr<Texture> StandIn);

    void SetEmitting(bool bShouldEmit);
    bool IsEmitting() const { return bEmits; }
    void Restart(); // from the beginning, without the old particles

    int GetAliveCount() const;

    void OnDraw(Canvas& Target) const override;

protected:
    void OnFrame(double Delta) override;

private:
    struct Particle
    {
        double NextBirth = 0.0;
        double Lifetime = 0.0;
        double Age = 0.0; // dead once it reaches the lifetime
        Vector2 Position;
        Vector2 Speed;
        double RadialSpeed = 0.0;
        double Orbit = 0.0;
        double Tangential = 0.0;
        double Damping = 0.0;
        double Size = 0.0;
        double StartAngle = 0.0;
        double AngularSpeed = 0.0;
        double Hue = 0.0;
        double FrameSpeed = 0.0;

        bool IsAlive() const { return Age < Lifetime; }
    };

    void Step(double Delta);
    void Bear(Particle& Born) const;
    void Move(Particle& Moved, double Delta) const;

    std::shared_ptr<Texture> Shown;
    bool bIsMissing = false;
    std::vector<Particle> Particles;
    double Time = 0.0;
    bool bEmits = true;
};
