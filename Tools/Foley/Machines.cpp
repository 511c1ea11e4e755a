/*
 * Builds the sounds of mechanisms, from buttons and ratchets to motors and steam. Helpers lay
 * short hits over one another and hand lambdas to Repeat, which strings them into something that
 * runs; counters captured by reference remember which tooth or cylinder comes next. The table at
 * the end binds file names to recipes, which do their work when Main.cpp calls them, not when the
 * table is built. Main.cpp reseeds Chance from the file's name before each call, so a sound comes
 * out the same again, and endings that share a recipe differ where it draws from Chance.
 */
#include "Engine/Math/Vector2.h"
#include "Tools/Foley/Noises.h"
#include "Tools/Foley/Recipes.h"

#include <algorithm>
#include <cmath>

namespace
{
// A part moves, and what it is built into sounds with it.
Sound Click(const Body& Part, double Depth = 0.4)
{
    // Depth scales the case alone, so the part is as loud at 0.2 as at 1.5.
    return Hit(Part) + Hit(Case) * Depth;
}

// The curve's times are absolute and have to fit Seconds: Curve(15.0, 0.4, 22.0) over 0.4 seconds
// speeds up from 15 to 22 clicks a second, about seven in all, before the bolt falls at 0.4.
Sound Ratchet(const Curve& PerSecond, double Seconds)
{
    const Sound Pawl = Click(Cog);
    return Even(Repeat(PerSecond, Seconds, 0.1, [&] { return Pawl * Chance.Real(0.6, 1.0); })) * 0.6 + Later(Seconds, Click(Bolt, 0.7));
}

// Metal turns in metal that wants oil.
Sound Squeak(double Hertz, double Seconds)
{
    // The times are shares of Seconds, so short and long squeaks bend alike: at 1000 Hertz and 0.4
    // seconds the pitch climbs from 800 to 1000 by 0.16, then sinks to 900.
    return Creak(Spindle, Curve(Hertz * 0.8, Seconds * 0.4, Hertz, Seconds, Hertz * 0.9), Seconds) + Scrape(Spindle, Seconds) * 0.3;
}

// Teeth roll over one another, and one of each turn is worn.
Sound Gears(const Body& Tooth, int Turns, int Teeth, double Seconds)
{
    const Sound Touch = Hit(Tooth, 4.0) + Hit(Case) * 0.5;
    // Has to outlive the single touch: inside the lambda it would begin at 0 each time, and each
    // tooth would be the worn one.
    int Number = 0;
    const auto Next = [&] { return Touch * (Number++ % Teeth == 0 ? 1.0 : Chance.Real(0.4, 0.8)); };
    // Whole turns let the loop close where a turn begins: 3 turns of 13 teeth in 4 seconds are 39
    // touches, 9.75 a second, of which 0, 13 and 26 are at full strength.
    return Endless(Repeat(Turns * Teeth / Seconds, Seconds, 0.3, Next) + Ring(Tooth, Rustle(900.0, Seconds, 3.0)) * 0.3, Seconds);
}

// Small teeth turn a motor that doesn't run yet, and labour with each of its strokes.
Sound Starter(double Seconds)
{
    const Sound Tooth = Hit(Pinion);
    const Sound Stroke = Later(0.05, Hit(Exhaust) * 0.3);
    // A stroke's whine lasts 0.145 seconds, a little more than the seventh of a second after which
    // the next begins, so that it doesn't break off in between.
    const auto Turn = [&] {
        const auto Touch = [&] { return Tooth * Chance.Real(0.6, 1.0); };
        const Sound Whine = Repeat(Curve(330.0, 0.06, 270.0, 0.145, 330.0), 0.145, 0.35, Touch);
        return Even(Shape(Whine, Curve(0.4, 0.05, 1.0, 0.09, 0.7, 0.145, 0.4))) + Stroke;
    };
    // The teeth begin 0.03 seconds after the bolt and so run past Seconds; the recipes that use
    // this fade it out by then.
    return Click(Bolt) * 0.7 + Later(0.03, Even(Repeat(7.0, Seconds, 0.04, Turn)) + Around(Murmur(Seconds), 1000.0, 4.0) * 0.25);
}

// Without fuel, a motor only puffs, and turns slower and slower.
Sound RunOut(const Curve& FiringsPerSecond, double Seconds)
{
    // While the loudness sinks to 0.15 at the end, the cut-off falls from 5000 to 600 Hertz in the
    // first 60% of the time, so the last firings are dull as well as faint.
    return Below(Shape(Motor(FiringsPerSecond, Seconds), Curve(1.0, Seconds * 0.4, 0.8, Seconds, 0.15)),
                 Curve(5000.0, Seconds * 0.6, 600.0));
}

// A saw turns, and each of its 64 teeth sounds like the last, but for the chips it tears off.
Sound Saw(double TurnsPerSecond, double Chips, double Seconds)
{
    // One piece of hiss serves the whole blade: repeated 448 times a second, at 7 turns, it
    // becomes a tone. The chips below are hissed anew for each tooth and stay noise.
    const Sound Tooth = Hiss(0.0008);
    int Number = 0;
    // The sine comes round after 64 teeth, one turn, so the blade seems to run a little untrue:
    // tooth 16 is at 1.2, tooth 48 at 0.8.
    const auto Bite = [&] { return Tooth * (1.0 + 0.2 * std::sin(Pi / 32.0 * Number++)) + Hiss(0.0016) * Chips; };
    // The air is made a second longer, as Loop uses that second up to join its end to its
    // beginning.
    return Endless(Ring(Blade, Repeat(TurnsPerSecond * 64.0, Seconds, 0.0, Bite)), Seconds) +
           Loop(Air(2500.0, 2.5, Seconds + 1.0), 1.0) * 0.5;
}
}

