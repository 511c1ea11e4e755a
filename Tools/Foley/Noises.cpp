/*
 * Builds short noises out of samples, filtered noise and chance. For solid things, Touch makes the
 * push, callers such as Hit, Settle, Snap and Creak lay pushes out in time, and Ring turns them
 * into the tones of a Body. The softer noises shape a Hiss with filters and volume curves, and
 * Repeat strews many small noises along a changing rate. Nearly all of them draw from the shared
 * Chance, so the same call gives another variant each time, and an added or dropped draw changes
 * what follows.
 */
#include "Tools/Foley/Noises.h"

#include "Engine/Math/Vector2.h"

#include <algorithm>
#include <cmath>
#include <utility>

// Lowest falls faster than Highest, so a bigger thing also spreads its tones wider. Times 4 gives
// a quarter of Lowest, half of Highest and twice the Ringing. Rattle passes values below 1 as
// well, for smaller ones.
Body Bigger(const Body& Thing, double Times)
{
    return {Thing.Lowest / Times, Thing.Highest / std::sqrt(Times), Thing.Tones, Thing.Ringing * std::sqrt(Times), Thing.Softness};
}

Sound Touch(const Body& Thing, double Softness)
{
    // A push, while surfaces grate
    const double Lasts = Thing.Softness * Softness;
    Sound Made = Swell(Hiss(0.03), 0.0003) * 0.2 + Sound(0.001 + Lasts * 0.002);
    // Set after the grating is scaled by 0.2, so the blow itself keeps full strength.
    Made.Samples.front() = 1.0f;
    return Even(Below(std::move(Made), 800.0 / Lasts));
}

Sound Hit(const Body& Thing, double Softness)
{
    return Ring(Thing, Touch(Thing, Softness));
}

Sound Settle(const Body& Thing, double Seconds)
{
    Sound Touches;
    double Strength = 1.0;
    // Each gap is a share of the time left, so bounces crowd together: with 0.5 seconds the first
    // gap is 0.153 to 0.253. The fixed 0.003 carries At past the end; shares alone would only
    // creep towards it.
    for (double At = 0.0; At < Seconds; At += 0.003 + (Seconds - At) * Chance.Real(0.3, 0.5))
    {
        Touches.Add(Touch(Thing), At, Strength);
        Strength *= Chance.Real(0.3, 0.6);
    }
    // Ring draws its tones anew at each call. One call for all bounces keeps them the same thing,
    // where Rattle wants a different one each time.
    return Ring(Thing, Touches);
}

Sound Rattle(const Body& Thing, const Curve& PerSecond, double Seconds)
{
    return Even(Repeat(PerSecond, Seconds, 1.0, [&] {
        return Hit(Bigger(Thing, Chance.Real(0.75, 1.3)), Chance.Real(0.6, 1.6)) * std::pow(Chance.Real(0.2, 1.0), 2.0);
    }));
}

Sound Scrape(const Body& Thing, double Seconds)
{
    const Curve Speed(250.0, Seconds * 0.3, Chance.Real(400.0, 1000.0), Seconds * 0.7, Chance.Real(500.0, 1200.0), Seconds, 300.0);
    return Ring(Thing, Shape(Below(Rustle(Speed, Seconds, 1.5), 4000.0), Curve(0.5, Seconds * 0.6, 1.0, Seconds, 0.0)));
}

Sound Creak(const Body& Thing, const Curve& SlipsPerSecond, double Seconds)
{
    // It sticks and slips. The faster it does, the more evenly.
    const Sound Slip = Below(Swell(Hiss(0.0005), 0.0001), 4000.0);
    // Up to 160 slips per second the cap of 0.25 holds; at 700 it is about 0.06. The rate is read
    // at half time, so a curve should be typical there.
    const double Unevenness = std::min(0.25, 40.0 / SlipsPerSecond.At(Seconds / 2.0));
    return Ring(Thing, Repeat(SlipsPerSecond, Seconds, Unevenness, [&] { return Slip * Chance.Real(0.4, 1.0); }));
}

Sound Groan(const Body& Thing, double SlipsPerSecond, double Seconds)
{
    const Curve Slips(SlipsPerSecond * 0.25, Seconds * 0.45, SlipsPerSecond, Seconds, SlipsPerSecond * 0.3);
    return Shape(Creak(Thing, Slips, Seconds), Curve(0.4, Seconds * 0.45, 1.0, Seconds, 0.2));
}

Sound Snap(const Body& Thing, double Seconds)
{
    // Letting go, stopping and a faint rebound share one Ring and so the same tones. The Scrape
    // has rung already and is added outside.
    return Ring(Thing,
                Touch(Thing) * 0.4 + Later(Seconds, Touch(Thing)) + Later(Seconds + Chance.Real(0.02, 0.04), Touch(Thing, 1.5) * 0.3)) +
           Scrape(Thing, Seconds) * 0.15;
}

