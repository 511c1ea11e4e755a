#include "Scripts/Manager/EffectManager.h"

#include "Engine/System/Console.h"
#include "Engine/System/Program.h"
#include "Scripts/Scene/BaseContainerScene.h"

#include <algorithm>
#include <cmath>

void EffectManager::Start(Base2D* Screen, Node* Faded, double Seconds, Curve Course, Ease Easing, std::function<void(double)> Step)
{
    std::erase_if(Running, [](const Fade& Each) { return !Each.Faded; });
    const auto Started = Running.insert(Running.end(), {Faded, 0});
    const auto End = [this, Started, Faded, Screen = Ref(Screen)] {
        Running.erase(Started);
        if (Screen)
        {
            Screen->OnTweenComplete(Faded, ":modulate");
        }
    };
    Started->Id = Faded->Animate(Seconds, std::move(Step), End, Course, Easing);
}

void EffectManager::AlphaFadeImage(Base2D* Screen, Node* ImageNode, double NewAlpha, double TransitionTime, Curve InterpType,
                                   Ease EasingType)
{
    if (!Screen || !ImageNode)
    {
        Print("ERROR: ", Screen ? "ImageNode" : "Base2DSceneRef", " == null on AlphaFadeImage");
        return;
    }
    Start(Screen, ImageNode, TransitionTime, InterpType, EasingType, [ImageNode, From = ImageNode->GetAlpha(), NewAlpha](double Share) {
        ImageNode->SetAlpha(static_cast<float>(From + (NewAlpha - From) * Share));
    });
}

void EffectManager::AlphaFadeComponent(Base2D* Screen, BaseComponent* ComponentNode, double NewAlpha, double TransitionTime,
                                       bool bShouldFadeTetheredComponents)
{
    if (!ComponentNode)
    {
        Print("ERROR: ComponentNode is nulll!");
        return;
    }
    if (bShouldFadeTetheredComponents)
    {
        for (const auto& Follower : ComponentNode->TetheredComponents)
        {
            if (Follower)
            {
                AlphaFadeImage(Screen, Follower.Get(), NewAlpha, TransitionTime);
            }
        }
    }
    AlphaFadeImage(Screen, ComponentNode, NewAlpha, TransitionTime);
}

void EffectManager::AnimateColorImage(Base2D* Screen, Node* ImageNode, Colour NewColor, double TransitionTime, Curve InterpType,
                                      Ease EasingType)
{
    if (!Screen || !ImageNode)
    {
        Print("ERROR: ", Screen ? "ImageNode" : "Base2DSceneRef", " == null on AnimateColorImage");
        return;
    }
    Start(Screen, ImageNode, TransitionTime, InterpType, EasingType, [ImageNode, From = ImageNode->GetColour(), NewColor](double Share) {
        ImageNode->SetColour(From * static_cast<float>(1.0 - Share) + NewColor * static_cast<float>(Share));
    });
}

void EffectManager::StopFades(Node& Faded)
{
    std::erase_if(Running, [&Faded](const Fade& Each) {
        const bool bStops = Each.Faded == &Faded;
        if (bStops)
        {
            Faded.Cancel(Each.Id);
        }
        return bStops;
    });
}

void EffectManager::StartFlickeringImage(BaseContainerScene* Screen, Node* ImageNode, double MinAlpha, double MaxAlpha, double MinDelay,
                                         double MaxDelay, double TransitionTime)
{
    if (!Screen || !ImageNode || Screen->bPrepSceneForDeletion)
    {
        return;
    }
    Random& Chance = Program::Get().Chance;
    const double Delay = Chance.Real(MinDelay, MaxDelay);
    AlphaFadeImage(Screen, ImageNode, Chance.Real(MinAlpha, MaxAlpha), TransitionTime < 0.0 ? Delay / 2.0 : TransitionTime);
    ImageNode->After(Delay, [=, this, Leaving = Ref(Screen)] {
        StartFlickeringImage(Leaving.Get(), ImageNode, MinAlpha, MaxAlpha, MinDelay, MaxDelay, TransitionTime);
    });
}

std::array<double, 4> EffectManager::GetAlphasForRotatedAngle(double PassedRotation)
{
    std::array<double, 4> Alphas;
    for (int Side = 0; Side < 4; ++Side)
    {
        Alphas[Side] = std::max(0.0, std::cos(PassedRotation - Side * Pi / 2.0));
    }
    return Alphas;
}
