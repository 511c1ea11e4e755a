#pragma once

#include "Engine/Math/Vector2.h"
#include "Scripts/Scene/BaseGameScene/ScenePuzzle.h"

#include <array>
#include <set>

// Two tokens go from junction to junction along the tracks of a board, each from its start on the left to its exit on the right. The
// junction that a token leaves shuts behind it, so neither can go there again.
class TokenTracks : public PuzzleRules
{
public:
    static constexpr int NumPlaces = 33;                   // 29 and 30 are the starts, 31 and 32 the exits
    static constexpr std::array<int, 2> Starts = {29, 30}; // of each token
    static constexpr std::array<int, 2> Exits = {32, 31};
    static bool IsJunction(int Place) { return Place != 5 && Place < 29; }
    static Vector2 GetPoint(int Place); // on the design area

    int GetPlace(int Token) const { return Places[Token]; }
    bool IsHome(int Token) const { return Places[Token] == Exits[Token]; }
    bool CanGo(int Token, int Place) const;
    void Leave(int Token) { Shut.insert(Places[Token]); }
    void Go(int Token, int Place);
    bool IsShut(int Place) const { return Shut.contains(Place); }

    // Every attempt begins anew.
    std::vector<int> GetPositions() const override { return {}; }
    bool SetPositions(const std::vector<int>&) override { return true; }
    bool IsSolved() const override { return Places == Exits; }
    void Solve() override;
    void Reset() override;

private:
    std::array<int, 2> Places = Starts;
    std::set<int> Shut;
};
