#include "Scripts/Manager/DeviceManager.h"

#include "Engine/System/Console.h"
#include "Engine/System/Program.h"

#include <algorithm>
#include <map>
#include <set>
#include <sstream>
#include <vector>

constexpr const char* GameVersion = "1.0.3(23), build date: Sep 1, 2026";
constexpr const char* EngineVersion = "1.0.0.stable";

static std::string FindDeviceName()
{
    static const std::map<std::string, std::string> Names = {
        {"Windows", "PC"}, {"UWP", "PC"}, {"OSX", "MacOS"}, {"macOS", "MacOS"}, {"Android", "Android"}};
    const auto Found = Names.find(Program::Get().GetSystem().Name);
    return Found == Names.end() ? "iOS" : Found->second;
}

static bool IsMobile()
{
    static const std::set<std::string> Desktops = {"X11", "OSX", "macOS", "Windows", "WinRT", "Haiku", "UWP", "Linux"};
    return !Desktops.contains(Program::Get().GetSystem().Name);
}

static std::string FindStore(const std::string& DeviceName, const std::string& StoreOfBuild)
{
    struct Choice
    {
        std::vector<std::string> Stores; // the first takes the place of one that isn't among them
        std::string Warning;
    };
    static const std::map<std::string, Choice> Choices = {
        {"PC", {{"Steam"}, "WARNING: Device is PC, but StoreName was not: Steam"}},
        {"iOS", {{"iOS App Store"}, "WARNING: Device is iOS, but StoreName was not: iOS App Store"}},
        {"Android", {{"Google Play", "Amazon"}, "WARNING: Device is Android, and StoreName was not: Google Play or Amazon"}},
        {"MacOS", {{"Mac App Store", "Steam"}, "WARNING: Device is MacOS, and StoreName was not: Steam or Mac App Store"}},
    };
    // Desktops without a device name of their own, such as Linux, have the store of the others.
    const auto& [Stores, Warning] = Choices.at(DeviceName == "iOS" && !IsMobile() ? "PC" : DeviceName);
    if (std::ranges::find(Stores, StoreOfBuild) != Stores.end())
    {
        return StoreOfBuild;
    }
    Print(Warning);
    return Stores.front();
}

DeviceManager::DeviceManager(const std::string& PassedStoreName)
    : DeviceName(FindDeviceName()),
      StoreName(FindStore(DeviceName, PassedStoreName)),
      bIsMobile(IsMobile()),
      bIsOldDevice(DeviceName == "Android"),
      TargetMinFPS(bIsMobile ? 30 : 60)
{
    SetName("DeviceManager");
}

void DeviceManager::OnEnterTree()
{
    Print("Init device manager");
    Print(GetDeviceInfo());
}

bool DeviceManager::IsTouchScreenAvailable() const
{
    return Program::Get().GameWindow.HasTouchScreen();
}

void DeviceManager::SetMinTargetFPS()
{
    Program::Get().GameWindow.SetFrameCap(TargetMinFPS);
}

void DeviceManager::SetMaxTargetFPS()
{
    Program::Get().GameWindow.SetFrameCap(TargetMaxFPS);
}

std::string DeviceManager::GetDeviceInfo() const
{
    const SystemFacts& System = Program::Get().GetSystem();
    std::istringstream Adapter(Program::Get().Pictures.GetAdapter());
    std::string AdapterName;
    std::string AdapterVendor;
    std::string AdapterVersion;
    std::getline(std::getline(std::getline(Adapter, AdapterName), AdapterVendor), AdapterVersion);

    std::ostringstream Report;
    Report << "Game version: " << GameVersion << "\n"
           << "Engine version: " << EngineVersion << "\n"
           << "Device model: " << System.Model << "\n"
           << "System: " << System.Name << "\n"
           << "System version: " << System.Version << "\n"
           << "CPU name: " << System.Processor << "\n"
           << "Graphics API: OpenGL\n"
           << "Video adapter name: " << AdapterName << "\n"
           << "Video adapter vendor: " << AdapterVendor << "\n"
           << "Video api version: " << AdapterVersion << "\n"
           << "Video adapter type: Other\n"
           << "Local language: " << System.LanguageCode << "\n"
           << "Store: " << StoreName << "\n"
           << (bIsOldDevice ? "is old device" : "is not old device") << "\n"
           << (IsTouchScreenAvailable() ? "touch screen available" : "touch screen not available") << "\n"
           << "Min fps: " << TargetMinFPS << ", max: " << TargetMaxFPS << "\n";
    return Report.str();
}
