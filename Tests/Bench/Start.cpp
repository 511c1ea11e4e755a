#include "Scripts/Game.h"
#include "Tests/Bench/Bench.h"

#include <cstdio>

static const auto Began = std::chrono::steady_clock::now(); // as good as when the system started the process

// From the start of the process to the first frame of the home screen.
static const Bench Start("start", [] {
    BenchProgram Bench;
    ShowScreen(TopLevelScreen::Home);
    Bench.TimeFrame();
    const std::chrono::duration<double> Taken = std::chrono::steady_clock::now() - Began;
    std::printf("start: %.2f s\n", Taken.count());
});
