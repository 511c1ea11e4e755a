#pragma once

#include "Scripts/Manager/BaseManager.h"

#include <array>
#include <functional>
#include <list>

class Base2D;
class BaseComponent;
class BaseContainerScene;

// Fades and tints whatever is on a screen, and lets lamps and flames flicker. Every fade reports its end to the screen that asked for it,
// with the faded node and the key ":modulate".
class EffectManager : public BaseManager
{
public:
    EffectManager() { SetName("EffectManager"); }

    void AlphaFadeImage(Base2D* Screen, Node* ImageNode, double NewAlpha, double TransitionTime, Curve InterpType = Curve::Linear,
                        Ease EasingType = Ease::InOut);

    // With the components that are tethered to it, but not those that are tethered to them.
    void AlphaFadeComponent(Base2D* Screen, BaseComponent* ComponentNode, double NewAlpha, double TransitionTime,
                            bool bShouldFadeTetheredComponents = true);

    void AnimateColorImage(Base2D* Screen, Node* ImageNode, Colour NewColor, double TransitionTime, Curve InterpType = Curve::Linear,
                           Ease EasingType = Ease::InOut);

    // The node's fades end where they are and report nothing.
    void StopFades(Node& Faded);

    // Again and again, after a random delay, the node fades to a random alpha, until its screen leaves. A negative transition time takes
    // half of each delay.
    void StartFlickeringImage(BaseContainerScene* Screen, Node* ImageNode, double MinAlpha, double MaxAlpha, double MinDelay,
                              double MaxDelay, double TransitionTime);

    // Failing electric light.
    void StartFlickerImageWithDefaultParams(BaseContainerScene* Screen, Node* ImageNode)
    {
        StartFlickeringImage(Screen, ImageNode, 0.0, 1.0, 0.05, 0.1, 0.045);
    }

    // A turning part is drawn four times, lit as it stands at 0, 90, 180 and 270 degrees. These are the alphas that mix the four pictures
    // while it stands at an angle in radians.
    static std::array<double, 4> GetAlphasForRotatedAngle(double PassedRotation);

private:
    struct Fade
    {
        Ref<Node> Faded;
        CallId Id;
    };

    // Step receives how far the fade has come, from 0 to 1.
    void Start(Base2D* Screen, Node* Faded, double Seconds, Curve Course, Ease Easing, std::function<void(double)> Step);

    std::list<Fade> Running;
};
