#pragma once

#include "Scripts/Level/BaseLevel.h"

class HomeScreenUI;

// The home screen: a backdrop and the menu above it.
class HomeScreenLevel : public BaseLevel
{
public:
    HomeScreenUI* HomeScreenUINode = nullptr;

protected:
    void OnEnterTree() override;
};
