#pragma once

#include "Scripts/Scene/InGameUI/BaseInGameUIPopupScene.h"

#include <array>

// The window in which the player combines items: up to four on a board with a hammer between them and the result. The items stay in the
// strip, where they can't be used meanwhile, until a recipe takes them.
class CombineUI : public BaseInGameUIPopupScene
{
public:
    CombineUI();

    // Into the first free quadrant; nothing happens when there is none.
    void AddItemToCombinePositions(const std::string& ItemName);

    // Whether the open window holds the item.
    bool HoldsItem(const std::string& ItemName) const;

    bool FadeInWindow() override; // with an empty board
    bool FadeOutWindow() override;
    void HandleResize() override;

protected:
    void OnEnterTree() override;

private:
    void SetPositionAndSizeOfCombineElements();
    void SetItemInCombinePosition(int Quadrant, const std::string& ItemName); // empty: takes it away
    void ClearQuadrants();
    void CombineBuildButton();
    void ShowResult(const std::string& ItemName);
    void BeginMovingCombinedItem();

    static constexpr int NumberOfCombineItems = 4;
    std::array<std::string, NumberOfCombineItems> LoadedCombineItems; // empty: none
    CallId XCall = 0;
};
