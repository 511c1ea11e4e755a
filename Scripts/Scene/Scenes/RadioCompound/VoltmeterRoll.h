#pragma once

#include <algorithm>
#include <array>
#include <cmath>
#include <cstdlib>

// The three drums of a voltmeter on their way from one voltage to another.
struct VoltmeterRoll
{
    int From = 0;
    int To = 0;

    double GetSeconds() const { return std::min(0.2 + 0.0145 * std::abs(To - From), 1.65); }

    // Of the sheets of hundreds, tens and units. The hundreds turn evenly all the way, whenever the voltage passes their digit.
    std::array<int, 3> GetFrames(double Share) const
    {
        const double Shown = std::lerp(From, To, Share);
        const int Volts = static_cast<int>(Shown);
        const double Hundreds = From / 100 == To / 100 ? Volts / 100 : std::lerp(From / 100, To / 100, Share);
        const double Tens = From / 10 == To / 10 ? Volts / 10 % 10 : Volts % 100 / 10.0;
        return {static_cast<int>(10.0 * Hundreds), static_cast<int>(3.0 * Tens), static_cast<int>(3.0 * std::fmod(Shown, 10.0)) % 10};
    }
};
