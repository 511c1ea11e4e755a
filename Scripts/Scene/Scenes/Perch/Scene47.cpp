/*
 * Joins eight turning parts into one lock and draws each from its position there. Build places the
 * dials and rings first, then the base, then sixteen arrows, which turn the parts through
 * TurnPart. The lock is handed to the puzzle in the constructor and kept as a member, because the
 * arrows go on using it after Build has ended.
 */
#include "Scripts/Components/SpriteComponent.h"
#include "Scripts/Scene/BaseGameScene/Custom/Act1Scenes.h"
#include "Scripts/Scene/BaseGameScene/CycleLock.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Solutions.h"

// The padlock of the box on the perch: four wheels with digits, and below each a ring with symbols. Arrows turn them.
class Scene47 : public BaseAct1HunterPerchScenes
{
public:
    Scene47() : BaseAct1HunterPerchScenes({.SceneNum = 47, .BackSceneNum = 46, .OffsetBiasX = 0.45, .bShouldAutoLoadImage = false})
    {
        SetPuzzle(Lock, {.Key = "1_PerchBox",
                         .BackSceneNum = 48,
                         .Sound = Later(0.15, {"sfx_latch_small_01", 0.5, 1.1}),
                         .bLeadsOnOnce = true,
                         .KeyStarts = {"s47_d", "s47_r"}});
    }

    void Build() override
    {
        // The wheels are parts 0 to 3 of the lock, and the ring below a wheel is the part four
        // further on: pair 2 has wheel 2 and ring 6.
        for (int Pair = 0; Pair < 4; ++Pair)
        {
            const char* WheelFiles[] = {"dial0_sheet", "dial1_sheet", "dial1_sheet", "dial3_sheet"};
            Dial(GetWheel(Pair),
                 {.File = WheelFiles[Pair],
                  .Columns = 10,
                  .Rows = 4,
                  .Positions = 10,
                  .Seconds = 0.125,
                  .FrameOfZero = 16,
                  .bRunsDown = true},
                 Lock.GetPosition(Pair));
        }
        for (int Pair = 0; Pair < 4; ++Pair)
        {
            Dial(GetRing(Pair),
                 {.File = Pair < 2 ? "ring0_sheet" : "ring2_sheet", .Columns = 7, .Rows = 6, .Positions = 6, .Seconds = 0.25},
                 Lock.GetPosition(4 + Pair));
            Get<SpriteComponent>(GetRing(Pair))->BaseImage->SetThing(Solutions::PerchSymbols[Lock.GetPosition(4 + Pair)] + "mark onepaper");
        }
        // The constructor turns automatic loading of the image off, so the base is asked for here,
        // between the dials and the arrows.
        Base();
        for (int Pair = 0; Pair < 4; ++Pair)
        {
            const SoundCue Wheel{.Name = "sfx_puzzle_switch_10_1", .Volume = 0.125, .Pitch = 1.195, .PitchVariance = 0.03};
            const SoundCue Ring{.Name = "sfx_puzzle_switch_19", .Volume = 0.04, .Pitch = 0.9325, .PitchVariance = 0.0325};
            // Each pair owns four arrow numbers in a row. Pair 2 has 8 and 10 for its wheel and 9
            // and 11 for its ring. The -1 stands at the second arrow of the wheel but at the first
            // of the ring, so the order must be kept to match the pictures.
            ShowArrow(4 * Pair, TurnPart(Lock, Pair, GetWheel(Pair), Wheel));
            ShowArrow(4 * Pair + 1, TurnPart(Lock, 4 + Pair, GetRing(Pair), Ring, -1));
            ShowArrow(4 * Pair + 2, TurnPart(Lock, Pair, GetWheel(Pair), Wheel, -1));
            ShowArrow(4 * Pair + 3, TurnPart(Lock, 4 + Pair, GetRing(Pair), Ring));
        }
    }

private:
    static std::string GetWheel(int Pair) { return "Dial_" + std::to_string(Pair) + "_Anim"; }
    static std::string GetRing(int Pair) { return "Ring_" + std::to_string(Pair) + "_Anim"; }

    // One number names the spot, its picture and its file: 5 gives "arrow_5", "arrowimage_5" and
    // again "arrow_5".
    void ShowArrow(int Number, Action Released)
    {
        const std::string Name = std::to_string(Number);
        Arrow("arrow_" + Name, {.Picture = "arrowimage_" + Name, .File = "arrow_" + Name, .Tick = {"sfx_puzzle_tick_03", 0.25, 1.2}},
              std::move(Released));
    }

    // The order matters: four wheels with ten positions, then four rings with six. Build counts on
    // this when it adds 4 to reach a ring.
    CycleLock Lock{{{10}, {10}, {10}, {10}, {6}, {6}, {6}, {6}}, Solutions::PerchBox};
};
template struct SceneEntry<Scene47, 47>;
