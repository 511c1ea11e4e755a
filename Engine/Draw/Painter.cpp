/*
 * Turns a tree of nodes into triangles for the graphics card. Collect lists the visible nodes with
 * the state they inherit, then DrawScope sorts them by depth and calls OnDraw on each, which comes
 * back through the Canvas methods. These end in Mesh, where triangles join the batch that is drawn
 * at the end of DrawTree. The current state, the pixels left for uploads and the mark for a ground
 * under cards are shared by all these calls, so a method that changes the state has to restore it.
 */
#include "Engine/Draw/Painter.h"

#include "Engine/Draw/Batch.h"
#include "Engine/Draw/Card.h"
#include "Engine/Draw/OpenGL.h"
#include "Engine/System/Window.h"
#include "Engine/Tree/Tree.h"

#include <algorithm>
#include <array>
#include <utility>
#include <vector>

// So much is brought to the graphics card at a time, so that no frame takes long while a scene fades in.
constexpr double PixelsPerFrame = 1.5e6;

// A picture may come late while it is still more transparent than this.
constexpr float HardlyVisible = 0.5f;

// A node on its way to the canvas. What lies below a node that sorts its own depths is its scope.
struct DrawnNode
{
    int Depth = 0;
    const Node* Shown = nullptr;
    DrawState State;
    std::vector<DrawnNode> Scope;
};

// Lists a node and what lies below it.
static void Collect(const Node& Start, const DrawState& Above, int DepthAbove, std::vector<DrawnNode>& Into)
{
    DrawState State = Above;
    State.Place = Start.IgnoresParentTransform() ? Start.GetLocalTransform() : Above.Place * Start.GetLocalTransform();
    State.Tint = Above.Tint * Start.GetColour();
    State.Mode = Start.GetBlend() == Blend::Inherit ? Above.Mode : Start.GetBlend();
    // Children are left out with their parent, whatever their own settings: the tint is a product,
    // so an alpha of 0 stays 0 further down.
    if (!Start.IsVisible() || Start.IsGone() || State.Tint.A <= 0.0f)
    {
        return;
    }
    const int Depth = DepthAbove + Start.GetDepth();
    // An index and not a reference, because the children may be added to the same vector and move
    // its contents.
    const std::size_t Place = Into.size();
    Into.push_back({Depth, &Start, State, {}});
    // Called after the node's own state was stored, so a mask or clip set here reaches only the
    // children.
    Start.OnDrawChildren(State);
    std::vector<DrawnNode> Scope;
    for (const auto& Child : Start.GetChildren())
    {
        // Depths add up along the tree: a child of depth 3 below a node of depth 2 is sorted at 5.
        // A node that sorts its own depths starts again at 0 with a separate list, so its children
        // can't mix with nodes outside.
        Collect(*Child, State, Start.SortsOwnDepths() ? 0 : Depth, Start.SortsOwnDepths() ? Scope : Into);
    }
    Into[Place].Scope = std::move(Scope);
}

struct Painter::Inner final : Canvas
{
    void DrawTree(const Node& Start, IntPair Size, bool bWaitsForAll)
    {
        bWaits = bWaitsForAll;
        PixelsLeft = PixelsPerFrame;
        bHasGround = false;
        DrawnNode Top;
        if (Start.GetParent())
        {
            // A start inside a tree keeps its place on the screen. Tint, blend mode and clip of
            // the nodes above it are not taken over.
            Top.State.Place = Start.GetParent()->GetTransformForChildren();
        }
        Collect(Start, Top.State, 0, Top.Scope);
        DrawScope(Top.Scope);
        Triangles.Draw(Size);
    }

