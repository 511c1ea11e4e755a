#include "Scripts/Scene/AnimationScene/SkeletonScene.h"

#include "Engine/System/Program.h"
#include "Scripts/Components/BaseComponent.h"

// A turn that moves no point of the picture by more pixels than this can't be seen, and isn't worth drawing a frame for.
constexpr double SmallestMove = 0.2;

SkeletonScene::SkeletonScene(BaseComponent& PassedPicture) : StartingOffset(Program::Get().Chance.Real(0.0, 100.0)), Swaying(PassedPicture)
{}

void SkeletonScene::OnFrame(double)
{
    const double Time = Program::Get().GetSeconds();
    const double Wind = std::sin(Time / RotationPeriod + StartingOffset);
    const double Swell = 0.75 + 0.25 * std::sin(Time / 2.5 + StartingOffset);
    const double Angle = Wind * Swell * RotationMult;
    if (RootBone)
    {
        Bend(*RootBone, Angle * BoneHierarchalRigidity);
    }
    else if (std::abs(ToRadians(Angle - Swaying.GetRotation())) * Swaying.GetComponentSize().Length() > SmallestMove)
    {
        Swaying.SetRotation(Angle);
    }
}

void SkeletonScene::Bend(Node& Bone, double Angle) const
{
    if (!Bone.GetChildren().empty())
    {
        Bone.SetRotation(Angle);
    }
    for (const auto& Outer : Bone.GetChildren())
    {
        Bend(*Outer, Angle * BoneHierarchalRigidity);
    }
}
