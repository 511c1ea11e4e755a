#pragma once

#include "Scripts/Math/Vector4QLM.h"
#include "Scripts/Scene/AnimationScene/BaseAnimationScene.h"

#include <map>

// A handful of dust motes that hang in the air about a point. Each wavers on its way and is drawn back to that point, which an emitter's
// particles are not. Its screen chooses their look and course and then calls SetupAnimationScene.
class DustParticleAnimationScene : public BaseAnimationScene
{
public:
    using BaseAnimationScene::BaseAnimationScene;

    // Places are points of the design area, lengths fractions of its width, times seconds and angles radians.

    int NumParticles = 10; // at the start
    Vector2 CenterXY{0.5, 0.5};
    double ExtendRadius = 0.1;
    int WhichShapeForSpawnedParticles = 0;               // 0: they begin in that circle, 1: in the box
    Vector4QLM RectSpawnBoundingBox{0.0, 0.0, 1.0, 1.0}; // two corners

    double ParticleSize = 0.0025;
    double ParticleSizeMult = 1.2; // on phones they are larger
    double SizeVariation = 0.4;    // a share of the size
    std::string ParticleTexture = "dustpiece_01.png";
    Colour ParticleTint;
    double BaseAlpha = 1.0;
    double AlphaVariation = 0.1;
    double ParticleStartFadeDistance = 1.25; // from the centre, in radii
    double ParticleEndFadeDistance = 1.75;   // where they can't be seen any more

    double StartingVelocity = 0.0;
    double StartingVelocityMax = 1.0;
    double MaxVelocity = 2.0;
    double GloballyScaleDistance = 0.25; // of all ways
    Vector2 StartingDirectionVector;     // none: each has its own
    double VelocityVariationAmplitude = 0.0025;
    double VelocityVariationFrequency = 0.25;
    double DirectionVariationAmplitude = 0.025;
    double DirectionVariationFrequency = 0.01;
    bool bShouldUseAttractionPoints = true; // otherwise nothing draws them back
    double ParticleAttractionForceToNewPoint = 0.015;

    double SpawnNewParticleTime = -1.0; // between two new ones; 0 or less: none come
    Vector4QLM NewParticleSpawnRegion{0.0, 0.0, 1.0, 1.0};
    double ParticleLifespan = -1.0;                      // 0 or less: they stay
    double TimeUntilParticleStartsToFadeOut = 0.9;       // a share of it
    double DespawnIfDistanceFromCenterGreaterThan = 0.8; // of the design area

    void SetupAnimationScene();
    void SpawnRuntimeParticle();
    void DeleteParticle(int ParticleID);

    void HandleResize() override;

protected:
    void OnEnterTree() override;
    void OnFrame(double Delta) override;

private:
    struct Mote
    {
        Ref<ImageComponent> Shown;
        Vector2 Place;
        double Size;
        double Alpha;
        double Speed;
        double Direction; // 0 is down the screen
        double SpeedAmplitude;
        double SpeedFrequency;
        double DirectionAmplitude;
        double DirectionFrequency;
        double Phase;
        double SpawnTime;
    };

    void SpawnParticle(int ParticleID, Vector2 Place);
    bool ProcessParticle(Mote& Moved) const; // false when it has come to its end
    void PlaceParticle(const Mote& Placed) const;
    Vector2 GetRandXYInsideSpawnArea() const;
    double GetWidthForVelocityCalculation() const; // in pixels

    std::map<int, Mote> ParticleSimulationData;
    double TimeWhichLastParticleWasSpawned = 0.0;
};
