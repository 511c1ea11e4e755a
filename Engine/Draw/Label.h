#pragma once

#include "Engine/Draw/Font.h"
#include "Engine/Tree/Node.h"

#include <string>
#include <string_view>
#include <vector>

enum class Align { Start, Centre, End };

// A text in a rectangle. All measures hold at once, within the call that changed the text, its size or its font.
class Label : public Node
{
public:
    // A key is shown in the present language and changes with it; any other text is shown as it is.
    void SetText(const std::string& NewText) { Change(Text, NewText); }
    const std::string& GetText() const { return Text; }
    const std::string& GetShownText() const;

    // A file in Assets/Fonts. While it is missing an installed font stands in for it.
    void SetFont(const std::string& FileName) { Change(Letters, Font::Load(FileName)); }
    void SetFontSize(int Pixels) { Change(FontSize, Pixels); }
    int GetFontSize() const { return FontSize; }
    void SetLineSpacing(int ExtraPixels) { Change(LineSpacing, ExtraPixels); } // may be negative
    void SetAlign(Align NewAcross, Align NewDown);
    void SetWrap(Wrap NewWrap) { Change(Wrapping, NewWrap); }
    void SetMaxLines(int Lines) { Change(MaxLines, Lines); }         // -1: all
    void SetClips(bool bShouldClip) { Change(bClips, bShouldClip); } // leaves out whole lines that don't fit, and cuts the others
    void SetShadow(Vector2 Offset, Colour Shade);
    void SetOutline(double Width) { Change(OutlineWidth, Width); } // black; in pixels
    void SetSize(Vector2 NewSize) { Change(Size, NewSize); }
    Vector2 GetSize() const { return Size; }

    int GetLineCount() const;     // after wrapping
    double GetLineHeight() const; // in pixels, without the extra spacing
    int GetShownLength() const;   // in characters, after translation
    double GetTextWidth() const;  // of the widest line

    void OnDraw(Canvas& Target) const override;

private:
    Font& GetFont() const;
    std::vector<std::string_view> GetLines() const;

    std::string Text;
    mutable std::shared_ptr<Font> Letters; // the stand-in while none was chosen
    int FontSize = 16;
    int LineSpacing = 0;
    Align Across = Align::Centre;
    Align Down = Align::Centre;
    Wrap Wrapping = Wrap::None;
    int MaxLines = -1;
    bool bClips = true;
    Vector2 ShadowOffset;
    Colour ShadowColour{0.0f, 0.0f, 0.0f, 0.0f};
    double OutlineWidth = 0.0;
    Vector2 Size;
};
