#pragma once

// Red, green, blue and alpha. 1.0 leaves a picture as it is; red, green and blue may go above it and then brighten.
struct Colour
{
    float R = 1.0f;
    float G = 1.0f;
    float B = 1.0f;
    float A = 1.0f;

    bool operator==(const Colour&) const = default;

    Colour operator+(Colour Other) const { return {R + Other.R, G + Other.G, B + Other.B, A + Other.A}; }
    Colour operator*(Colour Other) const { return {R * Other.R, G * Other.G, B * Other.B, A * Other.A}; }
    Colour operator*(float Factor) const { return {R * Factor, G * Factor, B * Factor, A * Factor}; }
    Colour WithAlpha(float Alpha) const { return {R, G, B, Alpha}; }
};
