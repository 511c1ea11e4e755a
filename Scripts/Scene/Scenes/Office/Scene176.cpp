/*
 * Turns the list of buttons from Solutions into a lock and shows a panel for it. The constructor
 * ties the lock to the saved state of the box, and Build draws the fifteen buttons on it.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Puzzles/ButtonPanel.h"
#include "Scripts/Scene/Solutions.h"

// The lock of the overseer's box: fifteen buttons. The note in the outhouse tells which have to be in.
class Scene176 : public BaseAct2BunkhouseInteriorScenes
{
public:
    Scene176() : BaseAct2BunkhouseInteriorScenes({.SceneNum = 176, .BackSceneNum = 173, .OffsetBiasX = 0.5})
    {
        // Buttons is initialised before this body runs. Once solved, the way back is 174, the open
        // box, instead of the locked one at 173.
        SetPuzzle(Buttons, {.Key = "2_OverseerBox",
                            .BackSceneNum = 174,
                            .Sound = Later(0.15, {"sfx_puzzle_unlock_05", 0.5}),
                            .GoBackAfter = 2.2,
                            .GoBackWhenEntered = 2.2});
    }

    void Build() override
    {
        for (int Button = 0; Button < NumButtons; ++Button)
        {
            // Buttons count from 0 in the lock but from 1 in the names: index 0 is "button_1".
            const std::string ID = "button_" + std::to_string(Button + 1);
            ShowPanelButton(*this, Buttons, Button,
                            {.ID = ID,
                             .Picture = ID + "_image",
                             .File = ID,
                             .GoesIn = {"sfx_puzzle_button_02", 0.5},
                             .GoesOut = {"sfx_puzzle_button_02", 0.35, 0.9},
                             .Seconds = 0.25});
        }
    }

private:
    static constexpr int NumButtons = 15;

    static std::vector<int> GetPattern()
    {
        std::vector<int> AreIn(NumButtons);
        // The vector starts with zeros, so a number 4 sets index 3 and unlisted buttons stay out.
        // Numbers must lie between 1 and 15.
        for (const int Number : Solutions::OverseerBox) { AreIn[Number - 1] = 1; }
        return AreIn;
    }

    CycleLock Buttons{2, GetPattern()};
};
template struct SceneEntry<Scene176, 176>;
