/*
 * Keeps a component's size, pivot and place, and passes movement, turning, scale, alpha and order
 * on to the components tethered to it. The screen manager turns a placement into a pixel box, the
 * box sets size and position, and a change of size or pivot calls FitContent, where subclasses lay
 * out what they show. Changes to a group go through WithTethered, which gathers the followers
 * before the first one is changed, so a follower that can be reached in two ways is still changed
 * once.
 */
#include "Scripts/Components/BaseComponent.h"

#include "Engine/System/Console.h"
#include "Scripts/Components/ImageComponent.h"
#include "Scripts/Manager/ScreenManager.h"
#include "Scripts/Scene/Base2D.h"

#include <algorithm>
#include <cmath>
#include <map>

BaseComponent::BaseComponent(const std::string& PassedNodePrefix, const std::string& ID) : NodePrefix(PassedNodePrefix)
{
    SetComponentName(ID);
}

void BaseComponent::SetComponentName(const std::string& ID)
{
    ComponentID = ID;
    SetName(NodePrefix + ID);
}

void BaseComponent::SetParentReference(Base2D* Owner)
{
    ParentNodeRef = Owner;
}

Framing BaseComponent::GetFraming() const
{
    return ParentNodeRef ? ParentNodeRef->ScreenFraming : Framing();
}

void BaseComponent::ResizeComponent(bool bShouldUpdatePosition, bool bShouldUpdateScale)
{
    if (Place.Way != Placement::Kind::Custom)
    {
        // Tethered components have places of their own.
        const Vector4QLM Box = ScreenManagerRef()->GetBoundingBoxForPlacement(Place, GetFraming());
        SetDimensionOfRect(Box, bShouldUpdatePosition, bShouldUpdateScale, false);
    }
}

// The box is measured from the pivot, not from the top-left corner that is seen, because
// SetDimensionOfRect puts the pivot on the box's corner. Size is taken without the scale, so a
// scaled component doesn't grow when it is placed again.
void BaseComponent::UpdatePositionOfComponent()
{
    const Framing Frame = Place.Way == Placement::Kind::Interface ? Framing() : GetFraming();
    const Vector2 Start = ScreenManagerRef()->GetLeadingTopForXY(GetPosition(), Frame);
    const Vector2 End = ScreenManagerRef()->GetLeadingTopForXY(GetPosition() + Size, Frame);
    Place.Point = Start;
    Place.Box = Vector4QLM::FromEdges(Start.X, Start.Y, End.X, End.Y);
}

// Only the pivot acts at once, with the present size. Position and size wait in Place for the next
// ResizeComponent.
void BaseComponent::SetupPosition(Vector2 Position, Vector2 Dims, Vector2 Pivot)
{
    Place = Placement::At(Position, Dims);
    SetPositionOffset(Pivot);
}

void BaseComponent::SetDimensionOfRect(const Vector4QLM& Box, bool bShouldUpdatePosition, bool bShouldUpdateScale, bool bMoveTethered)
{
    // This flag is about the size in pixels; ComponentScale is not touched.
    if (bShouldUpdateScale)
    {
        SetSizeOfRect(Box.GetSize());
    }
    if (bShouldUpdatePosition)
    {
        SetComponentToPosition(Box.GetPosition(), bMoveTethered);
    }
}

// Place is left alone, so unless its kind is Custom, the next ResizeComponent that updates the
// size replaces this one.
void BaseComponent::SetSizeOfRect(Vector2 NewSize)
{
    Size = NewSize;
    FitContent();
}

void BaseComponent::SetPositionOffset(Vector2 Pivot)
{
    PositionOffset = Pivot;
    FitContent();
}