Sound Ring(const Body& Thing, const Sound& Touches)
{
    // Leaves room for the last touch to die away.
    Sound Rung(Touches.GetLength() + Thing.Ringing);
    for (int Tone = 0; Tone < Thing.Tones; ++Tone)
    {
        // With 5 tones, the third lies at 0.4 to 0.6 of the way up. A single tone would divide by
        // zero without the max.
        const double Height = (Tone + Chance.Real(-0.4, 0.4)) / std::max(1, Thing.Tones - 1);
        // Steps are even in ratio, not in hertz: from 100 to 1600, halfway is 400. The first tone
        // may be drawn below 0 and is held at Lowest.
        const double Ratio = std::pow(Thing.Highest / Thing.Lowest, std::max(0.0, Height));
        const double Turn = 2.0 * Pi * Thing.Lowest * Ratio / Rate;
        // Turn is the angle per sample, and Pi is the highest pitch the Rate can carry. Tones too
        // near it are left out.
        if (Turn > 0.9 * Pi)
        {
            continue;
        }
        // The lowest tone falls to a thousandth within Ringing seconds, which must be above zero.
        // A tone at 4 times Lowest takes half as long.
        const double Kept = std::pow(10.0, -3.0 / (Thing.Ringing * Rate) * std::sqrt(Ratio));
        // A resonator answers a push more strongly the lower it is tuned; the sine evens that out.
        const double Volume = Chance.Real(-1.0, 1.0) * std::sin(Turn);
        double Last = 0.0;
        double OneBefore = 0.0;
        for (std::size_t Index = 0; Index < Rung.Samples.size(); ++Index)
        {
            const double Pushed = Index < Touches.Samples.size() ? Touches.Samples[Index] : 0.0;
            // Each sample follows from the two before it, which makes a decaying sine that every
            // push starts afresh or adds to.
            const double Next = 2.0 * Kept * std::cos(Turn) * Last - Kept * Kept * OneBefore + Volume * Pushed;
            OneBefore = std::exchange(Last, Next);
            Rung.Samples[Index] += static_cast<float>(Next);
        }
    }

    // What touches it is heard as well, but for its depth.
    return Even(Even(Above(std::move(Rung), Thing.Lowest)) + Even(Above(Touches, Thing.Lowest)) * 0.3);
}

Sound Air(const Curve& Hertz, double Octaves, double Seconds)
{
    return Even(Around(Hiss(Seconds), Hertz, Octaves));
}

Sound Swish(double Lowest, double Highest, double Seconds)
{
    return Even(Shape(Air(Curve(Lowest, Seconds * 0.55, Highest, Seconds, Lowest), 1.2, Seconds),
                      Curve(0.0, Seconds * 0.05, 0.15, Seconds * 0.3, 0.25, Seconds * 0.55, 1.0, Seconds * 0.75, 0.3, Seconds, 0.0)));
}

Sound Thud(double Hertz, double Seconds)
{
    // The peak is at a fixed 0.003 seconds, so Seconds must exceed 0.01 for the curve's times to
    // stay in order.
    return Even(Shape(Tone(Curve(Hertz * 1.6, Seconds * 0.3, Hertz), Seconds) * 0.7 + Air(Hertz * 2.5, 2.2, Seconds),
                      Curve(0.0, 0.003, 1.0, Seconds * 0.3, 0.2, Seconds, 0.0)));
}

Sound Cloth(double Seconds, double Hertz)
{
    // Loudest and brightest when the hand is fastest
    const Sound Threads = Flicker(Flicker(Murmur(Seconds), 150.0), 40.0);
    return Even(Shape(Above(Below(Threads, Curve(Hertz, Seconds * 0.4, Hertz * 2.0, Seconds, Hertz)), 180.0),
                      Curve(0.3, Seconds * 0.2, 0.5, Seconds * 0.4, 1.0, Seconds * 0.65, 0.4, Seconds, 0.0)));
}

Sound Brush(double Lowest, double Highest, double Seconds)
{
    return Swell(Below(Above(Rustle(1500.0, Seconds, 3.0), Lowest), Highest), Seconds * 0.2);
}

Sound Rustle(const Curve& PerSecond, double Seconds, double Softness)
{
    return Even(Repeat(PerSecond, Seconds, 1.0, [&] {
        const double Length = Softness * 0.001 * Chance.Real(0.5, 3.0);
        return Shape(Hiss(Length), Curve(std::pow(Chance.Real(), 3.0), Length, 0.0));
    }));
}

Sound Crunch(const Curve& PerSecond, double Lowest, double Highest, double Seconds)
{
    const auto Give = [&] {
        return Swell(Around(Hiss(Chance.Real(0.002, 0.012)), Between(Lowest, Highest), 2.0), 0.001) * std::pow(Chance.Real(), 2.0);
    };
    // Around reaches beyond its centre, so grains near Highest need cutting once more.
    return Even(Below(Repeat(PerSecond, Seconds, 1.0, Give), Highest));
}

