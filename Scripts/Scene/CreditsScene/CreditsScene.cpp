/*
 * Moves the credits up from below the window and returns to the home screen, either when the
 * movement ends or when the player taps the background. Both ways lead through GoHomeAfter, whose
 * flag lets only the first of them count.
 */
#include "Scripts/Scene/CreditsScene/CreditsScene.h"

#include "Scripts/Game.h"
#include "Scripts/Manager/AnimationManager.h"
#include "Scripts/Manager/ComponentManager.h"
#include "Scripts/Manager/EffectManager.h"
#include "Scripts/Manager/InventoryManager.h"

void CreditsScene::OnEnterTree()
{
    BaseContainerScene::OnEnterTree();
    ComponentManager& Factory = *ComponentManagerRef();
    const Vector4QLM BelowTheWindow{0.0, 1.0, 0.999, 0.13};
    auto* Credits = Factory.LoadImageFromConstraints("Assets/Misc/credits.png", BelowTheWindow, this, "Credits");
    if (Credits->IsTextureMissing())
    {
        // The texts are part of the picture, and its card would say none of them.
        Credits->BaseImage->SetVisible(false);
        const std::string Font = InventoryManagerRef()->GetFontForCurrentLanguage();
        auto* Text = Factory.LoadTextFromConstraints(BelowTheWindow, this, "CreditsText", 40, Font, true);
        Text->SetText("CREDITS_TEXT");
        Text->SetLineSpacing(500); // a line or two at a time
        // Tethered to the hidden picture, which is still the node that moves, so the text travels
        // with it.
        Credits->AddTetheredComponent(Text);
    }
    AnimationManagerRef()->MoveNodeToLeadingTop(this, Credits, {0.0, -6.6}, 52.0);

    auto* BackgroundButton = Factory.LoadTapRectButtonFromConstraints(
        {0.0, 1.0, 0.0, 1.0}, this, [this](const std::string&) { TapOnBackground(); }, "backbutton");
    // Locked for two seconds, so that a tap left over from the screen before doesn't end the
    // credits at once.
    BackgroundButton->LockInteraction();
    After(2.0, [BackgroundButton] { BackgroundButton->UnlockInteraction(); });
}

void CreditsScene::TapOnBackground()
{
    if (!bGoingHome)
    {
        EffectManagerRef()->AlphaFadeComponent(this, GetComponentByName("Credits"), 0.0, 1.0);
        GoHomeAfter(1.5);
    }
}

void CreditsScene::OnTweenComplete(Node* Obj, const std::string& Key)
{
    BaseContainerScene::OnTweenComplete(Obj, Key);
    // After a tap, the end of the movement is ignored, and the fade can finish undisturbed.
    if (Key == ":position" && !bGoingHome)
    {
        GetComponentByName("Credits")->SetComponentAlpha(0.0);
        GoHomeAfter(0.25);
    }
}

void CreditsScene::GoHomeAfter(double Seconds)
{
    // Set at once and not when the timer runs out, since further taps may come during the wait.
    bGoingHome = true;
    After(Seconds, [] { ShowScreen(TopLevelScreen::Home); });
}
