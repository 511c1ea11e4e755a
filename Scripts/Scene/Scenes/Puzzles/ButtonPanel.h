#pragma once

#include "Scripts/Scene/BaseGameScene/BuiltScene.h"
#include "Scripts/Scene/BaseGameScene/CycleLock.h"

// One of the buttons of a panel, each of which is in or out on its own. While it is in, its picture is gone.
struct PanelButton
{
    std::string ID;
    std::string Picture; // its ID
    std::string File;    // as a picture's
    SoundCue GoesIn;
    SoundCue GoesOut;
    double Seconds = 0.2;
};

// Buttons are parts of a lock with two positions, 0 for out. One that still moves can't be pressed.
inline void PressPanelButton(BuiltScene& Panel, CycleLock& Buttons, int Number, const PanelButton& Look)
{
    const double Alpha = Panel.GetComponentByName(Look.Picture)->GetComponentAlpha();
    const bool bStillMoves = Alpha > 0.0 && Alpha < 1.0;
    if (bStillMoves || Panel.IsPuzzleComplete()) { return; }
    Buttons.Turn(Number);
    Panel.Sound(Buttons.GetPosition(Number) == 1 ? Look.GoesIn : Look.GoesOut);
    Panel.ShowMove(Look.Seconds);
}

// For Build.
inline void ShowPanelButton(BuiltScene& Panel, CycleLock& Buttons, int Number, const PanelButton& Look)
{
    Panel.Picture(Look.Picture, {.File = Look.File, .Alpha = 1.0 - Buttons.GetPosition(Number)});
    Panel.Tap(Look.ID, [=, &Panel, &Buttons] { PressPanelButton(Panel, Buttons, Number, Look); });
}
