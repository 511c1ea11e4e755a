/*
 * Plays sounds on two fixed pools of players, one plain and one placed in the window, and on two
 * separate players for scrubbing. Names are looked up in a map of files made once in the
 * constructor. PlaySound and PlayPositionSound both go through Start, which picks an idle player
 * and marks it with a key; Find and Stop later recognise the sound by that key and by whether it
 * loops. Sequences and random sounds are delayed calls that end in the same two methods. The
 * players are created in OnEnterTree, so nothing can be played before it.
 */
#include "Scripts/Controller/Audio/Sound/SoundController.h"

#include "Engine/System/Console.h"
#include "Engine/System/Program.h"
#include "Scripts/Components/Audio/AudioComponent.h"
#include "Scripts/Components/Audio/ScrubbableSFXComponent.h"

#include <algorithm>
#include <set>

// These limit how many sounds play at once. The pools don't help each other out: a fifteenth plain
// sound is refused even while a positional player is idle.
constexpr int NumSoundPlayers = 14;
constexpr int NumPositionalSoundPlayers = 6;

// A sound at the left edge of the window is heard from the left, but not by the left ear alone.
static double GetPan(Vector2 LeadingTop)
{
    // Turns 0 to 1 across the window into -0.7 to 0.7: X = 0.25 gives (0.5 - 1) * 0.7 = -0.35, and
    // the middle gives 0.
    return (LeadingTop.X * 2.0 - 1.0) * 0.7;
}

// Every sound file below the folder by its name up to the first dot. Of several kinds OGG goes before MP3 and MP3 before WAV.
static std::map<std::string, std::filesystem::path> ListSounds(const std::filesystem::path& Folder)
{
    // With an error code a folder that can't be opened doesn't throw here: the iterator equals the
    // end, and the map stays empty.
    std::error_code NoFolder;
    const std::set<std::filesystem::path> Files(std::filesystem::recursive_directory_iterator(Folder, NoFolder), {});
    std::map<std::string, std::filesystem::path> Sounds;
    // Each find overwrites the one before, so the kind named last wins. Within a kind the set's
    // order decides, and the last path wins.
    for (const char* Kind : {".wav", ".mp3", ".ogg"})
    {
        for (const std::filesystem::path& File : Files)
        {
            if (File.extension() == Kind)
            {
                const std::string Name = File.filename().string();
                Sounds[Name.substr(0, Name.find('.'))] = File;
            }
        }
    }
    return Sounds;
}

SoundController::SoundController(double PassedSoundVolume)
    : SoundVolume(PassedSoundVolume), SoundFiles(ListSounds(Program::Get().GetResource("Audio/Sound")))
{}

void SoundController::OnEnterTree()
{
    std::ranges::generate_n(std::back_inserter(SoundPlayers), NumSoundPlayers, [this] { return Create<AudioComponent>(); });
    std::ranges::generate_n(std::back_inserter(SoundPositionPlayers), NumPositionalSoundPlayers,
                            [this] { return Create<AudioComponent>(); });
    SoundPlayerScrubbable = Create<ScrubbableSFXComponent>();
    SoundPlayerScrubbableLength = Create<ScrubbableLengthSFXComponent>();
}

const SoundData* SoundController::GetSoundData(const std::string& SoundName) const
{
    const auto Found = SoundFiles.find(SoundName);
    // A name that isn't in the map is handed on as a path of its own.
    return Program::Get().Sounds.Load(Found != SoundFiles.end() ? Found->second : std::filesystem::path(SoundName));
}

double SoundController::GetVolume(double VolumeMult) const
{
    // A linear factor, which callers turn into decibels where a player wants them. A set volume of
    // 0.4 and a factor of 0.5 give 0.4 * 0.5 * 1.525 = 0.305.
    return SoundVolume * VolumeMult * 1.525;
}

AudioComponent* SoundController::PlaySound(const std::string& SoundName, double VolumeMult, bool bShouldLoop, double FadeInTime,
                                           double PitchScale, int WhichScene)
{
    return Start(SoundPlayers, SoundName, VolumeMult, bShouldLoop, FadeInTime, PitchScale, WhichScene);
}

AudioComponent* SoundController::PlayPositionSound(const std::string& SoundName, Vector2 SoundLeadingTop, double VolumeMult,
                                                   bool bShouldLoop, double FadeInTime, double PitchScale, int WhichScene)
{
    return Start(SoundPositionPlayers, SoundName, VolumeMult, bShouldLoop, FadeInTime, PitchScale, WhichScene, GetPan(SoundLeadingTop));
}

