#include "Engine/System/Files.h"
#include "Scripts/Game.h"
#include "Tests/Bench/Bench.h"

#include <cstdio>
#include <ctime>
#include <sstream>
#include <unistd.h>

// Seconds since the system started this process.
static double GetProcessAge()
{
    const std::string Facts = ReadFile("/proc/self/stat").value_or("");
    std::istringstream AfterName(Facts.substr(Facts.find(')') + 1));
    std::string Ticks;
    for (int Field = 3; Field <= 22; ++Field)
    {
        AfterName >> Ticks;
    }
    timespec Now;
    clock_gettime(CLOCK_BOOTTIME, &Now);
    return Now.tv_sec + Now.tv_nsec * 1e-9 - std::stod(Ticks) / sysconf(_SC_CLK_TCK);
}

// From the start of the process to the first frame of the home screen.
static const Bench Start("start", [] {
    BenchProgram Bench;
    ShowScreen(TopLevelScreen::Home);
    Bench.TimeFrame();
    std::printf("start: %.2f s\n", GetProcessAge());
});
