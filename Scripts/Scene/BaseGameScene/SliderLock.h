#pragma once

#include "Scripts/Scene/BaseGameScene/ScenePuzzle.h"

#include <algorithm>
#include <cmath>

// A straight slot in which something can be dragged, and the stops on which it comes to rest, evenly from one end to the other.
struct Slot
{
    Vector2 Start; // on the design area
    Vector2 End;
    int NumStops = 2;

    Vector2 GetPoint(int Stop) const { return Start + (End - Start) * (static_cast<double>(Stop) / (NumStops - 1)); }

    // The nearest one; halfway between two it is the one nearer to the start. The point lies on the slot, as that of a drag with a rail
    // does.
    int FindStop(Vector2 Point) const
    {
        const Vector2 Whole = End - Start;
        const double Share = std::abs(Whole.X) > std::abs(Whole.Y) ? (Point.X - Start.X) / Whole.X : (Point.Y - Start.Y) / Whole.Y;
        return std::clamp(static_cast<int>(std::ceil(Share * (NumStops - 1) - 0.5)), 0, NumStops - 1);
    }
};

// Sliders that each rest on one of the stops of their slot.
class SliderLock : public PuzzleRules
{
public:
    SliderLock(int PassedNumStops, std::vector<int> PassedSolution)
        : NumStops(PassedNumStops), Solution(std::move(PassedSolution)), Stops(Solution.size())
    {}

    void Slide(int Slider, int Stop) { Stops[Slider] = Stop; }
    int GetStop(int Slider) const { return Stops[Slider]; }

    std::vector<int> GetPositions() const override { return Stops; }
    bool SetPositions(const std::vector<int>& Saved) override
    {
        Stops = Saved;
        return std::ranges::all_of(Saved, [this](int Stop) { return Stop >= 0 && Stop < NumStops; });
    }
    bool IsSolved() const override { return Stops == Solution; }
    void Solve() override { Stops = Solution; }

private:
    const int NumStops;
    const std::vector<int> Solution;
    std::vector<int> Stops;
};
