#pragma once

#include "Engine/Draw/Picture.h"
#include "Scripts/Components/BaseComponent.h"
#include "Scripts/Scene/InGameUI/Album/AlbumLayout.h"

// A picture on a print that is not quite flat: the frame of a photo, or the photo in it, which covers a part of the print.
class BentImageComponent : public BaseComponent
{
public:
    BentImageComponent(const std::string& ID, std::shared_ptr<Texture> Shown, const AlbumLayout::Bend& Bend,
                       const Rect& Part = {{0.0, 0.0}, {1.0, 1.0}});

    Picture* const BaseImage;

protected:
    void FitContent() override { FitNode(*BaseImage); }
    Node& GetContent() override { return *BaseImage; }
};
