#pragma once

#include "Scripts/Scene/Base2D.h"

class ImageComponent;

// The base of the effects that a screen can own: particles and picture sequences. An effect is framed like its screen.
class BaseAnimationScene : public Base2D
{
public:
    BaseAnimationScene(Base2D* NodeRef, const std::string& AnimationName);

    // Shows the effect only where the mask's picture is opaque. It is laid out as if it lay beside the mask.
    void AddAnimationSceneToMask(ImageComponent* Mask);

    void HandleResize() override;

private:
    Ref<Base2D> ParentNodeRef;
};