AudioComponent* SoundController::Start(const std::vector<AudioComponent*>& Players, const std::string& SoundName, double VolumeMult,
                                       bool bShouldLoop, double FadeInTime, double PitchScale, int WhichScene, double Pan)
{
    // For scene 3 "rain" gets the key "rain_3", so the same loop can play once for each scene. The
    // file is still looked up by the bare name.
    const std::string Key = WhichScene > 0 ? SoundName + "_" + std::to_string(WhichScene) : SoundName;
    // Both pools are searched, so a loop on a positional player also keeps a plain one from
    // starting. Sounds that don't loop may overlap with themselves.
    if (bShouldLoop && Find(Key, true))
    {
        Print("WARNING: Loop sound named ", Key, " is already playing");
        return nullptr;
    }
    const auto Free = std::ranges::find_if_not(Players, &AudioComponent::IsPlaying);
    if (Free == Players.end())
    {
        Print("ERROR: no sound players to play sound!");
        return nullptr;
    }
    // Caps the caller's factor alone; the set volume is applied to it afterwards.
    if (VolumeMult >= 2.0)
    {
        Print("WARNING: VolumeMult >= 2.0 ", SoundName);
        VolumeMult = 2.0;
    }
    AudioComponent* Player = *Free;
    // The player may have served another sound before, so key, loop, pitch and pan are all written
    // anew before it plays.
    Player->PlayingSound = Key;
    Player->SetLoops(bShouldLoop);
    Player->SetPitch(PitchScale);
    Player->SetPan(Pan);
    Player->PlayAudio(GetSoundData(SoundName), ToDecibels(GetVolume(VolumeMult)), FadeInTime);
    return Player;
}

// A loop and a single sound with the same key are told apart by bLoops. This class clears
// PlayingSound only in Stop, so a player that has ended may still bear a name, and IsPlaying has
// to be asked too.
AudioComponent* SoundController::Find(const std::string& Key, bool bLoops) const
{
    for (const auto* Players : {&SoundPlayers, &SoundPositionPlayers})
    {
        for (AudioComponent* Player : *Players)
        {
            if (Player->IsPlaying() && Player->IsLooping() == bLoops && Player->PlayingSound == Key)
            {
                return Player;
            }
        }
    }
    return nullptr;
}

void SoundController::PlayAmbientSound(const std::string& SoundName, double VolumeAdjust, double FadeInTime, double PitchScale,
                                       bool bAdjustVolumeIfPlaying)
{
    // Searches for the bare name, so a loop that was started for a numbered scene doesn't count as
    // this ambience.
    if (!Find(SoundName, true))
    {
        PlaySound(SoundName, VolumeAdjust, true, FadeInTime, PitchScale);
    }
    else if (bAdjustVolumeIfPlaying)
    {
        SetAmbientSoundVolume(SoundName, VolumeAdjust);
    }
}

void SoundController::SetAmbientSoundVolume(const std::string& SoundName, double NewVolume)
{
    if (AudioComponent* Player = Find(SoundName, true))
    {
        Player->FadeTo(ToDecibels(GetVolume(NewVolume)), 0.0); // ends a fade that would go on to the old volume
    }
    else
    {
        Print("WARNING: SetAmbientSoundVolume called on ", SoundName, ", but is not playing");
    }
}

bool SoundController::StopAmbientSoundNamed(const std::string& SoundName, double FadeOutTime)
{
    return Stop(SoundName, true, FadeOutTime, "WARNING: ambient sound isn't playing in sound controller: ");
}

bool SoundController::StopLoopingSoundNamed(const std::string& Key, double FadeOutTime)
{
    return Stop(Key, true, FadeOutTime, "WARNING: Loop sound isn't playing in sound controller: ");
}

bool SoundController::StopSoundNamed(const std::string& Key, double FadeOutTime)
{
    return Stop(Key, false, FadeOutTime, "WARNING: sound isn't playing in sound controller: ");
}

bool SoundController::Stop(const std::string& Key, bool bLoops, double FadeOutTime, const std::string& Warning)
{
    // If several single sounds share the key, one call stops just the first that is found, with
    // the plain players searched before the positional ones.
    AudioComponent* Player = Find(Key, bLoops);
    if (!Player)
    {
        Print(Warning, Key);
        return false;
    }
    Player->PlayingSound.clear(); // while it fades, the same loop can start anew
    Player->FadeOut(FadeOutTime);
    return true;
}

void SoundController::FadeOutPositionalSounds(const std::vector<std::string>& SoundNames, double FadeOutTime)
{
    for (AudioComponent* Player : SoundPositionPlayers)
    {
        // Compares keys, so a sound started for scene 3 has to be listed as its name followed by
        // "_3".
        if (std::ranges::find(SoundNames, Player->PlayingSound) != SoundNames.end())
        {
            Player->FadeOut(FadeOutTime);
        }
    }
}

void SoundController::PlaySoundSequence(std::vector<std::string> SoundNames, double MinDelay, double MaxDelay, bool bShouldRandomizeSounds,
                                        double VolumeMult, double FadeInTime, double PitchScale)
{
    const double Now = Program::Get().GetSeconds();
    if (Now < SequenceEnd)
    {
        Print("WARNING: Sound sequence is locked on PlaySoundSequence");
        return;
    }
    if (bShouldRandomizeSounds)
    {
        Program::Get().Chance.Shuffle(SoundNames);
    }
    // Serves as the running start time and, after the loop, as the lock. Three sounds with a delay
    // of 0.5 start after 0, 0.5 and 1 seconds, and the next sequence is accepted after 1.5.
    SequenceEnd = Now;
    for (const std::string& SoundName : SoundNames)
    {
        // The name is copied into the call, since SoundNames is gone when it runs.
        After(SequenceEnd - Now, [=, this] { PlaySound(SoundName, VolumeMult, false, FadeInTime, PitchScale); });
        SequenceEnd += Program::Get().Chance.Real(MinDelay, MaxDelay);
    }
}

