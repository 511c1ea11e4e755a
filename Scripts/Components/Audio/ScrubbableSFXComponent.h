#pragma once

#include "Engine/Sound/AudioPlayer.h"

// Follows a dragged handle: the sound loops up to a target that moves on with the handle, and pauses there.
class ScrubbableSFXComponent : public AudioPlayer
{
public:
    double NextPlayTime = 0.0; // the target, in seconds from the sound's start, with all repetitions

    void PlayScrubbableAudio(double PlayTime);

protected:
    void OnFrame(double Delta) override;
};

// Plays its sound in short pieces, each from where the last one ended. The volume rises at a piece's start and sinks at its end.
class ScrubbableLengthSFXComponent : public AudioPlayer
{
public:
    double TargetVolume = 1.0;           // a factor
    double AudioFadeTime = 0.1;          // the share of a piece in which the volume rises, and in which it sinks
    double LowestAudioFadeVolume = 0.25; // at both ends, as a share of the target

    // Ignored while a piece is played.
    void PlayScrubbableAudio(double PlayTime);

protected:
    void OnFrame(double Delta) override;

private:
    double PieceStart = 0.0;
    double PieceLength = 0.0;
};
