#pragma once

#include "Scripts/Components/Handlers.h"
#include "Scripts/Scene/Base2D.h"

// The developers' window on the home screen. It opens to those who tap three corners of the screen in the right order, tells what the game
// runs on and how fast, and puts the saved game at any checkpoint. It stays until the home screen is left.
class SecretWindow : public Base2D
{
public:
    SecretWindow() { SetName("SecretWindow"); }

protected:
    void OnEnterTree() override;
    void OnFrame(double Delta) override;

private:
    void TapOnCornerButton(const std::string& Corner);
    void LoadSecretWindow();
    void SecretWindowLoadAct(int Act);
    void SecretTapOnActRow(const std::string& ID, int Act, int Row);

    void LoadBackground(const std::string& ID, const Vector4QLM& Box, Colour Filling = {0.0f, 0.0f, 0.0f, 0.65f});

    // A line to tap.
    void LoadRow(const std::string& ID, const std::string& Caption, int FontSize, const Vector4QLM& Box, TapHandler Handler);

    std::string CornerButtonOrder; // the corners tapped so far
    int FramesCounted = 0;         // for the readout, which changes once a second
    double SecondsCounted = 0.0;
};
