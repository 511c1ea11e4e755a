/*
 * Tweens the position, rotation and scale of components and loads effects onto screens. The
 * component operations settle a target, collect who takes part and call Start once per
 * participant. Start lists the movement in Running, switches on frame processing and gives Animate
 * a step, which interpolates from the starting value, and an end handler, which removes the entry
 * again. Running is the shared state: while it holds a living component, OnFrame keeps the frame
 * rate up and a pending viewport resize waits. The timed variants derive a duration first and then
 * take the same path.
 */
#include "Scripts/Manager/AnimationManager.h"

#include "Scripts/Manager/DeviceManager.h"
#include "Scripts/Manager/ScreenManager.h"
#include "Scripts/Math/Math.h"
#include "Scripts/Scene/AnimationScene/ImageBased/LazyLoadedImageAnimationScene.h"
#include "Scripts/Scene/AnimationScene/Particles/DustParticleAnimationScene.h"
#include "Scripts/Scene/AnimationScene/Particles/Particle2DScene.h"

#include <algorithm>

// An entry whose component is gone has an empty Moved and no longer counts, so a component removed
// in mid-movement cannot hold back a resize for good.
bool AnimationManager::IsAnimating() const
{
    return std::ranges::any_of(Running, [](const Movement& Each) { return bool(Each.Moved); });
}

static void ResizeIfNeeded()
{
    if (ScreenManagerRef()->bNeedToResizeScreen)
    {
        ScreenManagerRef()->ResizeViewport();
    }
}

void AnimationManager::OnFrame(double)
{
    if (IsAnimating())
    {
        // In every frame anew: whoever lets go of something meanwhile asks for fewer.
        DeviceManagerRef()->SetMaxTargetFPS();
        return;
    }
    // IsAnimating has just returned false, so only entries with an empty Moved can be left and
    // nothing that still moves is dropped. Processing then rests until the next Start.
    Running.clear();
    SetProcessing(false);
    DeviceManagerRef()->SetMinTargetFPS();
    ResizeIfNeeded();
}

void AnimationManager::Start(Base2D* Screen, const Movement& Started, const std::string& Key, double Seconds, Curve Course, Ease Easing,
                             std::function<void(double)> Step)
{
    // Listed before Animate is called, so that End finds the entry whenever it runs.
    Running.push_back(Started);
    SetProcessing(true);
    // Or-ed in, so that a movement without a lock leaves an existing one alone: a travelling
    // component that is also rotated still takes no input.
    Started.Moved->bDisableInteraction |= Started.bLocksInput;
    // The callers build Started and Key as temporaries, so End keeps copies. The screen is held as
    // a Ref because it may be gone by then; the manager itself is captured as a plain pointer and
    // has to outlive its movements.
    const auto End = [this, Screen = Ref(Screen), Started, Key] {
        // Takes out one entry, not all equal ones. A rotation and a scale of one component are
        // both {component, false}: when the first ends, an entry remains to stand for the other.
        Running.erase(std::ranges::find(Running, Started));
        if (Key == ":position")
        {
            Started.Moved->UpdatePositionOfComponent();
        }
        // Before the screen hears of the end: it may start the next movement.
        if (!IsAnimating())
        {
            ResizeIfNeeded();
        }
        if (Screen && Started.Moved)
        {
            Screen->OnTweenComplete(Started.Moved.Get(), Key);
        }
        // Another movement may carry it by now.
        if (Started.bLocksInput && Started.Moved)
        {
            // After the erase the count covers only other locking movements of this component. Of
            // two overlapping moves, the first to end counts 1 and input stays off; the second
            // counts 0 and turns it on.
            Started.Moved->bDisableInteraction = std::ranges::count(Running, Started) > 0;
        }
    };
    Started.Moved->Animate(Seconds, std::move(Step), End, Course, Easing);
}

