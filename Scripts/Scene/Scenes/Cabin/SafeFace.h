#pragma once

#include "Scripts/Scene/BaseGameScene/CycleLock.h"

#include <algorithm>
#include <cmath>

// The round face of the safe: 29 buttons that are in or out. They lie in four rings, each numbered clockwise from the top, with the last
// one in the middle.
class SafeFace : public CycleLock
{
public:
    static constexpr int NumButtons = 29;

    explicit SafeFace(const std::vector<int>& Pressed) : CycleLock(2, ToPositions(Pressed)) {}

    // Given how far the point lies from the middle, to the right and down, as fractions of the face's radius; -1 beside it.
    static int FindButton(Vector2 Point)
    {
        struct
        {
            double Radius;
            int First, Number;
        } const Rings[] = {{0.1619, 28, 1}, {0.3599, 24, 4}, {0.56, 16, 8}, {0.7646, 8, 8}, {1.0, 0, 8}};
        const auto Ring = std::ranges::find_if(Rings, [&](const auto& Each) { return Point.Length() <= Each.Radius; });
        if (Ring == std::end(Rings)) { return -1; }
        const double Turn = std::atan2(Point.X, -Point.Y) / (2.0 * Pi); // clockwise from the top
        return Ring->First + static_cast<int>((Turn < 0.0 ? Turn + 1.0 : Turn) * Ring->Number) % Ring->Number;
    }

    void Reset() override { SetPositions(std::vector(NumButtons, 0)); }

private:
    static std::vector<int> ToPositions(const std::vector<int>& Pressed)
    {
        std::vector Positions(NumButtons, 0);
        for (const int Button : Pressed) { Positions[Button] = 1; }
        return Positions;
    }
};
