#pragma once

#include "Engine/Draw/Texture.h"
#include "Engine/Tree/Node.h"

#include <memory>
#include <string>

// A node that shows a texture, or one frame of a sheet of frames, from its top-left corner and in the texture's own pixels. Its scale
// makes it as large as it is needed. Children live in its pixels too.
class Picture : public Node
{
public:
    void SetTexture(std::shared_ptr<Texture> NewTexture);
    const std::shared_ptr<Texture>& GetTexture() const { return Shown; }
    Vector2 GetTextureSize() const { return Shown ? Shown->GetSize() : Vector2(); }

    // Shifts the texture, not the children, in texture pixels.
    void SetOffset(Vector2 NewOffset) { Change(Offset, NewOffset); }
    Vector2 GetOffset() const { return Offset; }

    void SetMirrored(bool bAcross, bool bDown);

    // A sheet: its columns and rows, and the frame shown, counted row by row.
    void SetSheet(int NewColumns, int NewRows);
    void SetFrame(int NewFrame) { Change(Frame, NewFrame); }
    int GetFrame() const { return Frame; }
    Vector2 GetFrameSize() const { return GetTextureSize() / Vector2{double(Columns), double(Rows)}; }

    // A mask is not drawn itself: its alpha is a factor for its children, which take its colour, visibility and order but are placed
    // as if they lay beside the node that holds the mask. A mask without a file lets everything through.
    void SetIsMask(bool bMasks) { Change(bIsMask, bMasks); }

    // What a sketch card says instead of the picture's name.
    void SetCardText(std::string Text) { Change(CardText, Text); }

    Transform GetTransformForChildren() const override;
    void OnDraw(Canvas& Target) const override;
    void OnDrawChildren(DrawState& State) const override;

private:
    // Where the whole texture, or one frame of it, lies in this node's coordinates.
    Rect GetArea() const;

    std::shared_ptr<Texture> Shown;
    mutable std::shared_ptr<Texture> Former; // drawn until the pixels of a changed picture are there
    Vector2 Offset;
    int Columns = 1;
    int Rows = 1;
    int Frame = 0;
    bool bMirroredAcross = false;
    bool bMirroredDown = false;
    bool bIsMask = false;
    std::string CardText;
};
