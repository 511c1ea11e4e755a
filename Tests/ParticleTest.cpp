/*
 * Checks particle emitters by counting what is alive after a given time, and then the effects and
 * animated pictures that the game's scenes load through the managers. The effects have to keep
 * their place and mask when the window changes, run on when a mask is exchanged, and stay within
 * their range of movement. Each test has its own program, so no particles carry over from one to
 * the next.
 */
#include "Engine/System/Console.h"
#include "Scripts/Level/BaseLevel.h"
#include "Scripts/Manager/AnimationManager.h"
#include "Scripts/Manager/ComponentManager.h"
#include "Scripts/Scene/AnimationScene/ImageBased/LazyLoadedImageAnimationScene.h"
#include "Scripts/Scene/AnimationScene/Particles/DustParticleAnimationScene.h"
#include "Scripts/Scene/AnimationScene/Particles/Particle2DScene.h"
#include "Scripts/Scene/AnimationScene/PersistentAnimationScene.h"
#include "Tests/TestProgram.h"

#include <algorithm>
#include <gtest/gtest.h>

TEST(Particles, AreBornOverTheLifetimeOrAllAtOnce)
{
    struct
    {
        double Explosiveness;
        double PreRun;
        // Without explosiveness a particle is born every 0.1 seconds, so at 0.49 there are those
        // of 0.0 to 0.4, which makes 5. At 0.5 the births are squeezed into the first half of the
        // lifetime, and all 10 are there. A pre-run of 0.3 counts as time already passed: 0.79
        // seconds give 8.
        int AliveAtHalfTime;
    } Cases[] = {{0.0, 0.0, 5}, {0.5, 0.0, 10}, {1.0, 0.0, 10}, {0.0, 0.3, 8}, {0.0, 5.0, 10}};
    for (const auto& [Explosiveness, PreRun, AliveAtHalfTime] : Cases)
    {
        TestProgram Run;
        auto* Source = Run.Game.Nodes.GetRoot().Create<Emitter>();
        Source->Settings = {.Amount = 10, .Lifetime = 1.0, .Explosiveness = Explosiveness, .PreRun = PreRun};
        Run.Run(0.49);
        EXPECT_EQ(Source->GetAliveCount(), AliveAtHalfTime) << "explosiveness " << Explosiveness << ", pre-run " << PreRun;
    }
}

TEST(Particles, RestWhenAllHaveGone)
{
    TestProgram Run;
    auto* Source = Run.Game.Nodes.GetRoot().Create<Emitter>();
    Source->Settings = {.Amount = 10, .Lifetime = 1.0, .Explosiveness = 0.5, .bOneShot = true};
    Run.Run(1.1);
    EXPECT_FALSE(Source->IsEmitting());
    // The births end before 0.5 seconds, but each particle lives a full second, so the later ones
    // are still there at 1.1. By 2.1 they have gone as well.
    EXPECT_GT(Source->GetAliveCount(), 0);

    Run.Run(1.0);
    EXPECT_EQ(Source->GetAliveCount(), 0);
    // Takes away the request left by the last particles, so that the check below sees just what
    // the idle second asks for.
    Run.Game.Nodes.TakeDrawingRequest();
    Run.Run(1.0);
    EXPECT_FALSE(Run.Game.Nodes.TakeDrawingRequest());

    Source->Restart();
    Run.Run(0.9);
    // After a restart the ten are born within the first half second again, and at 0.9 the oldest
    // has not yet lived its full second.
    EXPECT_EQ(Source->GetAliveCount(), 10);
}

class Effects : public testing::Test
{
protected:
    TestProgram Run;
    BaseLevel* Level = Run.Game.Nodes.GetRoot().Create<BaseLevel>();
    BaseContainerScene* Screen = Level->RootSceneNode->Create<BaseContainerScene>();
};

