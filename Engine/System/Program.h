#pragma once

#include "Engine/Draw/Painter.h"
#include "Engine/Sound/SoundDevice.h"
#include "Engine/System/Files.h"
#include "Engine/System/Language.h"
#include "Engine/System/Random.h"
#include "Engine/System/SystemFacts.h"
#include "Engine/System/Value.h"
#include "Engine/System/Window.h"
#include "Engine/Tree/Tree.h"

#include <cstdint>
#include <filesystem>
#include <functional>
#include <map>
#include <optional>
#include <string>

struct ProgramSettings
{
    std::string Title;
    std::filesystem::path UserFolder;
    std::filesystem::path ResourceFolder; // holds Assets and Audio
    IntPair WindowSize{1280, 720};
    Display ShownOn = Display::Window;
    bool bPlaysSound = true;
    std::optional<std::string> SystemName;   // instead of the system's own name
    std::optional<std::string> LanguageCode; // instead of the player's locale
    std::optional<std::uint64_t> Seed;       // chance and clock follow the real ones when not given
    std::optional<std::int64_t> UnixTime;
    std::map<std::string, std::function<void()>> Services; // that the build for a platform may add, by name
};

// The running program and everything that there is once in it. Its time is given: a test runs ten minutes of the game in a second.
class Program
{
public:
    explicit Program(ProgramSettings PassedSettings);
    Program(const Program&) = delete;

    static Program& Get();

    // Runs one frame of the given length: input and time. Draw shows it if there is anything new to see.
    void RunFrame(double Delta);
    void Draw();

    // Runs in real time until the window is closed or Quit is called.
    void Run();
    void Quit() { bQuits = true; }

    // Time that is given stands still while a picture is loaded. Real time doesn't, so whoever shows much at once asks for it first.
    void SetInRealTime(bool bIsReal) { bIsInRealTime = bIsReal; }
    bool IsReadyToShow(const Node& Start) { return !bIsInRealTime || Pictures.HasPicturesOf(Start); }

    std::int64_t GetUnixTime() const;
    double GetSeconds() const { return Nodes.GetTime(); } // since the start
    const SystemFacts& GetSystem() const { return System; }
    void OpenAddress(const std::string& Address); // in the browser; without a window nothing is opened
    bool CallService(const std::string& Name);    // false when the platform doesn't have it

    // The path of a file of the game, such as "Assets/Texts.tsv", or of the player's.
    std::filesystem::path GetResource(const std::string& Name) const { return Settings.ResourceFolder / ToPath(Name); }
    std::filesystem::path GetUserFile(const std::string& Name) const { return Settings.UserFolder / ToPath(Name); }

private:
    ProgramSettings Settings;
    SystemFacts System;
    bool bQuits = false;
    bool bIsInRealTime = false;

public:
    Dictionary Memory; // what screens leave for those after them, until the program ends
    Random Chance;
    Language Texts;
    Window GameWindow;
    SoundDevice Sounds;
    Painter Pictures;
    Tree Nodes; // last: they go first, and still find all the rest
};
