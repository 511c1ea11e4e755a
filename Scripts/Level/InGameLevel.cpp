/*
 * Adds the music, interface and scene managers to the shared ones, and has the camera store its
 * photo when the level ends.
 */
#include "Scripts/Level/InGameLevel.h"

#include "Scripts/Controller/Audio/Music/InGameMusicController.h"
#include "Scripts/Manager/InGame/InGameUIManager.h"
#include "Scripts/Manager/InGame/SceneManager.h"
#include "Scripts/Manager/InventoryManager.h"
#include "Scripts/Scene/InGameUI/CameraUI.h"

// The managers go before the camera does.
InGameLevel::~InGameLevel()
{
    // Still null if the level goes before OnEnterTree has built the manager.
    if (InGameUIManagerNode)
    {
        InGameUIManagerNode->CameraUINode->StorePhoto();
    }
}

void InGameLevel::OnEnterTree()
{
    BaseLevel::OnEnterTree();
    Build<InGameMusicController>(MusicControllerNode)
        ->SetMusicVolumeFromConfig(InventoryManagerNode->GetValueFromConfig("MusicVolume").As<double>());
    Build<InGameUIManager>(InGameUIManagerNode);
    // Built last, so the music and interface managers are already in their fields.
    Build<SceneManager>(SceneManagerNode);
}
