/*
 * Feeds made-up mouse and touch events to buttons, item areas and drag areas on a test screen and
 * checks who answers and how things move. The helpers build an event, dispatch it and tell whether
 * it was taken, while two handlers note taps and drags in members that the tests compare
 * afterwards. The screen measures 1600 x 900, so a relative position of 0.5, 0.5 is the pixel 800,
 * 450. Taps and drags need their events in the natural order of press, moves and release.
 */
#include "Tests/TestScreen.h"

class HotSpots : public ScreenTest
{
protected:
    // Sends an event and tells whether somebody took it.
    bool Send(InputEvent Event)
    {
        // The dispatch marks this function's own copy of the event as handled, which is why the
        // flag can be read right after it.
        Run.Game.Nodes.Dispatch(Event);
        return Event.bHandled;
    }
    bool Press(Vector2 Point, MouseButton Button = MouseButton::Left)
    {
        return Send({.Kind = InputKind::MouseButton, .Position = Point, .Button = Button, .bPressed = true});
    }
    bool Release(Vector2 Point, MouseButton Button = MouseButton::Left)
    {
        return Send({.Kind = InputKind::MouseButton, .Position = Point, .Button = Button});
    }
    // The kind is left at its default, which stands for a mouse that moves.
    void Move(Vector2 Point) { Send({.Position = Point}); }
    void Touch(int Finger, Vector2 Point, bool bPressed)
    {
        Send({.Kind = InputKind::Touch, .Position = Point, .bPressed = bPressed, .Finger = Finger});
    }
    void DragFinger(int Finger, Vector2 Point) { Send({.Kind = InputKind::TouchDrag, .Position = Point, .Finger = Finger}); }

    // What a tap at a point of the window is answered by.
    std::string Tap(Vector2 Point)
    {
        // Clearing first makes the result belong to this tap alone; an empty string means that
        // nobody answered.
        Tapped.clear();
        Press(Point);
        Release(Point);
        return Tapped;
    }

    std::string Tapped;
    // IDs are appended and not replaced, so two answers to one event would show up as two names in
    // a row.
    TapHandler NoteTap = [this](const std::string& ID) { Tapped += ID; };

    std::vector<DragData> Moves;
    std::string Events;
    // All events go into the string, but only moves store their data. Moves[0] is therefore the
    // first move after the start, not the start itself.
    DragHandler NoteDrag = [this](const std::string&, DragEvent Event, const DragData& Data) {
        Events += Event == DragEvent::Start ? "start " : Event == DragEvent::Moved ? "moved " : "end ";
        if (Event == DragEvent::Moved)
        {
            Moves.push_back(Data);
        }
    };
};

// The areas are stacked in the order in which they are loaded, so the last one is asked first.
TEST_F(HotSpots, OnOneAnotherAreAskedFromTheLastToTheFirst)
{
    Factory.LoadTapRectButtonFromConstraints({0.0, 1.0, 0.0, 1.0}, Screen, NoteTap, "ground");
    auto* Box = Factory.LoadTapRectButtonFromPosition({0.1, 0.1}, {0.2, 0.2}, Screen, NoteTap, "box");
    auto* Circle = Factory.LoadTapCircleButtonFromPosition({0.2, 0.2}, 0.05, Screen, NoteTap, "circle");
    // The corner that points inwards leaves the middle free.
    auto* Arrow = Factory.LoadTapPolygonButtonFromPosition({0.2, 0.2}, {{-0.1, -0.1}, {0.0, -0.05}, {0.1, -0.1}, {0.0, 0.1}}, Screen,
                                                           NoteTap, "arrow");
    // All four areas contain this point. Going up from it, the arrow's notch begins after 0.05 *
    // 900 = 45 pixels, the circle ends after 0.05 * 1600 = 80, and the box ends after 90. So 60 up
    // hits the circle, 85 the box and 95 only the ground.
    const Vector2 Middle{320, 180};
    EXPECT_EQ(Tap(Middle), "arrow");
    EXPECT_EQ(Tap(Middle + Vector2{0, -60}), "circle");
    EXPECT_EQ(Tap(Middle + Vector2{0, -85}), "box");
    EXPECT_EQ(Tap(Middle + Vector2{0, -95}), "ground");

    // Locking, disabling and hiding each let the tap fall through to the next area below instead
    // of swallowing it.
    Arrow->LockInteraction();
    EXPECT_EQ(Tap(Middle), "circle");
    Circle->bDisableInteraction = true;
    EXPECT_EQ(Tap(Middle), "box");
    Box->SetVisible(false);
    EXPECT_EQ(Tap(Middle), "ground");
    Box->SetVisible(true);
    Arrow->UnlockInteraction();
    // The arrow is unlocked again, so only the new order can explain that the box now answers
    // before it.
    Box->RaiseComponent();
    EXPECT_EQ(Tap(Middle), "box");
}

