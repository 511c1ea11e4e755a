#pragma once

#include "Scripts/Level/BaseLevel.h"

// The credits, which follow the end of the game.
class CreditsLevel : public BaseLevel
{
protected:
    void OnEnterTree() override;
};
