#pragma once

#include "Scripts/Components/ImageComponent.h"
#include "Scripts/Scene/AnimationScene/SkeletonScene.h"

// A picture that sways in the wind: a tree, a branch, grass. Its screen gives it the point about which it sways with SetupPosition, places
// it and starts it.
class SkeletonComponent : public ImageComponent
{
public:
    explicit SkeletonComponent(const std::string& ID, const std::string& ImagePath = "")
        : ImageComponent(ID, ImagePath, "SkeletonNode_"), SkeletonNode(Create<SkeletonScene>(*this))
    {}

    SkeletonScene* const SkeletonNode; // how it sways

    void StartAnimation() { SkeletonNode->StartAnimation(); }
};
