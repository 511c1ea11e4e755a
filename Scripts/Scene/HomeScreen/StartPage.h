#pragma once

#include "Scripts/Scene/HomeScreen/MenuRow.h"
#include "Scripts/Scene/HomeScreen/PlatePage.h"

#include <memory>

// The page that begins a new game: the player chooses the difficulty, reads what it means, and starts.
class StartPage : public PlatePage
{
public:
    explicit StartPage(HomeScreenUI& PassedMenu);

    void Arrange() override;

protected:
    void OnEnterTree() override;

private:
    std::unique_ptr<ArrowRow> DifficultyRow;
};