TEST_F(HotSpots, TakeOnlyTheLeftButtonAndTheFirstFinger)
{
    Factory.LoadTapRectButtonFromConstraints({0.0, 1.0, 0.0, 1.0}, Screen, NoteTap, "box");
    Factory.LoadTapCircleButtonFromPosition({0.5, 0.5}, 0.1, Screen, NoteTap, "circle");
    const Vector2 Middle{800, 450};
    EXPECT_FALSE(Press(Middle, MouseButton::Right));
    EXPECT_FALSE(Release(Middle, MouseButton::Right));
    EXPECT_FALSE(Send({.Kind = InputKind::Wheel, .Position = Middle, .Delta = {0, 1}}));
    Touch(1, Middle, true);
    Touch(1, Middle, false);
    // Neither the right button nor the second finger left a trace. Press and Release don't clear
    // the string, so this covers all the events above.
    EXPECT_EQ(Tapped, "");
    Touch(0, Middle, true);
    Touch(0, Middle, false);
    // Only the upper area answers; the box below would have added its own name.
    EXPECT_EQ(Tapped, "circle");
}

TEST_F(HotSpots, AreTappedWhereThePressEnds)
{
    Factory.LoadTapRectButtonFromPosition({0.0, 0.0}, {0.5, 1.0}, Screen, NoteTap, "left");
    EXPECT_TRUE(Press({100, 100}));
    // The area ends at x = 800, so this release lies outside. It is not taken and cancels the tap,
    // and the next tap works as if nothing had happened.
    EXPECT_FALSE(Release({900, 100}));
    EXPECT_EQ(Tapped, "");
    EXPECT_EQ(Tap({100, 100}), "left");
    EXPECT_EQ(Screen->GetLastEventLocation(), Vector2(100, 100));

    // While its screen fades, a tap is taken but not answered.
    Screen->bCanInteractWithTapComponents = false;
    EXPECT_EQ(Tap({100, 100}), "");
    // The screen still refuses to answer, but it reports the press as handled, so the press
    // doesn't reach anything behind it.
    EXPECT_TRUE(Press({100, 100}));
}

TEST_F(HotSpots, WithPicturesShowWhatTheyDo)
{
    auto* Button = Factory.LoadTextureButtonFromPosition({0.0, 0.0}, {0.5, 0.5}, Screen, NoteTap, "button");
    Button->SetNormalTexture("normal.png");
    Button->SetHoverTexture("hover.png");
    Button->SetPressedTexture("pressed.png");
    // The picture is looked up anew at each call, so the same lambda can be asked after each step.
    const auto GetShown = [Button] { return Button->BaseImage->GetTexture()->GetPath(); };
    EXPECT_EQ(GetShown(), "normal.png");
    Move({100, 100});
    EXPECT_EQ(GetShown(), "hover.png");
    Press({100, 100});
    EXPECT_EQ(GetShown(), "pressed.png");
    // The pointer leaves the pressed button before it lets go, which brings back the normal
    // picture and answers no tap.
    Move({900, 100});
    Release({900, 100});
    EXPECT_EQ(GetShown(), "normal.png");
    EXPECT_EQ(Tapped, "");
    Button->LockInteraction();
    EXPECT_EQ(GetShown(), "normal.png"); // it has no picture for that
    // The button is already locked, so a picture set now has to appear at once.
    Button->SetDisabledTexture("disabled.png");
    EXPECT_EQ(GetShown(), "disabled.png");
    Button->UnlockInteraction();
    EXPECT_EQ(GetShown(), "normal.png");
}

// Item areas are asked directly with a point instead of through an event. The newer one covers
// only the lower right quarter, so the first point lies in both areas, the second only in the
// older one and the third beyond the right edge of the screen. The result "newold" shows that the
// locked area answers and keeps the older one below from answering too.
TEST_F(HotSpots, TakeItemsEvenWhenTheyAreLocked)
{
    Factory.LoadItemRectButtonFromConstraints({0.0, 1.0, 0.0, 1.0}, Screen, NoteTap, "old");
    Factory.LoadItemRectButtonFromConstraints({0.5, 1.0, 0.5, 1.0}, Screen, NoteTap, "new")->LockInteraction();
    EXPECT_TRUE(Screen->QueryItemRectButtonHit({1200, 700}));
    EXPECT_TRUE(Screen->QueryItemRectButtonHit({100, 100}));
    EXPECT_FALSE(Screen->QueryItemRectButtonHit({1700, 100}));
    EXPECT_EQ(Tapped, "newold");
}

