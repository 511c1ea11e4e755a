/*
 * Holds tables of footsteps and of the sounds of places, and starts or stops them through the
 * sound controller. PlayFootsteps looks up the ground and decides by chance whether a sequence is
 * heard. PlayAmbience starts a place's bed and its random sequences, and CancelAmbience takes the
 * same table entry to end them. The tables are constant, so nothing is remembered here about what
 * plays; the caller must cancel with the place that it started.
 */
#include "Scripts/Scene/BaseGameScene/SceneSounds.h"

#include "Engine/System/Program.h"
#include "Scripts/Controller/Audio/Sound/SoundController.h"
#include "Scripts/Manager/Managers.h"

#include <map>

namespace
{
// One ground's row: Set goes into the file names, Gap is the time between steps, and Chance counts
// only when the caller gives none.
struct Footsteps
{
    const char* Set;
    double Gap;
    double Volume;
    double Pitch;
    double Chance = 0.15;
    double PitchVariance = 0.0;
};

// Steps::None has no row, which is how PlayFootsteps comes to be silent for it. Only GrassLong and
// MetalLadder go beyond the first four fields; the others keep a chance of 0.15 and a fixed pitch.
const std::map<Steps, Footsteps> AllFootsteps = {
    {Steps::Grass, {"1", 0.6, 0.055, 0.95}},
    {Steps::Dirt, {"2", 0.6, 0.05, 0.95}},
    {Steps::Wood, {"3", 0.6, 0.065, 1.15}},
    {Steps::Ladder, {"5", 0.525, 0.2, 1.0}},
    {Steps::Leaves, {"6", 0.6, 0.08, 1.0}},
    {Steps::Carpet, {"7", 0.6, 0.055, 1.15}},
    {Steps::GrassLong, {"8", 0.6, 0.09, 1.0, 0.22}},
    {Steps::MetalLadder, {"9", 0.485, 0.04, 0.8, 0.15, 0.05}},
    {Steps::MetalPlatform, {"10", 0.575, 0.0325, 0.9}},
    {Steps::Concrete, {"11", 0.575, 0.115, 0.95}},
    {Steps::Stairs, {"12", 0.575, 0.1, 0.95}},
    {Steps::Tiles, {"13", 0.6, 0.105, 0.95}},
};

// What one place sounds like. Sequences are started and cancelled by their own names, while Gusts
// lists single sound names, because those are faded out as sounds already under way.
struct AmbienceSet
{
    std::string Bed;
    double BedVolume;
    double SequenceVolume;
    std::vector<RandomSounds> Sequences;
    std::vector<std::string> Gusts; // long sounds that fade when the place is left
};

// The same sounds with ascending numbers, all in one part of the window.
std::vector<PlacedSound> Numbered(const std::string& Name, const std::vector<double>& Volumes, double From, double To)
{
    std::vector<PlacedSound> Sounds;
    for (const double Volume : Volumes)
    {
        // The size before the push gives the number, so counting starts at 1: "sfx_nature_owl1_0"
        // with three volumes gives "sfx_nature_owl1_01" to "sfx_nature_owl1_03". A Name that ends
        // in "0" suits at most nine sounds, as the tenth would end in "010".
        Sounds.push_back({Name + std::to_string(Sounds.size() + 1), Volume, From, To});
    }
    return Sounds;
}

// Written out in full because the numbers jump from 04 to 06, which Numbered can't do. The 40 and
// 110 are the shortest and longest delay.
const RandomSounds Birds3{"birds3",
                          40,
                          110,
                          {{"sfx_nature_birds3_01", 0.25, 0.1, 0.9},
                           {"sfx_nature_birds3_02", 0.65, 0.1, 0.9},
                           {"sfx_nature_birds3_03", 0.115, 0.1, 0.9},
                           {"sfx_nature_birds3_04", 0.15, 0.1, 0.9},
                           {"sfx_nature_birds3_06", 0.065, 0.1, 0.9}}};
const RandomSounds Birds2{"birds2", 45, 90, Numbered("sfx_nature_birds2_0", {0.25, 0.25, 0.25, 0.25, 0.25}, 0.1, 0.9)};
const RandomSounds Owl{"owl1", 100, 250, Numbered("sfx_nature_owl1_0", {0.45, 0.65, 0.65}, 0.2, 0.65)};
const RandomSounds FallingLeaves{"fallingleaves", 22, 36, Numbered("sfx_nature_fallingleaves_0", {0.65, 0.25, 0.4, 0.45}, 0.1, 0.9)};
const RandomSounds Gust{"gust", 50, 120, Numbered("ambience_gust_0", {0.175, 0.2, 0.175}, 0.2, 0.8), 1.0, 0.1};
const RandomSounds Crows{
    "crows",
    40,
    70,
    {{"sfx_nature_crow_01", 0.35, 0.1, 0.9}, {"sfx_nature_crow_03", 0.2, 0.2, 0.8}, {"sfx_nature_crow_05", 0.4, 0.2, 0.8}}};
const RandomSounds TreeCreak{"treecreak", 30, 70, Numbered("sfx_nature_treecreak_0", {0.03, 0.03, 0.03, 0.03}, 0.1, 0.9), 0.75};
const RandomSounds Creepy{"creepy", 300, 500, {{"sfx_nature_creepy_01", 0.2, 0.2, 0.8}, {"sfx_nature_wolfhowl_01", 0.375, 0.1, 0.9}}};

// The tower's sequences differ only in name, delays, sound and volume. Each has three numbered
// sounds of equal volume in the middle of the window, from 0.3 to 0.7.
RandomSounds TowerTop(const std::string& Name, double DelayMin, double DelayMax, const std::string& Sound, double Volume)
{
    return {Name, DelayMin, DelayMax, Numbered(Sound, {Volume, Volume, Volume}, 0.3, 0.7), 1.25, 0.65, 0.075};
}

// The same names that Gust builds with Numbered. A fourth volume there needs a fourth name here,
// or that sound would not fade when the place is left.
const std::vector<std::string> ForestGusts = {"ambience_gust_01", "ambience_gust_02", "ambience_gust_03"};

// Copies the constants above, so they must stay higher up in this file: within one file, such
// objects are initialised from top to bottom. Names such as "owl1" and "crows" occur in several
// places with different volumes, and cancelling goes by that name alone.
const std::map<Ambience, AmbienceSet> AllAmbience = {
    {Ambience::Act1Exterior,
     {"ambience_forest_03", 0.065 * 1.35, 1.35 * 1.25, {Birds3, Owl, FallingLeaves, Gust, Crows, TreeCreak}, ForestGusts}},
    {Ambience::Act1Campsite, {"ambience_forest_03", 0.065 * 1.15, 1.15 * 1.25, {Owl, FallingLeaves, Gust, Crows, TreeCreak}, ForestGusts}},
    {Ambience::Act2Exterior,
     {"ambience_forest_03", 0.065 * 1.35, 1.35 * 1.25, {Birds3, Birds2, Owl, FallingLeaves, Creepy, Gust, Crows, TreeCreak}, ForestGusts}},
    {Ambience::Act3Exterior,
     {"ambience_field_01",
      0.0105 * 1.15,
      1.15 * 1.25,
      {{"crickets", 17, 30, Numbered("sfx_nature_crickets_0", {0.175, 0.065, 0.0975, 0.195}, 0.2, 0.8)},
       Creepy,
       {"fieldgust", 35, 75, Numbered("ambience_fieldgust_0", {0.275, 0.275, 0.275}, 0.2, 0.8), 1.0, 0.1},
       {"valleygust", 45, 120, Numbered("ambience_valleygust_0", {0.075, 0.08}, 0.4, 0.6), 1.0, 0.1},
       {"owl1", 100, 250, Numbered("sfx_nature_owl1_0", {0.45, 0.475, 0.475}, 0.2, 0.65)},
       {"fallingleaves", 22, 36, Numbered("sfx_nature_fallingleaves_0", {0.5, 0.225, 0.4, 0.425}, 0.1, 0.9)},
       {"crows",
        55,
        90,
        {{"sfx_nature_crow_01", 0.4, 0.1, 0.9},
         {"sfx_nature_crow_06", 0.25, 0.2, 0.8},
         {"sfx_nature_crow_07", 0.2, 0.2, 0.8},
         {"sfx_nature_crow_08", 0.3, 0.2, 0.8}}}},
      {"ambience_fieldgust_01", "ambience_fieldgust_02", "ambience_fieldgust_03", "ambience_valleygust_01", "ambience_valleygust_02"}}},
    {Ambience::Act3Farmhouse,
     {"",
      0.0,
      2.25,
      {{"footsteps", 120, 200, Numbered("sfx_action_footstepupstairs_0", {0.6, 0.255, 0.3}, 0.15, 0.85)},
       {"creaks",
        20,
        40,
        {{"sfx_door_creak_01_1", 0.0385, 0.15, 0.85},
         {"sfx_door_creak_01_2", 0.09, 0.15, 0.85},
         {"sfx_door_creak_01_3", 0.085, 0.15, 0.85},
         {"sfx_door_creak_01_4", 0.035, 0.15, 0.85},
         {"sfx_door_creak_02_1", 0.055, 0.15, 0.85},
         {"sfx_door_creak_02_2", 0.165, 0.15, 0.85}}}},
      {}}},
    {Ambience::Act3TowerTop,
     {"ambience_wind_01",
      0.15,
      1.15,
      {TowerTop("rattle", 4, 11, "sfx_machine_rattle_01_", 0.12), TowerTop("creak2", 10, 18, "sfx_machine_metalcreak_02_", 0.175),
       TowerTop("creak3", 6, 12, "sfx_machine_metalcreak_03_", 0.1)},
      {}}},
};
}

