/*
 * Builds a lock of four dials on a CycleLock: each dial shows the picture of its position, and its
 * two arrows turn it a step either way. The puzzle is tied to the key 3_StampBox and to scene 229.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/BaseGameScene/CycleLock.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Solutions.h"

// The lock of the box from under the truck: four dials, each with an arrow on either side.
class Scene230 : public BaseAct3FarmScenes
{
public:
    Scene230()
        : BaseAct3FarmScenes({.SceneNum = 230, .BackSceneNum = 228, .OffsetBiasX = 0.25, .GlobalShiftX = -0.015, .GlobalShiftY = -0.01})
    {
        SetPuzzle(Lock, {.Key = "3_StampBox", .BackSceneNum = 229, .Sound = {"sfx_latch_padlock_02", 0.65, 1.15}});
    }

    void Build() override
    {
        for (int Dial = 0; Dial < 4; ++Dial)
        {
            // The lock counts dials from 0, the files from 1: dial 2 at position 5 shows the file
            // dial3_5 in the picture dial2.
            const std::string Number = std::to_string(Dial + 1);
            const std::string Position = std::to_string(Lock.GetPosition(Dial));
            Picture("dial" + std::to_string(Dial), {.File = "dial" + Number + "_" + Position, .ClueText = Position});
            // Each dial owns two arrow numbers, so dial 3 has arrows 6 and 7 with the files
            // button4_1 and button4_2.
            ShowArrow(2 * Dial, "button" + Number + "_1", Turn(Dial, -1));
            ShowArrow(2 * Dial + 1, "button" + Number + "_2", Turn(Dial, 1));
        }
    }

private:
    void ShowArrow(int Number, const std::string& File, Action Released)
    {
        const std::string Name = std::to_string(Number);
        Arrow("Arrow_" + Name,
              {.Picture = "button_" + Name, .File = File, .Tick = {.Name = "sfx_puzzle_tick_02", .Volume = 0.45, .PitchVariance = 0.05}},
              std::move(Released));
    }

    Action Turn(int Dial, int Steps)
    {
        return TurnPart(Lock, Dial, "", {.Name = "sfx_puzzle_tick_01", .Volume = 0.45, .Pitch = 0.95, .PitchVariance = 0.05}, Steps);
    }

    // Scene252 prints the first two entries of this solution as its clue, so both follow a change
    // there.
    CycleLock Lock{12, Solutions::StampBox};
};
template struct SceneEntry<Scene230, 230>;
