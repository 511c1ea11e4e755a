#pragma once

#include "Scripts/Scene/BaseGameScene/ScenePuzzle.h"

#include <algorithm>

// The dials that lock the tower's hatch. Each turns to and fro between upright and 135 degrees, an eighth of a turn at a time.
class HatchDials : public PuzzleRules
{
public:
    static constexpr int Step = 45;
    static constexpr int Last = 135;

    explicit HatchDials(std::vector<int> PassedSolution)
        : Solution(std::move(PassedSolution)), Angles(Solution.size()), bTurnBack(Solution.size())
    {}

    int GetAngle(int Dial) const { return Angles[Dial]; }

    void Turn(int Dial)
    {
        Angles[Dial] += bTurnBack[Dial] ? -Step : Step;
        if (Angles[Dial] == 0 || Angles[Dial] == Last) { bTurnBack[Dial] = Angles[Dial] == Last; }
    }

    std::vector<int> GetPositions() const override { return Angles; }
    bool SetPositions(const std::vector<int>& Saved) override
    {
        Angles = Saved;
        std::transform(Saved.begin(), Saved.end(), bTurnBack.begin(), [](int Angle) { return Angle == Last; });
        return std::ranges::all_of(Saved, [](int Angle) { return Angle >= 0 && Angle <= Last && Angle % Step == 0; });
    }
    bool IsSolved() const override { return Angles == Solution; }
    void Solve() override { Angles = Solution; }

    // How a dial leans at this angle, for the notes that stand in for the lock and for its clue.
    static std::string DrawHand(int Angle) { return std::vector{"↑", "↗", "→", "↘"}[Angle / Step]; }

private:
    const std::vector<int> Solution;
    std::vector<int> Angles;
    std::vector<bool> bTurnBack;
};
