/*
 * Builds a prompt once, hidden, and lays it out anew when its texts or the window change.
 * OnEnterTree creates the components under names by which the other methods find them, so it has
 * to run before those. FadePrompt raises bIsPromptFading, and OnTweenComplete lowers it and
 * settles the visibility; DragButton drops events in between. A chosen button ends in
 * OnButtonChosen, which starts the fade out.
 */
#include "Scripts/Scene/GeneralUI/PromptUI.h"

#include "Scripts/Manager/ComponentManager.h"
#include "Scripts/Manager/DeviceManager.h"
#include "Scripts/Manager/EffectManager.h"
#include "Scripts/Manager/InventoryManager.h"

#include <algorithm>
#include <cmath>

// Both the limit of the message's label and the count at which the plate stops growing.
constexpr int MaxMessageLines = 6;

static std::string GetButtonID(std::size_t Index)
{
    return "PromptButton" + std::to_string(Index + 1);
}

// Settings is a constant copy, so the number of buttons is fixed here; SetPromptText changes only
// what the components show.
PromptUI::PromptUI(const PromptSettings& PassedSettings) : Settings(PassedSettings)
{
    SetName(Settings.UIPromptID);
    SetDepth(Settings.Depth);
}

void PromptUI::OnEnterTree()
{
    BaseUIScene::OnEnterTree();
    ComponentManager& Factory = *ComponentManagerRef();
    const Vector4QLM Everything{0.0, 1.0, 0.0, 1.0};
    const TapHandler DoNothing = [](const std::string&) {};
    Factory.LoadTapRectButtonFromConstraints(Everything, this, DoNothing, "TapOnBackground");
    Factory.LoadUIColoredRectFromConstraints(Everything, this, "BlackRect")->SetComponentAlpha(Settings.BlackRectAlpha);
    // From here on GetLayer answers with Body. The tap area and the dark cover above were made
    // while it still answered with the prompt itself, so this order matters.
    Body = Create<Node>();

    LoadPlate("PromptBackgroundImage", "background_label_02.png");
    LoadPlate("PromptTitleImage", "button_label_03.png", {0.9f, 0.9f, 0.9f});
    LoadPlate("PromptMessageImage", "row_label_02.png", GlobalRowImageTint);
    LoadText("PromptTitleText", Settings.TitleText, GlobalTitleTextTint);
    LoadText("PromptMessageText", Settings.MessageText, GlobalRowTextTint, true)->SetMaxLines(MaxMessageLines);
    for (std::size_t Index = 0; Index < Settings.ButtonText.size(); ++Index)
    {
        const std::string ID = GetButtonID(Index);
        LoadButton(
            ID, {LoadPlate(ID + "Image", "button_label_01.png"), LoadText(ID + "Text", Settings.ButtonText[Index], GlobalButtonTextColor)});
    }
    // Looks up every component by name, so all of them must exist by now.
    UpdatePrompt();

    SetAlpha(0.0f);
    SetVisible(false);
    DisableInteractionOfComponents();
}

void PromptUI::SetPromptText(const std::string& Title, const std::string& Message, const std::vector<std::string>& Captions)
{
    Get<TextRectComponent>("PromptTitleText")->SetText(Title);
    Get<TextRectComponent>("PromptMessageText")->SetText(Message);
    // Captions may be fewer than the buttons, and the rest keep their text, but not more, for no
    // component has the next name.
    for (std::size_t Index = 0; Index < Captions.size(); ++Index)
    {
        Get<TextRectComponent>(GetButtonID(Index) + "Text")->SetText(Captions[Index]);
    }
    UpdatePrompt();
}

// How far a number has come from the first to the last: 0 up to the first, 1 from the last on.
static double GetShare(int Number, int First, int Last)
{
    // Last must be greater than First. The cast comes before the division, so 4 between 2 and 6
    // gives 0.5, not 0.
    return static_cast<double>(std::clamp(Number, First, Last) - First) / (Last - First);
}

