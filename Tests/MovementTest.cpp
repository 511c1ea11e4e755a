/*
 * Moves, turns, scales and fades bare components in a simulated program and checks how they stand
 * after a given time. The fixture puts a screen into a level and asks the two managers for the
 * changes, while the screen notes in order what has ended. The times passed to Run.Run add up, and
 * their sum decides which changes are over at a check.
 */
#include "Scripts/Level/BaseLevel.h"
#include "Scripts/Manager/AnimationManager.h"
#include "Scripts/Manager/ComponentManager.h"
#include "Scripts/Manager/EffectManager.h"
#include "Scripts/Manager/ScreenManager.h"
#include "Scripts/Scene/BaseContainerScene.h"
#include "Tests/TestProgram.h"

#include <gtest/gtest.h>

// Notes the movements and fades that end for it, and when it is laid out again.
class NotingScreen : public BaseContainerScene
{
public:
    EmptyComponent* Add(const std::string& ID) { return ComponentManagerRef()->LoadEmptyComponent(this, ID); }

    void OnTweenComplete(Node* Obj, const std::string& Key) override
    {
        BaseContainerScene::OnTweenComplete(Obj, Key);
        Ends.push_back(static_cast<BaseComponent*>(Obj)->ComponentID + Key);
        // Called last, so that a movement started from here finds the end that led to it already
        // noted.
        AtEnd();
    }

    void HandleResize() override { ++Layouts; }

    std::vector<std::string> Ends;
    std::function<void()> AtEnd = [] {};
    int Layouts = 0;
};

class Movement : public testing::Test
{
protected:
    TestProgram Run;
    // Members are made in the order in which they stand: the level needs the program, and the
    // screen needs the level.
    BaseLevel* Level = Run.Game.Nodes.GetRoot().Create<BaseLevel>();
    NotingScreen* Screen = Level->RootSceneNode->Create<NotingScreen>();
    AnimationManager& Animations = *AnimationManagerRef();
    EffectManager& Effects = *EffectManagerRef();
};

using Words = std::vector<std::string>;

TEST_F(Movement, CarriesWhatIsTetheredAndLocksOnlyWhatItMoves)
{
    EmptyComponent* Piece = Screen->Add("piece");
    EmptyComponent* Shadow = Screen->Add("shadow");
    Piece->AddTetheredComponent(Shadow);
    Piece->SetPosition({100.0, 100.0});
    Shadow->SetPosition({110.0, 120.0});

    Animations.MoveNodeToXY(Screen, Piece, {200.0, 300.0}, 1.0);
    Run.Run(0.5);
    EXPECT_EQ(Piece->GetPosition(), Vector2(150.0, 200.0));
    EXPECT_EQ(Shadow->GetPosition(), Vector2(160.0, 220.0));
    EXPECT_TRUE(Piece->bDisableInteraction);
    EXPECT_FALSE(Shadow->bDisableInteraction);

    Run.Run(0.6);
    EXPECT_EQ(Shadow->GetPosition(), Vector2(210.0, 320.0));
    EXPECT_FALSE(Piece->bDisableInteraction);
    EXPECT_EQ(Screen->Ends, (Words{"shadow:position", "piece:position"}));

    Animations.ScaleNode(Screen, Piece, {2.0, 2.0}, 0.1);
    // With false the piece itself is left out: the shadow alone turns, and to the full 370 degrees
    // instead of 10.
    Animations.RotateNode(Screen, Piece, 370.0, 0.1, false);
    Run.Run(0.2);
    EXPECT_EQ(Shadow->GetScale(), Vector2(2.0, 2.0));
    EXPECT_EQ(Shadow->GetRotation(), 370.0);
    EXPECT_EQ(Piece->GetRotation(), 0.0);
    EXPECT_FALSE(Shadow->bDisableInteraction);
}

TEST_F(Movement, TakesLongerTheFurtherItGoes)
{
    EmptyComponent* Piece = Screen->Add("piece");
    const auto Move = [&](double Widths) {
        // Takes 0.05 to 0.25 seconds for 0.01 to 0.15 screen widths, plus a wait of 0.1. The
        // middle, 0.08, gives 0.15 + 0.1 = 0.25; 0.5 is held at 0.25 + 0.1 = 0.35.
        return Animations.MoveNodeToXYUsingLinearInterp(Screen, Piece, {Widths * 1920.0, 0.0}, 0.05, 0.25, 0.1, 0.01, 0.15);
    };
    EXPECT_NEAR(Move(0.5), 0.35, 1e-6);
    EXPECT_NEAR(Move(0.001), 0.15, 1e-6);
    EXPECT_NEAR(Move(0.08), 0.25, 1e-6);

    Piece->SetRotation(350.0);
    // The short way from 350 to 10 is 20 degrees, a sixth of 120: 0.01 + 0.99 / 6 = 0.175.
    EXPECT_NEAR(Animations.RotateNodeUsingLinearInterp(Screen, Piece, 10.0, 0.01, 1.0, 0.0, 0.0, 120.0), 0.175, 1e-6);
    // The range may also fall: a change of 1 lies midway between 2 and 0, so 0.15 seconds follow
    // the wait of 0.5.
    EXPECT_NEAR(Animations.ScaleNodeUsingLinearInterp(Screen, Piece, {2.0, 2.0}, 0.1, 0.2, 0.5, 2.0, 0.0), 0.65, 1e-6);
}

