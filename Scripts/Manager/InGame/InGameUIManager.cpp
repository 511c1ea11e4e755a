#include "Scripts/Manager/InGame/InGameUIManager.h"

#include "Engine/System/Program.h"
#include "Scripts/Game.h"
#include "Scripts/Level/BaseLevel.h"
#include "Scripts/Manager/InventoryManager.h"
#include "Scripts/Manager/ScreenManager.h"
#include "Scripts/Scene/GeneralUI/OverlayUI.h"
#include "Scripts/Scene/InGameUI/AlbumUI.h"
#include "Scripts/Scene/InGameUI/AuxilaryUI.h"
#include "Scripts/Scene/InGameUI/CameraUI.h"
#include "Scripts/Scene/InGameUI/CinematicUI.h"
#include "Scripts/Scene/InGameUI/CombineUI.h"
#include "Scripts/Scene/InGameUI/FlashUI.h"
#include "Scripts/Scene/InGameUI/FlashlightUI.h"
#include "Scripts/Scene/InGameUI/HintUI.h"
#include "Scripts/Scene/InGameUI/IconUI.h"
#include "Scripts/Scene/InGameUI/InventoryUI.h"
#include "Scripts/Scene/InGameUI/LabelUI.h"
#include "Scripts/Scene/InGameUI/ObjectiveUI.h"
#include "Scripts/Scene/InGameUI/PromptPuzzleSkipUI.h"
#include "Scripts/Scene/InGameUI/PromptTooltipUI.h"

void InGameUIManager::OnEnterTree()
{
    const auto CreateLayer = []<class Layer>(Layer*& Field) {
        auto Created = std::make_unique<Layer>();
        Field = Created.get();
        LevelRef()->UINode->Attach(std::move(Created));
    };
    CreateLayer(AuxilaryUINode);
    CreateLayer(FlashlightUINode);
    CreateLayer(FlashUINode);
    CreateLayer(CombineUINode);
    // The icons are placed beside the inventory strip and the remarks between the icons, so that is the order in which they are made
    // and laid out again. The strip is drawn above both.
    CreateLayer(InventoryUINode);
    CreateLayer(IconUINode);
    CreateLayer(LabelUINode);
    LabelUINode->SetDepth(2);
    IconUINode->MoveToLast();
    CombineUINode->MoveToLast();
    InventoryUINode->MoveToLast();
    CreateLayer(CameraUINode);
    CreateLayer(AlbumUINode);
    CreateLayer(CinematicUINode);
    const InventoryManager& Store = *InventoryManagerRef();
    if (Store.GetValueFromMain("Starting").As<bool>() && Store.GetValueFromConfig("NumberOfPlaythroughs").As<int>() == 0)
    {
        CreateLayer(PromptTooltipUINode);
    }
    CreateLayer(PromptPuzzleSkipUINode);
    CreateLayer(ObjectiveUINode);
    CreateLayer(HintUINode);
    CreateLayer(OverlayUINode);
    DisableInteractionOfAllInGameComponents();
    TellWarning();
}

void InGameUIManager::TellWarning()
{
    Value& Warning = Program::Get().Memory["Warning"];
    if (!Warning.IsNull() && !IconUINode->GetComponentByName("HomeIcon")->bLockInteraction && !IsUIWindowOpen())
    {
        LabelUINode->Warn(std::exchange(Warning, {}).As<std::string>());
    }
    After(1.0, [this] { TellWarning(); });
}

void InGameUIManager::DisableInteractionOfAllInGameComponents()
{
    CombineUINode->DisableInteractionOfComponents();
    InventoryUINode->DisableInteractionOfComponents({"InventoryArrowUp", "InventoryArrowDown"});
    IconUINode->DisableInteractionOfComponents();
}

void InGameUIManager::EnableInteractionOfAllInGameComponents()
{
    InventoryUINode->EnableInteractionOfComponents();
    InventoryUINode->SetInventoryArrowImageAlphas();
    IconUINode->EnableInteractionOfAllNeededComponents();
}

void InGameUIManager::FadeOutBlackRect()
{
    OverlayUINode->FadeOutBlackRect(ScreenManager::BlackRectFadeInTime);
    After(ScreenManager::BlackRectFadeInTime * 1.05, [this] { EnableInteractionOfAllInGameComponents(); });
}

void InGameUIManager::FadeOutBlackRectIfNeeded()
{
    After(0.5, [this] { FadeOutBlackRect(); });
}

void InGameUIManager::FadeInBlackRect()
{
    OverlayUINode->FadeInBlackRect(ScreenManager::BlackRectFadeInTime);
    After(ScreenManager::BlackRectFadeInTime * 1.575, [] { ShowScreen(TopLevelScreen::Home); });
}

bool InGameUIManager::IsUIWindowOpen() const
{
    return HintUINode->bIsWindowOpen || CombineUINode->bIsWindowOpen || AlbumUINode->bIsWindowOpen || ObjectiveUINode->bIsWindowOpen;
}