TEST_F(Effects, KeepTheirPlaceAndLookInEveryWindow)
{
    auto* Leaves = AnimationManagerRef()->LoadCPUParticle2DScene("leaves", Screen);
    Leaves->LoadFallingLeavesParticleEffect({0.25, 0.5}, 1, 0.1);
    Leaves->AddAnimationSceneToMask(ComponentManagerRef()->LoadImageFromConstraints("mask.png", {0.1, 2.0, 0.1, 2.0}, Screen, "mask"));
    // One usual, one narrow and one wide window. The expected place is asked of the screen after
    // each change, so the effect has to follow the screen's layout by itself.
    for (const IntPair Size : {IntPair{1920, 1080}, IntPair{1600, 1200}, IntPair{2400, 1080}})
    {
        Run.Game.GameWindow.SetSize(Size);
        const Transform Place = Leaves->Particle2DNode->GetGlobalTransform();
        const Vector2 Expected = Screen->GetXYForLeadingTop({0.25, 0.5});
        EXPECT_NEAR(Place.Origin.X, Expected.X, 0.01) << Size.X;
        EXPECT_NEAR(Place.Origin.Y, Expected.Y, 0.01) << Size.X;
        // The emitter is scaled by the laid-out width, so that the effect grows and shrinks with
        // the scene.
        EXPECT_NEAR(Place.Scale().X, Screen->GetAbsWidthForRelWidth(1.0), 0.01) << Size.X;
    }
}

TEST_F(Effects, FindAllCoursesThatTheyName)
{
    // Has to stand before the loading, as that is when the errors looked for below would be
    // printed.
    const ConsoleCapture Console;
    for (Particle2DScene* Effect : {AnimationManagerRef()->LoadCPUParticle2DScene("processor", Screen),
                                    AnimationManagerRef()->LoadGPUParticle2DScene("card", Screen)})
    {
        Effect->LoadPollenParticleEffect("topleft");
        Effect->LoadFloatingDustParticleEffects({0.5, 0.5}, {0.2, 0.1});
        Effect->LoadFallingLeavesParticleEffect({0.5, 0.5}, 1, 0.1);
        Effect->LoadSmokeParticleEffect("Smoke/smoke_01_1_alpha.png", {0.5, 0.5}, {0.1, 0.1}, {1.0, 0.0}, 5.0);
        Effect->LoadDrippingWaterParticleEffect({0.5, 0.5});
        Effect->LoadEmberParticleEffects({0.5, 0.5}, {0.1, 0.1});
        Effect->LoadSparkParticleEffects({0.5, 0.5}, {0.1, 0.1}, {1.0, 0.0});
        Effect->LoadRainParticleEffect();
        Effect->LoadRippleParticleEffect({0.5, 0.5}, {0.1, 0.1});
    }
    EXPECT_FALSE(Console.Has("ERROR"));
}

TEST_F(Effects, RunOnWhileScenesChangeTheirMask)
{
    auto* Layer = Level->RootSceneNode->Create<PersistentAnimationScene>();
    Particle2DScene* Pollen = Layer->LoadParticleAnimation("Pollen");
    EXPECT_FALSE(Pollen->Particle2DNode->IsEmitting());
    Pollen->LoadPollenParticleEffect("topright", 18);
    Run.Run(20.0);
    EXPECT_EQ(Pollen->Particle2DNode->GetAliveCount(), 22);

    Layer->SetMaskImageTexture("Pollen", "Assets/next_particlemask.png");
    // Asking for a name that is already loaded gives the same effect back, and the mask set
    // meanwhile stays.
    EXPECT_EQ(Layer->LoadParticleAnimation("Pollen"), Pollen);
    EXPECT_EQ(Layer->Get<ImageComponent>("Pollen_Mask")->GetImageTexture(), "Assets/next_particlemask.png");
    // No time has run since the last count, so the same 22 show that the new mask did not start
    // the emitter over.
    EXPECT_EQ(Pollen->Particle2DNode->GetAliveCount(), 22);
}

TEST_F(Effects, KeepTheirMaskOnTheSceneWhenTheWindowChanges)
{
    auto* Layer = Level->RootSceneNode->Create<PersistentAnimationScene>();
    auto* Scene = Level->RootSceneNode->Create<BaseInGameScene>();
    Scene->HighARMaxOffsetBiasY = 0.65;
    Scene->HighARMaxGlobalShiftX = 0.01;
    Scene->HighARMaxGlobalShiftY = -0.02;
    // Taken before the window changes: the layer has to keep the framing itself and apply it to
    // the new size, as a place copied now would be wrong at 2400.
    Layer->TakeFramingOf(*Scene);
    Run.Game.GameWindow.SetSize({2400, 1080});
    EXPECT_EQ(Layer->GetXYForLeadingTop({}), Scene->GetXYForLeadingTop({}));
}

