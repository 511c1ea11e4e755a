#pragma once

#include "Scripts/Scene/BaseContainerScene.h"

// Scrolls the credits upwards and returns to the home screen, earlier when the player taps.
class CreditsScene : public BaseContainerScene
{
public:
    CreditsScene() { SetName("CreditsScene"); }

    void OnTweenComplete(Node* Obj, const std::string& Key) override;

protected:
    void OnEnterTree() override;

private:
    void TapOnBackground();
    void GoHomeAfter(double Seconds);

    bool bGoingHome = false;
};
