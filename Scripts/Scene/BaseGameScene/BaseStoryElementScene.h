#pragma once

#include "Scripts/Scene/BaseGameScene/BuiltScene.h"

#include <optional>

// Something in a view that the player can look at up close: a picture over the whole view.
struct CloseUp
{
    PictureLook Picture;
    Changes Gives; // that the player has seen it
    SoundCue Sound;
    Action Tapped = [] {}; // on the close-up itself
    Action Things = [] {}; // names what lies on it: pictures, things to take
};

// A view with something to look at up close. A tap on the close-up's outline, the row "SceneStoryForeground" of the layout, does what it
// says; a tap beside it puts it away.
class BaseStoryElementScene : public BuiltScene
{
public:
    using BuiltScene::BuiltScene;

protected:
    Action Examine(const CloseUp& Thing);
    virtual void PutAway();

    // An arrow at the left or right edge ("Left", "Right") that turns a page.
    void PageArrow(const std::string& Side, Action Turn);

    void BuildAbove() override;

    std::optional<CloseUp> Examined; // while it is open

private:
    void ShowOrHide(const std::optional<CloseUp>& Thing, const Changes& Gives = {});
};
