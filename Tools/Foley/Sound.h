#pragma once

#include "Engine/System/Random.h"

#include <vector>

// Sounds in the making. They are put together like numbers: A + B are heard at once, A * 0.5 is half as loud.
constexpr double Rate = 44100.0; // samples a second

class Sound
{
public:
    Sound() = default;
    explicit Sound(double Seconds) : Samples(static_cast<std::size_t>(Seconds * Rate), 0.0f) {}

    double GetLength() const { return static_cast<double>(Samples.size()) / Rate; }
    void Add(const Sound& Other, double At = 0.0, double Volume = 1.0); // from that second on

    std::vector<float> Samples;
};

Sound operator+(Sound Left, const Sound& Right);
Sound operator*(Sound Left, double Volume);
Sound Later(double Seconds, const Sound& Made);

// What changes while a sound lasts: a value, then by turns a moment and the value there. Curve(300.0, 0.5, 400.0) rises from 300 to 400 in
// half a second and stays there.
class Curve
{
public:
    template <class... Numbers>
    Curve(double First, Numbers... Others) : Points{First, static_cast<double>(Others)...}
    {}

    double At(double Seconds) const;

private:
    std::vector<double> Points;
};

// Chance, which begins anew with each sound: the same name gives the same sound.
extern Random Chance;
double Between(double Low, double High); // a pitch, as likely high as low

// Louder and softer
Sound Even(Sound Made); // as loud as any other, so that layers can be weighed
Sound Shape(Sound Made, const Curve& Volume);

// Brighter and duller
Sound Below(Sound Made, const Curve& Hertz);                // dull: what is higher is taken away
Sound Above(Sound Made, const Curve& Hertz);                // thin: what is lower is taken away
Sound Around(Sound Made, const Curve& Hertz, double Width); // what lies within so many octaves

// Somewhere
Sound InRoom(const Sound& Made, double Seconds, double Share); // with an echo that dies away in that time
Sound Indoors(const Sound& Made);
Sound Outdoors(const Sound& Made);

// Again and again, without a seam
Sound Loop(const Sound& Made, double Seconds);    // what is steady: its last seconds run into its beginning
Sound Endless(const Sound& Made, double Seconds); // what comes in beats: those that ring on after that time do so at the beginning
