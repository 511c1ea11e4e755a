/*
 * Makes the rows of a page: a caption on a plate with a slider, a check mark or a choice between
 * arrows beside it. The constructors load the parts into the page, and Arrange places them in the
 * pixel box of the row and shows the stored value. Input goes the other way: the handlers write
 * the new value to the store, and Arrange or ShowMark reads it back from there. The handlers hold
 * the row's address, so a row must stay where it was made for as long as its page takes input.
 */
#include "Scripts/Scene/HomeScreen/MenuRow.h"

#include "Scripts/Manager/AnimationManager.h"
#include "Scripts/Manager/ComponentManager.h"
#include "Scripts/Manager/DeviceManager.h"
#include "Scripts/Manager/EffectManager.h"
#include "Scripts/Manager/InventoryManager.h"
#include "Scripts/Manager/ScreenManager.h"
#include "Scripts/Scene/Progress.h"

#include <algorithm>
#include <cmath>

// Members are initialised in the order of their declaration, so Page must be declared before Plate
// and Text, which are loaded through it.
MenuRow::MenuRow(const RowCaption& Caption, double PassedCaptionEnd)
    : Page(Caption.Page),
      Plate(Page.LoadPlate(Caption.ImageID, "row_label_01.png", MenuPage::GlobalRowImageTint)),
      Text(Page.LoadText(Caption.TextID, Caption.Key, MenuPage::GlobalRowTextTint)),
      CaptionEnd(PassedCaptionEnd)
{
    Text->SetAlignment("left");
}

void MenuRow::Arrange(const Vector4QLM& Row)
{
    constexpr double Start = 0.5 - MenuPage::GlobalRowTextOffsetX;
    MenuPage::PlaceOn(Row, Plate, {0.5, 0.5}, {1.0, 1.0});
    // Turns the two ends of the caption into a centre and a width. If it began at 0.08 and ended
    // at 0.48, the centre would be 0.28 and the width 0.4.
    MenuPage::PlaceLineOn(Row, Text, {(Start + CaptionEnd) / 2.0, 0.5}, {CaptionEnd - Start, 1.0}, MenuPage::GlobalRowTextSize);
}

SliderRow::SliderRow(const RowCaption& Caption, const std::string& Prefix, const std::string& PassedKey,
                     std::function<void(double)> PassedFollow)
    : MenuRow(Caption, 0.48),
      Key(PassedKey),
      Follow(std::move(PassedFollow)),
      Bar(Page.LoadPlate(Prefix + "Slider_bar", "sliding_bar_line.png", MenuPage::GlobalSlidingBarTint)),
      Circle(Page.LoadSign(Prefix + "BarCircle", "sliding_bar_circle.png", MenuPage::GlobalSlidingBarCircleTint)),
      Knob(ComponentManagerRef()->LoadDragRectButtonWithCustomPosition(
          &Page, [this](const std::string&, DragEvent Event, const DragData&) { DragSliderButton(Event); }, Prefix + "Slider"))
{
    Knob->SetPositionOffset({0.5, 0.5});
    // As a child of the knob, the circle follows every drag without code of its own.
    Knob->AddChildComponent(Circle);
}

void SliderRow::Arrange(const Vector4QLM& Row)
{
    MenuRow::Arrange(Row);
    MenuPage::PlaceOn(Row, Bar, {0.726, 0.5}, {0.452, 0.2});
    // Read back from the bar just placed, so the ends of the slider follow the bar's real pixels.
    const Vector4QLM Line = Bar->GetComponentDimension();
    Start = std::lerp(Line.X, Line.Z, MenuPage::GlobalLeastSliderVal);
    End = std::lerp(Line.X, Line.Z, MenuPage::GlobalMostSliderVal);
    const double Side = MenuPage::GlobalSlidingBarCircleWidth * Row.GetSize().X;
    const double Value = InventoryManagerRef()->GetValueFromConfig(Key).As<double>();
    // Does the reverse of DragSliderButton: with ends at 300 and 500, a value of 0.25 puts the
    // knob at 350, and a knob at 350 reads as 0.25.
    MenuPage::Place(Knob, {std::lerp(Start, End, Value), Line.GetCenter().Y}, {Side, Side});
    const Vector2 First = Page.GetLeadingTopForXY({Start, Line.GetCenter().Y});
    const Vector2 Last = Page.GetLeadingTopForXY({End, Line.GetCenter().Y});
    // The bounds are a line without height, so the knob can move only sideways. They are given in
    // leading and top coordinates, not in the pixels used above.
    Knob->SetupRectBounds(Vector4QLM::FromEdges(First.X, First.Y, Last.X, Last.Y));
    // Relative to the knob, its parent, so no offset is needed.
    MenuPage::Place(Circle, {}, {Side, Side});
}

