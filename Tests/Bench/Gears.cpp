/*
 * Measures frames of a loaded scene in which one place is clicked again and again to keep things
 * moving.
 */
#include "Scripts/Manager/InGame/SceneManager.h"
#include "Scripts/Scene/BaseGameScene/BaseGameScene.h"
#include "Tests/Bench/Bench.h"

#include <algorithm>
#include <cstdio>

// The tool cabinet's 28 gears, turning all at once: the longest frame.
static const Bench Gears("gears", [] {
    BenchProgram Bench;
    Bench.Continue(220, {{"3_WindupKey", "placed"}});
    const Vector2 Key = SceneManagerRef()->GetCurrentLoadedScene()->GetXYForLeadingTop({0.8, 0.28});
    double Longest = 0.0;
    double Total = 0.0;
    constexpr int Frames = 300;
    for (int Frame = -36; Frame < Frames; ++Frame)
    {
        // A click every 0.6 s, the first at -36, well before counting starts at 0. It is queued
        // ahead of the timed frame, which therefore includes handling it.
        if (Frame % 36 == 0)
        {
            Bench.Click(Key);
        }
        const double Taken = Bench.TimeFrame();
        if (Frame >= 0)
        {
            Longest = std::max(Longest, Taken);
            Total += Taken;
        }
    }
    std::printf("gears: %.1f ms a frame, %.1f ms at most\n", Total / Frames, Longest);
});
