#pragma once

#include "Scripts/Scene/GeneralUI/PromptUI.h"

// Offers the player of the first game a tour of the interface. Nothing opens it.
class PromptTooltipUI : public PromptUI
{
public:
    PromptTooltipUI()
        : PromptUI({.UIPromptID = "PromptTooltipUI",
                    .TitleText = "TOOLTIP_PROMPTITLE",
                    .MessageText = "TOOLTIP_PROMPTMESSAGE",
                    .Depth = 150,
                    .BlackRectAlpha = 0.55})
    {}
};
