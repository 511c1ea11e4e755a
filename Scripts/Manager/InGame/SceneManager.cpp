#include "Scripts/Manager/InGame/SceneManager.h"

#include "Engine/System/Console.h"
#include "Engine/System/Program.h"
#include "Scripts/Level/BaseLevel.h"
#include "Scripts/Manager/InGame/InGameUIManager.h"
#include "Scripts/Manager/InventoryManager.h"
#include "Scripts/Scene/AnimationScene/PersistentAnimationScene.h"
#include "Scripts/Scene/BaseGameScene/BaseGameScene.h"
#include "Scripts/Scene/InGameUI/CinematicUI.h"
#include "Scripts/Scene/SceneTable.h"

void SceneManager::OnEnterTree()
{
    SetListening(true);
    PersistentAnimationSceneNode = LevelRef()->RootSceneNode->Create<PersistentAnimationScene>();
    PersistentAnimationSceneNode->SetDepth(600);
    if (InventoryManagerRef()->GetValueFromMain("Starting").As<bool>())
    {
        // The first scene comes when the film has ended.
        InGameUIManagerRef()->CinematicUINode->LoadCinematic("recap_cinematic");
        return;
    }
    InitializeScene();
    InGameUIManagerRef()->FadeOutBlackRectIfNeeded();
}

void SceneManager::InitializeScene()
{
    const int Saved = InventoryManagerRef()->GetValueFromMain("Scene").As<int>();
    auto Scene = ConstructScene(Saved);
    if (!Scene)
    {
        ReportMissing("scene " + std::to_string(Saved) + ", in whose place scene 1 is shown");
        Scene = ConstructScene(1);
    }
    CurrTransitionTime = TransitionTime;
    LockTransitionFor(1.5);
    LoadScene(std::move(Scene), -1);
}

bool SceneManager::TransitionScenes(int DestScene, double CustomTransitionTime)
{
    if (IsTransitioning())
    {
        return false;
    }
    auto Scene = ConstructScene(DestScene);
    if (!Scene)
    {
        Print("ERROR: There is no scene ", DestScene, " to go to from scene ", CurrentScene);
        return false;
    }
    CurrTransitionTime = CustomTransitionTime >= 0.0 ? CustomTransitionTime : TransitionTime;
    LockTransitionFor(CurrTransitionTime);
    OldSceneNode = CurrentSceneNode;
    LoadScene(std::move(Scene), CurrentScene);
    InventoryManagerRef()->SetValueInMain("Scene", DestScene);
    return true;
}

void SceneManager::LoadScene(std::unique_ptr<BaseGameScene> Scene, int CameFromScene)
{
    Scene->CameFromWhichScene = CameFromScene;
    CurrentScene = Scene->SceneNum;
    CurrentSceneNode = Scene.get();
    LevelRef()->RootSceneNode->Attach(std::move(Scene));
    if (OldSceneNode)
    {
        OldSceneNode->PrepSceneForDeletion();
    }
    FadeWhenReady();
}

void SceneManager::FadeWhenReady()
{
    if (CurrentSceneNode && !Program::Get().IsReadyToShow(*CurrentSceneNode))
    {
        After(0.0, [this] { FadeWhenReady(); });
        return;
    }
    if (CurrentSceneNode)
    {
        CurrentSceneNode->FadeInScene();
    }
    if (OldSceneNode)
    {
        OldSceneNode->FadeOutScene();
    }
}

void SceneManager::UnloadScene()
{
    if (CurrentSceneNode)
    {
        CurrentSceneNode->PrepSceneForDeletion();
        CurrentSceneNode->FadeOutScene();
        CurrentSceneNode = nullptr;
    }
}

void SceneManager::LockTransition()
{
    Cancel(UnlockCall);
    bLockTransition = true;
}

void SceneManager::LockTransitionFor(double Seconds)
{
    LockTransition();
    UnlockCall = After(Seconds, [this] { UnlockTransition(); });
}

bool SceneManager::IsTransitioning() const
{
    return bLockTransition || OldSceneNode;
}

BaseGameScene* SceneManager::GetCurrentLoadedScene() const
{
    return CurrentSceneNode.Get();
}

void SceneManager::GoBackScene()
{
    if (!IsTransitioning() && CurrentSceneNode)
    {
        CurrentSceneNode->GoBackScene();
    }
}

void SceneManager::ExecuteGoingHome()
{
    if (CurrentSceneNode)
    {
        Print("ExecuteGoingHome called on ", CurrentSceneNode->GetName());
        CurrentSceneNode->ExecuteGoingHome();
    }
}

void SceneManager::CallSolvePuzzleOnCurrentScene()
{
    if (!CurrentSceneNode)
    {
        Print("WARNING: CurrentLoadedScene == null in SceneManager");
        return;
    }
    if (!CurrentSceneNode->bIsPuzzleScene)
    {
        Print("WARNING: CurrentLoadedScene is not of class BasePuzzleGameScene! in SceneManager");
        return;
    }
    Print("Solve puzzle called on ", CurrentSceneNode->GetName());
    CurrentSceneNode->SolvePuzzle();
}

void SceneManager::OnInput(InputEvent& Event)
{
    if (Event.Kind != InputKind::MouseButton || Event.Button != MouseButton::Right)
    {
        return;
    }
    if (Event.bPressed)
    {
        Print("Right mouse button pressed!");
    }
    else if (bDidPressRightMouseButton)
    {
        Print("Right mouse button released!");
        InGameUIManagerRef()->IsUIWindowOpen() ? Print("UI window open, not going back") : GoBackScene();
    }
    bDidPressRightMouseButton = Event.bPressed;
}
