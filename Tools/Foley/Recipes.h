#pragma once

#include "Tools/Foley/Sound.h"

#include <functional>
#include <string>
#include <vector>

// How the files of one kind of noise are made: those whose names begin so and go on with one of the endings. Each comes out a little
// different. All files are equally loud but for their volume, which makes up for the one at which the game plays them, where that is
// unusual. What is wide is heard differently by each ear.
struct Recipe
{
    std::string Name;
    std::string Endings;
    std::function<Sound()> Make;
    double Volume = 1.0;
    bool bIsWide = false;
};

using Recipes = std::vector<Recipe>;

extern const Recipes Actions;
extern const Recipes Doors;
extern const Recipes Things;
extern const Recipes Machines;
extern const Recipes Nature;
extern const Recipes Songs;
extern const Recipes Films;

// What is heard in films, too
Sound Fire(double Seconds); // comes out two seconds shorter, without a seam
Sound Motor(const Curve& FiringsPerSecond, double Seconds);