// Depends on the ends from the last Arrange. While the knob moves, only Follow hears of it, if
// there is one; the store gets the value once, when the drag ends.
void SliderRow::DragSliderButton(DragEvent Event)
{
    const double Value = std::clamp((Knob->GetComponentPosition().X - Start) / (End - Start), 0.0, 1.0);
    if (Event == DragEvent::Moved && Follow)
    {
        Follow(Value);
    }
    else if (Event == DragEvent::End)
    {
        InventoryManagerRef()->SetValueInConfig(Key, Value);
    }
}

CheckMarkRow::CheckMarkRow(const RowCaption& Caption, const std::string& Prefix, const std::string& PassedKey,
                           std::function<void(bool)> PassedApply)
    : MenuRow(Caption, 0.74),
      Key(PassedKey),
      Apply(std::move(PassedApply)),
      Area(ComponentManagerRef()->LoadTapRectButtonWithCustomPosition(
          &Page, [this](const std::string&) { TapOnCheckmark(); }, Prefix + "CheckMark")),
      Mark(Page.LoadSign(Prefix + "CheckMarkImage", "checkmark_01.png"))
{
    Area->SetPositionOffset({0.5, 0.5});
}

void CheckMarkRow::Arrange(const Vector4QLM& Row)
{
    MenuRow::Arrange(Row);
    // The whole row takes taps, not just the mark.
    MenuPage::PlaceOn(Row, Area, {0.5, 0.5}, {1.0, 1.0});
    const bool bIsWidePhone = DeviceManagerRef()->bIsMobile && ScreenManagerRef()->GetScreenAR() > 1.8;
    const double Side = (bIsWidePhone ? 0.0675 : 0.075) * Row.GetSize().X;
    MenuPage::Place(Mark, Layout::GetXYForLeadingTopFromBoundingBox({0.8, 0.5}, Row), {Side, Side});
    // Makes Arrange show a value that was changed elsewhere, too.
    ShowMark();
}

void CheckMarkRow::ShowMark()
{
    const bool bIsOn = InventoryManagerRef()->GetValueFromConfig(Key).As<bool>();
    Page.ChangeSign(Mark, bIsOn ? "checkmark_02.png" : "checkmark_01.png",
                    bIsOn ? MenuPage::GlobalCheckmarkTintEnabled : MenuPage::GlobalCheckmarkTintDisabled);
}

void CheckMarkRow::TapOnCheckmark()
{
    const bool bIsOn = !InventoryManagerRef()->GetValueFromConfig(Key).As<bool>();
    // Stored before Apply runs, so what Apply calls finds the new value, and ShowMark reads it as
    // well.
    InventoryManagerRef()->SetValueInConfig(Key, bIsOn);
    if (Apply)
    {
        Apply(bIsOn);
    }
    ShowMark();
}

ArrowRow::ArrowRow(const RowCaption& Caption, const std::string& PassedPrefix, const ArrowChoices& PassedChoices)
    : MenuRow(Caption, 0.45), Prefix(PassedPrefix), Choices(PassedChoices)
{
    for (const int Direction : {-1, 1})
    {
        const std::string ID = Prefix + (Direction < 0 ? "ArrowLeft" : "ArrowRight");
        const auto Tapped = [=, this](const std::string&) { TapOnArrow(Direction); };
        ComponentManagerRef()->LoadTapRectButtonWithCustomPosition(&Page, Tapped, ID)->SetPositionOffset({0.5, 0.5});
        ImageComponent* Arrow = Page.LoadSign(ID + "Image", "arrow_01.png", MenuPage::GlobalArrowTint);
        if (Direction < 0) // the same arrow, mirrored across
        {
            // Half a turn mirrors the arrow both across and down, and the flip takes the second
            // back.
            Arrow->SetComponentRotation(180.0);
            Arrow->FlipImageComponent(false, true);
        }
    }
    // One text for each choice, in the same order, so an index from Choices.Read fits both lists.
    for (const ArrowChoices::Choice& Each : Choices.All)
    {
        Texts.push_back(Page.LoadText(Prefix + "Text_" + Each.ID, Each.Text, {0.0f, 0.0f, 0.0f, 0.6f}));
    }
}

