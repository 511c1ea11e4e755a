/*
 * Adds music, backdrop and menu to the shared managers, and prints how long the backdrop and menu
 * took to build.
 */
#include "Scripts/Level/HomeScreenLevel.h"

#include "Engine/System/Console.h"
#include "Scripts/Controller/Audio/Music/HomeScreenMusicController.h"
#include "Scripts/Manager/InventoryManager.h"
#include "Scripts/Scene/HomeScreen/HomeScreenScene.h"
#include "Scripts/Scene/HomeScreen/HomeScreenUI.h"

#include <chrono>

void HomeScreenLevel::OnEnterTree()
{
    BaseLevel::OnEnterTree();
    // The volume can be set only after Build has attached the controller, since its player is
    // created on entering the tree.
    Build<HomeScreenMusicController>(MusicControllerNode)
        ->SetMusicVolumeFromConfig(InventoryManagerNode->GetValueFromConfig("MusicVolume").As<double>());
    const auto Start = std::chrono::steady_clock::now();
    auto* Backdrop = RootSceneNode->Create<HomeScreenScene>();
    HomeScreenUINode = UINode->Create<HomeScreenUI>(*Backdrop);
    Print("load time (homescreen): ", std::chrono::duration<double>(std::chrono::steady_clock::now() - Start).count());
    // Comes last, so the song doesn't start before the screen is built.
    MusicControllerNode->StartMusic();
}
