#pragma once

#include "Scripts/Manager/BaseManager.h"

#include <string>

// What kind of device the game runs on, and the highest numbers of frames a second that suit it.
class DeviceManager : public BaseManager
{
public:
    // Given the store that this build is made for. A store that the device doesn't have is corrected.
    explicit DeviceManager(const std::string& PassedStoreName = "iOS App Store");

    const std::string DeviceName; // "PC", "MacOS", "Android", or "iOS" for every other system
    const std::string StoreName;  // "Steam", "iOS App Store", "Google Play", "Amazon" or "Mac App Store"
    const bool bIsMobile;         // a phone or tablet
    const bool bIsOldDevice;
    const int TargetMinFPS; // while nothing moves
    static constexpr int TargetMaxFPS = 60;

    // On Windows only after the first touch.
    bool IsTouchScreenAvailable() const;

    void SetMinTargetFPS();
    void SetMaxTargetFPS();

    // The device and the build, a line for each fact, for whoever answers a player's letter.
    std::string GetDeviceInfo() const;

protected:
    void OnEnterTree() override;
};
