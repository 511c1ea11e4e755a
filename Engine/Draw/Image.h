#pragma once

#include "Engine/Math/Vector2.h"

#include <cstdint>
#include <filesystem>
#include <optional>
#include <vector>

// Pixels in memory: red, green, blue and alpha, a byte each, rows from the top. The colours are premultiplied with the alpha.
struct Image
{
    int Width = 0;
    int Height = 0;
    std::vector<std::uint8_t> Pixels;

    Image() = default;
    Image(int PassedWidth, int PassedHeight) : Width(PassedWidth), Height(PassedHeight), Pixels(std::size_t(4) * PassedWidth * PassedHeight)
    {}

    std::uint8_t* At(int X, int Y) { return &Pixels[(std::size_t(Y) * Width + X) * 4]; }
    const std::uint8_t* At(int X, int Y) const { return &Pixels[(std::size_t(Y) * Width + X) * 4]; }
};

std::optional<Image> LoadImageFile(const std::filesystem::path& Path);
std::optional<IntPair> ReadImageSize(const std::filesystem::path& Path); // reads only the file's head
bool SavePng(const std::filesystem::path& Path, const Image& Source);    // fast rather than small

// Whether no pixel lets anything through.
bool IsOpaque(const Image& Source);

// A part of the picture, which may reach outside it and is transparent there, in another size.
Image CopyPart(const Image& Source, Rect Part, IntPair NewSize);
