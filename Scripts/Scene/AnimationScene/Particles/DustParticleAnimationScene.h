#pragma once

#include "Scripts/Scene/AnimationScene/Particles/Particle2DScene.h"

// A handful of dust motes that hang in the air about a point. Its screen chooses their look and then calls SetupAnimationScene.
class DustParticleAnimationScene : public Particle2DScene
{
public:
    using Particle2DScene::Particle2DScene;

    int NumParticles = 10;
    Vector2 CenterXY{0.5, 0.5};
    double ExtendRadius = 0.1; // this and the size as fractions of the design area's width
    double ParticleSize = 0.003;
    Colour ParticleTint;

    void SetupAnimationScene()
    {
        LoadFloatingDustParticleEffects(CenterXY, {2.0 * ExtendRadius, 0.0}, NumParticles);
        Particle2DNode->Settings.Size = {0.6 * ParticleSize, 1.4 * ParticleSize};
        SetColour(ParticleTint);
    }
};
