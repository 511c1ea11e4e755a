/*
 * Looks effects up by name; an unknown name and a freed effect both give null.
 */
#include "Scripts/Scene/BaseContainerScene.h"

#include "Scripts/Scene/AnimationScene/BaseAnimationScene.h"

BaseAnimationScene* BaseContainerScene::GetAnimationByName(const std::string& AnimationName) const
{
    const auto Found = Animations.find(AnimationName);
    return Found == Animations.end() ? nullptr : Found->second.Get();
}