// The leader comes last, so its movement starts after those of its tethered components. With both
// flags false the list is empty: nothing starts and the screen hears of no end, though the timed
// variants still return a time.
static std::vector<BaseComponent*> Collect(BaseComponent* Leader, bool bTakeLeader, bool bTakeTethered)
{
    std::vector<BaseComponent*> Found = bTakeTethered ? Leader->GetAllTethered() : std::vector<BaseComponent*>();
    if (bTakeLeader)
    {
        Found.push_back(Leader);
    }
    return Found;
}

void AnimationManager::MoveNodeToXY(Base2D* Screen, BaseComponent* NodeToMove, Vector2 NewPosition, double TransitionTime,
                                    bool bShouldMoveParent, bool bShouldMoveTethered, Curve InterpType, Ease EasingType)
{
    // Measured once, from the leader, even when the leader itself stays behind. From (100, 50) to
    // (300, 50) the way is (200, 0), so a tethered component at (120, 80) ends at (320, 80).
    const Vector2 Way = NewPosition - NodeToMove->GetPosition();
    for (BaseComponent* Each : Collect(NodeToMove, bShouldMoveParent, bShouldMoveTethered))
    {
        // Only the leader locks input. From is read while the lambda is built, so each step is
        // worked out from a fixed start and rounding errors do not add up.
        Start(Screen, {Each, Each == NodeToMove}, ":position", TransitionTime, InterpType, EasingType,
              [Each, From = Each->GetPosition(), Way](double Share) { Each->SetPosition(From + Way * Share); });
    }
}

void AnimationManager::RotateNode(Base2D* Screen, BaseComponent* NodeToRotate, double NewRotation, double TransitionTime,
                                  bool bShouldRotateParent, bool bShouldRotateTethered, Curve InterpType, Ease EasingType)
{
    for (BaseComponent* Each : Collect(NodeToRotate, bShouldRotateParent, bShouldRotateTethered))
    {
        Each->ComponentRotation = NewRotation;
        Start(Screen, {Each, false}, ":rotation", TransitionTime, InterpType, EasingType,
              [Each, From = Each->GetRotation(), NewRotation](double Share) { Each->SetRotation(From + (NewRotation - From) * Share); });
    }
}

void AnimationManager::ScaleNode(Base2D* Screen, BaseComponent* NodeToScale, Vector2 NewScale, double TransitionTime,
                                 bool bShouldScaleParent, bool bShouldScaleTethered, Curve InterpType, Ease EasingType)
{
    for (BaseComponent* Each : Collect(NodeToScale, bShouldScaleParent, bShouldScaleTethered))
    {
        Each->ComponentScale = NewScale;
        Start(Screen, {Each, false}, ":scale", TransitionTime, InterpType, EasingType,
              [Each, From = Each->GetScale(), NewScale](double Share) { Each->SetScale(From + (NewScale - From) * Share); });
    }
}

void AnimationManager::RotateNodeByDeltaRotation(Base2D* Screen, BaseComponent* NodeToRotate, double DeltaRotation, double TransitionTime,
                                                 bool bShouldRotateParent, bool bShouldRotateTethered, Curve InterpType, Ease EasingType)
{
    // Adds to the stored target, not to the angle now shown: two calls with 30 from rest at 0 aim
    // at 30 and then at 60, even if the first turn is still running. Tethered components get the
    // leader's resulting angle, not their own plus the delta.
    RotateNode(Screen, NodeToRotate, NodeToRotate->ComponentRotation + DeltaRotation, TransitionTime, bShouldRotateParent,
               bShouldRotateTethered, InterpType, EasingType);
}

// The kind of placement decides who turns the fractions into a point. Screen is dereferenced for
// components off the interface, so it must not be null there, although the end handler copes with
// a null one.
static Vector2 GetTarget(const Base2D* Screen, const BaseComponent* NodeToMove, Vector2 LeadingTop)
{
    return NodeToMove->Place.Way == Placement::Kind::Interface ? ScreenManagerRef()->GetUIXYForLeadingTop(LeadingTop)
                                                               : Screen->GetXYForLeadingTop(LeadingTop);
}

