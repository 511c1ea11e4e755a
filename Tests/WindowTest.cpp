/*
 * Tests what the window makes of SDL's events: sizes, wheel, fingers, focus and minimising. The
 * tests push events into SDL's queue themselves, and then either take them from the window or let
 * a program run frames and look at what it did.
 */
#include "Tests/TestScreen.h"

#include <SDL.h>

TEST(Window, TellsOfEveryNewSizeButNotOfNone)
{
    for (const Display ShownOn : {Display::None, Display::Offscreen})
    {
        Window Target("", {640, 360}, ShownOn);
        int Calls = 0;
        Target.SetResizeListener([&] { ++Calls; });
        Target.SetSize({800, 600});
        // A size without width is ignored, so the next call brings no change either, and the
        // listener hears of 800 by 600 just once.
        Target.SetSize({0, 600});
        Target.SetSize({800, 600});
        Target.TakeEvents();
        EXPECT_EQ(Target.GetSize(), IntPair(800, 600));
        EXPECT_EQ(Calls, 1);
    }
}

static void Push(SDL_Event Event)
{
    // SDL copies the event into its queue, so the local one may go.
    SDL_PushEvent(&Event);
}

static void Touch(Uint32 Type, SDL_FingerID Finger, float X, float Y)
{
    // SDL gives a finger's place as a share of the window, from 0 to 1.
    Push({.tfinger = {.type = Type, .fingerId = Finger, .x = X, .y = Y}});
}

TEST(Window, TakesMouseWheelAndFingersAsTheGameExpectsThem)
{
    Window Target("", {640, 360}, Display::Offscreen);
    // Empties the queue of what came with the opening of the window, as the events are counted
    // below.
    Target.TakeEvents();
    Push({.wheel = {.type = SDL_MOUSEWHEEL, .y = -2}});
    Push({.wheel = {.type = SDL_MOUSEWHEEL, .y = 1, .preciseY = 1.25f}});
    Touch(SDL_FINGERDOWN, 71, 0.5f, 0.5f);
    Touch(SDL_FINGERDOWN, 72, 0.25f, 0.5f);
    Touch(SDL_FINGERUP, 71, 0.5f, 0.5f);
    Touch(SDL_FINGERDOWN, 73, 1.0f, 1.0f);
    Touch(SDL_FINGERMOTION, 72, 0.5f, 0.5f);
    const std::vector<InputEvent> Events = Target.TakeEvents();
    // The wheel's -2 becomes two steps of -1. A turn of 1.25 is no whole step and becomes one pan,
    // with its sign turned round. With the five of the fingers that makes eight.
    ASSERT_EQ(Events.size(), 8u);
    EXPECT_EQ(Events[0].Delta, Vector2(0.0, -1.0));
    EXPECT_EQ(Events[1].Kind, InputKind::Wheel);
    EXPECT_EQ(Events[2].Kind, InputKind::Pan);
    EXPECT_EQ(Events[2].Delta, Vector2(0.0, -1.25));
    // A finger gets the lowest free number: 71 is 0 and 72 is 1, and once 71 is lifted, 73 takes
    // over the 0.
    const int Fingers[] = {0, 1, 0, 0, 1};
    for (int Index = 0; Index < 5; ++Index)
    {
        EXPECT_EQ(Events[Index + 3].Finger, Fingers[Index]) << Index;
        EXPECT_EQ(Events[Index + 3].Kind, Index < 4 ? InputKind::Touch : InputKind::TouchDrag) << Index;
    }
    EXPECT_EQ(Events[6].Position, Vector2(640.0, 360.0));
    EXPECT_FALSE(Events[5].bPressed);
    EXPECT_TRUE(Target.HasTouchScreen());
}

// Nobody tells of fingers that are lifted while another program has the focus.
TEST(Window, LetsGoOfWhatFingersHoldWhenItLosesTheFocus)
{
    TestProgram Run({1600, 900}, "Windows", "en", Display::Offscreen);
    auto* Screen = Run.Game.Nodes.GetRoot().Create<BaseLevel>()->RootSceneNode->Create<Base2D>();
    std::string Done;
    ComponentManagerRef()->LoadTapCircleButtonFromPosition(
        {0.25, 0.5}, 0.1, Screen, [&](const std::string&) { Done += "tap "; }, "spot");
    ComponentManagerRef()->LoadDragRectButtonFromPosition(
        {0.75, 0.5}, {0.1, 0.1}, Screen,
        [&](const std::string&, DragEvent Event, const DragData&) { Done += Event == DragEvent::Start ? "grab " : "drop "; }, "thing");
    // The first finger presses the spot and the second one the thing. Losing the focus must end
    // both holds, but the tap must not count as made.
    for (const float X : {0.25f, 0.76f})
    {
        Touch(SDL_FINGERDOWN, static_cast<SDL_FingerID>(100 * X), X, 0.51f);
        Push({.window = {.type = SDL_WINDOWEVENT, .event = SDL_WINDOWEVENT_FOCUS_LOST}});
    }
    Run.Run(0.1);
    EXPECT_EQ(Done, "grab drop ");
    // A new finger can tap the spot as usual, so nothing is still held from before.
    Touch(SDL_FINGERDOWN, 77, 0.25f, 0.5f);
    Touch(SDL_FINGERUP, 77, 0.25f, 0.5f);
    Run.Run(0.1);
    EXPECT_EQ(Done, "grab drop tap ");
}

TEST(Window, IsNotDrawnWhileItIsMinimised)
{
    TestProgram Run({64, 48}, "Windows", "en", Display::Offscreen);
    for (const int Happened : {SDL_WINDOWEVENT_MINIMIZED, SDL_WINDOWEVENT_FOCUS_LOST, SDL_WINDOWEVENT_RESTORED})
    {
        Push({.window = {.type = SDL_WINDOWEVENT, .event = static_cast<Uint8>(Happened)}});
        Run.Run(0.1);
        Run.Game.Nodes.RequestDrawing();
        Run.Game.Draw();
        // Draw leaves the request standing while the window is minimised. Losing the focus in
        // between doesn't change that; only the restored window is drawn and uses the request up.
        EXPECT_EQ(Run.Game.Nodes.TakeDrawingRequest(), Happened != SDL_WINDOWEVENT_RESTORED);
    }
}

TEST(Window, NeedsADisplayThatSomebodySees)
{
    // SDL starts with this driver, but shows nothing to anybody, so a real window has to be
    // refused.
    SDL_SetHintWithPriority(SDL_HINT_VIDEODRIVER, "offscreen", SDL_HINT_OVERRIDE); // as where none can be reached
    EXPECT_THROW(Window("", {640, 360}, Display::Window), std::runtime_error);
}
