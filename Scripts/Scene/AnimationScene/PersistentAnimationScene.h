#pragma once

#include "Scripts/Scene/BaseInGameScene.h"

// The layer of effects that go on from scene to scene, above all of them. Each is seen through a mask of its own, to which every scene
// gives its own picture.
class PersistentAnimationScene : public BaseInGameScene
{
public:
    PersistentAnimationScene() { SetName("PersistentAnimation"); }

    // The particles of that name. The first call makes them; they don't emit yet, and are seen everywhere.
    Particle2DScene* LoadParticleAnimation(const std::string& AnimationName);

    // The masks lie where the scene shows the design area.
    void TakeFramingOf(const Base2D& Scene);

    void SetMaskImageTexture(const std::string& AnimationName, const std::string& ImageName);

    // White shows the effect everywhere, else it is hidden.
    void ResetMaskImageTexture(const std::string& AnimationName, bool bSetWhiteTexture = true);

    // An effect that doesn't emit is not shown either, so that nothing is drawn again and again for it.
    void SetEmitting(const std::string& AnimationName, bool bShouldEmit);

    void AnimateAnimationAlpha(const std::string& AnimationName, double NewAlpha, double TransitionTime = 0.5);
};
