/*
 * Lights the whole view for a moment with coloured rects that are otherwise transparent.
 * OnEnterTree loads them, and FlashCamera fades them in by name and schedules their way back to
 * transparent, so it needs OnEnterTree to have run. The short flash takes AddRect and OverlayRect
 * together, the long one WhiteRect alone.
 */
#include "Scripts/Scene/InGameUI/FlashUI.h"

#include "Scripts/Manager/ComponentManager.h"
#include "Scripts/Manager/DeviceManager.h"
#include "Scripts/Manager/EffectManager.h"

void FlashUI::OnEnterTree()
{
    BaseInGameUIScene::OnEnterTree();
    const auto LoadLight = [this](const std::string& ID, Colour Light, const std::string& BlendMode) {
        ColoredRectComponent* Rect = ComponentManagerRef()->LoadColoredRectFromConstraints({0.0, 1.0, 0.0, 1.0}, this, ID);
        Rect->SetColorOfRect(Light);
        Rect->SetBlendMode(BlendMode);
        Rect->SetComponentAlpha(0.0);
    };
    const Colour White;
    const Colour Bluish{230 / 255.0f, 242 / 255.0f, 1.0f};
    const bool bIsAndroid = DeviceManagerRef()->DeviceName == "Android";
    // On Android both layers of the short flash are laid over the view with normal blending.
    // Elsewhere one adds to the picture and the other divides it, which brightens what is there
    // instead of covering it.
    LoadLight("AddRect", bIsAndroid ? White : Colour{191 / 255.0f, 202 / 255.0f, 217 / 255.0f}, bIsAndroid ? "normal" : "add");
    LoadLight("OverlayRect", bIsAndroid ? White : Bluish, bIsAndroid ? "normal" : "divide");
    LoadLight("WhiteRect", Bluish, "normal");
}

void FlashUI::FlashCamera(bool bLongFlash, double LongFlashAlpha)
{
    const auto Fade = [this](const std::string& ID, double Alpha, double Seconds) {
        EffectManagerRef()->AlphaFadeImage(this, GetComponentByName(ID), Alpha, Seconds);
    };
    if (bLongFlash)
    {
        Fade("WhiteRect", LongFlashAlpha, 0.18);
        // [=] copies Fade into the delayed call, because the local one is gone by the time it
        // runs. The light rises for 0.18 s, stays until 0.24 s and falls for 0.12 s, so the long
        // flash is over after 0.36 s.
        After(0.24, [=] { Fade("WhiteRect", 0.0, 0.12); });
        return;
    }
    // Normal blending needs much less alpha: on Android the two layers peak at about 0.016 and
    // 0.114, elsewhere at 0.1 and 0.7.
    const double FlashMult = DeviceManagerRef()->DeviceName == "Android" ? 0.065 : 0.4;
    Fade("AddRect", 0.25 * FlashMult, 0.12);
    Fade("OverlayRect", 1.75 * FlashMult, 0.12);
    After(0.24, [=] {
        Fade("AddRect", 0.0, 0.18);
        Fade("OverlayRect", 0.0, 0.18);
    });
}
