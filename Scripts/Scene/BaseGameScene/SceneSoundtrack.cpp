/*
 * Plays a scene's single sounds, and gathers the sounds that go on so that the controller can be
 * told which may still be heard. Between BeginBuild and EndBuild, Hear fills a list that is made
 * anew for each build; outside them it adds to one that lasts the whole visit. EndBuild hands over
 * the result.
 */
#include "Scripts/Scene/BaseGameScene/SceneSoundtrack.h"

#include "Engine/System/Program.h"
#include "Scripts/Controller/Audio/Sound/SoundController.h"
#include "Scripts/Scene/BaseGameScene/BaseGameScene.h"

#include <utility>

static double GetPitch(const SoundCue& Cue)
{
    return Cue.Pitch + Program::Get().Chance.Real(-Cue.PitchVariance, Cue.PitchVariance);
}

void SceneSoundtrack::Sound(const SoundCue& Cue)
{
    if (Cue.Delay > 0.0)
    {
        // The delayed call comes back through Sound, so the gap is checked when the sound is due
        // and not when it was asked for.
        Scene.After(Cue.Delay, [=, this] { Sound(Later(0.0, Cue)); });
        return;
    }
    const double Now = Program::Get().GetSeconds();
    if (Cue.Name.empty() || WaitUntil[Cue.Name] > Now)
    {
        return;
    }
    // With a gap of 0.5, a sound played at 10.0 is held back until 10.5. Requests refused
    // meanwhile don't lengthen the wait.
    WaitUntil[Cue.Name] = Now + Cue.Gap;
    if (Cue.From)
    {
        Scene.PlayPositionSound(Cue.Name, *Cue.From, Cue.Volume, false, Cue.FadeInTime, GetPitch(Cue));
    }
    else
    {
        Scene.PlaySound(Cue.Name, Cue.Volume, false, Cue.FadeInTime, GetPitch(Cue));
    }
}

void SceneSoundtrack::SoundRow(const SoundCue& Cue, const std::vector<int>& Numbers, double SecondsEach, bool bKeepsOrder)
{
    std::vector<std::string> Names;
    for (const int Number : Numbers)
    {
        Names.push_back(Cue.Name + std::to_string(Number));
    }
    SoundControllerRef()->PlaySoundSequence(Names, SecondsEach, SecondsEach, !bKeepsOrder, Cue.Volume, Cue.FadeInTime, GetPitch(Cue));
}

void SceneSoundtrack::Hear(const SoundCue& Cue)
{
    // Set even for a volume of 0, so a scene can ask for silence: EndBuild then passes on a list
    // without that sound.
    bHasSounds = true;
    if (Cue.Volume > 0.0)
    {
        (bIsBuilding ? Heard : HeardAllVisit).push_back(Cue);
    }
}

void SceneSoundtrack::PlayAmbience(Ambience Place)
{
    bHasSounds = true;
    for (const SoundCue& Bed : EnterAmbience(Place))
    {
        Hear(Bed);
    }
}

void SceneSoundtrack::HearWhile(bool bWorks, const SoundCue& Cue)
{
    // Sets the sound up only when the name changes, since this may be called again and again with
    // the same cue.
    if (std::exchange(Working, Cue.Name) != Cue.Name)
    {
        SoundControllerRef()->SetupScrubbableSound(Cue.Name, Cue.From.value_or(Vector2{0.5, 0.5}), Cue.Volume);
    }
    if (bWorks)
    {
        constexpr double ForAsLongAsItWorks = 3600.0;
        SoundControllerRef()->PlayScrubbableAudio(ForAsLongAsItWorks);
    }
    else
    {
        SoundControllerRef()->StopScrubbableSound();
    }
}

void SceneSoundtrack::BeginBuild()
{
    bIsBuilding = true;
    Heard = HeardAllVisit;
}

void SceneSoundtrack::EndBuild()
{
    bIsBuilding = false;
    // A scene that never named a sound leaves what is playing alone.
    if (bHasSounds)
    {
        SoundControllerRef()->HearOnly(Heard);
    }
}
