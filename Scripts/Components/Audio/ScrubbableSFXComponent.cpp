#include "Scripts/Components/Audio/ScrubbableSFXComponent.h"

#include <algorithm>
#include <cmath>

constexpr double RisingTime = 0.1;

// The share of its volume with which a sound is heard between two moments: it rises for so many seconds, and sinks as long.
static double GetRisenShare(double Now, double Start, double End, double Seconds)
{
    return std::clamp(std::min(Now - Start, End - Now) / Seconds, 0.0, 1.0);
}

void ScrubbableSFXComponent::PlayScrubbableAudio(double PlayTime)
{
    NextPlayTime = PlayTime;
    if (!IsPlaying())
    {
        StartedAt = GetPlayTime();
        Play(StartedAt);
    }
}

void ScrubbableSFXComponent::PauseSoon()
{
    NextPlayTime = std::min(NextPlayTime, GetPlayTime() + RisingTime);
}

void ScrubbableSFXComponent::OnFrame(double Delta)
{
    if (IsPlaying())
    {
        SetVolume(ToDecibels(TargetVolume * GetRisenShare(GetPlayTime(), StartedAt, NextPlayTime, RisingTime)));
    }
    AudioPlayer::OnFrame(Delta);
    if (IsPlaying() && GetPlayTime() >= NextPlayTime)
    {
        Stop();
    }
}

void ScrubbableLengthSFXComponent::PlayScrubbableAudio(double PlayTime)
{
    if (!IsPlaying())
    {
        const bool bReachesEnd = GetSound() && GetPlayTime() + PlayTime >= GetSound()->Length;
        PieceStart = bReachesEnd ? 0.0 : GetPlayTime();
        PieceLength = PlayTime;
        Play(PieceStart);
    }
}

void ScrubbableLengthSFXComponent::OnFrame(double Delta)
{
    if (IsPlaying())
    {
        const double Risen = GetRisenShare(GetPlayTime(), PieceStart, PieceStart + PieceLength, PieceLength * AudioFadeTime);
        SetVolume(ToDecibels(TargetVolume * std::lerp(LowestAudioFadeVolume, 1.0, Risen)));
    }
    AudioPlayer::OnFrame(Delta);
    if (IsPlaying() && GetPlayTime() >= PieceStart + PieceLength)
    {
        Stop();
        Seek(PieceStart + PieceLength); // a frame may have gone on beyond it
    }
}
