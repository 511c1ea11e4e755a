#pragma once

#include "Scripts/Scene/BaseInGameScene.h"

// What a numbered scene is constructed with.
struct SceneSettings
{
    int SceneNum = 1;
    int BackSceneNum = 0;     // 0 or less: none
    double OffsetBiasX = 1.0; // these four are its Framing
    double OffsetBiasY = 1.0;
    double GlobalShiftX = 0.0;
    double GlobalShiftY = 0.0;
    bool bShouldAutoLoadImage = true; // the picture that fills the view; false where Build names it, by Base
};

// A numbered scene: a place, a close-up, a document, a puzzle. This class fades it in and out and leads to other scenes and back; what
// there is to see and do, scenes say through BuiltScene.
class BaseGameScene : public BaseInGameScene
{
public:
    explicit BaseGameScene(const SceneSettings& Settings);

    const int SceneNum;
    int BackSceneNum;
    int CameFromWhichScene = -1; // the scene that the player left for this one; -1 after loading and after a film
    bool bIsPuzzleScene = false; // the player can have it solved

    Node& GetLayer(const std::string& PlaceID) override;
    bool ShowsHotSpots() const override { return !bHasArt; }

    // Leaving

    void FadeOutScene();
    bool TransitionToScene(int DestScene, double CustomTransitionTime = -1.0); // whether the move has started
    virtual void GoBackScene();
    void GoBackSceneAfterDelay(double DelayTime);
    void LockSceneTransition();
    void UnlockSceneTransition();

    // What the interface and the scene manager call on the current scene

    virtual void ExecuteOnLeaveScene() {} // may run more than once: the move can be refused afterwards
    virtual void ResetScene() {}
    virtual bool SolvePuzzle();
    virtual void OnTakeScreenshot() {}
    bool QueryItemRectButtonHit(Vector2 ItemPosition) override;
    void OnTweenComplete(Node* Obj, const std::string& Key) override;

    void AddComponentToBeHiddenForScreenshot(BaseComponent* Component) { HideComponentsForScreenshot.push_back(Component); }
    void SetVisibilityOfComponentsToBeHiddenForScreenshot(bool bIsVisible);

    // The objectives follow the progress; a change can flash their icon.
    void UpdateObjectiveText(bool bShouldFlashObjectiveIcon = false, bool bOnlyFlashOnce = false);

protected:
    void OnEnterTree() override;
    int GetSoundScene() const override { return SceneNum; }

private:
    const bool bShouldAutoLoadImage;
    bool bHasArt = false; // without any picture of its own, a scene draws what there is to touch
    Node* BackNode = nullptr;
    Node* MainNode = nullptr;
    Node* FrontNode = nullptr;
    std::vector<Ref<BaseComponent>> HideComponentsForScreenshot;
};
