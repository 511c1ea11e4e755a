#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/BaseGameScene/CycleLock.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Solutions.h"

// The panel of the tool cabinet: sixteen buttons, each in or out.
class Scene97 : public BaseAct2ShedScenes
{
public:
    Scene97() : BaseAct2ShedScenes({.SceneNum = 97, .BackSceneNum = 96, .OffsetBiasX = 0.75})
    {
        SetPuzzle(Buttons, {.Key = "2_ToolCabinet", .BackSceneNum = 98, .Sound = {"sfx_latch_unlock_06", 0.0275}, .GoBackAfter = 2.2});
    }

    void Build() override
    {
        for (int Button = 0; Button < 16; ++Button)
        {
            const std::string ID = "dial_" + std::to_string(Button);
            const std::string File = "dial" + std::to_string(Button);
            Picture(ID + "_image", Row(ID), {.File = File, .Alpha = 1.0 - Buttons.GetPosition(Button)});
            Tap(ID, [=, this] { Press(Button, GetComponentByName(ID + "_image")->GetComponentAlpha()); });
        }
        Tap("Scene97Plaque", Say("INGAMETEXT_337", 3.4, "I wonder what this plaque means?"));
    }

private:
    void Press(int Button, double Alpha)
    {
        const bool bStillMoves = Alpha > 0.0 && Alpha < 1.0;
        if (bStillMoves || IsPuzzleComplete()) { return; }
        Buttons.Turn(Button);
        const bool bIsIn = Buttons.GetPosition(Button) == 1;
        Sound(bIsIn ? SoundCue{"sfx_puzzle_button_22_2", 0.085} : SoundCue{"sfx_puzzle_button_22_1", 0.055, 1.45});
        ShowMove(0.2);
    }

    CycleLock Buttons{2, Solutions::ShackCabinet};
};
static const SceneEntry<Scene97> Entry(97);