void AnimationManager::MoveNodeToLeadingTop(Base2D* Screen, BaseComponent* NodeToMove, Vector2 LeadingTop, double TransitionTime,
                                            bool bShouldMoveParent, bool bShouldMoveTethered, Curve InterpType, Ease EasingType)
{
    MoveNodeToXY(Screen, NodeToMove, GetTarget(Screen, NodeToMove, LeadingTop), TransitionTime, bShouldMoveParent, bShouldMoveTethered,
                 InterpType, EasingType);
}

double AnimationManager::MoveNodeToXYUsingLinearInterp(Base2D* Screen, BaseComponent* NodeToMove, Vector2 NewPosition,
                                                       double TransitionTimeMin, double TransitionTimeMax, double AdditionalTransitionTime,
                                                       double RelDistanceMin, double RelDistanceMax, bool bShouldMoveParent,
                                                       bool bShouldMoveTethered, Curve InterpType, Ease EasingType)
{
    const double Pixels = (NewPosition - NodeToMove->GetPosition()).Length();
    // If the full relative width is 1000 pixels, a way of 300 gives 0.3. With distances from 0.1
    // to 0.5 and times from 0.2 to 0.6 that is halfway, so 0.4 plus the additional time. The clamp
    // requires that RelDistanceMin is not above RelDistanceMax.
    const double Distance = std::clamp(Pixels / ScreenManagerRef()->GetAbsWidthForRelWidth(1.0), RelDistanceMin, RelDistanceMax);
    const double Time =
        Math::LinearInterp(Distance, RelDistanceMin, RelDistanceMax, TransitionTimeMin, TransitionTimeMax) + AdditionalTransitionTime;
    MoveNodeToXY(Screen, NodeToMove, NewPosition, Time, bShouldMoveParent, bShouldMoveTethered, InterpType, EasingType);
    return Time;
}

double AnimationManager::MoveNodeToLeadingTopUsingLinearInterp(Base2D* Screen, BaseComponent* NodeToMove, Vector2 LeadingTop,
                                                               double TransitionTimeMin, double TransitionTimeMax,
                                                               double AdditionalTransitionTime, double RelDistanceMin,
                                                               double RelDistanceMax, bool bShouldMoveParent, bool bShouldMoveTethered,
                                                               Curve InterpType)
{
    return MoveNodeToXYUsingLinearInterp(Screen, NodeToMove, GetTarget(Screen, NodeToMove, LeadingTop), TransitionTimeMin,
                                         TransitionTimeMax, AdditionalTransitionTime, RelDistanceMin, RelDistanceMax, bShouldMoveParent,
                                         bShouldMoveTethered, InterpType);
}

double AnimationManager::RotateNodeUsingLinearInterp(Base2D* Screen, BaseComponent* NodeToRotate, double NewRotation,
                                                     double TransitionTimeMin, double TransitionTimeMax, double AdditionalTransitionTime,
                                                     double FirstRot, double SecondRot, bool bShouldRotateParent,
                                                     bool bShouldRotateTethered, Curve InterpType, Ease EasingType)
{
    // The sign is dropped, so both directions take equally long. With 0 to 90 mapped to times from
    // 0.2 to 0.5, a turn of 45 takes 0.35 before the additional time.
    const double Turn = std::abs(Math::GetShortestAngle(NodeToRotate->GetRotation(), NewRotation));
    const double Time = Math::LinearInterp(Turn, FirstRot, SecondRot, TransitionTimeMin, TransitionTimeMax) + AdditionalTransitionTime;
    RotateNode(Screen, NodeToRotate, NewRotation, Time, bShouldRotateParent, bShouldRotateTethered, InterpType, EasingType);
    return Time;
}

