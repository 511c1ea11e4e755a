#pragma once

#include "Scripts/Components/Handlers.h"
#include "Scripts/Scene/BaseContainerScene.h"

#include <initializer_list>

class DragComponent;
class ImageComponent;
class TextRectComponent;

// The base of the home screen's menu and of every prompt: their common look, and buttons that yield under the finger.
class BaseUIScene : public BaseContainerScene
{
public:
    BaseUIScene()
    {
        RootAssetPath = "Assets/";
        AssetPath = "UI/General/";
    }

    // Colours. Titles, rows and buttons are plates with a text on them.
    static constexpr Colour GlobalTitleImageTint{1.0f, 236 / 255.0f, 209 / 255.0f};
    static constexpr Colour GlobalTitleTextTint{0.0f, 0.0f, 0.0f, 0.85f};
    static constexpr Colour GlobalRowImageTint{0.92f, 0.92f, 0.92f};
    static constexpr Colour GlobalRowTextTint{0.0f, 0.0f, 0.0f, 0.685f};
    static constexpr Colour GlobalButtonTint{1.0f, 227 / 255.0f, 209 / 255.0f};
    static constexpr float GlobalButtonsPressTint = 0.9f; // how bright a pressed one is
    static constexpr Colour GlobalButtonTextColor{0.0f, 0.0f, 0.0f, 0.85f};
    static constexpr Colour GlobalSlidingBarTint{38 / 255.0f, 38 / 255.0f, 38 / 255.0f, 130 / 255.0f};
    static constexpr Colour GlobalSlidingBarCircleTint{77 / 255.0f, 77 / 255.0f, 77 / 255.0f, 180 / 255.0f};
    static constexpr Colour GlobalCheckmarkTintEnabled{1.0f, 1.0f, 1.0f, 0.45f};
    static constexpr Colour GlobalCheckmarkTintDisabled{1.0f, 1.0f, 1.0f, 0.25f};
    static constexpr Colour GlobalArrowTint{0.2f, 0.2f, 0.2f, 0.5f};
    static constexpr Colour GlobalBackArrowTint{0.0f, 0.0f, 0.0f, 0.55f};

    static constexpr double GlobalButtonPressScale = 0.95;

    // Sizes of letters, as fractions of the plate's height, and where a row's text starts: so much of its width left of its centre.
    static constexpr double GlobalTitleTextSize = 0.585;
    static constexpr double GlobalRowTextSize = 0.55;
    static constexpr double GlobalRowTextOffsetX = 0.455;
    static constexpr Vector2 GlobalTextOnPlate{0.95, 1.0}; // the part of a plate that a text in its middle takes

    // Sliders: the ends of the knob's way on its bar, and the knob's width on its row.
    static constexpr double GlobalLeastSliderVal = 0.15;
    static constexpr double GlobalMostSliderVal = 0.85;
    static constexpr double GlobalSlidingBarCircleWidth = 0.1;

    // What everything is made of. Pictures and texts stand at their centre. Without art a plate is plain, for the texts on it say enough,
    // and a sign such as an arrow has its own colours.
    ImageComponent* LoadPlate(const std::string& ID, const std::string& Picture, Colour Tint = {});
    ImageComponent* LoadSign(const std::string& ID, const std::string& Picture, Colour Tint = {});
    void ChangeSign(ImageComponent* Sign, const std::string& Picture, Colour Tint);
    TextRectComponent* LoadText(const std::string& ID, const std::string& Key, Colour Ink, bool bIsMultiline = false);

    // Sizes and points in pixels.
    static void Place(BaseComponent* Component, Vector2 Centre, Vector2 Size);

    // A line of text, in the present language's font or in a given one. Letters that are too large for its size shrink.
    static void PlaceLine(TextRectComponent* Line, Vector2 Centre, Vector2 Size, double LetterSize, const std::string& Font = "");

    // A button yields to a press, and is chosen when that press ends, wherever that is: then this is true.
    static bool FollowPress(BaseComponent& Button, DragEvent Event, Colour Tint);

protected:
    // A button stands at its centre and carries its picture and its caption, which lie centred on it.
    DragComponent* LoadButton(const std::string& ID, std::initializer_list<BaseComponent*> Carried);

    virtual void DragButton(const std::string& ButtonID, DragEvent Event);

    virtual void OnButtonChosen(const std::string& ButtonID) = 0;
};
