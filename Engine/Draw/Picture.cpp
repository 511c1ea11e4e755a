/*
 * Shows a texture or one frame of it, a card where the file is missing, or nothing itself when it
 * serves as a mask. SetTexture may keep the old texture, and OnDraw shows that until the new one
 * is uploaded. A mask works through OnDrawChildren, which hands its texture and place down in the
 * drawing state.
 */
#include "Engine/Draw/Picture.h"

#include "Engine/Draw/Canvas.h"

#include <algorithm>
#include <filesystem>

// Whether the player sees the node or would see it if it had a picture.
static bool IsSeen(const Node& Start)
{
    return Start.IsVisible() && Start.GetAlpha() > 0.0f && (!Start.GetParent() || IsSeen(*Start.GetParent()));
}

// What the card of a missing picture says: for "scene17_bag_open.png" it is "bag open".
static std::string GetReadableName(const std::string& Path)
{
    std::string Name = std::filesystem::path(Path).stem().string();
    // Only names that begin with "scene" lose their first part: "icon_key.png" becomes "icon key".
    if (const std::size_t Part = Name.find('_'); Name.starts_with("scene") && Part != std::string::npos)
    {
        Name.erase(0, Part + 1);
    }
    std::ranges::replace(Name, '_', ' ');
    return Name;
}

void Picture::SetTexture(std::shared_ptr<Texture> NewTexture)
{
    if (NewTexture == Shown)
    {
        return;
    }
    // Must be decided before Shown is replaced. A texture that isn't uploaded, or that nobody
    // sees, would bridge no gap and isn't kept.
    Former = Shown && Shown->IsReady() && IsSeen(*this) ? Shown : nullptr;
    Shown = std::move(NewTexture);
    Redraw();
}

void Picture::SetMirrored(bool bAcross, bool bDown)
{
    Change(bMirroredAcross, bAcross);
    Change(bMirroredDown, bDown);
}

void Picture::SetSheet(int NewColumns, int NewRows)
{
    Change(Columns, NewColumns);
    Change(Rows, NewRows);
}

Rect Picture::GetArea() const
{
    return {Offset, GetFrameSize()};
}

Transform Picture::GetTransformForChildren() const
{
    if (!bIsMask)
    {
        return GetGlobalTransform();
    }
    const Node* Holder = GetParent();
    // Skips both the mask and its holder, which puts the children into the coordinates of the
    // holder's siblings. Without a node above the holder these are the root's.
    return Holder && Holder->GetParent() ? Holder->GetParent()->GetTransformForChildren() : Transform();
}

void Picture::OnDraw(Canvas& Target) const
{
    if (!Shown || bIsMask)
    {
        return;
    }
    if (Shown->IsMissing())
    {
        const std::string& Path = Shown->GetPath();
        if (Path.find("shadow") == std::string::npos) // a shadow's card would only hide what casts it
        {
            const std::string Name = GetReadableName(Path) + (Columns * Rows > 1 ? " " + std::to_string(Frame) : "");
            Target.Card(GetArea(), CardText.empty() ? Name : CardText,
                        Path.starts_with("Assets/SceneAssets/") ? CardPlace::Scene : CardPlace::Interface);
        }
        return;
    }
    // As Prepare may put the upload off, the former texture is drawn meanwhile, stretched to the
    // new one's area.
    if (Former && Target.Prepare(*Shown, true))
    {
        Former.reset();
    }
    // In fractions of the sheet: frame 6 of 4 columns and 2 rows is column 2, row 1, so it starts
    // at 0.5, 0.5 and measures 0.25 x 0.5.
    Rect Part{{double(Frame % Columns) / Columns, double(Frame / Columns) / Rows}, {1.0 / Columns, 1.0 / Rows}};
    if (bMirroredAcross)
    {
        // Starts at the far edge with a negative width: 0.5 with 0.25 becomes 0.75 with -0.25.
        Part = {{Part.End().X, Part.Position.Y}, {-Part.Size.X, Part.Size.Y}};
    }
    if (bMirroredDown)
    {
        Part = {{Part.Position.X, Part.End().Y}, {Part.Size.X, -Part.Size.Y}};
    }
    Target.Picture(Former ? *Former : *Shown, GetArea(), Part);
}

void Picture::OnDrawChildren(DrawState& State) const
{
    if (!bIsMask)
    {
        return;
    }
    if (Shown && !Shown->IsMissing())
    {
        const Rect Area = GetArea();
        State.Mask = Shown;
        // Takes a point of the canvas to 0 to 1 across the mask's area. It needs the mask's own
        // place, so it has to come before State.Place is replaced below.
        State.MaskPlace = (State.Place * Transform{{Area.Size.X, 0.0}, {0.0, Area.Size.Y}, Area.Position}).Inverse();
    }
    State.Place = GetTransformForChildren();
}
