#pragma once

#include "Engine/Draw/Texture.h"
#include "Engine/Math/Colour.h"

#include <memory>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

class Canvas;

// Where a line may break: nowhere, between words (a word longer than a line breaks anywhere), or between any two characters.
// Chinese and Japanese, which have no blanks, break between any two characters, but rather where a word seems to end.
enum class Wrap { None, Words, Anywhere };

int CountCharacters(std::string_view Text);

// A font in every size. It measures without drawing, so layouts can try many sizes in a row; letters are drawn once for each size and
// kept on textures. Sizes and lengths are in pixels.
class Font
{
public:
    // A file in Assets/Fonts. While it is missing an installed font stands in for it; without any, texts are not drawn.
    static std::shared_ptr<Font> Load(const std::string& FileName);

    ~Font();
    Font(const Font&) = delete;

    double GetLineHeight(int Size) const;
    double GetWidth(std::string_view Line, int Size);

    // The lines of a text in a given width, as parts of the text. It also breaks at its own line ends.
    std::vector<std::string_view> BreakLines(std::string_view Text, int Size, double Width, Wrap Wrapping);

    // Nothing is drawn outside the clipping rectangle.
    void Draw(Canvas& Target, std::string_view Line, int Size, Vector2 TopLeft, Colour Ink, const std::optional<Rect>& Clip = {});

private:
    struct Inner; // everything that knows the font library
    explicit Font(std::unique_ptr<Inner> PassedInner);

    std::unique_ptr<Inner> Held;
};
