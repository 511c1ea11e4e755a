/*
 * Shows five dials of ten digits each, and turns one per tap. Dials holds the positions, Build
 * draws each dial from them, and TurnPart ties a tap to both the lock and the picture.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act1Scenes.h"
#include "Scripts/Scene/BaseGameScene/CycleLock.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Solutions.h"

// The lock of the supply box: five digits, which the thermometer on the porch tells.
class Scene74 : public BaseAct1CabinScenes
{
public:
    Scene74() : BaseAct1CabinScenes({.SceneNum = 74, .BackSceneNum = 73})
    {
        SetPuzzle(Dials,
                  {.Key = "1_ScopeBox", .BackSceneNum = 75, .Sound = Later(0.1, {"sfx_latch_unlock_04", 0.2, 0.9}), .bLeadsOnOnce = true});
    }

    void Build() override
    {
        // One value for each dial, so it has to grow along with the loop. The last two dials are a
        // little darker.
        constexpr float Brightness[] = {1.0f, 1.0f, 1.0f, 0.95f, 0.9f};
        for (int Number = 0; Number < 5; ++Number)
        {
            const std::string ID = "Dial_" + std::to_string(Number);
            // Three sheets serve five dials: the remainder gives 0, 1, 2, 0, 1.
            Dial(ID + "_Anim",
                 {.File = "dial" + std::to_string(Number % 3) + "_sheet",
                  .Columns = 5,
                  .Rows = 4,
                  .Positions = 10,
                  .Seconds = 0.085,
                  .FrameOfZero = 18,
                  .Brightness = Brightness[Number]},
                 Dials.GetPosition(Number));
            // Needs the very ID under which the dial was made above.
            Tap(ID, TurnPart(Dials, Number, ID + "_Anim",
                             {.Name = "sfx_puzzle_switch_18", .Volume = 0.03, .Pitch = 0.85, .PitchVariance = 0.05}));
        }
    }

private:
    CycleLock Dials{10, Solutions::SupplyBox};
};
template struct SceneEntry<Scene74, 74>;
