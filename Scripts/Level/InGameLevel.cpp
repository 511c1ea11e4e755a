#include "Scripts/Level/InGameLevel.h"

#include "Scripts/Controller/Audio/Music/InGameMusicController.h"
#include "Scripts/Manager/InGame/InGameUIManager.h"
#include "Scripts/Manager/InGame/SceneManager.h"
#include "Scripts/Manager/InventoryManager.h"

void InGameLevel::OnEnterTree()
{
    BaseLevel::OnEnterTree();
    Build<InGameMusicController>(MusicControllerNode)
        ->SetMusicVolumeFromConfig(InventoryManagerNode->GetValueFromConfig("MusicVolume").As<double>());
    Build<InGameUIManager>(InGameUIManagerNode);
    Build<SceneManager>(SceneManagerNode);
}
