/*
 * Measures the window for Layout and passes changes of its size on to the registered screens. The
 * constructor sets the window up and leaves a listener on it, which calls ResizeViewport. The
 * device manager must exist before this one is built, and the inventory and animation managers by
 * the time a resize arrives.
 */
#include "Scripts/Manager/ScreenManager.h"

#include "Engine/System/Program.h"
#include "Scripts/Manager/AnimationManager.h"
#include "Scripts/Manager/DeviceManager.h"
#include "Scripts/Manager/InventoryManager.h"
#include "Scripts/Scene/Base2D.h"

static Vector2 GetWindowSize()
{
    const IntPair Size = Program::Get().GameWindow.GetSize();
    return {static_cast<double>(Size.X), static_cast<double>(Size.Y)};
}

// On the widest of these phones everything lies a little further to the right.
static double GetShiftOfDevice()
{
    const DeviceManager& Device = *DeviceManagerRef();
    // A temporary layout without a shift gives the aspect ratio, since the real one needs the
    // shift to be built.
    const bool bIsWidest = Layout(GetWindowSize()).GetViewableAR() == Layout::MaxAR;
    return Device.bIsMobile && Device.DeviceName == "iOS" && bIsWidest ? 0.035 : 0.0;
}

ScreenManager::ScreenManager(bool bIsFullScreen) : Layout(GetWindowSize(), GetShiftOfDevice())
{
    SetName("ScreenManager");
    Window& Shown = Program::Get().GameWindow;
    Shown.SetMinimumSize({350, 200}); // first, because a full screen takes none
    if (!DeviceManagerRef()->bIsMobile)
    {
        Shown.SetFullScreen(bIsFullScreen);
        // The Layout base was built before the switch above, so the window is measured again.
        UpdateScreen(GetWindowSize());
    }
    // The listener holds a Ref, so a call after the manager is gone does nothing.
    Shown.SetResizeListener([Self = Ref<ScreenManager>(this)] {
        if (Self)
        {
            Self->ResizeViewport();
        }
    });
}

void ScreenManager::AddScreen(Base2D& Screen)
{
    Base2DArray.push_back(&Screen);
}

void ScreenManager::ResizeViewport()
{
    // A full screen's size is not stored, which keeps the last windowed size in the config.
    if (!InventoryManagerRef()->GetValueFromConfig("Fullscreen").As<bool>())
    {
        InventoryManagerRef()->SetValueInConfig("ScreenResolution", Program::Get().GameWindow.GetSize());
    }
    // This also clears the flag once a resize goes through.
    bNeedToResizeScreen = AnimationManagerRef()->IsAnimating();
    if (bNeedToResizeScreen)
    {
        return;
    }
    UpdateScreen(GetWindowSize());
    std::erase_if(Base2DArray, [](const Ref<Base2D>& Screen) { return !Screen; });
    // A screen may create others while it is laid out.
    for (const Ref<Base2D>& Screen : std::vector(Base2DArray))
    {
        // Laying out an earlier screen may have freed this one.
        if (Screen)
        {
            Screen->HandleResize();
        }
    }
}