void PromptUI::UpdatePrompt()
{
    const bool bIsMobile = DeviceManagerRef()->bIsMobile;
    const Vector2 Area = GetAbsWidthHeightForRelWidthHeight({1.0, 1.0});
    const double Width = Area.X * (bIsMobile ? 0.435 : 0.32);
    const double RowWidth = 0.9 * Width;

    // The plate grows with the lines of its message, from two to six.
    auto* Message = Get<TextRectComponent>("PromptMessageText");
    Message->SetCustomFont(InventoryManagerRef()->GetFontForCurrentLanguage());
    Message->SetLineSpacing(!InventoryManagerRef()->IsLanguageWrittenInSigns() ? 1 : bIsMobile ? -6 : -4);
    Message->SetCustomTextSize(0.07125 * RowWidth);
    // Font, spacing, letter size and width must be set before the lines are counted below. The
    // height is provisional; the row's own is set further down.
    Message->SetSizeOfRect({0.85 * RowWidth, Area.Y});
    const double Growth = GetShare(Message->BaseLabel->GetLineCount(), 2, MaxMessageLines);
    // Four lines give a Growth of 0.5, and so a height of 0.56 of the area on mobile and 0.4375
    // elsewhere.
    const double Height = Area.Y * (bIsMobile ? std::lerp(0.435, 0.685, Growth) : std::lerp(0.325, 0.55, Growth));
    // Turns fractions of the plate, counted from its leading top corner, into pixels: 0.5 and 0.5
    // is its centre.
    const auto OnPlate = [&](double Across, double Down) {
        return GetXYForLeadingTop({0.5, 0.5}) + Vector2{Across - 0.5, Down - 0.5} * Vector2{Width, Height};
    };
    Place(GetComponentByName("PromptBackgroundImage"), OnPlate(0.5, 0.5), {Width, Height});

    const double RowTop = std::lerp(0.245, 0.155, Growth);
    // The row takes about 0.42 of the plate's height at two lines (0.245 to 0.664) and 0.61 at six
    // (0.155 to 0.766).
    const double RowBottom = 1.0 / std::lerp(1.505, 1.305, Growth);
    const Vector2 RowCentre = OnPlate(0.5, (RowTop + RowBottom) / 2.0);
    const double RowHeight = Height * (RowBottom - RowTop);
    Place(GetComponentByName("PromptMessageImage"), RowCentre, {RowWidth, RowHeight});
    Place(Message, RowCentre, {0.85 * RowWidth, RowHeight});

    // The title's plate and the buttons grow with the length of their texts.
    const double LineHeight = 0.145 * Width;
    auto* Title = Get<TextRectComponent>("PromptTitleText");
    const Vector2 TitleSize{Width * std::lerp(0.505, 0.925, GetShare(Title->GetLengthOfVisibleText(), 7, 18)), LineHeight};
    Place(GetComponentByName("PromptTitleImage"), OnPlate(0.5, 0.1), TitleSize);
    PlaceLine(Title, OnPlate(0.5, 0.1), TitleSize * GlobalTextOnPlate, 1.1 * GlobalTitleTextSize * LineHeight);

    for (std::size_t Index = 0; Index < Settings.ButtonText.size(); ++Index)
    {
        const std::string ID = GetButtonID(Index);
        auto* Caption = Get<TextRectComponent>(ID + "Text");
        // Two characters or fewer give 0.255 of the plate's width, six give 0.355, ten or more
        // 0.455.
        const Vector2 Size{Width * std::lerp(0.255, 0.455, GetShare(Caption->GetLengthOfVisibleText(), 2, 10)), LineHeight};
        // Places for three buttons, so Settings must not hold more.
        const double Across[] = {0.7, 0.3, 0.5};
        Place(GetComponentByName(ID), OnPlate(Across[Index], std::lerp(0.785, 0.82, Growth)), Size);
        // Picture and caption are children of the button, so their centre is given relative to it.
        Place(GetComponentByName(ID + "Image"), {}, Size);
        PlaceLine(Caption, {}, Size * GlobalTextOnPlate, 0.485 * LineHeight);
    }
}

void PromptUI::HandleResize()
{
    BaseUIScene::HandleResize();
    UpdatePrompt();
}

void PromptUI::FadePrompt(bool bFadeIn)
{
    if (bFadeIn)
    {
        SetVisible(true);
        EnableInteractionOfComponents();
    }
    else
    {
        // Input stops at once, but the prompt stays visible until OnTweenComplete, or the fade
        // could not be seen.
        DisableInteractionOfComponents();
    }
    bIsPromptFading = true;
    EffectManagerRef()->StopFades(*this);
    EffectManagerRef()->AlphaFadeImage(this, this, bFadeIn ? 1.0 : 0.0, 0.3);
}

void PromptUI::OnTweenComplete(Node* Obj, const std::string& Key)
{
    BaseUIScene::OnTweenComplete(Obj, Key);
    if (Obj == this)
    {
        // The alpha reached tells which way the fade went: at 0 the prompt is hidden, above it
        // stays.
        SetVisible(GetAlpha() > 0.0f);
        bIsPromptFading = false;
    }
}

void PromptUI::DragButton(const std::string& ButtonID, DragEvent Event)
{
    // Keeps a second button from being chosen while the first choice fades the prompt out.
    if (!bIsPromptFading)
    {
        BaseUIScene::DragButton(ButtonID, Event);
    }
}

// An override has to call this or fade the prompt itself, or the prompt stays open.
void PromptUI::OnButtonChosen(const std::string&)
{
    FadePrompt(false);
}
