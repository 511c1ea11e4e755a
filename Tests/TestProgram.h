#pragma once

#include "Engine/System/Program.h"
#include "Scripts/Game.h"
#include "Scripts/Manager/InventoryManager.h"

#include <filesystem>
#include <functional>
#include <random>

// The game's own scenes have lower numbers.
constexpr int FirstSceneOfTests = 9000;

// A user folder of its own, which goes with the test. Players' names have any letters.
class TemporaryFolder
{
public:
    TemporaryFolder()
        : Path(std::filesystem::temp_directory_path() / ToPath("game-test of Zoë 山田 " + std::to_string(std::random_device()())))
    {
        std::filesystem::create_directories(Path);
    }
    ~TemporaryFolder()
    {
        std::error_code StillOpen; // on Windows, by a virus scanner
        std::filesystem::remove_all(Path, StillOpen);
    }
    TemporaryFolder(const TemporaryFolder&) = delete;

    const std::filesystem::path Path;
};

// The program without sound and, unless asked for, without a display, with a fixed clock and seed.
class TestProgram
{
public:
    explicit TestProgram(IntPair WindowSize = {1920, 1080}, const std::string& SystemName = "Windows",
                         const std::string& LanguageCode = "en", Display ShownOn = Display::None)
        : Game({.UserFolder = Folder.Path,
                .ResourceFolder = FindGameFolder(),
                .WindowSize = WindowSize,
                .ShownOn = ShownOn,
                .bPlaysSound = false,
                .SystemName = SystemName,
                .LanguageCode = LanguageCode,
                .Seed = 1,
                .UnixTime = 1700000000})
    {}

    // Runs frames of 1/60 s for so long.
    void Run(double Seconds)
    {
        for (int Frames = static_cast<int>(Seconds * 60.0 + 0.5); Frames > 0; --Frames)
        {
            Game.RunFrame(1.0 / 60.0);
        }
    }

    // Changes the saved game. The present screen ends before: it would write its own progress over this.
    void ChangeSave(const std::function<void(InventoryManager&)>& Change)
    {
        Game.Nodes.ReplaceScreen([] { return std::make_unique<Node>(); });
        Game.RunFrame(0.0);
        InventoryManager Save;
        Change(Save);
    }

    // Continues a game that has come so far, up to the moment when the player can begin.
    void Continue(int Scene, const Dictionary& Progress = {})
    {
        ChangeSave([&](InventoryManager& Save) {
            Save.SetValueInMain("Scene", Scene);
            Save.SetValueInMain("Starting", false);
            for (const auto& [Key, Held] : Progress)
            {
                Save.SetValueInMain(Key, Held);
            }
        });
        ShowScreen(TopLevelScreen::InGame);
        Run(2.0);
    }

    TemporaryFolder Folder;
    Program Game;
};
