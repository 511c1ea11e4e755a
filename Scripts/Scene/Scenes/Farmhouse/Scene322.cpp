/*
 * Runs the gun case puzzle: an instrument on its own peg turns a latch, and with all of them hung
 * the case can be opened and the gun taken. Build offers only the targets that the current state
 * allows. Hang stores the new state and rebuilds once the latch has turned, after which CaseAnswer
 * has a new answer ready.
 */
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Farmhouse/LivingRoomScene.h"

#include <algorithm>

// The gun case. It opens once an instrument hangs on each of the three pegs beside it.
class Scene322 : public LivingRoomScene
{
public:
    Scene322() : LivingRoomScene({.SceneNum = 322, .BackSceneNum = 321}) {}

    void Build() override
    {
        ShowGunCase();
        // Once the case is open and the gun is gone, nothing is left to answer here.
        if (!IsCaseOpen() || Is("3_Gun", "no")) { Target("Scene322To323", CaseAnswer()); }
        if (IsCaseOpen()) { return; } // its latches are up, and all instruments hang
        for (int Peg = 0; Peg < 3; ++Peg)
        {
            if (Instruments[Peg].Hangs()) { continue; }
            ShowLatch(Peg);
            Target(Instruments[Peg].Spot, PegAnswers(Peg));
        }
    }

private:
    static constexpr double LatchAnimTime = 1.0;

    static std::string GetLatch(int Number) { return "latch" + std::to_string(Number) + "_sheet"; }

    void ShowLatch(int Number)
    {
        // Latch 0 fills its sheet, 7 * 4 = 28 frames; the others have 24, so the last row holds
        // only three.
        Sheet(GetLatch(Number), {.Columns = 7, .Rows = 4, .NumFrames = Number == 0 ? 28 : 24, .Seconds = LatchAnimTime});
    }

    Answers PegAnswers(int Peg)
    {
        Answers Result;
        for (const Instrument& Each : Instruments)
        {
            // Compares addresses, so exactly the instrument at index Peg hangs here; the others
            // answer with their own WrongThere line.
            Result.push_back({Each.Item, &Each == &Instruments[Peg] ? Hang(Peg) : Say(Each.WrongThere, 3.6)});
        }
        Result.push_back({AnyOther, Say("INGAMETEXT_1198", 3.6)});
        return Result;
    }

    Action Hang(int Peg)
    {
        const Action HangIt = Use({.Gives = {{Instruments[Peg].Key, "placed"}}, .Sounds = {{"sfx_item_placewood_01", 0.086, 0.9}}});
        return [=, this] {
            HangIt();
            LockFor(LatchAnimTime);
            Sound(Later(0.55, {OneOf({"sfx_latch_metal_01", "sfx_latch_metal_02"}), 0.25, 0.95}));
            // Build leaves out the latch of a peg whose instrument hangs, and HangIt has just made
            // that so; hence it is shown again for its animation.
            ShowLatch(Peg); // it goes only when it has turned
            Play(GetLatch(Peg));
            After(LatchAnimTime, [this] { Rebuild(0.2); });
        };
    }

    Action CaseAnswer()
    {
        if (IsCaseOpen())
        {
            return Take({.Item = "item_gun",
                         .Gives = {{"3_Gun", "yes"}},
                         .Sounds = {{"sfx_item_takeequipment_01", 0.4, 1.1}},
                         .Said = {"INGAMETEXT_1195", 3.8}});
        }
        // Read while building, so the answer changes from the close-up to the opening with the
        // first rebuild after the last instrument.
        const bool bIsReleased = std::ranges::all_of(Instruments, &Instrument::Hangs);
        return bIsReleased ? Do({.Gives = {{"3_GunCase", "open"}},
                                 .Sounds = {{"sfx_hatch_woodenopen_02", 0.6, 0.95}, {"sfx_hatch_open_02", 0.275, 1.4}},
                                 .Seconds = 0.6})
                           : Go(323);
    }
};
template struct SceneEntry<Scene322, 322>;