double AnimationManager::ScaleNodeUsingLinearInterp(Base2D* Screen, BaseComponent* NodeToScale, Vector2 NewScale, double TransitionTimeMin,
                                                    double TransitionTimeMax, double AdditionalTransitionTime, double FirstScale,
                                                    double SecondScale, bool bShouldScaleParent, bool bShouldScaleTethered,
                                                    Curve InterpType, Ease EasingType)
{
    // Only the present horizontal scale sets the time; NewScale has no part in it. With scales
    // from 1.0 to 0.5 mapped to times from 0.2 to 0.6, a component now at 0.75 takes 0.4.
    const double Time = Math::LinearInterp(NodeToScale->GetScale().X, FirstScale, SecondScale, TransitionTimeMin, TransitionTimeMax) +
                        AdditionalTransitionTime;
    ScaleNode(Screen, NodeToScale, NewScale, Time, bShouldScaleParent, bShouldScaleTethered, InterpType, EasingType);
    return Time;
}

void AnimationManager::MoveImageToXY(Node* ImageToMove, Vector2 NewPosition, double TransitionTime, Curve InterpType, Ease EasingType)
{
    const auto Step = [ImageToMove, From = ImageToMove->GetPosition(), NewPosition](double Share) {
        ImageToMove->SetPosition(From + (NewPosition - From) * Share);
    };
    // Bypasses Start, so OnFrame does not raise the frame rate on its account either.
    ImageToMove->Animate(TransitionTime, Step, {}, InterpType, EasingType);
}

// One name serves both the constructor and the registration, so the two agree. Ownership leaves
// with the unique_ptr, and the caller gets a plain pointer.
template <class Kind>
Kind* AnimationManager::Load(const std::string& AnimationName, BaseContainerScene* Screen, const std::string& PlaceID)
{
    return AddObjectToNodeRef(std::make_unique<Kind>(Screen, AnimationName), Screen, AnimationName, PlaceID);
}

Particle2DScene* AnimationManager::LoadCPUParticle2DScene(const std::string& AnimationName, BaseContainerScene* Screen,
                                                          const std::string& PlaceID)
{
    return Load<Particle2DScene>(AnimationName, Screen, PlaceID);
}

Particle2DScene* AnimationManager::LoadGPUParticle2DScene(const std::string& AnimationName, BaseContainerScene* Screen,
                                                          const std::string& PlaceID)
{
    return Load<GPUParticle2DScene>(AnimationName, Screen, PlaceID);
}

DustParticleAnimationScene* AnimationManager::LoadDustParticleAnimationScene(const std::string& AnimationName, BaseContainerScene* Screen,
                                                                             const std::string& PlaceID)
{
    return Load<DustParticleAnimationScene>(AnimationName, Screen, PlaceID);
}

BaseAnimationScene* AnimationManager::LoadBaseAnimationScene(const std::string& AnimationName, BaseContainerScene* Screen,
                                                             const std::string& PlaceID)
{
    return Load<BaseAnimationScene>(AnimationName, Screen, PlaceID);
}

LazyLoadedImageAnimationScene*
AnimationManager::LoadLazyLoadedImageAnimationScene(const std::string& AnimationName, BaseContainerScene* Screen,
                                                    const Vector4QLM& Constraints, const std::string& ImagePrefix, int MinImage,
                                                    int MaxImage, double AlphaFadeTime, const std::string& PlaceID)
{
    // The sequence is already on its screen when its settings arrive, so its constructor cannot
    // rely on them.
    auto* Sequence = Load<LazyLoadedImageAnimationScene>(AnimationName, Screen, PlaceID);
    Sequence->ImageConstraints = Constraints;
    Sequence->ImagePrefix = ImagePrefix;
    Sequence->CurrImage = MinImage;
    Sequence->MaxImage = MaxImage;
    Sequence->AlphaFadeTime = AlphaFadeTime;
    return Sequence;
}
