#pragma once

// The managers of the top-level screen that stands now. Each is null until its level has built it, and on screens without one.

class AnimationManager;
class BaseLevel;
class ComponentManager;
class DeviceManager;
class EffectManager;
class InGameUIManager;
class InventoryManager;
class MusicController;
class SceneManager;
class ScreenManager;
class SoundController;

BaseLevel* LevelRef();
AnimationManager* AnimationManagerRef();
ComponentManager* ComponentManagerRef();
DeviceManager* DeviceManagerRef();
EffectManager* EffectManagerRef();
InGameUIManager* InGameUIManagerRef();
InventoryManager* InventoryManagerRef();
MusicController* MusicControllerRef();
SceneManager* SceneManagerRef();
ScreenManager* ScreenManagerRef();
SoundController* SoundControllerRef();
