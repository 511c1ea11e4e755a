#pragma once

#include "Scripts/Manager/SpawnableManager.h"

#include <functional>
#include <string>
#include <vector>

class DustParticleAnimationScene;
class LazyLoadedImageAnimationScene;
class Particle2DScene;

// Moves, turns and scales components together with those tethered to them, and gives screens their effects. Every movement reports its
// end to the screen it was started for. While anything moves, a change of the window's size waits, so that nothing is placed again in
// the middle of its way.
class AnimationManager : public SpawnableManager
{
public:
    AnimationManager() { SetName("AnimationManager"); }

    // Whether movements run for which a resize has to wait.
    bool IsAnimating() const;

    // The component travels to a point and takes no input until it is there. Tethered components go the same way beside it.
    void MoveNodeToXY(Base2D* Screen, BaseComponent* NodeToMove, Vector2 NewPosition, double TransitionTime, bool bShouldMoveParent = true,
                      bool bShouldMoveTethered = true, Curve InterpType = Curve::Linear, Ease EasingType = Ease::InOut);
    void MoveNodeToLeadingTop(Base2D* Screen, BaseComponent* NodeToMove, Vector2 LeadingTop, double TransitionTime,
                              bool bShouldMoveParent = true, bool bShouldMoveTethered = true, Curve InterpType = Curve::Linear,
                              Ease EasingType = Ease::InOut);

    // Tethered components turn and scale to the same values. A turn goes straight from the present angle to the new one: from 350
    // degrees to 10 it runs back through 340.
    void RotateNode(Base2D* Screen, BaseComponent* NodeToRotate, double NewRotation, double TransitionTime, bool bShouldRotateParent = true,
                    bool bShouldRotateTethered = true, Curve InterpType = Curve::Linear, Ease EasingType = Ease::InOut);
    void RotateNodeByDeltaRotation(Base2D* Screen, BaseComponent* NodeToRotate, double DeltaRotation, double TransitionTime,
                                   bool bShouldRotateParent = true, bool bShouldRotateTethered = true, Curve InterpType = Curve::Linear,
                                   Ease EasingType = Ease::InOut);
    void ScaleNode(Base2D* Screen, BaseComponent* NodeToScale, Vector2 NewScale, double TransitionTime, bool bShouldScaleParent = true,
                   bool bShouldScaleTethered = true, Curve InterpType = Curve::Linear, Ease EasingType = Ease::InOut);

    // The same, taking longer the further it is: the way maps from the range given last onto that of the times, and the additional time
    // is added. They return the time taken. Distances are fractions of the design area's width, and only they are kept in their range.
    double MoveNodeToXYUsingLinearInterp(Base2D* Screen, BaseComponent* NodeToMove, Vector2 NewPosition, double TransitionTimeMin,
                                         double TransitionTimeMax, double AdditionalTransitionTime, double RelDistanceMin,
                                         double RelDistanceMax, bool bShouldMoveParent = true, bool bShouldMoveTethered = true,
                                         Curve InterpType = Curve::Linear, Ease EasingType = Ease::InOut);
    double MoveNodeToLeadingTopUsingLinearInterp(Base2D* Screen, BaseComponent* NodeToMove, Vector2 LeadingTop, double TransitionTimeMin,
                                                 double TransitionTimeMax, double AdditionalTransitionTime, double RelDistanceMin,
                                                 double RelDistanceMax, bool bShouldMoveParent = true, bool bShouldMoveTethered = true,
                                                 Curve InterpType = Curve::Linear);
    double RotateNodeUsingLinearInterp(Base2D* Screen, BaseComponent* NodeToRotate, double NewRotation, double TransitionTimeMin,
                                       double TransitionTimeMax, double AdditionalTransitionTime, double FirstRot, double SecondRot,
                                       bool bShouldRotateParent = true, bool bShouldRotateTethered = true, Curve InterpType = Curve::Linear,
                                       Ease EasingType = Ease::InOut);
    double ScaleNodeUsingLinearInterp(Base2D* Screen, BaseComponent* NodeToScale, Vector2 NewScale, double TransitionTimeMin,
                                      double TransitionTimeMax, double AdditionalTransitionTime, double FirstScale, double SecondScale,
                                      bool bShouldScaleParent = true, bool bShouldScaleTethered = true, Curve InterpType = Curve::Linear,
                                      Ease EasingType = Ease::InOut);

    // Moves a node alone: it holds back no resize, reports nothing and keeps its stored place.
    void MoveImageToXY(Node* ImageToMove, Vector2 NewPosition, double TransitionTime, Curve InterpType = Curve::Linear,
                       Ease EasingType = Ease::InOut);

    // Effects. Each is framed like its screen and found under its name in the screen's Animations. PlaceID is a layer of a game scene.

    Particle2DScene* LoadCPUParticle2DScene(const std::string& AnimationName, BaseContainerScene* Screen,
                                            const std::string& PlaceID = "main");
    Particle2DScene* LoadGPUParticle2DScene(const std::string& AnimationName, BaseContainerScene* Screen,
                                            const std::string& PlaceID = "main");
    DustParticleAnimationScene* LoadDustParticleAnimationScene(const std::string& AnimationName, BaseContainerScene* Screen,
                                                               const std::string& PlaceID = "main");
    BaseAnimationScene* LoadBaseAnimationScene(const std::string& AnimationName, BaseContainerScene* Screen,
                                               const std::string& PlaceID = "main");
    LazyLoadedImageAnimationScene* LoadLazyLoadedImageAnimationScene(const std::string& AnimationName, BaseContainerScene* Screen,
                                                                     const Vector4QLM& Constraints, const std::string& ImagePrefix,
                                                                     int MinImage, int MaxImage, double AlphaFadeTime = 0.25,
                                                                     const std::string& PlaceID = "main");

protected:
    void OnFrame(double Delta) override;

private:
    template <class Kind>
    Kind* Load(const std::string& AnimationName, BaseContainerScene* Screen, const std::string& PlaceID);

    struct Movement
    {
        Ref<BaseComponent> Moved;
        bool bLocksInput;

        bool operator==(const Movement&) const = default;
    };

    // Step receives how far the movement has come, from 0 to 1.
    void Start(Base2D* Screen, const Movement& Started, const std::string& Key, double Seconds, Curve Course, Ease Easing,
               std::function<void(double)> Step);

    std::vector<Movement> Running;
};
