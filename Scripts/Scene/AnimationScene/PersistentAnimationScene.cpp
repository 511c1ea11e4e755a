/*
 * Keeps lasting effects under their names and pairs each with a mask image, found again by the
 * effect's name plus "_Mask". Loading makes both and leaves the particles switched off; callers
 * then pick the mask's picture, switch emission on and fade the effect. Everything but the framing
 * goes by that name, so an effect has to be loaded before the other calls can reach it.
 */
#include "Scripts/Scene/AnimationScene/PersistentAnimationScene.h"

#include "Engine/System/Console.h"
#include "Scripts/Manager/AnimationManager.h"
#include "Scripts/Manager/ComponentManager.h"
#include "Scripts/Manager/EffectManager.h"
#include "Scripts/Scene/AnimationScene/Particles/Particle2DScene.h"

constexpr const char* WhiteImage = "Assets/UI/Shaders/white_image.png";

Particle2DScene* PersistentAnimationScene::LoadParticleAnimation(const std::string& AnimationName)
{
    // A repeated call returns the particles with the mask and emission they have by now. The cast
    // is unchecked, so the name must stand for particles.
    if (BaseAnimationScene* Existing = GetAnimationByName(AnimationName))
    {
        Print("WARNING: Persistent animation already exists ", AnimationName);
        return static_cast<Particle2DScene*>(Existing);
    }
    Particle2DScene* Particles = AnimationManagerRef()->LoadCPUParticle2DScene(AnimationName, this);
    Particles->Particle2DNode->SetEmitting(false);
    // The box runs from 0 to 1 both ways, the whole design area.
    Particles->AddAnimationSceneToMask(
        ComponentManagerRef()->LoadImageFromConstraints(WhiteImage, {0.0, 1.0, 0.0, 1.0}, this, AnimationName + "_Mask"));
    return Particles;
}

// The flag and the limits for wide windows come along with the framing, so that
// SetScreenOffsetForHighAR gives the same result here as on the scene. Nothing is laid out yet.
void PersistentAnimationScene::TakeFramingOf(const Base2D& Scene)
{
    ScreenFraming = Scene.ScreenFraming;
    bDidOverrideOffsetOrShift = Scene.bDidOverrideOffsetOrShift;
    HighARMaxOffsetBiasY = Scene.HighARMaxOffsetBiasY;
    HighARMaxGlobalShiftX = Scene.HighARMaxGlobalShiftX;
    HighARMaxGlobalShiftY = Scene.HighARMaxGlobalShiftY;
}

void PersistentAnimationScene::SetMaskImageTexture(const std::string& AnimationName, const std::string& ImageName)
{
    Print("Set Mask Image texture called on ", ImageName);
    auto* Mask = Get<ImageComponent>(AnimationName + "_Mask");
    if (!Mask)
    {
        Print("ERROR: MaskNode == null on persistent scene for ", AnimationName, "_Mask");
        return;
    }
    Mask->SetImageTexture(ImageName);
    Mask->ResizeComponent();
}

void PersistentAnimationScene::ResetMaskImageTexture(const std::string& AnimationName, bool bSetWhiteTexture)
{
    SetMaskImageTexture(AnimationName, bSetWhiteTexture ? WhiteImage : "Assets/UI/Shaders/alpha0_image.png");
}

void PersistentAnimationScene::SetEmitting(const std::string& AnimationName, bool bShouldEmit)
{
    // An unknown name is passed over without a message.
    if (auto* Particles = static_cast<Particle2DScene*>(GetAnimationByName(AnimationName)))
    {
        Particles->Particle2DNode->SetEmitting(bShouldEmit);
        Particles->Particle2DNode->SetVisible(bShouldEmit);
    }
}

void PersistentAnimationScene::AnimateAnimationAlpha(const std::string& AnimationName, double NewAlpha, double TransitionTime)
{
    if (!DoesAnimationExistByName(AnimationName))
    {
        Print("WARNING: not Animations.has ", AnimationName, " for ", GetName());
        return;
    }
    EffectManagerRef()->AlphaFadeImage(this, GetAnimationByName(AnimationName), NewAlpha, TransitionTime);
}
