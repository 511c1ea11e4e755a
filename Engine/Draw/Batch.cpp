/*
 * Gathers a frame's triangles and hands them to OpenGL in few calls. Add works out each corner on
 * the processor and appends it to Corners, while Calls notes which stretch of corners shares
 * textures, blending and clip. Draw uploads the corners at once, goes through Calls in order and
 * empties both lists, which belong together because a call refers to its corners by index. The
 * vertex array and buffer bound in the constructor must stay bound, since Draw doesn't bind them
 * again.
 */
#include "Engine/Draw/Batch.h"

#include "Engine/Draw/OpenGL.h"
#include "Engine/System/Console.h"

#include <algorithm>
#include <array>
#include <cstddef>
#include <utility>

// The largest output comes first: a colour that shares its place with something else comes out wrong where Mesa draws in software.
static const char* const VertexShader = R"(
uniform vec2 CanvasSize;
in vec2 Position;
in vec2 Source;
in vec4 Tint;
in vec3 MaskAndLimit;
out vec4 TintAt;
out vec2 SourceAt;
out vec3 MaskAndLimitAt;
void main()
{
    gl_Position = vec4(2.0 * Position.x / CanvasSize.x - 1.0, 1.0 - 2.0 * Position.y / CanvasSize.y, 0.0, 1.0);
    SourceAt = Source;
    TintAt = Tint;
    MaskAndLimitAt = MaskAndLimit;
}
)";

// A brightened picture must not shine where it is half transparent.
static const std::string MaskedPixel = R"(
uniform sampler2D Picture;
uniform sampler2D Mask;
in vec4 TintAt;
in vec2 SourceAt;
in vec3 MaskAndLimitAt;
out vec4 Result;
vec4 GetMaskedPixel()
{
    vec4 Pixel = texture(Picture, SourceAt);
    vec2 MaskAt = MaskAndLimitAt.xy;
    vec2 Inside = step(vec2(0.0), MaskAt) * step(MaskAt, vec2(1.0));
    vec3 Shown = min(Pixel.rgb * TintAt.rgb, vec3(Pixel.a * MaskAndLimitAt.z));
    return vec4(Shown, Pixel.a * TintAt.a) * texture(Mask, MaskAt).a * Inside.x * Inside.y;
}
)";

// The shaders aren't checked one by one: a mistake in either makes the link fail, and its log is
// printed. The program's name is returned even then.
unsigned int BuildProgram(const std::string& Main)
{
    const char* Head = Gl.IsEmbedded() ? "#version 300 es\nprecision highp float;\n" : "#version 330 core\n";
    const unsigned int Program = Gl.CreateProgram();
    const std::pair<unsigned int, std::string> Shaders[] = {{GL_VERTEX_SHADER, VertexShader}, {GL_FRAGMENT_SHADER, MaskedPixel + Main}};
    for (const auto& [Kind, Text] : Shaders)
    {
        const unsigned int Shader = Gl.CreateShader(Kind);
        const std::array Parts{Head, Text.c_str()};
        Gl.ShaderSource(Shader, Parts.size(), Parts.data(), nullptr);
        Gl.CompileShader(Shader);
        Gl.AttachShader(Program, Shader);
        Gl.DeleteShader(Shader);
    }
    unsigned int Place = 0;
    for (const char* Input : {"Position", "Source", "Tint", "MaskAndLimit"})
    {
        // Takes effect at linking, so it must come before it. The places 0 to 3 follow the order
        // of Inputs in the constructor, which lets one vertex array serve every program built
        // here.
        Gl.BindAttribLocation(Program, Place++, Input);
    }
    Gl.LinkProgram(Program);
    int bLinked = 0;
    Gl.GetProgramiv(Program, GL_LINK_STATUS, &bLinked);
    if (!bLinked)
    {
        std::array<char, 1000> Reason{};
        Gl.GetProgramInfoLog(Program, Reason.size(), nullptr, Reason.data());
        Print("ERROR: nothing can be drawn: ", Reason.data());
    }
    Gl.UseProgram(Program);
    // Uniform1i writes to the program in use, hence the call above. A program that doesn't read
    // the mask has no such uniform, and OpenGL ignores the place -1 it then gets.
    Gl.Uniform1i(Gl.GetUniformLocation(Program, "Picture"), 0);
    Gl.Uniform1i(Gl.GetUniformLocation(Program, "Mask"), 1);
    return Program;
}

static std::shared_ptr<Texture> MakeWhitePixel()
{
    Image Pixel(1, 1);
    std::ranges::fill(Pixel.Pixels, std::uint8_t(255));
    return Texture::FromImage(Pixel);
}

