#pragma once

#include "Engine/Draw/Picture.h"
#include "Scripts/Components/BaseComponent.h"

#include <memory>

// A picture from a file, stretched to the component's size. Until it is placed it is as large as its pixels.
class ImageComponent : public BaseComponent
{
public:
    explicit ImageComponent(const std::string& ID, const std::string& ImagePath = "", const std::string& NodePrefix = "ImageNode_");

    // What is drawn. Its colour, alpha, depth and mirroring are its own: the component's place, box and alpha don't change with them.
    Picture* const BaseImage;

    void SetImageTexture(const std::string& ImagePath) { SetImageTexture(Texture::Load(ImagePath)); }
    void SetImageTexture(std::shared_ptr<Texture> NewTexture);
    std::string GetImageTexture() const; // the path of the file
    bool IsTextureMissing() const;
    Vector2 GetTextureDimension() const { return BaseImage->GetTextureSize(); }

    void SetComponentBrightness(float Brightness) { BaseImage->SetColour({Brightness, Brightness, Brightness}); }
    void FlipImageComponent(bool bFlipHorizontally, bool bFlipVertically) { BaseImage->SetMirrored(bFlipHorizontally, bFlipVertically); }

protected:
    void FitContent() override { FitNode(*BaseImage); }
    Node& GetContent() override { return *BaseImage; }
};

// A picture that is not drawn itself: what is moved under it shows only where it is opaque.
class MaskComponent : public ImageComponent
{
public:
    MaskComponent(const std::string& ID, const std::string& ImagePath) : ImageComponent(ID, ImagePath, "MaskNode_")
    {
        BaseImage->SetIsMask(true);
    }
};
