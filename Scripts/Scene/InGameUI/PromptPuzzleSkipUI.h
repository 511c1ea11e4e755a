#pragma once

#include "Scripts/Scene/GeneralUI/PromptUI.h"

// Asks whether the player wants the puzzle in view solved. The hints open it.
class PromptPuzzleSkipUI : public PromptUI
{
public:
    PromptPuzzleSkipUI()
        : PromptUI({.UIPromptID = "PromptPuzzleSkipUI",
                    .TitleText = "PUZZLE_SKIP_TITLE",
                    .MessageText = "PUZZLE_SKIP_TEXT",
                    .Depth = 150,
                    .BlackRectAlpha = 0.55})
    {}

protected:
    void OnButtonChosen(const std::string& ButtonID) override;
};
