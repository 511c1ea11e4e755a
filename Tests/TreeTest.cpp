/*
 * Tests the order in which the tree sets up, asks, runs and deletes its nodes. Witnesses write
 * what happens to them into one diary, and each test compares it with the expected notes. Taking
 * the diary empties it, so an expectation sees only what came after the last look.
 */
#include "Engine/Tree/Tree.h"

#include <gtest/gtest.h>

namespace
{
// Notes what happens to it in a diary that all share.
class Witness : public Node
{
public:
    Witness(std::string PassedName, std::vector<std::string>& PassedDiary) : Diary(PassedDiary)
    {
        SetName(std::move(PassedName));
        SetListening(true);
    }
    ~Witness() override { Diary.push_back("end " + GetName()); }

    std::function<void(InputEvent&)> AtInput;
    std::function<void()> AtFrame;

protected:
    void OnEnterTree() override { Diary.push_back("enter " + GetName()); }
    // AtFrame has to be set before processing is switched on, as calling an empty std::function
    // throws.
    void OnFrame(double) override { AtFrame(); }
    void OnInput(InputEvent& Event) override
    {
        Diary.push_back("input " + GetName());
        if (AtInput)
        {
            AtInput(Event);
        }
    }

private:
    std::vector<std::string>& Diary;
};

class TreeTest : public testing::Test
{
protected:
    Witness* Add(Node& Parent, const std::string& Name) { return Parent.Create<Witness>(Name, Diary); }
    std::vector<std::string> TakeDiary() { return std::exchange(Diary, {}); }

    // Declared before the tree and so destroyed after it: witnesses still write here when the tree
    // deletes them.
    std::vector<std::string> Diary;
    Tree Nodes;
};

using Notes = std::vector<std::string>;
}

TEST_F(TreeTest, SetsUpChildrenBeforeTheirParentAndEachNodeOnce)
{
    auto House = std::make_unique<Witness>("house", Diary);
    Witness* Room = Add(*House, "room");
    // Nodes that don't hang in the tree yet aren't set up; attaching the house sets up both.
    EXPECT_EQ(TakeDiary(), Notes{});
    Node* Street = Nodes.GetRoot().Attach(std::move(House))->GetParent();
    EXPECT_EQ(TakeDiary(), (Notes{"enter room", "enter house"}));
    // A move within the tree is no new entry, so the diary stays empty.
    Room->MoveTo(*Street);
    EXPECT_EQ(TakeDiary(), Notes{});
}

TEST_F(TreeTest, AFreedNodeIsGoneAtOnceAndDeletedAtTheEndOfTheFrame)
{
    Witness* House = Add(Nodes.GetRoot(), "house");
    Witness* Room = Add(*House, "room");
    const Ref<Witness> ToRoom = Room;
    bool bRan = false;
    // Both are due after 0.01 s and the frame lasts 0.1 s, so they would run if the room hadn't
    // been freed.
    Room->After(0.01, [&] { bRan = true; });
    Room->Animate(
        0.01, [](double) {}, [&] { bRan = true; });
    TakeDiary();

    Room->Free();
    // The room is freed already and also lies in the house, yet it must be deleted only once.
    House->Free();
    // The reference is empty from the moment of Free, although the node itself lives until the
    // frame ends.
    EXPECT_FALSE(ToRoom);
    InputEvent Press;
    Nodes.Dispatch(Press);
    EXPECT_EQ(TakeDiary(), Notes{});
    Nodes.RunFrame(0.1);
    EXPECT_EQ(TakeDiary(), (Notes{"end room", "end house"}));
    EXPECT_FALSE(bRan);
}

