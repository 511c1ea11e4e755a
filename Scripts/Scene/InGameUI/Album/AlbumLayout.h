#pragma once

#include "Scripts/Manager/Layout.h"

#include <string>
#include <vector>

// Where everything lies in the album. Photos are counted from 0 through all pages. Points on a page are fractions of its size, those on a
// print fractions of the print with its frame.
struct AlbumLayout
{
    static constexpr int NumPages = 6;
    static constexpr int PhotosPerPage = 4;

    // The page in the window, in pixels.
    static Vector4QLM GetPageBox(const Layout& Screen);

    // The middle of a print on its page, and its size there in fractions of the page's width.
    static Vector2 GetPositionForIndex(int Photo);
    static constexpr Vector2 PrintSize{0.325, 0.325 / 1.235};

    // How a print was stuck in, in degrees. What its photo's record says comes on top.
    static double GetTilt(int Photo);

    // The middle of a print that is looked at closely. Enlarged, it can be moved about, the further the larger it is.
    static constexpr Vector2 CloseUpCentre{0.518, 0.5275};
    static constexpr double FocusedImageScale = 3.1;
    static constexpr double ZoomImageScale = 6.2;
    static Vector2 KeepInPanLimits(Vector2 Position, double Scale);

    // The parts of a print that show the photo and that take taps.
    static constexpr Vector4QLM PhotoBox{0.0996, 1.11399, 0.13341, 1.23211};
    static constexpr Vector4QLM TapBox{0.038, 1.042, 0.125, 1.185};

    // Prints are not quite flat. At a fraction of its width a print is shifted down by this fraction of its height.
    struct Bend
    {
        double Square = 0.0;
        double Linear = 0.0;

        double GetShift(double X) const { return (Square * X + Linear) * X; }
    };
    static Bend GetBend(int Photo);

    // Tapes or a paper clip, by the attachment type of the photo's record.
    struct Attachment
    {
        std::string Picture;
        Vector2 Centre;
        Vector2 Size;
        double Alpha = 0.775; // tape is see-through
    };
    static std::vector<Attachment> GetAttachments(int Photo, int Type);
};
