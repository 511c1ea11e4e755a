/*
 * Moves a small set of images about a centre, one by one and without an emitter.
 * SetupAnimationScene fills ParticleSimulationData and turns processing on; OnFrame then moves
 * each mote, deletes those that have ended and may spawn one more. A mote's number is its key in
 * that map and also names its image, so both must be made and removed together. Places are kept as
 * fractions of the design area, which lets HandleResize lay out the same state again.
 */
#include "Scripts/Scene/AnimationScene/Particles/DustParticleAnimationScene.h"

#include "Engine/System/Console.h"
#include "Engine/System/Program.h"
#include "Scripts/Components/ImageComponent.h"
#include "Scripts/Manager/ComponentManager.h"
#include "Scripts/Manager/DeviceManager.h"
#include "Scripts/Math/Math.h"

#include <algorithm>
#include <cmath>

constexpr int AbsMaxNumberOfParticles = 500;

static std::string GetID(int ParticleID)
{
    return "Particle" + std::to_string(ParticleID);
}

static Vector2 GetRandXYInside(const Vector4QLM& Corners)
{
    Random& Chance = Program::Get().Chance;
    return {Chance.Real(Corners.X, Corners.Z), Chance.Real(Corners.Y, Corners.W)};
}

void DustParticleAnimationScene::OnEnterTree()
{
    BaseAnimationScene::OnEnterTree();
    // On mobile 1.65 replaces whatever multiplier was set before this call; it is not multiplied
    // with it.
    ParticleSizeMult = DeviceManagerRef()->bIsMobile ? 1.65 : ParticleSizeMult;
}

void DustParticleAnimationScene::SetupAnimationScene()
{
    for (int ParticleID = 0; ParticleID < NumParticles; ++ParticleID)
    {
        SpawnParticle(ParticleID, GetRandXYInsideSpawnArea());
    }
    SetProcessing(true);
}

void DustParticleAnimationScene::SpawnRuntimeParticle()
{
    int ParticleID = 0;
    // The lowest free number is taken, so gaps are filled: with 0, 1 and 3 in use the new mote is
    // 2. Numbers therefore reach the limit only when that many motes are alive.
    while (ParticleSimulationData.contains(ParticleID))
    {
        ++ParticleID;
    }
    SpawnParticle(ParticleID, GetRandXYInside(NewParticleSpawnRegion));
}

void DustParticleAnimationScene::SpawnParticle(int ParticleID, Vector2 Place)
{
    if (ParticleID >= AbsMaxNumberOfParticles)
    {
        Print("ERROR: Can't spawn any more particles!");
        return;
    }
    Random& Chance = Program::Get().Chance;
    const double Now = Program::Get().GetSeconds();
    const double MaxSpeed = GetWidthForVelocityCalculation() * StartingVelocityMax;
    const auto Vary = [&Chance](double Most, double LeastShare = 0.4) { return Chance.Real(LeastShare * Most, Most); };

    auto* Shown = ComponentManagerRef()->LoadImageWithCustomPosition(GetAssetPath() + ParticleTexture, this, GetID(ParticleID));
    Shown->SetComponentTint(ParticleTint);
    Shown->SetPositionOffset({0.5, 0.5});
    // Spawned refers to the map's own element, not to a copy. With the default values Size lies
    // between 0.0018 and 0.0042, which is 0.003 times 0.6 to 1.4. atan2 takes X first because
    // directions are counted from straight down.
    const Mote& Spawned = ParticleSimulationData[ParticleID] = {
        .Shown = Shown,
        .Place = Place,
        .Size = ParticleSize * ParticleSizeMult * Chance.Real(1.0 - SizeVariation, 1.0 + SizeVariation),
        .Alpha = std::clamp(Chance.Real(BaseAlpha - AlphaVariation, BaseAlpha + AlphaVariation), 0.0, 1.0),
        .Speed = StartingVelocity + Vary(MaxSpeed),
        .Direction = StartingDirectionVector == Vector2() ? Chance.Real(0.0, 2.0 * Pi)
                                                          : std::atan2(StartingDirectionVector.X, StartingDirectionVector.Y),
        .SpeedAmplitude = Vary(VelocityVariationAmplitude),
        .SpeedFrequency = Vary(VelocityVariationFrequency),
        .DirectionAmplitude = Vary(DirectionVariationAmplitude, 0.3),
        .DirectionFrequency = Vary(DirectionVariationFrequency),
        .Phase = Chance.Real(0.0, 2.0 * Pi),
        .SpawnTime = Now,
    };
    PlaceParticle(Spawned);
}

void DustParticleAnimationScene::DeleteParticle(int ParticleID)
{
    ParticleSimulationData.erase(ParticleID);
    RemoveComponentByName(GetID(ParticleID));
}

