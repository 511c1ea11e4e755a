#pragma once

#include "Engine/Math/Vector2.h"
#include "Scripts/Scene/BaseGameScene/ScenePuzzle.h"

// Five tokens on a straight track of ten positions: 0 and 1 on a rail to the left, 2 to 4 on one to the right, and 5 to 9 on a disk between
// them. The disk's track is open only beyond position 5. It meets the left rail at 0 degrees and the right one at 180. Every token belongs
// on the position of its own number.
class Turntable : public PuzzleRules
{
public:
    static constexpr int NumTokens = 5;
    static constexpr Vector2 Centre{0.5013, 0.49977}; // of the disk, on the design area
    static constexpr double DiskWidth = 0.475 * 1.022643;

    double GetAngle() const { return Angle; }
    void Turn(double Degrees); // to this angle

    // The angle at which it comes to rest when it is let go of: a rail draws it in from nearby.
    double GetRest() const;

    Vector2 GetPoint(int Position) const;
    int GetPosition(int Token) const { return Tokens[Token]; }
    bool IsOnDisk(int Token) const { return Tokens[Token] >= FirstOnDisk; }
    bool IsHome(int Token) const { return Tokens[Token] == Token; }

    // The positions to which a token can slide now, with its own, in the order in which they lie.
    std::vector<int> GetReach(int Token) const;

    // To the nearest position within its reach. Answers whether that is another.
    bool Slide(int Token, Vector2 Point);

    std::vector<int> GetPositions() const override { return Tokens; }
    bool SetPositions(const std::vector<int>& Saved) override;
    Changes GetMore() const override;
    bool SetMore(const Changes& Saved) override;
    bool IsSolved() const override { return Tokens == Home; }
    void Solve() override;
    void Reset() override;

private:
    static constexpr int FirstOnDisk = 5;
    static const std::vector<int> Home;

    std::vector<int> GetTrack(int Position) const; // all positions that are joined with it

    std::vector<int> Tokens = Home;
    double Angle = 0.0;
};
