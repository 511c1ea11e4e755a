/*
 * Moves a wide picture behind a fixed mask. Aiming and sway both end in ScrollBy, which lays sway
 * and kick on top of the dragged position and keeps that shift in Offset. GetAim takes Offset off
 * again, so the aim doesn't tremble with the hand. LookThrough must come first, since aiming looks
 * up the component it makes.
 */
#include "Scripts/Scene/BaseGameScene/Custom/ScopeScene.h"

#include "Engine/Draw/Canvas.h"
#include "Engine/System/Program.h"
#include "Scripts/Manager/Layout.h"

constexpr Vector2 Crosshair{0.51484, 0.47941}; // of the mask

void ScopeScene::LookThrough(const ScopeLook& PassedLook, const Action& Things)
{
    Scope = PassedLook;
    // Asked before Scrollable makes the component: a rebuild must neither reset the aim nor start
    // a second sway.
    const bool bIsNew = !DoesComponentExistByName("Scrollable");
    Scrollable({.Picture = {.Fades = {.In = 0.6}}, // else it shines through the mask while both come
                .bScrollHorizontally = true,
                .MovableMultiplier = Scope.MovableMultiplier,
                .TopMargin = Scope.TopMargin,
                .BottomMargin = Scope.BottomMargin,
                .TapRange = 0.0, // who takes aim moves it by a hair's breadth
                .InitialAlpha = 0.0},
               Things);
    GetComponentByName("Scrollable")->SetDepth(-2000); // below the mask, which as a stand-in lies far back, too
    PictureFile("particlemask", WholeView, RootAssetPath + "Scene50/scene50_bino.png");
    if (bIsNew)
    {
        if (Scope.FirstAim)
        {
            AimAt(*Scope.FirstAim, 0.0);
        }
        SwayOn();
    }
}

void ScopeScene::OnDraw(Canvas& Target) const
{
    if (ShowsHotSpots())
    {
        Target.Picture(GetBackdrop(), GetComponentByName("BaseScrollable")->GetComponentDimension().Vector4QLMToRect());
    }
}

Vector2 ScopeScene::GetAim() const
{
    const Placement& Shown = GetComponentByName("Scrollable")->Place;
    // With Point.X at -0.5, Size.X at 2 and no Offset, X is (0.51484 + 0.5) / 2 = 0.50742.
    return (Crosshair - Shown.Point + Offset) / Shown.Size;
}

double ScopeScene::GetDistanceFromAim(Vector2 Point) const
{
    const Placement& Shown = GetComponentByName("Scrollable")->Place;
    return Layout::GetDistance(GetAim() * Shown.Size, Point * Shown.Size) / Shown.Size.X;
}

void ScopeScene::AimAt(Vector2 Point, double Seconds)
{
    const auto Step = [=, this, From = GetAim()](double Share) {
        // Measured from the present aim, so other movement is made up for. On the way from 0.2 to
        // 0.6, a Share of 0.5 wants 0.4; an aim of 0.3 gives a Way of -0.1 of the picture's size.
        const Vector2 Way = GetAim() - From - (Point - From) * Share;
        ScrollBy(GetAbsWidthHeightForRelWidthHeight(Way * GetComponentByName("Scrollable")->Place.Size));
    };
    if (Seconds > 0.0)
    {
        Animate(Seconds, Step, {}, Curve::Quadratic);
    }
    else
    {
        Step(1.0);
    }
}

void ScopeScene::Kick(double Way, double Seconds, Curve Course, Ease Easing)
{
    // Sets Kicked alone; the running sway brings it to the screen with its next ScrollBy.
    Animate(
        Seconds, [=, this, From = Kicked](double Share) { Kicked = From + (Way - From) * Share; }, {}, Course, Easing);
}

void ScopeScene::SwayOn()
{
    Random& Chance = Program::Get().Chance;
    const double Widest = Scope.Sway * Unrest;
    const Vector2 To{Chance.Real(-Widest, Widest), Chance.Real(-Widest, Widest)};
    // Twice the Unrest gives twice the way in the same time, so the hand moves faster, too.
    const double Seconds = Chance.Real(0.65, 0.85) + 50.0 * (To - Swayed).Length() / Unrest;
    const Ease Easings[] = {Ease::In, Ease::Out, Ease::InOut};
    Animate(
        Seconds,
        [=, this, From = Swayed](double Share) {
            Swayed = From + (To - From) * Share;
            ScrollBy({});
        },
        [this] { SwayOn(); }, Curve::Quadratic, Easings[Chance.Integer(0, 2)]);
}

void ScopeScene::ScrollBy(Vector2 Pixels)
{
    // The base has to place the picture afresh first, or each Offset would add to the last.
    BaseScrollableStoryElementScene::ScrollBy(Pixels);
    if (BaseComponent* Shown = GetComponentByName("Scrollable"))
    {
        Offset = Vector2{Swayed.X, (Swayed.Y + Kicked) * Layout::VisibleAR} * Shown->Place.Size.X;
        Shown->Place.Point += Offset;
        Shown->ResizeComponent();
    }
}
