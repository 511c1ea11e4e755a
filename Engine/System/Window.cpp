#include "Engine/System/Window.h"

#include "Engine/Draw/Image.h"
#include "Engine/Draw/OpenGL.h"
#include "Engine/System/Program.h"

#include <SDL.h>

#include <algorithm>
#include <cstdlib>
#include <stdexcept>
#include <string_view>
#include <utility>

struct Window::Handles
{
    SDL_Window* Shown = nullptr;
    SDL_GLContext Drawing = nullptr;
    SDL_Cursor* Cursor = nullptr;
    std::vector<SDL_FingerID> Fingers; // that touch the screen; a finger's place is its number

    ~Handles()
    {
        Gl = {};
        SDL_FreeCursor(Cursor);
        if (Drawing)
        {
            SDL_GL_DeleteContext(Drawing);
        }
        if (Shown)
        {
            SDL_DestroyWindow(Shown);
        }
        SDL_QuitSubSystem(SDL_INIT_VIDEO);
    }

    // OpenGL where there is one, OpenGL ES on phones.
    bool Open(const std::string& Title, IntPair Size, Display ShownOn)
    {
        SDL_GL_SetAttribute(SDL_GL_DEPTH_SIZE, 0);
        SDL_GL_SetAttribute(SDL_GL_RED_SIZE, 8); // else iPhones show only 65536 colours
        const std::pair<int, int> Kinds[] = {{SDL_GL_CONTEXT_PROFILE_CORE, 3}, {SDL_GL_CONTEXT_PROFILE_ES, 0}};
        for (const auto& [Profile, Minor] : Kinds)
        {
            SDL_GL_SetAttribute(SDL_GL_CONTEXT_PROFILE_MASK, Profile);
            SDL_GL_SetAttribute(SDL_GL_CONTEXT_MAJOR_VERSION, 3);
            SDL_GL_SetAttribute(SDL_GL_CONTEXT_MINOR_VERSION, Minor);
            const unsigned int Look = SDL_WINDOW_OPENGL | SDL_WINDOW_RESIZABLE | SDL_WINDOW_ALLOW_HIGHDPI | SDL_WINDOW_HIDDEN;
            Shown = SDL_CreateWindow(Title.c_str(), SDL_WINDOWPOS_CENTERED, SDL_WINDOWPOS_CENTERED, Size.X, Size.Y, Look);
            Drawing = Shown ? SDL_GL_CreateContext(Shown) : nullptr;
            if (Drawing)
            {
                SDL_GL_SetSwapInterval(ShownOn == Display::Window ? 1 : 0);
                return true;
            }
            if (Shown) // else the reason would be lost
            {
                SDL_DestroyWindow(std::exchange(Shown, nullptr));
            }
        }
        return false;
    }

    // Pixels to a point of the window library: more than one on screens with very small pixels.
    double GetDensity() const
    {
        int Points = 0;
        int Pixels = 0;
        SDL_GetWindowSize(Shown, &Points, nullptr);
        SDL_GL_GetDrawableSize(Shown, &Pixels, nullptr);
        return Points > 0 && Pixels > 0 ? double(Pixels) / Points : 1.0;
    }

    IntPair ToPoints(IntPair Pixels) const
    {
        return {static_cast<int>(std::lround(Pixels.X / GetDensity())), static_cast<int>(std::lround(Pixels.Y / GetDensity()))};
    }

    Vector2 ToPixels(double X, double Y) const { return Vector2{X, Y} * GetDensity(); }
};

constexpr SDL_FingerID NoFinger = -1;

// A trackpad's fingers already move the mouse.
static bool IsTrackpad(SDL_TouchID Device)
{
    return SDL_GetTouchDeviceType(Device) > SDL_TOUCH_DEVICE_DIRECT;
}

static bool FindTouchScreen()
{
    for (int Index = 0; Index < SDL_GetNumTouchDevices(); ++Index)
    {
        if (!IsTrackpad(SDL_GetTouchDevice(Index)))
        {
            return true;
        }
    }
    return false;
}