Batch::Batch()
    : White(MakeWhitePixel()),
      PlainProgram(BuildProgram("void main() { Result = texture(Picture, SourceAt) * TintAt; }")),
      MaskingProgram(BuildProgram("void main() { Result = GetMaskedPixel(); }"))
{
    unsigned int Layout = 0;
    Gl.GenVertexArrays(1, &Layout);
    Gl.BindVertexArray(Layout);
    Gl.GenBuffers(1, &Buffer);
    // VertexAttribPointer remembers the buffer that is bound when it is called, so this comes
    // before the loop.
    Gl.BindBuffer(GL_ARRAY_BUFFER, Buffer);
    // The last entry reads three floats from MaskX on and so takes in MaskY and Limit; the three
    // must stay next to each other in Corner.
    const std::pair<int, std::size_t> Inputs[] = {
        {2, offsetof(Corner, X)}, {2, offsetof(Corner, SourceX)}, {4, offsetof(Corner, Tint)}, {3, offsetof(Corner, MaskX)}};
    unsigned int Place = 0;
    for (const auto& [Count, Offset] : Inputs)
    {
        Gl.VertexAttribPointer(Place, Count, GL_FLOAT, GL_FALSE, sizeof(Corner), reinterpret_cast<const void*>(Offset));
        Gl.EnableVertexAttribArray(Place++);
    }
}

Batch::~Batch()
{
    Gl.DeleteProgram(PlainProgram);
    Gl.DeleteProgram(MaskingProgram);
    Gl.DeleteBuffers(1, &Buffer);
}

void Batch::Add(Texture* Source, const DrawState& State, std::span<const Vertex> Triangles)
{
    Texture& Pixels = Source ? *Source : *White;
    const bool bAdds = State.Mode == Blend::Add;
    // Added and premultiplied pictures are filed as normal ones so that they can share calls; an
    // added one differs only by the alpha of 0 in its corners. Only handles are kept, so nothing
    // here keeps a texture alive until Draw.
    Run Wanted{.Source = Pixels.GetHandle(),
               .Mask = State.Mask ? State.Mask->GetHandle() : 0,
               .Mode = bAdds || State.Mode == Blend::Premultiplied ? Blend::Normal : State.Mode,
               .bOpaque = Pixels.IsOpaque() && !State.Mask && State.Mode == Blend::Normal,
               .Clip = State.Clip};
    const int First = static_cast<int>(Corners.size());
    bool bBrightened = false;
    for (const Vertex& Next : Triangles)
    {
        const Vector2 At = State.Place * Next.Position;
        // Without a mask the middle is used, which counts as inside, so a white pixel put in as
        // the mask below changes nothing.
        const Vector2 MaskAt = State.Mask ? State.MaskPlace * At : Vector2{0.5, 0.5};
        Colour Tint = State.Tint * Next.Tint;
        if (State.Mode == Blend::Divide)
        {
            // What the view gains when it is divided by the colour.
            const auto Gain = [](float Part) { return 1.0f / std::max(Part, 0.01f) - 1.0f; };
            // SetBlending adds the view times this gain to the view: 0.5 gives a gain of 1, which
            // doubles the view, and 0.8 gives 0.25. The lower bound avoids a division by zero.
            Tint = {Gain(Tint.R), Gain(Tint.G), Gain(Tint.B), Tint.A};
        }
        const float Alpha = std::min(Tint.A, 1.0f);
        Wanted.bOpaque = Wanted.bOpaque && Alpha == 1.0f;
        bBrightened = bBrightened || std::max({Tint.R, Tint.G, Tint.B}) > 1.0f;
        // Limit keeps the alpha even where an added corner has 0 in its tint. Red 2 at alpha 0.5
        // gives a tint of 1.0 and a limit of 0.5, so an opaque white texel comes out as 0.5.
        Corners.push_back({float(At.X),
                           float(At.Y),
                           float(Next.Source.X),
                           float(Next.Source.Y),
                           {Tint.R * Alpha, Tint.G * Alpha, Tint.B * Alpha, bAdds ? 0.0f : Alpha},
                           float(MaskAt.X),
                           float(MaskAt.Y),
                           Alpha});
    }
    const bool bIsEffect = IsEffect(State.Mode);
    // Only GetMaskedPixel applies the limit, and the effect shaders call it too, so both cases
    // need some mask. An opaque mesh does without, as its limit would be 1 everywhere.
    if (((bBrightened && !Wanted.bOpaque) || bIsEffect) && !State.Mask)
    {
        Wanted.Mask = White->GetHandle();
    }
    // An effect starts a call of its own even after an equal one, because it must read a view that
    // already holds what came before.
    if (Calls.empty() || Calls.back().What != Wanted || bIsEffect)
    {
        Calls.push_back({Wanted, First, 0});
    }
    Calls.back().Count += static_cast<int>(Triangles.size());
}

