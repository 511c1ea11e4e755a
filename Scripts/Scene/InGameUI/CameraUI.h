#pragma once

#include "Scripts/Manager/PhotoStore.h"
#include "Scripts/Scene/InGameUI/BaseInGameUIScene.h"

#include <functional>
#include <future>

class Layout;

// The camera: takes photos of the scene, without the interface, for the album.
class CameraUI : public BaseInGameUIScene
{
public:
    CameraUI() : BaseInGameUIScene("CameraUI") {}

    // False for a moment after each photo, and while the window is too narrow to show anything.
    bool CanTakeScreenshot() const;

    // The photo shows the scene as it is now. It is written beside the game, and in a moment, when it is safely stored, OnStored is called:
    // never for one that can't be taken or written. When the album is full the player is told.
    void TakeScreenshot(std::function<void()> OnStored);

    // Puts the photo that is being written into the album, if there is one. False when that can't be.
    bool StorePhoto();

    // What a photo shows of the window, in pixels. It may reach outside the window.
    static Rect GetPhotoRegion(const Layout& Screen);

    // A photo keeps the shape of its region and is at most 1200 pixels wide.
    static IntPair GetPhotoSize(Vector2 RegionSize);

private:
    PhotoStore Photos{*InventoryManagerRef()};
    bool bIsAnimatingCamera = false;
    std::string WrittenID;
    std::future<bool> Writing; // whether the photo's file could be written
};
