/*
 * Measures the longest frame while scenes made of picture files replace one another. It first
 * writes the PNG files for ten scenes, then goes through them twice, building each scene as a node
 * above the present one, fading it in and freeing the former when the fade ends.
 */
#include "Engine/Draw/Picture.h"
#include "Tests/Bench/Bench.h"

#include <algorithm>
#include <cstdio>

constexpr int ScenePictures = 12;

static std::filesystem::path GetFile(const BenchProgram& Bench, int Scene, int Index)
{
    return Bench.Game.GetUserFile("scene" + std::to_string(Scene) + "_" + std::to_string(Index) + ".png");
}

static void WritePicture(const std::filesystem::path& File, IntPair Size, int Scene)
{
    Image Made(Size.X, Size.Y);
    for (int Y = 0; Y < Size.Y; ++Y)
    {
        for (int X = 0; X < Size.X; ++X)
        {
            // The shift comes before the mask, so the grain runs from 0 to 15. The brightest shade
            // is 199 + 15 = 214, which fits into a byte.
            const int Grain = (X * 7919 + Y * 104729) >> 3 & 15;
            const int Shades[] = {X * 200 / Size.X + Grain, Y * 200 / Size.Y + Grain, Scene * 20 + Grain, 255};
            std::ranges::copy(Shades, Made.At(X, Y));
        }
    }
    SavePng(File, Made);
}

// Ten scenes follow one another, each fading in over the one before, with a full picture and eleven smaller ones from files. After one
// round to warm up, no frame should take long.
static const Bench Change("change", [] {
    BenchProgram Bench;
    for (int Scene = 0; Scene < 10; ++Scene)
    {
        for (int Index = 0; Index < ScenePictures; ++Index)
        {
            WritePicture(GetFile(Bench, Scene, Index), Index == 0 ? IntPair{1920, 1080} : IntPair{640, 360}, Scene);
        }
    }
    constexpr double FadeTime = 0.6;
    double Longest = 0.0;
    Ref<Node> Present;
    for (int Round = 0; Round < 2; ++Round)
    {
        // Forgets the first round, so that only the second counts.
        Longest = 0.0;
        for (int Scene = 0; Scene < 10; ++Scene)
        {
            const auto Began = std::chrono::steady_clock::now();
            auto* Next = Bench.Game.Nodes.GetRoot().Create<Node>();
            for (int Index = 0; Index < ScenePictures; ++Index)
            {
                auto* Added = Next->Create<Picture>();
                Added->SetTexture(Texture::Load(ToText(GetFile(Bench, Scene, Index))));
                Added->SetPosition(Index == 0 ? Vector2() : Vector2{Index % 4 * 320.0, Index / 4 * 240.0});
            }
            Next->SetAlpha(0.0f);
            Next->Animate(FadeTime, [Next](double Share) { Next->SetAlpha(static_cast<float>(Share)); });
            if (Present)
            {
                // Keeps its own reference to the former scene, because Present is already the new
                // one when this runs.
                Present->After(FadeTime, [Former = Present] { Former->Free(); });
            }
            Present = Next;
            const std::chrono::duration<double, std::milli> Building = std::chrono::steady_clock::now() - Began;
            // 45 frames are 0.75 s, longer than the fade, so the former scene goes before the next
            // one comes.
            for (int Frame = 0; Frame < 45; ++Frame)
            {
                // Building takes place between two frames, so its time is added to the first.
                Longest = std::max(Longest, Bench.TimePacedFrame() + (Frame == 0 ? Building.count() : 0.0));
            }
        }
    }
    std::printf("change: %.1f ms at most\n", Longest);
});
