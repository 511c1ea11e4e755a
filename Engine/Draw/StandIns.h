#pragma once

#include "Engine/Math/Vector2.h"

#include <functional>
#include <map>
#include <memory>
#include <string>
#include <vector>

class Canvas;

// A picture or film whose file is missing, where its node would show it.
struct MissingArt
{
    const std::string& Path;
    Rect Area;
    bool bIsFilm = false;
    double Share = 0.0; // of its film or its frames that has passed
    std::string Text{}; // as its node was told
    std::string Thing{};
    std::shared_ptr<const void>& Held; // stays as long as the node
};

// Takes the place of a missing font: the first of these files that is installed.
struct FontStandIn
{
    std::vector<const char*> Names;
    double Scale = 1.0; // makes it look as large as the missing one
};

// What a game shows while files are missing, which it sets once. Without it there is nothing to see in their place.
struct StandIns
{
    static inline std::function<bool(Canvas&, const MissingArt&)> Draw;    // returns whether it moves with its film
    static inline std::function<Vector2(const std::string& Path)> GetSize; // of a picture
    static inline std::map<std::string, FontStandIn> Fonts;

    // Missing pictures count as there, with the size of what stands in for them: so the game can be seen as it will be.
    static inline bool bPassForArt = false;
};