static void LoadFunctions()
{
#define LOAD_FUNCTION(Name) Gl.Name = reinterpret_cast<decltype(Gl.Name)>(SDL_GL_GetProcAddress("gl" #Name));
    OPENGL_FUNCTIONS(LOAD_FUNCTION)
    LOAD_FUNCTION(GenVertexArrays)
    LOAD_FUNCTION(BindVertexArray)
#undef LOAD_FUNCTION
}

// Calls a function of X11's library. Without that library the answer is 0.
template <class... Given>
static std::uintptr_t CallX11(const char* Name, Given... Passed)
{
    void* Function = SDL_LoadFunction(SDL_LoadObject("libX11.so.6"), Name);
    return Function ? reinterpret_cast<std::uintptr_t (*)(Given...)>(Function)(Passed...) : 0;
}

// On X11 it is the window manager that gives a window the whole screen. Where there is none, as on test machines, the window library only
// believes so: the picture would be cut off, and clicks would miss. Then the window has to take the screen by itself.
static bool HasWindowManager()
{
    const std::uintptr_t Connection = SDL_GetCurrentVideoDriver() == std::string_view("x11") ? CallX11("XOpenDisplay", nullptr) : 0;
    if (!Connection)
    {
        return true;
    }
    void* Supported[4] = {}; // what was read, and three facts about it
    const std::uintptr_t Root = CallX11("XDefaultRootWindow", Connection);
    CallX11("XGetTextProperty", Connection, Root, Supported, CallX11("XInternAtom", Connection, "_NET_SUPPORTED", 0));
    CallX11("XFree", Supported[0]);
    CallX11("XCloseDisplay", Connection);
    return Supported[0] != nullptr;
}

Window::Window(const std::string& Title, IntPair PassedSize, Display PassedShownOn) : ShownOn(PassedShownOn), Size(PassedSize)
{
    if (ShownOn == Display::None)
    {
        return;
    }
    if (ShownOn == Display::Offscreen)
    {
        // On Windows, only a hidden window can be drawn on.
        SDL_SetHintWithPriority(SDL_HINT_VIDEODRIVER, "windows,offscreen", SDL_HINT_OVERRIDE);
    }
    // A touch arrives once, as a touch.
    SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0");
    SDL_SetHint(SDL_HINT_MOUSE_TOUCH_EVENTS, "0");
    // Who comes back from another program by a click on a button has it pressed.
    SDL_SetHint(SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, "1");
    if (ShownOn == Display::Window)
    {
        SDL_SetHint(SDL_HINT_WINDOWS_DPI_SCALING, "1"); // else Windows magnifies what was drawn, which blurs it
        // When the driver of the graphics card is broken, X11 would end the program without a word. So the window library finds out for
        // itself. It could do without this by way of EGL, but where there is no graphics card that makes every frame dearer.
        int (*const GoOn)(void*, void*) = [](void*, void*) { return 0; };
        CallX11("XSetErrorHandler", GoOn);
    }
    if (SDL_InitSubSystem(SDL_INIT_VIDEO) != 0)
    {
        throw std::runtime_error(SDL_GetError());
    }
    Held = std::make_unique<Handles>();
    // Where no display can be reached, the window library is content with one that nobody sees.
    const std::string_view Driver = SDL_GetCurrentVideoDriver();
    if (ShownOn == Display::Window && (Driver == "offscreen" || Driver == "dummy"))
    {
        throw std::runtime_error("no display can be reached");
    }
    SDL_Rect Free;
    if (ShownOn == Display::Window && SDL_GetDisplayUsableBounds(0, &Free) == 0)
    {
        Size = {std::min(Size.X, Free.w * 9 / 10), std::min(Size.Y, Free.h * 9 / 10)}; // with room for its title bar
    }
    if (!Held->Open(Title, Size, ShownOn))
    {
        throw std::runtime_error(std::string("it needs OpenGL 3.3, which comes with the graphics card's driver. ") + SDL_GetError());
    }
    LoadFunctions();
    bTouchScreen = FindTouchScreen();
    ReadSize();
}

Window::~Window() = default;

void Window::AcceptSize(IntPair NewSize)
{
    if (NewSize.X < 1 || NewSize.Y < 1 || NewSize == Size)
    {
        return;
    }
    Size = NewSize;
    if (OnResize)
    {
        OnResize();
    }
}