TEST_F(Effects, PictureSequenceShowsItsNewestPictureAndEndsAtTheLast)
{
    auto* Log = AnimationManagerRef()->LoadLazyLoadedImageAnimationScene("log", Screen, {0.0, 1.0, 0.0, 1.0}, "Assets/log_", 0, 18, 0.2);
    Log->CurrImage = 15;
    Log->LoadImages();
    Log->LoadNextFrame();
    Run.Run(0.1);
    Log->LoadNextFrame();
    // Pictures 15, 16 and 17: after 0.1 seconds the older ones are still there beneath the newest.
    // Half a second later they have been removed.
    EXPECT_EQ(Log->GetChildren().size(), 3u);
    Run.Run(0.5);
    ASSERT_EQ(Log->GetChildren().size(), 1u);
    EXPECT_EQ(Log->Get<ImageComponent>("ImageNode17")->GetAlpha(), 1.0f);

    Log->LoadNextFrame();
    // Picture 18 is the last, so this second call must neither load a 19th nor take the 18th away.
    Log->LoadNextFrame();
    Run.Run(0.5);
    ASSERT_EQ(Log->GetChildren().size(), 1u);
    EXPECT_TRUE(Log->DoesComponentExistByName("ImageNode18"));
}

TEST_F(Effects, SwayingPictureTurnsWithinItsRangeOnceStarted)
{
    auto* Tree = ComponentManagerRef()->LoadSkeletonFromConstraints("tree.png", {0.0, 1.0, 0.0, 1.0}, Screen, "tree");
    Tree->SetupPosition({0.5, 0.9}, {0.2, 0.8}, {0.5, 1.0});
    Tree->ResizeComponent();
    Tree->SkeletonNode->RotationMult = 0.7;
    Run.Run(1.0);
    EXPECT_EQ(Tree->GetRotation(), 0.0);

    Tree->StartAnimation();
    double Least = 0.0;
    double Most = 0.0;
    for (int Step = 0; Step < 200; ++Step)
    {
        Run.Run(0.1);
        Least = std::min(Least, Tree->GetRotation());
        Most = std::max(Most, Tree->GetRotation());
    }
    EXPECT_GE(Least, -0.7);
    // Over 20 seconds the tree has to pass half its range of 0.7 on both sides, so a picture that
    // hardly moves fails as well.
    EXPECT_LT(Least, -0.35);
    EXPECT_LE(Most, 0.7);
    EXPECT_GT(Most, 0.35);
}

TEST_F(Effects, DustMotesHangAboutTheirPlaceUntilTheirTimeIsOver)
{
    auto* Dust = AnimationManagerRef()->LoadDustParticleAnimationScene("dust", Screen);
    Dust->CenterXY = {0.25, 0.5};
    Dust->SetupAnimationScene();
    const Vector2 Start = Dust->GetComponentByName("Particle0")->GetPosition();
    Run.Run(600.0);
    // Without this a mote that stands still would pass the check of the distance below.
    EXPECT_GT((Dust->GetComponentByName("Particle0")->GetPosition() - Start).Length(), 10.0);
    EXPECT_EQ(Dust->Components.size(), 10u);
    for (const auto& [ID, Mote] : Dust->Components)
    {
        EXPECT_LT(Layout::GetDistance({0.25, 0.5}, Dust->GetLeadingTopForXY(Mote->GetPosition())), 0.175) << ID;
    }

    Dust->ParticleLifespan = 2.5;
    Dust->SpawnNewParticleTime = 1.0;
    Run.Run(10.0);
    // One mote a second, each living 2.5 seconds, makes 2.5 on average; the tolerance lets 2 or 3
    // pass. The ten from before have to be gone by now.
    EXPECT_NEAR(Dust->Components.size(), 2.5, 0.6);
}
