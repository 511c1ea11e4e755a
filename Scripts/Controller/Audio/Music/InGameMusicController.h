#pragma once

#include "Scripts/Controller/Audio/Music/MusicController.h"

// While the player is in the game, songs come with long silences between them.
class InGameMusicController : public MusicController
{
public:
    InGameMusicController()
        : MusicController(
              {.Songs = {{"ingamesong2.mp3", 0.375}, {"ingamesong3.mp3", 0.205}, {"ingamesong5.mp3", 0.25}, {"ingamesong8.mp3", 0.265}},
               .GlobalVolumeMult = 0.65,
               .RandomWaitTimeMin = 30.0,
               .RandomWaitTimeMax = 60.0})
    {
        SetName("InGameMusicController");
    }
};
