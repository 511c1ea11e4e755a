#include "Engine/Sound/SoundDevice.h"

#include "Engine/Sound/Voice.h"
#include "Engine/System/Console.h"
#include "Engine/System/Files.h"

#include <AL/alc.h>
#include <AL/alext.h>
#include <algorithm>
#include <atomic>
#include <chrono>
#include <cmath>
#include <condition_variable>
#include <mutex>
#include <thread>

#ifndef _WIN32
#include <fcntl.h>
#include <unistd.h>
#endif

namespace
{
// The system's sound libraries write lines of their own while a device is sought. While this lives, they go nowhere.
class QuietErrors
{
public:
#ifndef _WIN32
    QuietErrors() : Kept(dup(STDERR_FILENO))
    {
        const int Nowhere = open("/dev/null", O_WRONLY);
        dup2(Nowhere, STDERR_FILENO);
        close(Nowhere);
    }
    ~QuietErrors()
    {
        dup2(Kept, STDERR_FILENO);
        close(Kept);
    }

private:
    int Kept;
#endif
};

template <class Function>
Function FindFunction(const char* Name)
{
    return reinterpret_cast<Function>(alcGetProcAddress(nullptr, Name));
}

// Windows leaves sounds on the device where they began when the player plugs in a headset, or takes it out.
std::atomic<bool> bOtherDeviceChosen = false;

void WatchChosenDevice()
{
#ifdef _WIN32
    if (!alcIsExtensionPresent(nullptr, "ALC_SOFT_system_events")) // an older sound library, which plays on where it began
    {
        return;
    }
    const ALCenum Change = ALC_EVENT_TYPE_DEFAULT_DEVICE_CHANGED_SOFT;
    FindFunction<LPALCEVENTCONTROLSOFT>("alcEventControlSOFT")(1, &Change, ALC_TRUE);
    FindFunction<LPALCEVENTCALLBACKSOFT>("alcEventCallbackSOFT")(
        [](ALCenum, ALCenum, ALCdevice*, ALCsizei, const ALCchar*, void*) noexcept { bOtherDeviceChosen = true; }, nullptr);
#endif
}

// Takes the sounds along to the device that the player has chosen, or back to one that was gone for a while, as when the sound server
// starts anew. Older sound libraries can't.
void FollowChosenDevice(ALCdevice* Device)
{
    ALCint bIsConnected = ALC_TRUE;
    alcGetIntegerv(Device, ALC_CONNECTED, 1, &bIsConnected);
    if (bOtherDeviceChosen.exchange(false) || !bIsConnected)
    {
        using Reopening = ALCboolean (*)(ALCdevice*, const ALCchar*, const ALCint*);
        if (const auto Reopen = FindFunction<Reopening>("alcReopenDeviceSOFT"))
        {
            Reopen(Device, nullptr, nullptr);
        }
    }
}
}

struct SoundDevice::Output
{
    Output()
    {
        [[maybe_unused]] const QuietErrors Quiet;
        Device = alcOpenDevice(nullptr);
        Context = Device ? alcCreateContext(Device, nullptr) : nullptr;
        if (Context)
        {
            alcMakeContextCurrent(Context);
            WatchChosenDevice();
            Feeder = std::thread([this] { FeedVoices(); });
        }
    }

    ~Output()
    {
        if (Context)
        {
            {
                const std::lock_guard Guard(Lock);
                bQuits = true;
            }
            Wake.notify_one();
            Feeder.join();
            Started.clear();
            alcMakeContextCurrent(nullptr);
            alcDestroyContext(Context);
        }
        if (Device)
        {
            alcCloseDevice(Device);
        }
    }

    void Start(std::shared_ptr<Voice> New)
    {
        {
            const std::lock_guard Guard(Lock);
            Started.push_back(std::move(New));
        }
        Wake.notify_one();
    }

    void FeedVoices()
    {
        const auto HasNews = [this] { return bQuits || !Started.empty(); };
        std::vector<std::shared_ptr<Voice>> Playing;
        while (true)
        {
            {
                std::unique_lock Guard(Lock);
                if (Playing.empty())
                {
                    Wake.wait(Guard, HasNews);
                }
                else
                {
                    Wake.wait_for(Guard, std::chrono::milliseconds(100), HasNews);
                }
                if (bQuits)
                {
                    return;
                }
                std::ranges::move(Started, std::back_inserter(Playing));
                Started.clear();
            }
            FollowChosenDevice(Device);
            std::erase_if(Playing, [](const auto& Fed) { return !Fed->Feed(); });
        }
    }

    ALCdevice* Device = nullptr;
    ALCcontext* Context = nullptr;
    std::thread Feeder;
    std::condition_variable Wake;
    std::mutex Lock; // guards the rest
    std::vector<std::shared_ptr<Voice>> Started;
    bool bQuits = false;
};

SoundDevice::SoundDevice(bool bShouldPlay)
{
    if (bShouldPlay)
    {
        Out = std::make_unique<Output>();
        if (!Out->Context)
        {
            Out.reset();
            Print("WARNING: no sound device, the game plays silently");
        }
    }
}

SoundDevice::~SoundDevice() = default;

const SoundData* SoundDevice::Load(const std::filesystem::path& Path)
{
    const auto [Entry, bIsNew] = Library.try_emplace(Path, SoundData{.Path = Path});
    SoundData& Sound = Entry->second;
    if (bIsNew)
    {
        if (SndfileHandle File(Path.c_str()); File.frames() > 0)
        {
            Sound.Length = static_cast<double>(File.frames()) / File.samplerate();
        }
        else if (std::filesystem::exists(Path))
        {
            Print("WARNING: NewSound == null for ", ToText(Path));
        }
        else
        {
            Print("ERROR: ", ToText(Path.filename()), " not in sound data!");
            ReportMissing("sound " + ToText(Path.filename()));
        }
    }
    return Sound.Length > 0.0 ? &Sound : nullptr;
}

std::shared_ptr<Voice> SoundDevice::Start(const SoundData& Sound, double From, bool bLoops, double Pan)
{
    if (!Out)
    {
        return nullptr;
    }
    auto New = std::make_shared<Voice>(Sound, From, bLoops, Pan);
    Out->Start(New);
    return New;
}

double ToDecibels(double Factor)
{
    return Factor > 0.0 ? std::max(Silence, 20.0 * std::log10(Factor)) : Silence;
}
