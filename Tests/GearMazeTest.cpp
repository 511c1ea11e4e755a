/*
 * Turns the gears and drags the token through the maze, with places given as fractions of the
 * view. The whole solution comes first, then the places where the token has to stop, and last the
 * saved states that are refused. A drag is told where the finger was and where it is now, and the
 * token follows only as far as the channels allow.
 */
#include "Scripts/Scene/Scenes/Barn/GearMaze.h"

#include <gtest/gtest.h>

static GearMaze MakeMaze(int Turns = 0)
{
    GearMaze Maze;
    Maze.Reset();
    for (int Turn = 0; Turn < Turns; ++Turn)
    {
        Maze.Turn();
    }
    return Maze;
}

TEST(GearMaze, OpensWithTwentySevenTurns)
{
    // The turns of a row come before its way, and together they make 27. The order counts, because
    // each way starts where the last one ended.
    struct
    {
        int Turns;
        std::vector<Vector2> Way;
    } const Steps[] = {
        {3, {{0.417, 0.512}, {0.417, 0.662}, {0.5, 0.662}}},
        {3, {{0.417, 0.662}, {0.417, 0.77}}},
        {2, {{0.642, 0.77}, {0.642, 0.662}, {0.69, 0.662}}},
        {2, {{0.739, 0.662}, {0.739, 0.512}}},
        {2, {{0.684, 0.512}, {0.642, 0.512}, {0.642, 0.4}}},
        {2, {{0.642, 0.287}, {0.55, 0.287}}},
        {3, {{0.642, 0.287}, {0.642, 0.211}, {0.642, 0.139}, {0.417, 0.139}}},
        {3, {{0.417, 0.287}, {0.373, 0.287}, {0.206, 0.287}, {0.206, 0.396}, {0.206, 0.662}}},
        {3, {{0.254, 0.662}, {0.254, 0.74}, {0.254, 0.876}}},
        {1, {{0.642, 0.876}, {0.824, 0.876}}},
        {3, {{0.824, 0.662}, {0.878, 0.665}}},
    };
    GearMaze Maze = MakeMaze();
    for (const auto& [Turns, Way] : Steps)
    {
        EXPECT_FALSE(Maze.IsSolved());
        // Each way must have ended beside the gears before they are turned again.
        EXPECT_FALSE(Maze.IsTokenOnGear());
        for (int Turn = 0; Turn < Turns; ++Turn)
        {
            Maze.Turn();
        }
        for (const Vector2 Point : Way)
        {
            // The finger starts on the token itself, so small differences don't add up along the
            // way.
            Maze.DragToken(Maze.GetToken(), Point);
            EXPECT_LT((Maze.GetToken() - Point).Length(), 0.01) << Point.X << " " << Point.Y;
        }
    }
    EXPECT_TRUE(Maze.IsSolved());
}

TEST(GearMaze, LetsTheTokenThroughOnlyAsTheChannelsLead)
{
    struct
    {
        int Turns;
        Vector2 Goal;
        double StopsAt; // from the left
    } const Cases[] = {
        {0, {0.417, 0.512}, 0.39}, // the first gear is closed to the left
        {3, {0.417, 0.512}, 0.417},
        {3, {0.5, 0.512}, 0.417}, // it leads down, not on
    };
    // Each case has a new maze. Without turns the token stops short of the gear's middle at 0.417;
    // with three it gets there, but no further to the right.
    for (const auto& Case : Cases)
    {
        GearMaze Maze = MakeMaze(Case.Turns);
        Maze.DragToken(Maze.GetToken(), Case.Goal);
        EXPECT_NEAR(Maze.GetToken().X, Case.StopsAt, 0.005) << Case.Turns;
    }

    // A finger that strays doesn't lose it.
    GearMaze Strayed = MakeMaze(3);
    Vector2 Finger = Strayed.GetToken();
    for (const Vector2 Point : std::vector<Vector2>{{0.45, 0.53}, {0.45, 0.65}, {0.5, 0.63}})
    {
        // The exchange hands over the finger's last place and stores the new one, so the drag goes
        // on from the finger even when the token lags behind. It ends at 0.662 down, on its track,
        // though the finger is at 0.63.
        Strayed.DragToken(std::exchange(Finger, Point), Point);
    }
    EXPECT_LT((Strayed.GetToken() - Vector2{0.5, 0.662}).Length(), 0.01);

    // Nor does it jump to other tracks.
    GearMaze Maze = MakeMaze();
    const Vector2 Start = Maze.GetToken();
    // A finger put down far from the token must not fetch it.
    Maze.DragToken({0.642, 0.712}, {0.642, 0.712});
    EXPECT_EQ(Maze.GetToken(), Start);
}

TEST(GearMaze, RefusesWhatCannotBeItsState)
{
    GearMaze Maze = MakeMaze();
    std::vector<int> Angles = Maze.GetPositions();
    // Only one angle is changed, so the refusal can't come from the others.
    Angles[5] = 1000;
    EXPECT_FALSE(Maze.SetPositions(Angles));
    for (const auto& [Place, Track] : std::vector<std::pair<Vector2, int>>{{{0.28, 0.51}, 43}, {{0.28, 0.51}, -1}, {{0.9, 0.1}, 14}})
    {
        // Begins with a good state each time and replaces just the place and the track, which have
        // to fit together.
        Changes More = Maze.GetMore();
        More[0].second = Place;
        More[1].second = Track;
        EXPECT_FALSE(Maze.SetMore(More));
    }
}
