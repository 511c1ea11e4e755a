#pragma once

#include "Scripts/Manager/PhotoStore.h"
#include "Scripts/Scene/InGameUI/BaseInGameUIScene.h"

class Layout;

// The camera: takes photos of the scene, without the interface, for the album.
class CameraUI : public BaseInGameUIScene
{
public:
    CameraUI() : BaseInGameUIScene("CameraUI") {}

    // False for a moment after each photo.
    bool CanTakeScreenshot() const { return !bIsAnimatingCamera; }

    // Whether a photo was stored. When the album is full the player is told.
    bool TakeScreenshot();

    // What a photo shows of the window, in pixels. It may reach outside the window.
    static Rect GetPhotoRegion(const Layout& Screen);

    // A photo keeps the shape of its region and is at most 1200 pixels wide.
    static IntPair GetPhotoSize(Vector2 RegionSize);

private:
    PhotoStore Photos{*InventoryManagerRef()};
    bool bIsAnimatingCamera = false;
};
