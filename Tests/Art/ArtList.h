#pragma once

#include "Engine/Draw/Canvas.h"

#include <filesystem>
#include <functional>
#include <map>
#include <string>
#include <vector>

// Finds out what those have to know who make the pictures and films, by looking at the game from outside. As long as it lives, missing
// pictures count as there, so it sees the game as it will be.
class ArtList : private Canvas
{
public:
    ArtList();
    ~ArtList() override;

    // Notes what there is on a node and below it, hidden or not, in a window of 1920 x 1080 pixels.
    void LookAt(const Node& Start);

    // The same for a lock whose parts all stand on this position. The first is 0.
    void LookAtPosition(const Node& Lock, int Position);

    // Whether pictures are missing that no look can have seen.
    bool KnowsMore() const { return bKnowsMore; }

    // A line for each file that is missing or has to be changed.
    std::vector<std::string> GetLines() const;

private:
    struct Art
    {
        Vector2 Size;                       // the largest at which it was seen
        Vector2 CardSize;                   // in the table of cards
        IntPair Sheet{1, 1};                // columns and rows of frames
        std::vector<int> Positions;         // of a wheel: the frames that show them
        bool bIsSeen = false;               // with nothing large before it
        std::map<std::string, Rect> Behind; // what it has covered, and where, as fractions of it
    };

    // Where it looks. Only what lies on the same screen belongs together.
    struct Spot
    {
        DrawState State;
        int Depth = 0;
        const Node* Screen = nullptr;
        Vector2 Lift{1.0, 1.0}; // how much larger things are in the hand
    };

    struct Sight
    {
        std::string Path;
        Spot At;
        Rect Area;
        int Frame = 0;
        bool bCovers = false;
    };

    void Visit(const Node& Start, Spot At);
    void Note(const std::string& Path, Vector2 Size, IntPair Sheet = {1, 1});
    void FindCovered(const Sight& Lower, std::span<const Sight> Above);
    std::vector<std::string> GetHidden(const Art& Shown) const;
    std::string Describe(const Art& Shown) const;
    std::string FindFaults(const std::filesystem::path& File, const Art& Shown) const;

    void Picture(Texture& Source, Rect Target, Rect Part) override;
    void Mesh(Texture* Source, std::span<const Vertex> Vertices) override;
    void Fill(Rect, Colour) override {}
    bool Prepare(Texture&, bool) override { return true; }
    DrawState& GetState() override { return Now.State; }

    const std::function<Vector2(const std::string& Path)> GetCardSize;
    std::map<std::string, Art> All;
    std::vector<Sight> Sights; // of the last look
    Spot Now;
    bool bKnowsMore = false;
};
