#pragma once

#include "Scripts/Manager/BaseManager.h"

#include <string>
#include <vector>

class AudioComponent;

struct Song
{
    std::string File;
    double VolumeMult = 1.0;
};

// The songs of a screen and how they follow each other.
struct SongList
{
    std::vector<Song> Songs;
    double GlobalVolumeMult = 0.8;
    bool bShouldLoopSongList = true;
    double RandomWaitTimeMin = 0.0; // seconds of silence between two songs
    double RandomWaitTimeMax = 0.0;
};

// Plays the songs of its list, each once in shuffled order, then again in the same order if the list loops.
class MusicController : public BaseManager
{
public:
    explicit MusicController(SongList PassedList) : List(std::move(PassedList)) {}

    void SetMusicVolumeFromConfig(double NewVolumeFromConfig);
    void StartMusic();

    // Fades the music out. Nothing more is played until StartMusic.
    void StopMusic(double FadeOutTime = 1.0);

    const AudioComponent& GetMusicPlayer() const { return *MusicPlayer; }

protected:
    void OnEnterTree() override;

private:
    void PlaySong();
    void OnMusicComplete();
    double CalculateMusicVolume() const;

    SongList List;
    std::size_t CurrentSongIndex = 0;
    double MusicVolumeFromConfig = 0.5;
    AudioComponent* MusicPlayer = nullptr;
    CallId NextStep = 0;
};
