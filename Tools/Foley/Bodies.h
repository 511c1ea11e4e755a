#pragma once

// A thing that rings when it is hit, rubbed or bent. Its tones lie at random between the lowest and the highest, and the higher they are,
// the sooner they are silent.
struct Body
{
    double Lowest;  // Hertz
    double Highest; // Hertz
    int Tones;
    double Ringing;  // seconds until the lowest tone is silent
    double Softness; // how long it touches what usually touches it, in thousandths of a second
};

Body Bigger(const Body& Thing, double Times); // another one of the kind

// Of wood
constexpr Body Door{50.0, 7000.0, 400, 0.6, 0.3};
constexpr Body Boards{110.0, 3000.0, 30, 0.08, 1.5}; // a floor, which boots touch
constexpr Body Timber{110.0, 5500.0, 40, 0.13, 0.4};
constexpr Body Crate{90.0, 2800.0, 24, 0.14, 0.7};
constexpr Body Plank{130.0, 6500.0, 44, 0.18, 0.2};
constexpr Body Peg{450.0, 5500.0, 32, 0.055, 0.35};
constexpr Body Twig{900.0, 5200.0, 8, 0.03, 0.4};

// Of iron
constexpr Body Sheet{120.0, 6000.0, 44, 0.35, 0.5}; // of a barrel or the hood of a truck
constexpr Body Girder{170.0, 8000.0, 50, 0.45, 0.2};
constexpr Body Tin{150.0, 9500.0, 60, 0.3, 0.15}; // thin doors, cans and boxes
constexpr Body Bars{220.0, 9500.0, 44, 0.7, 0.12};
constexpr Body Iron{480.0, 10000.0, 44, 0.35, 0.15}; // what a smith makes
constexpr Body Bolt{130.0, 9500.0, 60, 0.2, 0.1};    // thick, in a lock or a machine
constexpr Body Clasp{260.0, 11000.0, 44, 0.14, 0.08};
constexpr Body Cog{1000.0, 10000.0, 44, 0.09, 0.12};
constexpr Body Steel{900.0, 11000.0, 50, 0.32, 0.1}; // tools

// Where parts turn: the hinges of wooden doors, and what is rusty
constexpr Body Hinge{500.0, 10000.0, 250, 0.03, 0.1};
constexpr Body Rust{130.0, 8000.0, 40, 0.1, 0.1};

// Of something else
constexpr Body Stone{280.0, 5200.0, 28, 0.05, 0.3};
constexpr Body Glass{1100.0, 9500.0, 8, 0.3, 0.2};
constexpr Body Card{60.0, 7000.0, 50, 0.07, 0.2};
constexpr Body Button{500.0, 6000.0, 28, 0.04, 0.25};
constexpr Body Case{230.0, 1800.0, 20, 0.05, 1.0}; // what switches and locks are built into
