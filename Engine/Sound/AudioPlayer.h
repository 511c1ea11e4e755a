#pragma once

#include "Engine/Sound/SoundDevice.h"
#include "Engine/Tree/Node.h"

#include <chrono>
#include <functional>
#include <memory>

// Plays one sound at a time. Position and end follow the given time and the pitch, whether or not a device plays it. A player without
// a sound has ended at the next frame, unless it loops.
class AudioPlayer : public Node
{
public:
    AudioPlayer() { SetProcessing(true); }
    ~AudioPlayer() override { StopVoice(); }

    void SetSound(const SoundData* NewSound);
    const SoundData* GetSound() const { return Sound; }

    // The loop is taken on by the next start, volume and pitch at once, and the pan within a second.
    void SetLoops(bool bShouldLoop) { bLoops = bShouldLoop; }
    bool IsLooping() const { return bLoops; }
    void SetPan(double NewPan) { Pan = NewPan; } // from -1 at the left to 1 at the right
    void SetVolume(double Decibels) { Volume = Decibels; }
    double GetVolume() const { return Volume; }
    void SetPitch(double Factor) { Pitch = Factor; } // resamples: pitch and speed change together

    // A film's sound goes back to where its pictures are when a frame has taken too long. All others play on.
    void SetFollowsPictures(bool bShouldFollow) { bFollowsPictures = bShouldFollow; }

    void Play(double From = 0.0);
    void Stop();
    bool IsPlaying() const { return bPlays; }

    // Seconds from the start of the sound, with all repetitions of a loop. A stopped player keeps its place: Play(GetPlayTime())
    // resumes it.
    double GetPlayTime() const { return PlayTime; }
    void Seek(double Seconds);

    // Called when the sound has played to its end, not when it is stopped or loops.
    void SetEndListener(std::function<void()> Listener) { AtEnd = std::move(Listener); }

protected:
    void OnFrame(double Delta) override;

private:
    void FollowOnDevice(double Delta);
    void StopVoice();

    const SoundData* Sound = nullptr;
    double PlayTime = 0.0;
    double Volume = 0.0;
    double Pitch = 1.0;
    double Pan = 0.0;
    bool bPlays = false;
    bool bLoops = false;
    bool bFollowsPictures = false;
    std::function<void()> AtEnd;

    std::shared_ptr<Voice> Heard; // what the device plays of it
    std::chrono::steady_clock::time_point HeardSince;
    double HeardFor = 0.0; // the given time since then
};
