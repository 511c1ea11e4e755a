#include "Scripts/Scene/InGameUI/Cinematics.h"

#include <map>

// The one look that isn't part of the film, so its lines appear only when the player has subtitles
// switched on.
static const SubtitleLook Speech{
    .Box = Vector4QLM::FromEdges(0.115, 0.76, 0.885, 1.0), .FontSize = 65, .FadeTime = 0.2, .bIsPartOfFilm = false};
// Keeps the default of bIsPartOfFilm and is therefore shown even with subtitles off.
static const SubtitleLook Title{.Box = Vector4QLM::FromEdges(0.115, 0.4, 0.885, 0.6667), .FontSize = 45, .FadeTime = 1.5};
static const SubtitleLook TimeAndPlace{
    .Box = Vector4QLM::FromEdges(0.065, 0.76, 0.885, 1.0), .AlignAcross = "left", .FontSize = 50, .FadeTime = 1.0};

// The name must be one of the table's keys. The looks above have to be constructed before the
// first call, as the lines refer to them.
const Cinematic& GetCinematic(const std::string& CinematicName)
{
    // The fields must be named in the order in which Cinematic declares them; those left out keep
    // their defaults. act3_cinematic_towertop names no volume, so no sound is played for it. Lines
    // stand in the order of their start, because StartSubtitles takes the end of the last one as
    // the end of all. For act3_cinematic_outro that is 137 + 6.25 + 1.5 = 144.75 seconds with the
    // film, and 70.1 without it.
    static const std::map<std::string, Cinematic> Cinematics = {
        {"recap_cinematic",
         {.OnDesktop = {"desktop", "android", "ios"},
          .SoundVolume = 0.325,
          .Subtitles = {{0.75, 4.5, "PREVIOUSLYON", Title, "emptylane night"},
                        {21.5, 6.5, "SUBTITLERECAP_1", Speech, "leaving night"},
                        {28.0, 8.0, "SUBTITLERECAP_2", Speech, "finder dusk"},
                        {36.0, 7.5, "SUBTITLERECAP_3", Speech, "laidtable dark"},
                        {43.5, 4.5, "SUBTITLERECAP_4", Speech, "campsmoke dusk"}}}},
        {"act2_cinematic_intro", {.SoundVolume = 0.6, .Subtitles = {{5.5, 5.0, "SUBTITLE_1", TimeAndPlace, "loggers river"}}}},
        {"act2_cinematic_outro",
         {.SoundVolume = 0.6,
          .Subtitles = {{0.0, 4.0, "", Speech, "overbridge river"},
                        {4.0, 4.0, "", Speech, "farmroad farm"},
                        {8.0, 4.0, "", Speech, "farmsight farm"}}}},
        {"act3_cinematic_towertop",
         {.OnDesktop = {"desktop", "mobile"},
          .OnAndroid = {"mobile", "desktop"},
          .OnIOS = {"mobile", "desktop"},
          .Subtitles = {{0.0, 4.0, "", Speech, "railsight dusk"},
                        {4.0, 4.0, "", Speech, "overwoods dusk"},
                        {8.0, 4.0, "", Speech, "stacksight dusk"}}}},
        {"act3_cinematic_outro",
         {.SoundVolume = 0.325,
          .Subtitles = {{40.5, 4.0, "SUBTITLEFINAL_1", Speech, "opengate dusk"},
                        {47.25, 5.75, "SUBTITLEFINAL_2", Speech, "tracksback dusk"},
                        {61.0, 6.5, "SUBTITLEFINAL_3", Speech, "readysaws dark"},
                        {71.0, 6.5, "SUBTITLEFINAL_4", Speech, "onnophoto dusk"},
                        {83.5, 6.0, "SUBTITLEFINAL_5", Speech, "stacksight dusk"},
                        {91.75, 3.0, "SUBTITLEFINAL_6", Speech, "litwindow night"},
                        {97.75, 6.0, "SUBTITLEFINAL_7", Speech, "fireroad night"},
                        {108.0, 4.75, "SUBTITLEFINAL_8", Speech, "aroundfire night"},
                        {113.25, 6.0, "SUBTITLEFINAL_9", Speech, "furnacemouth night"},
                        {121.5, 5.0, "SUBTITLEFINAL_10", Speech, "lowfuel night"},
                        {127.75, 3.75, "SUBTITLEFINAL_11", Speech, "onroad headlights"},
                        {132.0, 1.5, "SUBTITLEFINAL_12", Speech, "tooclose headlights"},
                        {133.75, 1.0, "", Speech, "darkness headlights"}, // at once
                        {137.0, 6.25, "TOBECONTINUED", Title, "darkness headlights"}},
          .bEndsGame = true}},
    };
    // Throws std::out_of_range for an unknown name; there is no film to fall back on.
    return Cinematics.at(CinematicName);
}
