/*
 * Plays sound only as far as a handle has asked: one class runs on to a target that may still
 * move, the other plays a fixed piece and shapes its volume in each frame.
 */
#include "Scripts/Components/Audio/ScrubbableSFXComponent.h"

#include <algorithm>
#include <cmath>

void ScrubbableSFXComponent::PlayScrubbableAudio(double PlayTime)
{
    NextPlayTime = PlayTime;
    if (!IsPlaying())
    {
        Play(GetPlayTime());
    }
}

void ScrubbableSFXComponent::OnFrame(double Delta)
{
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
        // In a sound of 10 seconds, a piece of 1 second asked for at 9.5 would reach the end, so
        // it starts again at 0.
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
        // Counts from the nearer end of the piece. With 2 seconds and a share of 0.1, the point
        // 0.1 seconds from either end gives 0.1 / 0.2 = 0.5, half way up from the lowest volume.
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
