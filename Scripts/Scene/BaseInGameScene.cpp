/*
 * Gives in-game scenes short calls for progress, items, remarks and lasting effects, and passes
 * each on to the manager or interface node that does the work. No state is kept here, so a change
 * made through one scene is there for the next. Item and label calls reach their nodes through the
 * in-game UI manager without a check, so that interface must exist before they are used.
 */
#include "Scripts/Scene/BaseInGameScene.h"

#include "Engine/System/Console.h"
#include "Engine/System/Program.h"
#include "Scripts/Manager/InGame/InGameUIManager.h"
#include "Scripts/Manager/InGame/SceneManager.h"
#include "Scripts/Manager/InventoryManager.h"
#include "Scripts/Scene/AnimationScene/Particles/Particle2DScene.h"
#include "Scripts/Scene/AnimationScene/PersistentAnimationScene.h"
#include "Scripts/Scene/InGameUI/InventoryUI.h"
#include "Scripts/Scene/InGameUI/LabelUI.h"

void BaseInGameScene::OnEnterTree()
{
    BaseContainerScene::OnEnterTree();
    SetScreenOffsetForHighAR();
}

void BaseInGameScene::HandleResize()
{
    // Comes before the base class, so that whatever it does on a resize already finds the new
    // offset.
    SetScreenOffsetForHighAR();
    BaseContainerScene::HandleResize();
}

Value BaseInGameScene::GetValueFromMain(const std::string& Key)
{
    return InventoryManagerRef()->GetValueFromMain(Key);
}

Value BaseInGameScene::GetValueFromPuzzle(const std::string& Key)
{
    return InventoryManagerRef()->GetValueFromPuzzle(Key);
}

void BaseInGameScene::SetValueInMain(const std::string& Key, const Value& NewValue)
{
    InventoryManagerRef()->SetValueInMain(Key, NewValue);
}

void BaseInGameScene::SetValueInPuzzle(const std::string& Key, const Value& NewValue)
{
    InventoryManagerRef()->SetValueInPuzzle(Key, NewValue);
}

std::string BaseInGameScene::GetSelectedItemString() const
{
    return InGameUIManagerRef()->InventoryUINode->GetSelectedItemString();
}

void BaseInGameScene::RemoveSelectedItem()
{
    InGameUIManagerRef()->InventoryUINode->RemoveSelectedItem();
}

void BaseInGameScene::RemoveItemNamed(const std::string& ItemName)
{
    InGameUIManagerRef()->InventoryUINode->RemoveItemNamed(ItemName);
}

bool BaseInGameScene::TakeItem(const std::string& ItemName)
{
    return InGameUIManagerRef()->InventoryUINode->TakeItem(ItemName);
}

void BaseInGameScene::AnimateMainLabel(const std::string& NewText, double AnimTime, const std::string& TextForNotEnglish,
                                       bool bAnimateForEnglishOnly)
{
    // Limits the time before the language is looked at, so a remark of 7.5 seconds is reported and
    // cut to 6 even if this player won't see it.
    if (AnimTime > 6.0)
    {
        Print("WARNING: AnimTime >= 6.0 on AnimateMainLabel");
        AnimTime = 6.0;
    }
    const bool bEnglish = InventoryManagerRef()->GetLanguage() == "English";
    if (!bEnglish && bAnimateForEnglishOnly)
    {
        return;
    }
    // Without a separate text, all languages share NewText. With "A" and "B" given, English shows
    // "A" and German shows "B".
    InGameUIManagerRef()->LabelUINode->AnimateLabel(bEnglish || TextForNotEnglish.empty() ? NewText : TextForNotEnglish, AnimTime);
}

void BaseInGameScene::AnimateMainLabelForBadItemUsage()
{
    // Picks one of several remarks by a random number at the end of the key, such as
    // "BADITEMUSAGE_4". No other text is given, so the same key serves each language.
    AnimateMainLabel("BADITEMUSAGE_" + std::to_string(Program::Get().Chance.Integer(1, 6)));
}

Particle2DScene* BaseInGameScene::LoadPersistentSceneParticleAnimation(const std::string& AnimationID)
{
    return SceneManagerRef()->GetPersistentAnimationNode()->LoadParticleAnimation(AnimationID);
}

void BaseInGameScene::SetPersistentMaskImageTexture(const std::string& AnimationID, const std::string& MaskName)
{
    PersistentAnimationScene* Layer = SceneManagerRef()->GetPersistentAnimationNode();
    // The layer outlives scenes and may still be framed for the last one. It takes on this scene's
    // framing before the mask is set, and gives off particles only once both are in place.
    Layer->TakeFramingOf(*this);
    Layer->SetMaskImageTexture(AnimationID, MaskName);
    Layer->SetEmitting(AnimationID, true);
}

void BaseInGameScene::HidePersistentAnimation(const std::string& AnimationID)
{
    // Stops only the emitting. The animation is not unloaded here, and
    // SetPersistentMaskImageTexture turns it on again.
    SceneManagerRef()->GetPersistentAnimationNode()->SetEmitting(AnimationID, false);
}
