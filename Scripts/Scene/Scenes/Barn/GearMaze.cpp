/*
 * Moves a token along a net of tracks whose gears let it through only where their channels lead.
 * The state is Turns, from which the angles of all gears follow, and Token with TokenTrack, the
 * point and the track it lies on. DragToken cuts a drag into short steps, and MoveToken picks a
 * track for each, asking CanChangeTo and IsOpen. Saving writes angles and token; loading finds
 * Turns again from the angles and checks that the token lies on its track.
 */
#include "Scripts/Scene/Scenes/Barn/GearMaze.h"

#include "Scripts/Manager/Layout.h"

#include <algorithm>
#include <array>
#include <cmath>

static const std::vector<Vector2> Nodes = {
    {0.41719, 0.13882}, {0.64193, 0.13882}, {0.64193, 0.21101}, {0.20625, 0.28644}, {0.37344, 0.2869},  {0.41719, 0.28644},
    {0.47813, 0.28644}, {0.64193, 0.28644}, {0.20599, 0.39565}, {0.41719, 0.36187}, {0.41719, 0.43637}, {0.28411, 0.51134},
    {0.41719, 0.5118},  {0.46068, 0.5118},  {0.59974, 0.5118},  {0.64219, 0.5118},  {0.68437, 0.51226}, {0.73906, 0.5118},
    {0.64193, 0.58677}, {0.20599, 0.66219}, {0.25391, 0.66266}, {0.29583, 0.66266}, {0.35755, 0.66219}, {0.41719, 0.66219},
    {0.5987, 0.66219},  {0.64193, 0.66219}, {0.73932, 0.66266}, {0.78203, 0.66266}, {0.82422, 0.66219}, {0.87801, 0.66519},
    {0.25365, 0.73994}, {0.41693, 0.77001}, {0.64193, 0.77001}, {0.25339, 0.87645}, {0.64193, 0.87691}, {0.82422, 0.87645},
};

// Pairs of indices into Nodes. A track's own index is saved with the token and used by StartTrack
// and GoalTrack, so a new track belongs at the end.
static const std::vector<std::array<int, 2>> Tracks = {
    {0, 1},   {0, 5},   {1, 2},   {2, 7},   {3, 4},   {4, 5},   {5, 6},   {6, 7},   {3, 8},   {5, 9},   {7, 15},
    {9, 10},  {10, 12}, {8, 19},  {11, 12}, {12, 13}, {13, 14}, {14, 15}, {15, 16}, {16, 17}, {12, 23}, {15, 18},
    {17, 26}, {18, 25}, {19, 20}, {20, 21}, {21, 22}, {22, 23}, {23, 24}, {24, 25}, {25, 26}, {26, 27}, {27, 28},
    {28, 29}, {20, 30}, {23, 31}, {25, 32}, {28, 35}, {30, 33}, {31, 32}, {32, 34}, {33, 34}, {34, 35},
};

// The first number is the index into Nodes. Nodes without an entry, such as 11 and 29, are open.
// The saved angles follow this order, so changing it makes older ones fail to match.
static const std::vector<GearMaze::Gear> Gears = {
    {1, {0.64212, 0.13774}, 4, -1, 270, 0.825f},  {2, {0.64212, 0.21118}, 1, 1, 90, 0.825f},   {3, {0.20566, 0.28679}, 8, 1, 270, 0.8f},
    {4, {0.37345, 0.28679}, 2, -1, 90, 0.85f},    {5, {0.41735, 0.28679}, 3, 1, 270, 0.85f},   {6, {0.47788, 0.28616}, 6, -1, 0, 0.85f},
    {7, {0.64212, 0.28679}, 4, -1, 0, 0.825f},    {8, {0.20602, 0.39497}, 1, -1, 0, 0.8f},     {9, {0.41699, 0.36226}, 2, -1, 90, 0.85f},
    {10, {0.41699, 0.43459}, 1, 1, 270, 0.85f},   {12, {0.41735, 0.51132}, 4, -1, 90, 0.85f},  {13, {0.46053, 0.51195}, 1, 1, 180, 0.85f},
    {14, {0.59894, 0.51195}, 2, 1, 90, 0.975f},   {15, {0.64219, 0.51195}, 3, -1, 0, 0.975f},  {16, {0.6846, 0.51195}, 2, 1, 90, 0.975f},
    {18, {0.64177, 0.58805}, 2, 1, 180, 0.975f},  {20, {0.25381, 0.66352}, 4, 1, 270, 0.9f},   {21, {0.29651, 0.66226}, 1, -1, 180, 0.9f},
    {22, {0.35646, 0.66226}, 6, 1, 225, 0.9f},    {23, {0.41735, 0.66226}, 3, -1, 270, 0.9f},  {24, {0.59929, 0.66226}, 2, 1, 270, 0.975f},
    {25, {0.64177, 0.66226}, 3, -1, 90, 0.975f},  {26, {0.73912, 0.66226}, 3, -1, 90, 0.975f}, {27, {0.78265, 0.66226}, 2, 1, 270, 0.975f},
    {28, {0.82442, 0.66226}, 3, -1, 0, 0.975f},   {30, {0.25381, 0.74214}, 1, -1, 90, 0.9f},   {32, {0.64212, 0.76918}, 8, 1, 270, 0.975f},
    {34, {0.64248, 0.87673}, 1, -1, 270, 0.975f},
};

