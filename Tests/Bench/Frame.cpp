/*
 * Measures the mean time of a frame with many blended pictures. The scene is built once from
 * generated textures; then 230 frames run, with the lights moving in each, and the last 200 count.
 */
#include "Engine/Draw/Label.h"
#include "Engine/Draw/Picture.h"
#include "Tests/Bench/Bench.h"

#include <cstdio>

static std::shared_ptr<Texture> MakePattern(int Width, int Height, int Alpha)
{
    Image Made(Width, Height);
    for (int Y = 0; Y < Height; ++Y)
    {
        for (int X = 0; X < Width; ++X)
        {
            const int Shades[] = {X * 255 / Width, Y * 255 / Height, (X + Y) % 256};
            for (int Channel = 0; Channel < 3; ++Channel)
            {
                // The colours are multiplied by the alpha beforehand: 200 at an alpha of 128
                // becomes 100.
                Made.At(X, Y)[Channel] = static_cast<std::uint8_t>(Shades[Channel] * Alpha / 255);
            }
            Made.At(X, Y)[3] = static_cast<std::uint8_t>(Alpha);
        }
    }
    return Texture::FromImage(Made);
}

static Picture* AddPicture(Node& Parent, const std::shared_ptr<Texture>& Shown, Vector2 Position)
{
    auto* Added = Parent.Create<Picture>();
    Added->SetTexture(Shown);
    Added->SetPosition(Position);
    return Added;
}

// A frame of an ordinary scene: a full picture, 20 half-transparent ones, 50 added lights and three lines of text.
static const Bench Frame("frame", [] {
    BenchProgram Bench;
    Node& Root = Bench.Game.Nodes.GetRoot();
    AddPicture(Root, MakePattern(1920, 1080, 255), {});
    for (int Index = 0; Index < 20; ++Index)
    {
        // Five columns and four rows, which end exactly at 1920 and 1080. Each picture has a
        // texture of its own, while the lights below share one.
        AddPicture(Root, MakePattern(400, 300, 255), {Index % 5 * 380.0, Index / 5 * 260.0})->SetAlpha(0.8f);
    }
    const auto Light = MakePattern(32, 32, 128);
    std::vector<Picture*> Lights;
    for (int Index = 0; Index < 50; ++Index)
    {
        // The remainder keeps a light of 32 pixels within the height. Adding 0.0 makes a double of
        // the integer, since braces don't allow that conversion by themselves.
        Lights.push_back(AddPicture(Root, Light, {Index * 37.0, Index * 53 % 1040 + 0.0}));
        Lights.back()->SetBlend(Blend::Add);
    }
    for (int Index = 0; Index < 3; ++Index)
    {
        auto* Line = Root.Create<Label>();
        Line->SetText("The path leads down to the river, past the old shed.");
        Line->SetFontSize(32);
        Line->SetSize({900.0, 50.0});
        Line->SetPosition({100.0, 300.0 + 60.0 * Index});
    }
    double Total = 0.0;
    for (int Index = -30; Index < 200; ++Index)
    {
        for (Picture* Moving : Lights)
        {
            // One pixel up and one down in turn, so the lights move in each frame without drifting
            // away.
            Moving->SetPosition(Moving->GetPosition() + Vector2{0.0, Index % 2 ? 1.0 : -1.0});
        }
        const double Taken = Bench.TimeFrame();
        Total += Index < 0 ? 0.0 : Taken;
    }
    std::printf("frame: %.2f ms\n", Total / 200.0);
});
