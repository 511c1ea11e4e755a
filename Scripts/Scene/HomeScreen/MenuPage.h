#pragma once

#include "Scripts/Scene/GeneralUI/BaseUIScene.h"

#include <functional>
#include <map>
#include <vector>

class HomeScreenUI;

// A page of the home screen's menu: the main page, the settings or the page that starts a new game. It shows what the stores hold, and
// lives only while the player sees it. Its elements come and go one after another, and until all are there it takes no input.
class MenuPage : public BaseUIScene
{
public:
    // The factor slows its fades down.
    MenuPage(HomeScreenUI& PassedMenu, double PassedFadeTimeMult) : Menu(PassedMenu), FadeTimeMult(PassedFadeTimeMult) {}

    // Places everything for the present window, language and values.
    virtual void Arrange() = 0;

    // A page that leaves tells after how many seconds the next one may come, and deletes itself when nothing of it is seen any more.
    double FadeOut();
    void FadeIn(double Delay);

    void HandleResize() override;
    Node& GetLayer(const std::string& PlaceID) override;

    // Plates are given as their pixel boxes, and what lies on them by its centre and its size in fractions of the plate. The letters of a
    // line are so high as a fraction of the line's height.
    static Vector4QLM GetPart(const Vector4QLM& Plate, Vector2 Centre, Vector2 Size);
    static void PlaceOn(const Vector4QLM& Plate, BaseComponent* Component, Vector2 Centre, Vector2 Size);
    static void PlaceLineOn(const Vector4QLM& Plate, TextRectComponent* Line, Vector2 Centre, Vector2 Size, double LetterSize,
                            const std::string& Font = "");

protected:
    // What is loaded from now on fades together: when it is its turn, or as a frame around the others, or after them and slowly.
    enum class FadeTurn { Next, FirstInLastOut, LastInFirstOut };
    void BeginFadeStep(FadeTurn Turn = FadeTurn::Next);

    void LoadMenuButton(const std::string& ID, std::initializer_list<BaseComponent*> Carried, std::function<void()> Chosen);
    void OnButtonChosen(const std::string& ButtonID) override { Buttons.at(ButtonID)(); }

    HomeScreenUI& Menu;

private:
    struct FadeStep
    {
        Node* Elements;
        FadeTurn Turn;
    };

    // Returns the seconds until it is the next page's turn, or the player's.
    double Fade(bool bFadeIn, double Delay);

    const double FadeTimeMult;
    std::vector<FadeStep> FadeSteps;
    std::map<std::string, std::function<void()>> Buttons;
};