TEST_F(HotSpots, FollowADragWithinTheirBounds)
{
    auto* Piece = Factory.LoadDragRectButtonFromPosition({0.5, 0.5}, {0.1, 0.1}, Screen, NoteDrag, "piece");
    auto* Picture = Factory.LoadImageFromPosition("piece.png", {0.5, 0.5}, {0.1, 0.1}, Screen, "picture");
    Piece->AddTetheredComponent(Picture);
    // The bounds hold the piece's position, its top left corner, between 400 and 1200 across and
    // between 225 and 675 down.
    Piece->SetupRectBounds(Vector4QLM::FromEdges(0.25, 0.25, 0.75, 0.75));

    EXPECT_TRUE(Press({850, 460}));
    // The piece starts at 800, 450. The move to 1350 would bring it to 1300, so it stops at 1200
    // with 100 pixels left over. Going back to 1300 uses up 50 of them, and of the 60 pixels back
    // to 1240 the first 50 are used up too, which leaves 10 and puts the piece at 1190.
    struct
    {
        Vector2 Pointer;
        Vector2 Piece;
    } Steps[] = {
        {{900, 460}, {850, 450}},   {{1350, 460}, {1200, 450}},
        {{1300, 470}, {1200, 460}}, {{1240, 470}, {1190, 460}}, // beyond the bound the pointer had to come back first
        {{1240, 0}, {1190, 225}},
    };
    for (const auto& [Pointer, Expected] : Steps)
    {
        Move(Pointer);
        ExpectNear(Piece->GetPosition(), Expected);
        ExpectNear(Picture->GetPosition(), Expected);
    }
    EXPECT_TRUE(Press({1240, 0}, MouseButton::Right)); // nobody goes back meanwhile
    // The pointer is far above the piece by now, yet the release is taken, because the drag keeps
    // the pointer until it ends.
    EXPECT_TRUE(Release({1240, 0}));
    Move({0, 0});
    EXPECT_EQ(Events, "start moved moved moved moved moved end ");

    // Half the window size halves the position: 1190, 225 becomes 595, 112.5, for the piece and
    // for the picture tied to it.
    ResizeWindow({800, 450});
    ExpectNear(Piece->GetPosition(), {595, 112.5});
    ExpectNear(Picture->GetPosition(), {595, 112.5});
}

TEST_F(HotSpots, MakeAPointerThatRanAheadComeBackFirst)
{
    // The lever doesn't move by itself, so the 10 pixels asked for in two steps are left over. The
    // next two steps of -5 only use them up and are reported as 0, and the fifth is the first that
    // counts. With overshooting ignored, each step is reported as it was asked.
    struct
    {
        bool bIgnoresOvershooting;
        std::vector<double> Asked;
        std::vector<double> Reported;
    } Cases[] = {
        {false, {5, 5, -5, -5, -5}, {5, 5, 0, 0, -5}},
        {true, {5, 5, -5, -5, -5}, {5, 5, -5, -5, -5}},
        {false, {0.5, -0.5, 0.5, -0.5}, {0.5, -0.5, 0.5, -0.5}}, // less than a pixel is rounding
    };
    auto* Lever = Factory.LoadDragRectButtonFromPosition({0.25, 0.25}, {0.5, 0.5}, Screen, NoteDrag, "lever");
    Lever->bShouldMoveOnDrag = false;
    for (const auto& [bIgnoresOvershooting, Asked, Reported] : Cases)
    {
        Lever->bShouldIgnoreOvershooting = bIgnoresOvershooting;
        // Moves is indexed by step below, so it has to start empty for each case, and a step that
        // is swallowed must still be reported, with a delta of 0.
        Moves.clear();
        Vector2 Pointer{800, 450};
        Press(Pointer);
        for (std::size_t Step = 0; Step < Asked.size(); ++Step)
        {
            Pointer.X += Asked[Step];
            Move(Pointer);
            EXPECT_NEAR(Moves[Step].Delta.X, Reported[Step], 1e-9);
        }
        Release(Pointer);
    }
}

