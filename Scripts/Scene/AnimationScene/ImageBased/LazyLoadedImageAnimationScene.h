#pragma once

#include "Engine/Draw/Texture.h"
#include "Scripts/Scene/AnimationScene/BaseAnimationScene.h"

#include <memory>

// A numbered sequence of pictures that is shown step by step, each fading in over the one before. Only what is in view and the picture
// after it are held in memory.
class LazyLoadedImageAnimationScene : public BaseAnimationScene
{
public:
    using BaseAnimationScene::BaseAnimationScene;

    Vector4QLM ImageConstraints;
    std::string ImagePrefix; // the pictures' path up to their numbers
    int CurrImage = 0;
    int MaxImage = 0;
    double AlphaFadeTime = 0.25;

    ImageComponent* LoadImages(); // shows the current picture
    void LoadNextFrame();

    void OnTweenComplete(Node* Obj, const std::string& Key) override;

private:
    std::string GetPath(int Number) const { return ImagePrefix + std::to_string(Number) + ".png"; }

    std::shared_ptr<Texture> NextTexture;
};