    void DrawScope(std::vector<DrawnNode>& Scope)
    {
        // Stable, so that equal depths keep the order of the tree: a parent comes before its
        // children and earlier siblings lie below later ones.
        std::ranges::stable_sort(Scope, {}, &DrawnNode::Depth);
        for (DrawnNode& Next : Scope)
        {
            State = Next.State;
            if (Next.Scope.empty())
            {
                Next.Shown->OnDraw(*this);
                continue;
            }
            // Each scope begins without a ground for its cards, and what it draws doesn't count as
            // ground for the scope around it.
            const bool bHadGround = std::exchange(bHasGround, false);
            Next.Shown->OnDraw(*this);
            DrawScope(Next.Scope);
            bHasGround = bHadGround;
        }
    }

    const DrawState& GetState() const override { return State; }

    bool Prepare(const Texture& Source, bool bMayComeLate) override
    {
        if (Source.IsReady())
        {
            return true;
        }
        const double Pixels = Source.GetSize().X * Source.GetSize().Y;
        // The untouched budget is the sign that nothing was uploaded yet. After one picture of
        // 1000 x 1000, 0.5 million pixels are left and a second one waits for the next frame; one
        // of 2000 x 1000 goes only first.
        const bool bFits = Pixels <= PixelsLeft || PixelsLeft == PixelsPerFrame; // a large picture has a frame to itself
        if (bMayComeLate && !bWaits && !(bFits && Source.IsDecoded()))
        {
            // Without another frame nobody would ask again for the picture that was put off.
            Tree::Current().RequestDrawing();
            return false;
        }
        // Also reached by pictures that can't wait, which may take the budget below zero; those
        // that can wait then stay out of this frame.
        Source.Upload();
        PixelsLeft -= Pixels;
        return true;
    }

    void Mesh(const Texture* Source, std::span<const Vertex> Shown) override
    {
        // A faint picture may be missing for some frames, a clearly visible one is uploaded at
        // once. While the mask isn't ready nothing is drawn, since the mesh would otherwise show
        // without it.
        if ((!Source || Prepare(*Source, State.Tint.A < HardlyVisible)) && (!State.Mask || Prepare(*State.Mask, true)))
        {
            Triangles.Add(Source, State, Shown);
        }
    }

    void Picture(const Texture& Source, Rect Target, Rect Part) override
    {
        ShowRect(&Source, Target, Part, {});
        bHasGround = true;
    }

    // Unlike a picture or a card, a filling doesn't count as ground for later cards.
    void Fill(Rect Target, Colour Filling) override { ShowRect(nullptr, Target, {}, Filling); }

    void ShowRect(const Texture* Source, Rect Target, Rect Part, Colour Tint)
    {
        const Vertex TopLeft{Target.Position, Part.Position, Tint};
        const Vertex TopRight{{Target.End().X, Target.Position.Y}, {Part.End().X, Part.Position.Y}, Tint};
        const Vertex BottomLeft{{Target.Position.X, Target.End().Y}, {Part.Position.X, Part.End().Y}, Tint};
        const Vertex BottomRight{Target.End(), Part.End(), Tint};
        // Two triangles that share the diagonal from top right to bottom left. Part may have a
        // negative size, which mirrors the picture, so its corners must not be sorted.
        Mesh(Source, std::array{TopLeft, TopRight, BottomLeft, BottomLeft, TopRight, BottomRight});
    }

    void Outline(Rect Target, double Width, Colour Line) override
    {
        const Vector2 Inner = Target.Size - Vector2{2.0 * Width, 2.0 * Width};
        const Vector2 Last = Target.End() - Vector2{Width, Width};
        Fill({Target.Position, {Target.Size.X, Width}}, Line);
        Fill({{Target.Position.X, Last.Y}, {Target.Size.X, Width}}, Line);
        // The side strips leave out the corners, which a half-transparent line would otherwise
        // cover twice: at 100 x 50 and width 2 they are 46 high and begin at 2.
        Fill({{Target.Position.X, Target.Position.Y + Width}, {Width, Inner.Y}}, Line);
        Fill({{Last.X, Target.Position.Y + Width}, {Width, Inner.Y}}, Line);
    }

