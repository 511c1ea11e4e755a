/*
 * Shows a picture larger than the view, which the player moves by dragging, wheel or pan. The
 * picture, a drag surface and the things on it share one panel, and Area holds that panel's place
 * on the design area. Every movement goes through ScrollBy, which limits it by what GetHidden
 * finds beyond the view's edges; the same figures decide which arrows are seen. Scrollable has to
 * run first, since it sets Area.
 */
#include "Scripts/Scene/BaseGameScene/BaseScrollableStoryElementScene.h"

#include "Scripts/Components/DragComponent.h"
#include "Scripts/Components/ImageComponent.h"
#include "Scripts/Components/TapComponent.h"
#include "Scripts/Manager/ScreenManager.h"
#include "Scripts/Math/Math.h"

#include <algorithm>
#include <ranges>

namespace
{
constexpr double MouseScrollAmtRel = 0.0095; // of the design area's width, per notch of the wheel
constexpr double TapThreshold = 0.009;       // of it: who drags no further has tapped
constexpr double Rounding = 0.001;           // of its width and height
constexpr double IdleAlpha = 0.2;
constexpr double MovingAlpha = 0.45;

// The arrows stand at the edges of the window, the left one beside the strip. Their centres, on the design area, lie between those for the
// narrowest window and for the widest.
struct EdgeArrow
{
    const char* ID;
    Vector2 AtNarrowest;
    Vector2 AtWidest;
    bool bPointsSideways = false;
};
const EdgeArrow EdgeArrows[] = {
    {"Up", {0.5, 0.045}, {0.5, 0.091}},
    {"Down", {0.5, 0.955}, {0.5, 0.91}},
    {"Left", {0.185, 0.475}, {0.12, 0.475}, true},
    {"Right", {0.925, 0.475}, {0.95, 0.475}, true},
};
}

// The picture that the player moves takes the place of the one that fills the view.
static SceneSettings WithoutBase(SceneSettings Settings)
{
    Settings.bShouldAutoLoadImage = false;
    return Settings;
}

// The setting is changed on the way to the base constructor, because the base keeps it as a
// constant.
BaseScrollableStoryElementScene::BaseScrollableStoryElementScene(const SceneSettings& Settings)
    : BaseStoryElementScene(WithoutBase(Settings))
{}

void BaseScrollableStoryElementScene::Scrollable(const ScrollableLook& PassedLook, const Action& Things)
{
    Look = PassedLook;
    SetListening(!Look.bScrollHorizontally);
    // Asked before Panel makes the component. On a later call the place scrolled to is kept.
    const bool bIsNew = !DoesComponentExistByName("Scrollable");
    BaseComponent* Shown = Panel("Scrollable", [&] {
        PictureAt("BaseScrollable", WholeView, GetFile(Look.Picture.File, Look.Picture), Look.Picture);
        DragComponent* Surface = Drag("BaseButtonScrollable", WholeView, [this](const std::string&, DragEvent Event, const DragData& Data) {
            DragBaseScrollableImage(Event, Data);
        });
        // The surface only reports the drag; ScrollBy then moves the whole panel, surface
        // included.
        Surface->bShouldMoveOnDrag = false;
        Surface->bShouldBringToFront = false;
        Surface->bShouldIgnoreBounds = true;
        Surface->bShouldIgnoreOvershooting = true;
        if (Things)
        {
            Things();
        }
    });
    Shown->SetSortsOwnDepths(true); // as a sketch card, the picture hides what lies below it
    for (const auto& Thing : Shown->GetChildren())
    {
        if (dynamic_cast<TapComponent*>(Thing.get()))
        {
            Thing->SetListening(false); // the surface takes the press, since it may become a drag
        }
    }
    if (bIsNew)
    {
        const Vector4QLM& Row = Shown->Place.Box;
        const Vector2 TopLeft{Row.X, Row.Z};
        // A box stores its right and bottom edges as reciprocals: a right edge at 1.25 is kept as
        // 0.8, and 1 / 0.8 gives 1.25 back. An Area that was set earlier wins over the panel's own
        // place.
        Area = Area.value_or(Rect{TopLeft, Vector2{1.0 / Row.Y, 1.0 / Row.W} - TopLeft});
        // A move by nothing still brings the picture within its limits.
        ScrollBy({});
    }
    for (const EdgeArrow& Each : EdgeArrows)
    {
        if (Look.InitialAlpha > 0.0 && (!Each.bPointsSideways || Look.bScrollHorizontally))
        {
            const std::string File = std::string("Assets/UI/InGame/StoryElements/StoryElement_Arrow") + Each.ID + ".png";
            const double Alpha = GetArrowAlpha(Each.ID, Look.InitialAlpha);
            ImageComponent* Arrow = PictureAt(Each.ID, {}, File, {.Alpha = Alpha});
            if (bIsNew)
            {
                ArrowAlphas[Each.ID] = Alpha;
                AddComponentToBeHiddenForScreenshot(Arrow);
            }
        }
    }
    PlaceArrows();
}

