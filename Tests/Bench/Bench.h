#pragma once

#include "Engine/System/Program.h"
#include "Tests/TestProgram.h"

#include <chrono>
#include <map>
#include <string>
#include <thread>

// A measurement, which prints one figure a line. Each file of this folder enters its own under their names:
//     static const Bench Frame("frame", [] { ... });
struct Bench
{
    using Measurement = void (*)();

    Bench(const std::string& Name, Measurement Run) { GetAll()[Name] = Run; }

    static std::map<std::string, Measurement>& GetAll()
    {
        static std::map<std::string, Measurement> All;
        return All;
    }
};

// The program drawing full HD pictures in memory.
struct BenchProgram : TestProgram
{
    BenchProgram() : TestProgram({1920, 1080}, "Windows", "en", Display::Offscreen) {}

    // Runs one frame of 1/60 s, draws it and returns the milliseconds it took.
    double TimeFrame()
    {
        const auto Start = std::chrono::steady_clock::now();
        Game.RunFrame(1.0 / 60.0);
        Game.Draw();
        return std::chrono::duration<double, std::milli>(std::chrono::steady_clock::now() - Start).count();
    }

    // The same at the pace of the real game, for what goes on beside it.
    double TimePacedFrame()
    {
        const double Taken = TimeFrame();
        std::this_thread::sleep_for(std::chrono::duration<double, std::milli>(1000.0 / 60.0 - Taken));
        return Taken;
    }

    void Click(Vector2 Place)
    {
        for (const bool bPressed : {true, false})
        {
            Game.GameWindow.AddEvent(
                {.Kind = InputKind::MouseButton, .Position = Place, .Button = MouseButton::Left, .bPressed = bPressed});
        }
    }
};
