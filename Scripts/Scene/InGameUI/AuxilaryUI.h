#pragma once

#include "Scripts/Scene/InGameUI/BaseInGameUIScene.h"

// Pictures that scenes show above themselves and take away when the player photographs them. Scenes load them with this layer as their
// screen; they stay when their scene is left, until it takes them away. None does so far: what haunts the farm is among the pictures of
// its scenes, which hide it from the camera.
class AuxilaryUI : public BaseInGameUIScene
{
public:
    AuxilaryUI() : BaseInGameUIScene("AuxilaryUI") {}

    // Take somewhat less than the time of a scene change, times the factor.
    void FadeOutComponent(const std::string& ComponentName, double FadeMult = 1.0);
    void FadeOutAllComponents(double FadeMult = 1.0);
};
