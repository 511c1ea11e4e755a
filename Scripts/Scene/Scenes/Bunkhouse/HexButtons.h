#pragma once

#include "Engine/Math/Vector2.h"
#include "Scripts/Scene/BaseGameScene/ScenePuzzle.h"

#include <algorithm>
#include <cstdlib>

// Sixteen buttons with six sides, in rows of five, six and five. A push turns a button and all that touch it from out to in or back. All of
// them have to be in.
class HexButtons : public PuzzleRules
{
public:
    static constexpr int NumButtons = 16;

    void Push(int Pushed)
    {
        for (int Button = 0; Button < NumButtons; ++Button)
        {
            if (Button == Pushed || Touch(Button, Pushed)) { AreIn[Button] = 1 - AreIn[Button]; }
        }
    }
    bool IsIn(int Button) const { return AreIn[Button] == 1; }

    // In half buttons from the left and rows from the top.
    static IntPair GetCell(int Button)
    {
        if (Button < 5) { return {2 * Button + 1, 0}; }
        return Button < 11 ? IntPair{2 * (Button - 5), 1} : IntPair{2 * (Button - 11) + 1, 2};
    }

    std::vector<int> GetPositions() const override { return AreIn; }
    bool SetPositions(const std::vector<int>& Saved) override
    {
        std::ranges::transform(Saved, AreIn.begin(), [](int Position) { return Position == 0 ? 0 : 1; });
        return true;
    }
    bool IsSolved() const override { return std::ranges::count(AreIn, 1) == NumButtons; }
    void Solve() override { std::ranges::fill(AreIn, 1); }
    void Reset() override { std::ranges::fill(AreIn, 0); }

private:
    static bool Touch(int One, int Other)
    {
        const auto [X, Y] = GetCell(One);
        const auto [OtherX, OtherY] = GetCell(Other);
        return std::abs(Y - OtherY) <= 1 && std::abs(X - OtherX) + std::abs(Y - OtherY) == 2;
    }

    std::vector<int> AreIn = std::vector<int>(NumButtons);
};
