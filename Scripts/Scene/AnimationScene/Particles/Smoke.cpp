/*
 * Builds a plume from two passes over a list of smoke pictures, with one effect of a single
 * particle for each. The lifetime changes from puff to puff and carries on into the second pass,
 * so that the puffs drift out of step.
 */
#include "Scripts/Scene/AnimationScene/Particles/Smoke.h"

#include "Scripts/Manager/AnimationManager.h"
#include "Scripts/Scene/AnimationScene/Particles/Particle2DScene.h"
#include "Scripts/Scene/AnimationScene/Particles/ParticleCourses.h"
#include "Scripts/Scene/BaseContainerScene.h"

// There are eight pictures of one kind and two of another.
static std::string GetPicture(int Number)
{
    // Number 8 gives smoke_03_8_alpha.png and 9 gives smoke_01_1_alpha.png.
    return (Number <= 8 ? "smoke_03_" + std::to_string(Number) : "smoke_01_" + std::to_string(Number - 8)) + "_alpha.png";
}

void LoadSmoke(BaseContainerScene& Screen, const SmokeLook& Look, ImageComponent* Mask)
{
    double Lifetime = Look.Lifetime;
    for (int Pass = 0; Pass < 2; ++Pass)
    {
        for (int Number = 1; Number <= Look.Pictures; ++Number)
        {
            const std::string File = GetPicture(Number);
            const std::string Name = "SmokeParticle_" + File + "_" + std::to_string(Pass);
            // Names are fixed by picture and pass, so a screen that already has this smoke is left
            // as it is.
            if (Screen.DoesAnimationExistByName(Name))
            {
                return;
            }
            Particle2DScene* Puff = AnimationManagerRef()->LoadCPUParticle2DScene(Name, &Screen);
            Puff->LoadSmokeParticleEffect("Smoke/" + File, Look.Position, Look.Size, Look.Direction, Lifetime, Look.Scale, Look.Speed,
                                          Look.Opacity, {0.0002, 0.0}, "normal");
            // These changes must follow the call above, which replaces all settings.
            EmitterSettings& Settings = Puff->Particle2DNode->Settings;
            Settings.Ramp = GetColourRamp("smoke_colorramp_01");
            Settings.SizeCurve = GetLifeCurve(Look.SizeCurve);
            Settings.PreRun = Look.PreRun;
            Settings.StartAngle = {Look.Angle, Look.Angle};
            Puff->AddAnimationSceneToMask(Mask);
            // From 10 with a step of 2 and a limit of 13 the lifetimes are 10, 12 and then
            // LifetimeAfterLimit, to which the second pass adds 1.
            Lifetime = Lifetime + Look.LifetimeStep > Look.LifetimeLimit ? Look.LifetimeAfterLimit + Pass : Lifetime + Look.LifetimeStep;
        }
    }
}
