/*
 * Builds the icons around a scene, places them relative to the window and the inventory strip, and
 * passes taps on to the scene or to the window that belongs to the icon. HiddenIcons is the shared
 * record of what is hidden: it decides which icons are unlocked, whether a fade is needed and
 * where the objective icon stands. Layout is computed in one place and repeated after a resize.
 * The camera icon runs the whole course of taking a photo, from hiding components to the album
 * animation, and the album icon switches between two sprite sheets that lie on top of each other.
 */
#include "Scripts/Scene/InGameUI/IconUI.h"

#include "Engine/System/Console.h"
#include "Scripts/Controller/Audio/Music/MusicController.h"
#include "Scripts/Manager/ComponentManager.h"
#include "Scripts/Manager/DeviceManager.h"
#include "Scripts/Manager/EffectManager.h"
#include "Scripts/Manager/InGame/InGameUIManager.h"
#include "Scripts/Manager/InGame/SceneManager.h"
#include "Scripts/Manager/ScreenManager.h"
#include "Scripts/Scene/BaseGameScene/BaseGameScene.h"
#include "Scripts/Scene/InGameUI/AlbumUI.h"
#include "Scripts/Scene/InGameUI/CameraUI.h"
#include "Scripts/Scene/InGameUI/FlashUI.h"
#include "Scripts/Scene/InGameUI/HintUI.h"
#include "Scripts/Scene/InGameUI/InventoryUI.h"
#include "Scripts/Scene/InGameUI/ObjectiveUI.h"

#include <algorithm>
#include <cmath>

IconUI::IconUI() : BaseInGameUIScene("IconUI")
{
    AssetPath = "InGame/Icons/";
}

void IconUI::OnEnterTree()
{
    BaseInGameUIScene::OnEnterTree();
    // The pivot is the point of the icon, as a fraction of its size, that lands on the position
    // given in PlaceIcons: {1.0, 1.0} is the lower right corner, {1.0, 0.0} the upper right one.
    LoadIcon("CameraIcon", "Camera", "camera_icon", "camera_icon_pressed", {1.0, 1.0}, &IconUI::TapOnCamera);
    LoadIcon("HomeIcon", "Home", "home_icon", "home_icon_pressed", {1.0, 0.0}, &IconUI::TapOnHome);
    LoadIcon("ResetIcon", "Reset", "reset_icon_normal", "reset_icon_pressed", {1.0, 0.0}, &IconUI::TapOnReset);
    LoadIcon("BackButton", "Back", "back_icon_normal", "back_icon_pressed", {0.0, 1.0}, &IconUI::TapOnBackArrow);
    LoadIcon("HintButton", "Hint", "hint_icon_normal", "hint_icon_pressed", {}, &IconUI::TapOnHint);
    LoadIcon("ObjectiveButton", "Goals", "objective_icon_normal", "objective_icon_pressed", {}, &IconUI::TapOnObjective);
    ComponentManagerRef()
        ->LoadImageWithCustomPosition(GetAssetPath() + "objective_icon_overlay.png", this, "ObjectiveOverlay")
        ->SetComponentAlpha(0.0);
    LoadAlbumIcon();

    // These icons start hidden without a fade, so the set and the alpha are written directly
    // instead of through ShowHideIcon. Reset is hidden in any case, until a scene asks for it.
    const std::pair<std::string, bool> Hidden[] = {
        {"ResetIcon", true},
        {"HintButton", GetValueFromMain("Difficulty").As<int>() == 1},
        {"CameraIcon", !GetValueFromMain("HasCamera").As<bool>()},
        {"AlbumButton", !GetValueFromMain("HasAlbum").As<bool>()},
    };
    for (const auto& [ID, bIsHidden] : Hidden)
    {
        if (bIsHidden)
        {
            HiddenIcons.insert(ID);
            GetComponentByName(ID)->SetComponentAlpha(0.0);
        }
    }
    // Comes after the loop, because the place of the objective icon depends on whether the hint
    // icon is in HiddenIcons.
    PlaceIcons();
}

void IconUI::LoadIcon(const std::string& ID, const std::string& CardText, const std::string& Picture, const std::string& PressedPicture,
                      Vector2 Pivot, void (IconUI::*OnTap)())
{
    auto* Icon = ComponentManagerRef()->LoadTextureButtonWithCustomPosition(
        this, [this, OnTap](const std::string&) { (this->*OnTap)(); }, ID);
    Icon->SetNormalTexture(GetAssetPath() + Picture + ".png");
    Icon->SetPressedTexture(GetAssetPath() + PressedPicture + ".png");
    Icon->BaseImage->SetCardText(CardText);
    Icon->SetPositionOffset(Pivot);
}

