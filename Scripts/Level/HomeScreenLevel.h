#pragma once

#include "Scripts/Level/BaseLevel.h"

class HomeScreenScene;
class HomeScreenUI;

// The home screen: a backdrop and the menu above it.
class HomeScreenLevel : public BaseLevel
{
public:
    HomeScreenScene* HomeScreenSceneNode = nullptr;
    HomeScreenUI* HomeScreenUINode = nullptr;

protected:
    void OnEnterTree() override;
};