void DustParticleAnimationScene::OnFrame(double)
{
    // Deleting erases from the map and would invalidate the iterator of the loop below, so ended
    // motes are only noted there.
    std::vector<int> Ended;
    for (auto& [ParticleID, Moved] : ParticleSimulationData)
    {
        if (!ProcessParticle(Moved))
        {
            Ended.push_back(ParticleID);
        }
    }
    for (const int ParticleID : Ended)
    {
        DeleteParticle(ParticleID);
    }
    const double Now = Program::Get().GetSeconds();
    if (SpawnNewParticleTime > 0.0 && Now >= TimeWhichLastParticleWasSpawned + SpawnNewParticleTime)
    {
        // Counting from now means no catching up: with an interval of 2, a gap of 7 seconds brings
        // one mote, not three.
        TimeWhichLastParticleWasSpawned = Now;
        SpawnRuntimeParticle();
    }
}

bool DustParticleAnimationScene::ProcessParticle(Mote& Moved) const
{
    if (!Moved.Shown)
    {
        return false;
    }
    const double Now = Program::Get().GetSeconds();
    const Vector2 Start = GetXYForLeadingTop(Moved.Place);
    const double Speed = Moved.Speed + Moved.SpeedAmplitude * std::sin(Now * Moved.SpeedFrequency + Moved.Phase);
    const double Direction = Moved.Direction + Moved.DirectionAmplitude * std::sin(Now * Moved.DirectionFrequency + Moved.Phase);
    Vector2 Velocity = Vector2{std::sin(Direction), std::cos(Direction)} * Speed;
    if (bShouldUseAttractionPoints)
    {
        // The vector to the centre is multiplied by the distance squared, so the pull grows with
        // the cube: twice as far out it is eight times as strong.
        const double Distance = (CenterXY - Moved.Place).Length();
        Velocity += (GetXYForLeadingTop(CenterXY) - Start) * (Distance * Distance * ParticleAttractionForceToNewPoint);
    }
    // Sway and pull are written back, so the next frame starts from this result. A speed that the
    // sway made negative becomes a positive one in the opposite direction.
    Moved.Speed = Velocity.Length();
    Moved.Direction = std::atan2(Velocity.X, Velocity.Y);
    // Only the step is capped, not the stored speed: at speed 4 and a maximum of 2 the factor is
    // 0.5. At speed 0 the quotient is infinite and min makes it 1.
    const double Pace = GetWidthForVelocityCalculation() * std::min(1.0, MaxVelocity / Moved.Speed);
    Moved.Place = GetLeadingTopForXY(Start + Velocity * Pace);
    PlaceParticle(Moved);

    const double Radii = Layout::GetDistance(CenterXY, Moved.Place) / ExtendRadius;
    const double Nearness = std::clamp(Math::LinearInterp(Radii, ParticleStartFadeDistance, ParticleEndFadeDistance, 1.0, 0.0), 0.0, 1.0);
    const double Rest = ParticleLifespan > 0.0 ? 1.0 - (Now - Moved.SpawnTime) / ParticleLifespan : 1.0;
    // Rest falls from 1 to 0 over the lifespan. With 0.9 the fade begins at nine tenths of it, and
    // at 95 percent 0.05 / 0.1 leaves half the alpha.
    Moved.Shown->SetComponentAlpha(Moved.Alpha * Nearness * std::min(1.0, Rest / (1.0 - TimeUntilParticleStartsToFadeOut)));
    return Rest > 0.0 && Layout::GetDistance({0.5, 0.5}, Moved.Place) < DespawnIfDistanceFromCenterGreaterThan;
}

void DustParticleAnimationScene::PlaceParticle(const Mote& Placed) const
{
    if (Placed.Shown)
    {
        const double Width = GetAbsWidthForRelWidth(Placed.Size);
        Placed.Shown->SetSizeOfRect({Width, Width});
        Placed.Shown->SetPosition(GetXYForLeadingTop(Placed.Place));
    }
}

void DustParticleAnimationScene::HandleResize()
{
    BaseAnimationScene::HandleResize();
    for (const auto& [ParticleID, Placed] : ParticleSimulationData)
    {
        PlaceParticle(Placed);
    }
}

Vector2 DustParticleAnimationScene::GetRandXYInsideSpawnArea() const
{
    if (WhichShapeForSpawnedParticles == 1)
    {
        return GetRandXYInside(RectSpawnBoundingBox);
    }
    Random& Chance = Program::Get().Chance;
    const double Angle = Chance.Real(0.0, 2.0 * Pi);
    // The square root spreads motes evenly over the disc; without it they would crowd at the
    // centre. A draw of 0.25 lands halfway out, so a quarter of them lie within half the radius.
    const double Distance = 1.25 * ExtendRadius * std::sqrt(Chance.Real());
    return CenterXY + Layout::GetSquare(Distance) * Vector2{std::cos(Angle), std::sin(Angle)};
}

double DustParticleAnimationScene::GetWidthForVelocityCalculation() const
{
    return GetAbsWidthForRelWidth(1.0) * 0.0001 * GloballyScaleDistance;
}
