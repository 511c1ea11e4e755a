#pragma once

#include "Scripts/Manager/BaseManager.h"
#include "Scripts/Manager/Layout.h"

#include <vector>

class Base2D;

// The layout of the window as it is now. When the window changes size every screen is laid out again, but never in the middle of a
// movement.
class ScreenManager : public BaseManager, public Layout
{
public:
    // On desktops the window fills the display or not, as the player has chosen.
    explicit ScreenManager(bool bIsFullScreen);

    static constexpr double BlackRectFadeInTime = 1.0; // seconds

    // From now on the screen is laid out again whenever the window changes size.
    void AddScreen(Base2D& Screen);

    // Lays everything out again. While something moves this waits: the animation manager calls again when the last movement has ended.
    void ResizeViewport();
    bool bNeedToResizeScreen = false;

private:
    std::vector<Ref<Base2D>> Base2DArray;
};
