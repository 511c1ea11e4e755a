#pragma once

#include "Scripts/Controller/Audio/Music/MusicController.h"

// The home screen's one song is played once.
class HomeScreenMusicController : public MusicController
{
public:
    HomeScreenMusicController() : MusicController({.Songs = {{"homescreensong.mp3", 0.125}}, .bShouldLoopSongList = false})
    {
        SetName("HomeScreenMusicController");
    }
};
