#pragma once

#include <filesystem>
#include <map>
#include <memory>

class Voice;

// A sound file that the program knows.
struct SoundData
{
    std::filesystem::path Path;
    double Length = 0.0; // seconds
};

// The way to the loudspeakers, and what is known of the sound files, for the whole run. Sounds are decoded piece by piece on a thread
// of their own while they are heard, so none is ever held whole in memory. Without a device everything plays on silently.
class SoundDevice
{
public:
    explicit SoundDevice(bool bShouldPlay);
    ~SoundDevice();
    SoundDevice(const SoundDevice&) = delete;

    // The sound of a file (OGG, MP3 or WAV). Null when it is missing or can't be read, which is reported once.
    const SoundData* Load(const std::filesystem::path& Path);

    // Null when there is no device.
    std::shared_ptr<Voice> Start(const SoundData& Sound, double From, bool bLoops, double Pan);

private:
    std::map<std::filesystem::path, SoundData> Library;
    struct Output; // the device and the thread that feeds it
    std::unique_ptr<Output> Out;
};

constexpr double Silence = -80.0; // decibels at which nothing is heard
double ToDecibels(double Factor); // 0 gives silence
