/*
 * Looks a manager up in the level that LevelRef returns at the moment of the call. Nothing is
 * cached here, so a level change shows in the next call. The accessors differ just in the
 * BaseLevel member they hand to Find, which makes the null check for them.
 */
#include "Scripts/Manager/Managers.h"

#include "Scripts/Level/BaseLevel.h"

template <class Manager>
static Manager* Find(Manager* BaseLevel::*Field)
{
    const BaseLevel* Level = LevelRef();
    // Without a level the result is null instead of a read through a null pointer.
    return Level ? Level->*Field : nullptr;
}

AnimationManager* AnimationManagerRef()
{
    return Find(&BaseLevel::AnimationManagerNode);
}
ComponentManager* ComponentManagerRef()
{
    return Find(&BaseLevel::ComponentManagerNode);
}
DeviceManager* DeviceManagerRef()
{
    return Find(&BaseLevel::DeviceManagerNode);
}
EffectManager* EffectManagerRef()
{
    return Find(&BaseLevel::EffectManagerNode);
}
InGameUIManager* InGameUIManagerRef()
{
    return Find(&BaseLevel::InGameUIManagerNode);
}
InventoryManager* InventoryManagerRef()
{
    return Find(&BaseLevel::InventoryManagerNode);
}
MusicController* MusicControllerRef()
{
    return Find(&BaseLevel::MusicControllerNode);
}
SceneManager* SceneManagerRef()
{
    return Find(&BaseLevel::SceneManagerNode);
}
ScreenManager* ScreenManagerRef()
{
    return Find(&BaseLevel::ScreenManagerNode);
}
SoundController* SoundControllerRef()
{
    return Find(&BaseLevel::SoundControllerNode);
}
