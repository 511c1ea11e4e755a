#pragma once

#include "Scripts/Scene/InGameUI/BaseInGameUIScene.h"

// The flash of the camera. It lights the scene and what is shown above it, not the interface.
class FlashUI : public BaseInGameUIScene
{
public:
    FlashUI() : BaseInGameUIScene("FlashUI") {}

    // Nothing but light: the toolbar tells the scene of the photo. The long flash is white, so that an apparition can vanish behind it.
    void FlashCamera(bool bLongFlash = false, double LongFlashAlpha = 0.85);

protected:
    void OnEnterTree() override;
};
