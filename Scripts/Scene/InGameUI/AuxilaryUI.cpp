/*
 * Takes pictures off this layer by fading them: the name leaves Components at once, the component
 * itself is freed a little later.
 */
#include "Scripts/Scene/InGameUI/AuxilaryUI.h"

#include "Engine/System/Console.h"
#include "Scripts/Manager/EffectManager.h"
#include "Scripts/Manager/InGame/SceneManager.h"

void AuxilaryUI::FadeOutComponent(const std::string& ComponentName, double FadeMult)
{
    BaseComponent* Faded = GetComponentByName(ComponentName);
    if (!Faded)
    {
        Print("WARNING: ", ComponentName, " not in Components in ", GetName());
        return;
    }
    // The next scene may show a picture of the same name at once.
    Components.erase(ComponentName);
    const double Seconds = SceneManager::TransitionTime * FadeMult;
    // With a factor of 1 the fade lasts 90% of TransitionTime and the component goes at 95%, after
    // its fade.
    EffectManagerRef()->AlphaFadeImage(this, Faded, 0.0, 0.9 * Seconds);
    Faded->After(0.95 * Seconds, [Faded] { Faded->Free(); });
}

void AuxilaryUI::FadeOutAllComponents(double FadeMult)
{
    // Runs over a copy, because each call erases an entry from Components.
    for (const auto& [ID, Component] : std::map(Components))
    {
        FadeOutComponent(ID, FadeMult);
    }
}
