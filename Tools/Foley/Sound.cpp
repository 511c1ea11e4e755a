/*
 * Joins, weighs and filters sounds, which are plain rows of samples. Adding and delaying both end
 * in Sound::Add, which lengthens its target as needed. Shape and Filter ask a Curve for its value
 * at the second a sample stands for, and the three public filters differ only in damping and in
 * which output they keep. InRoom draws from the shared Chance, so the order of calls decides what
 * is heard.
 */
#include "Tools/Foley/Sound.h"

#include "Engine/Math/Vector2.h"

#include <algorithm>
#include <cmath>

Random Chance{0};

double Between(double Low, double High)
{
    // Even in octaves, not in Hertz: a draw of 0.5 between 100 and 400 gives 200. Low has to be
    // above zero.
    return Low * std::pow(High / Low, Chance.Real());
}

void Sound::Add(const Sound& Other, double At, double Volume)
{
    // At mustn't be negative, as it becomes an unsigned index.
    const auto Start = static_cast<std::size_t>(At * Rate);
    Samples.resize(std::max(Samples.size(), Start + Other.Samples.size()));
    for (std::size_t Index = 0; Index < Other.Samples.size(); ++Index)
    {
        Samples[Start + Index] += Other.Samples[Index] * static_cast<float>(Volume);
    }
}

Sound operator+(Sound Left, const Sound& Right)
{
    Left.Add(Right);
    return Left;
}

Sound operator*(Sound Left, double Volume)
{
    for (float& Sample : Left.Samples)
    {
        Sample *= static_cast<float>(Volume);
    }
    return Left;
}

Sound Later(double Seconds, const Sound& Made)
{
    Sound Moved;
    Moved.Add(Made, Seconds);
    return Moved;
}

double Curve::At(double Seconds) const
{
    double Start = 0.0;
    // For Curve(300.0, 0.5, 400.0), 0.25 is halfway to the first moment and gives 350; from 0.5 on
    // the loop finds nothing and the last value holds. Moments must ascend.
    for (std::size_t Next = 1; Next + 1 < Points.size(); Next += 2)
    {
        if (Seconds < Points[Next])
        {
            return std::lerp(Points[Next - 1], Points[Next + 1], (Seconds - Start) / (Points[Next] - Start));
        }
        Start = Points[Next];
    }
    return Points.back();
}

Sound Even(Sound Made)
{
    // Not zero, so that silence isn't divided by zero and stays silence.
    float Peak = 1e-9f;
    for (const float Sample : Made.Samples)
    {
        Peak = std::max(Peak, std::abs(Sample));
    }
    return std::move(Made) * (1.0 / Peak);
}

Sound Shape(Sound Made, const Curve& Volume)
{
    for (std::size_t Index = 0; Index < Made.Samples.size(); ++Index)
    {
        Made.Samples[Index] *= static_cast<float>(Volume.At(static_cast<double>(Index) / Rate));
    }
    return Made;
}

namespace
{
// A state variable filter, which stays sound while its frequency moves.
enum class Keeps { Low, High, Band };

Sound Filter(Sound Made, const Curve& Hertz, double Damping, Keeps What)
{
    double First = 0.0;
    double Second = 0.0;
    double Pull = 0.0;
    for (std::size_t Index = 0; Index < Made.Samples.size(); ++Index)
    {
        if (Index % 32 == 0)
        {
            // Looked up every 32 samples, which is less than a thousandth of a second. The limit
            // keeps the tangent finite, as it has no bound at half the Rate.
            Pull = std::tan(Pi * std::min(Hertz.At(static_cast<double>(Index) / Rate), Rate * 0.45) / Rate);
        }
        const double High = (Made.Samples[Index] - (Damping + Pull) * First - Second) / (1.0 + Pull * (Pull + Damping));
        const double Band = First + Pull * High;
        First = Band + Pull * High;
        const double Low = Second + Pull * Band;
        Second = Low + Pull * Band;
        // The band is 1 / Damping times too loud at its middle, which the factor makes up for.
        Made.Samples[Index] = static_cast<float>(What == Keeps::Low ? Low : What == Keeps::High ? High : Band * Damping);
    }
    return Made;
}
}

Sound Below(Sound Made, const Curve& Hertz)
{
    return Filter(std::move(Made), Hertz, 1.414, Keeps::Low);
}

Sound Above(Sound Made, const Curve& Hertz)
{
    return Filter(std::move(Made), Hertz, 1.414, Keeps::High);
}

Sound Around(Sound Made, const Curve& Hertz, double Width)
{
    // Turns octaves into damping: a width of 1 gives about 0.707.
    return Filter(std::move(Made), Hertz, 2.0 * std::sinh(std::log(2.0) / 2.0 * Width), Keeps::Band);
}

Sound InRoom(const Sound& Made, double Seconds, double Share)
{
    // Echoes at random moments, ever softer and duller, are heard as one room.
    Sound Room(Made.GetLength() + Seconds);
    // Echoes fall to a thousandth by the end, and the gaps between them widen, threefold after
    // half a second. Their random sign keeps them from piling up.
    for (double At = 0.004; At < Seconds; At += Chance.Real(0.0002, 0.0015) * (1.0 + 4.0 * At))
    {
        Room.Add(Made, At, (Chance.Integer(0, 1) ? 0.2 : -0.2) * std::pow(10.0, -3.0 * At / Seconds));
    }
    return Made + Below(std::move(Room), 3500.0) * Share;
}

Sound Indoors(const Sound& Made)
{
    return InRoom(Made, 0.4, 0.3);
}

Sound Outdoors(const Sound& Made)
{
    return InRoom(Made, 0.2, 0.2);
}

Sound Loop(const Sound& Made, double Seconds)
{
    // The result is shorter by the overlap: ten seconds with two of overlap give eight. Made must
    // be at least twice as long as the overlap.
    const auto Overlap = static_cast<std::size_t>(Seconds * Rate);
    const std::size_t Length = Made.Samples.size() - Overlap;
    Sound Round = Made;
    Round.Samples.resize(Length);
    for (std::size_t Index = 0; Index < Overlap; ++Index)
    {
        const double Turn = Pi / 2.0 * static_cast<double>(Index) / static_cast<double>(Overlap); // as loud as ever on the way
        Round.Samples[Index] = static_cast<float>(Made.Samples[Index] * std::sin(Turn) + Made.Samples[Length + Index] * std::cos(Turn));
    }
    return Round;
}

Sound Endless(const Sound& Made, double Seconds)
{
    Sound Round(Seconds);
    for (std::size_t Index = 0; Index < Made.Samples.size(); ++Index)
    {
        // With a length of 4.7 seconds, what sounds at 5.0 is added at 0.3.
        Round.Samples[Index % Round.Samples.size()] += Made.Samples[Index];
    }
    return Round;
}
