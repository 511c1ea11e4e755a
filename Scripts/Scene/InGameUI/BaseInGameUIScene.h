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

protected:
    void SetInteraction(const std::string& ID, bool bIsEnabled);

    // Puts a component into a constraint box within another one's. Nothing happens while it isn't there.
    void Place(const std::string& ID, const std::string& ParentID, const Vector4QLM& Box);
};
