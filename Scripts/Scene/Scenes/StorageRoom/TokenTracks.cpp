/*
 * Keeps the board as a table of tracks and a table of points, and moves the two tokens on it.
 * CanGo only asks and Go moves without asking, so a caller has to ask first.
 */
#include "Scripts/Scene/Scenes/StorageRoom/TokenTracks.h"

#include "Scripts/Math/Grid.h"

#include <algorithm>

// Each is the lower place and the higher one.
static bool HasTrack(int From, int To)
{
    static const std::set<std::pair<int, int>> Tracks = {
        {0, 1},   {0, 6},   {1, 2},   {1, 7},   {2, 3},   {2, 8},   {2, 9},   {3, 4},   {3, 8},   {3, 9},   {4, 10},  {6, 12},
        {6, 29},  {7, 8},   {7, 12},  {7, 13},  {8, 9},   {8, 13},  {9, 10},  {9, 14},  {9, 15},  {10, 15}, {11, 17}, {11, 31},
        {12, 13}, {12, 18}, {13, 14}, {13, 19}, {14, 15}, {15, 20}, {16, 17}, {16, 21}, {16, 22}, {17, 22}, {18, 19}, {18, 24},
        {18, 30}, {19, 20}, {19, 24}, {20, 21}, {20, 26}, {21, 28}, {22, 23}, {22, 28}, {23, 32}, {24, 26}, {26, 27}, {27, 28}};
    // Each track is listed once, so a step from 29 to 6 is sorted to {6, 29} before the search,
    // and tracks run both ways.
    return Tracks.contains(std::minmax(From, To));
}

Vector2 TokenTracks::GetPoint(int Place)
{
    static const Grid Junctions(6, 5, {0.28047, 0.13188}, {0.80026, 0.85979});
    constexpr Vector2 Ends[] = {{0.17604, 0.31421}, {0.17682, 0.67793}, {0.91953, 0.31421}, {0.92109, 0.67746}};
    // Places from 29 on lie off the grid: 31 takes Ends[31 - 29], the third point.
    return Place < Starts[0] ? Junctions.GetGridValueForFlatIndex(Place) : Ends[Place - Starts[0]];
}

bool TokenTracks::CanGo(int Token, int Place) const
{
    // A junction must be unshut and free of both tokens. Anything else counts only as this token's
    // own exit, so place 5 is refused.
    const bool bIsOpen = IsJunction(Place) ? !IsShut(Place) && std::ranges::find(Places, Place) == Places.end() : Place == Exits[Token];
    return bIsOpen && !IsHome(Token) && HasTrack(Places[Token], Place);
}

void TokenTracks::Go(int Token, int Place)
{
    // Has to come before the move, as it shuts the place the token still holds.
    Leave(Token);
    Places[Token] = Place;
}

void TokenTracks::Solve()
{
    Places = Exits;
    for (int Place = 0; Place < NumPlaces; ++Place) { Shut.insert(Place); }
}

void TokenTracks::Reset()
{
    Places = Starts;
    Shut.clear();
}
