/*
 * Checks the rules of three puzzles without drawing them: a round safe face, a turntable with
 * sliding tokens and a board of tracks with two tokens. The tests make moves on the bare puzzle
 * objects and ask where things are or may go. Two of them show that a puzzle can be solved, one by
 * playing a known list of moves and the other by searching all routes. The tests share no board.
 */
#include "Scripts/Scene/Scenes/Cabin/SafeFace.h"
#include "Scripts/Scene/Scenes/Cabin/Turntable.h"
#include "Scripts/Scene/Scenes/StorageRoom/TokenTracks.h"

#include <gtest/gtest.h>

TEST(SafeFace, FindsTheButtonUnderAPoint)
{
    // Buttons are numbered ring by ring from the outside in, starting at negative y and going
    // round by way of positive x. A point on a border belongs to the button that begins there: 0,
    // -0.9 is button 0, while a little to the left of it is still button 7. The rim itself counts
    // as inside, and points beyond it give -1.
    struct
    {
        Vector2 Point;
        int Button;
    } Cases[] = {{{0.0, 0.0}, 28},     {{0.1619, 0.0}, 28}, {{0.17, 0.0}, 25},      {{0.6, 0.0}, 10},     {{0.01, -0.9}, 0},
                 {{-0.01, -0.9}, 7},   {{0.0, -0.9}, 0},    {{-0.9, -0.01}, 6},     {{-0.3, 0.0001}, 26}, {{0.0, 1.0}, 4},
                 {{0.999, 0.999}, -1}, {{0.0, -1.01}, -1},  {{-0.39, -0.3899}, 22}, {{-0.389, -0.39}, 23}};
    for (const auto& [Point, Button] : Cases)
    {
        EXPECT_EQ(SafeFace::FindButton(Point), Button) << Point.X << " " << Point.Y;
    }
}

static bool Slide(Turntable& Table, int Token, int Position)
{
    Table.Slide(Token, Table.GetPoint(Position));
    // Success is read from where the token ended up, so a token that doesn't get all the way
    // counts as a failure.
    return Table.GetPosition(Token) == Position;
}

// Every move of the shortest solution; an angle turns the disk.
TEST(Turntable, BringsAllTokensHome)
{
    // Each pair is a token and its target position; with -1 as the token, the second number is the
    // angle to turn to.
    constexpr std::pair<int, int> Moves[] = {{2, 1},  {-1, 180}, {3, 4}, {-1, 0},   {2, 5}, {-1, 180}, {2, 3}, {1, 2},
                                             {-1, 0}, {0, 0},    {4, 1}, {-1, 180}, {1, 8}, {2, 7},    {3, 6}, {-1, 0},
                                             {4, 5},  {-1, 180}, {4, 4}, {3, 3},    {2, 2}, {-1, 0},   {1, 1}};
    Turntable Table;
    Table.Reset();
    for (const auto& [Token, Position] : Moves)
    {
        // Asked before each move, so the table must not count as solved until the last one is
        // made.
        EXPECT_FALSE(Table.IsSolved());
        if (Token < 0)
        {
            Table.Turn(Position);
            continue;
        }
        EXPECT_TRUE(Slide(Table, Token, Position)) << Token << " to " << Position;
    }
    EXPECT_TRUE(Table.IsSolved());
}

TEST(Turntable, LetsTokensOnlyWhereTheTrackIsFreeAndJoined)
{
    // Tokens[2] is the position of token 2. The reach includes the place where the token stands
    // but none that is occupied, and its order counts in the comparison. With the disk at 90
    // degrees, token 2 can't leave 5.
    struct
    {
        std::vector<int> Tokens;
        double Angle;
        int Token;
        std::vector<int> Reach;
    } const Cases[] = {
        {{8, 7, 5, 6, 9}, 0.0, 2, {0, 1, 5}},          {{8, 7, 5, 6, 9}, 0.0, 3, {6}},
        {{8, 7, 5, 6, 9}, 180.0, 2, {4, 3, 2, 5}},     {{8, 7, 5, 6, 9}, 90.0, 2, {5}},
        {{8, 7, 1, 6, 9}, 180.0, 2, {0, 1}},           {{8, 7, 1, 6, 9}, 41.0, 3, {5, 6}},
        {{0, 1, 2, 3, 4}, 0.0, 1, {1, 5, 6, 7, 8, 9}}, {{0, 1, 2, 3, 9}, 180.0, 3, {4, 3}},
    };
    for (const auto& Case : Cases)
    {
        Turntable Table;
        EXPECT_TRUE(Table.SetPositions(Case.Tokens));
        Table.Turn(Case.Angle);
        EXPECT_EQ(Table.GetReach(Case.Token), Case.Reach) << "token " << Case.Token << " at " << Case.Angle << " degrees";
    }
}

