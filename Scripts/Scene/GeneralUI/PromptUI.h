#pragma once

#include "Scripts/Scene/GeneralUI/BaseUIScene.h"

#include <vector>

// What a prompt is constructed with. Texts are keys of the table of texts.
struct PromptSettings
{
    std::string UIPromptID; // the prompt's name
    std::string TitleText;
    std::string MessageText;
    std::vector<std::string> ButtonText{"YES_TEXT", "NO_TEXT"}; // the first lies on the right, the second on the left, a third between them
    int Depth = 1;
    double BlackRectAlpha = 0.4; // how much it darkens what lies below it
};

// A question above everything else: a plate with a title, a message of up to six lines and two or three buttons, "PromptButton1" and so
// on. While it shows, nothing below it can be tapped. It is hidden until it is faded in, and every button fades it out again.
class PromptUI : public BaseUIScene
{
public:
    explicit PromptUI(const PromptSettings& PassedSettings);

    bool bIsPromptFading = false; // its buttons do nothing meanwhile
    void FadePrompt(bool bFadeIn);

    void SetPromptText(const std::string& Title, const std::string& Message, const std::vector<std::string>& Captions);

    // Lays it out for the present window and language.
    void UpdatePrompt();

    void HandleResize() override;
    void OnTweenComplete(Node* Obj, const std::string& Key) override;

    Node& GetLayer(const std::string&) override { return Body ? *Body : *this; }

protected:
    void OnEnterTree() override;
    void DragButton(const std::string& ButtonID, DragEvent Event) override;
    void OnButtonChosen(const std::string& ButtonID) override;

    Node* Body = nullptr; // the plate with all that lies on it

private:
    const PromptSettings Settings;
};
