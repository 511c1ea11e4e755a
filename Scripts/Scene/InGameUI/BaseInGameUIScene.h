#pragma once

#include "Scripts/Scene/BaseInGameScene.h"

// A layer of the in-game interface.
class BaseInGameUIScene : public BaseInGameScene
{
public:
    explicit BaseInGameUIScene(const std::string& LayerName)
    {
        SetName(LayerName);
        RootAssetPath = "Assets/UI/";
    }
};
