#include "Engine/Sound/Voice.h"

#include <AL/alext.h>
#include <algorithm>
#include <cmath>

// How much is decoded ahead. A thread that comes late by less is not heard.
constexpr int BufferCount = 4;
constexpr double BufferSeconds = 0.2;

// What begins or ends within the sound would click if it did so at once.
constexpr double RiseSeconds = 0.05;
constexpr std::chrono::milliseconds SinkTime{60};

// The sound library takes no volume above 1 for a single sound, so each is set this much lower and all together that much higher.
constexpr float Headroom = 4.0f;

Voice::Voice(const SoundData& Sound, double PassedFrom, bool bPassedLoops, double PassedPan)
    : Path(Sound.Path), From(PassedFrom), bLoops(bPassedLoops), Pan(PassedPan), Buffers(BufferCount)
{
    alListenerf(AL_GAIN, Headroom);
    alGenSources(1, &Source);
    alGenBuffers(BufferCount, Buffers.data());
    FreeBuffers = Buffers;
    alSourcef(Source, AL_GAIN, 0.0f); // until the volume is set
}

Voice::~Voice()
{
    alDeleteSources(1, &Source);
    alDeleteBuffers(BufferCount, Buffers.data());
}

void Voice::SetVolume(double Decibels)
{
    alSourcef(Source, AL_GAIN, Decibels <= Silence ? 0.0f : static_cast<float>(std::pow(10.0, Decibels / 20.0)) / Headroom);
}

void Voice::SetPitch(double Factor)
{
    alSourcef(Source, AL_PITCH, static_cast<float>(Factor));
}

void Voice::Stop()
{
    alSourcef(Source, AL_GAIN, 0.0f);
    GoneAt = Clock::now() + SinkTime; // the device lets the volume sink until then
}

bool Voice::Feed()
{
    if (Clock::now() >= GoneAt.load())
    {
        return false;
    }
    if (!File)
    {
        File = SndfileHandle(Path.c_str());
        File.seek(static_cast<sf_count_t>(From * File.samplerate()), SEEK_SET);
    }

    // The state is read first: a sound that has run dry by then has all its buffers taken back, so that none is heard twice.
    ALint State = AL_STOPPED;
    alGetSourcei(Source, AL_SOURCE_STATE, &State);
    ALint Heard = 0;
    alGetSourcei(Source, AL_BUFFERS_PROCESSED, &Heard);
    for (; Heard > 0; --Heard)
    {
        FreeBuffers.push_back(0);
        alSourceUnqueueBuffers(Source, 1, &FreeBuffers.back());
    }
    while (!FreeBuffers.empty())
    {
        const std::vector<float> Samples = Decode();
        if (Samples.empty())
        {
            break;
        }
        alBufferData(FreeBuffers.back(), AL_FORMAT_STEREO_FLOAT32, Samples.data(), static_cast<ALsizei>(Samples.size() * sizeof(float)),
                     File.samplerate());
        alSourceQueueBuffers(Source, 1, &FreeBuffers.back());
        FreeBuffers.pop_back();
    }
    if (FreeBuffers.size() == Buffers.size())
    {
        return false;
    }
    if (State != AL_PLAYING)
    {
        alSourcePlay(Source);
    }
    return true;
}

// The next piece of the sound, as left and right samples by turns.
std::vector<float> Voice::Decode()
{
    const auto Channels = static_cast<std::size_t>(File.channels());
    const auto Wanted = static_cast<std::size_t>(BufferSeconds * File.samplerate());
    std::vector<float> Decoded(Wanted * Channels);
    std::size_t Count = 0;
    for (bool bRewound = false; Count < Wanted;)
    {
        const auto Read = static_cast<std::size_t>(File.readf(&Decoded[Count * Channels], static_cast<sf_count_t>(Wanted - Count)));
        Count += Read;
        if (Read == 0)
        {
            if (!bLoops || bRewound)
            {
                break;
            }
            File.seek(0, SEEK_SET);
        }
        bRewound = Read == 0;
    }

    const float Left = static_cast<float>(std::min(1.0, 1.0 - Pan));
    const float Right = static_cast<float>(std::min(1.0, 1.0 + Pan));
    const float Rise = static_cast<float>(1.0 / (RiseSeconds * File.samplerate()));
    std::vector<float> Samples(Count * 2);
    for (std::size_t Index = 0; Index < Count; ++Index)
    {
        Samples[Index * 2] = Decoded[Index * Channels] * Left * RisenShare;
        Samples[Index * 2 + 1] = Decoded[(Index + 1) * Channels - 1] * Right * RisenShare;
        RisenShare = std::min(1.0f, RisenShare + Rise);
    }
    return Samples;
}
