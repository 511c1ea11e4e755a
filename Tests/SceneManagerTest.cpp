/*
 * Tests how the scene manager moves between places: the cross fade, refused moves, a save with an
 * unknown scene, going back by right click, and the tour for new players. Two empty scenes of its
 * own keep most tests independent of the game's content. A move makes the new scene current at
 * once, while the old one lives on until it has faded, so the tests look at both during that time.
 * Most of them advance the time by hand; one runs in real time because its pictures load on the
 * side.
 */
#include "Scripts/Manager/InGame/SceneManager.h"
#include "Engine/Draw/Picture.h"
#include "Engine/System/Console.h"
#include "Scripts/Level/BaseLevel.h"
#include "Scripts/Manager/InGame/InGameUIManager.h"
#include "Scripts/Scene/InGameUI/AlbumUI.h"
#include "Scripts/Scene/InGameUI/PromptTooltipUI.h"
#include "Scripts/Scene/SceneTable.h"
#include "Tests/InGameTest.h"

#include <thread>

// Two empty places, one behind the other, with numbers above those of the game.
constexpr int Front = 9001;
constexpr int Rear = 9002;

struct FrontScene : BaseGameScene
{
    FrontScene() : BaseGameScene({.SceneNum = Front}) {}
};
// No object is declared here: an explicit instantiation also creates the static members of the
// template.
template struct SceneEntry<FrontScene, Front>;

struct RearScene : BaseGameScene
{
    RearScene() : BaseGameScene({.SceneNum = Rear, .BackSceneNum = Front}) {}
};
template struct SceneEntry<RearScene, Rear>;

class SceneManagerTest : public InGameTest
{
protected:
    void Click(MouseButton Button, bool bPressed)
    {
        Run.Game.GameWindow.AddEvent({.Kind = InputKind::MouseButton, .Button = Button, .bPressed = bPressed});
        // One frame for each event, so press and release are handled one after the other.
        Run.Run(1.0 / 60.0);
    }
};

TEST_F(SceneManagerTest, CrossFadesOverTheTimeOfTheMove)
{
    Continue(Front);
    // A Ref turns false once its scene is gone, which the test relies on further down.
    const Ref<BaseGameScene> Old = SceneManagerRef()->GetCurrentLoadedScene();
    ASSERT_TRUE(SceneManagerRef()->TransitionScenes(Rear, 2.0));
    const Ref<BaseGameScene> New = SceneManagerRef()->GetCurrentLoadedScene();
    EXPECT_EQ(New->CameFromWhichScene, Front);

    Run.Run(1.0);
    EXPECT_NEAR(New->GetAlpha(), 0.5, 0.02);
    // The old scene is out 0.3 before the move ends, so after 1.0 of 1.7 about 0.41 of it is left,
    // while the new one is halfway in. At 1.8 it has been removed, yet the move still runs.
    EXPECT_NEAR(Old->GetAlpha(), 1.0 - 1.0 / 1.7, 0.02);
    Run.Run(0.8);
    EXPECT_FALSE(Old);
    EXPECT_TRUE(SceneManagerRef()->IsTransitioning());
    Run.Run(0.3);
    EXPECT_FALSE(SceneManagerRef()->IsTransitioning());

    // The next move takes the usual time again.
    ASSERT_TRUE(SceneManagerRef()->TransitionScenes(Front));
    Run.Run(0.65);
    EXPECT_FALSE(SceneManagerRef()->IsTransitioning());
}

// Pictures take a while to load, and some appear late. The player goes on as soon as that is possible.
TEST(SceneManagerInRealTimeTest, ShowsASceneUntilTheNextOneHasItsPictures)
{
    TestProgram Run({640, 360}, "Windows", "en", Display::Offscreen);
    Run.Continue(1);
    Run.Game.SetInRealTime(true);
    const auto IsSeen = [](const std::unique_ptr<Node>& Layer) {
        return dynamic_cast<const BaseGameScene*>(Layer.get()) && Layer->GetAlpha() > 0.0f;
    };
    for (const int Scene : {88, 42, 105, 230, 271, 60})
    {
        const Ref<BaseGameScene> Old = SceneManagerRef()->GetCurrentLoadedScene();
        // This way back falls due after the scene has been left. It must not call the player back,
        // which the check of CurrentScene at the end makes sure of.
        Old->GoBackSceneAfterDelay(0.5);
        ASSERT_TRUE(SceneManagerRef()->TransitionScenes(Scene));
        bool bAddsLatePicture = true;
        while (SceneManagerRef()->IsTransitioning())
        {
            Run.Run(1.0 / 60.0);
            // At no frame may the screen be without a visible scene, however long the next one
            // loads.
            EXPECT_TRUE(std::ranges::any_of(LevelRef()->RootSceneNode->GetChildren(), IsSeen)) << Scene;
            // Old may vanish during the move, so it is tested first. The exchange comes last, so
            // the flag is used up only once the fade has begun, and just one picture is added.
            if (Old && Old->GetAlpha() < 1.0f && std::exchange(bAddsLatePicture, false))
            {
                SceneManagerRef()->GetCurrentLoadedScene()->Create<Picture>()->SetTexture(Texture::FromWork({8, 8}, [] {
                    std::this_thread::sleep_for(std::chrono::milliseconds(300));
                    return Image(8, 8);
                }));
            }
        }
        EXPECT_EQ(SceneManagerRef()->CurrentScene, Scene);
    }
}

