/*
 * Builds the page for a new game: a row for the difficulty, a message about it, and buttons to go
 * back or start. OnEnterTree loads the parts in fade steps and ends with Arrange, which places
 * them and also picks the message, so the message follows the difficulty whenever the page is
 * arranged. The start button itself does no more than call the menu's FadeInBlackRect.
 */
#include "Scripts/Scene/HomeScreen/StartPage.h"

#include "Scripts/Components/ImageComponent.h"
#include "Scripts/Components/TextRectComponent.h"
#include "Scripts/Manager/DeviceManager.h"
#include "Scripts/Manager/InventoryManager.h"
#include "Scripts/Math/Math.h"
#include "Scripts/Scene/GeneralUI/FitText.h"
#include "Scripts/Scene/HomeScreen/HomeScreenUI.h"
#include "Scripts/Scene/Progress.h"

#include <algorithm>

StartPage::StartPage(HomeScreenUI& PassedMenu)
    : PlatePage(PassedMenu, 1.25, "Start",
                {.Constraints = DeviceManagerRef()->bIsMobile ? Vector4QLM{0.0325, 1.95, 0.135, 1.3} : Vector4QLM{0.035, 2.1, 0.165, 1.575},
                 .TitleTop = 0.0025,
                 .TitleBottom = 1.0 / 5.25,
                 .ShortTitleLeading = 0.265,
                 .LongTitleLeading = 0.125,
                 .BackPosition = {0.2, 0.825},
                 .BackSize = {0.175, 0.16}})
{}

void StartPage::OnEnterTree()
{
    PlatePage::OnEnterTree();
    LoadPlateAndTitle("NEWGAME_TEXT");
    BeginFadeStep();
    DifficultyRow =
        std::make_unique<ArrowRow>(RowCaption{*this, "StartRowImage", "StartRowText", "DIFFICULTY_TEXT"}, "Difficulty", GetDifficulties());
    BeginFadeStep();
    LoadPlate("StartRowMessageImage", "row_label_03.png", GlobalRowImageTint);
    // Loaded empty, because Arrange sets the text that suits the difficulty.
    LoadText("StartRowMessageText", "", GlobalRowTextTint, true)->SetAlignment("left");
    BeginFadeStep();
    LoadBackButton();
    // Shares the fade step of the back button, so the two appear together.
    LoadMenuButton("StartButtonGoTapRect",
                   {LoadPlate("StartGoLabelImage", "button_label_02.png"), LoadText("StartGoText", "START_TEXT", GlobalButtonTextColor)},
                   [this] { Menu.FadeInBlackRect(); });
    Arrange();
}

void StartPage::Arrange()
{
    const Vector4QLM Plate = ArrangePlate();
    const Vector4QLM Row = GetPart(Plate, {0.5, 0.24}, {0.875, 0.155});
    DifficultyRow->Arrange(Row);
    // Letters are measured by the height of the difficulty row, also those of the message, whose
    // plate is much taller than a row.
    const double LetterSize = GlobalRowTextSize * Row.GetSize().Y;
    // StartRowText is the caption of DifficultyRow, so it is fitted after the row has been
    // arranged.
    FitText(*Get<TextRectComponent>("StartRowText"), 1, 0.95 * LetterSize, 0.5 * LetterSize);

    const InventoryManager& Store = *InventoryManagerRef();
    const Vector4QLM MessagePlate = GetPart(Plate, {0.5, 0.53}, {0.875, 0.445});
    auto* Message = Get<TextRectComponent>("StartRowMessageText");
    PlaceOn(MessagePlate, GetComponentByName("StartRowMessageImage"), {0.5, 0.5}, {1.0, 1.0});
    // The box is centred and twice the offset wide, so the text, aligned to the left, begins
    // GlobalRowTextOffsetX to the left of the plate's middle.
    PlaceOn(MessagePlate, Message, {0.5, 0.5}, {2.0 * GlobalRowTextOffsetX, 1.0});
    Message->SetText(IsHard() ? "HARDBODY_TEXT" : "NORMALBODY_TEXT");
    Message->SetCustomFont(Store.GetFontForCurrentLanguage());
    Message->SetLineSpacing(Store.IsLanguageWrittenInSigns() ? -2 : 1);
    FitText(*Message, 4, 0.8 * LetterSize, 0.4 * LetterSize);

    // The button grows with its caption, within limits: 4 characters count as 5 and give 0.3 of
    // the plate's width, 8 give 0.471, and 10 or more give 0.585.
    const int Length = std::clamp(Get<TextRectComponent>("StartGoText")->GetLengthOfVisibleText(), 5, 10);
    const Vector4QLM Go = GetPart(Plate, {0.675, 0.82}, {Math::LinearInterp(Length, 5.0, 10.0, 0.3, 0.585), 0.175});
    Place(GetComponentByName("StartButtonGoTapRect"), Go.GetCenter(), Go.GetSize());
    // The label and the text take a zero position, as they lie on the button and not directly on
    // the page.
    Place(GetComponentByName("StartGoLabelImage"), {}, Go.GetSize());
    PlaceLine(Get<TextRectComponent>("StartGoText"), {}, Go.GetSize() * GlobalTextOnPlate, 0.55 * Go.GetSize().Y);
}
