#pragma once

#include "Scripts/Scene/HomeScreen/MenuPage.h"

// The page with which the home screen opens: a column of buttons, and some day below them what the maker brings out next.
class MainPage : public MenuPage
{
public:
    explicit MainPage(HomeScreenUI& PassedMenu) : MenuPage(PassedMenu, 1.35) {}

    void Arrange() override;

protected:
    void OnEnterTree() override;

private:
    void AddButton(const std::string& Caption, std::function<void()> Chosen);
    Vector2 GrowButton(const std::string& Number, Vector2 NominalSize);

    void LoadNextChapter();
    void PlaceNextChapter();

    int NumButtons = 0;
};
