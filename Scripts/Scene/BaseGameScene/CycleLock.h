/*
 * Keeps one position per part, steps it round in a ring and compares them all with the solution.
 */
#pragma once

#include "Scripts/Scene/BaseGameScene/ScenePuzzle.h"

#include <algorithm>

// Knobs or dials that each step through the same positions, independent of one another.
class CycleLock : public PuzzleRules
{
public:
    // Solution must stay declared before Positions, which takes its size from it. The parts start
    // at 0.
    CycleLock(int PassedNumPositions, std::vector<int> PassedSolution)
        : NumPositions(PassedNumPositions), Solution(std::move(PassedSolution)), Positions(Solution.size())
    {}

    void Turn(int Part) { Positions[Part] = (Positions[Part] + 1) % NumPositions; }
    int GetPosition(int Part) const { return Positions[Part]; }

    std::vector<int> GetPositions() const override { return Positions; }
    void SetPositions(const std::vector<int>& Saved) override
    {
        // Wraps saved values into range: with 4 positions, 6 gives 2 and -1 gives 3. Saved must
        // not be longer than Positions.
        std::ranges::transform(Saved, Positions.begin(),
                               [this](int Position) { return (Position % NumPositions + NumPositions) % NumPositions; });
    }
    bool IsSolved() const override { return Positions == Solution; }
    void Solve() override { Positions = Solution; }

private:
    const int NumPositions;
    const std::vector<int> Solution;
    std::vector<int> Positions;
};