TEST_F(TreeTest, OffersInputToTheLastNodeFirstUntilOneHandlesIt)
{
    Witness* Scene = Add(Nodes.GetRoot(), "scene");
    Witness* Door = Add(*Scene, "door");
    Witness* Interface = Add(Nodes.GetRoot(), "interface");
    Add(*Interface, "button");
    TakeDiary();

    // A handler may remove nodes that would still have been asked.
    Interface->AtInput = [&](InputEvent&) { Door->Free(); };
    Scene->AtInput = [](InputEvent& Event) { Event.bHandled = true; };
    // As the first child it is asked last, and the scene has handled the event by then.
    Add(Nodes.GetRoot(), "floor")->MoveToFirst();
    TakeDiary();
    InputEvent Press;
    Nodes.Dispatch(Press);
    // Children come before their parent and later ones before earlier ones. The interface frees
    // the door just before its turn, so the door is left out.
    EXPECT_EQ(TakeDiary(), (Notes{"input button", "input interface", "input scene"}));
}

TEST_F(TreeTest, RunsTimersAndTweensByDueTime)
{
    Node& Root = Nodes.GetRoot();
    Notes Order;
    const auto Note = [&](const std::string& What) { return [&Order, What] { Order.push_back(What); }; };
    Root.After(0.3, Note("late call"));
    Root.After(0.2, Note("call"));
    Root.Animate(
        0.2, [](double) {}, Note("tween"));
    Root.Cancel(Root.After(0.1, Note("cancelled")));
    Root.After(0.1, [&] {
        Order.push_back("early call");
        // Due at once, but it waits for the next frame, so a call that keeps starting itself can't
        // hold up a frame.
        Root.After(0.0, Note("what it started"));
    });
    Nodes.RunFrame(0.4);
    // One frame covers all the due times, and still they run in order: 0.1, 0.2, 0.2, 0.3. At 0.2
    // the tween comes before the call, though it was added later.
    EXPECT_EQ(Order, (Notes{"early call", "tween", "call", "late call"}));
    Nodes.RunFrame(0.1);
    EXPECT_EQ(Order.back(), "what it started");
}

TEST_F(TreeTest, ATweenEndsExactlyAndTheNewestWritesLast)
{
    Node& Moved = *Nodes.GetRoot().Create<Node>();
    const auto MoveTo = [&](double Target) {
        // Start is fixed when the tween begins, so it doesn't move along with the node.
        const double Start = Moved.GetPosition().X;
        Moved.Animate(1.0, [=, &Moved](double Share) { Moved.SetPosition({Start + (Target - Start) * Share, 0.0}); });
    };
    MoveTo(100.0);
    Nodes.RunFrame(0.5);
    EXPECT_DOUBLE_EQ(Moved.GetPosition().X, 50.0);
    MoveTo(0.0);
    Nodes.RunFrame(0.25);
    // The second tween is a quarter of its way from 50 to 0. The first would be at 75, but it
    // writes earlier.
    EXPECT_DOUBLE_EQ(Moved.GetPosition().X, 37.5);
    Nodes.RunFrame(2.0);
    // The frame goes far beyond both ends. Each tween stops at its full share, so 100 is written
    // and then 0.
    EXPECT_DOUBLE_EQ(Moved.GetPosition().X, 0.0);
}

TEST_F(TreeTest, CallsANodeOnceAFrameHoweverOftenItIsSwitchedOn)
{
    int Frames = 0;
    Witness* Clock = Add(Nodes.GetRoot(), "clock");
    Clock->AtFrame = [&] { ++Frames; };
    Clock->SetProcessing(true);
    Clock->SetProcessing(false);
    Clock->SetProcessing(true);
    // The clock was entered twice within a frame, but it must be called only once.
    Nodes.RunFrame(0.1);
    EXPECT_EQ(Frames, 1);
}

TEST_F(TreeTest, DeletesTheOldScreenBeforeItConstructsTheNext)
{
    Add(Nodes.GetRoot(), "old");
    TakeDiary();
    // The tree gets a function instead of a finished node, so that the next screen isn't built
    // until the old one is deleted at the frame.
    Nodes.ReplaceScreen([&] { return std::make_unique<Witness>("new", Diary); });
    EXPECT_EQ(TakeDiary(), Notes{});
    Nodes.RunFrame(0.1);
    EXPECT_EQ(TakeDiary(), (Notes{"end old", "enter new"}));
}
