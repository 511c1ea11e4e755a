/*
 * Puts a remark on the plate, shows it at once and fades it out after a given time. AnimateLabel
 * does this work, and Warn goes through it with a fixed time. PlaceLabel takes the span of the
 * plate from two icons of IconUI, so these have to exist and be in place before it runs.
 */
#include "Scripts/Scene/InGameUI/LabelUI.h"

#include "Scripts/Manager/ComponentManager.h"
#include "Scripts/Manager/DeviceManager.h"
#include "Scripts/Manager/EffectManager.h"
#include "Scripts/Manager/InGame/InGameUIManager.h"
#include "Scripts/Manager/InventoryManager.h"
#include "Scripts/Manager/ScreenManager.h"
#include "Scripts/Scene/GeneralUI/FitText.h"
#include "Scripts/Scene/InGameUI/IconUI.h"

#include <algorithm>

LabelUI::LabelUI() : BaseInGameUIScene("LabelUI")
{
    AssetPath = "InGame/Label/";
    SetAlpha(0.0f);
}

void LabelUI::OnEnterTree()
{
    BaseInGameUIScene::OnEnterTree();
    ComponentManager& Factory = *ComponentManagerRef();
    auto* Plate = Factory.LoadImageWithCustomPosition(GetAssetPath() + "main_label.png", this, "MainLabel");
    Plate->SetComponentTint({1.0f, 248 / 255.0f, 245 / 255.0f});
    Plate->BaseImage->SetCardText(Picture::Blank);
    auto* Text = Factory.LoadTextWithCustomPosition(this, "TextID", 56, InventoryManagerRef()->GetFontForCurrentLanguage(), true);
    Text->SetTextColor({0.0f, 0.0f, 0.0f, 0.84f});
    Text->SetLineSpacing(-2);
    Text->SetMaxLines(3);
    // Comes last, since it sets the rectangles of both components and fits the text into its own.
    PlaceLabel();
}

void LabelUI::AnimateLabel(const std::string& NewLabelText, double AnimationTime)
{
    Get<TextRectComponent>("TextID")->SetText(NewLabelText);
    FitLabelText();
    // The fade of an earlier remark may still be pending or already running. Without these two
    // calls it would dim the new text before its time.
    Cancel(FadeOutCall);
    EffectManagerRef()->StopFades(*this);
    SetAlpha(1.0f);
    FadeOutCall = After(AnimationTime, [this] {
        bWarns = false;
        EffectManagerRef()->AlphaFadeImage(this, this, 0.0, 0.5);
    });
}

void LabelUI::Warn(const std::string& Key)
{
    AnimateLabel(Key, 6.0);
    RemarkKey = Key;
    // Stays set until the callback from AnimateLabel clears it as the fade begins. A newer remark
    // cancels that callback and brings its own.
    bWarns = true;
}

void LabelUI::HandleResize()
{
    BaseInGameUIScene::HandleResize();
    PlaceLabel();
}

void LabelUI::PlaceLabel()
{
    const ScreenManager& Screen = *ScreenManagerRef();
    const IconUI& Icons = *InGameUIManagerRef()->IconUINode;
    double Left = Icons.GetComponentByName("HintButton")->GetComponentPosition().X;
    double Right = Icons.GetComponentByName("HomeIcon")->GetComponentPosition().X;
    double AspectRatio = 8.0;
    if (DeviceManagerRef()->bIsMobile)
    {
        const double IconWidth = Icons.GetComponentByName("HintButton")->GetComponentSize().X;
        Left += 0.2 * IconWidth;
        Right -= 0.3 * IconWidth;
        AspectRatio = Screen.GetForShape(Layout::VisibleAR, 6.5, 7.25);
    }
    const double Width = Right - Left;
    const double Top = Screen.GetUIXYForLeadingTop({0.0, 0.01}).Y;
    // With the two icons 800 apart and a ratio of 8, the plate is 85 high and at most 680 wide.
    const double Bottom = Top + 0.85 * Width / AspectRatio;
    // On narrow windows the home icon reaches further in.
    const double PlateRight = std::min(Left + 0.925 * Width, Icons.GetComponentByName("HomeIcon")->GetComponentDimension().X);
    GetComponentByName("MainLabel")->SetDimensionOfRect({Left + 0.075 * Width, Top, PlateRight, Bottom});
    GetComponentByName("TextID")->SetDimensionOfRect({Left + 0.11 * Width, Top, Left + 0.89 * Width, Bottom});
    FitLabelText();
}

// A remark of one line has larger letters; others become smaller until they take no more than two lines.
void LabelUI::FitLabelText()
{
    auto& Text = *Get<TextRectComponent>("TextID");
    const double Size =
        ScreenManagerRef()->GetUIAbsWidthHeightForRelWidthHeight({1.0, 1.0}).X * (DeviceManagerRef()->bIsMobile ? 0.029 : 0.0259);
    // Equal limits leave one size to try. At an interface width of 1000, not on mobile, that is
    // 29.6 for one line; if it fails, two lines may go from 25.9 down to 19.9.
    if (!FitText(Text, 1, 1.143 * Size, 1.143 * Size))
    {
        FitText(Text, 2, Size, 0.77 * Size);
    }
}
