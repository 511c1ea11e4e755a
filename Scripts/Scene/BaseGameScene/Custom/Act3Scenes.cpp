/*
 * Keeps three signs of the lantern in step: its hum, its uneasy light and the inventory item.
 * LightLantern and PutOutLantern mirror each other, so a change to one belongs in the other. The
 * equipment shed picks lamps or lantern on entry and leaves its battery to the timed base class.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"

#include "Scripts/Controller/Audio/Sound/SoundController.h"
#include "Scripts/Manager/InGame/InGameUIManager.h"
#include "Scripts/Scene/InGameUI/FlashlightUI.h"
#include "Scripts/Scene/InGameUI/InventoryUI.h"

void LightLantern()
{
    SoundControllerRef()->PlayAmbientSound("ambience_lantern_01", 0.085, 0.25, 0.9);
    InGameUIManagerRef()->FlashlightUINode->StartFlickeringFlashlight();
    InGameUIManagerRef()->InventoryUINode->ReplaceItemInInventory("item_lantern", "item_lanternon");
}

void PutOutLantern()
{
    SoundControllerRef()->StopAmbientSoundNamed("ambience_lantern_01", 0.5);
    InGameUIManagerRef()->FlashlightUINode->StopFlickeringFlashlight();
    InGameUIManagerRef()->InventoryUINode->ReplaceItemInInventory("item_lanternon", "item_lantern");
}

void BaseAct3ExteriorScenes::Mist(Vector2 Position, double Scale, double Speed, double Opacity)
{
    // The arguments are factors on these values: a Scale of 2 gives 0.75, an Opacity of 0.5 gives
    // 0.035.
    Smoke({.Pictures = 6,
           .Position = Position,
           .Size = {0.075, 0.075},
           .Direction = {-1.0, 0.0},
           .Lifetime = 18.0,
           .LifetimeStep = 3.5,
           .LifetimeLimit = 28.0,
           .LifetimeAfterLimit = 18.0,
           .Scale = 0.375 * Scale,
           .Speed = 1.5 * Speed,
           .Opacity = 0.07 * Opacity,
           .PreRun = 5.0});
}

// Both parts of Runs must hold: with the power on but 3_JC not placed, a battery put in place
// starts no clock.
BaseAct3EquipmentShedScenes::BaseAct3EquipmentShedScenes(const SceneSettings& Settings)
    : TimedProcessScene(Settings, {.IsInPlace = Key("3_Battery", "placed1"),
                                   .Runs = Key("3_Power", "on") && Key("3_JC", "placed"),
                                   .EndKey = "3_BatteryUTime",
                                   .ForceKey = "3_BatteryFC",
                                   .Seconds = 25})
{}

void BaseAct3EquipmentShedScenes::EnterPlace()
{
    if (AreLightsOn())
    {
        PlayLightsOnAmbientSound();
    }
    else
    {
        LightLantern();
    }
    // The override has to pass on to the base, which finds out here whether the battery finished
    // during an absence.
    TimedProcessScene::EnterPlace();
}

void BaseAct3EquipmentShedScenes::PlayLightsOnAmbientSound()
{
    PlayAmbientSound("ambience_buzzinglights_04", 0.325, 0.25);
    PlayAmbientSound("ambience_fanloop_02", 0.0475, 0.25);
}

void BaseAct3EquipmentShedScenes::ExecuteGoingHome()
{
    InGameUIManagerRef()->FlashlightUINode->StopFlickeringFlashlight();
}
