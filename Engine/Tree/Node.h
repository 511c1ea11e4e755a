#pragma once

#include "Engine/Input/InputEvent.h"
#include "Engine/Math/Colour.h"
#include "Engine/Math/Transform.h"
#include "Engine/Tree/Curve.h"
#include "Engine/Tree/Ref.h"

#include <concepts>
#include <cstdint>
#include <functional>
#include <memory>
#include <string>
#include <utility>
#include <vector>

class Canvas;
class Tree;
struct DrawState;

// How a node's picture is laid over what lies below it.
enum class Blend {
    Inherit, // as the parent's
    Normal,
    Add,
    Subtract,
    Multiply,
    Premultiplied,
    Divide, // brightens the view as if it were divided by the colour: view x (1 + alpha x (1 / colour - 1))

    // From here on each picture costs a copy of the view.
    Screen,
    Dodge,
    LinearBurn,
    Overlay,
    SoftLight,
    VividLight,
    Blur,  // shows the view blurred; the colour's red and green say how far across and down, as shares of the view's size
    LookUp // shows the view in other colours, which the picture holds
};

// Names a waiting call or a running tween; 0 names none.
using CallId = std::uint64_t;

// Everything that lives on a screen is a node: it belongs to its parent, is drawn after (above) its earlier siblings and is offered
// input before them. Attaching a node to a parent that is in the tree runs its OnEnterTree at once.
class Node
{
public:
    Node() = default;
    Node(const Node&) = delete;
    Node& operator=(const Node&) = delete;
    virtual ~Node();

    // The tree

    // The child becomes the last one. Its set-up runs before this returns when this node is in the tree.
    template <std::derived_from<Node> T>
    T* Attach(std::unique_ptr<T> Child)
    {
        T* Attached = Child.get();
        AttachNode(std::move(Child));
        return Attached;
    }

    template <std::derived_from<Node> T, class... Arguments>
    T* Create(Arguments&&... Passed)
    {
        return Attach(std::make_unique<T>(std::forward<Arguments>(Passed)...));
    }

    // Moves this node, with all below it, to the last place of another parent. No set-up runs again.
    void MoveTo(Node& NewParent);

    // Deletes the node with its children at the end of the frame. For every reference, event, timer and report it is gone at once.
    void Free();

    bool IsGone() const { return bGone; }
    Node* GetParent() const { return Parent; }
    const std::vector<std::unique_ptr<Node>>& GetChildren() const { return Children; }

    int GetPlace() const;
    void MoveToFirst();
    void MoveToLast();

    const std::string& GetName() const { return Name; }
    void SetName(std::string NewName) { Name = std::move(NewName); }

    // Time. Calls and tweens end without a sound when their node goes.

    CallId After(double Seconds, std::function<void()> Call);

    // Step receives how far the tween has come, from 0 to 1 along its course; End runs after the last step.
    CallId Animate(double Seconds, std::function<void(double)> Step, std::function<void()> End = {}, Curve Course = Curve::Linear,
                   Ease Easing = Ease::InOut);

    // A cancelled call does not run; a cancelled tween stays where it is and reports nothing.
    void Cancel(CallId Id);

    // Whether OnFrame is called, and whether OnInput is.
    void SetProcessing(bool bShouldProcess);

    void SetListening(bool bShouldListen) { bListens = bShouldListen; }
    bool IsListening() const { return bListens; }

    // Looks. Every setter that alters the picture lets the tree know, so that a still screen is not drawn again.

    Vector2 GetPosition() const { return Position; }
    double GetRotation() const { return Rotation; }
    Vector2 GetScale() const { return Scale; }
    Colour GetColour() const { return Tint; }
    float GetAlpha() const { return Tint.A; }
    int GetDepth() const { return Depth; }
    Blend GetBlend() const { return BlendMode; }
    bool IsVisible() const { return bVisible; }
    void SetPosition(Vector2 NewPosition) { Change(Position, NewPosition); }
    void SetRotation(double Degrees) { Change(Rotation, Degrees); }
    void SetScale(Vector2 NewScale) { Change(Scale, NewScale); }
    void SetSkew(double Degrees) { Change(Skew, Degrees); }
    void SetColour(Colour NewColour) { Change(Tint, NewColour); }
    void SetAlpha(float Alpha) { Change(Tint.A, Alpha); }
    void SetVisible(bool bShow) { Change(bVisible, bShow); }
    void SetBlend(Blend Mode) { Change(BlendMode, Mode); }

    // Depths add up down the tree and decide only what is drawn above what; ties go by the order of the tree.
    void SetDepth(int NewDepth) { Change(Depth, NewDepth); }

    // What lies below a node with depths of its own is sorted within it, and then drawn in one piece at the node's own depth.
    void SetSortsOwnDepths(bool bSorts) { Change(bSortsOwnDepths, bSorts); }
    bool SortsOwnDepths() const { return bSortsOwnDepths; }

    // A node that ignores its parent's transform is placed in canvas pixels.
    void SetIgnoresParentTransform(bool bIgnores) { Change(bIgnoresParentTransform, bIgnores); }
    bool IgnoresParentTransform() const { return bIgnoresParentTransform; }
    Transform GetLocalTransform() const { return Transform::From(Position, Rotation, Scale, Skew); }

    Transform GetGlobalTransform() const;

    Vector2 GetGlobalPosition() const { return GetGlobalTransform().Origin; }

    // What the children are placed in: this node's own transform, except under a mask.
    virtual Transform GetTransformForChildren() const { return GetGlobalTransform(); }

    // Draws this node alone, in its own coordinates.
    virtual void OnDraw(Canvas&) const {}

    // Changes how the children are drawn beyond this node's transform and colour: a mask or a clipping box takes effect here.
    virtual void OnDrawChildren(DrawState&) const {}

    // What a Ref to this node holds. It reads null once the node is gone.
    const std::shared_ptr<Node*>& GetAnchor();

protected:
    // The set-up, run once, when the node enters the tree: children before their parent. Redefinitions call their base's first.
    virtual void OnEnterTree() {}
    virtual void OnFrame(double /*Delta*/) {}
    virtual void OnInput(InputEvent&) {}

    // To be called when something changed that the setters above don't know of.
    void Redraw();

    template <class Field>
    void Change(Field& Current, const Field& New)
    {
        if (!(Current == New))
        {
            Current = New;
            Redraw();
        }
    }

private:
    friend class Tree;

    void AttachNode(std::unique_ptr<Node> Child);
    void EnterTree(Tree& NewTree);
    void MarkGone();
    std::unique_ptr<Node> Detach();

    std::string Name;
    Node* Parent = nullptr;
    Tree* TreeRef = nullptr;
    std::vector<std::unique_ptr<Node>> Children;
    std::shared_ptr<Node*> Anchor;

    Vector2 Position;
    double Rotation = 0.0;
    Vector2 Scale{1.0, 1.0};
    double Skew = 0.0;
    Colour Tint;
    int Depth = 0;
    Blend BlendMode = Blend::Inherit;
    bool bVisible = true;
    bool bSortsOwnDepths = false;
    bool bIgnoresParentTransform = false;
    bool bListens = false;
    bool bProcesses = false;
    bool bGone = false;
};
