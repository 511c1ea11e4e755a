/*
 * Builds the settings page from rows in two groups, one for the display and one for sound.
 * OnEnterTree loads the title, the rows and the back button in the order in which they get their
 * fade steps, and then calls Arrange, which needs them all to exist. Each row is given the key of
 * its setting or functions to read and store it, and some also a callback that passes the change
 * on to the running game. The groups own their rows.
 */
#include "Scripts/Scene/HomeScreen/SettingsPage.h"

#include "Engine/System/Program.h"
#include "Scripts/Controller/Audio/Music/MusicController.h"
#include "Scripts/Manager/DeviceManager.h"
#include "Scripts/Manager/InventoryManager.h"
#include "Scripts/Manager/Languages.h"
#include "Scripts/Scene/GeneralUI/OverlayUI.h"
#include "Scripts/Scene/HomeScreen/HomeScreenUI.h"

#include <algorithm>

SettingsPage::SettingsPage(HomeScreenUI& PassedMenu)
    : PlatePage(PassedMenu, 1.0, "Settings",
                {.Constraints = DeviceManagerRef()->bIsMobile ? Vector4QLM{0.02, 1.885, 0.015, 1.045} : Vector4QLM{0.04, 2.0, 0.025, 1.1},
                 .TitleTop = 0.025,
                 .TitleBottom = 1.0 / 6.85,
                 .ShortTitleLeading = 0.3,
                 .LongTitleLeading = 0.165,
                 .BackPosition = {0.2, DeviceManagerRef()->bIsMobile ? 0.845 : 0.8525},
                 .BackSize = {0.145, 0.115},
                 .Picture = "background_label_01.png"}),
      DisplayRows{"SettingsDisplayRow", 0.18, DeviceManagerRef()->bIsMobile ? 0.5325 : 0.56},
      AudioRows{"SettingsAudioRow", DeviceManagerRef()->bIsMobile ? 0.56 : 0.595, 0.83}
{}

// Gives each row a fade step of its own. The number in the IDs is the count of rows already in the
// group, so the first display row gets "SettingsDisplayRowImage0" and no two rows share an ID.
template <class Row, class... Arguments>
void SettingsPage::AddRow(RowGroup& Group, const std::string& CaptionKey, const Arguments&... Passed)
{
    BeginFadeStep();
    const std::string Number = std::to_string(Group.Rows.size());
    const RowCaption Caption{*this, Group.Name + "Image" + Number, Group.Name + "Text" + Number, CaptionKey};
    Group.Rows.push_back(std::make_unique<Row>(Caption, Passed...));
}

// Choices are known by their index in GlobalAllLanguages, so Read and Store depend on All being
// filled in that same order. Store keeps a reference to the menu, which has to outlive the row.
static ArrowChoices GetLanguages(HomeScreenUI& Menu)
{
    ArrowChoices Languages;
    for (const GameLanguage& Each : GlobalAllLanguages)
    {
        Languages.All.push_back({Each.Name, Each.ShownName, Each.Font});
    }
    Languages.Read = [] {
        // The stored name is looked up in the list. A name that isn't there gives an index one
        // past the last language, so each stored name has to be one of these.
        const auto Chosen = std::ranges::find(GlobalAllLanguages, InventoryManagerRef()->GetLanguage(), &GameLanguage::Name);
        return static_cast<int>(Chosen - std::begin(GlobalAllLanguages));
    };
    Languages.Store = [&Menu](int Next) {
        InventoryManagerRef()->SetValueInConfig("Language", GlobalAllLanguages[Next].Name);
        Program::Get().Texts.Choose(GlobalAllLanguages[Next].Code);
        // The menu is told last, when both the stored name and the chosen texts are already those
        // of the new language.
        Menu.HandleLanguageChange();
    };
    return Languages;
}

void SettingsPage::OnEnterTree()
{
    PlatePage::OnEnterTree();
    LoadPlateAndTitle("SETTINGS_TEXT");

    AddRow<SliderRow>(DisplayRows, "BRIGHTNESS_TEXT", "Brightness", "Brightness",
                      [this](double Brightness) { Menu.OverlayUINode->SetSceneBrightness(Brightness); });
    AddRow<ArrowRow>(DisplayRows, "LANGUAGE_TEXT", "Language", GetLanguages(Menu));
    AddRow<ArrowRow>(DisplayRows, "DIFFICULTY_TEXT", "SettingsDifficulty", GetDifficulties());
    AddRow<CheckMarkRow>(DisplayRows, "COLORBLINDMODE_TEXT", "CB", "ColorBlindMode");
    // Mobile devices get no row for this, which leaves four display rows instead of five. Arrange
    // spaces the rows by their count, so it needs no case for it.
    if (!DeviceManagerRef()->bIsMobile)
    {
        AddRow<CheckMarkRow>(DisplayRows, "FULLSCREEN_TEXT", "Fullscreen", "Fullscreen",
                             [](bool bFillsScreen) { Program::Get().GameWindow.SetFullScreen(bFillsScreen); });
    }
    AddRow<SliderRow>(AudioRows, "SOUNDVOLUME_TEXT", "Sound", "SoundVolume");
    AddRow<SliderRow>(AudioRows, "MUSICVOLUME_TEXT", "Music", "MusicVolume",
                      [](double Volume) { MusicControllerRef()->SetMusicVolumeFromConfig(Volume); });
    AddRow<CheckMarkRow>(AudioRows, "SUBTITLES_TEXT", "Subtitles", "Subtitles");
    BeginFadeStep();
    LoadBackButton();
    Arrange();
}

void SettingsPage::Arrange()
{
    const Vector4QLM Plate = ArrangePlate();
    const double RowHeight = DeviceManagerRef()->bIsMobile ? 0.095 : 0.0865;
    for (const RowGroup* Group : {&DisplayRows, &AudioRows})
    {
        // Five rows from 0.18 to 0.56 stand 0.076 apart, with their middles at 0.18, 0.256, 0.332,
        // 0.408 and 0.484. The group's bottom is thus where a further row would lie, not the edge
        // of the last one.
        const double Step = (Group->Bottom - Group->Top) / static_cast<double>(Group->Rows.size());
        double Middle = Group->Top;
        for (const auto& Row : Group->Rows)
        {
            Row->Arrange(GetPart(Plate, {0.5, Middle}, {0.8, RowHeight}));
            Middle += Step;
        }
    }
}
