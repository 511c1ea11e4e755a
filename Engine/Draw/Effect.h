#pragma once

#include "Engine/Draw/Texture.h"
#include "Engine/Tree/Node.h"

#include <map>

// Whether graphics cards can't blend in this way by themselves.
constexpr bool IsEffect(Blend Mode)
{
    return Mode >= Blend::Screen;
}

// The shaders that do it instead: they read what has been drawn so far from a copy. Nothing is made before one is needed.
class EffectShaders
{
public:
    ~EffectShaders();

    // Copies the view and chooses the shader for what is drawn next.
    void Use(Blend Mode, IntPair ViewSize);

private:
    std::map<Blend, unsigned int> Programs;
    std::shared_ptr<Texture> View;
};
