#pragma once

#include "Scripts/Scene/HomeScreen/MenuPage.h"

// How a page lies on the screen, and its title and back button on the page's plate, in fractions of that.
struct PlateLook
{
    Vector4QLM Constraints;
    double TitleTop;
    double TitleBottom;
    double ShortTitleLeading; // the space beside a title of 7 characters, on either side
    double LongTitleLeading;  // and of 15
    Vector2 BackPosition;
    Vector2 BackSize;
    std::string Picture = "background_label_02.png"; // the plate itself
};

// A page on a plate of its own, with a title above and a button that leads back to the main page.
class PlatePage : public MenuPage
{
public:
    // Its IDs begin with the name.
    PlatePage(HomeScreenUI& PassedMenu, double FadeTimeMult, const std::string& PassedName, const PlateLook& PassedLook)
        : MenuPage(PassedMenu, FadeTimeMult), Name(PassedName), Look(PassedLook)
    {}

protected:
    void LoadPlateAndTitle(const std::string& Title); // the first fade step
    void LoadBackButton();

    // Places the above, and returns the plate's pixel box.
    Vector4QLM ArrangePlate();

private:
    const std::string Name;
    const PlateLook Look;
};
