/*
 * Keeps six rectangles over the picture: four bars around the design area, a light that is added
 * to the colours, and a black cover. OnEnterTree creates them by name and the other methods look
 * them up by it, so it has to run first. HandleResize sets their edges in pixels, while fades and
 * brightness touch only alpha.
 */
#include "Scripts/Scene/GeneralUI/OverlayUI.h"

#include "Engine/System/Console.h"
#include "Scripts/Manager/ComponentManager.h"
#include "Scripts/Manager/EffectManager.h"
#include "Scripts/Manager/InventoryManager.h"
#include "Scripts/Manager/ScreenManager.h"

void OverlayUI::OnEnterTree()
{
    Base2D::OnEnterTree();
    for (const char* Bar : {"LeftRect", "RightRect", "TopRect", "BottomRect"})
    {
        ComponentManagerRef()->LoadColoredRectWithCustomPosition(this, Bar);
    }
    // The light lies below the cover: black stays black.
    auto* Light = ComponentManagerRef()->LoadColoredRectWithCustomPosition(this, "BrightnessRectOverlay");
    Light->SetColorOfRect({});
    Light->SetBlendMode("add");
    Light->SetDepth(490);
    ComponentManagerRef()->LoadColoredRectWithCustomPosition(this, "BlackRect")->SetDepth(490);
    SetSceneBrightness(InventoryManagerRef()->GetValueFromConfig("Brightness").As<double>());
    HandleResize();
}

void OverlayUI::HandleResize()
{
    Base2D::HandleResize();
    const Vector2 Window = ScreenManagerRef()->GetScreenSize();
    // X and Y are the area's left and top edge, Z and W its right and bottom. With a window 2000
    // wide and an area from 200 to 1800, the side bars cover 0 to 200 and 1800 to 2000.
    const Vector4QLM Area = GetBoundingBoxForConstraints({0.0, 1.0, 0.0, 1.0});
    // Where the area reaches beyond the window, the bar lies out there, too.
    GetComponentByName("LeftRect")->SetDimensionOfRect({0.0, 0.0, Area.X, Window.Y});
    GetComponentByName("RightRect")->SetDimensionOfRect({Area.Z, 0.0, Window.X, Window.Y});
    GetComponentByName("TopRect")->SetDimensionOfRect({0.0, 0.0, Window.X, Area.Y});
    GetComponentByName("BottomRect")->SetDimensionOfRect({0.0, Area.W, Window.X, Window.Y});
    GetComponentByName("BrightnessRectOverlay")->SetDimensionOfRect({0.0, 0.0, Window.X, Window.Y});
    GetComponentByName("BlackRect")->SetDimensionOfRect({0.0, 0.0, Window.X, Window.Y});
}

void OverlayUI::FadeOutBlackRect(double AnimTime)
{
    Print("FadeOutBlackRect called");
    FadeBlackRect(0.0, AnimTime);
}

void OverlayUI::FadeBlackRect(double NewAlpha, double AnimTime)
{
    BaseComponent* BlackRect = GetComponentByName("BlackRect");
    // A fade still under way would otherwise work against the new one.
    EffectManagerRef()->StopFades(*BlackRect);
    EffectManagerRef()->AlphaFadeImage(this, BlackRect, NewAlpha, AnimTime);
}

void OverlayUI::SetSceneBrightness(double NewBrightness)
{
    // Full brightness gives an alpha of just 0.06, and a setting of 0.5 gives 0.03.
    GetComponentByName("BrightnessRectOverlay")->SetComponentAlpha(0.06 * NewBrightness);
}
