#pragma once

#include "Scripts/Scene/Solutions.h"

// The animals that the box on the perch asks for. Each has a number and a symbol somewhere on it.
enum class Animal { Rabbit, Bird, Deer, Bear };

inline std::string GetClue(Animal Each)
{
    const std::size_t Pair = static_cast<std::size_t>(Each);
    return std::to_string(Solutions::PerchBox[Pair]) + ", " + Solutions::PerchSymbols[Solutions::PerchBox[4 + Pair]];
}
