/*
 * Keeps a label's letters, line spacing, shadow and outline in proportion to the window. The
 * setters for spacing, shadow and outline store relative values and have RefreshTextSize turn them
 * all into pixels, as do entering the tree and each resize. A new font alone changes no size.
 */
#include "Scripts/Components/TextRectComponent.h"

#include "Engine/System/Console.h"
#include "Scripts/Manager/ScreenManager.h"
#include "Scripts/Scene/Base2D.h"

#include <cmath>
#include <map>

TextRectComponent::TextRectComponent(const std::string& ID, int PassedFontSize, const std::string& TextFont, bool bIsMultiline)
    : BaseComponent("TextNode_", ID), BaseLabel(Create<Label>()), FontSize(PassedFontSize)
{
    BaseLabel->SetWrap(bIsMultiline ? Wrap::Words : Wrap::Anywhere);
    SetCustomFont(TextFont);
}

void TextRectComponent::OnEnterTree()
{
    // The constructor sets no pixel sizes; the letters get their first ones here.
    RefreshTextSize();
}

void TextRectComponent::ResizeComponent(bool bShouldUpdatePosition, bool bShouldUpdateScale)
{
    BaseComponent::ResizeComponent(bShouldUpdatePosition, bShouldUpdateScale);
    RefreshTextSize();
}

void TextRectComponent::SetCustomFont(const std::string& TextFont)
{
    WhichFont = TextFont;
    // WhichFont keeps the word "default", not the file's name, so the default font is looked up
    // under that word and gets the factor 1.
    BaseLabel->SetFont(TextFont == "default" ? "im-fell-great-primer.roman.ttf" : TextFont);
}

double TextRectComponent::GetFontFactor(const std::string& TextFont)
{
    static const std::map<std::string, double> Factors = {
        {"kraskario.regular.ttf", 1.4}, {"Harenosora.otf", 1.1},  {"Harenosora_subset.otf", 1.1},
        {"zcool.ttf", 1.075},           {"Harenosora.fnt", 1.25}, {"ZCOOLXiaoWei-Regular_subset.ttf", 1.225},
    };
    // Names must match exactly, including upper and lower case; any other font counts as 1.
    const auto Found = Factors.find(TextFont);
    return Found == Factors.end() ? 1.0 : Found->second;
}

void TextRectComponent::RefreshTextSize()
{
    const ScreenManager& Screen = *ScreenManagerRef();
    const double Width = Screen.GetUIAbsWidthHeightForRelWidthHeight({1.0, 1.0}).X;
    // With an interface 1280 wide and a FontSize of 40 this is 46.4, which becomes 46 pixels, or
    // 64 for a font with the factor 1.4. FontSize must not be 0, as it divides.
    SetCustomTextSize(Width * 1.45 / FontSize);
    // At a width of 1280, a spacing of 1 gives 1.28 and so 1 pixel, and -2 gives -2.56 and so -3.
    BaseLabel->SetLineSpacing(static_cast<int>(std::round(Width * 0.001 * LineSpacing)));
    const Vector2 ShadowOffset = Screen.GetAbsWidthHeightForRelWidthHeight(ShadowOffsetRel);
    BaseLabel->SetShadow({std::trunc(ShadowOffset.X), std::trunc(ShadowOffset.Y)}, ShadowColor);
    // Rounded down, so a thin outline can vanish in a small window: a size of 0.1 is 1 pixel at a
    // width of 1280 but 0 at 800.
    BaseLabel->SetOutline(std::floor(Width * 0.01 * OutlineSize));
}

void TextRectComponent::SetCustomTextSize(double CustomSize)
{
    BaseLabel->SetFontSize(static_cast<int>(CustomSize * GetFontFactor(WhichFont)));
}

void TextRectComponent::SetLineSpacing(int PassedLineSpacing)
{
    Print("SetLineSpacing called on ", GetName(), " with ", PassedLineSpacing);
    LineSpacing = PassedLineSpacing;
    // Works out all sizes again, which also replaces a size from SetCustomTextSize.
    RefreshTextSize();
}

void TextRectComponent::EnableShadow(Vector2 PassedShadowOffsetRel, Colour PassedShadowColor)
{
    ShadowOffsetRel = PassedShadowOffsetRel;
    ShadowColor = PassedShadowColor;
    RefreshTextSize();
}

void TextRectComponent::SetOutlineSize(double PassedOutlineSize)
{
    OutlineSize = PassedOutlineSize;
    RefreshTextSize();
}

static Align ToAlign(const std::string& Side)
{
    // Serves both directions, so "top" across means the same as "left".
    return Side == "left" || Side == "top" ? Align::Start : Side == "right" || Side == "bottom" ? Align::End : Align::Centre;
}

void TextRectComponent::SetAlignment(const std::string& AlignAcross, const std::string& AlignDown)
{
    BaseLabel->SetAlign(ToAlign(AlignAcross), ToAlign(AlignDown));
}