static constexpr int StartNode = 11;
static constexpr int StartTrack = 14;
static constexpr int GoalNode = 29;
static constexpr int GoalTrack = 33;
static constexpr double GoalDistance = 0.0065;

const std::vector<GearMaze::Gear>& GearMaze::GetGears()
{
    return Gears;
}

// The nearest point of the track, by projection. The clamp keeps it between the ends: on track 0,
// a point to the left of node 0 gives node 0 itself.
static Vector2 FindOnTrack(int Track, Vector2 Point)
{
    const Vector2 Shape{1.0, 1.0 / Layout::VisibleAR}; // in which distances across and down are the same
    const Vector2 From = Nodes[Tracks[Track][0]];
    const Vector2 Way = Nodes[Tracks[Track][1]] - From;
    const Vector2 Scaled = Way * Shape;
    const Vector2 Along = (Point - From) * Shape * Scaled;
    return From + Way * std::clamp((Along.X + Along.Y) / (Scaled.X * Scaled.X + Scaled.Y * Scaled.Y), 0.0, 1.0);
}

const GearMaze::Gear* GearMaze::FindGear(Vector2 Point)
{
    const auto Found = std::ranges::find_if(
        Gears, [Point](const Gear& Each) { return Layout::GetDistance(Nodes[Each.Node], Point) <= (Each.IsLarge() ? 0.04575 : 0.02575); });
    return Found != Gears.end() ? &*Found : nullptr;
}

const GearMaze::Gear* GearMaze::FindGearOn(int Node)
{
    const auto Found = std::ranges::find(Gears, Node, &Gear::Node);
    return Found != Gears.end() ? &*Found : nullptr;
}

int GearMaze::GetAngle(const Gear& Turned) const
{
    // The added 360 keeps the sum from going negative. A small gear with Start 270 and Direction
    // -1 is after three turns at (270 + 270 * 3) % 360 = 0.
    return (Turned.Start + (360 + Turned.Direction * (Turned.IsLarge() ? 45 : 90)) * Turns) % 360;
}

// Tells whether the gear on Node has a channel end towards Track. Node must be one of the track's
// two ends.
bool GearMaze::IsOpen(int Track, int Node) const
{
    const Gear* Between = FindGearOn(Node);
    if (!Between) { return true; }
    const int Angle = GetAngle(*Between);
    // A large gear halfway through a quarter turn joins no tracks.
    if (Angle % 90 != 0) { return false; }

    // The sides count clockwise from the top. At 0 degrees a channel leads from the top down, or to the right.
    const Vector2 Way = Nodes[Tracks[Track][0] == Node ? Tracks[Track][1] : Tracks[Track][0]] - Nodes[Node];
    // Node 1 at 270 degrees: track 0 leaves to the left, side 3, and (3 + 4 - 3) % 4 = 0 is open.
    // Track 2 leads down, side 2, which gives 3 and is closed for either kind of gear.
    const int Side = std::abs(Way.X) > std::abs(Way.Y) ? (Way.X > 0.0 ? 1 : 3) : (Way.Y > 0.0 ? 2 : 0);
    const int SideOfChannel = (Side + 4 - Angle / 90) % 4;
    return SideOfChannel == 0 || SideOfChannel == (Between->IsCorner() ? 1 : 2);
}

