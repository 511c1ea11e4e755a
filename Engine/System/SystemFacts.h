#pragma once

#include <string>

// What the system says of itself and of the device.
struct SystemFacts
{
    std::string Name; // "Windows", "macOS", "Android", "iOS", "Linux" ...
    std::string Version;
    std::string Model;
    std::string Processor;
    std::string LanguageCode = "en"; // of the player's locale, such as "fr"
};

SystemFacts ReadSystemFacts();