void Window::ReadSize()
{
    IntPair NewSize;
    SDL_GL_GetDrawableSize(Held->Shown, &NewSize.X, &NewSize.Y);
    AcceptSize(NewSize);
}

void Window::SetSize(IntPair NewSize)
{
    if (!Held)
    {
        AcceptSize(NewSize);
    }
    else if (NewSize.X > 0 && NewSize.Y > 0)
    {
        const IntPair Points = Held->ToPoints(NewSize);
        SDL_SetWindowSize(Held->Shown, Points.X, Points.Y);
        ReadSize();
    }
}

void Window::SetMinimumSize(IntPair Minimum)
{
    if (Held)
    {
        const IntPair Points = Held->ToPoints(Minimum);
        SDL_SetWindowMinimumSize(Held->Shown, Points.X, Points.Y);
    }
}

IntPair Window::GetDisplaySize() const
{
    SDL_Rect Whole;
    if (!Held || SDL_GetDisplayBounds(std::max(0, SDL_GetWindowDisplayIndex(Held->Shown)), &Whole) != 0)
    {
        return {1920, 1080};
    }
    const Vector2 Pixels = Held->ToPixels(Whole.w, Whole.h);
    return {static_cast<int>(Pixels.X), static_cast<int>(Pixels.Y)};
}

void Window::Centre()
{
    if (Held)
    {
        SDL_SetWindowPosition(Held->Shown, SDL_WINDOWPOS_CENTERED, SDL_WINDOWPOS_CENTERED);
    }
}

void Window::SetFullScreen(bool bShouldFill)
{
    bFullScreen = bShouldFill;
    if (ShownOn != Display::Window)
    {
        return; // in memory there is no screen to fill: the window keeps the size that it was given
    }
    if (HasWindowManager())
    {
        SDL_SetWindowFullscreen(Held->Shown, bShouldFill ? SDL_WINDOW_FULLSCREEN_DESKTOP : 0);
        ReadSize();
    }
    else
    {
        const IntPair Whole = GetDisplaySize();
        SetSize(bShouldFill ? Whole : IntPair(Whole.X * 9 / 10, Whole.Y * 9 / 10));
        Centre();
    }
}

// Hands a picture of the game to the window library.
static void WithPicture(const std::string& Path, const std::function<void(SDL_Surface*)>& Take)
{
    if (auto Read = LoadImageFile(Program::Get().GetResource(Path)))
    {
        SDL_Surface* Picture =
            SDL_CreateRGBSurfaceWithFormatFrom(Read->Pixels.data(), Read->Width, Read->Height, 32, 4 * Read->Width, SDL_PIXELFORMAT_RGBA32);
        Take(Picture);
        SDL_FreeSurface(Picture);
    }
}

void Window::SetCursor(const std::string& PicturePath, IntPair HotPoint)
{
    if (!Held)
    {
        return;
    }
    WithPicture(PicturePath, [&](SDL_Surface* Picture) {
        SDL_Cursor* NewCursor = SDL_CreateColorCursor(Picture, HotPoint.X, HotPoint.Y);
        SDL_SetCursor(NewCursor);
        SDL_FreeCursor(std::exchange(Held->Cursor, NewCursor));
    });
}

void Window::SetIcon(const std::string& PicturePath)
{
    if (Held)
    {
        WithPicture(PicturePath, [&](SDL_Surface* Picture) { SDL_SetWindowIcon(Held->Shown, Picture); });
    }
}

