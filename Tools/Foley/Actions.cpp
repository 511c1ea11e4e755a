/*
 * Builds the sounds of steps, tools, fire and the rifle by calculation, without recordings. Small
 * noises are added up, weakened by a factor, delayed with Later and strung together with Repeat;
 * the helpers combine them into events such as a crack or a saw stroke, and the table at the end
 * gives each event its names. Chance varies strength and timing, so one recipe can give several
 * different takes. Times are in seconds, and a Curve lists a first value followed by pairs of time
 * and value.
 */
#include "Tools/Foley/Noises.h"
#include "Tools/Foley/Recipes.h"

#include <cmath>

namespace
{
// Something gives way under a sole: first under the heel, and then under the toes.
Sound Tread(double PerSecond, double Lowest, double Highest, double Seconds)
{
    // The curve's times are shares of the length. For 0.4 s the heel is loudest at 0.04 s, the
    // noise sinks to half at 0.12 s, the toes bring it up to 0.8 at 0.22 s, and it ends in
    // silence.
    return Even(Shape(Crunch(PerSecond, Lowest, Highest, Seconds),
                      Curve(0.2, Seconds * 0.1, 1.0, Seconds * 0.3, 0.5, Seconds * 0.55, 0.8, Seconds, 0.0)));
}

// The heel comes down, and the toes follow.
Sound Step(const std::function<Sound()>& Touch)
{
    // Touch is called twice instead of reusing one sound, so heel and toes differ by chance. The
    // toes have an eighth to a quarter of the heel's strength.
    return Touch() + Later(Chance.Real(0.08, 0.12), Touch() * Chance.Real(0.12, 0.25));
}

// Somebody walks about upstairs.
Sound Overhead()
{
    // Pace is the time from step to step. At 0.75 s and a count of 4, Repeat gets 1.33 steps a
    // second for 3 s.
    const double Pace = Chance.Real(0.6, 0.85);
    const auto Heard = [] {
        const Sound Foot = Step([] { return Hit(Boards) + Thud(75.0, 0.2) * 0.5; });
        // The factor of the creak can come near 0, so not every board is heard to creak.
        return (Foot + Later(0.08, Creak(Boards, 65.0, 0.3) * Chance.Real(0.0, 0.15))) * Chance.Real(0.6, 1.0);
    };
    // The ceiling swallows what is above 900 before the room adds its echo.
    return InRoom(Below(Repeat(1.0 / Pace, Pace * Chance.Integer(3, 5), 0.08, Heard), 900.0), 0.25, 0.15);
}

// Wood is bent, and holds.
Sound Bend(double Seconds)
{
    // The wood slips faster as the strain grows: in 0.6 s from 14 times a second to 35 at 0.3 s
    // and 50 at the end.
    return Creak(Timber, Curve(14.0, Seconds * 0.5, 35.0, Seconds, 50.0), Seconds) * 0.6 + Rattle(Chip, 30.0, Seconds) * 0.7;
}

// It gives way: here and there, and then all at once.
Sound Crack(double Seconds)
{
    // The break comes at Seconds and not before, so the whole lasts longer: Crack(0.22) splinters
    // for 0.22 s, and its last burst adds at least 0.14 s. Whoever places a sound after it has to
    // reckon with that.
    return Rattle(Chip, Curve(20.0, Seconds, 60.0), Seconds) * 0.6 +
           Later(Seconds, Hit(Trunk) * 0.6 + Hit(Chip) * 0.5 + Swell(Crunch(500.0, 300.0, 9000.0, 0.14), 0.0005) * 0.7);
}

// A log is struck, or falls.
Sound Knock()
{
    return Hit(Trunk) * 0.7 + Thud(90.0, 0.12) * 0.5 + Hit(Chip) * 0.3;
}

Sound Spadeful(double Seconds)
{
    // The noise rises within 0.02 s, as the blade goes in suddenly.
    return Swell(Crunch(800.0, 300.0, 5000.0, Seconds), 0.02);
}

// One pull or push of a saw: tooth after tooth catches.
Sound Stroke(double Seconds)
{
    // Each tooth is 4 ms of noise, but they follow every 1.7 ms and so overlap into a rasp. A
    // stroke of 0.2 s has about 120 of them.
    const Sound Teeth = Repeat(600.0, Seconds, 0.3, [] { return Swell(Hiss(0.004), 0.0003) * Chance.Real(0.3, 1.0); });
    // The arm needs time to get going: in a stroke of 0.2 s the saw is loudest at 0.12 s.
    const Sound Pull = Shape(Teeth, Curve(0.0, Seconds * 0.25, 0.25, Seconds * 0.6, 1.0, Seconds * 0.85, 0.5, Seconds, 0.0));
    // The same pull is heard directly and also makes the timber ring, so both follow the same
    // teeth.
    return Even(Pull) * 0.6 + Ring(Timber, Pull) * 0.4;
}

// A nut comes loose and turns.
Sound Unscrew(const Body& Thing, const Curve& SlipsPerSecond, double Seconds)
{
    // The jolt that frees the nut comes 15 ms before the creaking.
    return Hit(Thing) * 0.35 + Later(0.015, Creak(Thing, SlipsPerSecond, Seconds) * 0.7) + Scrape(Thing, Seconds) * 0.3;
}

// The breech of a rifle is drawn open, and pushed shut.
Sound Reload()
{
    // The breech slides for about 0.1 s, and the latch falls in as it arrives. The rush of air
    // grows until just then.
    const auto Slide = [] {
        return Rattle(Latch, 90.0, 0.1) * 0.4 + Swell(Air(6000.0, 3.0, 0.14), 0.11) * 0.12 + Later(0.1, Settle(Latch, 0.04));
    };
    // The slides start at 0.1 s and at 0.4 s, between a click at the very start and one at 0.66 s.
    // Slide is called for each, so they don't sound the same.
    return Outdoors(Settle(Latch, 0.05) * 0.6 + Later(0.1, Slide()) + Later(0.4, Slide()) + Later(0.66, Settle(Latch, 0.05) * 0.6));
}

// A current jumps a hundred times a second, breaks off and comes back.
Sound Arc(const Curve& BurstsPerSecond, double Seconds)
{
    // One jump is 3 ms of noise between 900 and 9000, with hardly any rise, so it is heard as a
    // snap.
    const auto Jump = [] { return Swell(Below(Above(Hiss(0.003), 900.0), 9000.0), 0.0001) * Chance.Real(0.2, 1.0); };
    // At a hundred jumps a second, 0.03 to 0.11 s make about 3 to 11 of them.
    const auto Burst = [&] { return Repeat(100.0, Chance.Real(0.03, 0.11), 0.1, Jump) * Chance.Real(0.4, 1.0); };
    // The first burst stands outside Repeat, whose bursts come irregularly, so that the sound
    // starts without a gap.
    return Burst() + Repeat(BurstsPerSecond, Seconds, 1.0, Burst) + Crackle(Curve(150.0, Seconds, 20.0), Seconds) * 0.4;
}
}

