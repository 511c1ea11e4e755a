/*
 * Reads, writes and resizes pictures. Loading multiplies the colours with the alpha and saving
 * divides them again, so everything between the two works on premultiplied pixels, which CopyPart
 * needs to mix neighbours. Both readers go through Open, which on success leaves libpng's reading
 * state in the head: the caller then has to finish the read or free the head.
 */
#include "Engine/Draw/Image.h"

#include "Engine/System/Files.h"

#include <png.h>
#include <zlib.h>

#include <algorithm>
#include <array>

using Bytes = std::vector<std::uint8_t>;

// Changes the colours of all pixels that let something through.
template <class Rule>
static void ChangeColours(Bytes& Pixels, Rule NewColour)
{
    for (std::size_t Index = 0; Index < Pixels.size(); Index += 4)
    {
        const int Alpha = Pixels[Index + 3];
        // Opaque pixels are skipped because both rules would return their colours unchanged. The
        // loop ends before the fourth byte, so the alpha itself stays as it is.
        for (std::size_t Channel = Index; Alpha != 255 && Channel < Index + 3; ++Channel)
        {
            Pixels[Channel] = static_cast<std::uint8_t>(NewColour(Pixels[Channel], Alpha));
        }
    }
}

static int MultiplyWithAlpha(int Colour, int Alpha)
{
    // Adding 127 rounds to the nearest value: 200 at alpha 128 gives 25727 / 255, which is 100.
    return (Colour * Alpha + 127) / 255;
}

static int DivideByAlpha(int Colour, int Alpha)
{
    // Alpha 0 has no colour to bring back and would divide by zero. The limit catches colours
    // larger than their alpha. Rounding in both directions may cost a step: the 100 that came from
    // 200 at alpha 128 returns as 199.
    return Alpha == 0 ? 0 : std::min(255, (Colour * 255 + Alpha / 2) / Alpha);
}

// Reads the head of a file, which then has to stay open for the rest. No graphics card takes a larger picture, and a damaged head may tell
// of any size.
static FileHandle Open(png_image& Head, const std::filesystem::path& Path)
{
    constexpr unsigned int LargestSide = 16384;
    FileHandle File = OpenFile(Path, "rb");
    if (!File || !png_image_begin_read_from_stdio(&Head, File.get()))
    {
        return {};
    }
    if (std::max(Head.width, Head.height) > LargestSide)
    {
        // The head was read successfully here, so it holds memory that the caller, who gets no
        // file, would not know to free.
        png_image_free(&Head);
        return {};
    }
    return File;
}

std::optional<Image> LoadImageFile(const std::filesystem::path& Path)
{
    png_image Head{.version = PNG_IMAGE_VERSION};
    const FileHandle File = Open(Head, Path);
    if (!File)
    {
        return {};
    }
    // Whatever the file holds, libpng converts it to four bytes a pixel, which is the layout and
    // size of the buffer in Image.
    Head.format = PNG_FORMAT_RGBA;
    Head.flags |= PNG_IMAGE_FLAG_16BIT_sRGB; // those that don't tell their gamma would look much too bright
    Image Result(static_cast<int>(Head.width), static_cast<int>(Head.height));
    // The row stride 0 means rows without gaps, from the top. This call releases the reading state
    // whether it succeeds or not, so neither way out frees the head.
    if (!png_image_finish_read(&Head, nullptr, Result.Pixels.data(), 0, nullptr))
    {
        return {};
    }
    ChangeColours(Result.Pixels, MultiplyWithAlpha);
    return Result;
}

std::optional<IntPair> ReadImageSize(const std::filesystem::path& Path)
{
    png_image Head{.version = PNG_IMAGE_VERSION};
    if (!Open(Head, Path))
    {
        return {};
    }
    // Nothing finishes this read, so the head has to be freed here. Its width and height are plain
    // fields and outlast that.
    png_image_free(&Head);
    return IntPair{static_cast<int>(Head.width), static_cast<int>(Head.height)};
}