TEST_F(SceneManagerTest, RefusesMovesThatCannotBe)
{
    const ConsoleCapture Console;
    Continue(Front);
    SceneManager& Scenes = *SceneManagerRef();
    EXPECT_FALSE(Scenes.TransitionScenes(999));
    EXPECT_TRUE(Console.Has("999"));
    EXPECT_FALSE(Scenes.IsTransitioning());

    ASSERT_TRUE(Scenes.TransitionScenes(Rear));
    EXPECT_FALSE(Scenes.TransitionScenes(Front));
    // The save names the new scene from the start of the move, not from its end, and the refused
    // move leaves it unchanged.
    EXPECT_EQ(InventoryManagerRef()->GetValueFromMain("Scene"), Value(Rear));

    // A scene's own lock outlasts the move during which it was set.
    Scenes.LockTransition();
    // Long enough for the move to be over, so the refusal that follows comes from the lock alone.
    Run.Run(5.0);
    EXPECT_FALSE(Scenes.TransitionScenes(Front));
    Scenes.UnlockTransition();
    EXPECT_TRUE(Scenes.TransitionScenes(Front));
}

TEST_F(SceneManagerTest, GoesToTheFirstSceneWhenTheSavedOneDoesNotExist)
{
    const ConsoleCapture Console;
    Continue(999);
    EXPECT_TRUE(Console.Has("ERROR: missing scene 999"));
    EXPECT_EQ(SceneManagerRef()->CurrentScene, 1);
    EXPECT_TRUE(SceneManagerRef()->GetCurrentLoadedScene());
}

TEST_F(SceneManagerTest, GoesBackByAWholeRightClickWhileNoWindowIsOpen)
{
    Continue(Rear);
    // A release without a press before it, and a click of the left button, must not lead back.
    Click(MouseButton::Right, false);
    Click(MouseButton::Left, true);
    Click(MouseButton::Left, false);
    EXPECT_EQ(SceneManagerRef()->CurrentScene, Rear);

    InGameUIManagerRef()->AlbumUINode->bIsWindowOpen = true;
    Click(MouseButton::Right, true);
    Click(MouseButton::Right, false);
    EXPECT_EQ(SceneManagerRef()->CurrentScene, Rear);

    InGameUIManagerRef()->AlbumUINode->bIsWindowOpen = false;
    // The press and release before this came while the album was open, so this release has no
    // press to complete.
    Click(MouseButton::Right, false);
    EXPECT_EQ(SceneManagerRef()->CurrentScene, Rear);
    Click(MouseButton::Right, true);
    Click(MouseButton::Right, false);
    EXPECT_EQ(SceneManagerRef()->CurrentScene, Front);
}

TEST_F(SceneManagerTest, ShowsTheTourOnlyInTheFirstGameEver)
{
    ShowScreen(TopLevelScreen::InGame);
    Run.Run(0.1);
    EXPECT_TRUE(InGameUIManagerRef()->PromptTooltipUINode);

    // One finished game is enough to keep the tour away when the screen is shown again.
    InventoryManagerRef()->SetValueInConfig("NumberOfPlaythroughs", 1);
    ShowScreen(TopLevelScreen::InGame);
    Run.Run(0.1);
    EXPECT_FALSE(InGameUIManagerRef()->PromptTooltipUINode);
}

TEST_F(SceneManagerTest, LeadsTheTourFromPartToPartAndBack)
{
    struct Tap
    {
        std::string Button, Next;
    };
    // The outer index is the difficulty. PromptButton1 leads on and PromptButton2 back; on hard,
    // objective is followed directly by back, so the way back skips hint too.
    const std::vector<Tap> Courses[] = {
        {{"PromptButton1", "inventory"},
         {"PromptButton1", "combine"},
         {"PromptButton2", "inventory"},
         {"PromptButton1", "combine"},
         {"PromptButton1", "objective"},
         {"PromptButton1", "hint"},
         {"PromptButton1", "back"},
         {"PromptButton2", "hint"},
         {"PromptButton1", "back"},
         {"PromptButton1", "none"}},
        // On hard there are no hints.
        {{"PromptButton1", "inventory"},
         {"PromptButton1", "combine"},
         {"PromptButton1", "objective"},
         {"PromptButton1", "back"},
         {"PromptButton2", "objective"}},
    };
    for (int Difficulty = 0; Difficulty < 2; ++Difficulty)
    {
        Continue(Front, {{"Difficulty", Difficulty}});
        auto* Tour = LevelRef()->UINode->Create<PromptTooltipUI>();
        Tour->FadePrompt(true);
        Run.Run(0.4);
        for (const auto& [Button, Next] : Courses[Difficulty])
        {
            // The struct Tap above hides the function of that name, hence the qualifier. The
            // button is measured anew each time, as the plate may have moved with the last step.
            InGameTest::Tap(Tour->GetComponentByName(Button)->GetComponentDimension().GetCenter());
            Run.Run(0.7);
            EXPECT_EQ(Tour->CurrentTutorial, Next);
            const Vector4QLM Plate = Tour->GetComponentByName("PromptBackgroundImage")->GetComponentDimension();
            // The whole plate must lie inside the area of 1920 by 1080, whichever part of the
            // screen it explains.
            EXPECT_TRUE(Plate.X > 0.0 && Plate.Y > 0.0 && Plate.Z < 1920.0 && Plate.W < 1080.0) << Next;
        }
    }
}
