#pragma once

#include "Engine/Math/Vector2.h"

#include <optional>
#include <string>

// One sound as a scene gives it.
struct SoundCue
{
    std::string Name;
    double Volume = 1.0;
    double Pitch = 1.0;
    double PitchVariance = 0.0; // the pitch is drawn anew within this each time
    double FadeInTime = 0.0;
    double Gap = 0.0;            // it doesn't start again sooner, however often the player taps
    double Delay = 0.0;          // before it starts
    std::optional<Vector2> From; // the point of the window that it is heard from
};

inline SoundCue Later(double Seconds, SoundCue Cue)
{
    Cue.Delay = Seconds;
    return Cue;
}
