#pragma once

#include "Scripts/Scene/BaseGameScene/ScenePuzzle.h"

#include <algorithm>

// The console of the magnetic gate. Its cursor stands on one of nine cells; keys write a symbol there. The code counts once it is
// confirmed.
class GateConsole : public PuzzleRules
{
public:
    static constexpr int NumCells = 9;
    static constexpr int NumSymbols = 16;
    static constexpr int Blank = -1;

    explicit GateConsole(std::vector<int> PassedCode) : Code(std::move(PassedCode)) {}

    void Write(int Symbol) { Cells[Cursor] = Symbol; }
    void MoveCursor(int Steps) { Cursor = (Cursor + Steps + NumCells) % NumCells; }
    void Confirm() { bIsConfirmed = Cells == Code; }

    int GetSymbol(int Cell) const { return Cells[Cell]; }
    int GetCursor() const { return Cursor; }

    // Not the code, but the console knows it.
    bool IsCountedUp() const { return Cells == std::vector{0, 1, 2, 3, 4, 5, 6, 7, 8}; }

    std::vector<int> GetPositions() const override { return Cells; }
    bool SetPositions(const std::vector<int>& Saved) override
    {
        Cells = Saved;
        return std::ranges::all_of(Saved, [](int Symbol) { return Symbol >= Blank && Symbol < NumSymbols; });
    }
    Changes GetMore() const override { return {{"s271_ticker", Cursor}}; }
    bool SetMore(const Changes& Saved) override
    {
        Cursor = Saved.front().second.As<int>();
        return Cursor >= 0 && Cursor < NumCells;
    }
    bool IsSolved() const override { return bIsConfirmed; }
    void Solve() override { Cells = Code; }
    void Reset() override { Cells.assign(NumCells, Blank); }

private:
    const std::vector<int> Code;
    std::vector<int> Cells = std::vector<int>(NumCells, Blank);
    int Cursor = 0;
    bool bIsConfirmed = false;
};
