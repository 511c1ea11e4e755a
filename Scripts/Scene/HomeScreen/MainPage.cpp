/*
 * Fills the main page with numbered buttons and fits them to their captions in the present
 * language. OnEnterTree loads the parts, and Arrange may then run any number of times, after a
 * resize or when the progress is replaced. It sizes all buttons before it places the first, and
 * puts the next chapter's teaser last because that hangs below the last button. Parts are found by
 * names made from the button's number, which NumButtons counts.
 */
#include "Scripts/Scene/HomeScreen/MainPage.h"

#include "Engine/System/Program.h"
#include "Scripts/Manager/ComponentManager.h"
#include "Scripts/Manager/DeviceManager.h"
#include "Scripts/Manager/InventoryManager.h"
#include "Scripts/Manager/ScreenManager.h"
#include "Scripts/Scene/HomeScreen/HomeScreenUI.h"
#include "Scripts/Scene/HomeScreen/Links.h"
#include "Scripts/Scene/HomeScreen/ResetGameUI.h"
#include "Scripts/Scene/HomeScreen/SettingsPage.h"
#include "Scripts/Scene/HomeScreen/StartPage.h"

#include <algorithm>
#include <cmath>

constexpr std::int64_t NextChapterIsShownAfter = 1788703248; // 2026-09-06 14:00:48 UTC

static bool IsNewGame()
{
    return InventoryManagerRef()->GetValueFromMain("Starting").As<bool>();
}

// The order of the calls is the order in the column. The start button must stay first, because
// Arrange changes the caption of number 0 by the progress.
void MainPage::OnEnterTree()
{
    MenuPage::OnEnterTree();
    AddButton("START_TEXT", [this] {
        // Asked at the tap and not when the page is built, since a reset can turn a game in
        // progress into a new one while the page is in view.
        if (IsNewGame())
        {
            Menu.FadeScene(std::make_unique<StartPage>(Menu));
        }
        else
        {
            Menu.FadeInBlackRect();
        }
    });
    AddButton("SETTINGS_TEXT", [this] { Menu.FadeScene(std::make_unique<SettingsPage>(Menu)); });
    AddButton("RESETGAME_TEXT", [this] {
        if (!Menu.ResetPromptUINode->bIsPromptFading)
        {
            Menu.ResetPromptUINode->FadePrompt(true);
        }
    });
    AddButton("MOREGAMES_TEXT", [] { Program::Get().OpenAddress(GetStoreLinks().Catalogue); });
    if (!DeviceManagerRef()->bIsMobile)
    {
        AddButton("EXIT_TEXT", [] { Program::Get().Quit(); });
    }
    // Checked only when the page is built, and before Arrange, which places the teaser only if its
    // text exists.
    if (Program::Get().GetUnixTime() > NextChapterIsShownAfter)
    {
        LoadNextChapter();
    }
    Arrange();
}

// Each button opens a fade step of its own, so the buttons appear one after another.
void MainPage::AddButton(const std::string& Caption, std::function<void()> Chosen)
{
    BeginFadeStep();
    const std::string Number = std::to_string(NumButtons++);
    TextRectComponent* Text = LoadText("MainButtonText" + Number, Caption, GlobalButtonTextColor);
    // This size works as a divisor, so the smaller number on mobile gives the larger letters.
    Text->FontSize = DeviceManagerRef()->bIsMobile ? 50 : 60;
    LoadMenuButton("MainButtonTapRect" + Number, {LoadPlate("MainButtonLabel" + Number, "button_label_01.png"), Text}, std::move(Chosen));
}

