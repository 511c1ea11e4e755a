#include "Scripts/Level/HomeScreenLevel.h"

#include "Scripts/Controller/Audio/Music/HomeScreenMusicController.h"
#include "Scripts/Manager/InventoryManager.h"
#include "Scripts/Scene/HomeScreen/HomeScreenScene.h"
#include "Scripts/Scene/HomeScreen/HomeScreenUI.h"

void HomeScreenLevel::OnEnterTree()
{
    BaseLevel::OnEnterTree();
    Build<HomeScreenMusicController>(MusicControllerNode)
        ->SetMusicVolumeFromConfig(InventoryManagerNode->GetValueFromConfig("MusicVolume").As<double>());
    HomeScreenSceneNode = RootSceneNode->Create<HomeScreenScene>();
    HomeScreenUINode = UINode->Create<HomeScreenUI>(*HomeScreenSceneNode);
    MusicControllerNode->StartMusic();
}
