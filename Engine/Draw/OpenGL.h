#pragma once

// The headers that come with the window library are the same on every system, and its OpenGL ES functions are also those of OpenGL.
#define SDL_USE_BUILTIN_OPENGL_DEFINITIONS
#include <SDL_opengles2.h>

#include <string_view>

// The functions of OpenGL that the game uses.
// clang-format off
#define OPENGL_FUNCTIONS(Name) \
    Name(ActiveTexture) Name(AttachShader) Name(BindAttribLocation) Name(BindBuffer) Name(BindFramebuffer) Name(BindTexture) \
    Name(BlendEquationSeparate) Name(BlendFuncSeparate) Name(BufferData) Name(Clear) Name(ClearColor) Name(CompileShader) \
    Name(CopyTexImage2D) Name(CreateProgram) Name(CreateShader) Name(DeleteBuffers) Name(DeleteFramebuffers) Name(DeleteProgram) \
    Name(DeleteShader) Name(DeleteTextures) Name(Disable) Name(DrawArrays) Name(Enable) Name(EnableVertexAttribArray) Name(Finish) \
    Name(FramebufferTexture2D) Name(GenBuffers) Name(GenFramebuffers) Name(GenTextures) Name(GetIntegerv) Name(GetProgramInfoLog) \
    Name(GetProgramiv) Name(GetString) Name(GetUniformLocation) Name(LinkProgram) Name(ReadPixels) Name(Scissor) Name(ShaderSource) \
    Name(TexImage2D) Name(TexParameteri) Name(TexSubImage2D) Name(Uniform1i) Name(Uniform2f) Name(UseProgram) Name(VertexAttribPointer) \
    Name(Viewport)
// clang-format on

struct OpenGL
{
#define DECLARE_FUNCTION(Name) decltype(&::gl##Name) Name = nullptr;
    OPENGL_FUNCTIONS(DECLARE_FUNCTION)
#undef DECLARE_FUNCTION
    PFNGLGENVERTEXARRAYSOESPROC GenVertexArrays = nullptr;
    PFNGLBINDVERTEXARRAYOESPROC BindVertexArray = nullptr;

    // Whether there is anything to draw with: not in a program without a display.
    bool IsLoaded() const
    {
        return GetString != nullptr;
    }

    // Whether this is OpenGL ES.
    bool IsEmbedded() const
    {
        return std::string_view(reinterpret_cast<const char*>(GetString(GL_VERSION))).starts_with("OpenGL ES");
    }
};

// Filled by the window for as long as it stands. Only the main thread uses it.
inline OpenGL Gl;
