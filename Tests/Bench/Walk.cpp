#include "Scripts/Manager/InGame/SceneManager.h"
#include "Scripts/Manager/Managers.h"
#include "Scripts/Scene/SceneTable.h"
#include "Tests/Bench/Bench.h"

#include <algorithm>
#include <cstdio>

// The player walks through all scenes of the game, which takes some three minutes. Where art is missing, it is cut out of paper while a
// scene fades in. After the first visit to a place, no frame should take longer than 33 ms.
static const Bench Walk("walk", [] {
    BenchProgram Bench;
    Bench.Continue(1);
    std::vector<int> Scenes;
    for (int Scene = 1; Scene < 400; ++Scene)
    {
        if (IsInSceneTable(Scene))
        {
            Scenes.push_back(Scene);
            SceneManagerRef()->TransitionScenes(Scene, 0.0);
            Bench.TimeFrame();
            Bench.TimeFrame(); // moves are free again
        }
    }
    Bench.Game.SetInRealTime(true);
    std::vector<std::pair<double, int>> Longest;
    for (const int Scene : Scenes)
    {
        Bench.Game.Nodes.GetRoot().After(0.0, [=] { SceneManagerRef()->TransitionScenes(Scene); });
        double OfMove = 0.0;
        do
        {
            OfMove = std::max(OfMove, Bench.TimePacedFrame());
        } while (SceneManagerRef()->CurrentScene != Scene || SceneManagerRef()->IsTransitioning() ||
                 SceneManagerRef()->GetCurrentLoadedScene()->GetAlpha() < 1.0f);
        Longest.emplace_back(OfMove, Scene);
    }
    std::ranges::sort(Longest);
    const auto [OfAll, Slowest] = Longest.back();
    std::printf("walk: longest frame of a move %.1f ms, %.1f ms at most, into scene %d\n", Longest[Longest.size() / 2].first, OfAll,
                Slowest);
});
