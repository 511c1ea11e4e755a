/*
 * Keeps nodes in a hierarchy where each parent owns its children and the pointers back to parent
 * and tree own nothing. Attaching below a node in the tree sets the child up at once. Freeing
 * marks the whole branch gone immediately, but leaves deletion to the tree at the end of the
 * frame. Timed calls go to the current tree.
 */
#include "Engine/Tree/Node.h"

#include "Engine/Tree/Tree.h"

#include <algorithm>

Node::~Node()
{
    // Nodes deleted without Free, as along with their parent, must empty their references too.
    MarkGone();
}

void Node::AttachNode(std::unique_ptr<Node> Child)
{
    Node& Attached = *Child;
    Attached.Parent = this;
    Children.push_back(std::move(Child));
    if (bGone)
    {
        Attached.MarkGone();
    }
    // A moved node still has its tree, so its set-up is not repeated.
    if (TreeRef && !Attached.TreeRef)
    {
        Attached.EnterTree(*TreeRef);
    }
    Redraw();
}

void Node::EnterTree(Tree& NewTree)
{
    TreeRef = &NewTree;
    if (bProcesses)
    {
        NewTree.AddProcessing(*this);
    }
    // Set-up may add siblings, which then set themselves up as they are attached.
    for (std::size_t Index = 0; Index < Children.size(); ++Index)
    {
        // An index stays valid when set-up makes the vector grow; an iterator might not.
        if (!Children[Index]->TreeRef)
        {
            Children[Index]->EnterTree(NewTree);
        }
    }
    OnEnterTree();
}

std::unique_ptr<Node> Node::Detach()
{
    auto& Siblings = Parent->Children;
    const auto Place = Siblings.begin() + GetPlace();
    std::unique_ptr<Node> Self = std::move(*Place);
    Siblings.erase(Place);
    Parent = nullptr;
    return Self;
}

void Node::MoveTo(Node& NewParent)
{
    NewParent.AttachNode(Detach());
}

void Node::Free()
{
    // A second request would queue the node for deletion twice.
    if (bGone)
    {
        return;
    }
    MarkGone();
    if (TreeRef)
    {
        TreeRef->DeleteAtEndOfFrame(*this);
        Redraw();
    }
}

void Node::MarkGone()
{
    bGone = true;
    // References share this pointer, so clearing it empties them all.
    if (Anchor)
    {
        *Anchor = nullptr;
    }
    for (const auto& Child : Children)
    {
        if (!Child->bGone)
        {
            Child->MarkGone();
        }
    }
}

const std::shared_ptr<Node*>& Node::GetAnchor()
{
    if (!Anchor)
    {
        // A reference first taken after the node is gone starts out empty.
        Anchor = std::make_shared<Node*>(bGone ? nullptr : this);
    }
    return Anchor;
}

int Node::GetPlace() const
{
    const auto& Siblings = Parent->Children;
    return static_cast<int>(std::ranges::find(Siblings, this, &std::unique_ptr<Node>::get) - Siblings.begin());
}

void Node::MoveToFirst()
{
    auto& Siblings = Parent->Children;
    const auto Self = Siblings.begin() + GetPlace();
    std::rotate(Siblings.begin(), Self, Self + 1);
    Redraw();
}

void Node::MoveToLast()
{
    auto& Siblings = Parent->Children;
    const auto Self = Siblings.begin() + GetPlace();
    // With children A, B, C, moving A gives B, C, A.
    std::rotate(Self, Self + 1, Siblings.end());
    Redraw();
}

CallId Node::After(double Seconds, std::function<void()> Call)
{
    return Tree::Current().AddCall(*this, Seconds, std::move(Call));
}

CallId Node::Animate(double Seconds, std::function<void(double)> Step, std::function<void()> End, Curve Course, Ease Easing)
{
    return Tree::Current().AddTween(*this, Seconds, std::move(Step), std::move(End), Course, Easing);
}

void Node::Cancel(CallId Id)
{
    Tree::Current().Cancel(Id);
}

void Node::SetProcessing(bool bShouldProcess)
{
    bProcesses = bShouldProcess;
    // Switching off needs no removal here: the tree drops the entry after its frame calls.
    if (bProcesses && TreeRef)
    {
        TreeRef->AddProcessing(*this);
    }
}

Transform Node::GetGlobalTransform() const
{
    return Parent && !bIgnoresParentTransform ? Parent->GetTransformForChildren() * GetLocalTransform() : GetLocalTransform();
}

void Node::Redraw()
{
    if (TreeRef)
    {
        TreeRef->RequestDrawing();
    }
}
