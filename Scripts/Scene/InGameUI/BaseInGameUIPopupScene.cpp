/*
 * Opens and closes a window by fading the whole layer. A fade sets bIsAnimatingWindow, which makes
 * both fade methods refuse until OnTweenComplete sees the layer's own fade end; bIsWindowOpen then
 * decides whether the layer stays visible.
 */
#include "Scripts/Scene/InGameUI/BaseInGameUIPopupScene.h"

#include "Scripts/Manager/ComponentManager.h"
#include "Scripts/Manager/EffectManager.h"

void BaseInGameUIPopupScene::OnEnterTree()
{
    BaseInGameUIScene::OnEnterTree();
    ComponentManager& Factory = *ComponentManagerRef();
    Factory.LoadUIColoredRectFromConstraints({0.0, 1.0, 0.0, 1.0}, this, "BlackRect")->SetComponentAlpha(BlackRectTargetAlpha);
    Factory.LoadTapRectButtonFromConstraints(
        {-0.05, 1.0, 0.0, 1.0}, this, [this](const std::string&) { WindowBackground(); }, "WindowBackground");
    SetAlpha(0.0f);
    SetVisible(false);
}

bool BaseInGameUIPopupScene::FadeInWindow()
{
    if (bIsAnimatingWindow)
    {
        return false;
    }
    SetVisible(true);
    EffectManagerRef()->AlphaFadeImage(this, this, 1.0, FadeTime);
    bIsWindowOpen = bIsAnimatingWindow = true;
    EnableInteractionOfComponents();
    return true;
}

bool BaseInGameUIPopupScene::FadeOutWindow()
{
    if (bIsAnimatingWindow)
    {
        return false;
    }
    // The layer has to stay visible while it fades. OnTweenComplete hides it afterwards, since
    // bIsWindowOpen is false by then.
    EffectManagerRef()->AlphaFadeImage(this, this, 0.0, FadeTime);
    bIsWindowOpen = false;
    bIsAnimatingWindow = true;
    DisableInteractionOfComponents();
    return true;
}

void BaseInGameUIPopupScene::OnTweenComplete(Node* Obj, const std::string& Key)
{
    BaseInGameUIScene::OnTweenComplete(Obj, Key);
    // Only the fade of the layer itself counts. The end of a tween on one of its components must
    // not lift the lock.
    if (Obj == this && Key == ":modulate")
    {
        bIsAnimatingWindow = false;
        SetVisible(bIsWindowOpen);
    }
}

void BaseInGameUIPopupScene::LoadForeground(const std::string& ID)
{
    ComponentManagerRef()->LoadTapRectButtonWithCustomPosition(
        this, [](const std::string&) {}, ID);
}
