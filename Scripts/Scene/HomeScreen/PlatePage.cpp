/*
 * Loads and lays out what the plate pages have in common. A derived page calls LoadPlateAndTitle,
 * loads its own parts and the back button, and then calls ArrangePlate, which looks the loaded
 * parts up by their IDs. The pixel box it returns is what the page places its own parts in.
 */
#include "Scripts/Scene/HomeScreen/PlatePage.h"

#include "Scripts/Components/ImageComponent.h"
#include "Scripts/Components/TextRectComponent.h"
#include "Scripts/Manager/ScreenManager.h"
#include "Scripts/Math/Math.h"
#include "Scripts/Scene/HomeScreen/HomeScreenUI.h"
#include "Scripts/Scene/HomeScreen/MainPage.h"

void PlatePage::LoadPlateAndTitle(const std::string& Title)
{
    BeginFadeStep(FadeTurn::FirstInLastOut);
    LoadPlate(Name + "BackgroundImage", Look.Picture);
    BeginFadeStep();
    LoadPlate(Name + "TitleImage", "button_label_03.png", GlobalTitleImageTint);
    LoadText(Name + "TitleText", Title, GlobalTitleTextTint);
}

// Begins no fade step of its own, so the button joins the step that the caller began last.
void PlatePage::LoadBackButton()
{
    LoadMenuButton(
        Name + "ButtonBackTapRect",
        {LoadPlate(Name + "BackLabelImage", "button_label_01.png"), LoadSign(Name + "BackArrowImage", "arrow_02.png", GlobalBackArrowTint)},
        [this] { Menu.FadeScene(std::make_unique<MainPage>(Menu)); });
}

Vector4QLM PlatePage::ArrangePlate()
{
    const ScreenManager& Screen = *ScreenManagerRef();
    const Vector2 TopLeft = Screen.GetScreenSpaceXYForLeadingTop({Look.Constraints.X, Look.Constraints.Z});
    // The right and bottom edges are stored as divisors: 2.0 and 1.1 put them at 0.5 and about
    // 0.909 of the screen.
    const Vector2 BottomRight = Screen.GetScreenSpaceXYForLeadingTop({1.0 / Look.Constraints.Y, 1.0 / Look.Constraints.W});
    const Vector4QLM Plate{TopLeft.X, TopLeft.Y, BottomRight.X, BottomRight.Y};
    PlaceOn(Plate, GetComponentByName(Name + "BackgroundImage"), {0.5, 0.5}, {1.0, 1.0});

    auto* Title = Get<TextRectComponent>(Name + "TitleText");
    // With leadings of 0.3 and 0.165, a title of 11 characters gets 0.2325 on either side and
    // keeps 0.535 of the plate's width.
    const double Leading = Math::LinearInterp(Title->GetLengthOfVisibleText(), 7.0, 15.0, Look.ShortTitleLeading, Look.LongTitleLeading);
    const Vector2 TitleCentre{0.5, (Look.TitleTop + Look.TitleBottom) / 2.0};
    const Vector2 TitleSize{1.0 - 2.0 * Leading, Look.TitleBottom - Look.TitleTop};
    PlaceOn(Plate, GetComponentByName(Name + "TitleImage"), TitleCentre, TitleSize);
    PlaceLineOn(Plate, Title, TitleCentre, TitleSize * GlobalTextOnPlate, GlobalTitleTextSize);

    PlaceOn(Plate, GetComponentByName(Name + "ButtonBackTapRect"), Look.BackPosition, Look.BackSize);
    for (const char* Picture : {"BackLabelImage", "BackArrowImage"})
    {
        Place(GetComponentByName(Name + Picture), {}, Plate.GetSize() * Look.BackSize);
    }
    return Plate;
}
