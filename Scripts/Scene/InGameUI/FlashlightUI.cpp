/*
 * Darkens the view by a random amount, again and again, with a single rect whose alpha is faded.
 * Starting runs FlickerLight, which schedules itself anew at each step until stopping cancels the
 * pending call. NextFlicker holds the id of that call and is also the only record of whether the
 * light flickers.
 */
#include "Scripts/Scene/InGameUI/FlashlightUI.h"

#include "Engine/System/Program.h"
#include "Scripts/Manager/ComponentManager.h"
#include "Scripts/Manager/EffectManager.h"

void FlashlightUI::OnEnterTree()
{
    BaseInGameUIScene::OnEnterTree();
    Darkness = ComponentManagerRef()->LoadUIColoredRectFromConstraints({0.0, 1.0, 0.0, 1.0}, this, "MultRect");
    Darkness->SetComponentAlpha(0.0);
}

void FlashlightUI::StartFlickeringFlashlight()
{
    if (NextFlicker == 0)
    {
        // The 0.25 s fade back to full light may still be running when the flicker is started
        // again soon after a stop, and it would pull against the first step.
        EffectManagerRef()->StopFades(*Darkness);
        FlickerLight();
    }
}

void FlashlightUI::FlickerLight()
{
    Random& Chance = Program::Get().Chance;
    const double Seconds = Chance.Real(0.15, 0.25);
    // The fade takes nine tenths of the step, so it has ended before the next one begins: a step
    // of 0.2 s fades for 0.18 s and rests for 0.02 s.
    EffectManagerRef()->AlphaFadeImage(this, Darkness, Chance.Real(0.005, 0.118125), 0.9 * Seconds);
    // The id must be stored anew at each step, or stopping would cancel a call that has already
    // run and the flicker would go on.
    NextFlicker = After(Seconds, [this] { FlickerLight(); });
}

void FlashlightUI::StopFlickeringFlashlight()
{
    if (NextFlicker != 0)
    {
        // The exchange hands the old id to Cancel and leaves 0 behind, which marks the light as
        // steady and lets a later start through.
        Cancel(std::exchange(NextFlicker, 0));
        EffectManagerRef()->AlphaFadeImage(this, Darkness, 0.0, 0.25);
    }
}
