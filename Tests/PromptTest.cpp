/*
 * Checks how a prompt takes taps while it fades in, stands open and is closed, and whether its
 * texts fit. The fixture lays a button over the whole screen and then creates a prompt, so a tap
 * shows up either in Answers or in TapsBelow, or in neither when the prompt swallows it. Time
 * passes only through Run.Run, which lets a test stop in the middle of a fade. The layout tests
 * build their own programs instead of using the fixture.
 */
#include "Scripts/Manager/InventoryManager.h"
#include "Scripts/Manager/Languages.h"
#include "Scripts/Scene/GeneralUI/PromptUI.h"
#include "Tests/TestScreen.h"

// A question that remembers its answers.
class Question : public PromptUI
{
public:
    using PromptUI::PromptUI;

    std::string Answers;

protected:
    void OnButtonChosen(const std::string& ButtonID) override
    {
        // Noted before the base class reacts, which closes the prompt.
        Answers += ButtonID;
        PromptUI::OnButtonChosen(ButtonID);
    }
};

class PromptTest : public ScreenTest
{
protected:
    // Press and release are sent separately, so that a test can let time pass or move the finger
    // between them.
    void Send(Vector2 Point, bool bPressed)
    {
        InputEvent Event{.Kind = InputKind::MouseButton, .Position = Point, .Button = MouseButton::Left, .bPressed = bPressed};
        Run.Game.Nodes.Dispatch(Event);
    }
    void Tap(Vector2 Point)
    {
        Send(Point, true);
        Send(Point, false);
    }

    int TapsBelow = 0;
    TapComponent* Below = Factory.LoadTapRectButtonFromConstraints(
        {0.0, 1.0, 0.0, 1.0}, Screen, [this](const std::string&) { ++TapsBelow; }, "below");
    Question* Asked = Level->UINode->Create<Question>(PromptSettings{.TitleText = "Title", .MessageText = "Message"});
    // Members are set up in the order of their declaration, so this must stay below Asked. The
    // point is measured once and reused by the tests.
    Vector2 Yes = Asked->GetComponentByName("PromptButton1")->GetComponentDimension().GetCenter();
    Vector2 Beside{10.0, 10.0};
};

TEST_F(PromptTest, TakesEveryTapWhileItIsOpenAndNoneWhileItIsClosed)
{
    Tap(Yes);
    EXPECT_EQ(TapsBelow, 1);

    // A whole tap during the fade gives no answer, and it does not fall through to the button
    // below either, as the count further down confirms.
    Asked->FadePrompt(true);
    Run.Run(0.1);
    Tap(Yes);
    EXPECT_EQ(Asked->Answers, "");
    Run.Run(0.3);
    Tap(Beside);
    EXPECT_EQ(TapsBelow, 1);

    // A press that ends at Nowhere is dropped, whereas one that ends at Beside, still on the
    // screen, counts for the button where it began.
    Send(Yes, true);
    Send(Nowhere, false);
    EXPECT_EQ(Asked->Answers, "");

    // The finger may slip off a button.
    Send(Yes, true);
    EXPECT_LT(Asked->GetComponentByName("PromptButton1")->GetComponentScale().X, 1.0);
    Send(Beside, false);
    EXPECT_EQ(Asked->GetComponentByName("PromptButton1")->GetComponentScale().X, 1.0);
    EXPECT_EQ(Asked->Answers, "PromptButton1");

    // Nobody calls FadePrompt(false) here: the answer itself closes the prompt, and the next tap
    // reaches the button below again.
    Run.Run(0.4);
    EXPECT_FALSE(Asked->IsVisible());
    Tap(Yes);
    EXPECT_EQ(Asked->Answers, "PromptButton1");
    EXPECT_EQ(TapsBelow, 2);
}

// The press falls into the fade and the release 0.3 later, after which the answer counts. In the
// test above both came during the fade and were ignored.
TEST_F(PromptTest, AnswersToAPressThatEndsOnceItHasFadedIn)
{
    Asked->FadePrompt(true);
    Run.Run(0.1);
    Send(Yes, true);
    Run.Run(0.3);
    Send(Yes, false);
    EXPECT_EQ(Asked->Answers, "PromptButton1");
}

TEST_F(PromptTest, FollowsTheLastOfSeveralFades)
{
    Asked->FadePrompt(true);
    Run.Run(0.2);
    Asked->FadePrompt(false);
    // After 0.15 the fade out is still under way, so the third call interrupts it. Its end must
    // not hide the prompt later on.
    Run.Run(0.15);
    EXPECT_TRUE(Asked->bIsPromptFading);
    Asked->FadePrompt(true);
    Run.Run(0.4);
    EXPECT_EQ(Asked->GetAlpha(), 1.0f);
    EXPECT_TRUE(Asked->IsVisible());
    EXPECT_FALSE(Asked->bIsPromptFading);
}

TEST(PromptLayout, GrowsWithTheLinesOfItsMessage)
{
    struct
    {
        std::string Message;
        double Height; // of the design area's
    } Cases[] = {{"1", 0.325}, {"1\n2\n3", 0.38125}, {"1\n2\n3\n4\n5\n6", 0.55}, {"1\n2\n3\n4\n5\n6\n7\n8", 0.55}};
    TestProgram Run;
    auto* Level = Run.Game.Nodes.GetRoot().Create<BaseLevel>();
    for (const auto& [Message, Height] : Cases)
    {
        const auto* Prompt = Level->UINode->Create<PromptUI>(PromptSettings{.MessageText = Message});
        EXPECT_NEAR(Prompt->GetComponentByName("PromptBackgroundImage")->GetComponentSize().Y, 1080.0 * Height, 0.1);
    }
}

TEST(PromptLayout, FitsEveryTextInEveryLanguageAndWindow)
{
    for (const std::string System : {"Windows", "Android"})
    {
        // The windows are 16:9, 20:9 and 4:3, each tried with both systems.
        for (const IntPair Window : {IntPair{1920, 1080}, IntPair{2400, 1080}, IntPair{1600, 1200}})
        {
            TestProgram Run(Window, System);
            auto* Level = Run.Game.Nodes.GetRoot().Create<BaseLevel>();
            auto* Prompt = Level->UINode->Create<PromptUI>(PromptSettings{
                .TitleText = "PUZZLE_SKIP_TITLE", .MessageText = "PUZZLE_SKIP_TEXT", .ButtonText = {"YES_TEXT", "NO_TEXT", "START_TEXT"}});
            for (const GameLanguage& Language : GlobalAllLanguages)
            {
                SCOPED_TRACE(System + " " + std::to_string(Window.X) + " " + Language.Name);
                Level->InventoryManagerNode->SetValueInConfig("Language", Language.Name);
                Run.Game.Texts.Choose(Language.Code);
                // The prompt is reused for the next language, so it has to fetch its texts again
                // after the choice above.
                Prompt->UpdatePrompt();
                for (const char* ID : {"PromptTitleText", "PromptButton1Text", "PromptButton2Text", "PromptButton3Text"})
                {
                    EXPECT_EQ(Prompt->Get<TextRectComponent>(ID)->BaseLabel->GetLineCount(), 1) << ID;
                }
                const Label& Message = *Prompt->Get<TextRectComponent>("PromptMessageText")->BaseLabel;
                EXPECT_LE(Message.GetLineCount() * Message.GetLineHeight(), Message.GetSize().Y);
            }
        }
    }
}
