/*
 * Gathers what the platform tells of itself into one SystemFacts. SDL gives the name and the
 * locale, and one of three forms of AskSystem, chosen when the program is built, fills in the
 * rest. A question that the system can't answer leaves its text empty and stops nothing.
 */
#include "Engine/System/SystemFacts.h"

#include <SDL.h>

// Fills in version, model and processor. Each system is asked in its own way.
#if defined(_WIN32)

#include <windows.h>

static std::string ReadRegistry(const char* Key, const char* Name)
{
    char Text[256] = "";
    DWORD Size = sizeof Text;
    // Text starts empty, so a value that is missing or is no string gives an empty text.
    RegGetValueA(HKEY_LOCAL_MACHINE, Key, Name, RRF_RT_REG_SZ, nullptr, Text, &Size);
    return Text;
}

static void AskSystem(SystemFacts& Facts)
{
    Facts.Version = ReadRegistry("SOFTWARE\\Microsoft\\Windows NT\\CurrentVersion", "CurrentBuild");
    Facts.Model = ReadRegistry("HARDWARE\\DESCRIPTION\\System\\BIOS", "SystemProductName");
    Facts.Processor = ReadRegistry("HARDWARE\\DESCRIPTION\\System\\CentralProcessor\\0", "ProcessorNameString");
}

#elif defined(__APPLE__)

#include <sys/sysctl.h>

static std::string ReadKernelValue(const char* Name)
{
    char Text[256] = "";
    std::size_t Size = sizeof Text;
    sysctlbyname(Name, Text, &Size, nullptr, 0);
    return Text;
}

static void AskSystem(SystemFacts& Facts)
{
    Facts.Version = ReadKernelValue("kern.osproductversion");
    Facts.Model = ReadKernelValue("hw.machine");
    Facts.Processor = ReadKernelValue("machdep.cpu.brand_string");
}

#else

#include <fstream>
#include <sys/utsname.h>

static void AskSystem(SystemFacts& Facts)
{
    utsname Kernel;
    if (uname(&Kernel) == 0)
    {
        Facts.Version = Kernel.release;
        Facts.Model = Kernel.machine;
    }
    std::ifstream Description("/proc/cpuinfo");
    // The file repeats the name for each core, so reading stops at the first. The 2 steps over the
    // colon and the space behind it.
    for (std::string Line; Facts.Processor.empty() && std::getline(Description, Line);)
    {
        if (Line.starts_with("model name"))
        {
            Facts.Processor = Line.substr(Line.find(':') + 2);
        }
    }
}

#endif

SystemFacts ReadSystemFacts()
{
    SystemFacts Facts{.Name = SDL_GetPlatform()};
    if (Facts.Name == "Mac OS X")
    {
        Facts.Name = "macOS";
    }
    AskSystem(Facts);
    // The list is one block with the preferred language first: a single SDL_free returns it, after
    // the code is copied. Without a list, the "en" of SystemFacts stays.
    if (SDL_Locale* Preferred = SDL_GetPreferredLocales())
    {
        Facts.LanguageCode = Preferred->language ? Preferred->language : "en";
        SDL_free(Preferred);
    }
    return Facts;
}
