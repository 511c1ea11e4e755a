#pragma once

#include "Scripts/Scene/BaseGameScene/BaseStoryElementScene.h"

struct ScrollableLook
{
    PictureLook Picture;
    bool bScrollHorizontally = false;
    double MovableMultiplier = 0.75; // how far it moves per movement of the finger
    double TopMargin = 0.0;          // these shift the limits at which its edges stop, by fractions of its size
    double BottomMargin = 0.0;
    double LeftMargin = 0.0;
    double RightMargin = 0.0;
    double TapRange = 0.009;   // of the view's width and height: who drags no further has tapped
    double InitialAlpha = 0.5; // of the arrows that show where there is more of it; 0: there are none
};

// A view with a picture that is larger than it: a document, a board, what a telescope shows. The player drags it, or turns the wheel if it
// only goes up and down. The row "Scrollable" of the layout says where it lies at first.
class BaseScrollableStoryElementScene : public BaseStoryElementScene
{
public:
    explicit BaseScrollableStoryElementScene(const SceneSettings& Settings);

    void HandleResize() override;
    bool ShowsHotSpots() const override;

protected:
    // Things lie on the picture and move with it: their rows are fractions of it.
    void Scrollable(const ScrollableLook& PassedLook, const Action& Things = {});

    // Runs on every event of a drag. Scenes redefine it when it matters where the player lets go.
    virtual void DragBaseScrollableImage(DragEvent Event, const DragData& Data);

    // Runs on every movement, and after the window has changed. Scenes redefine it for what moves against the picture.
    virtual void ScrollBy(Vector2 Pixels);

    // Where the picture stands between its limits: 0 shows its left or top edge, 1 the right or bottom one.
    Vector2 GetScrolled() const;

    bool bLockScrolling = false;

    void OnInput(InputEvent& Event) override;

private:
    // How much of the picture lies beyond the edges of the view, in fractions of the design area.
    struct Hidden
    {
        Vector2 Before; // the left and the top edge
        Vector2 After;  // the right and the bottom edge
    };
    Hidden GetHidden() const;

    void TapOnPicture(Vector2 Point);
    void PlaceArrows();
    void FadeArrows(double Alpha, bool bAtOnce = false);
    double GetArrowAlpha(const std::string& ID, double Alpha) const;

    std::optional<Rect> Area; // of the picture on the design area. It stays while the picture is put away
    ScrollableLook Look;
    Vector2 PressedAt;
    Vector2 Ahead;                             // how far the pointer has dragged beyond an edge, in pixels
    std::map<std::string, double> ArrowAlphas; // to which the arrows fade
};