TEST_F(HotSpots, AreLetGoOfWhileTheyAreLocked)
{
    auto* Piece = Factory.LoadDragRectButtonFromPosition({0.5, 0.5}, {0.1, 0.1}, Screen, NoteDrag, "piece");
    Press({850, 460});
    Piece->LockInteraction();
    Move({860, 460});
    Release({860, 460});
    // The move is kept from the handler while the piece is locked, but the end still arrives, so
    // whoever got a start can rely on an end.
    EXPECT_EQ(Events, "start end ");
    Piece->UnlockInteraction();
    // The drag is over, so unlocking the piece doesn't pick it up again.
    Move({900, 500});
    ExpectNear(Piece->GetPosition(), {800, 450});
}

TEST_F(HotSpots, StayUnderThePointerOnAScaledPanel)
{
    auto* Panel = Factory.LoadEmptyComponent(Screen, "panel");
    Panel->SetPosition({100, 50});
    Panel->SetScale({0.5, 0.5});
    auto* Piece = Factory.LoadDragRectButtonFromPosition({0.5, 0.5}, {0.1, 0.1}, Screen, NoteDrag, "piece");
    Panel->AddChildComponent(Piece);
    // On the panel the piece lies at 100 + 0.5 * 800 = 500 and 50 + 0.5 * 450 = 275, so the
    // pointer holds it 10, 5 from its corner. It must keep that distance in window pixels,
    // although 40 pixels in the window are 80 on the panel.
    Press({510, 280});
    Move({550, 300});
    ExpectNear(Piece->GetGlobalPosition(), {540, 295});
    Move({2000, 300}); // as far as the edge of the design area on the panel
    // The edge at 1600 on the panel is 100 + 0.5 * 1600 = 900 in the window.
    ExpectNear(Piece->GetGlobalPosition(), {900, 295});
    Move({880, 300});
    ExpectNear(Piece->GetGlobalPosition(), {870, 295});
}

TEST_F(HotSpots, TurnWithThePointer)
{
    auto* Dial = Factory.LoadDragCircleButtonFromPosition({0.5, 0.5}, 0.2, Screen, NoteDrag, "dial");
    Dial->bUseAsRotation = true;
    // Seen from the centre at 800, 450, the pointer goes from -179.427 to 179.427 degrees. The
    // short way is a turn of -1.146, not one of almost 359. The next move ends at -90 degrees,
    // again by the short way of +90.573, and both add up to 89.427.
    Press({700, 449});
    Move({700, 451}); // across the direction in which angles jump
    Move({800, 350});
    Release({800, 350});
    EXPECT_NEAR(Moves[0].Rotation, -1.146, 0.001);
    EXPECT_NEAR(Moves[1].Rotation, 90.573, 0.001);
    EXPECT_NEAR(Dial->GetComponentRotation(), 89.427, 0.001);
}

TEST_F(HotSpots, AreMovedAndScaledByTwoFingers)
{
    auto* Photo = Factory.LoadDragRectButtonWithCustomPosition(Screen, NoteDrag, "photo");
    Photo->SetPositionOffset({0.5, 0.5});
    Photo->SetDimensionOfRect({800, 450, 1200, 750});
    Photo->bShouldUseMultitouch = true;

    Touch(0, {800, 450}, true);
    Touch(1, {800, 450}, true);
    DragFinger(1, {900, 450}); // both were on one point: there is no factor yet
    EXPECT_EQ(Moves.back().Factor, 1.0);
    // Only one of the two fingers moved by 100 pixels, so the point between them, and with it the
    // photo, moved by 50.
    ExpectNear(Photo->GetPosition(), {850, 450});

    DragFinger(0, {750, 450});
    // The factor compares the distance of the fingers with that of the move before: 150 / 100. The
    // size grows from 400 x 300 to 600 x 450.
    EXPECT_NEAR(Moves.back().Factor, 1.5, 1e-9);
    EXPECT_EQ(Moves.back().NumDraggingFingers, 2);
    ExpectNear(Photo->GetComponentSize(), {600, 450});

    DragFinger(0, {0, 450});
    EXPECT_EQ(Photo->GetComponentScale(), Vector2(2, 2)); // the limit

    Touch(1, {900, 450}, false);
    const Vector2 Before = Photo->GetPosition();
    DragFinger(0, {10, 460});
    // The finger that is left moves the photo by its whole way; the lifted one no longer halves
    // it.
    ExpectNear(Photo->GetPosition(), Before + Vector2{10, 10});
}
