#include "Tests/Bench/Bench.h"

#include <cstdio>
#include <ctime>

// A scene without movement, a lock seen up close, in the real loop: how much of one core the program takes.
static const Bench Still("still", [] {
    constexpr double Seconds = 5.0;
    BenchProgram Bench;
    Bench.Continue(21);
    Bench.Run(60.0);
    Node& Root = Bench.Game.Nodes.GetRoot();
    std::clock_t Start = 0;
    Root.After(1.0, [&] { Start = std::clock(); });
    Root.After(1.0 + Seconds, [&] { Bench.Game.Quit(); });
    Bench.Game.Run();
    std::printf("still: %.2f %% of one core\n", 100.0 * (std::clock() - Start) / CLOCKS_PER_SEC / Seconds);
});