// Stands outside the unnamed namespace, so other files can call it as well.
Sound Fire(double Seconds)
{
    // Squaring makes strong bursts rare: 0.5 becomes 0.25, while 0.9 still gives 0.81.
    const auto Burst = [] { return Crackle(350.0, Chance.Real(0.03, 0.14)) * std::pow(Chance.Real(), 2.0); };
    // All layers have the same length and are looped as one sum, so they must go on sharing
    // Seconds. At 2.2 bursts a second, 16 s hold about 35.
    return Loop(Even(Flicker(Below(Murmur(Seconds), 350.0), 7.0)) * 0.2 + Flicker(Air(3000.0, 3.0, Seconds), 4.0) * 0.015 +
                    Crackle(30.0, Seconds) * 0.4 + Repeat(2.2, Seconds, 1.0, Burst) * 0.7 + Rattle(Twig, 1.2, Seconds) * 0.4,
                2.0);
}

// An entry has the beginning of a name, the numbers that share the recipe, the recipe itself and
// sometimes a last value. A name may come back in several entries when its takes need different
// recipes, as with the axe. The recipes are functions, so building the table makes no sound yet,
// and each call draws its chances anew.
const Recipes Actions = {
    // Steps on grass
    {"sfx_action_footstep1_", "01 02 03", [] { return Thud() * 0.3 + Tread(2000.0, 400.0, 12000.0, 0.4); }, 1.2},
    // Dirt
    {"sfx_action_footstep2_", "01 02 03",
     [] {
         // Only the sole's contact is doubled into heel and toes; Tread has that shape already and
         // is added once.
         return Step([] { return Hit(Heel, 2.0) * 0.5 + Thud() * 0.2 + Swell(Crunch(1500.0, 300.0, 3000.0, 0.12), 0.002) * 0.5; }) +
                Tread(300.0, 1000.0, 12000.0, 0.3) * 0.1;
     },
     2.2},
    // Wood
    {"sfx_action_footstep3_", "01 02 03",
     [] { return Step([] { return Hit(Boards) + Hit(Heel, 2.0) * 0.5; }) + Tread(800.0, 150.0, 2000.0, 0.2) * 0.05; }, 2.2},
    // A wooden ladder
    {"sfx_action_footstep5_", "01 02 03", [] { return Hit(Timber, 4.0) + Tread(800.0, 300.0, 3000.0, 0.22) * 0.08; }},
    // Dry leaves
    {"sfx_action_footstep6_", "01 02 03",
     [] { return Thud() * 0.2 + Tread(1200.0, 1000.0, 12000.0, 0.45) * 0.5 + Tread(60.0, 2000.0, 12000.0, 0.45); }, 1.4},
    // Carpet
    {"sfx_action_footstep7_", "01 02 03",
     [] { return Below(Step([] { return Hit(Heel, 6.0) * 0.6 + Thud(75.0, 0.12); }) + Tread(2000.0, 200.0, 2000.0, 0.22) * 0.15, 1500.0); },
     2.2},
    // Long grass
    {"sfx_action_footstep8_", "01 02 03",
     [] {
         // The leg brushes through the blades first, and the foot lands at 0.17 s, when that noise
         // has just reached its height.
         return Swell(Crunch(4000.0, 800.0, 12000.0, 0.55), 0.15) * 0.7 +
                Later(0.17, Thud() * 0.3 + Tread(2000.0, 400.0, 12000.0, 0.3) * 0.6);
     },
     1.2},
    // A metal ladder
    {"sfx_action_footstep9_", "01 02 03", [] { return Hit(Heel) + Hit(Rung) * 0.4 + Tread(800.0, 400.0, 12000.0, 0.2) * 0.08; }, 2.2},
    // A metal platform
    {"sfx_action_footstep10_", "01 02 03",
     [] { return Step([] { return Hit(Heel) * 0.7 + Hit(Sheet) * 0.6; }) + Tread(800.0, 400.0, 12000.0, 0.2) * 0.08; }, 2.2},
    // Concrete
    {"sfx_action_footstep11_", "01 02 03",
     [] { return InRoom(Step([] { return Hit(Heel, 2.5); }) + Tread(800.0, 600.0, 5000.0, 0.2) * 0.1, 0.2, 0.1); }, 1.6},
    // Wooden stairs
    {"sfx_action_footstep12_", "01 02 03",
     [] {
         // The stair creaks only once the weight is on it, after 0.06 s, and sometimes barely at
         // all.
         return Step([] { return Hit(Boards) + Thud(80.0, 0.12) * 0.4; }) + Tread(800.0, 200.0, 2000.0, 0.2) * 0.1 +
                Later(0.06, Creak(Boards, Curve(60.0, 0.22, 110.0), 0.22) * Chance.Real(0.0, 0.08));
     },
     1.6},
    // Tiles
    {"sfx_action_footstep13_", "01 02 03",
     [] { return InRoom(Step([] { return Hit(Bigger(Heel, 0.8), 1.5); }) + Tread(300.0, 1500.0, 6000.0, 0.15) * 0.04, 0.2, 0.1); }, 1.6},
    {"sfx_action_footstepupstairs_", "01", Overhead, 0.15},
    {"sfx_action_footstepupstairs_", "02 03", Overhead, 0.3},

    // Trees and wood
    {"sfx_action_axe_", "01 02", [] { return Outdoors(Knock()); }, 1.6},
    {"sfx_action_axe_", "03", [] { return Outdoors(Knock() + Later(0.04, Crack(0.22) * 0.6)); }, 1.6},
    {"sfx_misc_treefall_", "01",
     [] {
         const auto Splinter = [] { return Crack(Chance.Real(0.1, 0.3)) * Chance.Real(0.5, 0.9); };
         // At 6 a second for 0.6 s, three or four cracks fall into the bending.
         const Sound Trunks = Bend(0.8) * 0.4 + Repeat(6.0, 0.6, 0.8, Splinter);
         const Sound Crown = Swell(Flicker(Crunch(2500.0, 400.0, 9000.0, 1.9), 10.0), 0.7);
         // The twigs thin out from 90 a second to none within one second, so the fall dies away
         // instead of breaking off.
         const Sound Ground = Thud(50.0, 0.5) + Hit(Timber, 5.0) * 0.5 + Rattle(Twig, Curve(90.0, 1.0, 0.0), 1.0) * 0.25;
         // The crown starts at 0.2 s and swells for 0.7 s, so its rush is strongest at 0.9 s, just
         // when the tree hits the ground. If one of these times changes, the others have to
         // follow.
         return InRoom(Trunks + Later(0.2, Crown * 0.6) + Later(0.9, Ground), 0.7, 0.2);
     },
     1.6},
    {"sfx_action_logsplit_01_", "1", [] { return Outdoors(Crack(0.16) + Later(0.2, Crack(0.05) * 0.4)); }},
    {"sfx_action_logsplit_01_", "2", [] { return Outdoors(Crack(0.06) + Later(0.12, Crack(0.04) * 0.3)); }},
    {"sfx_action_logsplit_01_", "3", [] { return Outdoors(Bend(0.6)); }, 1.6},
    {"sfx_action_logsplit_01_", "4", [] { return Outdoors(Bend(0.35) * 0.6 + Later(0.15, Crack(0.2))); }},
    {"sfx_action_logsplit_01_", "5", [] { return Outdoors(Crack(0.1) + Later(0.3, Knock() * 0.4) + Later(0.42, Knock() * 0.25)); }},
    {"sfx_action_saw_", "01",
     [] { return Stroke(0.2) + Later(0.2, Stroke(0.16) * 0.45) + Later(0.36, Stroke(0.2)) + Later(0.55, Settle(Plank, 0.3) * 0.6); }, 1.6},
    {"sfx_action_fixflume_", "01",
     [] {
         // Each blow drives the nail further in, and it sounds higher.
         Sound Blows = Hit(Plank, 3.0) * 0.4;
         // Shrinks before each blow, so the bolt has 0.85, 0.72, 0.61 and 0.52 of its size; a
         // smaller body sounds higher.
         double Size = 1.0;
         for (const double At : {0.25, 0.6, 0.93, 1.25})
         {
             // The gaps between the blows differ slightly, as a regular beat would sound like a
             // machine.
             Blows.Add(Hit(Timber) + Hit(Plank, 2.0) * 0.6 + Hit(Bigger(Bolt, Size *= 0.85)) * 0.3, At, Chance.Real(0.75, 1.0));
         }
         return Outdoors(Blows);
     }},
    {"sfx_action_nails_", "01",
     [] { return Outdoors(Creak(Rust, Curve(90.0, 0.15, 240.0, 0.35, 520.0), 0.35) * 0.2 + Crack(0.36) + Later(0.36, Hit(Plank) * 0.7)); },
     1.6},
    {"sfx_action_nails_", "02", [] { return Outdoors(Creak(Rust, 620.0, 0.15) * 0.3 + Later(0.13, Settle(Plank, 0.25))); }},
    {"sfx_action_openbox_", "01",
     [] {
         // The hinge squeaks from 0.04 s to 0.38 s, at first slowly and then ever faster, and the
         // lid drops open at 0.42 s.
         return Outdoors(Hit(Crate) * 0.6 + Later(0.04, Creak(Hinge, Curve(28.0, 0.14, 60.0, 0.32, 280.0), 0.34) * 0.5) +
                         Later(0.42, Hit(Crate, 2.0) + Thud() * 0.5));
     }},
    {"sfx_action_scythe_01_", "1 2 3",
     [] { return Swish(1200.0, 4000.0, 0.36) * 0.7 + Later(0.16, Swell(Crunch(2500.0, 1000.0, 12000.0, 0.28), 0.05) * 0.7); }},

    // Earth, and what is poured
    {"sfx_action_dig_", "01", [] { return Spadeful(0.36) + Thud() * 0.4 + Later(0.02, Scrape(Steel, 0.12) * 0.08); }},
    {"sfx_action_dig_", "02", [] { return Spadeful(0.28) + Later(0.13, Hit(Crate) * 0.5); }},
    {"sfx_action_poursolid_", "01",
     [] {
         // The stones grow fewer, from 60 a second to 10, while the finer grains run on beneath
         // them.
         return Swell(Flicker(Crunch(1000.0, 300.0, 8000.0, 1.3), 8.0), 0.25) +
                Swell(Rattle(Bigger(Stone, 0.5), Curve(60.0, 1.2, 10.0), 1.3), 0.25) * 0.2;
     }},
    {"sfx_action_poursolid_", "02",
     [] { return Rattle(Bigger(Stone, 1.5), Curve(30.0, 0.8, 5.0), 0.9) + Swell(Crunch(800.0, 400.0, 8000.0, 0.8), 0.05) * 0.2; }, 1.6},
    {"sfx_action_poursolid_", "04", [] { return Brush(1500.0, 6500.0, 0.9); }},

    // Metal
    {"sfx_action_metalscrew_01_", "1 2 3 4", [] { return Unscrew(Iron, Curve(130.0, 0.2, 210.0), 0.2); }, 1.6},
    {"sfx_action_screw_10_", "1 2 3 4 5",
     [] {
         // Its thread catches here and there.
         const Sound Thread = Shape(Rustle(150.0, 0.34, 1.0), Curve(0.0, 0.1, 1.0, 0.28, 0.7, 0.34, 0.0));
         // The thread itself isn't mixed in: it only sets the cog ringing, so its catches are
         // heard as metal.
         return Hit(Cog) * 0.3 + Later(0.02, Ring(Cog, Thread) + Scrape(Steel, 0.34) * 0.2);
     }},
    {"sfx_action_metaltool_", "03", [] { return Settle(Link, 0.1) + Later(0.08, Scrape(Iron, 0.3) * 0.4); }},
    {"sfx_action_metaltool_04_", "1",
     [] { return Outdoors(Settle(Iron, 0.15) + Hit(Sheet) * 0.3 + Later(0.07, Rattle(Steel, 14.0, 0.45) * 0.7)); }, 1.6},
    {"sfx_action_metaltool_04_", "2", [] { return Outdoors(Settle(Iron, 0.3) + Hit(Sheet) * 0.4 + Later(0.13, Settle(Steel, 0.2) * 0.5)); },
     2.2},
    {"sfx_action_jackcar_", "01",
     [] {
         // The steel clicks at 0.17 s, halfway to the next pump at 0.34 s, which keeps the beat
         // even.
         const auto Pump = [] { return Settle(Iron, 0.06) + Thud() * 0.4 + Later(0.17, Hit(Steel) * 0.3); };
         return Outdoors(Pump() + Later(0.34, Pump() * 0.8));
     }},
    {"sfx_action_jackcar_", "02",
     [] {
         // The ratchet slows from 15 clicks a second to 11, about nine in all.
         return Outdoors(Repeat(Curve(15.0, 0.7, 11.0), 0.7, 0.12, [] { return (Hit(Clasp) + Hit(Bolt) * 0.4) * Chance.Real(0.5, 1.0); }));
     }},
    {"sfx_action_handdrill_", "01",
     [] {
         // The crank goes round three times, and the barrel resounds.
         const Sound Turns = Repeat(0.83, 3.5, 0.05, [] { return Swell(Rustle(600.0, 1.2), 0.5); });
         // The cogs follow the hand: twice as fast after 0.4 s, steady until 3 s, and then running
         // down to 13 a second.
         const Sound Gears =
             Repeat(Curve(22.0, 0.4, 44.0, 3.0, 42.0, 3.5, 13.0), 3.5, 0.1, [] { return Hit(Cog) * Chance.Real(0.4, 1.0); });
         // The turns are heard only through the ringing sheet. Their loudness rises and falls at
         // nearly the same times as the speed of the cogs, so that both seem to be one machine.
         return Even(Shape(Ring(Sheet, Below(Turns, 3000.0)), Curve(0.3, 0.4, 1.0, 3.1, 0.9, 3.5, 0.0))) + Even(Gears) * 0.5;
     },
     2.2},
    {"sfx_action_grapplehook_", "01",
     [] { return Outdoors(Settle(Iron, 0.25) + Later(0.11, Hit(Sheet) * 0.3) + Later(0.2, Scrape(Iron, 0.24) * 0.4)); }, 1.6},
    {"sfx_action_throwrope_", "01", [] { return Swish(500.0, 1800.0, 0.45) + Later(0.15, Cloth(0.3) * 0.4); }, 1.6},
    {"sfx_action_grapple_", "01",
     [] {
         // The hook slides from strand to strand of the rope, ever faster.
         const Sound Strands =
             Repeat(Curve(80.0, 0.7, 320.0), 0.78, 0.2, [] { return Swell(Below(Hiss(0.006), 5000.0), 0.0005) * Chance.Real(0.4, 1.0); });
         // The rush of air climbs from 500 to 1200 during the same 0.7 s in which the strands
         // quicken from 80 to 320 a second.
         const Sound Wind = Around(Murmur(0.78), Curve(500.0, 0.7, 1200.0), 1.8);
         // The slide is loudest at 0.65 s and fades by 0.78 s; the landing at 0.75 s covers its
         // end.
         return Shape(Even(Strands) * 0.6 + Even(Wind) * 0.4, Curve(0.2, 0.1, 0.4, 0.65, 1.0, 0.78, 0.0)) +
                Later(0.75, Hit(Sheet, 2.0) * 0.4 + Thud() * 0.5);
     },
     0.6},
    {"sfx_misc_trap_", "01", [] { return InRoom(Hit(Iron) + Settle(Steel, 0.08) * 0.6 + Hit(Bars) * 0.4, 0.6, 0.4); }, 2.2},
    {"sfx_misc_chain_", "01",
     [] {
         const auto Clank = [] {
             // A link strikes and bounces once, 20 to 50 ms later and much more softly.
             return (Hit(Link) + Later(Chance.Real(0.02, 0.05), Hit(Link) * Chance.Real(0.1, 0.5))) * Chance.Real(0.5, 1.0);
         };
         // About 45 clanks fill the 5 s. Endless gets the same length as Repeat, so both numbers
         // have to be changed together.
         return Endless(Outdoors(Repeat(9.0, 5.0, 0.35, Clank)), 5.0);
     },
     0.4},
    {"sfx_misc_barrel_", "01",
     [] { return InRoom(Hit(Sheet, 2.0) + Later(0.17, Hit(Sheet, 2.0) * 0.8) + Thud(120.0, 0.1) * 0.3, 0.5, 0.35); }},

    // Fire and sparks
    {"sfx_action_ignitematch_", "01",
     [] {
         // The hiss sinks from 5000 to 2500 as the head of the match burns down.
         const Sound Flare = Swell(Flicker(Air(Curve(5000.0, 1.2, 2500.0), 2.5, 1.3), 20.0), 0.12);
         const Sound Flame = Swell(Flicker(Air(500.0, 1.5, 1.3), 10.0), 0.2);
         // The flare sets in at 0.1 s, while the scratch still lasts until 0.14 s, so no gap parts
         // them.
         return Crunch(800.0, 1500.0, 12000.0, 0.14) * 0.5 + Later(0.1, Flare + Flame * 0.15);
     }},
    {"sfx_misc_fire_", "01", [] { return Fire(16.0); }, 2.2},
    {"sfx_misc_flintstrike_", "01",
     [] {
         // The stone is set on, drawn along from 0.06 s and lifted at 0.3 s, just after the
         // scraping has ended.
         return Hit(Stone) * 0.2 + Later(0.06, Swell(Crunch(2500.0, 200.0, 12000.0, 0.22), 0.06) + Scrape(Stone, 0.15) * 0.4) +
                Later(0.3, Hit(Stone) * 0.1);
     }},
    {"sfx_misc_sparks_", "05", [] { return Arc(Curve(16.0, 0.6, 4.0), 0.6); }},
    {"sfx_misc_sparks_", "06", [] { return Arc(Curve(9.0, 0.9, 2.0), 0.9) + Thud(100.0, 0.08) * 0.3; }},
    {"sfx_misc_sparks_", "07",
     [] {
         // The shower comes at once and is over after 0.8 s; single sparks go on for 4 s, ever
         // fewer, from 60 a second down to 3.
         return Swell(Above(Rustle(2500.0, 2.0, 0.8), 3000.0), 0.12) * 0.8 +
                Above(Crackle(Curve(60.0, 1.5, 30.0, 4.0, 3.0), 4.0), 2000.0) * 0.7;
     },
     2.2},
    {"sfx_misc_teakettle_", "01",
     [] {
         // The whistle wavers between 1472 and 1500 at uneven intervals. It ends at 9 s on the
         // 1480 it began with, so the pitch doesn't jump where the loop starts again; keep those
         // two values equal.
         const Curve Pitch(1480.0, 1.3, 1500.0, 2.9, 1472.0, 4.4, 1496.0, 6.1, 1476.0, 7.7, 1492.0, 9.0, 1480.0);
         return Loop(Tone(Pitch, 9.0, 0.1) * 0.5 + Air(1500.0, 0.3, 9.0) * 0.4 + Air(3500.0, 2.5, 9.0) * 0.25, 1.0);
     },
     2.2},
    {"sfx_misc_poweron_", "01",
     [] {
         // The lamps come on, falter and then shine.
         const Curve Light(0.0, 0.3, 0.7, 0.68, 0.7, 0.75, 0.3, 0.95, 0.3, 1.0, 1.0, 1.2, 0.8, 1.7, 0.0);
         // The hum follows the light: up to 0.7, down to 0.3 from 0.75 s to 0.95 s, full at 1 s,
         // and then fading out until 1.7 s.
         const Sound Hum = Even(Shape(Around(Tone(100.0, 1.7, 0.9), 500.0, 2.5), Light));
         // The second clink of the glass at 0.97 s falls into the jump to full light.
         return InRoom(Hit(Iron, 10.0) * 0.6 + Hit(Crate, 2.0) + Thud(120.0, 0.1) * 0.4, 0.6, 0.4) + Hum * 0.35 +
                Later(0.1, Hit(Glass) * 0.15) + Later(0.97, Hit(Glass) * 0.2);
     },
     0.35},

    // The rifle
    {"sfx_misc_rifleshot_", "01",
     [] {
         // The noise breaks out within 1.5 ms. Its upper limit falls from 9000 to 3500 in 0.06 s
         // and then to 600, so a sharp crack turns into a dull roar.
         const Sound Bang = Swell(Below(Murmur(0.45), Curve(9000.0, 0.06, 3500.0, 0.45, 600.0)), 0.0015);
         const Sound Boom = Swell(Below(Murmur(0.5), 700.0), 0.008);
         // The echo at 0.16 s is the same bang, duller and with 0.12 of its strength, so it is
         // recognised as the same shot. Only the boom gets the long reverberation, which leaves
         // the bang itself sharp.
         return Bang + InRoom(Boom, 1.8, 0.5) * 0.5 + Later(0.16, Below(Bang, 2500.0) * 0.12) + Later(0.75, Boom * 0.05);
     },
     2.2},
    {"sfx_misc_rifleshotecho_", "01",
     [] { return InRoom(Swell(Flicker(Below(Murmur(1.5), Curve(1400.0, 1.5, 400.0)), 6.0), 0.12), 1.8, 0.8); }, 2.2},
    {"sfx_misc_reloadrifle_", "01", Reload, 1.6},
    {"sfx_item_reload_", "01", Reload, 2.2},
    {"sfx_misc_bulletmetal_", "01", [] { return Hit(Vane) + Settle(Steel, 0.05) * 0.5; }, 2.2},
};
