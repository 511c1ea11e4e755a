#include "Engine/Draw/Painter.h"

#include "Engine/Draw/Batch.h"
#include "Engine/Draw/Font.h"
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

constexpr Colour Paper{0.80f, 0.78f, 0.71f, 1.0f};
constexpr Colour Pencil{0.33f, 0.31f, 0.27f, 1.0f};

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
    if (!Start.IsVisible() || Start.IsGone() || State.Tint.A <= 0.0f)
    {
        return;
    }
    const int Depth = DepthAbove + Start.GetDepth();
    const std::size_t Place = Into.size();
    Into.push_back({Depth, &Start, State, {}});
    Start.OnDrawChildren(State);
    std::vector<DrawnNode> Scope;
    for (const auto& Child : Start.GetChildren())
    {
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
        DrawnNode Top;
        if (Start.GetParent())
        {
            Top.State.Place = Start.GetParent()->GetTransformForChildren();
        }
        Collect(Start, Top.State, 0, Top.Scope);
        DrawScope(Top.Scope);
        Triangles.Draw(Size);
    }

    void DrawScope(std::vector<DrawnNode>& Scope)
    {
        std::ranges::stable_sort(Scope, {}, &DrawnNode::Depth);
        for (DrawnNode& Next : Scope)
        {
            State = Next.State;
            if (Next.Scope.empty())
            {
                Next.Shown->OnDraw(*this);
                continue;
            }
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
        const bool bFits = Pixels <= PixelsLeft || PixelsLeft == PixelsPerFrame; // a large picture has a frame to itself
        if (bMayComeLate && !bWaits && !(bFits && Source.IsDecoded()))
        {
            Tree::Current().RequestDrawing();
            return false;
        }
        Source.Upload();
        PixelsLeft -= Pixels;
        return true;
    }

    void Mesh(const Texture* Source, std::span<const Vertex> Shown) override
    {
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

    void Fill(Rect Target, Colour Filling) override { ShowRect(nullptr, Target, {}, Filling); }

    void ShowRect(const Texture* Source, Rect Target, Rect Part, Colour Tint)
    {
        const Vertex TopLeft{Target.Position, Part.Position, Tint};
        const Vertex TopRight{{Target.End().X, Target.Position.Y}, {Part.End().X, Part.Position.Y}, Tint};
        const Vertex BottomLeft{{Target.Position.X, Target.End().Y}, {Part.Position.X, Part.End().Y}, Tint};
        const Vertex BottomRight{Target.End(), Part.End(), Tint};
        Mesh(Source, std::array{TopLeft, TopRight, BottomLeft, BottomLeft, TopRight, BottomRight});
    }

    void Outline(Rect Target, double Width, Colour Line) override
    {
        const Vector2 Inner = Target.Size - Vector2{2.0 * Width, 2.0 * Width};
        const Vector2 Last = Target.End() - Vector2{Width, Width};
        Fill({Target.Position, {Target.Size.X, Width}}, Line);
        Fill({{Target.Position.X, Last.Y}, {Target.Size.X, Width}}, Line);
        Fill({{Target.Position.X, Target.Position.Y + Width}, {Width, Inner.Y}}, Line);
        Fill({{Last.X, Target.Position.Y + Width}, {Width, Inner.Y}}, Line);
    }

    void Card(Rect Target, const std::string& Text, CardPlace Place) override
    {
        // A card is laid out in pixels: its line and letters look the same whatever the scale of the missing picture.
        const Vector2 Scale = State.Place.Scale();
        const Vector2 Size = Target.Size * Scale;
        if (Size.X < 1.0 || Size.Y < 1.0)
        {
            return;
        }
        const DrawState Outer = State;
        State.Mode = Blend::Normal;
        State.Place = State.Place * Transform{{1.0 / Scale.X, 0.0}, {0.0, 1.0 / Scale.Y}, Target.Position};
        const bool bFilled = Place == CardPlace::Interface || !bHasGround;
        if (bFilled)
        {
            Fill({{}, Size}, Paper.WithAlpha(Place == CardPlace::Interface ? 0.85f : 1.0f));
        }
        Outline({{}, Size}, 2.0, Pencil);
        // The interface has texts of its own on its pictures, except where a single letter stands for an arrow or the like.
        const bool bIsSign = Text.size() == 1;
        const int LargestLetters = bIsSign ? static_cast<int>(0.7 * Size.Y) : Place == CardPlace::Interface ? 14 : 30;
        WriteOnCard(Size, Text, LargestLetters, bFilled && !bIsSign);
        State = Outer;
        bHasGround = true;
    }

    // In the largest letters that fit, up to the given ones.
    void WriteOnCard(Vector2 Size, const std::string& Text, int LargestLetters, bool bFilled)
    {
        constexpr double Margin = 6.0;
        if (!Letters)
        {
            Letters = Font::Load("");
        }
        for (int LetterSize = LargestLetters; LetterSize >= 10; LetterSize -= 2)
        {
            const auto Lines = Letters->BreakLines(Text, LetterSize, Size.X - 2.0 * Margin, Wrap::Words);
            const double LineHeight = Letters->GetLineHeight(LetterSize);
            const double Height = LineHeight * static_cast<double>(Lines.size());
            if (Height > Size.Y - 2.0 * Margin)
            {
                continue;
            }
            // Other things lie on the middle of a filled card.
            double Top = bFilled ? Margin : (Size.Y - Height) / 2.0;
            for (const std::string_view Line : Lines)
            {
                const double Width = Letters->GetWidth(Line, LetterSize);
                const Vector2 TopLeft{(Size.X - Width) / 2.0, Top};
                if (!bFilled)
                {
                    Fill({TopLeft, {Width, LineHeight}}, Paper.WithAlpha(0.6f));
                }
                Letters->Draw(*this, Line, LetterSize, TopLeft, Pencil);
                Top += LineHeight;
            }
            return;
        }
    }

    Batch Triangles;
    DrawState State; // of the node that is being drawn
    std::shared_ptr<Font> Letters;
    double PixelsLeft = 0.0; // that may be brought to the graphics card in this frame
    bool bWaits = false;     // for every picture
    bool bHasGround = false; // something lies below the next card of this scope
};

Painter::Painter(Window& PassedTarget) : Target(PassedTarget)
{
    if (Gl.IsLoaded())
    {
        Held = std::make_unique<Inner>();
    }
}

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
    const std::shared_ptr<Texture> Drawn = Texture::FromImage(Result);
    Gl.FramebufferTexture2D(GL_FRAMEBUFFER, GL_COLOR_ATTACHMENT0, GL_TEXTURE_2D, Drawn->GetHandle(), 0);
    Held->DrawTree(Start, Size, true);
    Gl.ReadPixels(0, 0, Size.X, Size.Y, GL_RGBA, GL_UNSIGNED_BYTE, Result.Pixels.data());
    Gl.BindFramebuffer(GL_FRAMEBUFFER, 0);
    Gl.DeleteFramebuffers(1, &Frame);
    // OpenGL counts rows from the bottom.
    for (int Row = 0; Row < Size.Y / 2; ++Row)
    {
        std::swap_ranges(Result.At(0, Row), Result.At(0, Row) + std::size_t(4) * Size.X, Result.At(0, Size.Y - 1 - Row));
    }
    return Result;
}

std::string Painter::GetAdapter() const
{
    std::string Facts;
    for (const unsigned int Fact : {GL_RENDERER, GL_VENDOR, GL_VERSION})
    {
        Facts += Held ? std::string(reinterpret_cast<const char*>(Gl.GetString(Fact))) + "\n" : "none\n";
    }
    return Facts;
}
