#pragma once

#include "Scripts/Level/BaseLevel.h"

// The game itself: the numbered scenes and the interface around them.
class InGameLevel : public BaseLevel
{
public:
    ~InGameLevel() override;

protected:
    void OnEnterTree() override;
};
