/*
 * Plays out a small chain kept in two states: the trap is hung, the crank brings it down and up,
 * and the spade head is taken from it. 1_SpadeHead goes from down to no in TurnCrank, and to yes
 * when it is taken. The depth of the rope is held only in Turns; TurnCrank schedules its changes
 * and rebuilds after each, so Build draws the stages of the ride as well as the well at rest.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act1Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The well. Its crank lowers whatever hangs on the rope, and the bear trap comes up with the spade head that lay below.
class Scene33 : public BaseAct1HunterCampScenes
{
public:
    Scene33() : BaseAct1HunterCampScenes({.SceneNum = 33, .BackSceneNum = 17}) {}

    void Arrive() override { Note("1_SeenWell"); }

    void Build() override
    {
        const bool bHasTrap = Is("1_BearTrap", "placed");
        const bool bIsDown = Is("1_SpadeHead", "down");
        Picture("well_" + std::to_string(Turns));
        Picture("crank_" + std::to_string(Turns));
        Target("Scene33Well", !bHasTrap ? HangTrap("INGAMETEXT_1207") : Answers{{AnyOther, bIsDown ? Say("INGAMETEXT_1204") : Nothing}});
        // What hangs on the rope is drawn, and can be tapped, only while the rope is fully up.
        if (Turns == 0) { ShowWhatHangs(bHasTrap, bIsDown); }
        Tap("Scene33To34", Go(34));
        // The crank turns as long as the head lies below, even with no trap on the rope. Such a
        // ride changes no state and can be repeated.
        Tap("Scene33Crank", bIsDown ? [this] { TurnCrank(); } : Say("INGAMETEXT_1203"));
    }

private:
    void ShowWhatHangs(bool bHasTrap, bool bIsDown)
    {
        if (!bHasTrap)
        {
            Picture("well_rope");
            Target("Scene33Rope", HangTrap("INGAMETEXT_1209"));
        }
        else if (Is("1_SpadeHead", "no"))
        {
            // "no" means that the head has come up in the trap but isn't taken yet.
            Picture("beartrap_spade");
            Tap("Scene33Spade", Take({.Item = "item_spadehead",
                                      .Gives = {{"1_SpadeHead", "yes"}},
                                      .Sounds = {{"sfx_item_takemetal_01", 0.55, 1.2}, {"sfx_item_metal_02", 0.65}},
                                      .Said = {"INGAMETEXT_1208"}}));
        }
        else
        {
            Picture(bIsDown ? "beartrap_open" : "beartrap_closed");
            Tap("Scene33Spade", bIsDown ? Say("INGAMETEXT_1204") : Nothing);
        }
    }

    // The well and the rope share these answers and differ only in the line for items that aren't
    // named here.
    Answers HangTrap(const std::string& Otherwise)
    {
        return {
            {"item_beartrap", Use({.Gives = {{"1_BearTrap", "placed"}},
                                   .Sounds = {{"sfx_item_rope_01_2", 0.35, 1.45},
                                              {"sfx_item_placemetal_03", 0.25, 1.25},
                                              {"sfx_puzzle_ratchet_01", 0.225, 1.25}}})},
            {"item_ropeladder", Say("INGAMETEXT_1205", 4.0)},
            {"item_teapot", Say("INGAMETEXT_1206", 4.0)},
            {AnyOther, Say(Otherwise)},
        };
    }

    // Down, a pause in which the trap snaps shut, and up again.
    void TurnCrank()
    {
        const auto Struggle = [](int Number, double Pitch) {
            return SoundCue{
                .Name = "sfx_machine_struggle_01_" + std::to_string(Number), .Volume = 0.1, .Pitch = Pitch, .PitchVariance = 0.075};
        };
        const auto Rope = [](int Number) { return SoundCue{"sfx_item_rope_01_" + std::to_string(Number), 0.095}; };
        // Time counts from the tap on the crank, and Turns is the depth shown from then on. The
        // rope reaches 4 at 1.2, rests there until 2.2 and is back at 0 at 3.4, inside the lock of
        // 3.8.
        const struct
        {
            double Time;
            int Turns;
            std::vector<SoundCue> Sounds;
        } Steps[] = {
            {0.0, 1, {Struggle(5, 1.05), Rope(1)}}, {0.4, 2, {}},
            {0.8, 3, {Struggle(3, 1.65), Rope(4)}}, {1.2, 4, {Struggle(2, 1.15)}},
            {2.2, 3, {Struggle(8, 0.9), Rope(2)}},  {2.6, 2, {Struggle(6, 1.75)}},
            {3.0, 1, {Struggle(7, 1.1), Rope(5)}},  {3.4, 0, {{"sfx_machine_struggle_01_2", 0.05, 1.4}}},
        };
        LockFor(3.8);
        // Set at once, so that a rebuild ahead of the first step already leaves out what hangs on
        // the rope.
        Turns = 1;
        if (Is("1_BearTrap", "placed"))
        {
            // At 1.5 the snap falls into the rest at the bottom. The state is changed right away,
            // but the catch shows only when Turns is 0 again.
            Sound(Later(1.5, {"sfx_misc_trap_01", 0.125, 0.925}));
            Change({{"1_SpadeHead", "no"}}, 0.3);
        }
        for (const auto& Step : Steps)
        {
            // Step is copied along with its sounds, because the table is gone by the time the
            // later steps run.
            After(Step.Time, [=, this] {
                Turns = Step.Turns;
                for (const SoundCue& Cue : Step.Sounds) { Sound(Cue); }
                Rebuild(0.3);
            });
        }
    }

    int Turns = 0; // by which the rope is down, each with its own pictures
};
template struct SceneEntry<Scene33, 33>;
