#pragma once

#include <string>
#include <vector>

// One sound as a scene gives it.
struct SoundCue
{
    std::string Name;
    double Volume = 1.0;
    double Pitch = 1.0;
    double PitchVariance = 0.0; // the pitch is drawn anew within this each time
    double FadeInTime = 0.0;
};

// What the player walks on, and so which footsteps may be heard on the way to another scene.
enum class Steps { None, Grass, Dirt, Wood, Ladder, Leaves, Carpet, GrassLong, MetalLadder, MetalPlatform, Concrete, Stairs, Tiles };

// Plays three footsteps by chance; below 0 it is the ground's usual chance.
void PlayFootsteps(Steps Ground, double ChanceToPlay = -1.0, double PitchIncrease = 0.0);

// The sounds of a place: a bed that goes on from scene to scene, and sounds that come now and then.
enum class Ambience { Act1Exterior, Act1Campsite, Act2Exterior, Act3Exterior, Act3Farmhouse, Act3TowerTop };

// What already plays is left alone; only the bed takes on its volume.
void PlayAmbience(Ambience Place);
void CancelAmbience(Ambience Place, bool bKeepBed = false);
