#pragma once

#include "Scripts/Scene/InGameUI/BaseInGameUIScene.h"

class ColoredRectComponent;

// The uneasy light of the lantern in dark places: the view, but not the interface, is darkened a little more or less several times a
// second. Dark scenes switch it on whenever they are entered, and the way out of them switches it off.
class FlashlightUI : public BaseInGameUIScene
{
public:
    FlashlightUI() : BaseInGameUIScene("FlashlightUI") {}

    // Both change nothing when it is so already.
    void StartFlickeringFlashlight();
    void StopFlickeringFlashlight();
    bool IsFlickering() const { return NextFlicker != 0; }

protected:
    void OnEnterTree() override;

private:
    void FlickerLight();

    ColoredRectComponent* Darkness = nullptr;
    CallId NextFlicker = 0; // none while the light doesn't flicker
};
