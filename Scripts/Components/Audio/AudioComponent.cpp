/*
 * Changes a player's volume in decibels over time, one fade at a time: its id is kept in Fade so
 * that a new sound or fade can cancel it.
 */
#include "Scripts/Components/Audio/AudioComponent.h"

#include <cmath>

void AudioComponent::PlayAudio(const SoundData* NewSound, double VolumeDB, double FadeInTime)
{
    Cancel(Fade); // a fade must not reach into the next sound
    SetSound(NewSound);
    SetVolume(VolumeDB);
    if (FadeInTime > 0.01)
    {
        SetVolume(Silence);
        FadeTo(VolumeDB, FadeInTime, Ease::Out);
    }
    Play();
}

void AudioComponent::FadeOut(double Seconds)
{
    FadeTo(Silence, Seconds, Ease::In, [this] { Stop(); });
}

void AudioComponent::FadeTo(double TargetDB, double Seconds, Ease Easing, std::function<void()> AtEnd)
{
    Cancel(Fade);
    // From is read now, which is why PlayAudio sets silence before it fades in, and why a new fade
    // goes on from where a cancelled one stopped.
    const auto Step = [this, From = GetVolume(), TargetDB](double Share) { SetVolume(std::lerp(From, TargetDB, Share)); };
    Fade = Animate(Seconds, Step, std::move(AtEnd), Curve::Sine, Easing);
}
