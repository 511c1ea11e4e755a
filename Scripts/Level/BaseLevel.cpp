/*
 * Sets up what the screens share: nodes for managers, scenes and interface, then the managers
 * themselves. The level makes itself known through LevelRef as soon as it is constructed, before
 * any manager is built. The inventory manager comes early because language, fullscreen and sound
 * volume are read from it for the steps after it.
 */
#include "Scripts/Level/BaseLevel.h"

#include "Engine/System/Program.h"
#include "Scripts/Controller/Audio/Sound/SoundController.h"
#include "Scripts/Manager/AnimationManager.h"
#include "Scripts/Manager/ComponentManager.h"
#include "Scripts/Manager/DeviceManager.h"
#include "Scripts/Manager/EffectManager.h"
#include "Scripts/Manager/InventoryManager.h"
#include "Scripts/Manager/ScreenManager.h"

static BaseLevel* PresentLevel = nullptr;

BaseLevel* LevelRef()
{
    return PresentLevel;
}

BaseLevel::BaseLevel()
{
    PresentLevel = this;
}

BaseLevel::~BaseLevel()
{
    // Clears the pointer whichever level it names, so the old level has to be destroyed before the
    // next is constructed.
    PresentLevel = nullptr;
}

void BaseLevel::OnEnterTree()
{
    ManagerNode = Create<Node>();
    // The depths of scenes and interface are never compared: the interface lies above.
    RootSceneNode = Create<Node>();
    RootSceneNode->SetSortsOwnDepths(true);
    UINode = Create<Node>();
    UINode->SetSortsOwnDepths(true);

    Build<DeviceManager>(DeviceManagerNode);
    const InventoryManager& Store = *Build<InventoryManager>(InventoryManagerNode);
    Program::Get().Texts.Choose(InventoryManager::GetCodeForLanguage(Store.GetLanguage()));
    Build<ScreenManager>(ScreenManagerNode, Store.GetValueFromConfig("Fullscreen").As<bool>());
    Build<AnimationManager>(AnimationManagerNode);
    Build<ComponentManager>(ComponentManagerNode);
    Build<EffectManager>(EffectManagerNode);
    Build<SoundController>(SoundControllerNode, Store.GetValueFromConfig("SoundVolume").As<double>());
}