// One sheet shows how a photo goes into the album, the other how the empty album opens. Only one of them is seen at a time.
void IconUI::LoadAlbumIcon()
{
    ComponentManager& Factory = *ComponentManagerRef();
    const std::string Sheets = GetAssetPath() + "PhotoAlbum_";
    auto* Button = Factory.LoadTapRectButtonWithCustomPosition(
        this, [this](const std::string&) { TapOnAlbum(); }, "AlbumButton");
    auto* Photo = Factory.LoadSpriteWithCustomPosition(Sheets + "image_sheet.png", 7, 6, 42, 2.9, this, "AlbumImage");
    auto* Empty = Factory.LoadSpriteWithCustomPosition(Sheets + "noimage_sheet.png", 5, 4, 19, 1.0, this, "AlbumImage2");
    Photo->SetComponentAlpha(0.0);
    Button->SetPositionOffset({1.0, 1.0});
    // Both sheets are children of the tap area and share its pivot, so they move with it and cover
    // each other exactly.
    for (SpriteComponent* Sheet : {Photo, Empty})
    {
        Sheet->BaseImage->SetCardText("Album");
        Sheet->SetPositionOffset({1.0, 1.0});
        Button->AddChildComponent(Sheet);
    }
}

void IconUI::HandleResize()
{
    BaseInGameUIScene::HandleResize();
    PlaceIcons();
}

void IconUI::PlaceIcons()
{
    const ScreenManager& Screen = *ScreenManagerRef();
    const bool bIsMobile = DeviceManagerRef()->bIsMobile;
    const bool bIsTallPhone = bIsMobile && Screen.GetViewableAR() == Layout::MaxAR;
    // The strip is measured here, so InventoryUI must have loaded and placed its InventoryMain
    // before this runs.
    const Vector4QLM Strip = InGameUIManagerRef()->InventoryUINode->GetComponentByName("InventoryMain")->GetComponentDimension();
    // Icon sizes are multiples of this unit and so grow with the strip. A strip 200 wide gives 0.5
    // * 200 * 0.86 = 86 on a desktop, which makes the home icon 1.375 * 86 = 118.25 wide; on
    // mobile the unit is 98.5.
    const double Unit = 0.5 * Strip.GetSize().X * (bIsMobile ? 0.985 : 0.86);

    const auto InWindow = [&](double X, double Y) { return Screen.GetUIXYForLeadingTop({X, Y}); };
    const auto AtStrip = [&](double X, double Y) { return Layout::GetXYForLeadingTopFromBoundingBox({X, Y}, Strip); };
    const auto Place = [&](const std::string& ID, Vector2 Point, Vector2 Size) {
        BaseComponent* Icon = GetComponentByName(ID);
        Icon->SetSizeOfRect(Size * Unit);
        Icon->SetComponentToPosition(Point);
    };

    Place("HomeIcon", InWindow(0.995, bIsTallPhone ? 0.07005 : 0.0105), {1.375, 1.285});
    Place("ResetIcon", InWindow(0.9925, bResetIsCentered ? 0.42505 : 0.23505), {1.58125, 1.47775});
    Place("CameraIcon", InWindow(bIsTallPhone ? 0.999 : 0.9995, bIsTallPhone ? 0.945 : 0.9865), {1.725, 1.22});
    Place("BackButton", AtStrip(0.96, 0.988), {1.11825, 1.09695});

    // On hard there are no hints, and the objectives take the place of their icon.
    const Vector2 HintPoint = AtStrip(0.95, 0.01);
    const Vector2 HintSize{1.102, 1.275};
    // With a unit of 86 the objective icon stands about 102 below the hint icon's point, or about
    // 3 below it when that icon is hidden. ShowHideIcon doesn't place anything, so a change to the
    // hint icon takes effect here at the next PlaceIcons.
    const Vector2 ObjectivePoint = HintPoint + Vector2{0.05, HiddenIcons.contains("HintButton") ? 0.04 : 1.1905} * Unit;
    Place("HintButton", HintPoint, HintSize);
    Place("ObjectiveButton", ObjectivePoint, HintSize);
    Place("ObjectiveOverlay", ObjectivePoint, HintSize);

    const Vector2 AlbumSize{1.491, 1.55};
    // Lifted by 1.35 units, a little more than the 1.22 units of the camera icon's height, to
    // stand above it.
    Place("AlbumButton", InWindow(0.9975, 0.996) - Vector2{0.0, 1.35} * Unit, AlbumSize);
    Place("AlbumImage", {}, AlbumSize);
    Place("AlbumImage2", {}, AlbumSize);
}

