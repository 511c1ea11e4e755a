#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Puzzles/ButtonPanel.h"
#include "Scripts/Scene/Solutions.h"

// The lock of the silo: twenty buttons. The steps below the cellar hatch tell which have to be in.
class Scene236 : public BaseAct3FarmScenes
{
public:
    Scene236() : BaseAct3FarmScenes({.SceneNum = 236, .BackSceneNum = 235})
    {
        SetPuzzle(Buttons, {.Key = "3_GS", .BackSceneNum = 237, .Sound = {"sfx_latch_unlock_03", 0.175, 1.25}});
    }

    void Build() override
    {
        // Each button reaches over the one to its right and over the one above.
        for (int Column = Columns - 1; Column >= 0; --Column)
        {
            for (int Button = Column; Button < NumButtons; Button += Columns)
            {
                const std::string Number = std::to_string(Button);
                ShowPanelButton(*this, Buttons, Button,
                                {.ID = "Button_" + Number,
                                 .Picture = "ImageButton_" + Number,
                                 .File = "button_" + Number,
                                 .GoesIn = {"sfx_puzzle_button_22_2", 0.1, 1.2},
                                 .GoesOut = {"sfx_puzzle_button_22_1", 0.18, 1.1}});
            }
        }
        // The lower edges of two rows lie above the buttons beneath them.
        for (const int Button : {11, 10, 9, 8, 15, 14, 13, 12})
        {
            const std::string Number = std::to_string(Button);
            Picture("ImageButtonAlt_" + Number, {.File = "buttonalt_" + Number, .Alpha = 1.0 - Buttons.GetPosition(Button)});
        }
    }

private:
    static constexpr int Columns = 4;
    static constexpr int NumButtons = 20;

    CycleLock Buttons{2, Solutions::Silo};
};
template struct SceneEntry<Scene236, 236>;
