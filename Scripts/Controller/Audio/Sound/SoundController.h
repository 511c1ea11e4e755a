#pragma once

#include "Engine/Math/Vector2.h"
#include "Scripts/Manager/BaseManager.h"

#include <filesystem>
#include <map>
#include <string>
#include <vector>

class AudioComponent;
class ScrubbableLengthSFXComponent;
class ScrubbableSFXComponent;
struct SoundData;

// One of several sounds that come now and then, and the part of the window's width in which it is heard.
struct PlacedSound
{
    std::string Name;
    double Volume = 1.0;
    double From = 0.0;
    double To = 1.0;
};

// Sounds of which one is played now and then, after a random time between the two delays.
struct RandomSounds
{
    std::string Name;
    double DelayMin = 0.0;
    double DelayMax = 0.0;
    std::vector<PlacedSound> Sounds;
    double Pitch = 1.0;
    double VolumeVariance = 0.5; // each is played at its volume or at up to so much less
    double PitchVariance = 0.04;
};

// Plays the game's sounds and ambience, each under the name of its file without the ending. Volumes are factors of what the player has
// set; a pitch other than 1 changes the speed too. A loop is known by its key: the sound's name, for a numbered scene followed by "_"
// and its number. Sounds whose file is missing take their course silently.
class SoundController : public BaseManager
{
public:
    explicit SoundController(double PassedSoundVolume);

    // The player that plays it; null when all are busy or the loop already plays.
    AudioComponent* PlaySound(const std::string& SoundName, double VolumeMult = 1.0, bool bShouldLoop = false, double FadeInTime = 0.0,
                              double PitchScale = 1.0, int WhichScene = -1);

    // Heard from a place in the window.
    AudioComponent* PlayPositionSound(const std::string& SoundName, Vector2 SoundLeadingTop, double VolumeMult = 1.0,
                                      bool bShouldLoop = false, double FadeInTime = 0.0, double PitchScale = 1.0, int WhichScene = -1);

    // Ambience loops from scene to scene until it is stopped by name.
    void PlayAmbientSound(const std::string& SoundName, double VolumeAdjust = 0.0, double FadeInTime = 0.0, double PitchScale = 1.0,
                          bool bAdjustVolumeIfPlaying = false);
    void SetAmbientSoundVolume(const std::string& SoundName, double NewVolume);

    // These answer false when no such sound plays.
    bool StopAmbientSoundNamed(const std::string& SoundName, double FadeOutTime = 0.0);
    bool StopLoopingSoundNamed(const std::string& Key, double FadeOutTime);
    bool StopSoundNamed(const std::string& Key, double FadeOutTime = 0.0);

    void FadeOutPositionalSounds(const std::vector<std::string>& SoundNames, double FadeOutTime = 1.0);

    // Plays sounds one after another, each after a delay. Refused until the delay after the last one is over.
    void PlaySoundSequence(std::vector<std::string> SoundNames, double MinDelay = 0.5, double MaxDelay = 0.5,
                           bool bShouldRandomizeSounds = false, double VolumeMult = 1.0, double FadeInTime = 0.0, double PitchScale = 1.0);

    // Goes on until it is cancelled. Sounds that already come under this name are left as they are.
    void PlayRandomRepeatedDelayedSound(const RandomSounds& Sequence, double VolumeMult = 1.0);
    void CancelRandomRepeatedDelayedSound(const std::string& RandomSequenceName);

    // A sound that follows a dragged handle: it loops up to the latest target, in seconds from its start, and pauses there.
    void SetupScrubbableSound(const std::string& SoundName, Vector2 SoundLeadingTop, double VolumeMult = 1.0);
    void PlayScrubbableAudio(double PlayTime = 0.5);
    double GetScrubbablePlayTime() const;
    void StopScrubbableSound();
    void DeleteScrubbableObject(); // silent until another sound is set up

    // A sound that is played in short pieces, each from where the last one ended.
    void SetupScrubbableLengthSound(const std::string& SoundName, Vector2 SoundLeadingTop, double VolumeMult = 1.0,
                                    double AudioFadeTime = 0.2, double LowestAudioFadeVolume = 0.0, double PitchScale = 1.0);
    void PlayScrubbableLengthAudio(double PlayTime = 0.5);

protected:
    void OnEnterTree() override;

private:
    const SoundData* GetSoundData(const std::string& SoundName) const;
    double GetVolume(double VolumeMult) const;
    AudioComponent* Start(const std::vector<AudioComponent*>& Players, const std::string& SoundName, double VolumeMult, bool bShouldLoop,
                          double FadeInTime, double PitchScale, int WhichScene, double Pan = 0.0);
    AudioComponent* Find(const std::string& Key, bool bLoops) const;
    bool Stop(const std::string& Key, bool bLoops, double FadeOutTime, const std::string& Warning);
    void ScheduleRandomSound(const RandomSounds& Sequence, double VolumeMult, double ShareOfDelay);

    const double SoundVolume;
    std::map<std::string, std::filesystem::path> SoundFiles;
    std::vector<AudioComponent*> SoundPlayers; // a player is free while it doesn't play
    std::vector<AudioComponent*> SoundPositionPlayers;
    ScrubbableSFXComponent* SoundPlayerScrubbable = nullptr;
    ScrubbableLengthSFXComponent* SoundPlayerScrubbableLength = nullptr;
    std::map<std::string, CallId> RandomDelayTimers; // by the name of the sequence
    double SequenceEnd = 0.0;
};
