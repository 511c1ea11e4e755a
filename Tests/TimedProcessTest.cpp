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
template struct SceneEntry<KettleScene, 9050>;

// The clock stands at Now when the player comes.
constexpr std::int64_t Now = 1700000000;

struct TimedProcessCase
{
    std::string Description;
    Dictionary Progress;
    double DoneAfter; // seconds from the arrival; below 0: never
};

class TimedProcessTest : public InGameTest, public testing::WithParamInterface<TimedProcessCase>
{};

TEST_P(TimedProcessTest, EndsByTheWallClock)
{
    Dictionary Progress = {{"1_Teapot", "placed2"}, {"1_StoveFire", "on"}};
    for (const auto& [Key, Held] : GetParam().Progress)
    {
        Progress[Key] = Held;
    }
    const auto& Kettle = Open<KettleScene>(9050, Progress);
    double Seconds = 2.0; // that the player has been there
    while (!Kettle.IsProcessDone() && Seconds < 30.0)
    {
        Run.Run(0.5);
        Seconds += 0.5;
    }
    if (GetParam().DoneAfter < 0.0)
    {
        EXPECT_FALSE(Kettle.IsProcessDone());
    }
    else
    {
        EXPECT_NEAR(Seconds, std::max(GetParam().DoneAfter, 2.0), 1.0);
    }
}

using LeftProcessTest = InGameTest;

TEST_F(LeftProcessTest, EndsNoMoreWhileItsSceneFadesOut)
{
    const auto& Kettle = Open<KettleScene>(9050, {{"1_Teapot", "placed2"}, {"1_StoveFire", "on"}, {"1_TeapotUTime", Now + 2}});
    ASSERT_TRUE(SceneManagerRef()->TransitionScenes(1, 10.0));
    Run.Run(3.0);
    EXPECT_FALSE(Kettle.IsProcessDone());
}

INSTANTIATE_TEST_SUITE_P(Cases, TimedProcessTest,
                         testing::Values(TimedProcessCase{"it still runs", {{"1_TeapotUTime", Now + 10}}, 11.0},
                                         TimedProcessCase{"it ended meanwhile", {{"1_TeapotUTime", Now - 5}}, 0.0},
                                         TimedProcessCase{"the clock was put back", {{"1_TeapotUTime", Now + 3600}}, 0.0},
                                         TimedProcessCase{"its end was never noted", {{"1_TeapotUTime", -1}}, 0.0},
                                         TimedProcessCase{"the player went far away", {{"1_TeapotForceBoil", "yes"}}, 0.0},
                                         TimedProcessCase{"the fire is out", {{"1_StoveFire", "off"}}, -1.0},
                                         TimedProcessCase{"the kettle is gone", {{"1_Teapot", "yes_boiled"}}, -1.0}),
                         [](const auto& Info) {
                             std::string Name = Info.param.Description;
                             std::ranges::replace(Name, ' ', '_');
                             return Name;
                         });
