/*
 * Ages a decoded photo in place, pixel by pixel, by mixing in a brown version of its grey value
 * and then dimming it by its distance from a bright spot.
 */
#include "Scripts/Scene/InGameUI/Album/VintagePhoto.h"

#include <algorithm>
#include <array>

constexpr double Browned = 0.225; // so much of each colour is taken from a brown picture
constexpr std::array Brown{1.15, 0.95, 0.7};
constexpr Vector2 Brightest{0.5, 0.62};

std::optional<Image> LoadVintagePhoto(const std::filesystem::path& File)
{
    std::optional<Image> Photo = LoadImageFile(File);
    for (int Y = 0; Photo && Y < Photo->Height; ++Y)
    {
        for (int X = 0; X < Photo->Width; ++X)
        {
            const Vector2 Way = Vector2{double(X) / Photo->Width, double(Y) / Photo->Height} - Brightest;
            // The light is 1.0 at the bright spot and about 0.68 in the upper left corner: 1 - 0.5
            // * (0.25 + 0.3844).
            const double Light = 1.0 - 0.5 * (Way.X * Way.X + Way.Y * Way.Y);
            std::uint8_t* Pixel = Photo->At(X, Y);
            const double Grey = (Pixel[0] + Pixel[1] + Pixel[2]) / 3.0;
            for (int Channel = 0; Channel < 3; ++Channel)
            {
                const double Mixed = Pixel[Channel] + Browned * (Grey * Brown[Channel] - Pixel[Channel]);
                // White gives a red of about 263.6 near the bright spot, which wouldn't fit into a
                // byte without the limit.
                Pixel[Channel] = static_cast<std::uint8_t>(std::min(Light * Mixed, 255.0));
            }
        }
    }
    return Photo;
}
