#pragma once

#include "Scripts/Scene/InGameUI/BaseInGameUIScene.h"

#include <set>

// The icons around the scene: home, reset, back, hint, objective, camera and album. A hidden icon is locked as well.
class IconUI : public BaseInGameUIScene
{
public:
    IconUI();

    // Unlocks the icons that are not hidden.
    void EnableInteractionOfAllNeededComponents();

    void ShowHideBackArrow(bool bShouldHideBackArrow) { ShowHideIcon("BackButton", bShouldHideBackArrow); }
    void ShowHideObjectiveIcon(bool bShouldHideObjectiveIcon) { ShowHideIcon("ObjectiveButton", bShouldHideObjectiveIcon, 0.65); }

    // Its size and place change only while it is hidden. It stands in the middle of the right edge, or higher.
    void ShowHideResetButton(bool bShouldHideResetButton, bool bSetSmallSize = false, bool bSetCentered = true);

    // Tells the player that there is a new objective.
    void FlashObjectiveIcon(bool bOnlyFlashOnce = false);

    // Scenes with an apparition that a photo drives away ask for a long flash until it is gone.
    void SetShouldLongFlash(bool bShouldLongFlash, double PassedLongFlashAlpha = 0.85);

    // The icon opens and closes with the album's window, and isn't dimmed by it.
    void PlayAlbumIconAnim(bool bForward = true);

    void HandleResize() override;

protected:
    void OnEnterTree() override;

private:
    void LoadIcon(const std::string& ID, const std::string& CardText, const std::string& Picture, const std::string& PressedPicture,
                  Vector2 Pivot, void (IconUI::*OnTap)());
    void LoadAlbumIcon();
    void PlaceIcons();
    void ShowHideIcon(const std::string& ID, bool bShouldHide, double Seconds = 0.5);
    void PlayAlbumSheet(const std::string& ID, bool bForward = true);

    void TapOnHome();
    void TapOnReset();
    void TapOnBackArrow();
    void TapOnHint();
    void TapOnObjective();
    void TapOnCamera();
    void TapOnAlbum();

    std::set<std::string> HiddenIcons;
    bool bResetIsCentered = true;
    bool bCameraShouldLongFlash = false;
    double LongFlashAlpha = 0.85;
};
