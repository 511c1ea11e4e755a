#pragma once

#include "Scripts/Controller/Audio/Sound/SoundCue.h"

#include <string>
#include <vector>

// What comes of items that the player puts together: a new item, or only a remark.
struct Recipe
{
    std::vector<std::string> Items;
    std::string Result;
    std::vector<std::string> Keys; // of the progress, which become "combined"
    std::vector<SoundCue> Sounds;
    std::string Remark; // said in place of combining: the player keeps the items
};

// The recipe for exactly these items, in any order; null when there is none.
const Recipe* FindRecipe(const std::vector<std::string>& Items);
