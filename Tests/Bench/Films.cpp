/*
 * Measures frames in which five masked films play at once. It writes one film and makes one mask,
 * opens the film five times under nodes that share the mask, and times two rounds, of which the
 * first only warms up.
 */
#include "Engine/Draw/Film.h"
#include "Engine/Draw/Picture.h"
#include "Tests/Bench/Bench.h"
#include "Tests/TestFilm.h"

#include <algorithm>
#include <cstdio>

// Five looping films under masks, as in a machine room full of steam: the longest frame of their second round.
static const Bench Films("films", [] {
    constexpr IntPair FilmSize{640, 360};
    constexpr int FrameCount = 50;
    BenchProgram Bench;
    const std::filesystem::path File = Bench.Folder.Path / "smoke.ogv";
    // The brightness stays between 16 and 215. It moves on by 4 a frame, 200 over all 50, so the
    // loop closes without a jump.
    WriteFilm(File, FilmSize, FrameCount, [](int Frame, int X, int Y) { return 16 + (X * Y / 97 + X / 3 + Frame * 4) % 200; });

    Image Round(1920, 1080);
    for (int Y = 0; Y < Round.Height; ++Y)
    {
        for (int X = 0; X < Round.Width; ++X)
        {
            // Five ramps across the width, from 0 to 254, the same in all four channels.
            std::fill_n(Round.At(X, Y), 4, static_cast<std::uint8_t>(X % 384 * 255 / 384));
        }
    }
    const auto MaskTexture = Texture::FromImage(Round);
    for (int Index = 0; Index < 5; ++Index)
    {
        auto* Mask = Bench.Game.Nodes.GetRoot().Create<Picture>();
        Mask->SetTexture(MaskTexture);
        Mask->SetIsMask(true);
        auto* Smoke = Mask->Create<Film>();
        Smoke->SetPosition({Index * 300.0, Index * 170.0});
        Smoke->SetSize({640.0, 360.0});
        Smoke->SetBlend(Blend::Add);
        Smoke->SetLoops(true);
        Smoke->Open(ToText(File));
        Smoke->Play();
    }

    // 50 pictures at 25 a second last 2 s, which is 120 frames of 1/60 s.
    constexpr int FramesInRound = FrameCount * 60 / 25;
    double Longest = 0.0;
    double Total = 0.0;
    for (int Index = -FramesInRound; Index < FramesInRound; ++Index)
    {
        const double Taken = Bench.TimeFrame();
        if (Index >= 0)
        {
            Longest = std::max(Longest, Taken);
            Total += Taken;
        }
    }
    std::printf("films: longest frame %.2f ms, mean %.2f ms\n", Longest, Total / FramesInRound);
});
