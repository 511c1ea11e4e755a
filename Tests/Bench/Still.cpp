#include "Engine/Draw/Picture.h"
#include "Tests/Bench/Bench.h"

#include <cstdio>
#include <ctime>

// A scene without movement in the real loop: how much of one core the program takes.
static const Bench Still("still", [] {
    constexpr double Seconds = 5.0;
    BenchProgram Bench;
    Node& Root = Bench.Game.Nodes.GetRoot();
    const auto Shown = Texture::FromImage(Image(64, 64));
    for (int Index = 0; Index < 300; ++Index)
    {
        auto* Added = Root.Create<Picture>();
        Added->SetTexture(Shown);
        Added->SetListening(true);
    }
    std::clock_t Start = 0;
    Root.After(1.0, [&] { Start = std::clock(); });
    Root.After(1.0 + Seconds, [&] { Bench.Game.Quit(); });
    Bench.Game.Run();
    std::printf("still: %.2f %% of one core\n", 100.0 * (std::clock() - Start) / CLOCKS_PER_SEC / Seconds);
});
