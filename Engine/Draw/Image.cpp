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
        for (std::size_t Channel = Index; Alpha != 255 && Channel < Index + 3; ++Channel)
        {
            Pixels[Channel] = static_cast<std::uint8_t>(NewColour(Pixels[Channel], Alpha));
        }
    }
}

static int MultiplyWithAlpha(int Colour, int Alpha)
{
    return (Colour * Alpha + 127) / 255;
}

static int DivideByAlpha(int Colour, int Alpha)
{
    return Alpha == 0 ? 0 : std::min(255, (Colour * 255 + Alpha / 2) / Alpha);
}

// Reads the head of a file. No graphics card takes a larger picture, and a damaged head may tell of any size.
static bool Open(png_image& File, const std::filesystem::path& Path)
{
    constexpr unsigned int LargestSide = 16384;
    if (!png_image_begin_read_from_file(&File, Path.string().c_str()))
    {
        return false;
    }
    const bool bFits = std::max(File.width, File.height) <= LargestSide;
    if (!bFits)
    {
        png_image_free(&File);
    }
    return bFits;
}

std::optional<Image> LoadImageFile(const std::filesystem::path& Path)
{
    png_image File{.version = PNG_IMAGE_VERSION};
    if (!Open(File, Path))
    {
        return {};
    }
    File.format = PNG_FORMAT_RGBA;
    Image Result(static_cast<int>(File.width), static_cast<int>(File.height));
    if (!png_image_finish_read(&File, nullptr, Result.Pixels.data(), 0, nullptr))
    {
        return {};
    }
    ChangeColours(Result.Pixels, MultiplyWithAlpha);
    return Result;
}

std::optional<IntPair> ReadImageSize(const std::filesystem::path& Path)
{
    png_image File{.version = PNG_IMAGE_VERSION};
    if (!Open(File, Path))
    {
        return {};
    }
    png_image_free(&File);
    return IntPair{static_cast<int>(File.width), static_cast<int>(File.height)};
}

bool SavePng(const std::filesystem::path& Path, const Image& Source)
{
    std::string File;
    png_structp Writer = png_create_write_struct(PNG_LIBPNG_VER_STRING, nullptr, nullptr, nullptr);
    png_infop Head = png_create_info_struct(Writer);
    const auto Append = [](png_structp Asking, png_bytep Written, std::size_t Count) {
        static_cast<std::string*>(png_get_io_ptr(Asking))->append(reinterpret_cast<const char*>(Written), Count);
    };
    png_set_write_fn(Writer, &File, Append, nullptr);
    png_set_IHDR(Writer, Head, static_cast<png_uint_32>(Source.Width), static_cast<png_uint_32>(Source.Height), 8, PNG_COLOR_TYPE_RGBA,
                 PNG_INTERLACE_NONE, PNG_COMPRESSION_TYPE_DEFAULT, PNG_FILTER_TYPE_DEFAULT);
    // Ten times as fast as the ordinary settings, and no larger.
    png_set_filter(Writer, PNG_FILTER_TYPE_BASE, PNG_FILTER_SUB);
    png_set_compression_strategy(Writer, Z_RLE);
    png_write_info(Writer, Head);
    for (int Y = 0; Y < Source.Height; ++Y)
    {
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

Image CopyPart(const Image& Source, Rect Part, IntPair NewSize)
{
    Image Result(NewSize.X, NewSize.Y);
    const Vector2 Step = Part.Size / Vector2{double(NewSize.X), double(NewSize.Y)};
    for (int Y = 0; Y < NewSize.Y; ++Y)
    {
        for (int X = 0; X < NewSize.X; ++X)
        {
            const Vector2 At = Part.Position + Vector2{X + 0.5, Y + 0.5} * Step - Vector2{0.5, 0.5};
            const int Left = static_cast<int>(std::floor(At.X));
            const int Top = static_cast<int>(std::floor(At.Y));
            const double Right = At.X - Left;
            const double Below = At.Y - Top;
            std::array<double, 4> Sum{};
            for (int Corner = 0; Corner < 4; ++Corner)
            {
                const int FromX = Left + Corner % 2;
                const int FromY = Top + Corner / 2;
                const double Share = (Corner % 2 ? Right : 1.0 - Right) * (Corner / 2 ? Below : 1.0 - Below);
                if (Share > 0.0 && FromX >= 0 && FromX < Source.Width && FromY >= 0 && FromY < Source.Height)
                {
                    const std::uint8_t* Pixel = Source.At(FromX, FromY);
                    for (int Channel = 0; Channel < 4; ++Channel)
                    {
                        Sum[Channel] += Share * Pixel[Channel];
                    }
                }
            }
            std::ranges::transform(Sum, Result.At(X, Y), [](double Value) { return static_cast<std::uint8_t>(Value + 0.5); });
        }
    }
    return Result;
}
