#include "Engine/System/Program.h"

#include <SDL.h>

#include <algorithm>
#include <chrono>
#include <ctime>
#include <thread>

#ifdef __GLIBC__
#include <malloc.h>
#endif

using Clock = std::chrono::steady_clock;

// After a longer frame the game goes on as if it had taken so long.
constexpr double LongestFrame = 0.1;

static Program* Running = nullptr;

// On Linux the C library keeps the memory of pictures that have gone. On a walk that becomes several times as much as the game uses, so
// blocks of a megabyte and more are given back at once. What is smaller comes and goes with each frame, and is kept.
static void GiveBackLargeBlocks()
{
#ifdef __GLIBC__
    mallopt(M_MMAP_THRESHOLD, 1 << 20);
    mallopt(M_TRIM_THRESHOLD, 1 << 26);
#endif
}

static SystemFacts ReadSystem(const ProgramSettings& Settings)
{
    SystemFacts Facts = ReadSystemFacts();
    Facts.Name = Settings.SystemName.value_or(Facts.Name);
    Facts.LanguageCode = Settings.LanguageCode.value_or(Facts.LanguageCode);
    return Facts;
}

Program::Program(ProgramSettings PassedSettings)
    : Settings(std::move(PassedSettings)),
      System(ReadSystem(Settings)),
      Chance(Settings.Seed ? *Settings.Seed : std::random_device()()),
      GameWindow(Settings.Title, Settings.WindowSize, Settings.ShownOn),
      Sounds(Settings.bPlaysSound),
      Pictures(GameWindow)
{
    Running = this;
    GiveBackLargeBlocks();
    Texts.Load(GetResource("Assets/Texts.tsv"));
}

Program& Program::Get()
{
    return *Running;
}

void Program::RunFrame(double Delta)
{
    for (InputEvent& Event : GameWindow.TakeEvents())
    {
        Nodes.Dispatch(Event);
    }
    bQuits = bQuits || GameWindow.IsCloseRequested();
    Nodes.RunFrame(Delta);
}

void Program::Draw()
{
    if (GameWindow.IsMinimised())
    {
        return;
    }
    const bool bLost = GameWindow.TakeDrawingRequest();
    if (Nodes.TakeDrawingRequest() || bLost)
    {
        Pictures.DrawToWindow(Nodes.GetRoot());
    }
}

void Program::Run()
{
    SetInRealTime(true);
    Clock::time_point Last = Clock::now();
    Clock::time_point Due = Last; // when the frame should begin
    while (!bQuits)
    {
        const Clock::time_point Now = Clock::now();
        RunFrame(std::min(std::chrono::duration<double>(Now - Last).count(), LongestFrame));
        Draw();
        Last = Now;
        // Counted from when this one was due: threads wake a little late, which would add up until the screen misses a frame.
        Due = std::max(Due + Clock::duration(std::chrono::seconds(1)) / GameWindow.GetFrameCap(), Clock::now());
        std::this_thread::sleep_until(Due);
    }
}

std::int64_t Program::GetUnixTime() const
{
    return Settings.UnixTime ? *Settings.UnixTime + static_cast<std::int64_t>(GetSeconds()) : std::time(nullptr);
}

void Program::OpenAddress(const std::string& Address)
{
    if (GameWindow.GetDisplay() == Display::Window)
    {
        SDL_OpenURL(Address.c_str());
    }
}

bool Program::CallService(const std::string& Name)
{
    const auto Found = Settings.Services.find(Name);
    if (Found != Settings.Services.end())
    {
        Found->second();
    }
    return Found != Settings.Services.end();
}
