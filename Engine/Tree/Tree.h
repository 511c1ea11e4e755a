#pragma once

#include "Engine/Tree/Node.h"

#include <functional>
#include <memory>
#include <vector>

// The tree of all nodes and its time. One frame runs in this order: input, timers and tweens by due time, the calls for every frame,
// deletions, what was asked for at the end of the frame (saving), and then drawing, which others do.
class Tree
{
public:
    Tree();
    ~Tree();

    // The tree of the running program.
    static Tree& Current();

    Node& GetRoot() { return *Root; }

    // Offers the event to every listening node, the last in the order of the tree first and children before their parents, until one
    // marks it handled.
    void Dispatch(InputEvent& Event);

    // Runs one frame of the given length.
    void RunFrame(double Delta);

    // Seconds since the start. While timers and tweens run, this is the moment at which each was due.
    double GetTime() const { return Time; }

    // Runs once, after this frame's deletions.
    void AtEndOfFrame(std::function<void()> Call) { EndCalls.push_back(std::move(Call)); }

    // At the end of the frame everything below the root is deleted, and only then is the next screen constructed and attached.
    void ReplaceScreen(std::function<std::unique_ptr<Node>()> ConstructNext) { NextScreen = std::move(ConstructNext); }
    void RequestDrawing() { bNeedsDrawing = true; }
    bool TakeDrawingRequest() { return std::exchange(bNeedsDrawing, false); }

private:
    friend class Node;

    struct WaitingCall
    {
        CallId Id;
        double Due;
        std::uint64_t StartFrame;
        Ref<Node> Owner;
        std::function<void()> Call;
    };

    struct Tween
    {
        CallId Id;
        double Start;
        double End;
        std::uint64_t StartFrame;
        Ref<Node> Owner;
        std::function<void(double)> Step;
        std::function<void()> AtEnd;
        Curve Course;
        Ease Easing;
    };

    CallId AddCall(Node& Owner, double Seconds, std::function<void()> Call);
    CallId AddTween(Node& Owner, double Seconds, std::function<void(double)> Step, std::function<void()> End, Curve Course, Ease Easing);
    void Cancel(CallId Id);

    void AddProcessing(Node& Target);
    void DeleteAtEndOfFrame(Node& Target) { Deletions.push_back(&Target); }

    void RunDueCalls(double FrameEnd);
    void StepTweens();
    void DeleteFreedNodes();
    void RunEndCalls();

    double Time = 0.0;
    std::uint64_t Frame = 1;
    CallId LastId = 0;
    bool bNeedsDrawing = true;
    std::vector<WaitingCall> Calls;
    std::vector<Tween> Tweens;
    std::vector<Ref<Node>> Processing;
    std::vector<Node*> Deletions;
    std::vector<std::function<void()>> EndCalls;
    std::function<std::unique_ptr<Node>()> NextScreen;
    std::unique_ptr<Node> Root;
};
