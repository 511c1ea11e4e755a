#pragma once

#include "Engine/Tree/Node.h"

class BaseComponent;

// Lets a picture sway in the wind: a tree, a branch, grass. It turns the component that it belongs to about that component's pivot, the
// foot of the tree.
class SkeletonScene : public Node
{
public:
    explicit SkeletonScene(BaseComponent& PassedPicture);

    double RotationMult = 0.105; // the furthest turn, in degrees
    double RotationPeriod = 1.0; // seconds for each radian of the sway
    double StartingOffset;       // radians; drawn at random, so that pictures sway out of step

    // A picture of parts that hang from one another bends instead of turning as a whole: each part turns further than the one it hangs
    // from, and the outermost parts don't turn by themselves.
    Ref<Node> RootBone;
    double BoneHierarchalRigidity = 1.5;

    void StartAnimation() { SetProcessing(true); }

protected:
    void OnFrame(double Delta) override;

private:
    void Bend(Node& Bone, double Angle) const;

    BaseComponent& Swaying;
};
