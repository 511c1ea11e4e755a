#pragma once

#include "Scripts/Scene/GeneralUI/PromptUI.h"

struct TourStep;

// Offers the player of the first game a tour of the interface: one part of it after another is raised out of the dark and explained beside
// it. Nothing opens it.
class PromptTooltipUI : public PromptUI
{
public:
    PromptTooltipUI();

    // Tours of a single step.
    void FadePromptForCamera() { BeginAt("camera"); }
    void FadePromptForAlbum() { BeginAt("album"); }

    std::string CurrentTutorial = "main"; // the name of its step; "none" when the tour is over

    // Who opens the prompt may want to hear "yes" when the tour begins, "no" when the player wants none and "done" at its end.
    std::function<void(const std::string&)> OnPromptEnd = [](const std::string&) {};

    void HandleResize() override;

protected:
    void OnEnterTree() override;
    void OnButtonChosen(const std::string& ButtonID) override;

private:
    void BeginAt(const std::string& Name);
    void LoadStep(const std::string& Name);
    void PlaceStep();
    void End();
};
