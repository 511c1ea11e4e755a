#include "Scripts/Game.h"
#include "Scripts/Manager/InGame/SceneManager.h"
#include "Scripts/Manager/InventoryManager.h"
#include "Scripts/Scene/BaseGameScene/BaseGameScene.h"
#include "Tests/Bench/Bench.h"

#include <algorithm>
#include <cstdio>

// The player walks through places whose art is missing: each is cut out of coloured paper when it is first seen.
static const Bench Moves("moves", [] {
    BenchProgram Bench;
    {
        InventoryManager Save;
        Save.SetValueInMain("Scene", 20);
        Save.SetValueInMain("Starting", false);
    }
    ShowScreen(TopLevelScreen::InGame);
    Bench.Run(3.0);
    Bench.TimeFrame();
    double Longest = 0.0;
    for (const int Scene : {17, 18, 17, 33, 21, 124, 138, 209, 250, 300, 311})
    {
        Bench.Game.Nodes.GetRoot().After(0.0, [=] { SceneManagerRef()->GetCurrentLoadedScene()->TransitionToScene(Scene); });
        for (int Frame = 0; Frame < 90; ++Frame)
        {
            Longest = std::max(Longest, Bench.TimePacedFrame());
        }
    }
    std::printf("moves: %.1f ms at most\n", Longest);
});