// The set is passed as the list of exceptions: what is in it stays locked.
void IconUI::EnableInteractionOfAllNeededComponents()
{
    EnableInteractionOfComponents({HiddenIcons.begin(), HiddenIcons.end()});
}

void IconUI::ShowHideIcon(const std::string& ID, bool bShouldHide, double Seconds)
{
    // A call that changes nothing ends here, so scenes can repeat it without starting the fade
    // again.
    if (HiddenIcons.contains(ID) == bShouldHide)
    {
        return;
    }
    if (bShouldHide)
    {
        HiddenIcons.insert(ID);
    }
    else
    {
        HiddenIcons.erase(ID);
    }
    // The lock changes at once and not after the fade, so an icon that is fading out takes no more
    // taps.
    SetInteraction(ID, !bShouldHide);
    EffectManagerRef()->AlphaFadeImage(this, GetComponentByName(ID), bShouldHide ? 0.0 : 1.0, Seconds);
}

void IconUI::ShowHideResetButton(bool bShouldHideResetButton, bool bSetSmallSize, bool bSetCentered)
{
    // Size and place are set before the fade starts, so the player doesn't see the icon jump.
    // While it is visible, other values for them are ignored until it has been hidden again.
    if (!bShouldHideResetButton && HiddenIcons.contains("ResetIcon"))
    {
        GetComponentByName("ResetIcon")->SetComponentScale(bSetSmallSize ? Vector2{0.7, 0.7} : Vector2{1.0, 1.0});
        bResetIsCentered = bSetCentered;
        PlaceIcons();
    }
    ShowHideIcon("ResetIcon", bShouldHideResetButton);
}

// One flash fades in at 0.75 s and out at 1.5 s; the second does the same at 2.25 s and 3.0 s. The
// fades take 0.35 s each, so two flashes are over after 3.35 s.
void IconUI::FlashObjectiveIcon(bool bOnlyFlashOnce)
{
    const auto FadeAfter = [this](double Delay, double Alpha) {
        After(Delay, [=, this] { EffectManagerRef()->AlphaFadeImage(this, GetComponentByName("ObjectiveOverlay"), Alpha, 0.35); });
    };
    for (int Flash = 0; Flash < (bOnlyFlashOnce ? 1 : 2); ++Flash)
    {
        FadeAfter(0.75 + 1.5 * Flash, 0.825);
        FadeAfter(1.5 + 1.5 * Flash, 0.0);
    }
}

// The scene that the player is in; null while it changes or is busy.
static BaseGameScene* GetFreeScene()
{
    return SceneManagerRef()->IsTransitioning() ? nullptr : SceneManagerRef()->GetCurrentLoadedScene();
}

void IconUI::TapOnHome()
{
    if (BaseGameScene* Scene = GetFreeScene())
    {
        SceneManagerRef()->ExecuteGoingHome();
        SceneManagerRef()->LockTransition();
        Scene->ExecuteOnLeaveScene();
        InGameUIManagerRef()->FadeInBlackRect();
        MusicControllerRef()->StopMusic();
    }
}

void IconUI::TapOnReset()
{
    if (BaseGameScene* Scene = GetFreeScene())
    {
        Scene->ResetScene();
    }
}

void IconUI::TapOnBackArrow()
{
    SceneManagerRef()->GoBackScene();
}

void IconUI::TapOnHint()
{
    InGameUIManagerRef()->HintUINode->GetHintForAct(GetValueFromMain("Act").As<int>());
}

void IconUI::TapOnObjective()
{
    InGameUIManagerRef()->ObjectiveUINode->FadeInWindow();
}

// Both values stay until the next call and are read when a photo is taken, not here.
void IconUI::SetShouldLongFlash(bool bShouldLongFlash, double PassedLongFlashAlpha)
{
    bCameraShouldLongFlash = bShouldLongFlash;
    LongFlashAlpha = PassedLongFlashAlpha;
}

