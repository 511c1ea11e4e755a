/*
 * Builds the picture behind the menu and keeps its tappable parts in place when the window or the
 * language changes. OnEnterTree loads everything once; the social icons and the privacy text each
 * have one function that loads them and another that places them. The two share no pointers:
 * placing finds the components by name, so loading must come first and the names must agree. A tap
 * opens an address from the link header.
 */
#include "Scripts/Scene/HomeScreen/HomeScreenScene.h"

#include "Engine/System/Program.h"
#include "Scripts/Manager/ComponentManager.h"
#include "Scripts/Manager/DeviceManager.h"
#include "Scripts/Manager/EffectManager.h"
#include "Scripts/Manager/InventoryManager.h"
#include "Scripts/Manager/ScreenManager.h"
#include "Scripts/Math/Math.h"
#include "Scripts/Scene/AnimationScene/Particles/Smoke.h"
#include "Scripts/Scene/HomeScreen/Links.h"
#include "Scripts/Scene/HomeScreen/SecretWindow.h"

void HomeScreenScene::OnEnterTree()
{
    BaseContainerScene::OnEnterTree();
    SetMinTargetFPS();
    ComponentManager& Factory = *ComponentManagerRef();
    const auto LoadWholeView = [&](const std::string& File, const std::string& ID) {
        return Factory.LoadBaseImageByAR(GetAssetPath() + File, ScreenManager::VisibleAR, this, ID);
    };
    LoadWholeView("homescreen.png", "Base");
    ImageComponent* Lantern =
        Factory.LoadImageFromConstraints(GetAssetPath() + "homescreen_lantern.png", {0.53281, 1.0, 0.48589, 1.00046}, this, "lantern");
    EffectManagerRef()->StartFlickeringImage(this, Lantern, 0.9, 1.0, 0.15, 0.25, 0.15);
    LoadGrass("grass1", {0.87688, 1.075}, {0.16, 0.315});
    LoadGrass("grass2", {0.175, 1.1}, {0.15, 0.305});
    LoadWholeView("homescreen_vignette.png", "Vignette")->SetComponentAlpha(0.75);
    // The mask is loaded as an argument, so its image exists before LoadSmoke begins to run.
    LoadSmoke(*this,
              {.Pictures = 10,
               .Position = {0.38646, 0.55399},
               .Size = {0.1, 0.075},
               .Direction = {1.0, 0.0},
               .Lifetime = 22.0,
               .LifetimeStep = 3.5,
               .LifetimeLimit = 35.0,
               .LifetimeAfterLimit = 18.0,
               .Scale = 0.45,
               .Speed = 1.2,
               .Opacity = 0.11,
               .PreRun = 15.0},
              LoadWholeView("homescreen_particlemask.png", "mask"));
    LoadAllSocialIcons();
    Create<SecretWindow>();
    if (DeviceManagerRef()->DeviceName == "Android")
    {
        LoadPrivacyPolicy();
    }
}

// It sways about a point below its lower edge.
void HomeScreenScene::LoadGrass(const std::string& ID, Vector2 Position, Vector2 Size)
{
    SkeletonComponent* Grass =
        ComponentManagerRef()->LoadSkeletonWithCustomPosition(GetAssetPath() + "homescreen_" + ID + ".png", this, ID);
    // The last pair is the pivot in fractions of the size. At 1.2 it lies a fifth of the height
    // below the lower edge, which for grass1 with its height of 0.315 makes 0.063.
    Grass->SetupPosition(Position, Size, {0.5, 1.2});
    Grass->ResizeComponent();
    Grass->SkeletonNode->RotationPeriod = 0.5;
    Grass->SkeletonNode->RotationMult = 0.575;
    Grass->StartAnimation();
}

// Gives each page an icon and a tap area that share a number, counted in the order of SocialPages.
// PlaceAllSocialIcons builds the same names again, so a change to the scheme must be made in both.
void HomeScreenScene::LoadAllSocialIcons()
{
    for (int Number = 0; const auto& [Name, Address] : SocialPages)
    {
        const std::string ID = "socialicon" + std::to_string(Number++);
        ImageComponent* Icon = ComponentManagerRef()->LoadImageWithCustomPosition(GetAssetPath() + "icon_" + Name + ".png", this, ID);
        Icon->SetComponentTint({0.75f, 0.75f, 0.75f});
        Icon->BaseImage->SetCardText(Name.substr(0, 1));
        // The reference may outlive this loop, because it leads to a string in SocialPages, which
        // lasts as long as the program.
        const auto TapOnSocial = [&Address](const std::string&) { Program::Get().OpenAddress(Address); };
        ComponentManagerRef()->LoadTapRectButtonWithCustomPosition(this, TapOnSocial, ID + "_button");
    }
    PlaceAllSocialIcons();
}

