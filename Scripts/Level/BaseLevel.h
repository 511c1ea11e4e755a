#pragma once

#include "Engine/Tree/Node.h"
#include "Scripts/Manager/Managers.h"

// A top-level screen: the logo, the home screen, the game or the credits. It builds its managers in a fixed order, since each finds
// only those built before it, and ends with everything on it when another one takes its place.
class BaseLevel : public Node
{
public:
    BaseLevel();
    ~BaseLevel() override;

    Node* ManagerNode = nullptr;   // holds the managers
    Node* RootSceneNode = nullptr; // holds the screen's content
    Node* UINode = nullptr;        // holds the interface above it

    DeviceManager* DeviceManagerNode = nullptr;
    InventoryManager* InventoryManagerNode = nullptr;
    ScreenManager* ScreenManagerNode = nullptr;
    AnimationManager* AnimationManagerNode = nullptr;
    ComponentManager* ComponentManagerNode = nullptr;
    EffectManager* EffectManagerNode = nullptr;
    SoundController* SoundControllerNode = nullptr;
    MusicController* MusicControllerNode = nullptr;
    InGameUIManager* InGameUIManagerNode = nullptr;
    SceneManager* SceneManagerNode = nullptr;

protected:
    // Builds what all levels have. Each adds its own managers and its content.
    void OnEnterTree() override;

    // Constructs a manager, keeps it in its field and only then attaches it, so that what its set-up creates finds it.
    template <class Manager, class Field, class... Arguments>
    Manager* Build(Field*& Kept, Arguments&&... Passed)
    {
        auto Built = std::make_unique<Manager>(std::forward<Arguments>(Passed)...);
        Kept = Built.get();
        return ManagerNode->Attach(std::move(Built));
    }
};
