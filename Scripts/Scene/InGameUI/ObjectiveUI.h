#pragma once

#include "Scripts/Scene/InGameUI/BaseInGameUIPopupScene.h"

// The note on which the player's present objective is written, with a list that is ticked off. It hangs from the toolbar's icon, which is
// there only while there is an objective.
class ObjectiveUI : public BaseInGameUIPopupScene
{
public:
    ObjectiveUI();

    // Follows the progress. The icon may flash to tell the player of a change.
    void UpdateObjectiveText(bool bShouldFlashObjectiveIcon = false, bool bOnlyFlashOnce = false);

    bool FadeOutWindow() override;
    void HandleResize() override;

protected:
    void OnEnterTree() override;

private:
    void AddCheckmark(const std::string& Text, bool bIsDone);
    void SetObjectiveSize();
    double PlaceObjective(double Growth);

    int NumCheckmarks = 0;
};