bool SavePng(const std::filesystem::path& Path, const Image& Source)
{
    // The whole file is put together in memory first, and ReplaceFile gets it only once it is
    // complete.
    std::string File;
    png_structp Writer = png_create_write_struct(PNG_LIBPNG_VER_STRING, nullptr, nullptr, nullptr);
    png_infop Head = png_create_info_struct(Writer);
    const auto Append = [](png_structp Asking, png_bytep Written, std::size_t Count) {
        static_cast<std::string*>(png_get_io_ptr(Asking))->append(reinterpret_cast<const char*>(Written), Count);
    };
    png_set_write_fn(Writer, &File, Append, nullptr);
    const bool bHasAlpha = !IsOpaque(Source);
    png_set_IHDR(Writer, Head, static_cast<png_uint_32>(Source.Width), static_cast<png_uint_32>(Source.Height), 8,
                 bHasAlpha ? PNG_COLOR_TYPE_RGBA : PNG_COLOR_TYPE_RGB, PNG_INTERLACE_NONE, PNG_COMPRESSION_TYPE_DEFAULT,
                 PNG_FILTER_TYPE_DEFAULT);
    // Ten times as fast as the ordinary settings, and no larger.
    png_set_filter(Writer, PNG_FILTER_TYPE_BASE, PNG_FILTER_SUB);
    // Looks only for runs of the same byte. The filter above stores differences to the pixel on
    // the left, which turns even areas into such runs.
    png_set_compression_strategy(Writer, Z_RLE);
    png_write_info(Writer, Head);
    if (!bHasAlpha)
    {
        // The rows below keep four bytes a pixel even when the file has three, so libpng has to
        // drop the last one.
        png_set_filler(Writer, 0, PNG_FILLER_AFTER); // leaves it away
    }
    for (int Y = 0; Y < Source.Height; ++Y)
    {
        // A copy, because the division works in place and the source must stay premultiplied.
        Bytes Row(Source.At(0, Y), Source.At(0, Y) + std::size_t(4) * Source.Width);
        ChangeColours(Row, DivideByAlpha);
        png_write_row(Writer, Row.data());
    }
    png_write_end(Writer, Head);
    png_destroy_write_struct(&Writer, &Head);
    return ReplaceFile(Path, File);
}

bool IsOpaque(const Image& Source)
{
    for (std::size_t Index = 3; Index < Source.Pixels.size(); Index += 4)
    {
        if (Source.Pixels[Index] != 255)
        {
            return false;
        }
    }
    return true;
}

// The two pixels beside a point, and how much the second of them counts, in 256ths.
struct Neighbours
{
    int First;
    int Share;
};

static std::vector<Neighbours> FindNeighbours(double Start, double Length, int Count)
{
    std::vector<Neighbours> Found;
    for (int Index = 0; Index < Count; ++Index)
    {
        // Pixel centres lie at halves. Shrinking 8 pixels to 4 puts the first new centre at 0.5 *
        // 8 / 4 - 0.5 = 0.5, so First is 0 and Share 128: pixels 0 and 1 count alike.
        const double At = Start + (Index + 0.5) * Length / Count - 0.5;
        // Rounds down below zero too: -0.25 gives First -1 and Share 192, where a plain cast would
        // give 0 and a negative share.
        const double First = std::floor(At);
        Found.push_back({static_cast<int>(First), static_cast<int>(256.0 * (At - First) + 0.5)});
    }
    return Found;
}

Image CopyPart(const Image& Source, Rect Part, IntPair NewSize)
{
    static constexpr std::array<std::uint8_t, 4> Nothing{};
    const auto At = [&](int X, int Y) {
        // Points outside the source read as transparent, so the outermost pixels of a part that
        // reaches over the edge fade out.
        return X >= 0 && X < Source.Width && Y >= 0 && Y < Source.Height ? Source.At(X, Y) : Nothing.data();
    };
    const std::vector<Neighbours> Across = FindNeighbours(Part.Position.X, Part.Size.X, NewSize.X);
    const std::vector<Neighbours> Down = FindNeighbours(Part.Position.Y, Part.Size.Y, NewSize.Y);
    Image Result(NewSize.X, NewSize.Y);
    std::uint8_t* Pixel = Result.Pixels.data();
    // Top and Left are positions of the first neighbours, while Below and Right are the shares of
    // the second ones.
    for (const auto [Top, Below] : Down)
    {
        for (const auto [Left, Right] : Across)
        {
            const std::uint8_t* Corners[] = {At(Left, Top), At(Left + 1, Top), At(Left, Top + 1), At(Left + 1, Top + 1)};
            for (int Channel = 0; Channel < 4; ++Channel)
            {
                // Each direction multiplies by 256, so the sum is 65536 times too large; the shift
                // takes that away after adding half for rounding. The largest value, 255 * 65536,
                // still fits an int.
                const int Upper = Corners[0][Channel] * (256 - Right) + Corners[1][Channel] * Right;
                const int Lower = Corners[2][Channel] * (256 - Right) + Corners[3][Channel] * Right;
                *Pixel++ = static_cast<std::uint8_t>((Upper * (256 - Below) + Lower * Below + (1 << 15)) >> 16);
            }
        }
    }
    return Result;
}
