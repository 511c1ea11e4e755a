/*
 * Carries a numbered scene from its fade in to its removal. It starts transparent, makes its
 * layers and picture on entering the tree, and fades in with taps switched off. The end of a fade
 * arrives in OnTweenComplete, which either lets the player tap or, once FadeOutScene has marked
 * the scene as leaving, frees it.
 */
#include "Scripts/Scene/BaseGameScene/BaseGameScene.h"

#include "Engine/System/Console.h"
#include "Engine/System/Program.h"
#include "Scripts/Controller/Audio/Music/MusicController.h"
#include "Scripts/Manager/ComponentManager.h"
#include "Scripts/Manager/EffectManager.h"
#include "Scripts/Manager/InGame/InGameUIManager.h"
#include "Scripts/Manager/InGame/SceneManager.h"
#include "Scripts/Manager/ScreenManager.h"
#include "Scripts/Scene/InGameUI/IconUI.h"
#include "Scripts/Scene/InGameUI/ObjectiveUI.h"

BaseGameScene::BaseGameScene(const SceneSettings& Settings)
    : SceneNum(Settings.SceneNum), BackSceneNum(Settings.BackSceneNum), bShouldAutoLoadImage(Settings.bShouldAutoLoadImage)
{
    // The name is also the folder: scene 7 becomes "Scene7", its files lie in
    // "Assets/SceneAssets/InGameScene/Scene7/", and its base picture is "scene7.png" there.
    SetName("Scene" + std::to_string(SceneNum));
    RootAssetPath = "Assets/SceneAssets/InGameScene/";
    AssetPath = GetName() + "/";
    SetFraming({Settings.OffsetBiasX, Settings.OffsetBiasY, Settings.GlobalShiftX, Settings.GlobalShiftY});
    SetSortsOwnDepths(true);
    SetAlpha(0.0f);
}

static bool HasPictures(const std::filesystem::path& Folder)
{
    // With an error code, a missing folder gives an empty listing instead of an exception, and so
    // counts as having no pictures.
    std::error_code Error;
    const std::filesystem::directory_iterator Files(Folder, Error);
    return std::ranges::any_of(Files, [](const auto& File) { return File.path().extension() == ".png"; });
}

void BaseGameScene::OnEnterTree()
{
    BaseInGameScene::OnEnterTree();
    bHasArt = HasPictures(Program::Get().GetResource(GetAssetPath()));
    SetMinTargetFPS();
    // CameFromWhichScene is read here, so it must be set before the scene enters the tree.
    if (CameFromWhichScene == -1)
    {
        MusicControllerRef()->StartMusic();
    }
    // The layers must exist before any component is loaded, since GetLayer dereferences them.
    BackNode = Create<Node>();
    MainNode = Create<Node>();
    FrontNode = Create<Node>();
    if (bShouldAutoLoadImage && bHasArt)
    {
        ComponentManagerRef()->LoadBaseImageByAR(GetAssetPath() + "scene" + std::to_string(SceneNum) + ".png", ScreenManager::VisibleAR,
                                                 this, "Base");
    }
    bCanInteractWithTapComponents = false;
    EffectManagerRef()->AlphaFadeImage(this, this, 1.0, SceneManagerRef()->CurrTransitionTime);
    InGameUIManagerRef()->IconUINode->ShowHideBackArrow(BackSceneNum <= 0);
}

Node& BaseGameScene::GetLayer(const std::string& PlaceID)
{
    // Any other PlaceID, an empty one too, means the main layer.
    return PlaceID == "back" ? *BackNode : PlaceID == "front" ? *FrontNode : *MainNode;
}

void BaseGameScene::FadeOutScene()
{
    StopAllLoopingSounds(SceneManagerRef()->TransitionTime);
    bCanInteractWithTapComponents = false;
    // Must be set before the fade ends, or OnTweenComplete would switch taps on again instead of
    // freeing the scene.
    bPrepSceneForDeletion = true;
    DisableInteractionOfComponents();
    // The old scene is gone a little before the new one is there.
    EffectManagerRef()->AlphaFadeImage(this, this, 0.0, 0.85 * SceneManagerRef()->CurrTransitionTime);
}

void BaseGameScene::OnTweenComplete(Node* Obj, const std::string& Key)
{
    BaseInGameScene::OnTweenComplete(Obj, Key);
    // Fades of single components and other kinds of movement are reported here too; only the
    // scene's own fade counts.
    if (Obj != this || Key != ":modulate")
    {
        return;
    }
    if (bPrepSceneForDeletion)
    {
        Free();
    }
    else
    {
        bCanInteractWithTapComponents = true;
    }
}

bool BaseGameScene::TransitionToScene(int DestScene, double CustomTransitionTime)
{
    ExecuteOnLeaveScene();
    return SceneManagerRef()->TransitionScenes(DestScene, CustomTransitionTime);
}

void BaseGameScene::GoBackScene()
{
    if (BackSceneNum > 0)
    {
        TransitionToScene(BackSceneNum);
    }
}

void BaseGameScene::GoBackSceneAfterDelay(double DelayTime)
{
    // BackSceneNum is read when the delay is over, so a change made in the meantime still counts.
    After(DelayTime, [this] { GoBackScene(); });
}

void BaseGameScene::LockSceneTransition()
{
    SceneManagerRef()->LockTransition();
}

void BaseGameScene::UnlockSceneTransition()
{
    SceneManagerRef()->UnlockTransition();
}

bool BaseGameScene::SolvePuzzle()
{
    if (!bIsPuzzleScene)
    {
        Print("WARNING: SolvePuzzle called, but is not puzzle scene! ", GetName());
    }
    return bIsPuzzleScene;
}

bool BaseGameScene::QueryItemRectButtonHit(Vector2 ItemPosition)
{
    // While scenes change, no target is asked and the drop counts as a miss.
    return !SceneManagerRef()->IsTransitioning() && BaseInGameScene::QueryItemRectButtonHit(ItemPosition);
}

void BaseGameScene::SetVisibilityOfComponentsToBeHiddenForScreenshot(bool bIsVisible)
{
    for (const auto& Component : HideComponentsForScreenshot)
    {
        if (Component)
        {
            Component->SetComponentVisibility(bIsVisible);
        }
    }
}

void BaseGameScene::UpdateObjectiveText(bool bShouldFlashObjectiveIcon, bool bOnlyFlashOnce)
{
    InGameUIManagerRef()->ObjectiveUINode->UpdateObjectiveText(bShouldFlashObjectiveIcon, bOnlyFlashOnce);
}
