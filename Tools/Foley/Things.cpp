/*
 * Makes the noises of things that are handled: put down, taken, opened, written with or poured.
 * The helpers build motions that come up again and again, and the table layers them with bodies
 * and noises from the included headers. What happens at once is added, and what follows is put
 * into Later. Some helpers rest on others: Fill on Pour, Page on Slap, Take on Grip. Take, Slap,
 * Folds, Pour and Gulps draw from the shared Chance at each call, so the same numbers give another
 * sound next time, and one that is needed twice must be kept in a variable.
 */
#include "Tools/Foley/Noises.h"
#include "Tools/Foley/Recipes.h"

namespace
{
// A hand closes around something, which is hardly heard.
Sound Grip()
{
    return Thud(150.0, 0.08) * 0.1 + Cloth(0.16) * 0.06;
}

// It's grasped, comes off what it lies on, and touches that once more. A hand doesn't let it ring for long.
Sound Take(Body Thing)
{
    // Thing is a copy, so the shorter ringing stays in here and the body itself is unchanged for
    // other recipes.
    Thing.Ringing *= 0.8;
    // Kept in a variable because the last touch is counted from it. That one comes 0.05 to 0.18
    // seconds later, so between 0.08 and 0.26, and can't overtake the second.
    const double Off = Chance.Real(0.03, 0.08);
    // The three touches are put together before Ring gets them, so that they strike one body.
    // Ringing each alone would sound like three things. Grip is added outside, as the hand doesn't
    // ring with it.
    return Ring(Thing, Touch(Thing) * 0.4 + Later(Off, Touch(Thing)) +
                           Later(Off + Chance.Real(0.05, 0.18), Touch(Thing) * Chance.Real(0.3, 0.6))) +
           Grip();
}

// A sheet springs into another shape.
Sound Slap(double Hertz)
{
    // 0.8 and 1.25 are the same step down and up, about a third of an octave. A Slap of 1000 lies
    // anywhere from 800 to 1250.
    return Swell(Air(Hertz * Chance.Real(0.8, 1.25), 1.3, Chance.Real(0.06, 0.11)), 0.003);
}

// A page is lifted, slides over the others, and lies down.
Sound Page(double Seconds, double Hertz)
{
    // Two flickers, a fast one inside a slow one, roughen the hiss so that it sounds like paper
    // rubbing and not like air.
    const Sound Sheet = Flicker(Flicker(Air(Hertz * 2.0, 2.5, Seconds), 250.0), 25.0);
    const Sound Edge = Above(Crackle(Curve(250.0, Seconds, 50.0), Seconds), Hertz);
    // The hand lifts the page until a quarter of the time, nearly rests at 0.32, slides, and is
    // loudest at 0.72. The Slap below starts at that same share, so both must be moved together:
    // in a Page of 0.4 seconds that is at 0.288.
    const Curve Hand(0.5, Seconds * 0.25, 0.7, Seconds * 0.32, 0.2, Seconds * 0.5, 0.5, Seconds * 0.7, 0.4, Seconds * 0.72, 1.0, Seconds,
                     0.0);
    // Even comes last, so that a recipe can weigh a Page against other layers whatever its length
    // and pitch.
    return Even(Below(Shape(Sheet, Hand) + Edge * 0.3 + Later(Seconds * 0.72, Slap(Hertz)) * 0.5, 9000.0));
}

// Cloth is drawn once, and again as it comes along.
Sound Folds(double Seconds, double Hertz)
{
    // The second draw starts before the first has ended, or just as it does, so there is no gap.
    // It may run over by a tenth: for 0.5 seconds it starts at 0.2 to 0.25 and ends at 0.5 to
    // 0.55.
    return Cloth(Seconds * 0.5, Hertz) + Later(Seconds * Chance.Real(0.4, 0.5), Cloth(Seconds * 0.6, Hertz * 0.8) * Chance.Real(0.5, 0.9));
}

// Water falls into water, now more, now less: large bubbles, small ones and drops.
Sound Pour(double Seconds, double Hertz)
{
    // Runs once for each gush, so that length, bubbles and loudness are drawn anew. It holds Hertz
    // by reference and so mustn't outlive this call.
    const auto Gush = [&] {
        const double Length = Chance.Real(0.15, 0.4);
        // Both kinds of bubbles follow Hertz: at 280 the large ones lie between 280 and 840, the
        // small ones between 700 and 5040. The drops stay around 4000 whatever the vessel.
        const Sound Made = Bubbles(110.0, Hertz, Hertz * 3.0, Length) * 0.7 + Bubbles(1400.0, Hertz * 2.5, Hertz * 18.0, Length) +
                           Around(Rustle(2500.0, Length, 3.0), 4000.0, 2.5) * 0.4;
        return Swell(Made, Length * 0.2) * Chance.Real(0.3, 1.0);
    };
    // The gushes crowd in the first 0.03 seconds, so that the water is there at once, and then
    // come about 18 a second. As each lasts 0.15 to 0.4 seconds, some three to seven are heard
    // together, which hides where one ends.
    return Even(Repeat(Curve(100.0, 0.03, 18.0), Seconds, 0.8, Gush));
}

// Air goes into a can or a bottle, gulp by gulp, as the water leaves.
Sound Gulps(double Seconds, double Hertz)
{
    const auto Gulp = [&] {
        const double Length = Chance.Real(0.06, 0.15);
        // Drawn first and kept, because the pitch at the end is a multiple of it. So a gulp always
        // rises, by 1.4 to 2.4 times, wherever it starts.
        const double Start = Hertz * Chance.Real(0.8, 1.25);
        return Shape(Tone(Curve(Start, Length, Start * Chance.Real(1.4, 2.4)), Length), Curve(0.0, Length * 0.2, 1.0, Length, 0.0)) *
               Chance.Real(0.2, 1.0);
    };
    // Nine a second are about 0.11 seconds apart, while a gulp lasts 0.06 to 0.15. Some run into
    // the next and others leave a gap.
    return Even(Repeat(9.0, Seconds, 0.6, Gulp));
}

// A vessel sounds higher and higher while it fills.
Sound Fill(double Seconds, double Hertz, double Lowest, double Highest)
{
    // Poured once and used twice: the band that climbs has to come out of the same water that is
    // heard plainly beneath it. A second Pour would be other water.
    const Sound Water = Pour(Seconds, Hertz);
    // The band goes evenly from Lowest to Highest over the whole time. From 420 to 800 in 2.5
    // seconds it is at 610 after 1.25. Seconds should therefore be the time until the vessel is
    // full.
    return Even(Water * 0.4 + Around(Water, Curve(Lowest, Seconds, Highest), 0.6));
}
}

