#pragma once

#include "Scripts/Scene/InGameUI/BaseInGameUIScene.h"

// Shows what the player's character says, on a plate at the top between the icons. A new remark replaces the one on show.
class LabelUI : public BaseInGameUIScene
{
public:
    LabelUI();

    // A key is shown in the present language, any other text as it is.
    void AnimateLabel(const std::string& NewLabelText, double AnimationTime);

    void HandleResize() override;

protected:
    void OnEnterTree() override;

private:
    void PlaceLabel();
    void FitLabelText();

    CallId FadeOutCall = 0;
};
