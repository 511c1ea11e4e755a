/*
 * Ties six drums with ten positions each to one lock, whose progress is kept under 3_BDoor. Build
 * draws every drum from its position in the lock and gives it a spot that turns the same part when
 * tapped.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/BaseGameScene/CycleLock.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Solutions.h"

// The lock on the door of the radio compound: six digit drums.
class Scene253 : public BaseAct3RadioTowerScenes
{
public:
    Scene253()
        : BaseAct3RadioTowerScenes(
              {.SceneNum = 253, .BackSceneNum = 83, .OffsetBiasX = 0.2, .OffsetBiasY = 0.65, .GlobalShiftX = 0.0075, .GlobalShiftY = -0.02})
    {
        SetPuzzle(Drums, {.Key = "3_BDoor", .BackSceneNum = 83, .Sound = Later(0.2, {"sfx_latch_unlock_05", 0.4, 1.25})});
    }

    void Arrive() override { Note("3_SeenRP"); }

    void Build() override
    {
        // One sheet for each drum, from first to last; the first two drums share one, and so do
        // the next two.
        constexpr const char* Sheets[] = {"dial0_sheet", "dial0_sheet", "dial2_sheet", "dial2_sheet", "dial4_sheet", "dial5_sheet"};
        for (int Drum = 0; Drum < 6; ++Drum)
        {
            const std::string ID = "Dial_" + std::to_string(Drum) + "_Anim";
            Dial(ID, {.File = Sheets[Drum], .Columns = 8, .Rows = 5, .Positions = 10, .Seconds = 0.15, .FrameOfZero = 8, .bRunsDown = true},
                 Drums.GetPosition(Drum));
            // The spot "dial_0" and the picture "Dial_0_Anim" are two different IDs. The spot
            // takes the tap, and TurnPart is given the picture's ID along with the number of the
            // drum.
            Tap("dial_" + std::to_string(Drum),
                TurnPart(Drums, Drum, ID, {.Name = "sfx_puzzle_switch_14", .Volume = 0.085, .PitchVariance = 0.065}));
        }
    }

private:
    CycleLock Drums{10, Solutions::CompoundDoor};
};
template struct SceneEntry<Scene253, 253>;
