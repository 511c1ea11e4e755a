#pragma once

#include <string>

// A language in which the game can be played.
struct GameLanguage
{
    std::string Name;       // in English: the settings hold it
    std::string ShownName;  // as its speakers call it
    std::string Code;       // under which its texts are found
    std::string Font;       // a file in Assets/Fonts, or "default"
    std::string BitmapFont; // not every language has one
};

// In the order in which the settings page goes through them.
inline const GameLanguage GlobalAllLanguages[] = {
    {"English", "English", "en", "default"},
    {"French", "Français", "fr", "default"},
    {"German", "Deutsch", "de", "default"},
    {"Russian", "Русский", "ru", "kraskario.regular.ttf"},
    {"Spanish", "Español", "es", "default"},
    {"Italian", "Italiano", "it", "default"},
    {"Portuguese", "Português", "pt", "default"},
    {"Chinese", "中文", "zh", "NotoSerifSC-Medium_subset.ttf", "Harenosora.fnt"},
    {"Japanese", "日本語", "ja", "NotoSerifSC-Medium_subset.ttf", "Harenosora.fnt"},
};
