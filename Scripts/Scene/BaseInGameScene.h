#pragma once

#include "Engine/System/Value.h"
#include "Scripts/Scene/BaseContainerScene.h"

class Particle2DScene;

// The base of everything on the in-game screen: numbered scenes, interface layers, the layer of effects that outlives scenes.
class BaseInGameScene : public BaseContainerScene
{
public:
    void HandleResize() override;

    // Progress and puzzles

    static Value GetValueFromMain(const std::string& Key);
    static Value GetValueFromPuzzle(const std::string& Key);
    static void SetValueInMain(const std::string& Key, const Value& NewValue);
    static void SetValueInPuzzle(const std::string& Key, const Value& NewValue);

    // Items

    std::string GetSelectedItemString() const; // empty when none is selected
    void RemoveSelectedItem();
    void RemoveItemNamed(const std::string& ItemName);
    bool TakeItem(const std::string& ItemName); // false while the strip is locked: then nothing has changed

    // Shows a remark for so many seconds, at most 6. With TextForNotEnglish, English players see NewText and all others that key's text;
    // a remark for English only is seen by nobody else.
    void AnimateMainLabel(const std::string& NewText, double AnimTime = 3.8, const std::string& TextForNotEnglish = "",
                          bool bAnimateForEnglishOnly = false);
    void AnimateMainLabelForBadItemUsage();

    // Run on the current scene when the player goes home.
    virtual void ExecuteGoingHome() {}

    // Effects that go on from scene to scene, each seen through a mask that the present scene gives it.

    Particle2DScene* LoadPersistentSceneParticleAnimation(const std::string& AnimationID);
    void SetPersistentMaskImageTexture(const std::string& AnimationID, const std::string& MaskName);
    void HidePersistentAnimation(const std::string& AnimationID);

protected:
    void OnEnterTree() override;
};