TEST_F(Movement, HoldsAResizeBackUntilNothingMoves)
{
    EmptyComponent* Piece = Screen->Add("piece");
    EmptyComponent* Removed = Screen->Add("removed");
    Animations.MoveNodeToXY(Screen, Piece, {10.0, 0.0}, 0.5);
    Run.Run(0.25);
    // Ends at 0.75 seconds, the first movement at 0.5. The check at 0.55 falls between them, so
    // the piece must still be locked.
    Animations.MoveNodeToXY(Screen, Piece, {20.0, 0.0}, 0.5);
    Animations.RotateNode(Screen, Removed, 90.0, 10.0);
    Run.Game.GameWindow.SetSize({1600, 1200});
    Run.Run(0.3);
    EXPECT_EQ(Screen->Ends, Words{"piece:position"});
    EXPECT_TRUE(Piece->bDisableInteraction) << "the second movement still carries it";
    EXPECT_EQ(Screen->Layouts, 0);

    Run.Run(0.3);
    EXPECT_EQ(Screen->Layouts, 0);
    // By now the turn of 10 seconds alone holds the layout back; it must stop counting once its
    // component is gone.
    Screen->RemoveComponentByName("removed");
    Run.Run(0.1);
    EXPECT_EQ(Screen->Layouts, 1);
    EXPECT_EQ(ScreenManagerRef()->GetScreenSize(), Vector2(1600.0, 1200.0));
}

TEST_F(Movement, LetsAResizeComeBetweenMovementsThatStartOneAnother)
{
    EmptyComponent* Piece = Screen->Add("piece");
    // Each end starts the next movement, so waiting for a moment without any would hold the resize
    // back for good.
    Screen->AtEnd = [&] { Animations.MoveNodeToXY(Screen, Piece, Piece->GetPosition() + Vector2{10.0, 0.0}, 0.5); };
    Screen->AtEnd();
    Run.Run(0.1);
    Run.Game.GameWindow.SetSize({1600, 1200});
    Run.Run(0.2);
    EXPECT_EQ(Screen->Layouts, 0);
    Run.Run(1.0);
    EXPECT_EQ(Screen->Layouts, 1);
}

TEST_F(Movement, FadesKeepTheTintAndFollowDirectLinksOnly)
{
    EmptyComponent* Piece = Screen->Add("piece");
    EmptyComponent* Shadow = Screen->Add("shadow");
    EmptyComponent* Further = Screen->Add("further");
    Piece->AddTetheredComponent(Shadow);
    Shadow->AddTetheredComponent(Further);
    Piece->SetColour({1.0f, 0.5f, 0.5f, 1.0f});

    Effects.AlphaFadeComponent(Screen, Piece, 0.2, 0.25);
    Run.Run(0.5);
    EXPECT_EQ(Piece->GetColour(), (Colour{1.0f, 0.5f, 0.5f, 0.2f}));
    // One link away from the piece, so it fades too; the component tethered to the shadow is two
    // links away and stays.
    EXPECT_EQ(Shadow->GetAlpha(), 0.2f);
    EXPECT_EQ(Further->GetAlpha(), 1.0f);
    EXPECT_EQ(Screen->Ends, (Words{"shadow:modulate", "piece:modulate"}));
}

TEST_F(Movement, StoppedFadesStayAndReportNothing)
{
    EmptyComponent* Piece = Screen->Add("piece");
    Effects.AlphaFadeImage(Screen, Piece, 0.0, 1.0);
    Effects.AlphaFadeImage(Screen, Piece, 0.0, 2.0);
    Run.Run(0.5);
    Effects.StopFades(*Piece);
    const float Alpha = Piece->GetAlpha();
    Run.Run(2.0);
    // The later fade has taken over: 1 - 0.5 / 2 = 0.75, where the first would have reached 0.5.
    EXPECT_NEAR(Alpha, 0.75, 0.01);
    EXPECT_EQ(Piece->GetAlpha(), Alpha);
    EXPECT_EQ(Screen->Ends, Words());
}

TEST_F(Movement, FlickersUntilTheScreenLeaves)
{
    EmptyComponent* Lamp = Screen->Add("lamp");
    Effects.StartFlickeringImage(Screen, Lamp, 0.4, 0.6, 0.1, 0.2, -1.0);
    Run.Run(5.0);
    // A fade takes 0.2 seconds at most, so 5 seconds hold about 25 ends or more.
    EXPECT_GT(Screen->Ends.size(), 20u);
    EXPECT_GE(Lamp->GetAlpha(), 0.4f);
    EXPECT_LE(Lamp->GetAlpha(), 0.6f);

    Screen->bPrepSceneForDeletion = true;
    // Lets the fade under way run out; its end may still be noted and is cleared before the real
    // check.
    Run.Run(0.2);
    Screen->Ends.clear();
    Run.Run(1.0);
    EXPECT_EQ(Screen->Ends, Words());
}

TEST_F(Movement, MixesTheFourPicturesOfATurningPart)
{
    const double Half = std::sqrt(0.5);
    struct
    {
        double Degrees;
        // In each row the squares add up to 1, so at 45 degrees both pictures have 0.7071 and not
        // 0.5. -90 counts as 270, and 450 as 90.
        std::array<double, 4> Alphas;
    } Cases[] = {
        {0.0, {1, 0, 0, 0}},         {45.0, {Half, Half, 0, 0}}, {90.0, {0, 1, 0, 0}},
        {225.0, {0, 0, Half, Half}}, {-90.0, {0, 0, 0, 1}},      {450.0, {0, 1, 0, 0}},
    };
    for (const auto& [Degrees, Alphas] : Cases)
    {
        const auto Seen = EffectManager::GetAlphasForRotatedAngle(ToRadians(Degrees));
        for (int Side = 0; Side < 4; ++Side)
        {
            EXPECT_NEAR(Seen[Side], Alphas[Side], 1e-9) << Degrees << " degrees, picture " << Side;
        }
    }
}