std::vector<InputEvent> Window::TakeEvents()
{
    SDL_Event Next;
    while (Held && SDL_PollEvent(&Next))
    {
        if (Next.type == SDL_QUIT)
        {
            bCloseRequested = true;
        }
        else if (Next.type == SDL_WINDOWEVENT)
        {
            bNeedsDrawing = true;
            const int What = Next.window.event;
            const bool bIsBack = What == SDL_WINDOWEVENT_RESTORED || What == SDL_WINDOWEVENT_MAXIMIZED || What == SDL_WINDOWEVENT_SHOWN;
            bMinimised = What == SDL_WINDOWEVENT_MINIMIZED || (bMinimised && !bIsBack);
            ReadSize();
            if (What == SDL_WINDOWEVENT_FOCUS_LOST)
            {
                BreakOff();
            }
        }
        else if (Next.type == SDL_MOUSEWHEEL)
        {
            AddWheel(Next.wheel);
        }
        else if (Next.type == SDL_MOUSEMOTION)
        {
            AddEvent({.Kind = InputKind::MouseMotion, .Position = Held->ToPixels(Next.motion.x, Next.motion.y)});
        }
        else if (Next.type == SDL_MOUSEBUTTONDOWN || Next.type == SDL_MOUSEBUTTONUP)
        {
            AddMouseButton(Next.button);
        }
        else if (Next.type == SDL_FINGERDOWN || Next.type == SDL_FINGERUP || Next.type == SDL_FINGERMOTION)
        {
            AddTouch(Next.tfinger);
        }
    }
    return std::exchange(Events, {});
}

void Window::AddMouseButton(const SDL_MouseButtonEvent& Click)
{
    if (Click.button == SDL_BUTTON_LEFT || Click.button == SDL_BUTTON_RIGHT)
    {
        AddEvent({.Kind = InputKind::MouseButton,
                  .Position = Held->ToPixels(Click.x, Click.y),
                  .Button = Click.button == SDL_BUTTON_LEFT ? MouseButton::Left : MouseButton::Right,
                  .bPressed = Click.type == SDL_MOUSEBUTTONDOWN});
    }
}

// A wheel turns by whole notches; the parts of one come from two fingers on a trackpad.
void Window::AddWheel(const SDL_MouseWheelEvent& Turn)
{
    const Vector2 Position = Held->ToPixels(Turn.mouseX, Turn.mouseY);
    if (Turn.preciseY != std::round(Turn.preciseY))
    {
        AddEvent({.Kind = InputKind::Pan, .Position = Position, .Delta = {Turn.preciseX, -Turn.preciseY}});
        return;
    }
    for (int Notch = 0; Notch < std::abs(Turn.y); ++Notch)
    {
        AddEvent({.Kind = InputKind::Wheel, .Position = Position, .Delta = {0.0, Turn.y > 0 ? 1.0 : -1.0}});
    }
}

void Window::AddTouch(const SDL_TouchFingerEvent& Touch)
{
    if (IsTrackpad(Touch.touchId))
    {
        return;
    }
    bTouchScreen = true; // Windows tells of its screen only with the first touch
    // A finger has the lowest number that is free when it comes.
    auto& Fingers = Held->Fingers;
    auto Place = std::ranges::find(Fingers, Touch.fingerId);
    if (Place == Fingers.end())
    {
        Place = std::ranges::find(Fingers, NoFinger);
    }
    if (Place == Fingers.end())
    {
        Place = Fingers.insert(Place, NoFinger);
    }
    *Place = Touch.type == SDL_FINGERUP ? NoFinger : Touch.fingerId;
    AddEvent({.Kind = Touch.type == SDL_FINGERMOTION ? InputKind::TouchDrag : InputKind::Touch,
              .Position = Vector2{Touch.x, Touch.y} * Vector2{double(Size.X), double(Size.Y)},
              .bPressed = Touch.type == SDL_FINGERDOWN,
              .Finger = static_cast<int>(Place - Fingers.begin())});
}

// While another program has the focus, the system may not tell of a finger or button that comes up. So they come up now.
void Window::BreakOff()
{
    if (SDL_GetMouseState(nullptr, nullptr) & SDL_BUTTON_LMASK)
    {
        AddEvent({.Kind = InputKind::MouseButton, .Position = Nowhere, .Button = MouseButton::Left});
    }
    for (int Finger = 0; Finger < std::ssize(Held->Fingers); ++Finger)
    {
        AddEvent({.Kind = InputKind::Touch, .Position = Nowhere, .Finger = Finger});
    }
    Held->Fingers.clear();
}

void Window::Show()
{
    if (ShownOn == Display::Window)
    {
        if (!std::exchange(bHasAppeared, true))
        {
            SDL_ShowWindow(Held->Shown);
        }
        SDL_GL_SwapWindow(Held->Shown);
    }
    else if (Held)
    {
        Gl.Finish();
    }
}