// Refreshes the first caption before measuring, because the width of a button depends on its
// words.
void MainPage::Arrange()
{
    Get<TextRectComponent>("MainButtonText0")->SetText(IsNewGame() ? "START_TEXT" : "CONTINUE_TEXT");
    const bool bIsMobile = DeviceManagerRef()->bIsMobile;
    const double Top = bIsMobile ? 0.14 : 0.165;
    const double Bottom = bIsMobile ? 0.67 : 0.715;
    const Vector2 NominalSize = GetAbsWidthHeightForRelWidthHeight(bIsMobile ? Vector2{0.365, 0.125} : Vector2{0.3, 0.1});
    std::vector<Vector2> Sizes;
    for (int Number = 0; Number < NumButtons; ++Number)
    {
        Sizes.push_back(GrowButton(std::to_string(Number), NominalSize));
    }
    // The narrowest stands in the middle of the column, and all have its left edge.
    const double Narrowest = std::ranges::min(Sizes, {}, &Vector2::X).X;
    for (int Number = 0; Number < NumButtons; ++Number)
    {
        // Bottom is where one more button would stand, so it is never reached. Five buttons on a
        // desktop lie at 0.165, 0.275, 0.385, 0.495 and 0.605.
        const double Height = std::lerp(Top, Bottom, static_cast<double>(Number) / NumButtons);
        const Vector2 Middle = ScreenManagerRef()->GetScreenSpaceXYForLeadingTop({0.125, Height});
        const Vector2 Size = Sizes[Number];
        // Half the extra width as a shift keeps the left edges in line. If the narrowest is 200
        // wide and this one 260, its middle moves 30 to the right and its left edge stays 100 left
        // of the column's middle.
        Place(GetComponentByName("MainButtonTapRect" + std::to_string(Number)), Middle + Vector2{(Size.X - Narrowest) / 2.0, 0.0}, Size);
    }
    if (DoesComponentExistByName("AppText"))
    {
        PlaceNextChapter();
    }
}

// A button grows in steps until its caption fits into one line.
Vector2 MainPage::GrowButton(const std::string& Number, Vector2 NominalSize)
{
    // The stages, with four steps from each to the next: what the nominal width is divided by, and the space on either side of the caption
    // as a fraction of the button's width.
    constexpr double Divisors[] = {2.25, 1.75, 0.9, 0.9};
    // The last stage stands twice in both tables, because step 8 is in stage 2 and still reads the
    // entry after it.
    constexpr double Insets[] = {0.195, 0.15, 0.05, 0.05};
    constexpr int LastStep = 8;
    auto* Caption = Get<TextRectComponent>("MainButtonText" + Number);
    Caption->SetCustomFont(InventoryManagerRef()->GetFontForCurrentLanguage());
    Caption->RefreshTextSize();
    Vector2 Size;
    // Each call starts again from the smallest size, so a button also shrinks when a new language
    // has a shorter caption.
    int Step = -1;
    do
    {
        ++Step;
        const int Stage = Step / 4;
        const double Share = Step % 4 / 4.0;
        // Step 0 divides the nominal width by 2.25 and leaves the caption 0.61 of the button. Step
        // 6 lies halfway between two stages: it divides by 1.325 and leaves 0.8. The height stays
        // the same throughout.
        Size = {NominalSize.X / std::lerp(Divisors[Stage], Divisors[Stage + 1], Share), NominalSize.Y};
        Caption->SetSizeOfRect(Size * Vector2{1.0 - 2.0 * std::lerp(Insets[Stage], Insets[Stage + 1], Share), 1.0});
    } while (Caption->BaseLabel->GetLineCount() > 1 && Step < LastStep);

    auto* Plate = Get<ImageComponent>("MainButtonLabel" + Number);
    // Takes the picture of the nearest stage, so that the plate is stretched little: steps 0 and 1
    // use number 1, steps 2 to 5 number 2, and steps 6 to 8 number 3.
    Plate->SetImageTexture(GetAssetPath() + "button_label_0" + std::to_string(std::min((Step + 2) / 4, 2) + 1) + ".png");
    Plate->SetSizeOfRect(Size);
    return Size;
}

// How large the next chapter's text and icon are, as a divisor and as a fraction of the width, and how far the icon lies below the text's
// upper edge, in heights of a button.
struct NextChapterLook
{
    int FontSize;
    double IconSize;
    double IconTop;
};

static NextChapterLook GetNextChapterLook()
{
    const DeviceManager& Device = *DeviceManagerRef();
    return !Device.bIsMobile                ? NextChapterLook{88, 0.0805, 2.05}
           : Device.DeviceName == "Android" ? NextChapterLook{72, 0.0915, 1.625}
                                            : NextChapterLook{69, 0.0975, 1.825};
}