// How far the picture reaches beyond the view, in shares of the design area: Before at the left
// and top, After at the right and bottom. With no margins and a view from 0 to 1, a picture from
// -0.2 to 1.3 has 0.2 before and 0.3 after. A negative value is a gap. Margins are shares of the
// picture's height.
BaseScrollableStoryElementScene::Hidden BaseScrollableStoryElementScene::GetHidden() const
{
    const Vector2 TopLeft = GetLeadingTopForXY(ScreenManagerRef()->GetUIXYForLeadingTop({0.0, 0.0}));
    const Vector2 BottomRight = GetLeadingTopForXY(ScreenManagerRef()->GetUIXYForLeadingTop({1.0, 1.0}));
    Hidden Beyond{TopLeft + Vector2{0.0, Look.TopMargin * Area->Size.Y} - Area->Position,
                  Area->End() - BottomRight - Vector2{0.0, Look.BottomMargin * Area->Size.Y}};
    if (!Look.bScrollHorizontally)
    {
        // Zero on both sides holds the picture still sideways and keeps the side arrows hidden.
        Beyond.Before.X = Beyond.After.X = 0.0;
    }
    return Beyond;
}

void BaseScrollableStoryElementScene::ScrollBy(Vector2 Pixels)
{
    BaseComponent* Shown = GetComponentByName("Scrollable");
    if (!Shown)
    {
        return;
    }
    // A picture smaller than the view goes to its top left.
    const auto Hold = [](double Way, double Before, double After) { return std::min(std::max(Way, -After), Before); };
    const Hidden Beyond = GetHidden();
    const Vector2 Way = GetRelWidthHeightForAbsWidthHeight(Pixels);
    // With 0.2 hidden above and 0.3 below, a pull of 0.5 down moves 0.2 and one of 0.5 up moves
    // 0.3. For a picture of height 0.6 at 0.1, the limits are -0.1 and 0.3 the wrong way round;
    // Before is applied last and wins, so the picture moves by -0.1 to 0.
    Area->Position += {Hold(Way.X, Beyond.Before.X, Beyond.After.X), Hold(Way.Y, Beyond.Before.Y, Beyond.After.Y)};
    Shown->Place.Box = Vector4QLM::FromEdges(Area->Position.X, Area->Position.Y, Area->End().X, Area->End().Y);
    Shown->ResizeComponent();
}

// 0 is the start and 1 the end: 0.2 before and 0.3 after give 0.4. Where next to nothing is
// hidden, the result is 0 and the division is avoided.
Vector2 BaseScrollableStoryElementScene::GetScrolled() const
{
    const auto GetShare = [](double Before, double After) { return Before + After > Rounding ? Before / (Before + After) : 0.0; };
    const Hidden Beyond = GetHidden();
    return {GetShare(Beyond.Before.X, Beyond.After.X), GetShare(Beyond.Before.Y, Beyond.After.Y)};
}

void BaseScrollableStoryElementScene::DragBaseScrollableImage(DragEvent Event, const DragData& Data)
{
    // The lock stops movement only; the tap below is still recognised.
    if (!bLockScrolling)
    {
        ScrollBy(Data.Delta * Look.MovableMultiplier);
        FadeArrows(Event == DragEvent::End ? IdleAlpha : MovingAlpha);
    }
    if (Event == DragEvent::Start)
    {
        PressedAt = GetLastEventLocation();
    }
    else if (Event == DragEvent::End)
    {
        // Only the distance between press and release counts, not the way between them.
        if ((GetLastEventLocation() - PressedAt).Length() <= GetAbsWidthForRelWidth(TapThreshold))
        {
            TapOnPicture(GetLastEventLocation());
        }
    }
}

