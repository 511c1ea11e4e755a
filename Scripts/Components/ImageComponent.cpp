/*
 * Gives a component a picture as its content and settles how large the component is when the
 * texture is exchanged.
 */
#include "Scripts/Components/ImageComponent.h"

ImageComponent::ImageComponent(const std::string& ID, const std::string& ImagePath, const std::string& NodePrefix)
    : BaseComponent(NodePrefix, ID), BaseImage(Create<Picture>())
{
    if (!ImagePath.empty())
    {
        SetImageTexture(ImagePath);
    }
}

void ImageComponent::SetImageTexture(std::shared_ptr<Texture> NewTexture)
{
    // Read before the new texture goes in: a later picture is stretched to the present size, while
    // the first on an unsized component brings its own.
    const bool bHasSize = BaseImage->GetTexture() || GetSize() != Vector2();
    BaseImage->SetTexture(std::move(NewTexture));
    SetSizeOfRect(bHasSize ? GetSize() : BaseImage->GetFrameSize());
}

std::string ImageComponent::GetImageTexture() const
{
    const auto& Shown = BaseImage->GetTexture();
    return Shown ? Shown->GetPath() : "";
}

bool ImageComponent::IsTextureMissing() const
{
    const auto& Shown = BaseImage->GetTexture();
    return !Shown || Shown->IsMissing();
}
