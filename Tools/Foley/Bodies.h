#pragma once

// A thing that rings when it is hit, rubbed or bent. Its tones lie at random between the lowest and the highest, and the higher they are,
// the sooner they are silent. With hundreds of them none is heard alone: it knocks and clacks, and doesn't ring.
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
constexpr Body Lid{110.0, 7000.0, 300, 0.35, 0.3};   // of a box, a drawer
constexpr Body Piece{150.0, 6000.0, 200, 0.05, 0.4}; // of a puzzle
constexpr Body Boards{110.0, 3000.0, 30, 0.08, 1.5}; // a floor, which boots touch
constexpr Body Trunk{90.0, 1000.0, 16, 0.2, 0.4};
constexpr Body Timber{110.0, 5500.0, 40, 0.13, 0.4};
constexpr Body Crate{90.0, 2800.0, 24, 0.14, 0.7};
constexpr Body Plank{130.0, 6500.0, 44, 0.18, 0.2};
constexpr Body Log{300.0, 3500.0, 12, 0.09, 0.7}; // for the fire
constexpr Body Peg{450.0, 5500.0, 32, 0.055, 0.35};
constexpr Body Chip{500.0, 6000.0, 30, 0.03, 0.1};
constexpr Body Twig{900.0, 5200.0, 8, 0.03, 0.4};

// Of metal, built of sheets and girders
constexpr Body Plate{90.0, 9000.0, 400, 0.5, 0.2};    // thick: a stove, a hatch, the hood of a truck
constexpr Body Panel{120.0, 11000.0, 400, 0.5, 0.12}; // thin: a locker, a cabinet
constexpr Body Sheet{120.0, 6000.0, 44, 0.35, 0.5};   // a barrel, a platform
constexpr Body Girder{170.0, 8000.0, 50, 0.45, 0.2};
constexpr Body Mast{80.0, 5000.0, 90, 0.25, 0.2}; // many girders, bolted together
constexpr Body Rung{350.0, 6000.0, 10, 0.3, 0.4}; // of a ladder
constexpr Body Bars{220.0, 9500.0, 44, 0.7, 0.12};
constexpr Body Vane{800.0, 9000.0, 20, 1.6, 0.1}; // on its pole, in the wind

// Of metal, and as large as a hand
constexpr Body Iron{480.0, 10000.0, 44, 0.35, 0.15};   // what a smith makes
constexpr Body Steel{900.0, 11000.0, 50, 0.32, 0.1};   // tools
constexpr Body Kettle{420.0, 8000.0, 34, 0.35, 0.2};   // and other hollow things
constexpr Body Blade{400.0, 9000.0, 90, 0.1, 0.1};     // of a saw, thin and wide
constexpr Body Link{320.0, 6300.0, 36, 0.12, 0.2};     // of a heavy chain, where each damps the next
constexpr Body Chain{2000.0, 10000.0, 14, 0.25, 0.08}; // a light one
constexpr Body Key{2600.0, 11000.0, 28, 0.2, 0.06};

// In locks and machines
constexpr Body Bolt{130.0, 9500.0, 60, 0.2, 0.1};      // thick
constexpr Body Lock{200.0, 9000.0, 300, 0.06, 0.1};    // with the case around it
constexpr Body Latch{800.0, 12000.0, 250, 0.05, 0.08}; // a spring and a tongue
constexpr Body Clasp{260.0, 11000.0, 44, 0.14, 0.08};
constexpr Body Cog{1000.0, 10000.0, 44, 0.09, 0.12};
constexpr Body Pinion{200.0, 4500.0, 40, 0.03, 0.4}; // the small gear of a starter
constexpr Body Exhaust{50.0, 2400.0, 48, 0.13, 2.5}; // the pipes and the block of a motor
constexpr Body Button{500.0, 6000.0, 28, 0.04, 0.25};
constexpr Body Case{230.0, 1800.0, 20, 0.05, 1.0}; // what switches and locks are built into

// Where parts turn
constexpr Body Hinge{500.0, 10000.0, 250, 0.03, 0.1};  // of a wooden door
constexpr Body Spindle{400.0, 6500.0, 100, 0.12, 0.1}; // of a gate, a handle, a valve
constexpr Body Rust{130.0, 8000.0, 40, 0.1, 0.1};

// Of something else
constexpr Body Stone{280.0, 5200.0, 28, 0.05, 0.3};
constexpr Body Glass{1100.0, 9500.0, 8, 0.3, 0.2};
constexpr Body Card{60.0, 7000.0, 50, 0.07, 0.2};   // and cardboard
constexpr Body Heel{180.0, 3000.0, 16, 0.035, 1.0}; // on hard ground, which keeps still itself
