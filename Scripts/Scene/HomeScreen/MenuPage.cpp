/*
 * Fades a page's elements in and out in steps and gives its subclasses the means to place parts on
 * plates. A subclass opens a step with BeginFadeStep, and what it loads next goes into that step's
 * node through GetLayer. FadeOut and FadeIn both run on Fade, whose result tells when the next
 * page or the player may go on.
 */
#include "Scripts/Scene/HomeScreen/MenuPage.h"

#include "Scripts/Manager/EffectManager.h"

#include <algorithm>

constexpr double FadeSceneDelayTimeForComponents = 0.045; // a tick
constexpr double FadeSceneTimePerComponent = 0.25;

void MenuPage::BeginFadeStep(FadeTurn Turn)
{
    FadeSteps.push_back({Create<Node>(), Turn});
}

Node& MenuPage::GetLayer(const std::string&)
{
    // Needs an open step: a page must call BeginFadeStep before it loads its first element.
    return *FadeSteps.back().Elements;
}

double MenuPage::Fade(bool bFadeIn, double Delay)
{
    DisableInteractionOfComponents();
    // Only steps of the kind Next take up time; the others share the first or the last tick.
    const auto NumTicks = std::ranges::count(FadeSteps, FadeTurn::Next, &FadeStep::Turn);
    const double TickTime = FadeSceneDelayTimeForComponents * FadeTimeMult;
    int NextTick = 0;
    for (const auto& [Elements, Turn] : FadeSteps)
    {
        // A frame starts at tick 0 on the way in and at the last tick on the way out, and
        // LastInFirstOut does the reverse. With five buttons and a factor of 1.35, a tick is
        // 0.06075 seconds, the teaser comes in at 0.243, and the result is 0.30375.
        const auto Tick = Turn == FadeTurn::Next ? NextTick++ : (Turn == FadeTurn::FirstInLastOut) == bFadeIn ? 0 : NumTicks - 1;
        const double Seconds = FadeSceneTimePerComponent * FadeTimeMult * (Turn == FadeTurn::LastInFirstOut ? 2.0 : 1.0);
        After(Delay + Tick * TickTime,
              [=, this, Faded = Elements] { EffectManagerRef()->AlphaFadeImage(this, Faded, bFadeIn ? 1.0 : 0.0, Seconds); });
    }
    return Delay + NumTicks * TickTime;
}

void MenuPage::FadeIn(double Delay)
{
    for (const FadeStep& Step : FadeSteps)
    {
        // Hidden at once, as the fade may start only after the page before has left.
        Step.Elements->SetAlpha(0.0f);
    }
    After(Fade(true, Delay), [this] { EnableInteractionOfComponents(); });
}

double MenuPage::FadeOut()
{
    const double End = Fade(false, 0.0);
    // The result marks when the last step is under way, not when it has faded, so a second is
    // added before the page goes.
    After(End + 1.0, [this] { Free(); });
    return End;
}

void MenuPage::HandleResize()
{
    BaseUIScene::HandleResize();
    Arrange();
}

Vector4QLM MenuPage::GetPart(const Vector4QLM& Plate, Vector2 Centre, Vector2 Size)
{
    // On a plate at 100, 200 that is 400 wide and 100 high, a centre of 0.5, 0.5 and a size of
    // 0.5, 0.2 give the box from 200, 240 to 400, 260.
    const Vector2 TopLeft = Plate.GetPosition() + Plate.GetSize() * (Centre - Size / 2.0);
    const Vector2 BottomRight = TopLeft + Plate.GetSize() * Size;
    return {TopLeft.X, TopLeft.Y, BottomRight.X, BottomRight.Y};
}

void MenuPage::PlaceOn(const Vector4QLM& Plate, BaseComponent* Component, Vector2 Centre, Vector2 Size)
{
    const Vector4QLM Part = GetPart(Plate, Centre, Size);
    Place(Component, Part.GetCenter(), Part.GetSize());
}

void MenuPage::PlaceLineOn(const Vector4QLM& Plate, TextRectComponent* Line, Vector2 Centre, Vector2 Size, double LetterSize,
                           const std::string& Font)
{
    const Vector4QLM Part = GetPart(Plate, Centre, Size);
    PlaceLine(Line, Part.GetCenter(), Part.GetSize(), LetterSize * Part.GetSize().Y, Font);
}

void MenuPage::LoadMenuButton(const std::string& ID, std::initializer_list<BaseComponent*> Carried, std::function<void()> Chosen)
{
    LoadButton(ID, Carried);
    Buttons[ID] = std::move(Chosen);
}
