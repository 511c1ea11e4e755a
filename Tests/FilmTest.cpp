/*
 * Writes short films, plays them in an offscreen program whose time the tests move on by hand, and
 * reads from the drawn grey which frame is showing. A listener counts how often a film says that
 * it has ended, which must happen once for films that are whole, damaged or missing, and not at
 * all while they loop.
 */
#include "Engine/Draw/Film.h"
#include "Engine/System/Files.h"
#include "Tests/TestFilm.h"
#include "Tests/TestProgram.h"

#include <cmath>
#include <gtest/gtest.h>

// A film of one second, each frame of which has a grey of its own.
class Films : public testing::Test
{
protected:
    Films()
    {
        WriteFilm(Path, {40, 30}, 25, [](int Frame, int, int) { return 16 + Frame * 8; });
        Shown->SetSize({320.0, 180.0});
        Shown->SetEndListener([this] { ++Ends; });
    }

    // The number of the frame that the window shows.
    int GetFrame()
    {
        const Image Drawn = Run.Game.Pictures.DrawToImage(Run.Game.Nodes.GetRoot());
        // Video counts 16 as black and 235 as white, so its 219 steps are stretched to 255 and
        // each frame is about 9.3 brighter than the last. Frame 12 is written as 112 and drawn as
        // about 112 too: 96 * 255 / 219, which divided by 9.3 gives 12 again.
        return static_cast<int>(std::lround(Drawn.At(160, 90)[0] / (8.0 * 255.0 / 219.0)));
    }

    TestProgram Run{{320, 180}, "Windows", "en", Display::Offscreen};
    std::filesystem::path Path = Run.Folder.Path / "film.ogv";
    // Needs the program above, as the path does, so the order of these members matters.
    Film* Shown = Run.Game.Nodes.GetRoot().Create<Film>();
    int Ends = 0;
};

TEST_F(Films, FollowTheGivenTime)
{
    Shown->Open(ToText(Path));
    Shown->Play();
    Shown->SetPaused(true);
    Run.Run(1.0);
    EXPECT_EQ(GetFrame(), 0);
    EXPECT_GT(Shown->GetPlayTime(), 0.0) << "it has begun";

    Shown->SetPaused(false);
    // At 25 frames a second, 0.5 s lies within frame 12. Half speed then adds 0.25 s, and 0.75 *
    // 25 = 18.75 shows frame 18. The faster last piece would lead to 1.375 s, so the film stops on
    // its last frame, 24.
    Run.Run(0.5);
    EXPECT_EQ(GetFrame(), 12);
    EXPECT_NEAR(Shown->GetPlayTime(), 0.5, 0.002);

    Shown->SetSpeed(0.5);
    Run.Run(0.5);
    EXPECT_EQ(GetFrame(), 18);
    EXPECT_EQ(Ends, 0);

    Shown->SetSpeed(1.25);
    Run.Run(0.5);
    EXPECT_EQ(GetFrame(), 24);
    EXPECT_FALSE(Shown->IsPlaying());
    EXPECT_EQ(Ends, 1);

    Shown->SetSpeed(1.0);
    Shown->SetLoops(true);
    Shown->Play();
    // Three whole rounds and 0.3 s, which is frame 7. The rounds don't count as ends.
    Run.Run(3.3);
    EXPECT_EQ(GetFrame(), 7);
    EXPECT_TRUE(Shown->IsPlaying());
    EXPECT_EQ(Ends, 1);
}

TEST_F(Films, EndAtTheNextFrameWhenTheyCannotBePlayed)
{
    // A busy pattern fills the file with picture data, so that the middle, where one bit is turned
    // over, lies well behind the headers.
    WriteFilm(Path, {160, 96}, 25, [](int Frame, int X, int Y) { return 16 + (X * Y + Frame * 77) % 200; });
    const std::string Whole = ReadFile(Path).value();
    std::string Damaged = Whole;
    Damaged[Whole.size() / 2] ^= 1;
    struct
    {
        const char* Name;
        std::string Content;
        double EarliestEnd;
        double LatestEnd;
    } Cases[] = {
        {"empty", "", 0.0, 0.02},
        {"no film", std::string(100000, 'x'), 0.0, 0.02},
        {"only the beginning of the headers", Whole.substr(0, 1000), 0.0, 0.02},
        {"cut off", Whole.substr(0, Whole.size() * 3 / 4), 0.5, 0.9},
        {"damaged within", Damaged, 0.2, 0.8},
    };
    for (const auto& [Name, Content, EarliestEnd, LatestEnd] : Cases)
    {
        SCOPED_TRACE(Name);
        const std::filesystem::path File = Run.Folder.Path / Name; // of its own: Windows replaces none that is open
        ReplaceFile(File, Content);
        Ends = 0;
        Shown->Open(ToText(File));
        Shown->Play();
        // 70 frames are more than the film's second, so even a film that plays on past the damage
        // has ended by then. It is drawn each time, as a viewer would see it.
        for (int Frame = 0; Frame < 70; ++Frame)
        {
            Run.Run(1.0 / 60.0);
            GetFrame();
        }
        EXPECT_EQ(Ends, 1);
        EXPECT_GE(Shown->GetPlayTime(), EarliestEnd);
        EXPECT_LE(Shown->GetPlayTime(), LatestEnd);
    }
}

TEST_F(Films, RunForTheirStatedSecondsWhileTheirFileIsMissing)
{
    for (const auto& [Seconds, Expected] : {std::pair(2.0, 2.0), std::pair(0.5, 0.5), std::pair(0.0, 1.0 / 60.0)})
    {
        Ends = 0;
        Shown->SetStandInSeconds(Seconds);
        Shown->Open("Assets/Videos/missing.ogv");
        Shown->Play();
        // Stops one frame short of the expected end, then goes one frame beyond it. Zero seconds
        // still take one frame, so that the end comes after Play has returned.
        Run.Run(Expected - 1.0 / 60.0);
        EXPECT_EQ(Ends, 0);
        Run.Run(2.0 / 60.0);
        EXPECT_EQ(Ends, 1);
    }
}
