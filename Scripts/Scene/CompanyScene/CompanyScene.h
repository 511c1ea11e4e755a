#pragma once

#include "Scripts/Scene/BaseContainerScene.h"

// Shows the maker's logo for a few seconds and goes on to the home screen. What the window needs once in a run is done here.
class CompanyScene : public BaseContainerScene
{
public:
    CompanyScene() { SetName("CompanyLogoScene"); }

protected:
    void OnEnterTree() override;

private:
    void FadeLogo(double Alpha);
};