void SoundController::PlayRandomRepeatedDelayedSound(const RandomSounds& Sequence, double VolumeMult)
{
    if (!RandomDelayTimers.contains(Sequence.Name))
    {
        // The first wait is half as long: delays of 10 to 20 seconds give 5 to 10 at first and the
        // full range from then on.
        ScheduleRandomSound(Sequence, VolumeMult, 0.5);
    }
}

void SoundController::ScheduleRandomSound(const RandomSounds& Sequence, double VolumeMult, double ShareOfDelay)
{
    const double Delay = Program::Get().Chance.Real(Sequence.DelayMin, Sequence.DelayMax) * ShareOfDelay;
    // The call keeps its own copy of the sequence, so the caller's needn't outlive this method.
    RandomDelayTimers[Sequence.Name] = After(Delay, [=, this] {
        Random& Chance = Program::Get().Chance;
        const int Last = static_cast<int>(Sequence.Sounds.size()) - 1;
        // Sounds must not be empty, or there is no index to draw.
        const PlacedSound& Sound = Sequence.Sounds[static_cast<std::size_t>(Chance.Integer(0, Last))];
        // A volume of 0.8 with a variance of 0.5 comes out between 0.4 and 0.8, while a pitch of 1
        // with a variance of 0.04 lies between 0.96 and 1.04.
        const double Volume = Sound.Volume * VolumeMult * Chance.Real(1.0 - Sequence.VolumeVariance, 1.0);
        const double Pitch = Sequence.Pitch + Chance.Real(-Sequence.PitchVariance, Sequence.PitchVariance);
        PlayPositionSound(Sound.Name, {Chance.Real(Sound.From, Sound.To), 0.5}, Volume, false, 0.0, Pitch);
        // Goes on even if no player was free for this sound. The new call's id replaces the old
        // one under the same name, so a cancellation reaches the call that is waiting now.
        ScheduleRandomSound(Sequence, VolumeMult, 1.0);
    });
}

void SoundController::CancelRandomRepeatedDelayedSound(const std::string& RandomSequenceName)
{
    // Taking the entry out also lets the sequence be started again, since a name in the map counts
    // as running. A sound that has already begun plays on.
    const auto Timer = RandomDelayTimers.extract(RandomSequenceName);
    if (Timer)
    {
        Cancel(Timer.mapped());
    }
    else
    {
        Print("WARNING: Didn't find any playing random sequenced sounds with name ", RandomSequenceName);
    }
}

void SoundController::SetupScrubbableSound(const std::string& SoundName, Vector2 SoundLeadingTop, double VolumeMult)
{
    SoundPlayerScrubbable->SetSound(GetSoundData(SoundName));
    SoundPlayerScrubbable->SetLoops(true);
    SoundPlayerScrubbable->SetVolume(ToDecibels(GetVolume(VolumeMult)));
    SoundPlayerScrubbable->SetPan(GetPan(SoundLeadingTop));
    // Position and target both go back to the start, so the target of the sound before doesn't
    // carry over to this one.
    SoundPlayerScrubbable->Seek(0.0);
    SoundPlayerScrubbable->NextPlayTime = 0.0;
}

void SoundController::PlayScrubbableAudio(double PlayTime)
{
    SoundPlayerScrubbable->PlayScrubbableAudio(PlayTime);
}

double SoundController::GetScrubbablePlayTime() const
{
    return SoundPlayerScrubbable->NextPlayTime;
}

void SoundController::StopScrubbableSound()
{
    SoundPlayerScrubbable->Stop();
}

void SoundController::DeleteScrubbableObject()
{
    SoundPlayerScrubbable->SetSound(nullptr);
}

void SoundController::SetupScrubbableLengthSound(const std::string& SoundName, Vector2 SoundLeadingTop, double VolumeMult,
                                                 double AudioFadeTime, double LowestAudioFadeVolume, double PitchScale)
{
    SoundPlayerScrubbableLength->SetSound(GetSoundData(SoundName));
    SoundPlayerScrubbableLength->SetPitch(PitchScale);
    SoundPlayerScrubbableLength->SetPan(GetPan(SoundLeadingTop));
    // Takes the linear factor, unlike SetVolume on the other scrubbing player, which is given
    // decibels.
    SoundPlayerScrubbableLength->TargetVolume = GetVolume(VolumeMult);
    SoundPlayerScrubbableLength->AudioFadeTime = AudioFadeTime;
    SoundPlayerScrubbableLength->LowestAudioFadeVolume = LowestAudioFadeVolume;
}

void SoundController::PlayScrubbableLengthAudio(double PlayTime)
{
    SoundPlayerScrubbableLength->PlayScrubbableAudio(PlayTime);
}
