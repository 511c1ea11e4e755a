/*
 * Draws the blend modes that need the view's colour inside the shader. Batch::Draw calls Use
 * before each such draw: it builds the mode's program on first need, copies what has been drawn so
 * far into View and leaves the program in use. Programs and View are kept from one call to the
 * next.
 */
#include "Engine/Draw/Effect.h"

#include "Engine/Draw/Batch.h"
#include "Engine/Draw/OpenGL.h"

// What becomes of the picture's colour, Above, and the view's, Below.
static const std::map<Blend, std::string> Formulas = {
    {Blend::Screen, "Above + Below - Above * Below"},
    {Blend::Dodge, "Below / max(1.0 - Above, 0.001)"},
    {Blend::LinearBurn, "Above + Below - 1.0"},
    {Blend::Overlay, "mix(2.0 * Above * Below, 1.0 - 2.0 * (1.0 - Above) * (1.0 - Below), step(0.5, Below))"},
    {Blend::SoftLight, "Below * (Below + 2.0 * Above * (1.0 - Below))"},
    {Blend::VividLight, "mix(1.0 - (1.0 - Below) / max(2.0 * Above, 0.001), Below / max(2.0 - 2.0 * Above, 0.001), step(0.5, Above))"},
    {Blend::Blur, "Blur(Above.xy)"},
    {Blend::LookUp, "LookUp(Below)"},
};

// The formula works on colours freed of their alpha. The result is multiplied with it again and
// blended like a normal picture: Screen of 0.5 on 0.5 gives 0.75, and at alpha 0.4 the view
// becomes 0.3 + 0.3 = 0.6.
static const std::string EffectShader = R"(
uniform sampler2D View;

vec3 GetView(vec2 Shift)
{
    return texture(View, gl_FragCoord.xy / vec2(textureSize(View, 0)) + Shift).rgb;
}

// The mean of what lies within reach.
vec3 Blur(vec2 Reach)
{
    vec3 Sum = vec3(0.0);
    for (int Index = 0; Index < 49; ++Index)
    {
        Sum += GetView(Reach * (vec2(Index % 7, Index / 7) / 3.0 - 1.0));
    }
    return Sum / 49.0;
}

// The picture holds the new colours: a row of squares, one for each step of blue, in which red grows to the right and green down.
vec3 LookUp(vec3 Old)
{
    float Steps = float(textureSize(Picture, 0).y);
    vec3 At = Old * (Steps - 1.0);
    vec2 InSquare = (At.rg + 0.5) / Steps;
    vec3 Lower = texture(Picture, vec2((floor(At.b) + InSquare.x) / Steps, InSquare.y)).rgb;
    vec3 Upper = texture(Picture, vec2((ceil(At.b) + InSquare.x) / Steps, InSquare.y)).rgb;
    return mix(Lower, Upper, fract(At.b));
}

void main()
{
    vec4 Pixel = GetMaskedPixel();
    vec3 Above = Pixel.rgb / max(Pixel.a, 0.001);
    vec3 Below = GetView(vec2(0.0));
    Result = vec4(clamp(FORMULA, 0.0, 1.0), 1.0) * Pixel.a;
}
)";

EffectShaders::~EffectShaders()
{
    for (const auto& [Mode, Program] : Programs)
    {
        Gl.DeleteProgram(Program);
    }
}

void EffectShaders::Use(Blend Mode, IntPair ViewSize)
{
    if (!View)
    {
        View = Texture::FromImage(Image(1, 1));
    }
    unsigned int& Program = Programs[Mode];
    if (!Program)
    {
        // The line break at the start of EffectShader ends the define. For a mode without a
        // formula, at throws.
        Program = BuildProgram("#define FORMULA " + Formulas.at(Mode) + EffectShader);
    }
    Gl.UseProgram(Program);
    Gl.Uniform2f(Gl.GetUniformLocation(Program, "CanvasSize"), static_cast<float>(ViewSize.X), static_cast<float>(ViewSize.Y));
    Gl.Uniform1i(Gl.GetUniformLocation(Program, "View"), 2);
    Gl.ActiveTexture(GL_TEXTURE2);
    Gl.BindTexture(GL_TEXTURE_2D, View->GetHandle());
    // Gives View the canvas's size, whatever it had before; GetView relies on this when it turns
    // pixel places into texture places.
    Gl.CopyTexImage2D(GL_TEXTURE_2D, 0, GL_RGB, 0, 0, ViewSize.X, ViewSize.Y, 0);
    // Batch::Draw binds the source to the active unit and expects it to be 0.
    Gl.ActiveTexture(GL_TEXTURE0);
}