static bool IsOnSteam()
{
    return DeviceManagerRef()->StoreName == "Steam";
}

// Everything here belongs to one fade step, which comes in with the last button, at half its
// speed, and leaves with the first.
void MainPage::LoadNextChapter()
{
    BeginFadeStep(FadeTurn::LastInFirstOut);
    const Colour Ink{1.1f * 158.0f / 255.0f, 1.1f * 147.0f / 255.0f, 1.1f * 136.0f / 255.0f, 0.9f};
    TextRectComponent* Text = LoadText("AppText", IsOnSteam() ? "WISHLIST_TEXT" : "COMINGSOON_TEXT", Ink);
    Text->FontSize = GetNextChapterLook().FontSize;
    // Adding the ink to the backdrop can only lighten it, so the painting shows through the
    // letters.
    Text->SetBlendMode("add");
    const std::string Picture = IsOnSteam() ? "next_chapter_capsule.png" : "next_chapter_icon.png";
    ImageComponent* Icon = ComponentManagerRef()->LoadImageWithCustomPosition("Assets/Misc/" + Picture, this, "AppIcon");
    Icon->SetPositionOffset({0.5, 0.5});
    Icon->SetComponentTint({0.9f, 0.9f, 0.9f});
    const auto TapOnNextChapterIcon = [](const std::string&) { Program::Get().OpenAddress(GetStoreLinks().NextChapter); };
    // Icon and tap area have the same offset, so one middle and one size make them cover each
    // other.
    ComponentManagerRef()->LoadTapRectButtonWithCustomPosition(this, TapOnNextChapterIcon, "AppButton")->SetPositionOffset({0.5, 0.5});
}

// Below the last button.
void MainPage::PlaceNextChapter()
{
    const NextChapterLook Look = GetNextChapterLook();
    // Its position and size must already be those of the present layout, which is why Arrange
    // calls this at its end.
    const BaseComponent& LastButton = *GetComponentByName("MainButtonTapRect" + std::to_string(NumButtons - 1));
    const Vector2 Middle = LastButton.GetComponentPosition();
    const double ButtonHeight = LastButton.GetComponentSize().Y;
    const Vector2 Room = GetAbsWidthHeightForRelWidthHeight({0.325, 0.1});
    const double Shift = Room.Y * (IsOnSteam() ? 0.2 : DeviceManagerRef()->DeviceName == "Android" ? -0.35 : 0.0);

    // The shift moves only the upper edge of the box, so the middle of the text moves by half of
    // it.
    const Vector2 TopLeft = Middle + Vector2{-0.4 * Room.X, 0.7 * ButtonHeight - Room.Y + Shift};
    const Vector2 BottomRight = Middle + Vector2{0.5 * Room.X, 0.9 * ButtonHeight + Room.Y};
    auto* Text = Get<TextRectComponent>("AppText");
    Text->SetCustomFont(InventoryManagerRef()->GetFontForCurrentLanguage());
    Text->RefreshTextSize();
    Place(Text, (TopLeft + BottomRight) / 2.0, BottomRight - TopLeft);

    const double Width = GetAbsWidthForRelWidth(1.0);
    // The capsule for Steam is 2.1395 times as wide as high, about 0.134 of the view's width; the
    // icon elsewhere is square.
    const Vector2 IconSize = IsOnSteam() ? Vector2{2.1395, 1.0} * 0.06265 * Width : Vector2{1.0, 1.0} * Look.IconSize * Width;
    // TopLeft already contains the shift. Taking nearly all of it away again lets the text move by
    // platform while the icon stays at its distance from the last button.
    const Vector2 IconMiddle = TopLeft + Vector2{0.45 * Room.X, Look.IconTop * ButtonHeight - 0.9945 * Shift};
    Place(GetComponentByName("AppIcon"), IconMiddle, IconSize);
    Place(GetComponentByName("AppButton"), IconMiddle, IconSize);
}
