#pragma once

#include "Scripts/Components/ImageComponent.h"
#include "Scripts/Manager/InventoryManager.h"
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"

// For Build: the board in the shed, with what is written on it and the player's own chalk mark.
inline void ShowBoard(BuiltScene& View, double DenseAlpha = BaseAct3EquipmentShedScenes::AreLightsOn() ? 0.7 : 0.8)
{
    const std::string Lights = BaseAct3EquipmentShedScenes::Lights();
    const bool bIsDense = InventoryManagerRef()->IsLanguageWrittenInSigns(); // which would outshine the rest
    ImageComponent* Board = View.Picture(
        Lights + "_cb", {.bPerLanguage = true, .ClueText = "Still awake?\nMake a mark\n\n| | | | |", .Alpha = bIsDense ? DenseAlpha : 1.0});
    if (Board->IsTextureMissing()) { Board->SetComponentAlpha(1.0); } // paper can't be seen through
    if (Is("3_Marked", "yes")) { View.Picture(Lights + "_markernew"); }
}

// The card on it, which tells how the dials of the tower's hatch stand.
inline void ShowCard(BuiltScene& View, const std::string& ClueText = "")
{
    View.Picture(BaseAct3EquipmentShedScenes::Lights() + (IsHard() ? "_cluehard" : "_clueeasy"), {.ClueText = ClueText});
}