void IconUI::TapOnCamera()
{
    BaseGameScene* Scene = GetFreeScene();
    const InGameUIManager& Layers = *InGameUIManagerRef();
    if (!Scene || !Layers.CameraUINode->CanTakeScreenshot())
    {
        return;
    }
    // Hidden just for the shot and shown again before the result is checked, so a photo that isn't
    // stored doesn't leave them hidden.
    Scene->SetVisibilityOfComponentsToBeHiddenForScreenshot(false);
    const bool bIsStored = Layers.CameraUINode->TakeScreenshot();
    Scene->SetVisibilityOfComponentsToBeHiddenForScreenshot(true);
    // Without a stored photo there is no flash or sound, and neither the scene nor the album hears
    // of it.
    if (!bIsStored)
    {
        Print("ERROR: OldNumScreenshots == NewNumScreenshots == ", GetValueFromMain("NumberOfScreenshots").As<int>());
        return;
    }
    // The flash starts first: a scene that lets go of its apparition wants the next one to be short.
    Layers.FlashUINode->FlashCamera(bCameraShouldLongFlash, LongFlashAlpha);
    Scene->OnTakeScreenshot();
    Layers.AlbumUINode->UpdateAlbumOnScreenshot();
    PlaySound("sfx_camera_shutter_03", 0.25);
    After(0.1, [this] { PlayAlbumSheet("AlbumImage"); });
}

void IconUI::PlayAlbumSheet(const std::string& ID, bool bForward)
{
    for (const std::string Sheet : {"AlbumImage", "AlbumImage2"})
    {
        GetComponentByName(Sheet)->SetComponentAlpha(Sheet == ID ? 1.0 : 0.0);
    }
    Get<SpriteComponent>(ID)->PlayAnim("normal", bForward);
}

// Opening raises the icon to depth 6 at once; closing keeps it there for another 0.35 s, so that
// it stays in front while the book shuts.
void IconUI::PlayAlbumIconAnim(bool bForward)
{
    BaseComponent* Icon = GetComponentByName("AlbumButton");
    PlayAlbumSheet("AlbumImage2", bForward);
    if (bForward)
    {
        Icon->SetDepth(6);
    }
    else
    {
        PlaySound("sfx_misc_closebook_01", 0.75);
        After(0.35, [Icon] { Icon->SetDepth(0); });
    }
}

// The frame of the empty album that looks most like one of the sheet with the photo: there it opens, stays open, and closes faster.
static int ConvertFrameFromImageToNoImage(int Frame)
{
    // Frames 0 to 19 stay as they are and 20 to 28 count as fully open. After that the frame runs
    // backwards: 30 gives 19 - 1.2 * 5 = 13 and 40 gives 1, where the clamp also holds later
    // frames.
    return Frame < 20 ? Frame : Frame <= 28 ? 19 : std::clamp(static_cast<int>(std::lround(19.0 - 1.2 * (Frame - 25))), 1, 19);
}

void IconUI::TapOnAlbum()
{
    if (!InGameUIManagerRef()->AlbumUINode->FadeInWindow())
    {
        return;
    }
    auto* Photo = Get<SpriteComponent>("AlbumImage");
    auto* Empty = Get<SpriteComponent>("AlbumImage2");
    // If the photo's animation still runs, the book is already open on the screen, and the opening
    // must not start over with its sound.
    const bool bPhotoGoesIn = Photo->IsAnimPlaying();
    PlayAlbumIconAnim();
    if (!bPhotoGoesIn)
    {
        PlaySound("sfx_misc_openbook_01", 0.4);
        return;
    }
    // It is open already: the one album turns into the other.
    Empty->SeekAnimationToFrame(ConvertFrameFromImageToNoImage(Photo->GetFrame()));
    // PlayAlbumIconAnim has just switched the sheets abruptly. This puts the photo's sheet back in
    // view so that the two can cross-fade; it is stopped halfway through the 0.2 s.
    Empty->SetComponentAlpha(0.0);
    Photo->SetComponentAlpha(1.0);
    EffectManagerRef()->AlphaFadeImage(this, Empty, 1.0, 0.2);
    EffectManagerRef()->AlphaFadeImage(this, Photo, 0.0, 0.2);
    After(0.1, [Photo] { Photo->StopAnim(true); });
}
