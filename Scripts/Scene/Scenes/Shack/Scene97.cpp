/*
 * Runs the panel as a lock with two positions for each button. The constructor ties the lock to
 * "2_ToolCabinet", and Build shows the buttons through ShowPanelButton.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Puzzles/ButtonPanel.h"
#include "Scripts/Scene/Solutions.h"

// The panel of the tool cabinet: sixteen buttons, each in or out.
class Scene97 : public BaseAct2ShedScenes
{
public:
    Scene97() : BaseAct2ShedScenes({.SceneNum = 97, .BackSceneNum = 96, .OffsetBiasX = 0.75})
    {
        // The way on is 98, not the 96 that the scene itself goes back to, so solving leads to the
        // drawer. Scene98 plays its drawer sound for a player who comes from here.
        SetPuzzle(Buttons, {.Key = "2_ToolCabinet",
                            .BackSceneNum = 98,
                            .Sound = Later(0.2, {"sfx_latch_unlock_06", 0.0275}),
                            .GoBackAfter = 2.2,
                            .bLeadsOnOnce = true});
    }

    void Build() override
    {
        // Scene96 reads the buttons' values over the same range, 0 to 15, so the two loops have to
        // agree.
        for (int Button = 0; Button < 16; ++Button)
        {
            const std::string Number = std::to_string(Button);
            ShowPanelButton(*this, Buttons, Button,
                            {.ID = "dial_" + Number,
                             .Picture = "dial" + Number,
                             .GoesIn = {"sfx_puzzle_button_22_2", 0.085},
                             .GoesOut = {"sfx_puzzle_button_22_1", 0.055, 1.45}});
        }
        Tap("Scene97Plaque", Say("INGAMETEXT_337", 3.4, "I wonder what this plaque means?"));
    }

private:
    CycleLock Buttons{2, Solutions::ShackCabinet};
};
template struct SceneEntry<Scene97, 97>;
