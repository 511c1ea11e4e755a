#pragma once

#include "Scripts/Scene/GeneralUI/PromptUI.h"

// After a finished game it asks for a review, until the player has agreed once.
class RequestReviewUI : public PromptUI
{
public:
    RequestReviewUI()
        : PromptUI({.UIPromptID = "RequestReviewPromptUI", .TitleText = "REQUESTREVIEW_TITLE", .MessageText = "REQUESTREVIEW_BODY"})
    {}

protected:
    void OnButtonChosen(const std::string& ButtonID) override;
};
