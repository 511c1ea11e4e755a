#pragma once

#include "Scripts/Scene/InGameUI/BaseInGameUIScene.h"

// A window that opens above the scene and dims it. A tap beside the window closes it; over its body each window lays a foreground. While
// it is closed, everything on it is hidden, and drag areas, which work even so, have to be locked by the window's set-up.
class BaseInGameUIPopupScene : public BaseInGameUIScene
{
public:
    using BaseInGameUIScene::BaseInGameUIScene;

    bool bIsWindowOpen = false;      // from the start of its opening to the start of its closing
    bool bIsAnimatingWindow = false; // it fades in or out

    // False, and nothing else happens, while the window fades.
    virtual bool FadeInWindow();
    virtual bool FadeOutWindow();

    void OnTweenComplete(Node* Obj, const std::string& Key) override;

protected:
    void OnEnterTree() override;

    // The player tapped beside the window.
    virtual void WindowBackground() { FadeOutWindow(); }

    // An area that takes taps and does nothing, so that they don't reach the background.
    void LoadForeground(const std::string& ID = "WindowForeground");

    // Each window's constructor may change these.
    double FadeTime = 0.35;
    double BlackRectTargetAlpha = 0.4;
};
