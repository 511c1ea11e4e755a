#pragma once

#include "Scripts/Components/ImageComponent.h"

// A rectangle that changes how everything below it looks: a picture that is laid over the view in a way of its own. Without a picture it
// changes nothing.
class EffectRectComponent : public ImageComponent
{
public:
    explicit EffectRectComponent(const std::string& ID, const std::string& NodePrefix = "EffectRectNode_",
                                 const std::string& ImagePath = "", Blend Effect = Blend::Inherit)
        : ImageComponent(ID, ImagePath, NodePrefix)
    {
        SetBlend(Effect);
    }

protected:
    static constexpr const char* White = "Assets/UI/Shaders/white_image.png";
};

// Blends a colour with the view, as SetBlendMode and SetComponentTint say.
class BlendRectComponent : public EffectRectComponent
{
public:
    explicit BlendRectComponent(const std::string& ID) : EffectRectComponent(ID, "Blend_", White) {}

    void SetBlendStrength(float NewStrength) { BaseImage->SetAlpha(NewStrength); } // from 0 to 1
};

// Blurs the view, as far as the parameter says in pixels of a window of 1280 x 720.
class BlurRectComponent : public EffectRectComponent
{
public:
    BlurRectComponent(const std::string& ID, float BlurParam) : EffectRectComponent(ID, "BlurRectNode_", White, Blend::Blur)
    {
        BaseImage->SetColour({BlurParam / 1280.0f, BlurParam / 720.0f, 0.0f});
    }
};

// Shows the view in the colours of a look-up picture.
class LUTRectComponent : public EffectRectComponent
{
public:
    LUTRectComponent(const std::string& ID, const std::string& LUTName) : EffectRectComponent(ID, "LUT_", LUTName, Blend::LookUp) {}
};

// A place for a view through a fish-eye lens. Nothing bends it yet.
class FishEyeRectComponent : public EffectRectComponent
{
public:
    explicit FishEyeRectComponent(const std::string& ID) : EffectRectComponent(ID) {}
};