// Gas bursts out of one cylinder after the other and rushes through the pipes, and the valves of each tick in their own way.
Sound Motor(const Curve& FiringsPerSecond, double Seconds)
{
    // Made once per motor, so that each valve keeps its own tick and loudness from round to round.
    std::vector<Sound> Valves(4);
    std::ranges::generate(Valves, [] { return Hit(Bolt, 4.0) * Chance.Real(0.4, 0.7); });
    const Sound Burst = Hit(Exhaust);
    std::size_t Number = 0;
    // An endless motor needs whole rounds of four firings, or the weak cylinder stumbles where the
    // loop closes: 36.0 a second for 5 seconds are 180, which is 45 rounds.
    const auto Fire = [&] {
        const std::size_t Cylinder = Number++ % 4;
        const double Strength = (Cylinder == 0 ? 0.75 : 1.0) * Chance.Real(0.85, 1.0);
        return Burst * Strength + Valves[Cylinder] + Swell(Below(Murmur(0.06), 1500.0), 0.02) * 0.2;
    };
    return Even(Above(Repeat(FiringsPerSecond, Seconds, 0.04, Fire), 130.0));
}

// An entry holds the beginning of the file names, their endings split at spaces, the recipe and
// the volume. Main.cpp scales the finished sound to that volume, so a factor around a whole recipe
// changes nothing, while factors between its layers do. It skips files that exist, so a changed
// recipe is heard once the old file is gone.
const Recipes Machines = {
    // Puzzles
    {"sfx_puzzle_button_", "23", [] { return Below(Click(Peg), 3200.0); }},
    {"sfx_puzzle_button_", "01", [] { return Below(Click(Button, 0.6), 3600.0); }},
    {"sfx_puzzle_button_", "02", [] { return Click(Button); }},
    {"sfx_puzzle_button_", "03", [] { return Click(Peg, 0.7) + Later(0.03, Hit(Peg) * 0.15); }},
    {"sfx_puzzle_button_", "22_1", [] { return Click(Cog) * 0.4 + Later(0.035, Click(Cog)); }, 1.6},
    {"sfx_puzzle_button_", "22_2", [] { return Click(Cog, 0.6); }, 1.6},
    {"sfx_puzzle_click_", "01", [] { return Hit(Cog) * 0.4 + Later(0.012, Click(Peg)); }},
    {"sfx_puzzle_click_", "02", [] { return Click(Peg) + Later(0.015, Hit(Cog) * 0.2); }, 1.6},
    {"sfx_puzzle_tick_", "01", [] { return Hit(Cog) * 0.6 + Hit(Button) * 0.6; }},
    {"sfx_puzzle_tick_", "02 03", [] { return Hit(Cog) * 0.4 + Click(Button, 0.2); }},
    {"sfx_puzzle_switch_", "06", [] { return Click(Peg, 0.9); }, 2.2},
    {"sfx_puzzle_switch_", "10_1", [] { return Hit(Cog) * 0.25 + Later(0.08, Click(Bolt, 0.6)); }, 2.2},
    {"sfx_puzzle_switch_", "10_2", [] { return Hit(Cog) * 0.4 + Later(0.07, Click(Bolt)); }, 2.2},
    {"sfx_puzzle_switch_", "13", [] { return Click(Button, 0.6) + Later(0.03, Hit(Cog) * 0.3); }, 2.2},
    {"sfx_puzzle_switch_", "14", [] { return Click(Cog, 0.5) + Later(0.03, Click(Peg) * 0.4); }, 1.6},
    {"sfx_puzzle_switch_", "18", [] { return Click(Cog) * 0.5 + Later(0.035, Click(Cog) * 0.8); }, 2.2},
    {"sfx_puzzle_switch_", "19", [] { return Hit(Cog) * 0.3 + Later(0.02, Click(Button)); }, 2.2},
    {"sfx_puzzle_switch_", "20", [] { return Click(Peg, 0.2) + Hit(Cog) * 0.5; }, 2.2},
    {"sfx_puzzle_slide_", "01", [] { return Scrape(Piece, 0.19) * 0.4 + Later(0.18, Click(Peg, 0.6) * 0.8); }},
    {"sfx_puzzle_slide_", "02", [] { return Scrape(Cog, 0.13) * 0.3 + Later(0.12, Click(Cog) * 0.7); }, 1.6},
    {"sfx_puzzle_slide_", "03", [] { return Scrape(Bigger(Piece, 1.5), 0.32) * 0.8 + Later(0.3, Click(Peg, 0.8) * 0.5); }, 2.2},
    {"sfx_puzzle_ratchet_", "01", [] { return Ratchet(Curve(15.0, 0.4, 22.0), 0.4); }},
    {"sfx_puzzle_beep_", "01", [] { return Shape(Tone(1050.0, 0.13, 0.25), Curve(0.0, 0.004, 1.0, 0.1, 0.9, 0.13, 0.0)); }, 1.6},
    {"sfx_puzzle_beep_", "02",
     [] {
         const Sound Low = Shape(Tone(430.0, 0.2, 0.5), Curve(0.0, 0.004, 1.0, 0.17, 0.9, 0.2, 0.0));
         return Later(0.1, Low) + Later(0.55, Low); // whenever the screen goes dark
     }},
    {"sfx_puzzle_electric_", "01",
     [] {
         const Sound Spark = Around(Tone(120.0, 0.16, 0.98), 2800.0, 2.0) + Crackle(400.0, 0.16);
         return Click(Bolt, 0.9) + Later(0.02, Even(Shape(Spark, Curve(1.0, 0.05, 0.4, 0.09, 0.9, 0.16, 0.0)))) * 0.4 +
                Swell(Tone(60.0, 0.9, 0.9), 0.1) * 0.25;
     },
     1.6},
    {"sfx_puzzle_machine_01_", "1 4", [] { return Click(Bolt) + Later(0.04, Click(Cog) * 0.4); }},
    {"sfx_puzzle_machine_01_", "2", [] { return Click(Cog) * 0.5 + Later(0.05, Click(Bolt, 0.8)); }},
    {"sfx_puzzle_machine_01_", "3", [] { return Click(Bolt, 0.7) + Later(0.09, Click(Bolt) * 0.5); }},
    {"sfx_puzzle_machine_01_", "5", [] { return Below(Click(Bolt, 0.8), 3000.0); }, 2.2},
    {"sfx_puzzle_machine_01_", "6", [] { return Click(Bolt) * 0.4 + Later(0.14, Click(Bolt) + Hit(Timber) * 0.6 + Hit(Girder) * 0.2); }},
    {"sfx_puzzle_machine_01_", "7 8",
     [] { return Click(Bolt, 0.9) + Later(Chance.Real(0.06, 0.1), Click(Bolt) * 0.5 + Hit(Timber) * 0.4); }},
    {"sfx_puzzle_machine_01_", "9", [] { return Click(Bolt) * 0.8 + Later(0.03, Click(Cog) * 0.5) + Later(0.055, Click(Cog) * 0.25); }},

    // Machines
    {"sfx_machine_gears_", "01", [] { return Gears(Bolt, 3, 13, 4.0); }, 1.6},
    {"sfx_machine_gears_", "02", [] { return Gears(Bigger(Bolt, 2.0), 6, 12, 6.0); }, 2.2},
    {"sfx_machine_gears_01_", "1 2", [] { return Ratchet(Curve(28.0, 0.2, 18.0), 0.2); }, 2.2},
    {"sfx_machine_machinery_", "01", [] { return Gears(Cog, 4, 16, 4.0) * 0.5 + Gears(Bolt, 3, 12, 4.0); }, 1.6},
    {"sfx_machine_rattle_01_", "1",
     [] {
         const auto Shake = [] { return (Settle(Girder, 0.12) + Hit(Bolt) * 0.5) * Chance.Real(0.5, 1.0); };
         return Endless(Repeat(2.5, 2.4, 0.15, Shake), 2.4);
     },
     1.6},
    {"sfx_machine_rattle_01_", "2 3",
     [] {
         // Chosen outside the inner lambda, so that one and the same thing rattles from beginning
         // to end. The two endings have seeds of their own, and so get girders of different sizes.
         const Body Loose = Bigger(Girder, Chance.Real(0.7, 1.3));
         return Repeat(Curve(3.0, Chance.Real(0.5, 1.2), 7.0, 2.0, 2.0), 2.0, 1.0,
                       [&] { return Settle(Loose, 0.1) * Chance.Real(0.2, 1.0); });
     },
     1.6},
    {"sfx_machine_metalcreak_", "01", [] { return Groan(Mast, 110.0, 0.7); }, 0.65},
    {"sfx_machine_metalcreak_", "02_1 02_2 02_3", [] { return Groan(Mast, Chance.Real(35.0, 80.0), Chance.Real(0.9, 1.3)); }, 1.6},
    {"sfx_machine_metalcreak_", "03_1 03_2 03_3", [] { return Groan(Rust, Chance.Real(25.0, 50.0), Chance.Real(0.5, 0.8)); }, 2.2},
    {"sfx_machine_metalsqueak_", "01_1 01_2 01_3 01_4", [] { return Squeak(Chance.Real(850.0, 1200.0), Chance.Real(0.3, 0.45)); }, 2.2},
    {"sfx_machine_metalsqueak_", "02_2 02_3", [] { return Squeak(Chance.Real(1500.0, 1900.0), Chance.Real(0.15, 0.25)); }, 2.2},
    {"sfx_misc_squeakyhandle_", "01 02 03", [] { return Squeak(Chance.Real(750.0, 1300.0), Chance.Real(0.18, 0.3)); }, 2.2},
    {"sfx_misc_squeakyhandle_", "04", [] { return Squeak(Chance.Real(750.0, 1300.0), Chance.Real(0.18, 0.3)); }},
    {"sfx_machine_motor_01_", "1",
     [] { return Shape(Motor(Curve(8.0, 0.25, 10.0, 0.6, 34.0, 1.0, 28.8), 1.6), Curve(0.5, 0.25, 0.6, 0.5, 1.0, 1.0, 0.9, 1.6, 0.0)); },
     2.2},
    {"sfx_machine_motor_01_", "2", [] { return RunOut(Curve(28.8, 0.5, 20.0, 0.9, 11.0), 0.9); }, 2.2},
    {"sfx_machine_motor_01_", "3", [] { return Endless(Motor(36.0, 5.0), 5.0); }, 1.6},
    {"sfx_machine_motor_", "03", [] { return Gears(Bolt, 5, 30, 5.0) * 0.5 + Endless(Motor(38.4, 5.0), 5.0) * 0.7; }, 1.6},
    {"sfx_machine_sawblade_", "01",
     [] {
         const Sound Turning = Saw(7.0, 0.5, 7.0);
         // The steady blade stays under its flickering copy, so the flicker can't take the sound
         // away altogether. Loop uses up one of the 7 seconds; the 6 that remain are 42 turns.
         return Loop(Below(Turning + Flicker(Turning, 5.0), 5000.0), 1.0);
     },
     1.6},
    {"sfx_machine_sawblade_", "02", [] { return Loop(Below(Flicker(Saw(6.25, 1.0, 9.0), 2.0), 7000.0), 1.0); }, 1.6},
    {"sfx_machine_sluiceopen_", "01",
     [] {
         const Sound Water = Air(650.0, 3.0, 5.2) + Bubbles(260.0, 250.0, 1800.0, 5.2);
         // The gate moves first: the water is at 0.04 after 0.7 seconds and at 0.5 after 1.9, and
         // it runs on until 5.2 when the creaking has stopped at 4.6.
         return Creak(Timber, 18.0, 4.6) + Groan(Mast, 60.0, 4.6) * 0.3 + Shape(Water, Curve(0.0, 0.7, 0.04, 1.9, 0.5, 4.0, 0.4, 5.2, 0.0));
     },
     1.6},
    {"sfx_machine_steam_", "01", [] { return Loop(Air(3000.0, 1.5, 11.0) + Flicker(Air(1200.0, 1.5, 11.0), 6.0) * 0.5, 1.5); }, 1.3},
    {"sfx_machine_steam_02_", "1 4", [] { return Swell(Air(Chance.Real(4000.0, 5000.0), 3.0, Chance.Real(0.9, 1.1)), 0.4); }, 2.2},
    {"sfx_machine_steam_02_", "2", [] { return Swell(Air(2700.0, 3.0, 1.4), 0.4); }, 2.2},
    {"sfx_machine_steam_02_", "3", [] { return Swell(Air(2900.0, 3.0, 1.1), 0.02); }, 2.2},
    {"sfx_machine_steamdonkey_", "01",
     [] {
         const auto Piston = [](double Strength) {
             const Sound Chuff = Swell(Below(Air(350.0, 2.5, 0.4), 1500.0), 0.07);
             return (Chuff + Hit(Exhaust) * 0.15) * Strength + Later(0.11, Click(Bolt) * Chance.Real(0.03, 0.07));
         };
         const auto Turn = [&] { return Piston(1.0) + Later(0.25, Piston(0.7)) + Later(0.5, Piston(0.85)) + Later(0.75, Piston(0.6)); };
         return Endless(Repeat(1.0, 6.0, 0.03, Turn), 6.0) + Loop(Air(500.0, 3.0, 7.0), 1.0) * 0.1;
     },
     2.2},
    {"sfx_machine_struggle_01_", "1 2 3 4 5 6 7 8",
     [] {
         // Drawn once and used twice, as the last click has to fall when the groan ends. Two draws
         // could leave a silence before it.
         const double Seconds = Chance.Real(0.3, 0.5);
         const Sound Turn = Groan(Timber, Chance.Real(30.0, 50.0), Seconds);
         return Click(Bolt, 1.5) * 0.6 + Later(0.04, Turn * 0.7) + Later(Seconds, Click(Bolt, 1.5) * 0.3);
     },
     1.6},
    {"sfx_machine_valve_01_", "1 2",
     [] {
         return Hit(Bolt) * 0.3 + Scrape(Iron, 0.28) + Creak(Spindle, Curve(Chance.Real(400.0, 500.0), 0.28, 300.0), 0.28) * 0.3 +
                Later(0.27, Hit(Bolt) * 0.5);
     },
     2.2},
    {"sfx_machine_chainsnap_", "01",
     [] {
         // The links fly apart, and the bar that they held comes down.
         return Hit(Bolt) + Hit(Girder) * 0.8 + Hit(Case) + Swell(Below(Murmur(0.35), 3000.0), 0.002) * 0.7 +
                Later(0.06, Rattle(Iron, Curve(90.0, 0.4, 30.0, 0.9, 0.0), 0.9) * 0.7) + Later(1.15, Settle(Girder, 0.2) * 0.4);
     },
     2.2},

    // The truck's motor, clocks, the camera
    {"sfx_car_keyignition_", "01 02", [] { return Hit(Cog) * 0.5 + Later(Chance.Real(0.06, 0.09), Click(Cog, 0.5)); }, 1.6},
    {"sfx_car_enginestart_", "01",
     [] {
         // It soon gives way to the motor that goes on.
         return Shape(Starter(0.75), Curve(0.6, 0.65, 0.6, 0.75, 0.0)) +
                Later(0.6, Shape(Motor(Curve(18.0, 0.12, 50.0, 0.3, 60.0, 0.8, 40.0), 1.3), Curve(0.5, 0.12, 1.0, 0.5, 0.9, 1.3, 0.0)));
     }},
    {"sfx_car_enginefail_", "01", [] { return Shape(Starter(2.45), Curve(1.0, 2.4, 0.8, 2.45, 0.0)); }},
    {"sfx_car_engineidle_", "01", [] { return Endless(Motor(40.0, 6.0), 6.0); }},
    {"sfx_car_engineoff_", "01", [] { return RunOut(Curve(40.0, 0.7, 25.0, 1.0, 14.0), 1.0); }},
    {"sfx_clock_tick_", "01", [] { return Click(Cog); }, 2.2},
    {"sfx_misc_cuckoo_", "01",
     [] {
         // Seconds has to be above 0.1, or the pitch's times 0.05 and Seconds - 0.05 change
         // places; at 0.14 they are 0.05 and 0.09.
         const auto Pipe = [](double Hertz, double Seconds) {
             return Shape(Tone(Curve(Hertz * 0.96, 0.05, Hertz, Seconds - 0.05, Hertz, Seconds, Hertz * 0.97), Seconds, 0.1) +
                              Air(Hertz * 2.0, 1.5, Seconds) * 0.07,
                          Curve(0.0, 0.035, 1.0, Seconds * 0.7, 0.8, Seconds, 0.0));
         };
         return Hit(Crate) * 0.5 + InRoom(Later(0.07, Pipe(575.0, 0.14)) + Later(0.4, Pipe(465.0, 0.26)), 0.3, 0.2);
     },
     1.6},
    {"sfx_camera_shutter_", "03",
     [] { return Click(Button, 0.6) * 0.7 + Later(0.02, Hit(Cog) * 0.4) + Later(0.085, Snap(Cog, 0.02) * 0.5 + Click(Button, 0.7)); }},
};