// Nothing is made while this table is built. Each Make runs only when it is called, so it can use
// Chance and the bodies without minding which file is set up first. The factors inside a recipe
// only weigh its layers against each other, as all files end up equally loud; to make a whole file
// louder, change the number after Make. Several endings, as in "01 03", share one recipe. None of
// these is wide.
const Recipes Things = {
    // Put down
    {"sfx_item_placemedium_", "01", [] { return Settle(Bigger(Plank, 1.3), 0.12) + Grip(); }},
    {"sfx_item_placewood_", "01", [] { return Settle(Log, 0.2) + Later(0.04, Rattle(Bigger(Log, 1.3), Curve(30.0, 0.2, 10.0), 0.22)); },
     2.2},
    {"sfx_item_placemetal_", "01", [] { return Settle(Steel, 0.12) + Hit(Crate) * 0.3; }},
    {"sfx_item_placemetal_", "02",
     [] {
         // As heavy as a man can carry
         const Body Wheel = Bigger(Iron, 3.0);
         // The scrape lasts 0.25 seconds and the wheel lands at 0.23, so it is still sliding when
         // it comes down. Settle, Hit and Thud share one Later because floor and wheel have to
         // sound at the same moment.
         return Scrape(Wheel, 0.25) * 0.3 + Later(0.23, Settle(Wheel, 0.2) + Hit(Timber, 3.0) * 0.6 + Thud() * 0.5);
     },
     1.6},
    {"sfx_item_placemetal_", "03", [] { return Settle(Bigger(Iron, 1.5), 0.2) + Rattle(Chain, Curve(60.0, 0.4, 10.0), 0.4) * 0.4; }},
    {"sfx_item_placemetal_", "04", [] { return Settle(Bigger(Kettle, 1.3), 0.2) + Thud() * 0.4; }},
    {"sfx_item_placeequipment_", "01", [] { return Settle(Timber, 0.15) + Settle(Kettle, 0.2) * 0.5 + Grip(); }, 0.5},
    {"sfx_item_placeladder_", "01",
     [] { return Settle(Bigger(Log, 1.4), 0.35) + Rattle(Log, Curve(20.0, 0.3, 5.0), 0.35) * 0.4 + Scrape(Plank, 0.2) * 0.2; }},
    {"sfx_item_ladder_", "02",
     [] { return Hit(Log) * 0.5 + Scrape(Timber, 0.35) * 0.2 + Later(0.33, Settle(Bigger(Log, 1.4), 0.3) + Thud() * 0.4); }},

    // Tools and parts of machines, taken
    {"sfx_item_takeequipment_", "01", [] { return Take(Plank) * 0.6 + Later(0.04, Take(Steel)) * 0.5; }},
    {"sfx_item_takeequipment_", "02", [] { return Scrape(Iron, 0.1) * 0.3 + Take(Bigger(Iron, 1.3)); }},
    {"sfx_item_takeequipment_", "03",
     [] { return Folds(0.4, 2000.0) * 0.15 + Take(Steel) * 0.7 + Later(0.1, Take(Bigger(Steel, 1.1))) * 0.5; }},
    {"sfx_item_takeequipment_", "04", [] { return Hit(Plank) * 0.3 + Take(Steel); }},
    {"sfx_item_takeequipment_", "05", [] { return Hit(Crate) * 0.6 + Take(Bigger(Steel, 1.5)) * 0.7; }},
    {"sfx_item_takeequipment_", "06", [] { return Take(Bigger(Iron, 1.8)); }},
    {"sfx_item_takeequipment_", "07", [] { return Take(Bigger(Iron, 1.6)) + Rattle(Iron, Curve(30.0, 0.3, 12.0), 0.3) * 0.3; }},
    {"sfx_item_takeequipment_", "08",
     [] { return Hit(Timber) * 0.4 + Take(Bigger(Kettle, 1.4)) + Rattle(Chain, Curve(25.0, 0.2, 6.0), 0.25) * 0.2; }, 0.65},
    {"sfx_item_takeequipment_", "09", [] { return Scrape(Steel, 0.14) * 0.3 + Take(Iron); }},
    {"sfx_item_takeequipment_", "10", [] { return Scrape(Steel, 0.06) * 0.3 + Later(0.04, Settle(Steel, 0.06)); }, 1.6},
    {"sfx_item_taketool_", "01", [] { return Take(Bigger(Steel, 1.3)); }},
    {"sfx_item_taketool_", "02", [] { return Take(Sheet) * 0.5 + Scrape(Steel, 0.12) * 0.4; }},

    // Metal, taken
    {"sfx_item_metal_", "01", [] { return Take(Steel); }},
    {"sfx_item_metal_", "02", [] { return Scrape(Bars, 0.14) * 0.2 + Take(Bars); }},
    {"sfx_item_metal_", "03", [] { return Take(Bigger(Kettle, 1.6)); }},
    {"sfx_item_metal_", "04", [] { return Take(Kettle) * 0.5 + Take(Steel) * 0.7; }, 2.2},
    {"sfx_item_metal_", "06", [] { return Take(Bigger(Kettle, 1.3)) + Later(0.2, Hit(Kettle) * 0.3); }},
    {"sfx_item_metal_", "07", [] { return Take(Bigger(Iron, 1.5)) + Later(0.15, Settle(Iron, 0.2) * 0.4); }, 2.2},
    {"sfx_item_takemetal_", "01", [] { return Scrape(Kettle, 0.15) * 0.3 + Take(Bigger(Kettle, 1.6)); }},
    {"sfx_item_takemetal_", "02", [] { return Scrape(Iron, 0.2) * 0.2 + Take(Bigger(Iron, 1.5)); }},
    {"sfx_item_takemetal_", "03", [] { return Take(Iron); }},

    // Chains, keys and other small things, taken
    {"sfx_item_chain_", "01 03",
     [] { return Rattle(Chain, Curve(90.0, 0.3, 70.0, 0.65, 0.0), 0.7) + Rattle(Bigger(Chain, 1.2), 30.0, 0.6); }, 1.6},
    {"sfx_item_chain_", "02_2", [] { return Rattle(Bigger(Chain, 1.6), Curve(90.0, 0.5, 18.0), 0.55); }},
    {"sfx_item_takekeys_", "02 05 06", [] { return Take(Key); }},
    {"sfx_item_takekeys_", "04", [] { return Take(Key); }, 0.65},
    {"sfx_item_takekeys_", "03", [] { return Take(Key) + Rattle(Bigger(Key, 0.8), Curve(50.0, 0.3, 18.0), 0.35) * 0.7; }, 0.65},
    {"sfx_item_insert_", "01", [] { return Rattle(Key, 80.0, 0.12) * 0.4 + Scrape(Clasp, 0.12) * 0.2 + Later(0.13, Hit(Clasp)); }},
    {"sfx_item_keycard_", "01", [] { return Scrape(Button, 0.1) * 0.4 + Later(0.09, Hit(Button) + Hit(Peg) * 0.5); }, 1.6},
    {"sfx_item_takesmall_", "02", [] { return Settle(Crate, 0.17) + Hit(Panel) * 0.4 + Cloth(0.2) * 0.4; }},
    {"sfx_item_takesmall_", "04", [] { return Hit(Plank) * 0.4 + Take(Bigger(Key, 1.3)) * 0.7; }},
    {"sfx_item_takesmall_", "07", [] { return Settle(Crate, 0.25) + Hit(Plank) * 0.4 + Grip(); }},
    {"sfx_item_takecard_", "03", [] { return Brush(2000.0, 7000.0, 0.14) * 0.5 + Later(0.07, Settle(Bigger(Card, 0.15), 0.06)); }},
    {"sfx_item_bullets_", "01",
     [] {
         // The same curve twice, but for bodies of two sizes, so that it is a handful and not one
         // piece that jumps about.
         return Take(Card) * 0.5 + Rattle(Key, Curve(60.0, 0.25, 15.0), 0.3) * 0.4 +
                Rattle(Bigger(Key, 1.2), Curve(60.0, 0.25, 15.0), 0.3) * 0.4;
     }},

    // Glass, wood, coal and earth, taken
    {"sfx_item_takeglass_", "02", [] { return Take(Glass) + Hit(Plank) * 0.4; }, 0.65},
    {"sfx_item_bottle_", "01", [] { return Take(Glass) * 0.4 + Later(0.05, Gulps(0.5, 420.0) + Fill(0.6, 420.0, 500.0, 900.0) * 0.5); },
     1.6},
    {"sfx_item_takewood_", "01",
     [] { return Take(Log) + Later(0.03, Rattle(Bigger(Log, 1.3), Curve(30.0, 0.2, 12.0), 0.25)) * 0.7 + Cloth(0.3, 2000.0) * 0.1; }},
    {"sfx_item_takeladder_", "01",
     [] { return Take(Bigger(Log, 1.3)) + Rattle(Bigger(Log, 0.9), Curve(14.0, 0.4, 7.0), 0.45) * 0.5 + Scrape(Plank, 0.3) * 0.2; }},
    {"sfx_item_takemisc_", "01", [] { return Scrape(Timber, 0.25) * 0.4 + Rattle(Stone, Curve(80.0, 0.35, 20.0), 0.4) + Grip(); }},
    {"sfx_item_takemisc_", "02",
     [] {
         // Logs of two sizes with the same fall from 20 knocks to 8, the smaller ones softer, so
         // that they don't merge into a single log.
         return Rattle(Log, Curve(20.0, 0.4, 8.0), 0.45) + Rattle(Bigger(Log, 0.9), Curve(20.0, 0.4, 8.0), 0.45) * 0.7 +
                Folds(0.5, 2000.0) * 0.3;
     }},
    {"sfx_item_takemisc_", "03", [] { return Settle(Timber, 0.2) + Hit(Plank) * 0.4 + Grip(); }},
    {"sfx_item_debris_", "01",
     [] {
         // What has come apart tumbles down a moment later.
         return Later(0.1, Rattle(Log, Curve(25.0, 0.4, 8.0, 0.75, 0.0), 0.8) + Rattle(Timber, Curve(16.0, 0.5, 3.0), 0.6) * 0.6 +
                               Rattle(Stone, Curve(60.0, 0.75, 0.0), 0.8) * 0.3);
     },
     0.65},
    {"sfx_item_debris_", "02", [] { return Rattle(Stone, Curve(140.0, 0.45, 0.0), 0.5); }, 1.6},
    {"sfx_item_pickupdirt_", "01",
     [] { return Crunch(Curve(900.0, 0.1, 700.0, 0.3, 400.0, 0.5, 0.0), 700.0, 4000.0, 0.5) + Thud() * 0.1; }},
    {"sfx_item_pickupdirt_", "02", [] { return Crunch(Curve(500.0, 0.15, 900.0, 0.4, 0.0), 600.0, 3500.0, 0.45) + Thud() * 0.1; }, 1.6},
    {"sfx_item_grass_", "01 02 03",
     [] {
         // The moment at which most blades tear is drawn for each file, so the three endings
         // differ in their course too. It must stay below 0.4, the next moment in the curve.
         const Sound Blades = Rustle(Curve(300.0, Chance.Real(0.08, 0.2), 900.0, 0.4, 0.0), 0.45, 2.0);
         // Only what lies between 2500 and 7500 is kept of the blades. The cloth is added after
         // that and keeps its lower part.
         return Below(Above(Blades, 2500.0), 7500.0) + Cloth(0.4, 3000.0) * 0.2;
     },
     0.65},

    // Cloth, bags and ropes
    {"sfx_item_takecloth_", "01", [] { return Folds(0.5, 3000.0); }},
    {"sfx_item_takecloth_", "03", [] { return Folds(0.35, 3500.0); }},
    {"sfx_item_takecloth_", "04", [] { return Cloth(0.4, 2000.0); }, 1.6},
    {"sfx_item_takecloth_", "06", [] { return Folds(0.85, 1500.0); }},
    {"sfx_item_takecloth_", "07", [] { return Folds(0.5, 1500.0) + Thud() * 0.3; }},
    {"sfx_item_takebag_", "01", [] { return Folds(0.55, 1800.0) + Thud() * 0.3 + Later(0.25, Thud() * 0.2); }},
    {"sfx_item_takebag_", "03", [] { return Folds(0.6, 1300.0) + Later(0.1, Thud() * 0.3); }, 1.6},
    {"sfx_item_bag_", "02", [] { return Folds(0.5, 2600.0); }, 0.65},
    {"sfx_item_takewrapper_", "05", [] { return Below(Above(Crackle(Curve(400.0, 0.1, 700.0, 0.4, 0.0), 0.45), 900.0), 6500.0); }},
    {"sfx_item_rope_01_", "1 2 4 5", [] { return Creak(Timber, Curve(40.0, 0.2, 70.0, 0.5, 30.0), 0.5) * 0.1 + Folds(0.5, 2600.0); }},
    {"sfx_item_swing_01_", "1 2", [] { return Swish(250.0, Chance.Real(420.0, 560.0), 0.28); }, 2.2},
    {"sfx_misc_clothmovement_", "01", [] { return Folds(0.6, 2000.0) + Later(0.5, Cloth(0.4, 1800.0) * 0.7); }, 1.6},
    {"sfx_action_zipper_", "01",
     [] {
         // So many teeth pass in a second that they buzz, and each is a little unlike the others.
         const auto Tooth = [] { return Swell(Air(5000.0, 3.0, 0.0012), 0.0001); };
         // Same is made once, when this is set up, and is part of every tooth; the other part is
         // new each time. What they share lets the row be heard as a pitch, and what differs keeps
         // it from being a pure tone. Same isn't used up, as operator* works on a copy.
         const auto Next = [&, Same = Tooth()] { return Same * Chance.Real(0.3, 0.7) + Tooth() * 0.6; };
         // The teeth go from 150 a second to 520 and back to 380, and the pitch of the buzz with
         // them. Above thins out that low part and leaves the bright clicks. It changes the
         // loudness, so Even has to come after it.
         const Sound Teeth = Even(Above(Repeat(Curve(150.0, 0.2, 320.0, 0.4, 520.0, 0.6, 380.0), 0.6, 0.15, Next), 1200.0));
         // The slider hits its end at 0.59, just before the teeth stop at 0.6, so that no silence
         // comes between them.
         return Shape(Teeth, Curve(0.3, 0.35, 1.0, 0.6, 0.7)) + Later(0.59, Hit(Cog) * 0.5) + Cloth(0.6, 2000.0) * 0.1;
     },
     0.65},

    // Books and paper
    {"sfx_item_takebook_", "02", [] { return Hit(Card) + Page(0.3, 1500.0) * 0.4; }},
    {"sfx_item_takebook_", "03", [] { return Hit(Card) * 0.6 + Page(0.35, 1400.0); }, 2.2},
    {"sfx_item_takebook_", "05", [] { return Brush(700.0, 2000.0, 0.26) + Later(0.18, Hit(Card, 2.0) * 0.7); }, 2.2},
    {"sfx_misc_openbook_", "01",
     [] { return Hit(Card) * 0.3 + Page(0.4, 1700.0) * 0.6 + Later(0.34, Hit(Card, 2.0) * 0.6 + Thud(90.0, 0.08) * 0.4); }},
    {"sfx_misc_openbook_", "02",
     [] { return Hit(Card) * 0.3 + Creak(Card, Curve(90.0, 0.2, 160.0), 0.2) * 0.3 + Later(0.2, Hit(Card, 2.0) + Thud() * 0.4); }},
    {"sfx_misc_closebook_", "01", [] { return Brush(900.0, 2700.0, 0.15) * 0.3 + Later(0.1, Hit(Card, 2.0) + Thud(100.0, 0.1) * 0.6); }},
    {"sfx_paper_turn_", "01", [] { return Page(0.32, 1700.0); }},
    {"sfx_paper_turn_", "04", [] { return Page(0.42, 2100.0); }},
    {"sfx_paper_turn_", "05", [] { return Page(0.4, 1500.0); }},
    {"sfx_paper_pickup_", "01 02 03",
     [] {
         // The second slap is lower and comes 0.08 to 0.15 seconds after the first, as the sheet
         // bends back. Below goes around the whole sum, so that all layers are dulled alike and
         // sound like one sheet.
         return Below(Slap(1900.0) * 0.5 + Crackle(Curve(250.0, 0.1, 120.0, 0.28, 0.0), 0.3) + Brush(1600.0, 4700.0, 0.3) * 0.2 +
                          Later(Chance.Real(0.08, 0.15), Slap(1400.0)),
                      6000.0);
     }},
    {"sfx_paper_crumple_", "01 02 03",
     [] { return Below(Above(Crackle(Curve(300.0, 0.15, 1500.0, 0.3, 300.0, 0.45, 1200.0, 0.7, 0.0), 0.75), 1000.0), 9000.0); }},
    {"sfx_puzzle_paper_", "01", [] { return Brush(1800.0, 5400.0, 0.2) * 0.4 + Later(0.16, Hit(Card)); }},
    {"sfx_puzzle_paper_", "02",
     [] { return Brush(1600.0, 4700.0, 0.22) * 0.3 + Later(0.18, Settle(Card, 0.2)) + Later(0.22, Brush(1800.0, 5400.0, 0.2) * 0.12); }},
    {"sfx_misc_chalk_", "01",
     [] {
         // Fast and slow flicker together make the chalk stutter over the board; plain air would
         // only hiss.
         const Sound Dust = Flicker(Flicker(Air(4500.0, 2.0, 0.3), 300.0), 70.0);
         // The curve reaches zero at 0.3, just where the dust ends, so the stroke doesn't break
         // off with a click. The stone is hit at the very start, when the chalk meets the board.
         return Hit(Stone) * 0.6 + Shape(Dust, Curve(0.4, 0.1, 0.6, 0.27, 0.5, 0.3, 0.0));
     }},

    // Water and fuel
    {"sfx_liquid_pour_", "01",
     [] { return Shape(Gulps(2.4, 300.0) * 0.6 + Pour(2.4, 280.0) * 0.7, Curve(0.3, 0.3, 1.0, 1.6, 0.8, 2.5, 0.0)); }},
    {"sfx_liquid_pour_", "02",
     [] { return Shape(Fill(2.5, 380.0, 420.0, 800.0), Curve(0.2, 0.15, 1.0, 1.25, 0.9, 1.55, 0.35, 2.5, 0.0)); }},
    {"sfx_liquid_pour_", "05", [] { return Shape(Pour(1.4, 450.0), Curve(0.5, 0.1, 1.0, 0.8, 0.7, 1.4, 0.0)); }},
    {"sfx_liquid_pour_", "06", [] { return Shape(Fill(5.5, 480.0, 380.0, 900.0), Curve(0.0, 0.4, 1.0, 4.6, 0.9, 5.5, 0.0)); }},
    {"sfx_liquid_fill_", "01", [] { return Shape(Fill(2.8, 320.0, 260.0, 620.0), Curve(0.3, 0.15, 1.0, 2.3, 0.9, 2.8, 0.0)); }, 2.2},
    {"sfx_liquid_fill_", "03", [] { return Shape(Fill(2.6, 260.0, 280.0, 560.0), Curve(0.3, 0.2, 1.0, 2.0, 0.9, 2.7, 0.0)); }, 1.6},
    {"sfx_liquid_splash_", "01", [] { return Slap(700.0) * 0.4 + Shape(Pour(1.2, 260.0), Curve(1.0, 0.25, 0.8, 0.6, 0.4, 1.2, 0.0)); }},
    {"sfx_liquid_splash_", "02", [] { return Slap(1100.0) * 0.4 + Shape(Pour(0.6, 350.0), Curve(1.0, 0.18, 0.4, 0.3, 0.6, 0.6, 0.0)); },
     1.6},
    // Also heard once through, and so it is softer at its ends
    {"sfx_misc_pouringwater_", "01", [] { return Endless(Shape(Pour(4.6, 420.0), Curve(0.4, 0.5, 1.0, 4.1, 1.0, 4.6, 0.4)), 4.7); }, 2.2},
};
