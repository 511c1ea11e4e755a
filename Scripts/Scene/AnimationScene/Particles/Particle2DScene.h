#pragma once

#include "Engine/Draw/Emitter.h"
#include "Scripts/Scene/AnimationScene/BaseAnimationScene.h"

// An effect of particles: falling leaves, floating dust, smoke. Load... gives it one of its looks, which its screen may then change on
// the emitter itself. Positions are points of the design area and all lengths fractions of its width, so that an effect looks the same
// in every window; only gravity down the screen is given in fractions of its height.
class Particle2DScene : public BaseAnimationScene
{
public:
    Particle2DScene(Base2D* NodeRef, const std::string& AnimationName);

    Emitter* const Particle2DNode;

    // The location is where the pollen drifts in from: "left", "topleft", "toptopleft", "top", "toptopright", "topright", "toprightright"
    // or "right".
    void LoadPollenParticleEffect(const std::string& Location = "left", int Amount = 50, double ParticleSizeMult = 1.0,
                                  double VelocityMult = 1.0, double OpacityMult = 1.0, double LifeTimeMult = 1.0);
    void LoadFloatingDustParticleEffects(Vector2 Position, Vector2 Radius, int Amount = 25, double ScaleMult = 1.0);

    // There are two types of leaves.
    void LoadFallingLeavesParticleEffect(Vector2 PassedPosition, int WhichType, double PassedEmissionSize, int Amount = 5,
                                         double SizeScaleMult = 1.0, double HorizontalSpeed = 0.0, double GravityMult = 1.0);

    // One large particle at a time: a plume is made of many such effects. It is blended additively by "add", else as usual.
    void LoadSmokeParticleEffect(const std::string& SmokeImage, Vector2 PassedEmissionPosition, Vector2 PassedEmissionSize,
                                 Vector2 Direction, double LifeTime, double ScaleMult = 1.0, double VelocityMult = 1.0,
                                 double AlphaAmount = 0.1, Vector2 PassedGravity = {}, const std::string& BlendMode = "add");
    void LoadDrippingWaterParticleEffect(Vector2 PassedEmissionPosition, Vector2 PassedGravity = {0.0, 9.81}, double ScaleMult = 1.0,
                                         double LifeTime = 1.5, double AnimationSpeed = 1.0, bool bOneShot = true);
    void LoadEmberParticleEffects(Vector2 PassedEmissionPosition, Vector2 PassedEmissionSize, int Amount = 10, double ScaleMult = 1.0,
                                  double VelocityMult = 1.0);
    void LoadSparkParticleEffects(Vector2 PassedEmissionPosition, Vector2 PassedEmissionSize, Vector2 Direction, int Amount = 50,
                                  double ScaleMult = 1.0, double VelocityMult = 1.0, double GravityAmt = 0.5);
    void LoadRainParticleEffect(int Amount = 1000, double Angle = 0.0, double ScaleMult = 1.0);
    void LoadRippleParticleEffect(Vector2 PassedEmissionPosition, Vector2 PassedEmissionSize, int Amount = 100, double ScaleMult = 1.0);

    void HandleResize() override;

protected:
    bool bIsOnCard = false;

private:
    EmitterSettings& Load(const std::string& PresetName, Vector2 Position, Vector2 Extent, const std::string& Picture = "");

    Vector2 EmissionPosition;
};

// The same effects with the looks that they have where the graphics card computes them. Here the processor does: it is fast enough.
class GPUParticle2DScene : public Particle2DScene
{
public:
    GPUParticle2DScene(Base2D* NodeRef, const std::string& AnimationName) : Particle2DScene(NodeRef, AnimationName) { bIsOnCard = true; }
};
