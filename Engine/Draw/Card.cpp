#include "Engine/Draw/Card.h"

#include <algorithm>

constexpr Colour Paper{0.80f, 0.78f, 0.71f, 1.0f};
constexpr Colour Pencil{0.33f, 0.31f, 0.27f, 1.0f};
constexpr double Margin = 6.0;
constexpr int SmallestLetters = 10;

// Whether a line ends within a word. Chinese and Japanese, whose letters begin with these bytes, break anywhere.
static bool BreaksWord(const std::vector<std::string_view>& Lines)
{
    constexpr unsigned char FirstOfEast = 0xE3;
    return std::ranges::adjacent_find(Lines, [](std::string_view Line, std::string_view Next) {
               return Line.data() + Line.size() == Next.data() && static_cast<unsigned char>(Next.front()) < FirstOfEast;
           }) != Lines.end();
}

// The largest letters, up to the given ones, in which the text fits, if possible with whole words; 0 when it doesn't fit.
static int FitLetters(Font& Letters, const std::string& Text, Vector2 Room, int Largest)
{
    for (const bool bMayBreakWords : {false, true})
    {
        for (int Size = Largest; Size >= SmallestLetters; Size -= 2)
        {
            const auto Lines = Letters.BreakLines(Text, Size, Room.X, Wrap::Words);
            if (Lines.size() * Letters.GetLineHeight(Size) <= Room.Y && (bMayBreakWords || !BreaksWord(Lines)))
            {
                return Size;
            }
        }
    }
    return 0;
}

void DrawCard(Canvas& Target, Font& Letters, Vector2 Size, const std::string& Text, CardLook Look)
{
    if (Look != CardLook::SeeThrough)
    {
        Target.Fill({{}, Size}, Paper.WithAlpha(Look == CardLook::Interface ? 0.85f : 1.0f));
    }
    Target.Outline({{}, Size}, 2.0, Pencil);

    // The interface writes texts of its own on its pictures. A single letter stands for an arrow or the like and fills the card.
    const bool bIsSign = Text.size() == 1;
    const Vector2 Room = Size - Vector2{2.0 * Margin, 2.0 * Margin};
    const int LetterSize =
        bIsSign ? static_cast<int>(0.7 * Size.Y) : FitLetters(Letters, Text, Room, Look == CardLook::Interface ? 14 : 30);
    if (LetterSize == 0)
    {
        return;
    }
    const auto Lines = Letters.BreakLines(Text, LetterSize, Room.X, Wrap::Words);
    const double LineHeight = Letters.GetLineHeight(LetterSize);
    // Other things lie on the middle of a filled card.
    double Top = Look == CardLook::SeeThrough || bIsSign ? (Size.Y - Lines.size() * LineHeight) / 2.0 : Margin;
    for (const std::string_view Line : Lines)
    {
        const double Width = Letters.GetWidth(Line, LetterSize);
        const Vector2 TopLeft{(Size.X - Width) / 2.0, Top};
        if (Look == CardLook::SeeThrough && !bIsSign)
        {
            Target.Fill({TopLeft, {Width, LineHeight}}, Paper.WithAlpha(0.6f));
        }
        Letters.Draw(Target, Line, LetterSize, TopLeft, Pencil);
        Top += LineHeight;
    }
}
