/*
 * Makes the sounds of the outdoors: wind, leaves, water, birds, insects, beasts and the hum of
 * current. Voices are tones whose pitch and loudness follow curves; Note bends one, Phrase strings
 * several together, and AtSpeed bends a finished sound for Waver and Trill. InWoods, FarAway and
 * InMeadow put a voice at a distance, so they wrap the finished song. The table at the end hands
 * the recipes to Main.cpp, which calls a recipe twice, with another seed of Chance for the second
 * ear, if its entry ends in true.
 */
#include "Engine/Math/Vector2.h"
#include "Tools/Foley/Noises.h"
#include "Tools/Foley/Recipes.h"

#include <algorithm>
#include <cmath>

namespace
{
// Played faster and slower from moment to moment, and thus higher and lower.
Sound AtSpeed(const Sound& Made, const std::function<double(double)>& Speed)
{
    // The result is as long as the source. Where the speed is above 1 on average, the source runs
    // out early and the rest stays silent; where it is below, the source's end goes unheard.
    Sound Bent(Made.GetLength());
    double At = 0.0;
    for (std::size_t Index = 0; Index < Bent.Samples.size(); ++Index)
    {
        // Speed is called once per sample and in order, which Waver relies on, as it keeps state
        // between the calls. It must not bring At below 0, which can't become an index.
        At += Speed(static_cast<double>(Index) / Rate);
        const auto Before = static_cast<std::size_t>(At);
        if (Before + 1 < Made.Samples.size())
        {
            // At 10.25 the result is three quarters of sample 10 and one quarter of sample 11. The
            // check before this keeps the second of them inside the source.
            Bent.Samples[Index] = std::lerp(Made.Samples[Before], Made.Samples[Before + 1], static_cast<float>(At - std::floor(At)));
        }
    }
    return Bent;
}

// No throat holds a tone quite still: its pitch wavers by such a share.
Sound Waver(const Sound& Made, double PerSecond, double Share)
{
    double Due = 0.0;
    double Wanted = 1.0;
    double Speed = 1.0;
    return AtSpeed(Made, [&](double Seconds) {
        if (Seconds >= Due)
        {
            Due += 1.0 / PerSecond;
            Wanted = 1.0 + Chance.Real(-Share, Share);
        }
        // Goes a small part of the way to the target with each sample, so that the pitch glides
        // and doesn't jump. In the 1 / PerSecond seconds between two targets it covers about 95%
        // of the distance, which is 1 - exp(-3).
        return Speed += (Wanted - Speed) * 3.0 * PerSecond / Rate;
    });
}

// A trill: up and down so often, by such a share.
Sound Trill(const Sound& Made, double PerSecond, double Share)
{
    // Share must not pass 1, or the source would be read backwards for a while. At 0.08 a tone of
    // 4700 Hertz swings between 4324 and 5076.
    return AtSpeed(Made, [&](double Seconds) { return 1.0 + Share * std::sin(2.0 * Pi * PerSecond * Seconds); });
}

// Air in motion: breaths of about so many seconds, each as high or low as it likes. Short ones are leaves that flutter.
Sound Breeze(double Lowest, double Highest, double Width, double Breath, double Seconds)
{
    // Four breaths begin in the time that one lasts on average, so about four are heard at once,
    // and their separate swells melt into one wind.
    return Repeat(4.0 / Breath, Seconds, 0.5, [&] {
        const double Length = Breath * Chance.Real(0.6, 1.4);
        const double Hertz = Between(Lowest, Highest);
        return Shape(Around(Hiss(Length), Curve(Hertz, Length / 2.0, Hertz * 1.2, Length, Hertz), Width),
                     Curve(0.0, Length * 0.2, 0.3, Length * 0.45, 1.0, Length * 0.6, 0.9, Length * 0.8, 0.3, Length, 0.0)) *
               Chance.Real(0.3, 1.0);
    });
}

Sound Gust(double Seconds, double Peak, double Lowest, double Highest, double Leaves)
{
    const double Rest = Seconds - Peak;
    const Curve Strength(0.0, Peak * 0.35, 0.06, Peak * 0.7, 0.4, Peak, 1.0, Peak + Rest * 0.25, 0.6, Peak + Rest * 0.55, 0.2,
                         Peak + Rest * 0.8, 0.05, Seconds, 0.0);
    // The second breeze, with breaths of a tenth of a second, is the leaves. At 0.0, as in the
    // valley, the wind alone is left.
    const Sound Wind = Breeze(Lowest, Highest, 0.9, 1.4, Seconds) + Breeze(2200.0, 5500.0, 0.8, 0.1, Seconds) * Leaves;
    // The cut-off opens to twice Highest at the peak, so the gust grows brighter as it grows
    // louder. It dulls the leaves too: with Highest at 700 it stays between 700 and 1400 Hertz,
    // below their pitches.
    return Shape(Below(Wind, Curve(Highest, Peak, Highest * 2.0, Seconds, Highest)), Strength);
}

// Small bubbles burst all the time. Their pitches say how deep the water is, the foam how fast.
Sound Water(double Lowest, double Highest, double Foam, double Seconds)
{
    // The root of the product is the middle as counted in octaves: for 600 and 6000 Hertz it is
    // about 1897, not 3300.
    return Bubbles(600.0, Lowest, Highest, Seconds) + Below(Air(std::sqrt(Lowest * Highest), 2.5, Seconds), Highest) * Foam;
}

// One note of a bird: its pitch bends from one height by way of another to a third.
Sound Note(double From, double Over, double To, double Seconds)
{
    // Over is what the pitch is drawn towards, not what it reaches: halfway through, the pitch is
    // (From + 2 * Over + To) / 4. From 2450 by way of 6700 to 3350, that is 4800.
    const auto Bend = [&](double Share) { return std::lerp(std::lerp(From, Over, Share), std::lerp(Over, To, Share), Share); };
    const Curve Hertz(From, Seconds * 0.2, Bend(0.2), Seconds * 0.4, Bend(0.4), Seconds * 0.6, Bend(0.6), Seconds * 0.8, Bend(0.8), Seconds,
                      To);
    // Short notes need a shorter attack, as 0.04 seconds could lie beyond the next point of the
    // loudness curve: a note of 0.045 seconds has that point at 0.027, and so gets an attack of
    // about 0.016.
    const double Start = std::min(0.04, Seconds * 0.35);
    return Shape(Tone(Hertz, Seconds, 0.015),
                 Curve(0.0, Start * 0.5, 0.4, Start, 0.9, Seconds * 0.6, 1.0, Seconds * 0.85, 0.5, Seconds, 0.0));
}

Sound Whistle(double Hertz, double Seconds)
{
    return Note(Hertz, Hertz * 1.01, Hertz * 0.985, Seconds);
}

// One note after another, in one breath.
Sound Phrase(const std::vector<Sound>& Notes)
{
    Sound Sung;
    for (const Sound& Next : Notes)
    {
        // An empty sound has no length, so even the first note waits 0.01 seconds; the others come
        // as long after the end of the one before.
        Sung.Add(Next, Sung.GetLength() + 0.01);
    }
    return Sung;
}

// Birds so far away that none can be told from the others.
Sound FarBirds(double PerSecond, double Seconds)
{
    const auto Bird = [] {
        // These are drawn once per bird, so that it repeats a syllable of its own instead of
        // singing a new one each time.
        const double Hertz = Between(2200.0, 4500.0);
        const double Over = Hertz * Between(0.6, 1.7);
        const double To = Hertz * Between(0.8, 1.25);
        const double Syllable = Chance.Real(0.06, 0.18);
        // A syllable begins each Syllable / 0.7 seconds or so, which leaves about 30% of the time
        // silent between them.
        return Repeat(0.7 / Syllable, Syllable * Chance.Integer(1, 6), 0.15, [&] { return Note(Hertz, Over, To, Syllable); }) *
               Chance.Real(0.4, 1.0);
    };
    return InRoom(InFront([&] { return Repeat(PerSecond, Seconds, 0.8, Bird); }) * 0.05, 0.8, 2.0);
}

Sound InWoods(const Sound& Made)
{
    return InRoom(Waver(Made, 30.0, 0.004), 1.0, 0.18);
}

// Rough and short. The pitch goes up and down like a bow, and the breath is heard at the end.
Sound Caw(double Hertz, double Seconds)
{
    // The pitch follows Hertz, while the beak's curve below is the same for high and low caws, as
    // a beak keeps its shape. At 635.0 the voice starts near 298 Hertz and ends at 254.
    const Curve Pitch(Hertz * 0.47, Seconds * 0.25, Hertz, Seconds * 0.65, Hertz * 0.97, Seconds, Hertz * 0.4);
    const Curve Beak(1050.0, Seconds * 0.25, 1350.0, Seconds * 0.7, 1350.0, Seconds, 1120.0);
    const Curve Breath(0.15, Seconds * 0.2, 0.3, Seconds * 0.6, 0.3, Seconds, 0.9);
    const Sound Throat = Even(Waver(Tone(Pitch, Seconds, 0.985), 250.0, 0.12)) + Shape(Hiss(Seconds), Breath);
    return Shape(Even(Around(Around(Throat, Beak, 0.35), Beak, 0.8)),
                 Curve(0.0, 0.035, 0.7, Seconds * 0.35, 1.0, Seconds * 0.8, 0.6, Seconds, 0.0));
}

Sound Hoot(double Hertz, double Seconds)
{
    return Shape(Tone(Curve(Hertz * 0.82, Seconds * 0.25, Hertz, Seconds * 0.6, Hertz * 0.98, Seconds, Hertz * 0.86), Seconds, 0.15) +
                     Air(Hertz * 1.5, 1.0, Seconds) * 0.08,
                 Curve(0.0, Seconds * 0.1, 0.3, Seconds * 0.3, 0.95, Seconds * 0.65, 1.0, Seconds * 0.85, 0.4, Seconds, 0.0));
}

Sound FarAway(const Sound& Voice)
{
    return InRoom(Waver(Voice, 12.0, 0.006), 2.0, 0.12);
}

// "Who cooks for you? Who cooks for you all?"
Sound BarredOwl()
{
    // End is a pitch in Hertz, not a share, so that the last call can drop to 280.0 while the
    // others stay near their height.
    const auto Who = [](double Hertz, double Seconds, double End) {
        const Curve Pitch(Hertz * 0.4, Seconds * 0.25, Hertz, Seconds * 0.6, Hertz, Seconds, End);
        return Shape(Tone(Pitch, Seconds, 0.35), Curve(0.0, 0.02, 0.4, 0.04, 0.9, Seconds * 0.65, 1.0, Seconds * 0.88, 0.4, Seconds, 0.0));
    };
    const Sound WhoCooksFor = Who(575.0, 0.24, 520.0) + Later(0.46, Who(575.0, 0.24, 520.0)) + Later(0.81, Who(575.0, 0.16, 520.0));
    // The three calls are made once and used again, so the second question begins just like the
    // first. It starts at 1.53, and its long last call at 1.53 + 0.92 = 2.45 lasts until 3.05.
    return FarAway(WhoCooksFor + Later(0.92, Who(590.0, 0.4, 530.0)) + Later(1.53, WhoCooksFor + Later(0.92, Who(585.0, 0.6, 280.0))));
}

// Crickets rub their wings: every stroke is a short tone that sinks a little.
Sound Chirp(double Hertz, double StrokesPerSecond, double Seconds)
{
    const auto Stroke = [&] {
        // A stroke fills 60% of its time and the rest is silence: at 24.0 a second, 25
        // milliseconds of about 42. Without the gap the strokes would run together.
        const double Length = 0.6 / StrokesPerSecond;
        return Shape(Tone(Curve(Hertz * 1.03, Length, Hertz * 0.97), Length, 0.1),
                     Curve(0.0, Length * 0.2, 0.5, Length * 0.5, 1.0, Length * 0.8, 0.5, Length, 0.0)) *
               Chance.Real(0.85, 1.0);
    };
    return Shape(Repeat(StrokesPerSecond, Seconds, 0.02, Stroke), Curve(0.5, 0.1, 1.0));
}

Sound InMeadow(const Sound& Made)
{
    // The fades are shares of the whole length, so a short song and a long one both come and go
    // softly.
    const double End = Made.GetLength();
    return InRoom(Shape(Made, Curve(0.0, End * 0.15, 1.0, End * 0.8, 1.0, End, 0.0)), 0.4, 0.06);
}

Sound Chickadee()
{
    return InWoods(Whistle(3950.0, 0.38) + Later(0.5, Whistle(3420.0, 0.2)) + Later(0.69, Whistle(3400.0, 0.25)));
}

Sound Robin()
{
    const Sound Cheerily = Phrase({Note(2000.0, 5000.0, 1550.0, 0.11), Note(2550.0, 2650.0, 2250.0, 0.1)});
    const Sound CheerUp = Phrase({Note(2550.0, 2000.0, 2650.0, 0.12), Note(3300.0, 1500.0, 2450.0, 0.11)});
    const Sound Cheerio = Phrase({Note(3050.0, 3700.0, 1800.0, 0.1), Note(2700.0, 2250.0, 2350.0, 0.1)});
    return InWoods(Cheerily + Later(0.62, CheerUp) + Later(1.23, Cheerio) + Later(1.85, Cheerily) + Later(2.46, CheerUp));
}

Sound Sparrow()
{
    const auto Triplet = [] { return Whistle(3820.0, 0.15) + Later(0.18, Whistle(3800.0, 0.08)) + Later(0.29, Whistle(3780.0, 0.12)); };
    return InWoods(Whistle(3050.0, 0.5) + Later(0.62, Whistle(3850.0, 0.48)) + Later(1.2, Triplet()) + Later(1.68, Triplet()) +
                   Later(2.16, Triplet() * 0.8));
}

Sound Warbler()
{
    return InWoods(
        Shape(Repeat(17.5, 2.2, 0.02, [] { return Note(2450.0, 6700.0, 3350.0, 0.045); }), Curve(0.3, 0.5, 1.0, 2.0, 1.0, 2.2, 0.5)));
}

Sound Cardinal()
{
    return InWoods(Repeat(2.0, 1.9, 0.03, [] { return Note(5000.0, 2000.0, 1900.0, 0.45); }));
}

Sound Thrush()
{
    // It has two voices, and trills with both at once.
    const Sound Trills = Trill(Tone(4700.0, 0.43), 51.0, 0.08) + Trill(Tone(6500.0, 0.43), 41.0, 0.08) * 0.7;
    return InWoods(Phrase({Note(2950.0, 3950.0, 2350.0, 0.15), Note(1900.0, 1950.0, 2300.0, 0.18), Whistle(3350.0, 0.27),
                           Shape(Trills, Curve(0.0, 0.03, 0.4, 0.37, 0.3, 0.43, 0.0))}));
}

Sound Nuthatch()
{
    // A voice as a toy trumpet's: a low tone of which the nose lets only the high part through.
    const auto Yank = [] {
        // With the throat at 490 Hertz, the filter around 2400 picks out the overtones near five
        // times that, so the call is high though its tone is low.
        const Sound Throat = Tone(Curve(490.0, 0.06, 475.0, 0.09, 430.0, 0.12, 330.0), 0.12, 0.9);
        return Shape(Around(Around(Throat, 2400.0, 0.5), 2500.0, 1.0), Curve(0.0, 0.015, 0.9, 0.07, 1.0, 0.1, 0.5, 0.12, 0.0));
    };
    return InWoods(Repeat(6.7, 1.3, 0.03, Yank));
}

Sound Wren()
{
    // With its pauses the phrase lasts 0.28 seconds, and at 3.4 a second there are about 0.294 for
    // it, so it is sung over and over with hardly a rest.
    const Sound Teakettle =
        Phrase({Note(1700.0, 4900.0, 3600.0, 0.09), Note(6250.0, 3350.0, 2350.0, 0.06), Note(2000.0, 3050.0, 2650.0, 0.1)});
    return InWoods(Repeat(3.4, 1.7, 0.02, [&] { return Teakettle; }));
}

Sound Titmouse()
{
    const Sound Peter = Phrase({Note(3000.0, 2900.0, 3150.0, 0.08), Note(2300.0, 2750.0, 2300.0, 0.2)});
    return InWoods(Repeat(2.9, 2.0, 0.03, [&] { return Peter; }));
}

Sound Vireo()
{
    const Sound HereIAm =
        Phrase({Note(2500.0, 4400.0, 2200.0, 0.09), Note(2250.0, 7600.0, 2000.0, 0.095), Note(3500.0, 2500.0, 2450.0, 0.085)});
    const Sound SeeMe = Phrase({Note(3500.0, 3950.0, 2600.0, 0.07), Note(2450.0, 2050.0, 4450.0, 0.175)});
    const Sound WhereAreYou =
        Phrase({Note(3100.0, 7700.0, 3500.0, 0.07), Note(5950.0, 3350.0, 2250.0, 0.1), Note(2700.0, 3750.0, 2200.0, 0.08)});
    return InWoods(HereIAm + Later(1.13, SeeMe) + Later(2.27, WhereAreYou));
}

Sound Wolf()
{
    // Its voice breaks again and again, as no siren's does.
    const Curve Pitch(330.0, 0.35, 380.0, 0.42, 560.0, 1.4, 590.0, 1.46, 520.0, 2.8, 480.0, 2.86, 410.0, 4.2, 350.0);
    // The voice breaks where the curve is steep: from 380 to 560 Hertz within 0.07 seconds, and
    // later twice downwards within 0.06. The wavering is laid on the tone and not on the breath.
    const Sound Throat = Waver(Tone(Pitch, 4.2, 0.4), 5.0, 0.03) + Air(1100.0, 1.5, 4.2) * 0.06;
    return FarAway(Shape(Throat, Curve(0.0, 0.12, 0.4, 0.4, 0.9, 2.3, 1.0, 3.1, 0.5, 4.0, 0.2, 4.2, 0.0)));
}

Sound Loon()
{
    // It wails, and then it laughs.
    const Curve Pitch(630.0, 0.46, 700.0, 0.54, 1000.0, 0.95, 1040.0, 1.35, 1000.0, 1.45, 750.0, 2.0, 680.0);
    const Sound Wail = Shape(Tone(Pitch, 2.0, 0.1), Curve(0.0, 0.15, 0.4, 0.5, 0.6, 0.7, 1.0, 1.4, 0.8, 1.8, 0.35, 2.0, 0.0));
    const Sound Ha = Shape(Tone(Curve(1080.0, 0.03, 1240.0, 0.06, 1290.0, 0.09, 1240.0, 0.125, 1080.0), 0.125, 0.35),
                           Curve(0.0, 0.04, 0.9, 0.08, 1.0, 0.125, 0.0));
    // A laugh of 0.125 seconds, eight times a second and without irregularity, leaves no gap
    // before the next.
    const Sound Laugh = Shape(Repeat(8.0, 1.1, 0.0, [&] { return Ha; }), Curve(0.3, 0.5, 1.0, 1.2, 0.5));
    return InRoom(FarAway(Wail * 0.6 + Later(2.25, Laugh)), 3.0, 0.15);
}

// A bough, a trunk or an axle groans.
Sound Bough(double SlipsPerSecond, double Seconds)
{
    return InRoom(Below(Groan(Timber, SlipsPerSecond, Seconds), 2500.0), 0.8, 0.15);
}

// The wind shakes a twig, and its leaves come down, brushing past others and over the ground.
Sound LeavesFall(double PerSecond, double Seconds)
{
    const auto Leaf = [] {
        const double Length = Chance.Real(0.07, 0.35);
        const Sound Touches = Shape(Rustle(500.0, Length, 2.0), Curve(0.0, Length * 0.3, 1.0, Length, 0.0));
        // The cube makes many leaves faint and a few loud: 0.6 becomes about 0.22, and 0.2 becomes
        // 0.008.
        return Around(Touches, Between(1400.0, 7000.0), 2.4) * std::pow(Chance.Real(0.2, 1.0), 3.0);
    };
    return InRoom(Repeat(Curve(PerSecond * 0.3, Seconds * 0.3, PerSecond, Seconds, 0.0), Seconds, 1.0, Leaf), 0.5, 0.06);
}

// Electric current buzzes with the mains, a little differently each time.
Sound Buzz(double PerSecond, double Hertz)
{
    // PerSecond has to give a whole number in 8 seconds, so that the loop closes in step: 60.0
    // gives 480 sparks, 120.0 gives 960.
    const Sound Sparks = Repeat(PerSecond, 8.0, 0.0, [] { return Shape(Hiss(0.004), Curve(1.0, 0.004, 0.0)); });
    const Sound Mains = Tone(PerSecond, 8.0, 0.95) + Sound(8.1); // rings on a little
    return Endless(Around(Sparks, Hertz, 1.5) + Around(Mains, Hertz, 2.0) * 0.5, 8.0) + Tone(120.0, 8.0, 0.3) * 0.2;
}
}

