#pragma once

#include "Scripts/Scene/Base2D.h"

class BaseAnimationScene;

// A screen that can own effects: particles, picture sequences, swaying pictures.
class BaseContainerScene : public Base2D
{
public:
    std::map<std::string, Ref<BaseAnimationScene>, std::less<>> Animations;
    bool bPrepSceneForDeletion = false; // it is leaving: what flickers on it stops

    BaseAnimationScene* GetAnimationByName(const std::string& AnimationName) const;
    bool DoesAnimationExistByName(const std::string& AnimationName) const { return GetAnimationByName(AnimationName) != nullptr; }
};
