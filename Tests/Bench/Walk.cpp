#include "Scripts/Game.h"
#include "Scripts/Manager/InGame/SceneManager.h"
#include "Scripts/Manager/InventoryManager.h"
#include "Scripts/Manager/Managers.h"
#include "Tests/Bench/Bench.h"

#include <algorithm>
#include <cstdio>

// The player walks through scenes whose art is missing: places and things are cut out of paper while they fade in. No frame should take
// longer than 33 ms.
static const Bench Walk("walk", [] {
    BenchProgram Bench;
    {
        InventoryManager Save;
        Save.SetValueInMain("Scene", 1);
        Save.SetValueInMain("Starting", false);
    }
    ShowScreen(TopLevelScreen::InGame);
    Bench.Run(3.0);
    Bench.TimeFrame(); // the first one draws everything anew
    std::vector<double> Longest;
    for (const int Next : {2, 8, 13, 15, 17, 18, 19, 22, 24, 26, 33, 53, 107, 125, 213, 17})
    {
        double OfMove = 0.0;
        for (int Frame = 0; Frame < 60; ++Frame)
        {
            const auto Start = std::chrono::steady_clock::now();
            if (Frame == 0)
            {
                SceneManagerRef()->TransitionScenes(Next);
            }
            const std::chrono::duration<double, std::milli> Building = std::chrono::steady_clock::now() - Start;
            OfMove = std::max(OfMove, Bench.TimePacedFrame() + Building.count());
        }
        Longest.push_back(OfMove);
    }
    std::ranges::sort(Longest);
    std::printf("walk: longest frame of a move %.1f ms, %.1f ms at most\n", Longest[Longest.size() / 2], Longest.back());
});
