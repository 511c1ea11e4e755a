/*
 * Tests what the player sees and hears around films: that a film leads into the stored scene, that
 * the last one leads through the credits to the home screen, and that the flickering flashlight
 * darkens the view within limits. Films are started through CinematicUI, and Show then replaces
 * their video with a short one made here or with a file that does not exist. Times are measured in
 * game seconds by stepping frames until a condition holds.
 */
#include "Scripts/Components/Audio/AudioComponent.h"
#include "Scripts/Components/VideoComponent.h"
#include "Scripts/Level/CreditsLevel.h"
#include "Scripts/Level/HomeScreenLevel.h"
#include "Scripts/Manager/InGame/InGameUIManager.h"
#include "Scripts/Manager/InGame/SceneManager.h"
#include "Scripts/Scene/BaseGameScene/BaseGameScene.h"
#include "Scripts/Scene/InGameUI/CinematicUI.h"
#include "Scripts/Scene/InGameUI/FlashlightUI.h"
#include "Tests/InGameTest.h"
#include "Tests/TestFilm.h"

#include <algorithm>

class CinematicTest : public InGameTest
{
protected:
    // How long it takes, in seconds.
    double RunUntil(const std::function<bool()>& Condition)
    {
        const double Start = Run.Game.GetSeconds();
        // Gives up after 100 seconds, so a condition that never comes true yields about 100 and
        // fails the comparison of times.
        while (!Condition() && Run.Game.GetSeconds() < Start + 100.0)
        {
            Run.Run(1.0 / 60.0);
        }
        return Run.Game.GetSeconds() - Start;
    }

    // Takes the place of the film that has begun, whether that is made yet or not.
    static void Show(const std::string& File)
    {
        // LoadCinematic has to come first, since this only swaps the video within a film that has
        // already begun.
        auto* Video = InGameUIManagerRef()->CinematicUINode->Get<VideoComponent>("CinematicComponent");
        Video->LoadVideo(File);
        Video->PlayVideo();
    }
};

TEST_F(CinematicTest, GoesOnInTheStoredSceneAfterTheFilm)
{
    const auto File = Run.Folder.Path / "film.ogv";
    WriteFilm(File, {16, 16}, 50, [](int, int, int) { return 100; });
    const struct
    {
        const char* Name;
        bool bHasPicture;
        double Seconds;
    } Cases[] = {
        {"act2_cinematic_outro", true, 2.0},
        {"act2_cinematic_outro", false, 12.6}, // pictures of paper stand in
        {"act2_cinematic_intro", false, 6.0},
    };
    int Scene = 10;
    Continue(Scene);
    for (const auto& Case : Cases)
    {
        // The stored scene goes from 11 to 13 over the cases, so arriving in the scene of the case
        // before would be noticed.
        InventoryManagerRef()->SetValueInMain("Scene", ++Scene);
        CinematicUI& Films = *InGameUIManagerRef()->CinematicUINode;
        Films.LoadCinematic(Case.Name);
        Show(Case.bHasPicture ? ToText(File) : "missing.ogv");
        // The sound is a child of the films' node, and one playing child is enough.
        const auto IsHeard = [&] {
            return std::ranges::any_of(Films.GetChildren(), [](const auto& Child) {
                const auto* Player = dynamic_cast<const AudioComponent*>(Child.get());
                return Player && Player->IsPlaying();
            });
        };
        Run.Run(1.0);
        EXPECT_TRUE(IsHeard());
        // One second has already run, so a film of 12.6 seconds has 11.6 left. Its end is seen by
        // the old scene being unloaded, before the stored one is loaded.
        EXPECT_NEAR(RunUntil([] { return !SceneManagerRef()->GetCurrentLoadedScene(); }), Case.Seconds - 1.0, 0.1);
        EXPECT_FALSE(IsHeard());
        Run.Run(3.0);
        EXPECT_TRUE(SceneManagerRef()->GetCurrentLoadedScene());
        EXPECT_EQ(SceneManagerRef()->CurrentScene, Scene);
        EXPECT_FALSE(Films.IsVisible());
    }
}

TEST_F(CinematicTest, EndsTheGameWithTheCredits)
{
    Continue(10);
    InventoryManagerRef()->SetValueInConfig("Subtitles", false);
    CinematicUI& Films = *InGameUIManagerRef()->CinematicUINode;
    Films.LoadCinematic("act3_cinematic_outro");
    Show("missing.ogv");
    Run.Run(2.0);
    // A tap in the middle of the screen must not cut this film short: with the three seconds run
    // by then, it takes about 72 in all.
    Tap({960.0, 540.0});
    Run.Run(1.0);
    EXPECT_EQ(Films.GetComponentByName("skiptext")->GetAlpha(), 0.0f);
    EXPECT_EQ(Films.GetComponentByName("SubtitleComponent")->GetAlpha(), 0.0f);
    // Pictures of paper tell the whole story without the words.
    EXPECT_NEAR(RunUntil([] { return dynamic_cast<CreditsLevel*>(LevelRef()); }), 69.1, 0.2);
    // Counted from the moment the credits level appeared, as RunUntil starts its clock anew at
    // each call.
    EXPECT_NEAR(RunUntil([] { return dynamic_cast<HomeScreenLevel*>(LevelRef()); }), 52.25, 0.1);
}

TEST_F(CinematicTest, DarkensDarkPlacesOnlyWhileTheLightFlickers)
{
    Continue(10);
    FlashlightUI& Light = *InGameUIManagerRef()->FlashlightUINode;
    const auto GetDarkness = [&] { return Light.GetComponentByName("MultRect")->GetAlpha(); };
    Light.StartFlickeringFlashlight();
    for (int Times = 0; Times < 20; ++Times)
    {
        Run.Run(0.25);
        EXPECT_GE(GetDarkness(), 0.0f);
        EXPECT_LE(GetDarkness(), 0.12f);
    }
    // Checked after five seconds of flickering, so that an overlay which stays at zero does not
    // pass the range check above.
    EXPECT_GT(GetDarkness(), 0.0f);
    Light.StopFlickeringFlashlight();
    // Looked at 0.3 and 1.3 seconds after the stop, so that a flicker which starts again later is
    // caught as well.
    for (const double Seconds : {0.3, 1.0})
    {
        Run.Run(Seconds);
        EXPECT_EQ(GetDarkness(), 0.0f);
    }
}