void ArrowRow::Arrange(const Vector4QLM& Row)
{
    MenuRow::Arrange(Row);
    constexpr double Left = 0.5;
    constexpr double Right = 0.89;
    const Vector2 ArrowSize{0.1, 0.65};
    for (const char* End : {"", "Image"})
    {
        MenuPage::PlaceOn(Row, Page.GetComponentByName(Prefix + "ArrowLeft" + End), {Left, 0.5}, ArrowSize);
        MenuPage::PlaceOn(Row, Page.GetComponentByName(Prefix + "ArrowRight" + End), {Right, 0.5}, ArrowSize);
    }
    const int Chosen = Choices.Read();
    const Vector2 TextSize{Right - Left, 1.0};
    // PlaceLineOn multiplies this by the height of the row, which leaves 0.065 of its width. A row
    // of 400 by 50 gives 0.52, and so letters of 26 pixels.
    const double LetterSize = 0.065 * Row.GetSize().X / Row.GetSize().Y;
    for (int Index = 0; Index < static_cast<int>(Texts.size()); ++Index)
    {
        // All the texts lie on the same spot, and the alpha below picks the one that is seen.
        MenuPage::PlaceLineOn(Row, Texts[Index], {(Left + Right) / 2.0, 0.5}, TextSize, LetterSize, Choices.All[Index].Font);
        Texts[Index]->SetComponentAlpha(Index == Chosen ? 1.0 : 0.0);
    }
}

void ArrowRow::TapOnArrow(int Direction)
{
    // A second tap would move texts that are still on their way, so it is dropped.
    if (AnimationManagerRef()->IsAnimating()) // a text still slides
    {
        return;
    }
    const int Count = static_cast<int>(Texts.size());
    const int Former = Choices.Read();
    // Adding Count keeps the remainder from going negative: with three choices, a step left from 0
    // gives 2, and a step right from 2 gives 0.
    const int Next = (Former + Direction + Count) % Count;
    Choices.Store(Next);
    // Must follow the storing, since it reads the new choice. It also brings the texts to their
    // resting place and size, from which the slide is worked out.
    Page.Arrange();

    constexpr double SlideTime = 0.35;
    TextRectComponent* Leaving = Texts[Former];
    TextRectComponent* Coming = Texts[Next];
    const Vector2 Middle = Coming->GetComponentPosition();
    const Vector2 Way{Direction * Coming->GetComponentSize().X, 0.0};
    const auto Slide = [&](TextRectComponent* Text, Vector2 From, Vector2 To) {
        Text->SetComponentToPosition(From);
        AnimationManagerRef()->MoveNodeToXY(&Page, Text, To, SlideTime, true, true, Curve::Quadratic);
    };
    // With the right arrow, the old text leaves to the left and the new one comes from the right,
    // each by the width of a text box; the left arrow turns this round.
    Slide(Leaving, Middle, Middle - Way);
    Slide(Coming, Middle + Way, Middle);
    // Arrange has already shown the new text and hidden the old one, so both are set back for the
    // fades.
    Leaving->SetComponentAlpha(1.0);
    Coming->SetComponentAlpha(0.0);
    EffectManagerRef()->AlphaFadeImage(&Page, Leaving, 0.0, 0.6 * SlideTime);
    // The new text starts after about 0.16 seconds, while the old one is still fading until 0.21,
    // and is full at about 0.33, just before the slide ends at 0.35.
    Coming->After(0.45 * SlideTime, [=, this] { EffectManagerRef()->AlphaFadeImage(&Page, Coming, 1.0, 0.5 * SlideTime); });
}

// The place in the list is also the number that is stored, so a new order would change what the
// saved numbers mean.
ArrowChoices GetDifficulties()
{
    return {.All = {{"0", "NORMAL_TEXT"}, {"1", "HARD_TEXT"}},
            .Read = [] { return IsHard() ? 1 : 0; },
            .Store = [](int Difficulty) { InventoryManagerRef()->SetValueInMain("Difficulty", Difficulty); }};
}
