#include "Scripts/Components/Audio/ScrubbableSFXComponent.h"

#include <algorithm>
#include <cmath>

constexpr double RisingTime = 0.1;

void ScrubbableSFXComponent::PlayScrubbableAudio(double PlayTime)
{
    NextPlayTime = PlayTime;
    if (!IsPlaying())
    {
        Risen = 0.0;
        Play(GetPlayTime());
    }
}

void ScrubbableSFXComponent::ComeToRest()
{
    NextPlayTime = std::min(NextPlayTime, GetPlayTime() + RisingTime);
}

void ScrubbableSFXComponent::OnFrame(double Delta)
{
    if (IsPlaying())
    {
        const bool bEnds = GetPlayTime() + RisingTime >= NextPlayTime;
        Risen = std::clamp(Risen + (bEnds ? -Delta : Delta) / RisingTime, 0.0, 1.0);
        SetVolume(ToDecibels(TargetVolume * Risen));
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
        const double Played = GetPlayTime() - PieceStart;
        const double Risen = std::min(Played, PieceLength - Played) / (PieceLength * AudioFadeTime);
        SetVolume(ToDecibels(TargetVolume * std::lerp(LowestAudioFadeVolume, 1.0, std::clamp(Risen, 0.0, 1.0))));
    }
    AudioPlayer::OnFrame(Delta);
    if (IsPlaying() && GetPlayTime() >= PieceStart + PieceLength)
    {
        Stop();
        Seek(PieceStart + PieceLength); // a frame may have gone on beyond it
    }
}