TEST(Turntable, ComesToRestAtARailFromNearBy)
{
    // Up to 40 degrees from 0 or 180 the table comes to rest there; from 41 on it stays where it
    // is. Full turns and negative angles are reduced first: 725 is two turns and 5 degrees, which
    // rests at 0.
    constexpr std::pair<double, double> Cases[] = {{40.0, 0.0},    {41.0, 41.0},   {139.0, 139.0}, {140.0, 180.0}, {220.0, 180.0},
                                                   {221.0, 221.0}, {319.0, 319.0}, {320.0, 0.0},   {-20.0, 0.0},   {725.0, 0.0}};
    for (const auto& [Angle, Rest] : Cases)
    {
        Turntable Table;
        Table.Turn(Angle);
        EXPECT_EQ(Table.GetRest(), Rest) << Angle;
    }
}

TEST(Turntable, RefusesWhatNoSaveOfItHolds)
{
    // The positions 10 and -1 don't exist, and two tokens can't both stand on 5.
    for (const std::vector<int>& Saved : {std::vector{8, 7, 5, 6, 10}, {8, 7, -1, 6, 9}, {8, 7, 5, 5, 9}})
    {
        EXPECT_FALSE(Turntable().SetPositions(Saved));
    }
}

// All ways from here to the exit of a token.
static void FindRoutes(const TokenTracks& Board, int Token, const std::function<void(const TokenTracks&)>& Found)
{
    if (Board.IsHome(Token))
    {
        Found(Board);
        return;
    }
    for (int Place = 0; Place < TokenTracks::NumPlaces; ++Place)
    {
        if (Board.CanGo(Token, Place))
        {
            // Each way goes on with its own copy, so the next place is tried from the same board.
            // The search ends because a junction that was used stays shut and a token can't circle
            // for ever.
            TokenTracks Next = Board;
            Next.Go(Token, Place);
            FindRoutes(Next, Token, Found);
        }
    }
}

TEST(TokenTracks, HaveOneSolution)
{
    int Solutions = 0;
    // Each finished route of token 0 is a starting board for token 1. IsSolved adds 1 or 0, so the
    // sum counts the pairs of routes that solve the puzzle, with token 0 always going all its way
    // first.
    FindRoutes({}, 0,
               [&](const TokenTracks& Half) { FindRoutes(Half, 1, [&](const TokenTracks& Whole) { Solutions += Whole.IsSolved(); }); });
    EXPECT_EQ(Solutions, 1);
}

TEST(TokenTracks, AJunctionIsTakenOnce)
{
    TokenTracks Board;
    EXPECT_FALSE(Board.CanGo(0, 18)); // the other token's
    Board.Go(0, 6);
    Board.Go(0, 12);
    // A junction shuts when the token goes on from it, and then even the same token can't return.
    EXPECT_TRUE(Board.IsShut(6));
    EXPECT_FALSE(Board.CanGo(0, 6));
    EXPECT_FALSE(Board.CanGo(0, 29));
    Board.Go(1, 18);
    EXPECT_FALSE(Board.CanGo(1, 12)); // where the other one stands
    EXPECT_FALSE(Board.CanGo(0, 18));
    Board.Go(0, 7);
    // Token 0 has gone on from 12, but the place stays closed to the other token too.
    EXPECT_FALSE(Board.CanGo(1, 12));
    Board.Reset();
    EXPECT_TRUE(Board.CanGo(0, 6));
}
