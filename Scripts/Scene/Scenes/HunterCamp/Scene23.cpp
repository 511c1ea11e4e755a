/*
 * Takes the log splitter from an empty bed to a freed axe. The player places the log, fits the
 * handle and pumps, and each of these steps writes its result to the progress, from which Build
 * picks the pictures and tap areas. Pump saves the new stage first and then plays the handle and
 * the splitting as timed effects, during which further strokes and the taking of the axe are held
 * off.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act1Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/HunterCamp/LogSplitter.h"

// The log splitter, close up: the axe that is stuck in a log comes free when the player has pumped four times.
class Scene23 : public BaseAct1HunterCampScenes
{
public:
    Scene23() : BaseAct1HunterCampScenes({.SceneNum = 23, .BackSceneNum = 22}) {}

    void Build() override
    {
        HidePollen();
        const LogSplitter Splitter = LogSplitter::FromProgress();
        const std::string Log = "logsplitter_" + std::to_string(Splitter.GetStage());
        // The bed takes items while it is empty; with a log on it, it answers with nothing.
        Target("Scene23LogSplitter", Splitter.GetStage() == LogSplitter::Empty ? LogAnswers() : Answers{{AnyOther, [] {}}});
        if (Splitter.CanPump())
        {
            Picture(Log + "_shadow");
        }
        Picture(Log);
        if (Is("1_LSHandle", "placed"))
        {
            Picture("handle_up");
            // The lowered handle is present from the start but invisible, so that MoveHandle can
            // fade between the two pictures.
            Picture("handle_down", {.Alpha = 0.0});
            Tap("Scene23LogSplitterHandle", [this] { Pump(); });
        }
        else
        {
            Target("Scene23LogSplitterSlot", {
                                                 {"item_lshandle", [this] { FitHandle(); }},
                                                 {PlainTap, Say("INGAMETEXT_133")},
                                             });
        }
        if (Is("1_Axe", "released"))
        {
            Picture("axe");
            Tap("Scene23Axe", [this] { TakeAxe(); });
        }
    }

private:
    Answers LogAnswers()
    {
        return {
            {"item_axelog", [this] { PlaceLog(); }},
            {"item_firewood", Say("INGAMETEXT_1115")},
            {AnyOther, Say("INGAMETEXT_1116")},
        };
    }

    // Stage and axe change in one call, so the progress does not hold a log without its axe. For
    // "placed", this scene draws no separate axe.
    void PlaceLog()
    {
        Sound("sfx_item_takemisc_03", 0.25, 1.15);
        UseUp({{"1_LogSplitter", "1"}, {"1_Axe", "placed"}});
    }

    void FitHandle()
    {
        Sound("sfx_item_metal_01", 0.35, 0.9);
        UseUp({{"1_LSHandle", "placed"}});
    }

    void Pump()
    {
        const LogSplitter Splitter = LogSplitter::FromProgress();
        if (Splitter.GetStage() == LogSplitter::Empty)
        {
            Say("INGAMETEXT_1294")();
        }
        // A stroke that is still running blocks the next, so quick taps do not skip stages.
        if (!Splitter.CanPump() || IsBusy())
        {
            return;
        }
        // The time covers both moves of the handle: down from 0 to 0.6 and up from 0.6 to 1.2.
        BusyFor(1.2);
        const int Stage = Splitter.Pump().GetStage();
        Changes Pumped{{"1_LogSplitter", std::to_string(Stage)}};
        // The axe is released in the same change that stores the last stage, as Scene19 and
        // Scene22 show it just when both hold.
        if (Stage == LogSplitter::Split)
        {
            Pumped.push_back({"1_Axe", "released"});
        }
        Change(Pumped, 1.0, OldPictures::StayBeneath);

        MoveHandle(1.0, {.Name = "sfx_machine_struggle_01_4", .Volume = 0.055, .Pitch = 0.9, .PitchVariance = 0.04});
        // Stage is copied into the lambda, since Pump has returned by the time it runs.
        After(0.2, [=, this] { PlaySplitting(Stage); });
        After(0.6,
              [this] { MoveHandle(0.0, {.Name = "sfx_machine_struggle_01_7", .Volume = 0.055, .Pitch = 1.05, .PitchVariance = 0.04}); });
    }

    // Down is 1.0 for a lowered handle and 0.0 for a raised one; the two pictures fade to opposite
    // values in the same time, so one replaces the other.
    void MoveHandle(double Down, const SoundCue& Cue)
    {
        Sound(Cue);
        Fade("handle_down", Down, 0.6);
        Fade("handle_up", 1.0 - Down, 0.6);
    }

    void PlaySplitting(int Stage)
    {
        const std::vector<std::vector<SoundCue>> Sounds = {
            {{"sfx_action_logsplit_01_2", 0.225, 0.9}, {"sfx_action_logsplit_01_3", 0.15, 0.925}},
            {{"sfx_action_logsplit_01_1", 0.4, 0.95}},
            {{"sfx_action_logsplit_01_4", 0.35, 0.9}},
            {{"sfx_action_logsplit_01_5", 0.35, 0.9}, {"sfx_action_logsplit_01_2", 0.35, 0.9}, {"sfx_item_debris_01", 0.655, 0.9}},
        };
        // Stage is the one reached by the stroke and must be 2 to 5: stage 2 plays the first list
        // and stage 5 the fourth, with the falling debris. Another value would read outside the
        // list.
        for (const SoundCue& Cue : Sounds[Stage - 2])
        {
            Sound(Cue);
        }
    }

    void TakeAxe()
    {
        // "1_Axe" is already "released" when the last stroke begins, so this check keeps the axe
        // in place until the stroke has played out.
        if (!IsBusy())
        {
            Take({.Item = "item_axe",
                  .Gives = {{"1_Axe", "yes_final"}},
                  .Sounds = {{"sfx_item_grass_03", 0.85}},
                  .Said = {"INGAMETEXT_827"}})();
        }
    }
};
static const SceneEntry<Scene23> Entry(23);
