#pragma once

#include "Engine/Draw/Label.h"
#include "Scripts/Components/BaseComponent.h"

// A text in a rectangle, centred until it is told otherwise. A key of the table of texts shows in the present language and changes with
// it. The letters follow the width of the interface, so that a text keeps its proportions on every window.
class TextRectComponent : public BaseComponent
{
public:
    TextRectComponent(const std::string& ID, int PassedFontSize, const std::string& TextFont = "default", bool bIsMultiline = false);

    Label* const BaseLabel; // tells its lines and their height
    int FontSize;           // a divisor: the larger, the smaller the text

    void ResizeComponent(bool bShouldUpdatePosition = true, bool bShouldUpdateScale = true) override;

    void SetText(const std::string& NewText) { BaseLabel->SetText(NewText); }
    const std::string& GetText() const { return BaseLabel->GetText(); }
    int GetLengthOfVisibleText() const { return BaseLabel->GetShownLength(); }

    // "default" or a file in Assets/Fonts. Its own factor counts from the next change of size.
    void SetCustomFont(const std::string& TextFont);

    // Fonts are drawn in different sizes: so much larger letters make them look equally large.
    static double GetFontFactor(const std::string& TextFont);

    // Applies FontSize, line spacing, shadow and outline anew.
    void RefreshTextSize();

    // A size in pixels, which holds until the next RefreshTextSize or resize.
    void SetCustomTextSize(double CustomSize);

    void SetLineSpacing(int PassedLineSpacing = 1); // in thousandths of the interface's width; may be negative
    void SetMaxLines(int MaxLines) { BaseLabel->SetMaxLines(MaxLines); }
    void SetTextColor(Colour NewTextColor) { BaseLabel->SetColour(NewTextColor); }
    void EnableShadow(Vector2 PassedShadowOffsetRel, Colour PassedShadowColor); // the offset in fractions of the design area
    void SetOutlineSize(double PassedOutlineSize);                              // in hundredths of the interface's width

    // "left", "right", "top" and "bottom"; anything else is the centre.
    void SetAlignment(const std::string& AlignAcross = "center", const std::string& AlignDown = "center");

protected:
    void OnEnterTree() override;
    void FitContent() override { FitNode(*BaseLabel); }
    Node& GetContent() override { return *BaseLabel; }

private:
    std::string WhichFont;
    int LineSpacing = 1;
    Vector2 ShadowOffsetRel;
    Colour ShadowColor{0.0f, 0.0f, 0.0f, 0.0f};
    double OutlineSize = 0.0;
};
