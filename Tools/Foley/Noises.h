#pragma once

#include "Tools/Foley/Bodies.h"
#include "Tools/Foley/Sound.h"

#include <functional>

// What a foley artist does. All of it is equally loud, so that * weighs it: Hit(Door) + Hit(Clasp) * 0.3.

// With things
Sound Hit(const Body& Thing, double Softness = 1.0);                         // 3 is three times as soft as usual, and duller
Sound Settle(const Body& Thing, double Seconds);                             // it's put down, and bounces until it lies still
Sound Rattle(const Body& Thing, const Curve& PerSecond, double Seconds);     // many of the kind: keys, links, gravel, loose parts
Sound Scrape(const Body& Thing, double Seconds);                             // it's drawn along another
Sound Snap(const Body& Thing, double Seconds = 0.04);                        // it lets go, slides and stops: a latch, a bolt
Sound Creak(const Body& Thing, const Curve& SlipsPerSecond, double Seconds); // 20 crack, 100 creak, and 700 squeal
Sound Groan(const Body& Thing, double SlipsPerSecond, double Seconds);       // under load it slips, ever faster, and holds again
Sound Ring(const Body& Thing, const Sound& Touches);                         // whatever touches it, and however often
Sound Touch(const Body& Thing, double Softness = 1.0);                       // what it feels when it is hit

// With cloth, grass, air and water
Sound Thud(double Hertz = 90.0, double Seconds = 0.1);         // something heavy and soft comes down
Sound Cloth(double Seconds, double Hertz = 2200.0);            // it's drawn over itself; the thicker, the lower
Sound Brush(double Lowest, double Highest, double Seconds);    // a sole, blades of grass, a sheet of paper, a match
Sound Swish(double Lowest, double Highest, double Seconds);    // what is swung
Sound Air(const Curve& Hertz, double Octaves, double Seconds); // a breath, steam
Sound Bubbles(const Curve& PerSecond, double Lowest, double Highest, double Seconds);

// Many small noises, by chance
Sound Rustle(const Curve& PerSecond, double Seconds, double Softness = 2.0);         // leaves and threads touch
Sound Crunch(const Curve& PerSecond, double Lowest, double Highest, double Seconds); // grains, blades or fibres give way
Sound Crackle(const Curve& PerSecond, double Seconds);                               // paper, fire and sparks: sharp, but mostly soft

// With nothing at all
Sound Hiss(double Seconds);
Sound Murmur(double Seconds);                                            // a hiss that is the softer the higher, as earth and fire make it
Sound Tone(const Curve& Hertz, double Seconds, double Brightness = 0.0); // 0 is as pure as a whistle, 1 as sharp as a saw

// With any of these
Sound Swell(Sound Made, double Seconds);            // for so long, and then it dies away until its end
Sound Flicker(const Sound& Made, double PerSecond); // never steady, as flames and steam are
Sound Repeat(const Curve& PerSecond, double Seconds, double Unevenness, const std::function<Sound()>& Make); // uneven by such a share
Sound InFront(const std::function<Sound()>& Make); // heard the same by both ears, however wide the rest is