// The number after a recipe is the volume to which Main.cpp scales the finished sound, so it says
// nothing about the factors inside the recipe, which just balance the layers. Most of the birds
// stand here by name, as functions without parameters need no lambda.
const Recipes Nature = {
    {"ambience_forest_", "03",
     [] {
         constexpr double Seconds = 41.0;
         const Sound Trees = Breeze(200.0, 700.0, 0.9, 6.0, Seconds) * 0.3;
         return Endless(Trees + FarBirds(1.8, Seconds), Seconds);
     },
     1.4, true},
    {"ambience_field_", "01",
     [] {
         constexpr double Seconds = 37.0;
         const auto Cricket = [] {
             const double Hertz = Between(3900.0, 5200.0);
             // The seconds for which this cricket sings, not a count, as Repeat takes it for a
             // length.
             const double Chirps = Chance.Real(1.5, 4.0);
             return InMeadow(Repeat(Chance.Real(1.3, 1.9), Chirps, 0.06, [&] { return Chirp(Hertz, 24.0, 0.16); })) * Chance.Real(0.3, 1.0);
         };
         const auto Crickets = [&] { return Repeat(1.3, Seconds, 0.8, Cricket) * 0.15; };
         return Endless(Breeze(250.0, 900.0, 0.9, 6.0, Seconds) * 0.3 + Crickets() + InFront(Crickets), Seconds);
     },
     2.2, true},
    {"ambience_wind_", "01",
     [] {
         constexpr double Seconds = 43.0;
         const Sound Howling = Breeze(380.0, 850.0, 0.25, 6.0, Seconds);
         return Endless(Below(Howling + Breeze(250.0, 1600.0, 1.0, 4.0, Seconds) * 0.35, 1600.0), Seconds);
     },
     1.0, true},
    {"ambience_gust_", "01", [] { return Gust(7.0, 2.8, 700.0, 2800.0, 0.8); }, 0.5, true},
    {"ambience_gust_", "02", [] { return Gust(9.0, 4.0, 700.0, 2600.0, 0.8); }, 0.5, true},
    {"ambience_gust_", "03", [] { return Gust(6.0, 2.0, 900.0, 3200.0, 1.0); }, 0.5, true},
    {"ambience_fieldgust_", "01", [] { return Gust(6.0, 2.4, 300.0, 700.0, 0.2); }, 0.4, true},
    {"ambience_fieldgust_", "02", [] { return Gust(8.0, 3.2, 280.0, 650.0, 0.15); }, 0.4, true},
    {"ambience_fieldgust_", "03", [] { return Gust(5.5, 1.9, 330.0, 800.0, 0.2); }, 0.4, true},
    {"ambience_valleygust_", "01", [] { return Gust(10.0, 4.5, 220.0, 480.0, 0.0); }, 1.0, true},
    {"ambience_valleygust_", "02", [] { return Gust(12.0, 5.0, 260.0, 620.0, 0.0); }, 1.0, true},
    {"ambience_fallingleaves_", "01",
     [] {
         const auto Leaves = [] {
             return Repeat(0.5, 23.0, 0.8,
                           [] { return LeavesFall(Chance.Real(15.0, 60.0), Chance.Real(1.0, 3.5)) * Chance.Real(0.4, 1.0); });
         };
         return Endless(Leaves() + InFront(Leaves), 23.0);
     },
     1.0, true},

    {"ambience_brook_", "01",
     [] {
         const auto Gurgles = [] { return Bubbles(20.0, 350.0, 900.0, 32.0); };
         return Loop(Water(1200.0, 5500.0, 0.5, 32.0) + (Gurgles() + InFront(Gurgles)) * 0.3, 1.0);
     },
     2.2, true},
    {"ambience_flume_", "01", [] { return Loop(Water(1200.0, 5500.0, 0.7, 13.0) + Around(Hiss(13.0), 420.0, 0.7) * 0.5, 1.0); }, 2.2, true},
    {"sfx_nature_waterfall_", "01",
     [] { return Loop(Above(Below(Murmur(13.0), 600.0), 100.0) + Water(600.0, 6000.0, 1.0, 13.0) * 0.3, 1.0); }, 1.6, true},
    {"ambience_waterwheel_", "01",
     [] {
         // Two turns. Each of the 12 buckets splashes as it fills.
         constexpr double Turns = 14.8;
         const auto Buckets = [] {
             // 12 buckets in two turns are 24 splashes in 14.8 seconds, one about every 0.62.
             return Repeat(24.0 / Turns, Turns, 0.2, [] {
                 return Shape(Bubbles(500.0, 300.0, 5000.0, 0.5), Curve(0.0, 0.12, 1.0, 0.25, 0.4, 0.5, 0.0)) * Chance.Real(0.5, 1.0);
             });
         };
         // The groans are 7.4 seconds apart, which is one turn, so the axle complains at the same
         // place each time round.
         const auto Axle = [] { return Later(2.9, Bough(60.0, 0.9)) + Later(10.3, Bough(60.0, 0.9)); };
         const Sound Stream = Loop(Water(600.0, 4000.0, 0.5, Turns + 1.0), 1.0);
         return Endless(Stream * 0.2 + Buckets() + InFront(Buckets) + InFront(Axle) * 0.4, Turns);
     },
     2.2, true},
    {"ambience_waterwheel_", "02",
     [] {
         // Two turns of the large gear, which is not quite round. Its 48 teeth grind under load.
         constexpr double Turns = 12.6;
         const auto Gear = [] {
             const Sound Teeth = Repeat(96.0 / Turns, Turns, 0.2, [] { return Swell(Hiss(0.02), 0.003) * Chance.Real(0.3, 1.0); });
             // One swell per turn of 6.3 seconds, written down twice. It ends at the 0.4 with
             // which it begins, so the loop closes without a jump.
             const Curve Turn(0.4, 2.5, 1.0, 5.0, 0.3, 6.3, 0.4, 8.8, 1.0, 11.3, 0.3, Turns, 0.4);
             const Sound Axle = Later(1.1, Bough(70.0, 1.0)) + Later(7.4, Bough(70.0, 1.0));
             return Below(Ring(Timber, Shape(Teeth, Turn)), 3000.0) + Rattle(Peg, 100.0, Turns) * 0.5 + Axle * 0.4;
         };
         const Sound Load = Loop(Flicker(Below(Murmur(Turns + 1.0), 500.0), 6.0), 1.0);
         return Endless(InFront(Gear) * 0.5 + Load * 0.4, Turns);
     },
     1.6, true},

    {"ambience_buzzinglights_", "03", [] { return Buzz(60.0, 900.0); }, 0.4},
    {"ambience_buzzinglights_", "04", [] { return Buzz(120.0, 1500.0); }, 0.2},
    {"ambience_electricalhum_", "02",
     [] {
         // The tones need no Loop, as each of them ends on a whole wave: 2400, 2401 and 1200 of
         // them in 20 seconds. The two that lie close together drift apart and meet again once in
         // that time, which is heard as a slow swell.
         const Sound Hum = Tone(120.0, 20.0, 0.6) + Tone(120.05, 20.0, 0.6) * 0.3 + Tone(60.0, 20.0) * 0.4;
         return Hum + Loop(Around(Hiss(21.0), 300.0, 2.0), 1.0) * 0.05;
     },
     0.7},
    {"ambience_fanloop_", "02",
     [] {
         // Named like the function Air, which it hides within this recipe. The bands below are all
         // cut from this one piece of noise.
         const Sound Air = Hiss(11.0);
         const Sound Blades = Around(Air, 104.0, 0.1) + Around(Air, 208.0, 0.06) + Around(Air, 312.0, 0.05) * 0.7;
         return Loop(Blades * 3.0 + Below(Around(Air, 150.0, 2.5), 2500.0), 1.0) + Tone(120.0, 10.0, 0.7) * 0.1;
     },
     0.35, true},
    {"ambience_lantern_", "01",
     [] {
         // A wick burns, hisses a little, and sputters now and then.
         return Loop(Flicker(Below(Murmur(21.0), 800.0), 12.0) + Air(2500.0, 1.5, 21.0) * 0.02 + Crackle(8.0, 21.0) * 0.6, 1.0);
     }},

    {"sfx_nature_birds3_", "01", Chickadee, 0.25},
    {"sfx_nature_birds3_", "02", Robin, 0.1},
    {"sfx_nature_birds3_", "03", Sparrow, 0.5},
    {"sfx_nature_birds3_", "04", Warbler, 0.42},
    {"sfx_nature_birds3_", "06", Cardinal},
    {"sfx_nature_birds2_", "01", Thrush, 0.25},
    {"sfx_nature_birds2_", "02", Nuthatch, 0.25},
    {"sfx_nature_birds2_", "03", Wren, 0.25},
    {"sfx_nature_birds2_", "04", Titmouse, 0.25},
    {"sfx_nature_birds2_", "05", Vireo, 0.25},

    {"sfx_nature_crow_", "01", [] { return InWoods(Caw(635.0, 0.22) + Later(0.62, Caw(640.0, 0.22)) + Later(1.25, Caw(625.0, 0.24))); },
     0.24},
    {"sfx_nature_crow_", "03", [] { return InWoods(Caw(650.0, 0.21) + Later(0.75, Caw(640.0, 0.21))); }, 0.4},
    {"sfx_nature_crow_", "05", [] { return InWoods(Repeat(2.6, 1.8, 0.08, [] { return Caw(660.0, 0.2); })); }, 0.2},
    {"sfx_nature_crow_", "06", [] { return InWoods(Caw(645.0, 0.24)); }, 0.37},
    {"sfx_nature_crow_", "07", [] { return InWoods(Caw(625.0, 0.22) + Later(0.42, Caw(630.0, 0.23))); }, 0.47},
    {"sfx_nature_crow_", "08", [] { return InWoods(Repeat(Curve(1.6, 2.5, 2.6), 2.5, 0.08, [] { return Caw(650.0, 0.21); })); }, 0.32},

    {"sfx_nature_owl1_", "01",
     [] {
         // The second hoot is short and faint and leads into the third: it ends at 0.82 seconds,
         // and the third begins at 0.84.
         return FarAway(Hoot(330.0, 0.42) + Later(0.68, Hoot(325.0, 0.14) * 0.6) + Later(0.84, Hoot(345.0, 0.42)) +
                        Later(1.7, Hoot(330.0, 0.4)) + Later(2.45, Hoot(325.0, 0.45)));
     },
     0.22},
    {"sfx_nature_owl1_", "02", [] { return FarAway(Hoot(320.0, 0.45) + Later(0.95, Hoot(320.0, 0.4)) + Later(1.8, Hoot(312.0, 0.5))); },
     0.15},
    {"sfx_nature_owl1_", "03", BarredOwl, 0.15},
    {"sfx_nature_wolfhowl_", "01", Wolf, 0.22},
    {"sfx_nature_creepy_", "01", Loon, 0.38},
    {"sfx_nature_crickets_", "01", [] { return InMeadow(Repeat(1.5, 4.5, 0.06, [] { return Chirp(4250.0, 24.0, 0.16); })); }, 0.33},
    {"sfx_nature_crickets_", "02", [] { return InMeadow(Repeat(1.6, 4.5, 0.04, [] { return Chirp(2950.0, 45.0, 0.18); })); }, 0.85},
    {"sfx_nature_crickets_", "03", [] { return InMeadow(Chirp(3400.0, 42.0, 4.0) + Chirp(3530.0, 39.0, 4.0) * 0.4); }, 0.6},
    {"sfx_nature_crickets_", "04", [] { return InMeadow(Repeat(1.6, 4.0, 0.05, [] { return Chirp(4600.0, 20.0, 0.14); })); }, 0.3},
    {"sfx_nature_treecreak_", "01", [] { return Bough(32.0, 1.2); }, 2.2},
    {"sfx_nature_treecreak_", "02", [] { return Bough(45.0, 0.6) + Later(0.75, Bough(35.0, 0.6) * 0.6); }, 1.6},
    {"sfx_nature_treecreak_", "03", [] { return Bough(45.0, 1.7); }, 2.2},
    {"sfx_nature_treecreak_", "04", [] { return Bough(30.0, 0.5) * 0.5 + Later(0.7, Bough(45.0, 1.3)); }, 2.2},
    {"sfx_nature_fallingleaves_", "01", [] { return LeavesFall(90.0, 1.8); }, 0.12},
    {"sfx_nature_fallingleaves_", "02", [] { return LeavesFall(80.0, 1.3); }, 0.3},
    {"sfx_nature_fallingleaves_", "03", [] { return LeavesFall(60.0, 2.5); }, 0.2},
    {"sfx_nature_fallingleaves_", "04", [] { return LeavesFall(110.0, 1.6); }, 0.17},
};