void BaseComponent::FitNode(Picture& Content) const
{
    // Before a picture has a frame there is nothing to divide by, and its scale and offset stay as
    // they were.
    if (const Vector2 FrameSize = Content.GetFrameSize(); FrameSize.X > 0.0 && FrameSize.Y > 0.0)
    {
        Content.SetScale(Size / FrameSize);
        // The offset counts in frame pixels, before the scale. A frame of 200 x 100 in a size of
        // 100 x 100 with its pivot at (0.5, 0.5) gets the scale (0.5, 1) and the offset (-100,
        // -50), which is (-50, -50) as shown.
        Content.SetOffset(-(FrameSize * PositionOffset));
    }
}

Vector4QLM BaseComponent::GetComponentDimension() const
{
    const Transform Global = GetGlobalTransform();
    const Vector2 ShownSize = Size * Global.Scale();
    // A size of 100 x 50 at a global scale of 2 is shown as 200 x 100. With a centred pivot at
    // (300, 200) the box runs from (200, 150) to (400, 250).
    const Vector2 Start = Global.Origin - ShownSize * PositionOffset;
    const Vector2 End = Start + ShownSize;
    return {Start.X, Start.Y, End.X, End.Y};
}

// A refusal is only printed, and the list stays as it is. Once A leads B, directly or through
// others, B can't lead A: CollectTethered relies on this to come to an end.
void BaseComponent::AddTetheredComponent(BaseComponent* Component)
{
    if (!Component)
    {
        Print("WARNING: TetheredComponent is missing for ", GetName());
    }
    else if (std::ranges::find(TetheredComponents, Component) != TetheredComponents.end())
    {
        Print("WARNING: TetheredComponent ", Component->GetName(), " already in TetheredComponents");
    }
    else if (const auto Followers = Component->GetAllTethered(); Component == this || std::ranges::find(Followers, this) != Followers.end())
    {
        Print("WARNING: TetheredComponent ", Component->GetName(), " leads ", GetName(), " itself");
    }
    else
    {
        TetheredComponents.push_back(Component);
    }
}

// Takes away the direct link only; a component that also follows through another one still
// follows.
void BaseComponent::RemoveTetheredComponent(BaseComponent* Component)
{
    if (Component && std::erase(TetheredComponents, Component) == 0)
    {
        Print("ERROR: ", Component->GetName(), " not in tethered Components for ", GetName());
    }
}

static void CollectTethered(const BaseComponent& Leader, std::vector<BaseComponent*>& Found)
{
    for (const auto& Follower : Leader.TetheredComponents)
    {
        if (Follower && std::ranges::find(Found, Follower.Get()) == Found.end())
        {
            // Its own followers go in first, which gives the order that GetAllTethered promises.
            // It isn't in Found while they are gathered, so a ring of links would recurse without
            // end.
            CollectTethered(*Follower, Found);
            Found.push_back(Follower.Get());
        }
    }
}

std::vector<BaseComponent*> BaseComponent::GetAllTethered() const
{
    std::vector<BaseComponent*> Found;
    CollectTethered(*this, Found);
    return Found;
}

std::vector<BaseComponent*> BaseComponent::WithTethered(bool bTakeTethered)
{
    std::vector<BaseComponent*> All = bTakeTethered ? GetAllTethered() : std::vector<BaseComponent*>();
    All.push_back(this);
    return All;
}

void BaseComponent::SetComponentToPosition(Vector2 NewPosition, bool bMoveTethered)
{
    // Passed on as a difference so that followers keep their distance: when this one goes from
    // (10, 10) to (30, 10), a follower at (50, 50) goes to (70, 50).
    SetComponentToPositionByDeltaPos(NewPosition - GetPosition(), bMoveTethered);
}

void BaseComponent::SetComponentToPositionByDeltaPos(Vector2 Delta, bool bMoveTethered)
{
    for (BaseComponent* Each : WithTethered(bMoveTethered))
    {
        Each->SetPosition(Each->GetPosition() + Delta);
    }
}