// Between the narrowest and the widest view of the design area.
static double Widen(double Narrowest, double Widest)
{
    // For example, Widen(0.945, 0.85) gives 0.945 at MinAR, 0.85 at MaxAR and 0.8975 halfway
    // between them.
    return Math::LinearInterp(ScreenManagerRef()->GetViewableAR(), ScreenManager::MinAR, ScreenManager::MaxAR, Narrowest, Widest);
}

// Lays the icons out in a row from the upper left corner of the first. Both ends of the row are
// converted to UI coordinates before it is divided, so the steps between the icons are equal
// there.
void HomeScreenScene::PlaceAllSocialIcons()
{
    const bool bIsMobile = DeviceManagerRef()->bIsMobile;
    const double Top = bIsMobile ? Widen(0.925, 0.84) : Widen(0.945, 0.85);
    const Vector2 Start = ScreenManagerRef()->GetUIXYForLeadingTop({bIsMobile ? Widen(0.745, 0.79) : Widen(0.79, 0.84), Top});
    const Vector2 End = ScreenManagerRef()->GetUIXYForLeadingTop({bIsMobile ? Widen(0.935, 0.975) : Widen(0.95, 0.995), Top});
    const double Side = GetAbsHeightForRelHeight(bIsMobile ? 0.0465 : 0.0395);
    for (int Number = 0; Number < 4; ++Number)
    {
        // End is where a fifth icon would begin, so the last one starts at three quarters of the
        // way. On a desktop at MaxAR, the row from 0.84 to 0.995 has its left edges at 0.84,
        // 0.87875, 0.9175 and 0.95625.
        const Vector2 Place = Start + (End - Start) * (Number / 4.0);
        // The fourth picture, youtube, is wider than it is high; the others are square.
        const double Width = Number == 3 ? 1.4 * Side : Side;
        const std::string ID = "socialicon" + std::to_string(Number);
        for (BaseComponent* Each : {GetComponentByName(ID), GetComponentByName(ID + "_button")})
        {
            Each->SetDimensionOfRect({Place.X, Place.Y, Place.X + Width, Place.Y + Side});
        }
    }
}

// Text and tap area are made together, because PlacePrivacyPolicy takes the presence of the text
// as proof that the area exists too.
void HomeScreenScene::LoadPrivacyPolicy()
{
    TextRectComponent* Text = ComponentManagerRef()->LoadTextWithCustomPosition(this, "privacypolicy", 78);
    Text->SetAlignment("left");
    Text->SetText("PRIVACY_TEXT");
    Text->SetComponentAlpha(0.7);
    const auto TapOnPrivacyPolicy = [](const std::string&) { Program::Get().OpenAddress(PrivacyPolicy); };
    ComponentManagerRef()->LoadTapRectButtonWithCustomPosition(this, TapOnPrivacyPolicy, "TapOnPrivacyPolicy");
    PlacePrivacyPolicy();
}

void HomeScreenScene::PlacePrivacyPolicy()
{
    auto* Text = Get<TextRectComponent>("privacypolicy");
    // HandleResize and the menu's language change call this on every platform, and where the text
    // was never loaded there is nothing to place.
    if (!Text)
    {
        return;
    }
    const Vector2 Place = ScreenManagerRef()->GetScreenSpaceXYForLeadingTop({0.015, Widen(0.935, 0.8275)});
    const Vector2 End = Place + GetAbsWidthHeightForRelWidthHeight({0.21, 0.055});
    // The font has to be set before the width is measured further down, or the tap area would keep
    // the width that the words had in the former font.
    Text->SetCustomFont(InventoryManagerRef()->GetFontForCurrentLanguage());
    Text->RefreshTextSize();
    Text->SetDimensionOfRect({Place.X, Place.Y, End.X, End.Y});
    // Only the words take taps.
    const double EndOfWords = Place.X + Text->BaseLabel->GetTextWidth();
    GetComponentByName("TapOnPrivacyPolicy")->SetDimensionOfRect({Place.X, Place.Y, EndOfWords, End.Y});
}

// Neither placing function keeps anything from the former window: both work out their boxes anew
// from the present view.
void HomeScreenScene::HandleResize()
{
    BaseContainerScene::HandleResize();
    PlaceAllSocialIcons();
    PlacePrivacyPolicy();
}
