#pragma once

#include "Scripts/Scene/HomeScreen/MenuRow.h"
#include "Scripts/Scene/HomeScreen/PlatePage.h"

#include <memory>

// The page of the settings: rows for the display, and below them rows for sound. What the home screen can show of a change, it shows at
// once.
class SettingsPage : public PlatePage
{
public:
    explicit SettingsPage(HomeScreenUI& PassedMenu);

    void Arrange() override;

protected:
    void OnEnterTree() override;

private:
    // The first row lies at the top, as a fraction of the plate's height, and the last one a step above the bottom.
    struct RowGroup
    {
        std::string Name;
        double Top;
        double Bottom;
        std::vector<std::unique_ptr<MenuRow>> Rows;
    };

    template <class Row, class... Arguments>
    void AddRow(RowGroup& Group, const std::string& CaptionKey, const Arguments&... Passed);

    RowGroup DisplayRows;
    RowGroup AudioRows;
};
