/*
 * Keeps the state of a sliding puzzle, the positions of the tokens and the angle of the disk, and
 * works out where each token may go. Slide picks from GetReach, which cuts the track from GetTrack
 * at the neighbouring tokens. Rails and disk are joined only at exactly 0 or 180 degrees, the
 * values to which GetRest snaps.
 */
#include "Scripts/Scene/Scenes/Cabin/Turntable.h"

#include "Scripts/Manager/DefaultValues.h"
#include "Scripts/Manager/Layout.h"

#include <algorithm>
#include <cmath>
#include <set>

// The index is the token and the value its position.
const std::vector<int> Turntable::Home = {0, 1, 2, 3, 4};

void Turntable::Turn(double Degrees)
{
    // fmod keeps the sign, so 360 is added before the second one: -30 becomes 330, and the result
    // stays from 0 up to but not including 360.
    Angle = std::fmod(std::fmod(Degrees, 360.0) + 360.0, 360.0);
}

double Turntable::GetRest() const
{
    // The distance from 0 degrees, either way round: 330 gives 30 and so rests at 0, 215 gives 145
    // and rests at 180, while 90 stays.
    const double FromLeftRail = std::abs(std::remainder(Angle, 360.0));
    return FromLeftRail <= 40.0 ? 0.0 : FromLeftRail >= 140.0 ? 180.0 : Angle;
}

Vector2 Turntable::GetPoint(int Position) const
{
    constexpr double Rails[] = {0.14609, 0.22292, 0.77734, (0.77734 + 0.93021) / 2, 0.93021};
    if (Position < FirstOnDisk) { return {Rails[Position], Centre.Y}; }
    // In units of the track's half length, position 5 lies at -1 and position 9 at 2/3, so the
    // track ends short of the rim on that side.
    const double FromCentre = DiskWidth * 0.8 * 0.485 * ((Position - FirstOnDisk) * 5.0 / 12.0 - 1.0);
    return Centre + Vector2{std::cos(ToRadians(Angle)), std::sin(ToRadians(Angle)) * Layout::VisibleAR} * FromCentre;
}

std::vector<int> Turntable::GetTrack(int Position) const
{
    const std::vector<int> Left = {0, 1};
    const std::vector<int> Right = {4, 3, 2};
    std::vector<int> Met = Angle == 0.0 ? Left : Angle == 180.0 ? Right : std::vector<int>();
    // A rail that the disk does not meet is a track of its own.
    if (Position < FirstOnDisk && std::ranges::find(Met, Position) == Met.end()) { return Position < 2 ? Left : Right; }
    Met.insert(Met.end(), {5, 6, 7, 8, 9});
    return Met;
}

std::vector<int> Turntable::GetReach(int Token) const
{
    const std::vector<int> Track = GetTrack(Tokens[Token]);
    const auto IsTaken = [this](int Position) { return std::ranges::find(Tokens, Position) != Tokens.end(); };
    const auto Own = std::ranges::find(Track, Tokens[Token]);
    const auto Last = std::find_if(Own + 1, Track.end(), IsTaken);
    // The search runs backwards from the token's neighbour, and base() turns its result into the
    // position just after the taken one. With track 0, 1, 5 to 9, a token on 6 and others on 0 and
    // 8, the reach is 1, 5, 6, 7.
    const auto First = std::find_if(std::reverse_iterator(Own), Track.rend(), IsTaken).base();
    return {First, Last};
}

bool Turntable::Slide(int Token, Vector2 Point)
{
    // The reach contains the token's own position, so it is not empty even when the token is
    // hemmed in.
    const int Nearest = std::ranges::min(GetReach(Token), {}, [&](int Position) { return Layout::GetDistance(GetPoint(Position), Point); });
    return std::exchange(Tokens[Token], Nearest) != Nearest;
}

bool Turntable::SetPositions(const std::vector<int>& Saved)
{
    Tokens = Saved;
    // Duplicates shrink the set: {0, 1, 2, 3, 3} leaves four and is refused.
    return std::ranges::all_of(Saved, [](int Position) { return Position >= 0 && Position <= 9; }) &&
           std::set(Saved.begin(), Saved.end()).size() == NumTokens;
}

Changes Turntable::GetMore() const
{
    return {{"s59_angle", std::round(Angle)}};
}

// The scene may have been left while the disk was still turning.
bool Turntable::SetMore(const Changes& Saved)
{
    Turn(Saved.front().second.As<double>());
    // GetRest reads Angle, so Turn has to come first.
    Angle = GetRest();
    return true;
}

void Turntable::Solve()
{
    Tokens = Home;
    Angle = 0.0;
}

void Turntable::Reset()
{
    Tokens = GetPuzzleKeys("s59_").Start;
    Angle = 0.0;
}
