#pragma once

#include "Engine/Tree/Node.h"
#include "Scripts/Components/Placement.h"

#include <string>
#include <vector>

class Base2D;
class ImageComponent;
class Picture;

// Everything that a screen shows or lets the player touch: pictures, films, texts, hot spots. A component stands at its pivot, about
// which it turns and scales; the pivot is a fraction of its size ((0, 0) is its top-left corner, (0.5, 0.5) its centre). Positions and
// sizes are in canvas pixels, angles in degrees. Tethered components follow the one they are tethered to.
class BaseComponent : public Node
{
public:
    // The node is named after both: screens recognise a component by it when a movement ends.
    BaseComponent(const std::string& PassedNodePrefix, const std::string& ID);

    std::string ComponentID;
    Ref<Base2D> ParentNodeRef; // the screen that owns it
    Placement Place;
    std::vector<Ref<BaseComponent>> TetheredComponents;
    double ComponentRotation = 0.0;   // where a turn that still runs will end
    Vector2 ComponentScale{1.0, 1.0}; // where a change of scale that still runs will end

    bool bLockInteraction = false;    // set and cleared by screens
    bool bDisableInteraction = false; // set while an animation carries the component

    void SetCustomID(int NewID) { CustomID = NewID; } // whatever number its screen gives it
    int GetCustomID() const { return CustomID; }

    void SetComponentName(const std::string& ID);
    const std::string& GetComponentName() const { return ComponentID; }
    void SetParentReference(Base2D* Owner);

    // Placing

    // Places it where its Placement says. A component without one stays where its screen has put it.
    virtual void ResizeComponent(bool bShouldUpdatePosition = true, bool bShouldUpdateScale = true);
    void UpdatePositionOfComponent(); // keeps the present place for later resizes

    // Gives it a place by point and size, which it takes on when it is placed next.
    void SetupPosition(Vector2 Position, Vector2 Dims, Vector2 Pivot);

    // How it takes on a pixel box: its size becomes the box's, and its pivot goes to the box's top-left corner.
    void SetDimensionOfRect(const Vector4QLM& Box, bool bShouldUpdatePosition = true, bool bShouldUpdateScale = true,
                            bool bMoveTethered = true);
    void SetSizeOfRect(Vector2 NewSize);
    void SetPositionOffset(Vector2 Pivot);
    virtual Vector4QLM GetComponentDimension() const; // its pixel box on the canvas, as if it were not turned
    Vector2 GetComponentSize() const { return GetComponentDimension().GetSize(); }

    // Tethered components

    void AddTetheredComponent(BaseComponent* Component); // refuses a ring of links
    void RemoveTetheredComponent(BaseComponent* Component);
    void RemoveAllTetheredComponents() { TetheredComponents.clear(); }

    // All that follow this one, directly or through others, each after those that follow it.
    std::vector<BaseComponent*> GetAllTethered() const;

    // Moving, turning, scaling, colour and order

    void SetComponentToPosition(Vector2 NewPosition, bool bMoveTethered = true);
    void SetComponentToPositionByDeltaPos(Vector2 Delta, bool bMoveTethered = true);
    Vector2 GetComponentPosition() const { return GetPosition(); }

    void SetComponentRotation(double Degrees);
    void AddComponentRotation(double Degrees);
    double GetComponentRotation(bool bShouldClampRot = true) const;

    void SetComponentScale(Vector2 NewScale, bool bShouldSetTetheredScale = true);
    void AddComponentScale(Vector2 Delta) { SetComponentScale(ComponentScale + Delta); }
    double MultiplyComponentScale(double Factor, double MinScale = 0.01, double MaxScale = 10.0); // returns the factor within the limits
    Vector2 GetComponentScale() const { return GetScale(); }

    void SetComponentAlpha(double Alpha, bool bShouldSetTetheredComponents = true);
    double GetComponentAlpha() const { return GetAlpha(); }
    void SetComponentTint(Colour NewTint) { SetColour(NewTint); }
    void SetComponentVisibility(bool bIsVisible) { SetVisible(bIsVisible); }
    void SetBlendMode(const std::string& Mode); // such as "add" or "overlay"; an unknown one is the normal mix

    void RaiseComponent(bool bRaiseTethered = true);
    void LowerComponent(); // with those that follow it, which stay above it

    virtual void LockInteraction() { bLockInteraction = true; }
    virtual void UnlockInteraction() { bLockInteraction = false; }

    // Moves another component under this one, so that it takes on place, alpha and visibility.
    void AddChildComponent(BaseComponent* Component) { Component->MoveTo(GetContent()); }

    // Shows this component only where the mask's picture is opaque. It is laid out like any other component.
    void AddComponentToMask(ImageComponent* Mask);

protected:
    // The framing of the owning screen.
    Framing GetFraming() const;

    Vector2 GetSize() const { return Size; }

    // Sizes what the component shows, and shifts it so that the pivot of it lies where the component stands.
    virtual void FitContent() {}

    void FitNode(Picture& Content) const;

    template <class Kind>
    void FitNode(Kind& Content) const
    {
        Content.SetSize(Size);
        Content.SetPosition(-(Size * PositionOffset));
    }

    // The node that this component shows, in whose coordinates its children live.
    virtual Node& GetContent() { return *this; }

    // This component, after those that follow it if they are to be taken.
    std::vector<BaseComponent*> WithTethered(bool bTakeTethered = true);

private:
    std::string NodePrefix;
    Vector2 Size;
    Vector2 PositionOffset; // the pivot
    int CustomID = 0;
};

// An invisible holder: what is moved under it moves and fades with it.
class EmptyComponent : public BaseComponent
{
public:
    explicit EmptyComponent(const std::string& ID) : BaseComponent("EmptyComponent_", ID) {}
};
