/*
 * Tests a process that ends at a time noted in the saved game, whether or not the player is there.
 * Each test opens the kettle's scene with a chosen state, lets frames run and asks whether the
 * process is done. Now must equal the UnixTime that TestProgram starts with, since the noted ends
 * are reckoned from it.
 */
#include "Scripts/Scene/BaseGameScene/Custom/TimedProcess.h"
#include "Scripts/Scene/SceneTable.h"
#include "Tests/InGameTest.h"

#include <algorithm>

// A kettle that needs 20 s on the fire.
class KettleScene : public TimedProcessScene
{
public:
    KettleScene()
        : TimedProcessScene({.SceneNum = 9050}, {.IsInPlace = Key("1_Teapot", "placed2"),
                                                 .Runs = Key("1_StoveFire", "on"),
                                                 .EndKey = "1_TeapotUTime",
                                                 .ForceKey = "1_TeapotForceBoil",
                                                 .Seconds = 20})
    {
        RootAssetPath = "Tests/Scenes/";
    }

    using TimedProcessScene::IsProcessDone;
};
// Enters the scene under the number by which the tests open it; it must agree with SceneNum above.
template struct SceneEntry<KettleScene, 9050>;

// The clock stands at Now when the player comes.
constexpr std::int64_t Now = 1700000000;

TEST(TimedProcess, EndsByTheWallClock)
{
    // The process lasts 20 s, so an end 3600 s ahead can't be right and counts as reached. Without
    // the fire or the kettle in place nothing ends at all.
    const struct
    {
        const char* Description;
        Dictionary Progress;
        double DoneAfter; // seconds from the arrival; below 0: never
    } Cases[] = {
        {"it still runs", {{"1_TeapotUTime", Now + 10}}, 11.0},
        {"it ended meanwhile", {{"1_TeapotUTime", Now - 5}}, 0.0},
        {"the clock was put back", {{"1_TeapotUTime", Now + 3600}}, 0.0},
        {"its end was never noted", {{"1_TeapotUTime", -1}}, 0.0},
        {"the player went far away", {{"1_TeapotForceBoil", "yes"}}, 0.0},
        {"the fire is out", {{"1_StoveFire", "off"}}, -1.0},
        {"the kettle is gone", {{"1_Teapot", "yes_boiled"}}, -1.0},
    };
    for (const auto& [Description, Changed, DoneAfter] : Cases)
    {
        SCOPED_TRACE(Description);
        Dictionary Progress = Changed;
        // merge leaves keys that are already there, so the case's own value wins over these.
        Progress.merge(Dictionary{{"1_Teapot", "placed2"}, {"1_StoveFire", "on"}}); // unless the case says otherwise
        TestProgram Run;
        Run.Continue(9050, Progress);
        const auto& Kettle = dynamic_cast<KettleScene&>(*SceneManagerRef()->GetCurrentLoadedScene());
        // Continue has already run for two seconds, so even what was done on arrival is first seen
        // at 2.
        double Seconds = 2.0; // that the player has been there
        // The limit lets the cases that never end come to a stop, well after the 20 s.
        while (!Kettle.IsProcessDone() && Seconds < 30.0)
        {
            Run.Run(0.5);
            Seconds += 0.5;
        }
        if (DoneAfter < 0.0)
        {
            EXPECT_FALSE(Kettle.IsProcessDone());
        }
        else
        {
            EXPECT_NEAR(Seconds, std::max(DoneAfter, 2.0), 1.0);
        }
    }
}

using TimedProcessTest = InGameTest;

TEST_F(TimedProcessTest, EndsWhenTheClockIsPutBackMeanwhile)
{
    const auto& Kettle = Open<KettleScene>(9050, {{"1_Teapot", "placed2"}, {"1_StoveFire", "on"}, {"1_TeapotUTime", Now + 10}});
    InventoryManagerRef()->SetValueInMain("1_TeapotUTime", Now + 3600); // as it then looks
    Run.Run(1.0);
    EXPECT_TRUE(Kettle.IsProcessDone());
}

TEST_F(TimedProcessTest, EndsNoMoreWhileItsSceneFadesOut)
{
    const auto& Kettle = Open<KettleScene>(9050, {{"1_Teapot", "placed2"}, {"1_StoveFire", "on"}, {"1_TeapotUTime", Now + 2}});
    // The fade takes 10 s, so the end at Now + 2 falls within it.
    ASSERT_TRUE(SceneManagerRef()->TransitionScenes(1, 10.0));
    Run.Run(3.0);
    EXPECT_FALSE(Kettle.IsProcessDone());
}
