#pragma once

#include "Engine/Input/InputEvent.h"

#include <functional>
#include <memory>
#include <string>
#include <utility>
#include <vector>

struct SDL_MouseButtonEvent;
struct SDL_MouseWheelEvent;
struct SDL_TouchFingerEvent;

// Where the program shows itself: in a window, in memory (for tests and play scripts, without any display), or nowhere at all.
enum class Display { Window, Offscreen, None };

// The window, what the player does in it, and the screen it stands on. Sizes and positions are in pixels.
class Window
{
public:
    // Throws a std::runtime_error when there is no display to open it on.
    Window(const std::string& Title, IntPair PassedSize, Display PassedShownOn);
    ~Window();
    Window(const Window&) = delete;

    // What happened since the last call, in its order.
    std::vector<InputEvent> TakeEvents();
    bool IsCloseRequested() const { return bCloseRequested; }
    bool IsMinimised() const { return bMinimised; }

    // Puts an event behind those that wait, as if the player had done it.
    void AddEvent(const InputEvent& Event) { Events.push_back(Event); }

    Display GetDisplay() const { return ShownOn; }
    IntPair GetSize() const { return Size; }
    void SetSize(IntPair NewSize); // sizes below 1 are ignored
    void SetMinimumSize(IntPair Minimum);
    IntPair GetDisplaySize() const;
    void Centre();
    bool IsFullScreen() const { return bFullScreen; }
    void SetFullScreen(bool bShouldFill);
    bool HasTouchScreen() const { return bTouchScreen; }
    void SetHasTouchScreen(bool bHas) { bTouchScreen = bHas; }
    void SetCursor(const std::string& PicturePath, IntPair HotPoint); // a file of the game
    void SetIcon(const std::string& PicturePath);

    // The highest number of frames a second.
    int GetFrameCap() const { return FrameCap; }
    void SetFrameCap(int FramesPerSecond) { FrameCap = FramesPerSecond; }

    // Called whenever the size has changed, by the player or by the functions above, before these return.
    void SetResizeListener(std::function<void()> Listener) { OnResize = std::move(Listener); }

    // Whether the system has lost what the window showed, since the last call.
    bool TakeDrawingRequest() { return std::exchange(bNeedsDrawing, false); }

    // What was drawn. The window appears with its first picture, in the size that it was given until then: a desktop that arranges windows
    // itself refuses a new size for one that it has placed, and the window library doesn't notice that.
    void Show();

private:
    struct Handles; // the window library's own

    void AcceptSize(IntPair NewSize);
    void ReadSize();
    void AddMouseButton(const SDL_MouseButtonEvent& Click);
    void AddWheel(const SDL_MouseWheelEvent& Turn);
    void AddTouch(const SDL_TouchFingerEvent& Touch);
    void BreakOff();

    std::unique_ptr<Handles> Held; // none without a display
    Display ShownOn;
    IntPair Size;
    bool bHasAppeared = false;
    bool bFullScreen = false;
    bool bTouchScreen = false;
    bool bCloseRequested = false;
    bool bMinimised = false;
    bool bNeedsDrawing = false;
    int FrameCap = 60;
    std::vector<InputEvent> Events;
    std::function<void()> OnResize;
};