    void Card(Rect Target, const std::string& Text, CardPlace Place) override
    {
        // A card is laid out in pixels: its line and letters look the same whatever the scale of the missing picture.
        const Vector2 Scale = State.Place.Scale();
        const Vector2 Size = Target.Size * Scale;
        // Also keeps a scale of 0 from the divisions below.
        if (Size.X < 1.0 || Size.Y < 1.0)
        {
            return;
        }
        if (!Letters)
        {
            Letters = Font::Load("");
        }
        const DrawState Outer = State;
        State.Mode = Blend::Normal;
        // Cancels the scale, so that one unit is one pixel: at scale 0.5 a target 400 wide becomes
        // a card of 200 units, each of them 2 units of the node.
        State.Place = State.Place * Transform{{1.0 / Scale.X, 0.0}, {0.0, 1.0 / Scale.Y}, Target.Position};
        const CardLook SceneLook = bHasGround ? CardLook::SeeThrough : CardLook::Opaque;
        DrawCard(*this, *Letters, Size, Text, Place == CardPlace::Interface ? CardLook::Interface : SceneLook);
        State = Outer;
        bHasGround = true;
    }

    Batch Triangles;
    DrawState State;               // of the node that is being drawn
    std::shared_ptr<Font> Letters; // of the cards
    double PixelsLeft = 0.0;       // that may be brought to the graphics card in this frame
    bool bWaits = false;           // for every picture
    bool bHasGround = false;       // something lies below the next card of this scope
};

Painter::Painter(Window& PassedTarget) : Target(PassedTarget)
{
    // Without OpenGL there is no Inner, which the other methods check before they draw or ask for
    // anything.
    if (Gl.IsLoaded())
    {
        Held = std::make_unique<Inner>();
    }
}

// Defined here because the unique_ptr can delete Inner only where its definition is known.
Painter::~Painter() = default;

void Painter::DrawToWindow(Node& Start)
{
    if (Held)
    {
        Held->DrawTree(Start, Target.GetSize(), false);
        Target.Show();
    }
}

Image Painter::DrawToImage(Node& Start)
{
    const IntPair Size = Target.GetSize();
    Image Result(Size.X, Size.Y);
    if (!Held)
    {
        return Result;
    }
    unsigned int Frame = 0;
    Gl.GenFramebuffers(1, &Frame);
    Gl.BindFramebuffer(GL_FRAMEBUFFER, Frame);
    // The still empty result gives the texture its size and a transparent start; the framebuffer
    // then draws into it.
    const std::shared_ptr<Texture> Drawn = Texture::FromImage(Result);
    Gl.FramebufferTexture2D(GL_FRAMEBUFFER, GL_COLOR_ATTACHMENT0, GL_TEXTURE_2D, Drawn->GetHandle(), 0);
    Held->DrawTree(Start, Size, true);
    // Has to come before the window's framebuffer, number 0, is bound again, as it reads from the
    // bound one.
    Gl.ReadPixels(0, 0, Size.X, Size.Y, GL_RGBA, GL_UNSIGNED_BYTE, Result.Pixels.data());
    Gl.BindFramebuffer(GL_FRAMEBUFFER, 0);
    Gl.DeleteFramebuffers(1, &Frame);
    // OpenGL counts rows from the bottom.
    for (int Row = 0; Row < Size.Y / 2; ++Row)
    {
        // Swaps each row of the upper half with its counterpart. With 5 rows these are 0 and 4, 1
        // and 3, and row 2 stays.
        std::swap_ranges(Result.At(0, Row), Result.At(0, Row) + std::size_t(4) * Size.X, Result.At(0, Size.Y - 1 - Row));
    }
    return Result;
}

std::string Painter::GetAdapter() const
{
    std::string Facts;
    for (const unsigned int Fact : {GL_RENDERER, GL_VENDOR, GL_VERSION})
    {
        // Three lines come out in either case.
        Facts += Held ? std::string(reinterpret_cast<const char*>(Gl.GetString(Fact))) + "\n" : "none\n";
    }
    return Facts;
}
