#pragma once

#include "Engine/System/Value.h"
#include "Scripts/Scene/BaseGameScene/SceneSounds.h"

#include <string>
#include <vector>

// The rules of a lock or machine, without pictures: positions of its parts, and which of them solve it.
class PuzzleRules
{
public:
    virtual ~PuzzleRules() = default;

    virtual std::vector<int> GetPositions() const = 0;

    // As they were saved. What can't be a position of this puzzle becomes one that can.
    virtual void SetPositions(const std::vector<int>& Saved) = 0;

    virtual bool IsSolved() const = 0;
    virtual void Solve() = 0;
    virtual void Reset() {}
};

// What follows from a solved puzzle.
struct PuzzleSettings
{
    std::string Key;       // of the progress
    Value Solved = "open"; // its value then
    int BackSceneNum = 0;  // where the scene then leads back to; 0: as before
    SoundCue Sound;
    double SoundDelay = 0.125;
    double GoBackAfter = 2.5;
    double GoBackWhenEntered = 2.5; // entered when it is solved already
    bool bCanReset = false;         // with the toolbar's reset icon
    std::string KeyStart;           // of the saved positions, before their numbers; else "s", the scene and "_"
};

// Keeps the positions of a scene's puzzle from visit to visit.
class ScenePuzzle
{
public:
    ScenePuzzle(int SceneNum, PuzzleRules& PassedRules, const PuzzleSettings& PassedSettings);

    void Load();
    void Save() const;
    bool IsComplete() const { return bIsComplete; }
    void Complete();

    PuzzleRules& Rules;
    const PuzzleSettings Settings;

private:
    std::string GetKey(std::size_t Index) const { return KeyStart + std::to_string(Index); }

    const std::string KeyStart;
    bool bIsComplete = false;
};
