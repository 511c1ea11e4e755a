/*
 * Runs a list of songs on one audio component. StartMusic shuffles it and plays the first; the end
 * of a song calls OnMusicComplete, which moves the index on and schedules PlaySong after a random
 * silence. NextStep holds the one waiting call, either the next song or the stop after a fade. The
 * component is created in OnEnterTree, so everything else has to come later.
 */
#include "Scripts/Controller/Audio/Music/MusicController.h"

#include "Engine/System/Console.h"
#include "Engine/System/Program.h"
#include "Scripts/Components/Audio/AudioComponent.h"

void MusicController::OnEnterTree()
{
    MusicPlayer = Create<AudioComponent>();
}

double MusicController::CalculateMusicVolume() const
{
    // A linear factor: 0.5 from the config, 0.375 for the song and 0.65 for the list give about
    // 0.122.
    return MusicVolumeFromConfig * List.Songs[CurrentSongIndex].VolumeMult * List.GlobalVolumeMult;
}

void MusicController::SetMusicVolumeFromConfig(double NewVolumeFromConfig)
{
    MusicVolumeFromConfig = NewVolumeFromConfig;
    MusicPlayer->SetVolume(ToDecibels(CalculateMusicVolume()));
}

void MusicController::StartMusic()
{
    Program::Get().Chance.Shuffle(List.Songs);
    CurrentSongIndex = 0;
    PlaySong();
}

void MusicController::PlaySong()
{
    // Also drops the stop that a fade-out has scheduled, which would otherwise cut off this song.
    Cancel(NextStep);
    const std::string& File = List.Songs[CurrentSongIndex].File;
    Print("Playing song: ", File);
    MusicPlayer->SetEndListener([this] { OnMusicComplete(); });
    MusicPlayer->PlayAudio(Program::Get().Sounds.Load(Program::Get().GetResource("Audio/Music/" + File)),
                           ToDecibels(CalculateMusicVolume()));
}

void MusicController::OnMusicComplete()
{
    // After the last of four songs 3 becomes 0, so 0 means that the list is through.
    CurrentSongIndex = (CurrentSongIndex + 1) % List.Songs.size();
    if (CurrentSongIndex > 0 || List.bShouldLoopSongList)
    {
        NextStep = After(Program::Get().Chance.Real(List.RandomWaitTimeMin, List.RandomWaitTimeMax), [this] { PlaySong(); });
    }
}

void MusicController::StopMusic(double FadeOutTime)
{
    Cancel(NextStep);
    MusicPlayer->SetEndListener({}); // a song that ends by itself meanwhile must not start the next one
    MusicPlayer->FadeTo(ToDecibels(CalculateMusicVolume() * 0.05), FadeOutTime);
    NextStep = After(FadeOutTime + 0.1, [this] {
        Print("StopAudio called on MusicComponent_MusicPlayer");
        MusicPlayer->Stop();
    });
}