// In steps that miss no gear, however fast the finger is.
void GearMaze::DragToken(Vector2 From, Vector2 To)
{
    // A drag of 0.012 makes three steps of 0.004, and the last one ends exactly at To. Without
    // movement there is still one step.
    const int Steps = 1 + static_cast<int>(Layout::GetDistance(From, To) / 0.005);
    for (int Step = 1; Step <= Steps; ++Step) { MoveToken(From + (To - From) * (static_cast<double>(Step) / Steps)); }
}

// Where there is no gear it can change tracks freely, otherwise only on the gear and as its channel leads.
bool GearMaze::CanChangeTo(int Track) const
{
    const auto Shared = std::ranges::find_first_of(Tracks[Track], Tracks[TokenTrack]);
    if (Shared == Tracks[Track].end()) { return false; }
    const Gear* Between = FindGearOn(*Shared);
    return !Between || (Between == FindGear(Token) && IsOpen(Track, *Shared));
}

void GearMaze::MoveToken(Vector2 Point)
{
    // The finger may stray from the token: tracks that this can't get to don't count. Where tracks meet it stays on its own.
    const auto GetWay = [Point](int Track) { return Layout::GetDistance(FindOnTrack(Track, Point), Point); };
    int Track = TokenTrack;
    for (int Other = 0; Other < static_cast<int>(Tracks.size()); ++Other)
    {
        // CanChangeTo goes by TokenTrack, which stays the same throughout the loop, so a step
        // reaches no further than a neighbouring track. The 1e-9 keeps rounding from swapping
        // tracks that are equally near.
        if (GetWay(Other) < GetWay(Track) - 1e-9 && CanChangeTo(Other)) { Track = Other; }
    }
    const Vector2 Goal = FindOnTrack(Track, Point);
    const Gear* Entered = FindGear(Goal);
    // The gear's closed side stops the token: the whole step is dropped, the change of track
    // included.
    if (Entered && !IsOpen(Track, Entered->Node)) { return; }
    TokenTrack = Track;
    Token = Goal;
    // Near enough counts as there, so the token snaps to the goal.
    if (IsSolved()) { Token = Nodes[GoalNode]; }
}

std::vector<int> GearMaze::GetPositions() const
{
    std::vector<int> Angles;
    for (const Gear& Each : Gears) { Angles.push_back(GetAngle(Each)); }
    return Angles;
}

bool GearMaze::SetPositions(const std::vector<int>& Saved)
{
    // The angles aren't set one by one: a number of turns must explain the whole list, or the
    // answer is false.
    for (Turns = 0; Turns < TurnsOfACircle; ++Turns)
    {
        if (GetPositions() == Saved) { return true; }
    }
    return false;
}

Changes GearMaze::GetMore() const
{
    const Gear* Below = FindGear(Token);
    return {{"s220_tokenpos", Token}, {"s220_tokenedge", TokenTrack}, {"s220_tokenintersection", Below ? Below->Node : -1}};
}

bool GearMaze::SetMore(const Changes& Saved)
{
    // Read by position, so the first two entries of GetMore must keep their order. The third
    // follows from Token and isn't read.
    Token = Saved[0].second.As<Vector2>();
    TokenTrack = Saved[1].second.As<int>(-1);
    // The range is checked first because FindOnTrack uses the number as an index.
    return TokenTrack >= 0 && TokenTrack < static_cast<int>(Tracks.size()) &&
           Layout::GetDistance(Token, FindOnTrack(TokenTrack, Token)) < 0.001;
}

bool GearMaze::IsSolved() const
{
    return TokenTrack == GoalTrack && Layout::GetDistance(Token, Nodes[GoalNode]) <= GoalDistance;
}

void GearMaze::Solve()
{
    // Both are set, as IsSolved asks for the track as well as the place. The gears stay as they
    // are.
    Token = Nodes[GoalNode];
    TokenTrack = GoalTrack;
}

void GearMaze::Reset()
{
    Turns = 0;
    // StartNode is an end of StartTrack, so the token lies on its track from the beginning.
    Token = Nodes[StartNode];
    TokenTrack = StartTrack;
}
