#include "Scripts/Manager/InventoryManager.h"
#include "Tests/Bench/Bench.h"

#include <algorithm>
#include <cstdio>

// Frames of the views in which the most drifts: mist, leaves and pollen.
static const Bench Views("views", [] {
    for (const int Number : {80, 82, 211, 213, 234})
    {
        BenchProgram Bench;
        {
            InventoryManager Save;
            Save.SetValueInMain("Scene", Number);
            Save.SetValueInMain("Starting", false);
        }
        ShowScreen(TopLevelScreen::InGame);
        Bench.Run(3.0);
        std::vector<double> Frames(200);
        std::ranges::generate(Frames, [&] { return Bench.TimeFrame(); });
        std::ranges::sort(Frames);
        std::printf("frame of scene %d: %.1f ms\n", Number, Frames[Frames.size() / 2]);
    }
});
