/*
 * Draws nine dials at the positions the lock holds and lets a tap turn one of them, with Knobs as
 * the shared state and SetPuzzle tying it to 1_StorageDoor.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act1Scenes.h"
#include "Scripts/Scene/BaseGameScene/CycleLock.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Solutions.h"

// The lock on the storage-room door: nine knobs behind an iron frame.
class Scene21 : public BaseAct1HunterCampScenes
{
public:
    Scene21() : BaseAct1HunterCampScenes({.SceneNum = 21, .BackSceneNum = 20, .OffsetBiasX = 0.5, .bShouldAutoLoadImage = false})
    {
        // This stands in the constructor's body because Knobs is built after the base class and
        // does not exist yet in the base's initializer.
        SetPuzzle(Knobs,
                  {.Key = "1_StorageDoor", .BackSceneNum = 43, .Sound = {"sfx_puzzle_unlock_05", 0.95, 1.25}, .GoBackWhenEntered = 2.2});
    }

    void Build() override
    {
        HidePollen();
        for (int Knob = 0; Knob < 9; ++Knob)
        {
            Dial(GetSheet(Knob), {.Columns = 4, .Rows = 4, .Positions = 4}, Knobs.GetPosition(Knob));
        }
        // Where two knobs of a column overlap, the upper one takes the tap.
        for (const int Knob : {2, 1, 0, 5, 4, 3, 8, 7, 6})
        {
            Tap("DialButton_" + std::to_string(Knob), [=, this] {
                TurnPart(Knobs, Knob, GetSheet(Knob),
                         {.Name = "sfx_puzzle_switch_14", .Volume = 0.1, .Pitch = 1.25, .PitchVariance = 0.075});
            });
        }
        // The constructor turns automatic loading off so that the base picture can be added here,
        // after the dials it frames.
        Base();
    }

private:
    // Build and the tap must use the same name for a dial; knob 4 has "dial4_sheet" in both.
    static std::string GetSheet(int Knob) { return "dial" + std::to_string(Knob) + "_sheet"; }

    CycleLock Knobs{4, Solutions::StorageDoor};
};
static const SceneEntry<Scene21> Entry(21);
