#pragma once

#include "Scripts/Components/Handlers.h"
#include "Scripts/Scene/InGameUI/BaseInGameUIPopupScene.h"

struct Hint;
struct PuzzleHint;

// Gives hints. For many puzzles they are pictures: it is the window that shows them one by one and, with the last, offers to solve the
// puzzle.
class HintUI : public BaseInGameUIPopupScene
{
public:
    HintUI();

    // Gives the player the one help that fits the moment: with the puzzle in view, else with the next step of the act.
    void GetHintForAct(int Act);

    void HandleResize() override;

protected:
    void OnEnterTree() override;

private:
    bool SayHint(const std::vector<Hint>& List); // false when none of them fits
    void LoadHint(const PuzzleHint& NewHint);
    void ShowHintImage(int Number);
    void SetSizeOfAllComponents();
    void DragHintButton(const std::string& ButtonID, DragEvent Event);

    const PuzzleHint* LoadedHint = nullptr; // none until the window is opened for the first time
    int CurrentHintNumber = 1;              // of its pictures, counted from 1
};
