#include "Scripts/Scene/InGameUI/Album/BentImageComponent.h"

#include "Engine/Draw/Canvas.h"

#include <algorithm>
#include <array>
#include <cmath>

class BentPicture : public Picture
{
public:
    BentPicture(const AlbumLayout::Bend& PassedBend, const Rect& PassedPart) : Bend(PassedBend), Part(PassedPart) {}

    void OnDraw(Canvas& Target) const override;

private:
    Vertex GetCorner(double X, double Y) const;

    const AlbumLayout::Bend Bend;
    const Rect Part;
};

Vertex BentPicture::GetCorner(double X, double Y) const
{
    const double Shift = Bend.GetShift(Part.Position.X + X * Part.Size.X) / Part.Size.Y;
    return {GetOffset() + Vector2{X, Y + Shift} * GetTextureSize(), {X, Y}, {}};
}

void BentPicture::OnDraw(Canvas& Target) const
{
    if (GetTexture()->IsMissing())
    {
        Picture::OnDraw(Target);
        return;
    }
    constexpr double StripWidth = 0.1;
    std::vector<Vertex> Triangles;
    for (double X = 0.0; X < 1.0 - StripWidth / 2.0; X += StripWidth)
    {
        const Vertex TopRight = GetCorner(X + StripWidth, 0.0);
        const Vertex BottomLeft = GetCorner(X, 1.0);
        for (const Vertex& Corner : {GetCorner(X, 0.0), TopRight, BottomLeft, BottomLeft, TopRight, GetCorner(X + StripWidth, 1.0)})
        {
            Triangles.push_back(Corner);
        }
    }
    Target.Mesh(GetTexture().get(), Triangles);
}

BentImageComponent::BentImageComponent(const std::string& ID, std::shared_ptr<Texture> Shown, const AlbumLayout::Bend& Bend,
                                       const Rect& Part)
    : BaseComponent("ImageNode_", ID), BaseImage(Create<BentPicture>(Bend, Part))
{
    BaseImage->SetTexture(std::move(Shown));
    SetSizeOfRect(BaseImage->GetTextureSize());
}

std::shared_ptr<Texture> LoadVintagePhoto(const std::filesystem::path& File)
{
    std::optional<Image> Photo = LoadImageFile(File);
    if (!Photo)
    {
        return nullptr;
    }
    const Vector2 Size{double(Photo->Width), double(Photo->Height)};
    for (int Y = 0; Y < Photo->Height; ++Y)
    {
        for (int X = 0; X < Photo->Width; ++X)
        {
            const double Distance = (Vector2{double(X), double(Y)} / Size - Vector2{0.5, 0.62}).Length();
            const double Light = std::min(1.0, 1.65 - 1.2 * Distance);
            std::uint8_t* Pixel = Photo->At(X, Y);
            const double Grey = (Pixel[0] + Pixel[1] + Pixel[2]) / 3.0;
            // So much of each colour is taken from a brown picture.
            constexpr double Browned = 0.225;
            constexpr std::array Brown{1.15, 0.95, 0.7};
            for (int Channel = 0; Channel < 3; ++Channel)
            {
                const double Mixed = Pixel[Channel] + Browned * (Grey * Brown[Channel] - Pixel[Channel]);
                Pixel[Channel] = static_cast<std::uint8_t>(std::min(Light * Mixed, 255.0));
            }
        }
    }
    return Texture::FromImage(*Photo);
}
