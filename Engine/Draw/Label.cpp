/*
 * Breaks a text into lines and draws them aligned in a rectangle. No measure is stored: each call
 * translates and breaks the text anew, so measuring and drawing agree without any order of calls.
 * The lines are views that own no characters and are used up within the call.
 */
#include "Engine/Draw/Label.h"

#include "Engine/Draw/Canvas.h"
#include "Engine/System/Program.h"

#include <algorithm>
#include <cmath>

const std::string& Label::GetShownText() const
{
    return Program::Get().Texts.Translate(Text);
}

void Label::SetAlign(Align NewAcross, Align NewDown)
{
    Change(Across, NewAcross);
    Change(Down, NewDown);
}

void Label::SetShadow(Vector2 Offset, Colour Shade)
{
    Change(ShadowOffset, Offset);
    Change(ShadowColour, Shade);
}

Font& Label::GetFont() const
{
    if (!Letters)
    {
        // Loaded at the first use and kept, also from const methods, which is why the member is
        // mutable.
        Letters = Font::Load("");
    }
    return *Letters;
}

std::vector<std::string_view> Label::GetLines() const
{
    return GetFont().BreakLines(GetShownText(), FontSize, Size.X, Wrapping);
}

int Label::GetLineCount() const
{
    return static_cast<int>(GetLines().size());
}

double Label::GetLineHeight() const
{
    return GetFont().GetLineHeight(FontSize);
}

int Label::GetShownLength() const
{
    return CountCharacters(GetShownText());
}

double Label::GetTextWidth() const
{
    double Widest = 0.0;
    for (std::string_view Line : GetLines())
    {
        Widest = std::max(Widest, GetFont().GetWidth(Line, FontSize));
    }
    return Widest;
}

void Label::OnDraw(Canvas& Target) const
{
    std::vector<std::string_view> Lines = GetLines();
    const double LineStep = GetLineHeight() + LineSpacing;
    if (MaxLines >= 0 && Lines.size() > static_cast<std::size_t>(MaxLines))
    {
        Lines.resize(MaxLines);
    }
    if (bClips)
    {
        // A line is shown when at least half of it fits.
        const double Fitting = std::max(1.0, std::round((Size.Y + LineSpacing) / LineStep));
        // A height of 50 with steps of 20 and no extra spacing gives 2.5, rounded to 3 lines. The
        // last line needs no spacing below it, hence the added LineSpacing. At least one line
        // stays, however low the rectangle.
        Lines.resize(std::min<std::size_t>(Lines.size(), Fitting));
    }

    // Relies on the order of Align: 0, 1 and 2 halves of the free room. With room 100 and a need
    // of 40 that is 0, 30 or 60. A text that is too large gets a negative place, so a centred one
    // juts out on both sides.
    const auto PlaceIn = [](double Room, double Needed, Align Side) { return (Room - Needed) * static_cast<int>(Side) / 2.0; };
    const std::optional<Rect> Clip = bClips ? std::optional(Rect{{}, Size}) : std::nullopt;
    double Y = PlaceIn(Size.Y, Lines.size() * LineStep - LineSpacing, Down);
    for (std::string_view Line : Lines)
    {
        const Vector2 TopLeft(PlaceIn(Size.X, GetFont().GetWidth(Line, FontSize), Across), Y);
        if (ShadowColour.A > 0.0f)
        {
            GetFont().Draw(Target, Line, FontSize, TopLeft + ShadowOffset, ShadowColour, Clip);
        }
        // The outline is eight black copies around the line, drawn after the shadow and before the
        // letters so that these stay on top.
        for (int Degrees = 0; Degrees < 360 && OutlineWidth > 0.0; Degrees += 45)
        {
            const Vector2 Side{std::cos(ToRadians(Degrees)), std::sin(ToRadians(Degrees))};
            GetFont().Draw(Target, Line, FontSize, TopLeft + Side * OutlineWidth, {0.0f, 0.0f, 0.0f, 1.0f}, Clip);
        }
        GetFont().Draw(Target, Line, FontSize, TopLeft, Colour(), Clip);
        Y += LineStep;
    }
}