void PlayFootsteps(Steps Ground, double ChanceToPlay, double PitchIncrease)
{
    const auto Found = AllFootsteps.find(Ground);
    if (Found == AllFootsteps.end())
    {
        return;
    }
    const Footsteps& Walk = Found->second;
    Random& Chance = Program::Get().Chance;
    // A ChanceToPlay of 0 or more replaces the ground's own chance, so 0.0 is a real value and not
    // the default.
    if (Chance.Real() < (ChanceToPlay < 0.0 ? Walk.Chance : ChanceToPlay))
    {
        const std::string Name = std::string("sfx_action_footstep") + Walk.Set;
        // The variance works both ways: a MetalLadder with no increase gets a pitch between 0.75
        // and 0.85. It is drawn once, so all three steps share it.
        const double Pitch = Walk.Pitch + PitchIncrease + Chance.Real(-Walk.PitchVariance, Walk.PitchVariance);
        SoundControllerRef()->PlaySoundSequence({Name + "_01", Name + "_02", Name + "_03"}, Walk.Gap, Walk.Gap, true, Walk.Volume, 0.0,
                                                Pitch);
    }
}

void PlayAmbience(Ambience Place)
{
    // A place without a row would make at() throw, so a new Ambience needs its entry in
    // AllAmbience too.
    const AmbienceSet& Set = AllAmbience.at(Place);
    if (!Set.Bed.empty())
    {
        SoundControllerRef()->PlayAmbientSound(Set.Bed, Set.BedVolume, 0.0, 1.0, true);
    }
    for (const RandomSounds& Played : Set.Sequences)
    {
        SoundControllerRef()->PlayRandomRepeatedDelayedSound(Played, Set.SequenceVolume);
    }
}

void CancelAmbience(Ambience Place, bool bKeepBed)
{
    const AmbienceSet& Set = AllAmbience.at(Place);
    for (const RandomSounds& Played : Set.Sequences)
    {
        // Takes the sequence's name and not those of its sounds, the key under which it was handed
        // over in PlayAmbience.
        SoundControllerRef()->CancelRandomRepeatedDelayedSound(Played.Name);
    }
    // Cancelling a sequence is not enough for long sounds that have already begun, so they are
    // faded by name, even when the bed is kept.
    SoundControllerRef()->FadeOutPositionalSounds(Set.Gusts);
    // Keeping the bed suits a move between places that share one, as Act1Exterior and Act2Exterior
    // do with "ambience_forest_03".
    if (!bKeepBed && !Set.Bed.empty())
    {
        SoundControllerRef()->StopAmbientSoundNamed(Set.Bed, 0.5);
    }
}
