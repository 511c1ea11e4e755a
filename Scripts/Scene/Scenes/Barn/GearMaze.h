#pragma once

#include "Scripts/Scene/BaseGameScene/ScenePuzzle.h"

// The lock of the tool cabinet: tracks, a token that has to get along them to the far end, and on the tracks gears with a channel each,
// straight or round a corner. The token crosses a gear only as its channel leads. All gears turn at once, and only while the token is on
// none of them.
class GearMaze : public PuzzleRules
{
public:
    struct Gear
    {
        int Node; // of the tracks
        Vector2 Centre;
        int Type;      // of its pictures: 1 to 4 are small, 5 to 8 large; 3, 4, 7 and 8 lead round a corner
        int Direction; // 1: clockwise
        int Start;     // its angle in a new game
        float Brightness;

        bool IsLarge() const { return Type > 4; }
        bool IsCorner() const { return (Type - 1) % 4 > 1; }
    };
    static const std::vector<Gear>& GetGears(); // in the order of their nodes

    int GetAngle(const Gear& Turned) const;
    void Turn() { Turns = (Turns + 1) % TurnsOfACircle; }

    // The token follows a finger that goes straight from one point to another, along the tracks and as far as it is let.
    void DragToken(Vector2 From, Vector2 To);
    Vector2 GetToken() const { return Token; }
    bool IsTokenOnGear() const { return FindGear(Token); }

    std::vector<int> GetPositions() const override;
    bool SetPositions(const std::vector<int>& Saved) override;
    Changes GetMore() const override;
    bool SetMore(const Changes& Saved) override;
    bool IsSolved() const override;
    void Solve() override;
    void Reset() override;

private:
    static constexpr int TurnsOfACircle = 8; // of a large gear; a small one is round after four

    static const Gear* FindGear(Vector2 Point); // whose place it is
    static const Gear* FindGearOn(int Node);
    bool IsOpen(int Track, int Node) const; // from the track to the node
    bool CanChangeTo(int Track) const;
    void MoveToken(Vector2 Point); // to where the tracks are nearest to it

    int Turns = 0; // of all gears, since the new game
    Vector2 Token;
    int TokenTrack = 0;
};