// Followers take on the same angle, each about its own pivot; they are not carried around this
// component. AddComponentRotation instead keeps the differences between their angles.
void BaseComponent::SetComponentRotation(double Degrees)
{
    for (BaseComponent* Each : WithTethered())
    {
        Each->SetRotation(Degrees);
        Each->ComponentRotation = Degrees;
    }
}

void BaseComponent::AddComponentRotation(double Degrees)
{
    for (BaseComponent* Each : WithTethered())
    {
        Each->SetRotation(Each->GetRotation() + Degrees);
        Each->ComponentRotation = Each->GetRotation();
    }
}

double BaseComponent::GetComponentRotation(bool bShouldClampRot) const
{
    // fmod keeps the sign, so -90 stays -90 and needs a full turn added to become 270, while 450
    // becomes 90 at once.
    const double Turned = std::fmod(GetRotation(), 360.0);
    return !bShouldClampRot ? GetRotation() : Turned < 0.0 ? Turned + 360.0 : Turned;
}

void BaseComponent::SetComponentScale(Vector2 NewScale, bool bShouldSetTetheredScale)
{
    for (BaseComponent* Each : WithTethered(bShouldSetTetheredScale))
    {
        Each->SetScale(NewScale);
        Each->ComponentScale = NewScale;
    }
}

double BaseComponent::MultiplyComponentScale(double Factor, double MinScale, double MaxScale)
{
    // The limits apply to this component's X scale alone, and the factor that is left serves both
    // axes and the followers. At a scale of 8 with a limit of 10, a factor of 2 becomes 10 / 8 =
    // 1.25.
    const double Applied = std::clamp(ComponentScale.X * Factor, MinScale, MaxScale) / ComponentScale.X;
    for (BaseComponent* Each : WithTethered())
    {
        // Not passed on from here, since the loop reaches each follower itself and a follower has
        // to keep its own proportion.
        Each->SetComponentScale(Each->ComponentScale * Applied, false);
    }
    return Applied;
}

void BaseComponent::SetComponentAlpha(double Alpha, bool bShouldSetTetheredComponents)
{
    for (BaseComponent* Each : WithTethered(bShouldSetTetheredComponents))
    {
        Each->SetAlpha(static_cast<float>(std::clamp(Alpha, 0.0, 1.0)));
    }
}

void BaseComponent::SetBlendMode(const std::string& Mode)
{
    static const std::map<std::string, Blend> Modes = {
        {"add", Blend::Add},
        {"sub", Blend::Subtract},
        {"subtract", Blend::Subtract},
        {"mult", Blend::Multiply},
        {"multiply", Blend::Multiply},
        {"divide", Blend::Divide},
        {"premult_alpha", Blend::Premultiplied},
        {"screen", Blend::Screen},
        {"dodge", Blend::Dodge},
        {"linearburn", Blend::LinearBurn},
        {"overlay", Blend::Overlay},
        {"softlight", Blend::SoftLight},
        {"vividlight", Blend::VividLight},
    };
    const auto Found = Modes.find(Mode);
    SetBlend(Found == Modes.end() ? Blend::Normal : Found->second);
}

void BaseComponent::RaiseComponent(bool bRaiseTethered)
{
    // This component comes last in the list, so it ends up behind its followers in the order of
    // the tree, where the last is the first to be offered input.
    for (BaseComponent* Each : WithTethered(bRaiseTethered))
    {
        Each->MoveToLast();
    }
}

void BaseComponent::LowerComponent()
{
    // Here too this component is moved last, which puts it before its followers in the tree.
    for (BaseComponent* Each : WithTethered())
    {
        Each->MoveToFirst();
    }
}

void BaseComponent::AddComponentToMask(ImageComponent* Mask)
{
    Print("AddAnimationSceneToMask called");
    if (!Mask)
    {
        Print("ERROR: PassedMaskNode is missing for ", GetName());
        return;
    }
    Mask->BaseImage->SetIsMask(true);
    Mask->AddChildComponent(this);
}
