#include "Scripts/Components/TapComponent.h"
#include "Scripts/Manager/InGame/InGameUIManager.h"
#include "Scripts/Scene/InGameUI/IconUI.h"
#include "Tests/Bench/Bench.h"

#include <algorithm>
#include <cstdio>

// The player fills a page of the album: how long a photo holds the game.
static const Bench Photo("photo", [] {
    BenchProgram Bench;
    Bench.Continue(17);
    double Longest = 0.0;
    for (int Photo = 0; Photo < 4; ++Photo)
    {
        Bench.Run(3.0);
        Bench.TimeFrame();
        Bench.Game.Nodes.GetRoot().After(0.0, [] { InGameUIManagerRef()->IconUINode->Get<TapComponent>("CameraIcon")->TakeDrop({}); });
        for (int Frame = 0; Frame < 15; ++Frame)
        {
            Longest = std::max(Longest, Bench.TimePacedFrame());
        }
    }
    std::printf("photo: %.1f ms at most\n", Longest);
});
