#pragma once

#include "Engine/System/Value.h"

#include <filesystem>
#include <string>

class InventoryManager;

// What the progress keeps of a photo.
struct Photo
{
    std::string ID;         // names its file
    double Tilt = 0.0;      // on its page of the album, in degrees
    int AttachmentType = 1; // what holds it there: tapes from 1 to 6, a paper clip is 7
    int FrameType = 1;      // from 1 to 3
};

// The photos that the player has taken, in their order: their files and what the progress says of them. The camera, the album and the
// start of a new game all go through it.
class PhotoStore
{
public:
    static constexpr int MaxPhotos = 24;
    static constexpr const char* FileStart = "Screenshot-"; // of the names of all photos

    explicit PhotoStore(InventoryManager& PassedProgress) : Progress(PassedProgress) {}

    // Whatever a damaged save holds, these are numbers that fit.
    int GetCount() const;
    Photo GetPhoto(int Index) const;

    static std::filesystem::path GetFile(const std::string& ID);

    void Append(const Photo& Taken);
    void Remove(int Index); // the later ones move up
    void Clear();

    // What is left when the game was killed while it took a photo. A whole photo stays, though no key names it: another save may.
    void DeleteUnfinished();

private:
    void Write(int Index, const Value& Data, const Value& ID);

    InventoryManager& Progress;
};
