#pragma once

#include "Scripts/Scene/BaseContainerScene.h"

// The backdrop of the home screen: a painting with a flickering lantern, grass in the wind and drifting smoke. On it lie the links to the
// maker's pages and, on Android, to the privacy policy.
class HomeScreenScene : public BaseContainerScene
{
public:
    HomeScreenScene()
    {
        SetName("HomeScreenScene");
        RootAssetPath = "Assets/";
        AssetPath = "SceneAssets/HomeScene/";
    }

    void PlacePrivacyPolicy(); // in the present language; elsewhere than on Android there is none

    void HandleResize() override;

protected:
    void OnEnterTree() override;

private:
    void LoadGrass(const std::string& ID, Vector2 Position, Vector2 Size);
    void LoadAllSocialIcons();
    void PlaceAllSocialIcons();
    void LoadPrivacyPolicy();
};
