#pragma once

#include "Scripts/Scene/BaseGameScene/BuiltScene.h"

#include <array>

// The balance scale in the kitchen. Four things can lie on its plates, and the progress tells where each is.
namespace KitchenScale
{
struct Thing
{
    std::string Name; // of its pictures
    std::string Item;
    std::string Key;
    double Weight;
    double Foot; // how far down in its picture it stands on a plate
    SoundCue Placed;
    SoundCue Taken;
};
extern const std::array<Thing, 4> Things;

struct Plate
{
    int Number;
    std::string Name;
    std::string Value;  // of the key of what lies on it
    double Sinks = 1.0; // as the beam turns to the right
};
extern const std::array<Plate, 2> Plates;

// What lies on the plates, from the back to the front of each.
struct Load
{
    int Number; // of the thing
    const Thing& What;
    const Plate& On;
};
std::vector<Load> GetLoad();

// What the right plate bears more than the left one, as far as the beam can turn. What the player holds weighs nothing.
double Weigh(const std::string& HeldName = "");

// The same as it was when something was last laid on or taken off.
double GetWeight();

// Of the beam, in degrees, for a weight.
double GetAngle(double Weight);

// The beam turns about its pivot, and a pointer slides along the dial on it. For each 10 degrees it goes this far, and it lies that far
// below the pivot, in shares of the beam's size.
void ShowBeam(BuiltScene& Scene, const Placement& Beam, Vector2 Pointer, double BeamAngle, double PointerAngle);
}
