#include "Tests/TestProgram.h"

#include <SDL.h>
#include <gtest/gtest.h>

TEST(Window, TellsOfEveryNewSizeButNotOfNone)
{
    for (const Display ShownOn : {Display::None, Display::Offscreen})
    {
        Window Target("", {640, 360}, ShownOn);
        int Calls = 0;
        Target.SetResizeListener([&] { ++Calls; });
        Target.SetSize({800, 600});
        Target.SetSize({0, 600});
        Target.SetSize({800, 600});
        Target.TakeEvents();
        EXPECT_EQ(Target.GetSize(), IntPair(800, 600));
        EXPECT_EQ(Calls, 1);
    }
}

TEST(Window, TakesMouseWheelAndFingersAsTheGameExpectsThem)
{
    Window Target("", {640, 360}, Display::Offscreen);
    const auto Push = [](auto Set) {
        SDL_Event Event{};
        Set(Event);
        SDL_PushEvent(&Event);
    };
    const auto Touch = [&](Uint32 Type, SDL_FingerID Finger, float X, float Y) {
        Push([&](SDL_Event& Event) {
            Event.type = Type;
            Event.tfinger.fingerId = Finger;
            Event.tfinger.x = X;
            Event.tfinger.y = Y;
        });
    };
    Target.TakeEvents();
    Push([](SDL_Event& Event) {
        Event.type = SDL_MOUSEWHEEL;
        Event.wheel.y = -2;
    });
    Push([](SDL_Event& Event) {
        Event.type = SDL_MOUSEWHEEL;
        Event.wheel.y = 1;
        Event.wheel.preciseY = 1.25f;
    });
    Touch(SDL_FINGERDOWN, 71, 0.5f, 0.5f);
    Touch(SDL_FINGERDOWN, 72, 0.25f, 0.5f);
    Touch(SDL_FINGERUP, 71, 0.5f, 0.5f);
    Touch(SDL_FINGERDOWN, 73, 1.0f, 1.0f);
    Touch(SDL_FINGERMOTION, 72, 0.5f, 0.5f);
    const std::vector<InputEvent> Events = Target.TakeEvents();
    ASSERT_EQ(Events.size(), 8u);
    EXPECT_EQ(Events[0].Delta, Vector2(0.0, -1.0));
    EXPECT_EQ(Events[1].Kind, InputKind::Wheel);
    EXPECT_EQ(Events[2].Kind, InputKind::Pan);
    EXPECT_EQ(Events[2].Delta, Vector2(0.0, -1.25));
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

TEST(Window, IsNotDrawnWhileItIsMinimised)
{
    TestProgram Run({64, 48}, "Windows", "en", Display::Offscreen);
    for (const int Happened : {SDL_WINDOWEVENT_MINIMIZED, SDL_WINDOWEVENT_FOCUS_LOST, SDL_WINDOWEVENT_RESTORED})
    {
        SDL_Event Event{.window = {.type = SDL_WINDOWEVENT, .event = static_cast<Uint8>(Happened)}};
        SDL_PushEvent(&Event);
        Run.Run(0.1);
        Run.Game.Nodes.RequestDrawing();
        Run.Game.Draw();
        EXPECT_EQ(Run.Game.Nodes.TakeDrawingRequest(), Happened != SDL_WINDOWEVENT_RESTORED);
    }
}

TEST(Window, NeedsADisplayThatSomebodySees)
{
    SDL_SetHintWithPriority(SDL_HINT_VIDEODRIVER, "offscreen", SDL_HINT_OVERRIDE); // as where none can be reached
    EXPECT_THROW(Window("", {640, 360}, Display::Window), std::runtime_error);
}
