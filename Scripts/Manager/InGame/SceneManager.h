#pragma once

#include "Scripts/Manager/BaseManager.h"

class BaseGameScene;
class PersistentAnimationScene;

// Runs the numbered scenes: shows the one where the player left off, replaces one by another in a cross-fade, leads back. While a move
// runs no other can start; scenes hold the same lock during animations of their own.
class SceneManager : public BaseManager
{
public:
    static constexpr double TransitionTime = 0.6;

    int CurrentScene = 0; // its number
    double CurrTransitionTime = TransitionTime;

    // False, and nothing else happens, while moves are locked or when there is no such scene.
    bool TransitionScenes(int DestScene, double CustomTransitionTime = -1.0);

    // Shows the scene that the progress names, as the first one after loading or after a film.
    void InitializeScene();

    // Fades the current scene out. None follows until InitializeScene.
    void UnloadScene();

    void LockTransition(); // until UnlockTransition, or for good
    void UnlockTransition() { bLockTransition = false; }
    bool IsTransitioning() const { return bLockTransition; }

    BaseGameScene* GetCurrentLoadedScene() const;
    void GoBackScene();
    void ExecuteGoingHome();
    void CallSolvePuzzleOnCurrentScene();

    // The layer above the scenes whose effects outlive them.
    PersistentAnimationScene* GetPersistentAnimationNode() const { return PersistentAnimationSceneNode; }

protected:
    void OnEnterTree() override;
    void OnInput(InputEvent& Event) override;

private:
    void LoadScene(std::unique_ptr<BaseGameScene> Scene, int CameFromScene);
    void LockTransitionFor(double Seconds);

    Ref<BaseGameScene> CurrentSceneNode;
    PersistentAnimationScene* PersistentAnimationSceneNode = nullptr;
    bool bLockTransition = false;
    CallId UnlockCall = 0;
    bool bDidPressRightMouseButton = false;
};
