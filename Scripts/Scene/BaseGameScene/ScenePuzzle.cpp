/*
 * Carries a puzzle's positions between its rules and the inventory manager, one number to a key,
 * and keeps the solved state apart under a key of the main progress. Load must run before
 * IsComplete can tell of an earlier visit.
 */
#include "Scripts/Scene/BaseGameScene/ScenePuzzle.h"

#include "Scripts/Manager/InventoryManager.h"
#include "Scripts/Manager/Managers.h"

ScenePuzzle::ScenePuzzle(int SceneNum, PuzzleRules& PassedRules, const PuzzleSettings& PassedSettings)
    : Rules(PassedRules),
      Settings(PassedSettings),
      KeyStart(Settings.KeyStart.empty() ? "s" + std::to_string(SceneNum) + "_" : Settings.KeyStart)
{}

void ScenePuzzle::Load()
{
    // Only the number of positions matters here, as each value is overwritten below.
    std::vector<int> Positions = Rules.GetPositions();
    for (std::size_t Index = 0; Index < Positions.size(); ++Index)
    {
        Positions[Index] = static_cast<int>(InventoryManagerRef()->GetValueFromPuzzle(GetKey(Index)).As<std::int64_t>());
    }
    Rules.SetPositions(Positions);
    bIsComplete = InventoryManagerRef()->GetValueFromMain(Settings.Key) == Settings.Solved;
}

void ScenePuzzle::Save() const
{
    const std::vector<int> Positions = Rules.GetPositions();
    for (std::size_t Index = 0; Index < Positions.size(); ++Index)
    {
        InventoryManagerRef()->SetValueInPuzzle(GetKey(Index), Positions[Index]);
    }
}

void ScenePuzzle::Complete()
{
    bIsComplete = true;
    InventoryManagerRef()->SetValueInMain(Settings.Key, Settings.Solved);
}
