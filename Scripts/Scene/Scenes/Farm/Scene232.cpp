/*
 * Shows one lock of eight parts as four columns: parts 0 to 3 are the digits, parts 4 to 7 the
 * rings around them. Build draws digits and rings first, then the base picture, then four arrows
 * for each column.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/BaseGameScene/CycleLock.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Solutions.h"

// The lock of the mailbox: four number dials, each in a ring that is open at one of four corners. Arrows above and below turn a dial, those
// beside it its ring.
class Scene232 : public BaseAct3FarmScenes
{
public:
    Scene232() : BaseAct3FarmScenes({.SceneNum = 232, .BackSceneNum = 231, .bShouldAutoLoadImage = false})
    {
        SetPuzzle(Lock, {.Key = "3_Mailbox",
                         .BackSceneNum = 233,
                         .Sound = Later(0.15, {"sfx_puzzle_unlock_03", 0.35, 1.5}),
                         .KeyStarts = {"s232_d", "s232_r"}});
    }

    void Build() override
    {
        for (int Column = 0; Column < 4; ++Column)
        {
            const std::string Number = std::to_string(Column);
            const std::string Digit = std::to_string(Lock.GetPosition(Column));
            Picture("DialImage_" + Number, {.File = "dial" + Number + "_" + Digit, .ClueText = Digit});
            // The ring of a column is part 4 + Column, so column 2 reads part 6 and draws it as
            // Ring2Anim.
            Dial(GetRing(Column), {.File = "ring" + Number + "_sheet", .Columns = 5, .Rows = 4, .Positions = 4, .Seconds = 0.165},
                 Lock.GetPosition(4 + Column));
        }
        Base();
        for (int Column = 0; Column < 4; ++Column)
        {
            const SoundCue Tick{.Name = "sfx_puzzle_tick_01", .Volume = 0.35, .Pitch = 1.2, .PitchVariance = 0.05};
            const SoundCue Switch{"sfx_puzzle_switch_20", 0.115, 1.1};
            // Arrow numbers run in fours: column 1 has 4 to 7, where 4 and 6 turn its digit in
            // opposite ways, and 5 and 7 its ring.
            ShowArrow(4 * Column, TurnPart(Lock, Column, "", Tick));
            ShowArrow(4 * Column + 1, TurnPart(Lock, 4 + Column, GetRing(Column), Switch, -1));
            ShowArrow(4 * Column + 2, TurnPart(Lock, Column, "", Tick, -1));
            ShowArrow(4 * Column + 3, TurnPart(Lock, 4 + Column, GetRing(Column), Switch));
        }
    }

private:
    // Build creates the ring under this name and TurnPart is given the same one, so both must take
    // it from here.
    static std::string GetRing(int Column) { return "Ring" + std::to_string(Column) + "Anim"; }

    void ShowArrow(int Number, Action Released)
    {
        const std::string Name = std::to_string(Number);
        Arrow("button_" + Name,
              {.Picture = "ButtonImage_" + Name,
               .File = "button" + Name,
               .Tick = {.Name = "sfx_puzzle_tick_02", .Volume = 0.35, .Pitch = 1.1, .PitchVariance = 0.05}},
              std::move(Released));
    }

    // Digits come before rings here, because Build reads them at Column and 4 + Column. The
    // solution has to keep the same order.
    CycleLock Lock{{{9, 1}, {9, 1}, {9, 1}, {9, 1}, {4}, {4}, {4}, {4}}, Solutions::Mailbox};
};
template struct SceneEntry<Scene232, 232>;
