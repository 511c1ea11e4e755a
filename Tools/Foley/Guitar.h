#pragma once

#include "Tools/Foley/Sound.h"

#include <string>

// A song on a steel-string guitar, written down as the fingers go: "x02210 A - G Be3" holds a chord, by its frets from the low E string,
// which is left out here, to the high one, and then plucks, step by step, the A string, nothing, the G string, and the B string with the
// high one, which is called e, at its third fret. Notes with a fret of their own are the melody, and louder. To e1/3 the finger slides, and
// e12* is the bell that an open string is when a finger only touches it, at the fret 5, 7 or 12. Each line is a breath: it swells, and
// slows down towards its end, the last one most. Frets are counted from the capo.
Sound Guitar(double StepsPerMinute, int Capo, const std::string& Song);

// As a microphone in a small room hears it. What is loud is held back a little, and what dies away is kept up.
Sound Recorded(Sound Played);
