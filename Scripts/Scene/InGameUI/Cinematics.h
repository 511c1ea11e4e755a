#pragma once

#include "Scripts/Math/Vector4QLM.h"

#include <string>
#include <vector>

// How and where a line of subtitles is shown.
struct SubtitleLook
{
    Vector4QLM Box; // inside the film's picture
    std::string AlignAcross = "center";
    int FontSize;
    double FadeTime;           // seconds
    bool bIsPartOfFilm = true; // and so it is shown although the player has switched subtitles off
};

struct Subtitle
{
    double Start;     // seconds from the start of the film
    double Duration;  // until it fades out, unless the next one takes its place
    std::string Text; // none: there is only the picture
    const SubtitleLook& Look;
    std::string StandIn; // the place and its tone that are shown meanwhile while the film is missing
};

// What sets a film apart from the others.
struct Cinematic
{
    // The devices that films were made for, on each kind of device the best one first.
    std::vector<std::string> OnDesktop{"desktop", "ios", "android"};
    std::vector<std::string> OnAndroid{"android", "ios", "desktop"};
    std::vector<std::string> OnIOS{"ios", "android", "desktop"};

    double SoundVolume = 0.0; // 0: a silent film
    std::vector<Subtitle> Subtitles;
    bool bEndsGame = false; // it can't be skipped, and the credits follow
};

const Cinematic& GetCinematic(const std::string& CinematicName);