Sound Crackle(const Curve& PerSecond, double Seconds)
{
    return Even(Repeat(PerSecond, Seconds, 1.0,
                       [] { return Swell(Below(Hiss(0.001), 600.0 / Chance.Real(0.05, 0.4)), 0.0002) * std::pow(Chance.Real(), 4.0); }));
}

Sound Bubbles(const Curve& PerSecond, double Lowest, double Highest, double Seconds)
{
    return Even(Repeat(PerSecond, Seconds, 1.0, [&] {
        // A bubble rings as its size lets it, and higher as it rises. Small ones are many and soft.
        const double Hertz = Between(Lowest, Highest);
        // Low bubbles last longer: 0.04 seconds at 400 hertz, 0.016 at 2000.
        const double Length = 0.01 + 12.0 / Hertz;
        return Shape(Tone(Curve(Hertz, Length, Hertz * Chance.Real(1.05, 1.5)), Length),
                     Curve(0.0, Length * 0.05, 1.0, Length * 0.3, 0.35, Length, 0.0)) *
               (std::pow(Chance.Real(), 2.0) * std::sqrt(Lowest / Hertz));
    }));
}

Sound Hiss(double Seconds)
{
    Sound Made(Seconds);
    std::ranges::generate(Made.Samples, [] { return static_cast<float>(Chance.Real(-1.0, 1.0)); });
    return Made;
}

Sound Murmur(double Seconds)
{
    return Even(Below(Hiss(Seconds), 200.0) * 4.0 + Below(Hiss(Seconds), 800.0) * 2.0 + Below(Hiss(Seconds), 3200.0) + Hiss(Seconds) * 0.4);
}

Sound Tone(const Curve& Hertz, double Seconds, double Brightness)
{
    Sound Made(Seconds);
    double Turns = 0.0;
    for (std::size_t Index = 0; Index < Made.Samples.size(); ++Index)
    {
        const double Frequency = Hertz.At(static_cast<double>(Index) / Rate);
        // Summing the turns keeps the wave unbroken while the pitch moves.
        Turns += Frequency / Rate;
        double Volume = 1.0;
        // Brightness 0 stops after the first overtone. At 1 only the 16000 limit ends the loop, so
        // the pitch must stay above zero.
        for (int Overtone = 1; Overtone * Frequency < 16000.0 && Volume > 0.01; ++Overtone)
        {
            Made.Samples[Index] += static_cast<float>(Volume / Overtone * std::sin(2.0 * Pi * Overtone * Turns));
            Volume *= Brightness;
        }
    }
    return Made;
}

Sound Swell(Sound Made, double Seconds)
{
    const auto Count = static_cast<double>(Made.Samples.size());
    const double Top = Seconds * Rate;
    for (std::size_t Index = 0; Index < Made.Samples.size(); ++Index)
    {
        const auto At = static_cast<double>(Index);
        // Rises in a straight line, then falls by the square: halfway down a quarter is left. If
        // Top lies past the end, only the rise is used, so neither division meets zero.
        Made.Samples[Index] *= static_cast<float>(At < Top ? At / Top : std::pow((Count - At) / (Count - Top), 2.0));
    }
    return Even(std::move(Made));
}

Sound Flicker(const Sound& Made, double PerSecond)
{
    const Sound Strength = Even(Below(Hiss(Made.GetLength()), PerSecond));
    Sound Moved = Made;
    for (std::size_t Index = 0; Index < Moved.Samples.size() && Index < Strength.Samples.size(); ++Index)
    {
        Moved.Samples[Index] *= 0.55f + 0.45f * Strength.Samples[Index];
    }
    return Moved;
}

Sound Repeat(const Curve& PerSecond, double Seconds, double Unevenness, const std::function<Sound()>& Make)
{
    Sound Row(Seconds);
    const auto Steps = Row.Samples.size();
    double Due = 0.0;
    for (std::size_t Step = 0; Step < Steps; ++Step)
    {
        const double At = static_cast<double>(Step) / Rate;
        const double Pace = PerSecond.At(At);
        // Due counts down in events, not seconds, so a changing Pace is followed exactly. A Pace
        // above Rate makes several in one step, and a Pace of zero makes none and holds the count.
        while (Due <= 0.0 && Pace > 0.0)
        {
            // Wholly uneven moments lie as by chance: many short gaps, few long ones.
            const bool bIsByChance = Unevenness >= 1.0;
            // The delay isn't carried into Due, so an uneven row never drifts. Unevenness 0.25 at
            // 100 per second shifts each by up to 2.5 milliseconds.
            Row.Add(Make(), bIsByChance ? At : At + Chance.Real(0.0, Unevenness) / Pace);
            Due += bIsByChance ? -std::log(1.0 - Chance.Real()) : 1.0;
        }
        Due -= Pace / Rate;
    }
    return Row;
}

Sound InFront(const std::function<Sound()>& Make)
{
    // Make draws from a fixed seed, so repeated calls get the same numbers. Putting Chance back
    // lets later noises go on as if Make had drawn nothing.
    const Random Sides = std::exchange(Chance, Random(1));
    Sound Made = Make();
    Chance = Sides;
    return Made;
}
