#pragma once

#include "Scripts/Manager/InventoryManager.h"
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"

// Words in the key cabinet. In English they are lit as the cabinet is; the other languages' serve for both, a little fainter.
inline PictureLook CabinetLabels(const std::string& File, const std::string& ClueText, double AlphaLit = 0.95, double AlphaDark = 0.9)
{
    const bool bIsEnglish = InventoryManagerRef()->GetLanguage() == "English";
    return {.File = bIsEnglish ? BaseAct3EquipmentShedScenes::Lights() + "_" + File : File,
            .bPerLanguage = true,
            .ClueText = ClueText,
            .Alpha = bIsEnglish                                   ? 1.0
                     : BaseAct3EquipmentShedScenes::AreLightsOn() ? AlphaLit
                                                                  : AlphaDark};
}
