#pragma once

#include "Engine/Draw/Canvas.h"
#include "Engine/Draw/Effect.h"

#include <optional>
#include <span>
#include <vector>

// A program for such triangles: its shader's main function sets Result, for which GetMaskedPixel gives the masked and tinted pixel.
unsigned int BuildProgram(const std::string& Main);

// Collects the triangles of a frame and draws them with as few calls to the graphics card as their order allows. Normal and added
// pictures go together: their colours are multiplied with their alpha, and an added picture hides nothing below it.
class Batch
{
public:
    Batch();
    ~Batch();
    Batch(const Batch&) = delete;

    // Without a texture the triangles show their colours.
    void Add(Texture* Source, const DrawState& State, std::span<const Vertex> Triangles);

    // Draws everything that was added since the last call, on black.
    void Draw(IntPair Size);

private:
    struct Corner
    {
        float X, Y;             // on the canvas
        float SourceX, SourceY; // in the texture
        Colour Tint;            // multiplied with the alpha
        float MaskX, MaskY;     // in the mask
        float Limit;            // no colour gets brighter, however much its tint brightens it
    };

    // Corners that are drawn in one call.
    struct Run
    {
        unsigned int Source;
        unsigned int Mask; // 0: none
        Blend Mode;
        bool bOpaque;
        std::optional<Rect> Clip;

        bool operator==(const Run&) const = default;
    };

    struct Call
    {
        Run What;
        int First;
        int Count;
    };

    std::vector<Corner> Corners;
    std::vector<Call> Calls;
    std::shared_ptr<Texture> White; // for what has no texture or no mask
    unsigned int PlainProgram;
    unsigned int MaskingProgram;
    EffectShaders Effects;
    unsigned int Buffer = 0;
};
