#pragma once

#include "Scripts/Manager/BaseManager.h"

class AlbumUI;
class AuxilaryUI;
class CameraUI;
class CinematicUI;
class CombineUI;
class FlashUI;
class FlashlightUI;
class HintUI;
class IconUI;
class InventoryUI;
class LabelUI;
class ObjectiveUI;
class OverlayUI;
class PromptPuzzleSkipUI;
class PromptTooltipUI;

// Creates the layers of the in-game interface above the scenes, locks and unlocks them as a whole and fades the black cover.
class InGameUIManager : public BaseManager
{
public:
    InGameUIManager() { SetName("InGameUIManager"); }

    AuxilaryUI* AuxilaryUINode = nullptr;
    FlashlightUI* FlashlightUINode = nullptr;
    FlashUI* FlashUINode = nullptr;
    LabelUI* LabelUINode = nullptr;
    IconUI* IconUINode = nullptr;
    CombineUI* CombineUINode = nullptr;
    InventoryUI* InventoryUINode = nullptr;
    CameraUI* CameraUINode = nullptr;
    AlbumUI* AlbumUINode = nullptr;
    CinematicUI* CinematicUINode = nullptr;
    PromptTooltipUI* PromptTooltipUINode = nullptr; // only in the first game ever
    PromptPuzzleSkipUI* PromptPuzzleSkipUINode = nullptr;
    ObjectiveUI* ObjectiveUINode = nullptr;
    HintUI* HintUINode = nullptr;
    OverlayUI* OverlayUINode = nullptr;

    void DisableInteractionOfAllInGameComponents();
    void EnableInteractionOfAllInGameComponents();

    // The black cover

    void FadeOutBlackRect();         // and then lets the player at the interface
    void FadeOutBlackRectIfNeeded(); // the same, a moment after loading
    void FadeInBlackRect();          // and then goes to the home screen

    // Whether the hint, combine, album or objectives window is open.
    bool IsUIWindowOpen() const;

protected:
    void OnEnterTree() override;

private:
    void TellWarning(); // as soon as the player can read it
};
