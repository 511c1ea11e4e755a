/*
 * Writes out five guitar pieces as text and lists them with the way each is finished. In the text
 * a bar can open with a shape of six marks, a fret or an x for each string. Its steps follow:
 * strings to pluck, some with a fret of their own, and dashes where nothing new is plucked. Guitar
 * turns the text into sound, Recorded works on that, and two pieces get a room as well. SignalSong
 * does all this itself because its two guitars are treated differently; the other four leave it to
 * the table at the end.
 */
#include "Tools/Foley/Guitar.h"
#include "Tools/Foley/Noises.h"
#include "Tools/Foley/Recipes.h"

// In three, like a slow dance
static Sound HomeScreenSong()
{
    // A bar has six steps, so a dash left out or added shifts all that follows. Two bars are held
    // to ten on purpose, each at the end of its row: x32010 with AB1 and 020100 with EB0.
    return Guitar(150.0, 3, R"(
        x02210 A - D - G -         x02200 A - D - B -
        x02210 Ae0 - D G B1 -      x2003x AB3 - D G - -     x3321x AB1 - D - G2 -      022000 EB0 - D G - -
        xx0211 DG2 - - - B1 -      032010 Ee1/3 - D G e0 -  3x000x EB3 - D B1 B0 -     x02210 AG2 - D - B -
        x32010 Ae0 D G B3 B1 G     x2003x AB3 D G D e0 -    x0221x AB1 D - B0 G2 D     3x000x EB0 D G D - -
        xx0211 DG2 - D - B0/1 D    x32010 Ae0 D G B e3 -    3x0001 Ee1 D G D B3 G      x32010 AB1 - D G B - e - - -
        x32010 Ae0 G e1 G e3 G     x0x555 Ae3/5 G B G B G   x20033 Ae3 D G e1 B3 G     x32010 Ae0 D G B - -
        x02210 AB1 D G B3 e0 G     xx0231 De1 G B G - -     1x321x Ee0 D - B3 B1 D     020100 EB0 - D - G - B - - -
        x02210 Ae0 - - - B1 -      x2003x AB3 - - G - -     x3321x AB1 - D - G0/2 -    022000 EB0 - D G - -
        xx0211 DG2 - - - B1 -      032010 Ee3 D G B e0 -    3x000x EB3 D - B1 B0 D     1x321x EG2 - D - B -
        xx0211 DG2 - - - B1 -      0221xx EB1 - - - B0 G    x02200 AG2 - D - - -       ADGBe - - - - -)");
}

// Two strings walk together, as somebody remembers a summer.
static Sound SummerSong()
{
    // Bars have eight steps here. The walking pairs on the G and e strings mostly lie a sixth
    // apart: G2e2, G4e3, G6e5 and G0e0. To keep that sound, both frets of a pair have to change
    // together.
    return Guitar(144.0, 0, R"(
        x00232 D - A G2e2 - D G4e3 -      G2e2 - D - A - D -     3x0000 E - D G0e0 - D B3 -     x02030 A - D G0e0 - - - -
        x00232 D - A G2e2 - D G2/4e2/3 -  G6e5 - D - A - D -     3x0000 E - D G4e3 - D G0e0 -   x00232 D - A G2B3 - - A -
        x24432 A - D G - D e2 -           x04430 A - D G e0 - B3 -  3x0002 E - D G B0 - D B3    2x0232 E - D - G2 - - -
        022030 E - D G - D B0 -           022000 E - D B3 - e0 - e2  x02030 A - D G e2/3 - - e0  x02220 A - D G B2 - - -
        x00232 D - A G2e2 - D G4e3 -      G2e2 - D - A - D -     3x0002 E - D G4e2 - - D -      3x0330 E - D G3e0 - - - -
        2x0232 E - D G2B3 - D e2 -        x21202 A - D G2e2 - D - -  022030 E - D G0e3 - D e2 -  x02030 A - D G0e0 - - - -
        x00232 D - A G2B3 - - A -         3x0330 E - D G3B3 - - - -  x00230 D - A G2B3 - - e0 -  DGBe - - - - - - -)");
}

// One tune in the middle, between an E that stays below and one that stays above
static Sound LetterSong()
{
    // Eight steps to a bar, but for the last one, which is half as long. The tune has frets of its
    // own, even on strings the shape leaves out: 0xxx00 has an x for the G string, and EG4 still
    // plays it.
    return Guitar(132.0, 0, R"(
        0xxx00 EG4 - - G2 G0 - B e  - - - - - - E -             0xxx00 ED4 - - D5 D2 - B e   - - - - B - e -
        0xxx00 EG4 - - G2 G4/5 - - e  x0xx00 AG5 - - G4 G2 - - e  x2xx00 AG2 - - D5 D4 - B -   e - - - A - - -
        x3xx00 AD5 - - D4 D2 - B e  3xx000 EB0 - - B3 e0 - G -  xx02xx De2 - - e0 B3 - G -   D - - - - - - -
        x3x000 Ae0 - - B3 B0 - G -  x20000 AB3 - - B0 G2 - D -  x0xxx0 AB1 - - B0 G2 - e -   x2120x A - D - GB0 - - -
        0xxx00 Ee5/7 - - e5 e3 - B -  - - - - - - E -           0xx000 Ee2 - - e3 e0 - G -   B - - - - - - -
        0xxx00 EG4 - - G2 G5 - - e  x0xx00 AG5 - - G4 G2 - - e  x3xx00 AD5 - - D4 D2 - B e   - - - - - - - -
        0xxx00 EG4 - - G2 G0 - B e  0x4x00 ED4 - - - D2 - - -   022002 - - - - EADGBe - - -  - - - -)");
}

