#pragma once

#include "Engine/Sound/AudioPlayer.h"

#include <string>

// A player of the game's sounds or music, which can fade.
class AudioComponent : public AudioPlayer
{
public:
    std::string PlayingSound; // what it was last given

    // Starts a sound at a volume in decibels, or from silence up to it.
    void PlayAudio(const SoundData* NewSound, double VolumeDB, double FadeInTime = 0.0);

    // To silence, where the player stops.
    void FadeOut(double Seconds);

    void FadeTo(double TargetDB, double Seconds, Ease Easing = Ease::Out, std::function<void()> AtEnd = {});

private:
    CallId Fade = 0;
};
