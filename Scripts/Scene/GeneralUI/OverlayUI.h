#pragma once

#include "Scripts/Scene/Base2D.h"

// Lies above everything else: bars beside the design area where a window is too wide or too high for it, the black cover, which is
// closed when a screen begins, and a veil of light that brightens the picture as the player has set it.
class OverlayUI : public Base2D
{
public:
    OverlayUI() { SetName("OverlayUI"); }

    void FadeInBlackRect(double AnimTime) { FadeBlackRect(1.0, AnimTime); }
    void FadeOutBlackRect(double AnimTime);
    void SetSceneBrightness(double NewBrightness); // from 0 to 1

    void HandleResize() override;

protected:
    void OnEnterTree() override;

private:
    void FadeBlackRect(double NewAlpha, double AnimTime);
};
