/*
 * Shows six dials and turns the one that is tapped. HatchDials holds the angles and the rules,
 * while the scene draws them and keeps the pace: a tap goes through Turn, which changes the angle
 * and then calls ShowMove.
 */
#include "Scripts/Components/SpriteComponent.h"
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Tower/HatchDials.h"
#include "Scripts/Scene/Solutions.h"

// The lock of the hatch to the tower's top: six dials with a stroke each.
class Scene274 : public BaseAct3RadioTowerScenes
{
public:
    Scene274() : BaseAct3RadioTowerScenes({.SceneNum = 274, .BackSceneNum = 273})
    {
        SetPuzzle(Dials, {.Key = "3_RadioHatch", .Sound = {"sfx_latch_unlock_02", 0.4, 0.95}});
    }

    void Build() override
    {
        for (int Number = 0; Number < 6; ++Number)
        {
            const int Angle = Dials.GetAngle(Number);
            // The angle becomes a position by division: 0, 45, 90 and 135 give 0, 1, 2 and 3.
            Dial(GetID(Number),
                 {.File = "dial" + std::to_string(Number) + "_sheet", .Columns = 4, .Rows = 4, .Positions = 3}, // the last is on frame 15
                 Angle / HatchDials::Step);
            Get<SpriteComponent>(GetID(Number))->BaseImage->SetCardText(HatchDials::DrawHand(Angle));
            // Number is captured by value, because the loop is long over when the tap comes.
            Tap("Scene274Dial_" + std::to_string(Number), [=, this] { Turn(Number); });
        }
    }

private:
    static std::string GetID(int Number) { return "Dial_" + std::to_string(Number) + "_Anim"; }

    void Turn(int Number)
    {
        // The insert fails while this dial is still in the set, so a quick second tap is dropped.
        // The other dials can turn meanwhile.
        if (IsPuzzleComplete() || !Turning.insert(Number).second) { return; }
        After(0.225, [=, this] { Turning.erase(Number); }); // it rests a moment before it turns again
        Sound({.Name = "sfx_puzzle_switch_18", .Volume = 0.04, .Pitch = 0.9, .PitchVariance = 0.05});
        Dials.Turn(Number);
        ShowMove();
    }

    HatchDials Dials{Solutions::TowerHatch};
    std::set<int> Turning;
};
template struct SceneEntry<Scene274, 274>;