// Does by hand what the tap areas can't do while they don't listen, including the tests for
// whether they may be used. The newest area at the point gets the tap, and the search ends there.
void BaseScrollableStoryElementScene::TapOnPicture(Vector2 Point)
{
    for (const auto& Thing : GetComponentByName("Scrollable")->GetChildren() | std::views::reverse)
    {
        auto* Area = dynamic_cast<TapComponent*>(Thing.get());
        if (Area && bCanInteractWithTapComponents && Area->TakesInput() && Area->Contains(Point))
        {
            Area->TakeDrop(Point);
            return;
        }
    }
}

void BaseScrollableStoryElementScene::OnInput(InputEvent& Event)
{
    if (Event.Kind == InputKind::Wheel || Event.Kind == InputKind::Pan)
    {
        // Wheel and pan count in opposite directions. A positive result moves the picture down and
        // shows more of its top.
        const double Notches = Event.Kind == InputKind::Wheel ? Event.Delta.Y : -Event.Delta.Y;
        ScrollBy({0.0, Notches * GetAbsWidthForRelWidth(MouseScrollAmtRel)});
        FadeArrows(MovingAlpha);
    }
}

void BaseScrollableStoryElementScene::HandleResize()
{
    BaseStoryElementScene::HandleResize();
    // A new window shape changes what the view covers, so the limits are applied anew before the
    // arrows are judged.
    ScrollBy({});
    PlaceArrows();
}

bool BaseScrollableStoryElementScene::ShowsHotSpots() const
{
    // Once the picture exists, its own file decides and not the scene's folder.
    const auto* Shown = Get<ImageComponent>("BaseScrollable");
    return Shown ? Shown->IsTextureMissing() : BaseStoryElementScene::ShowsHotSpots();
}

void BaseScrollableStoryElementScene::PlaceArrows()
{
    const ScreenManager& Screen = *ScreenManagerRef();
    // The screen manager is asked without this scene's framing, so the arrows don't shift with it.
    const Vector2 ArrowSize = Screen.GetAbsWidthHeightForRelWidthHeight({0.175, 0.09});
    for (const EdgeArrow& Each : EdgeArrows)
    {
        if (BaseComponent* Arrow = GetComponentByName(Each.ID))
        {
            const double Width = Math::LinearInterp(Screen.GetViewableAR(), Layout::MinAR, Layout::MaxAR, 0.0, 1.0);
            // Halfway between the two shapes, the upper arrow's centre is at a height of 0.045 +
            // 0.046 * 0.5 = 0.068.
            const Vector2 Centre = Each.AtNarrowest + (Each.AtWidest - Each.AtNarrowest) * Width;
            Arrow->SetPositionOffset({0.5, 0.5});
            Arrow->SetSizeOfRect(Each.bPointsSideways ? Vector2{ArrowSize.Y, ArrowSize.X} : ArrowSize);
            Arrow->SetComponentToPosition(Screen.GetXYForLeadingTop(Centre));
        }
    }
}

double BaseScrollableStoryElementScene::GetArrowAlpha(const std::string& ID, double Alpha) const
{
    const Hidden Beyond = GetHidden();
    const double More = ID == "Up" ? Beyond.Before.Y : ID == "Down" ? Beyond.After.Y : ID == "Left" ? Beyond.Before.X : Beyond.After.X;
    // The tolerance keeps a tiny remainder of the arithmetic from showing an arrow at the very
    // end.
    return More > Rounding ? Alpha : 0.0;
}

void BaseScrollableStoryElementScene::FadeArrows(double Alpha)
{
    for (const EdgeArrow& Each : EdgeArrows)
    {
        BaseComponent* Arrow = GetComponentByName(Each.ID);
        const double Goal = Arrow ? GetArrowAlpha(Each.ID, Alpha) : 0.0;
        // Drag events come in quick succession, so a fade starts only when the goal differs from
        // the last one; otherwise each event would start it over.
        if (Arrow && std::exchange(ArrowAlphas[Each.ID], Goal) != Goal)
        {
            StopTweenForComponent(Arrow);
            Fade(Each.ID, Goal, Goal > 0.0 ? 0.225 : 0.15);
        }
    }
}
