#include "Scripts/Manager/InGame/SceneManager.h"
#include "Scripts/Manager/Managers.h"
#include "Scripts/Scene/BaseGameScene/BaseGameScene.h"
#include "Tests/Bench/Bench.h"

#include <algorithm>
#include <cstdio>

// Frames of the views in which the most drifts or moves: mist, leaves and pollen, the steam winch while it runs, and the fuse board while a
// hint moves its pieces and the drums of its voltmeter roll, the foyer's dust, and the kitchen scale while it swings.
static const Bench Views("views", [] {
    std::pair<double, int> Longest;
    std::pair<double, int> Busiest;
    for (const int Number : {80, 82, 104, 106, 107, 108, 211, 213, 234, 250, 301, 336})
    {
        BenchProgram Bench;
        Bench.Continue(Number, {{"3_EC", "placed"}, {"3_CB", "l"}, {"2_SteamdonkeyFire", "on"}, {"2_Steamdonkey", "on"}});
        Bench.TimeFrame(); // the first one draws everything anew
        if (Number == 250)
        {
            SceneManagerRef()->CallSolvePuzzleOnCurrentScene();
        }
        if (Number == 336) // the ball is taken off its plate
        {
            Bench.Click(SceneManagerRef()->GetCurrentLoadedScene()->GetXYForLeadingTop({0.135, 0.67}));
        }
        std::vector<double> Frames(Number == 250 ? 100 : Number == 336 ? 20 : 200);
        std::ranges::generate(Frames, [&] { return Bench.TimeFrame(); });
        std::ranges::sort(Frames);
        Busiest = std::max(Busiest, {Frames[Frames.size() / 2], Number});
        Longest = std::max(Longest, {Frames.back(), Number});
    }
    std::printf("views: %.1f ms a frame in scene %d, %.1f ms at most, in scene %d\n", Busiest.first, Busiest.second, Longest.first,
                Longest.second);
});
