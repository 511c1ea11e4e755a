#pragma once

#include "Engine/Sound/SoundDevice.h"

#include <AL/al.h>
#include <atomic>
#include <chrono>
#include <sndfile.hh>
#include <vector>

// One sound on its way to the loudspeakers. The game sets it; the device's thread decodes it, a little ahead of what is heard.
class Voice
{
public:
    Voice(const SoundData& Sound, double PassedFrom, bool bPassedLoops, double PassedPan);
    ~Voice();
    Voice(const Voice&) = delete;

    void SetVolume(double Decibels);
    void SetPitch(double Factor);
    void SetPan(double NewPan) { Pan = NewPan; } // for what is decoded from now on
    void Stop();

    // Decodes what is due. False when nothing is left to be heard.
    bool Feed();

private:
    using Clock = std::chrono::steady_clock;

    std::vector<float> Decode();

    const std::filesystem::path& Path;
    const double From;
    const bool bLoops;
    std::atomic<double> Pan;

    ALuint Source = 0;
    std::atomic<Clock::time_point> GoneAt = Clock::time_point::max();

    // Only the device's thread touches these.
    SndfileHandle File;
    std::vector<ALuint> Buffers;
    std::vector<ALuint> FreeBuffers;
    float RisenShare = bLoops || From > 0.0 ? 0.0f : 1.0f;
};