// Bells over a breath that doesn't end
static Sound MistSong()
{
    Sound Breath;
    // A voice lasts at least nine seconds and the next begins after six at most, so one has always
    // come in before the last is gone. The 98 isn't taken from the tune: if that gets longer, this
    // has to grow too.
    for (double At = 0.0; At < 98.0; At += Chance.Real(4.0, 6.0))
    {
        const double Seconds = Chance.Real(9.0, 12.0);
        // An E and the B a fifth above it. Each is up to a thousandth off its pitch, so that
        // voices which overlap drift slowly against each other instead of adding up to one stiff
        // tone.
        const Sound Voice =
            Tone(164.8 * Chance.Real(0.999, 1.001), Seconds, 0.3) + Tone(246.9 * Chance.Real(0.999, 1.001), Seconds, 0.3) * 0.6;
        const Sound Air = Around(Hiss(Seconds), 329.6, 0.2);
        // It swells for half its length and fades for the other half, so neither its start nor its
        // end is heard as a step.
        Breath.Add(Shape(Below(Voice + Air, 400.0), Curve(0.0, Seconds / 2.0, 0.03, Seconds, 0.0)), At);
    }
    // The notes with a star are all at fret 7 or 12, where a string that is only touched rings
    // like a bell.
    return Breath + Guitar(144.0, 0, R"(
        000000 E - - - B12* - G7* -   D7* - - - - - - -     A - - - G7* - B12* -   G12* - - - - - - -
        000000 D - - - D7* - G12* -   D12* - - - B - - -    E - - - D7* - B12* -   - - - - G - B -
        x32030 A - D - Ge3 - - -      B3 - - - G - D -      x20033 A - D - Be2 - - -  B3 - - - G - - -
        x02010 A - D - Ge0 - - -      B1 - - - G - D -      022000 E - D - GB0 - - -  - - - - B - e -
        x32030 A - D - Ge3 - - e2     e3 - e7 - - - B -     xx0232 D - G - Be5 - - -  e2 - - - B - G -
        x02010 A - D - Ge3 - - -      e0 - - - B - - -      x24200 A - D - Ge2 - - -  B - - - e - - -
        000000 E - - - B12* - G7* -   D7* - - - - - - -     A - - - G7* - B12* -   e12* - - - - - - -
        000000 D - - - D7* - G12* -   D12* - - - - - - -    EBe - - - - - B12* -   - - - - - - - -)");
}

// One guitar keeps walking, and another one sends the same few notes again and again, and waits.
static Sound SignalSong()
{
    const Sound Near = Guitar(150.0, 0, R"(
        x02220 A - D B - -    x02200 - - G B - -    2x2220 E - D G - -    xx0232 D - - B - -
        x02220 A - D B - -    4x2100 E - G B - -    2x2220 E - D G - -    xx0232 D - G B - -
        x02220 A - D B G -    4x2100 E - G B - -    2x0232 E - D G B -    020200 E - - B - -
        2x4222 E - D G B -    x42400 A - D G - -    xx0222 D - G B G -    x42220 A - D G - -
        x20202 A - D B G D    x21202 A - D B G D    020200 E - D B G -    020100 E - G - - -      - - - - - -
        x02220 A - D B2 - B2  4x2100 EB0 - - G - -  2x2220 E - D B2 - B0  xx0232 DG2 - - - - -
        xx0232 D - G B G -    xx0100 D - G B - -    x42400 A - D G B -    2x2220 E - D G - -
        x20202 A - D B G D    020200 E - D B - -    x02220 A - D B G -    x02200 - - G B - -
        xx0232 D - G B - -    xx0230 D - G B - -    x02220 A - D B - -    x02200 ADGBe - - - - -)");
    // This has as many bars as the near guitar, 37 of six steps, and the same two numbers in
    // front. The fifth row has five bars in both. A bar added to one must be added to the other,
    // or the answers come at the wrong moment.
    const Sound Far = Guitar(150.0, 0, R"(
        - - - - - -      - - - - - -    - - - - - -     - - - - - -
        - - - e9 - e9    e7 - - - - -   - - - e9 - e7   e5 - - - - -
        - - - e9 - e9    e12 - - - - -  - - - e10 - e9  e7 - - - - -
        - - - e5 - e5    e4 - - - - -   - - - e5 - e7   e9 - - - - -
        - - - e10 - e10  e9 - - e7 - -  e5 - - - - -    e4 - - - - -  - - - - - -
        - - - - - -      - - - - - -    - - - - - -     - - - - - -
        - - - e9 - e9    e7 - - - - -   - - - e7 - e9   e5 - - - - -
        - - - e5 - e7    e7 - - - - -   e5 - - - - -    - - - - - -
        - - - e9 - e9    e7 - - - - -   e5 - - - - -    - - - - - -)");
    // Only the far guitar gets the echo, and it is softer too; that is what sets it behind the
    // near one.
    return Recorded(Near) + InRoom(Recorded(Far) * 0.6, 1.8, 0.5);
}

const Recipes Songs = {
    {"homescreen", "song", [] { return Recorded(HomeScreenSong()); }, 1.7, true},
    {"ingamesong", "2", [] { return Recorded(SummerSong()); }, 1.0, true},
    {"ingamesong", "3", [] { return Recorded(LetterSong()); }, 1.75, true},
    {"ingamesong", "5", [] { return InRoom(Recorded(MistSong()), 2.5, 0.3); }, 2.3, true},
    {"ingamesong", "8", SignalSong, 1.75, true},
};
