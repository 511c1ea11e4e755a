#pragma once

#include "Scripts/Scene/HomeScreen/MenuPage.h"

#include <functional>
#include <string>
#include <vector>

class DragComponent;

// What a row begins with.
struct RowCaption
{
    MenuPage& Page;
    std::string ImageID;
    std::string TextID;
    std::string Key;
};

// A row on a menu page: a plate with a caption on its left, and on its right what the player sets there. It shows the stored value, and
// stores each change at once.
class MenuRow
{
public:
    // The caption's room ends at a fraction of the row's width.
    MenuRow(const RowCaption& Caption, double PassedCaptionEnd);
    virtual ~MenuRow() = default;

    virtual void Arrange(const Vector4QLM& Row); // in the row's pixel box

protected:
    MenuPage& Page;

private:
    ImageComponent* const Plate;
    TextRectComponent* const Text;
    const double CaptionEnd;
};

// A knob on a bar, for a setting from 0 to 1.
class SliderRow : public MenuRow
{
public:
    // Follow is told the value while the knob moves.
    SliderRow(const RowCaption& Caption, const std::string& Prefix, const std::string& PassedKey,
              std::function<void(double)> PassedFollow = {});

    void Arrange(const Vector4QLM& Row) override;

private:
    void DragSliderButton(DragEvent Event);

    const std::string Key;
    const std::function<void(double)> Follow;
    ImageComponent* const Bar;
    ImageComponent* const Circle;
    DragComponent* const Knob;
    double Start = 0.0; // where the knob stands at 0
    double End = 0.0;   // and at 1
};

// A setting that is on or off. The whole row takes the tap.
class CheckMarkRow : public MenuRow
{
public:
    // Apply is told the new value once it is stored.
    CheckMarkRow(const RowCaption& Caption, const std::string& Prefix, const std::string& PassedKey,
                 std::function<void(bool)> PassedApply = {});

    void Arrange(const Vector4QLM& Row) override;

private:
    void ShowMark();
    void TapOnCheckmark();

    const std::string Key;
    const std::function<void(bool)> Apply;
    BaseComponent* const Area;
    ImageComponent* const Mark;
};

// What a pair of arrows goes through, and how the choice is read and stored.
struct ArrowChoices
{
    struct Choice
    {
        std::string ID;
        std::string Text;
        std::string Font; // if it isn't the present language's
    };
    std::vector<Choice> All;
    std::function<int()> Read;
    std::function<void(int)> Store;
};

// The chosen text between two arrows. The next one slides in from the side of the arrow that brings it.
class ArrowRow : public MenuRow
{
public:
    ArrowRow(const RowCaption& Caption, const std::string& PassedPrefix, const ArrowChoices& PassedChoices);

    void Arrange(const Vector4QLM& Row) override;

private:
    void TapOnArrow(int Direction);

    const std::string Prefix;
    const ArrowChoices Choices;
    std::vector<TextRectComponent*> Texts;
};

// Normal or hard: the new-game page and the settings have a row for it.
ArrowChoices GetDifficulties();
