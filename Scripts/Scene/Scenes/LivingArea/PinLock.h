#pragma once

#include "Scripts/Scene/BaseGameScene/ScenePuzzle.h"

#include <algorithm>

// A lock of four pins. They have to be pushed in one order, and each push sends a pin one step deeper. After a wrong one all of them spring
// back. Nothing of it outlives a visit.
class PinLock : public PuzzleRules
{
public:
    static constexpr int NumPins = 4;

    explicit PinLock(std::vector<int> PassedOrder) : Order(std::move(PassedOrder)) {}

    void Push(int Pin) { Pushes.push_back(Pin); }
    int GetDepth(int Pin) const { return static_cast<int>(std::ranges::count(Pushes, Pin)); }
    bool HasSlipped() const { return std::ranges::mismatch(Pushes, Order).in1 != Pushes.end(); }

    std::vector<int> GetPositions() const override { return {}; }
    bool SetPositions(const std::vector<int>&) override { return true; }
    bool IsSolved() const override { return Pushes == Order; }
    void Solve() override { Pushes = Order; }
    void Reset() override { Pushes.clear(); }

private:
    const std::vector<int> Order;
    std::vector<int> Pushes; // since all pins were out
};