static void SetBlending(Blend Mode)
{
    Gl.BlendEquationSeparate(Mode == Blend::Subtract ? GL_FUNC_REVERSE_SUBTRACT : GL_FUNC_ADD, GL_FUNC_ADD);
    switch (Mode)
    {
    case Blend::Subtract:
        Gl.BlendFuncSeparate(GL_ONE, GL_ONE, GL_ZERO, GL_ONE);
        break;
    case Blend::Multiply:
        // Colour 0.4 at alpha 0.5 arrives as 0.2; on a view of 1 this gives 0.2 + 0.5 = 0.7,
        // halfway between 1 and 0.4.
        Gl.BlendFuncSeparate(GL_DST_COLOR, GL_ONE_MINUS_SRC_ALPHA, GL_ZERO, GL_ONE);
        break;
    case Blend::Divide:
        Gl.BlendFuncSeparate(GL_DST_COLOR, GL_ONE, GL_ZERO, GL_ONE);
        break;
    default:
        // Effects come here as well. Colour 0.8 at alpha 0.5 on a view of 0.2 gives 0.4 + 0.1 =
        // 0.5; added, with an alpha of 0, it gives 0.4 + 0.2 = 0.6.
        Gl.BlendFuncSeparate(GL_ONE, GL_ONE_MINUS_SRC_ALPHA, GL_ONE, GL_ONE_MINUS_SRC_ALPHA);
    }
}

static void SetClip(const std::optional<Rect>& Clip, IntPair Size)
{
    if (!Clip)
    {
        Gl.Disable(GL_SCISSOR_TEST);
        return;
    }
    // The edges are rounded rather than the size, so clips that touch get neither gap nor overlap:
    // 10.4 to 20.6 becomes 10 to 21.
    const int Left = static_cast<int>(std::lround(Clip->Position.X));
    const int Top = static_cast<int>(std::lround(Clip->Position.Y));
    const int Right = static_cast<int>(std::lround(Clip->End().X));
    const int Bottom = static_cast<int>(std::lround(Clip->End().Y));
    Gl.Enable(GL_SCISSOR_TEST);
    Gl.Scissor(Left, Size.Y - Bottom, Right - Left, Bottom - Top); // counted from the bottom
}

void Batch::Draw(IntPair Size)
{
    Gl.Viewport(0, 0, Size.X, Size.Y);
    // Clearing respects the scissor, which the last call of the frame before may have left on.
    Gl.Disable(GL_SCISSOR_TEST);
    Gl.ClearColor(0.0f, 0.0f, 0.0f, 1.0f);
    Gl.Clear(GL_COLOR_BUFFER_BIT);
    Gl.BufferData(GL_ARRAY_BUFFER, static_cast<GLsizeiptr>(Corners.size() * sizeof(Corner)), Corners.data(), GL_STREAM_DRAW);
    for (const unsigned int Program : {PlainProgram, MaskingProgram})
    {
        // Uniforms belong to their program, so the size is set in both; effect programs get theirs
        // in Use.
        Gl.UseProgram(Program);
        Gl.Uniform2f(Gl.GetUniformLocation(Program, "CanvasSize"), static_cast<float>(Size.X), static_cast<float>(Size.Y));
    }
    for (const auto& [What, First, Count] : Calls)
    {
        if (IsEffect(What.Mode))
        {
            // Copies the view as the calls before this one have left it, so it has to happen here
            // and not ahead of the loop.
            Effects.Use(What.Mode, Size);
        }
        else
        {
            Gl.UseProgram(What.Mask ? MaskingProgram : PlainProgram);
        }
        if (What.Mask)
        {
            Gl.ActiveTexture(GL_TEXTURE1);
            Gl.BindTexture(GL_TEXTURE_2D, What.Mask);
            // The source below is bound to whichever unit is active, so unit 0 must be chosen
            // again.
            Gl.ActiveTexture(GL_TEXTURE0);
        }
        Gl.BindTexture(GL_TEXTURE_2D, What.Source);
        if (What.bOpaque)
        {
            Gl.Disable(GL_BLEND);
        }
        else
        {
            Gl.Enable(GL_BLEND);
            SetBlending(What.Mode);
        }
        SetClip(What.Clip, Size);
        Gl.DrawArrays(GL_TRIANGLES, First, Count);
    }
    Corners.clear();
    Calls.clear();
}
