#include "Engine/Sound/AudioPlayer.h"

#include "Engine/Sound/Voice.h"
#include "Engine/System/Program.h"

#include <cmath>

void AudioPlayer::SetSound(const SoundData* NewSound)
{
    Stop();
    Sound = NewSound;
}

void AudioPlayer::Play(double From)
{
    Seek(From);
    bPlays = true;
}

void AudioPlayer::Stop()
{
    StopVoice();
    bPlays = false;
}

void AudioPlayer::Seek(double Seconds)
{
    StopVoice();
    PlayTime = Seconds;
}

void AudioPlayer::OnFrame(double Delta)
{
    if (!bPlays)
    {
        return;
    }
    if (Sound)
    {
        FollowOnDevice(Delta);
    }
    PlayTime += Delta * Pitch;
    if (!bLoops && PlayTime >= (Sound ? Sound->Length : 0.0))
    {
        bPlays = false;
        Heard.reset(); // without a stop: its last moment is still to be heard
        if (const auto Listener = AtEnd)
        {
            Listener();
        }
    }
}

void AudioPlayer::FollowOnDevice(double Delta)
{
    // The device goes by real time, from which the given time departs when a frame takes too long.
    const auto Now = std::chrono::steady_clock::now();
    HeardFor += Delta;
    if (Heard && bFollowsPictures && std::abs(std::chrono::duration<double>(Now - HeardSince).count() - HeardFor) > 0.1)
    {
        StopVoice();
    }
    if (!Heard)
    {
        Heard = Program::Get().Sounds.Start(*Sound, std::fmod(PlayTime, Sound->Length), bLoops, Pan);
        HeardSince = Now;
        HeardFor = 0.0;
    }
    if (Heard)
    {
        Heard->SetVolume(Volume);
        Heard->SetPitch(Pitch);
        Heard->SetPan(Pan);
    }
}

void AudioPlayer::StopVoice()
{
    if (Heard)
    {
        Heard->Stop();
        Heard.reset();
    }
}
