/*
 * Bends a flat texture by drawing it as a row of quads whose corners are moved up or down along a
 * curve. The component gives its picture the curve and the part of the print it covers, then takes
 * its own size from the texture. When drawing, each strip corner asks the curve for its shift.
 */
#include "Scripts/Scene/InGameUI/Album/BentImageComponent.h"

#include "Engine/Draw/Canvas.h"

#include <vector>

// Drawn in upright strips, each of them shifted a little.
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
    // The curve is measured across the whole print, so X is first mapped into it. Dividing by the
    // part's height turns the shift into a share of this picture: 0.01 of the print is 0.02 of a
    // picture half as high. That keeps photo and frame bent alike.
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
    constexpr int NumStrips = 10;
    std::vector<Vertex> Triangles;
    for (int Strip = 0; Strip < NumStrips; ++Strip)
    {
        const double Left = double(Strip) / NumStrips;
        const double Right = double(Strip + 1) / NumStrips;
        // Right of one strip equals Left of the next, so no gaps open between them.
        Triangles.insert(Triangles.end(), {GetCorner(Left, 0.0), GetCorner(Right, 0.0), GetCorner(Left, 1.0)});
        Triangles.insert(Triangles.end(), {GetCorner(Left, 1.0), GetCorner(Right, 0.0), GetCorner(Right, 1.0)});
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
