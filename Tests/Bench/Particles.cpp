/*
 * Measures what particle effects cost the processor in each frame. Nineteen effects are loaded
 * under one container scene and run for 20 seconds before the clock starts. Then 2000 frames are
 * stepped, and after each one every effect draws into a canvas that does no more than collect
 * transformed vertices. The average time per frame is printed along with the number of particles
 * in the last frame.
 */
#include "Engine/Draw/Canvas.h"
#include "Scripts/Level/BaseLevel.h"
#include "Scripts/Manager/AnimationManager.h"
#include "Scripts/Scene/AnimationScene/Particles/Particle2DScene.h"
#include "Tests/Bench/Bench.h"

#include <cstdio>

// Takes the triangles onto the canvas and goes no further.
class MeshCanvas : public Canvas
{
public:
    void Mesh(const Texture*, std::span<const Vertex> Added) override
    {
        for (const Vertex& Each : Added)
        {
            // Position and tint are worked out here for each vertex, so that this work counts in
            // the measured time.
            Vertices.push_back({State.Place * Each.Position, Each.Source, State.Tint * Each.Tint});
        }
    }
    void Picture(const Texture&, Rect, Rect) override {}
    void Fill(Rect, Colour) override {}
    void Outline(Rect, double, Colour) override {}
    void Card(Rect, const std::string&, CardPlace) override {}
    bool Prepare(const Texture&, bool) override { return true; }
    const DrawState& GetState() const override { return State; }

    DrawState State;
    std::vector<Vertex> Vertices;
};

// A frame of the busiest view, without the graphics card's part: pollen, leaves, and a plume of smoke from 16 emitters.
static const Bench Particles("particles", [] {
    TestProgram Bench;
    auto* Level = Bench.Game.Nodes.GetRoot().Create<BaseLevel>();
    auto* Screen = Level->RootSceneNode->Create<BaseContainerScene>();
    std::vector<Particle2DScene*> Effects;
    const auto Add = [&] {
        // The size is read before the effect is added, so the names run from "0" to "18" without a
        // duplicate.
        Effects.push_back(AnimationManagerRef()->LoadCPUParticle2DScene(std::to_string(Effects.size()), Screen));
        return Effects.back();
    };
    Add()->LoadPollenParticleEffect("topright", 20);
    Add()->LoadFallingLeavesParticleEffect({0.4, -0.1}, 1, 0.14, 8);
    Add()->LoadFallingLeavesParticleEffect({0.6, -0.1}, 2, 0.14, 8);
    for (int Index = 0; Index < 16; ++Index)
    {
        Add()->LoadSmokeParticleEffect("Smoke/smoke_03_1_alpha.png", {0.2, 0.1}, {0.001, 0.0065}, {-0.05, -0.9}, 6.0 + Index * 0.5);
    }
    Bench.Run(20.0);

    constexpr int Frames = 2000;
    MeshCanvas Target;
    const auto Start = std::chrono::steady_clock::now();
    for (int Frame = 0; Frame < Frames; ++Frame)
    {
        Bench.Game.RunFrame(1.0 / 60.0);
        // Clearing keeps the capacity, so later frames seldom allocate, and only the last frame's
        // vertices are left for the count below.
        Target.Vertices.clear();
        for (const Particle2DScene* Effect : Effects)
        {
            // OnDraw is called directly here, so the node's place has to be set by hand first.
            Target.State.Place = Effect->Particle2DNode->GetGlobalTransform();
            Effect->Particle2DNode->OnDraw(Target);
        }
    }
    const auto Taken = std::chrono::duration<double, std::milli>(std::chrono::steady_clock::now() - Start);
    // Six vertices make one particle, so 1200 vertices are printed as 200 particles.
    std::printf("particles: %.3f ms (%zu particles)\n", Taken.count() / Frames, Target.Vertices.size() / 6);
});
