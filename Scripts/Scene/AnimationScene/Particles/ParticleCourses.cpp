/*
 * Keeps the named colour ramps and life curves that effects refer to. Each table is built at the
 * first call of its function and lives until the program ends, so the returned references stay
 * valid. Points pair a share of the particle's life, from 0 to 1, with a value; Fade and Wave
 * generate such points, and Find does the lookup for both tables.
 */
#include "Scripts/Scene/AnimationScene/Particles/ParticleCourses.h"

#include "Engine/System/Console.h"

#include <map>

// One colour that comes and goes.
static ColourRamp Fade(Colour Shade, const LifeCurve& Alpha)
{
    ColourRamp Ramp;
    for (const LifeCurve::Point& Each : Alpha.Points)
    {
        Ramp.Points.push_back({Each.Share, Shade.WithAlpha(Each.Value)});
    }
    return Ramp;
}

// Count must be at least 1, as it ends up in a divisor. Wave(0.9, 0.1, 2) gives 33 points between
// 0.8 and 1.0.
static LifeCurve Wave(double Middle, double Height, int Count)
{
    constexpr int StepsPerWave = 16;
    const int Steps = Count * StepsPerWave;
    LifeCurve Curve;
    // The last step is included so that the curve reaches share 1.0.
    for (int Step = 0; Step <= Steps; ++Step)
    {
        const double Value = Middle + Height * std::sin(2.0 * Pi * Step / StepsPerWave);
        // The cast comes before the division; in integers every share but the last would be 0.
        Curve.Points.push_back({static_cast<float>(Step) / Steps, static_cast<float>(Value)});
    }
    return Curve;
}

template <class T>
static const T& Find(const std::map<std::string, T>& Table, const std::string& Name)
{
    const auto Found = Table.find(Name);
    if (Found == Table.end())
    {
        ReportMissing("particle course " + Name);
        // A missing name is reported and gets the entry that sorts first, not the one written
        // first: for ramps that is "ember_colorramp_01". The table must not be empty.
        return Table.begin()->second;
    }
    return Found->second;
}

const ColourRamp& GetColourRamp(const std::string& Name)
{
    // Keys must match the callers' spelling letter for letter, "flloatingdust_colorramp_01"
    // included.
    static const std::map<std::string, ColourRamp> Ramps = {
        {"pollen_colorramp_01", Fade({1.0, 0.97, 0.86}, {{{0.0, 0.0}, {0.15, 1.0}, {0.8, 1.0}, {1.0, 0.0}}})},
        {"flloatingdust_colorramp_01", Fade({1.0, 0.96, 0.9}, {{{0.0, 0.0}, {0.3, 0.8}, {0.5, 0.4}, {0.7, 0.8}, {1.0, 0.0}}})},
        {"fog_colorramp_01", Fade({0.95, 0.97, 1.0}, {{{0.0, 0.0}, {0.3, 1.0}, {0.6, 1.0}, {1.0, 0.0}}})},
        {"smoke_colorramp_01", Fade({0.86, 0.86, 0.88}, {{{0.0, 0.0}, {0.12, 1.0}, {0.5, 0.6}, {1.0, 0.0}}})},
        {"ember_colorramp_01", Fade({1.0, 0.55, 0.2}, {{{0.0, 0.0}, {0.1, 1.0}, {1.0, 0.0}}})},
        {"spark_colorramp_01", Fade({1.0, 0.85, 0.6}, {{{0.0, 1.0}, {0.5, 1.0}, {1.0, 0.0}}})},
        {"rain_colorramp_01", Fade({0.85, 0.9, 1.0}, {{{0.0, 0.0}, {0.2, 1.0}, {0.8, 1.0}, {1.0, 0.0}}})},
        {"particle_alpha_01", Fade({}, {{{0.0, 0.0}, {0.15, 1.0}, {0.8, 1.0}, {1.0, 0.0}}})},
        {"particle_alpha_02", Fade({}, {{{0.0, 0.0}, {0.3, 0.8}, {0.5, 0.4}, {0.7, 0.8}, {1.0, 0.0}}})},
        {"particle_alpha_03", Fade({}, {{{0.0, 0.0}, {0.2, 1.0}, {0.8, 1.0}, {1.0, 0.0}}})},
        {"particle_alpha_04", Fade({}, {{{0.0, 0.0}, {0.3, 1.0}, {0.6, 1.0}, {1.0, 0.0}}})},
    };
    return Find(Ramps, Name);
}

const LifeCurve& GetLifeCurve(const std::string& Name)
{
    static const std::map<std::string, LifeCurve> Curves = {
        {"scale_curve_01", {{{0.0, 0.5}, {0.5, 0.85}, {1.0, 1.0}}}},
        {"scale_curve_02", {{{0.0, 0.75}, {1.0, 1.0}}}},
        {"scale_curve_04", {{{0.0, 0.15}, {0.3, 0.5}, {1.0, 1.0}}}},
        {"sin_curve_02", Wave(0.9, 0.1, 2)},
        {"sin_curve_04", Wave(0.0, 1.0, 4)},
    };
    return Find(Curves, Name);
}
