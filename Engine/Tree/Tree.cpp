#include "Engine/Tree/Tree.h"

#include <algorithm>
#include <ranges>

// Sums of frame lengths miss a due time by rounding; that must not cost a frame.
constexpr double Rounding = 1e-9;

static Tree* CurrentTree = nullptr;

Tree::Tree() : Root(std::make_unique<Node>())
{
    CurrentTree = this;
    Root->SetName("root");
    Root->EnterTree(*this);
}

Tree::~Tree()
{
    Root.reset();
    RunEndCalls();
    CurrentTree = nullptr;
}

Tree& Tree::Current()
{
    return *CurrentTree;
}

static void CollectListening(Node& Start, std::vector<Ref<Node>>& Found)
{
    for (const auto& Child : Start.GetChildren() | std::views::reverse)
    {
        CollectListening(*Child, Found);
    }
    if (Start.IsListening() && !Start.IsGone())
    {
        Found.push_back(&Start);
    }
}

void Tree::Dispatch(InputEvent& Event)
{
    std::vector<Ref<Node>> Listening;
    CollectListening(*Root, Listening);
    for (const Ref<Node>& Listener : Listening)
    {
        if (Event.bHandled)
        {
            return;
        }
        if (Listener)
        {
            Listener->OnInput(Event);
        }
    }
}

void Tree::RunFrame(double Delta)
{
    const double FrameEnd = Time + Delta;
    ++Frame;
    RunDueCalls(FrameEnd);
    Time = FrameEnd;
    StepTweens();
    for (std::size_t Index = 0; Index < Processing.size(); ++Index)
    {
        if (const Ref<Node> Target = Processing[Index]; Target && Target->bProcesses)
        {
            Target->OnFrame(Delta);
        }
    }
    std::erase_if(Processing, [](const Ref<Node>& Target) { return !Target || !Target->bProcesses; });
    DeleteFreedNodes();
    RunEndCalls();
    if (NextScreen)
    {
        const auto ConstructNext = std::exchange(NextScreen, {});
        Root->Children.clear();
        Deletions.clear();
        RunEndCalls();
        Root->Attach(ConstructNext());
    }
}

CallId Tree::AddCall(Node& Owner, double Seconds, std::function<void()> Call)
{
    Calls.push_back({++LastId, Time + Seconds, Frame, &Owner, std::move(Call)});
    return LastId;
}

CallId Tree::AddTween(Node& Owner, double Seconds, std::function<void(double)> Step, std::function<void()> End, Curve Course, Ease Easing)
{
    Tweens.push_back({++LastId, Time, Time + std::max(Seconds, 0.0), Frame, &Owner, std::move(Step), std::move(End), Course, Easing});
    return LastId;
}

void Tree::Cancel(CallId Id)
{
    std::erase_if(Calls, [Id](const WaitingCall& Call) { return Call.Id == Id; });
    std::erase_if(Tweens, [Id](const Tween& Running) { return Running.Id == Id; });
}

void Tree::AddProcessing(Node& Target)
{
    // It may have been switched off and on again within the frame.
    if (std::ranges::find(Processing, &Target, &Ref<Node>::Get) == Processing.end())
    {
        Processing.push_back(&Target);
    }
}

// Calls and ends of tweens run by due time, then tweens before calls, then in the order in which they were started. What they start
// themselves waits for the next frame at least.
void Tree::RunDueCalls(double FrameEnd)
{
    const auto IsDue = [&](double Due, std::uint64_t StartFrame) { return StartFrame < Frame && Due <= FrameEnd + Rounding; };
    while (true)
    {
        const auto NextCall = std::ranges::min_element(
            Calls, {}, [&](const WaitingCall& Call) { return IsDue(Call.Due, Call.StartFrame) ? Call.Due : HUGE_VAL; });
        const auto NextTween = std::ranges::min_element(
            Tweens, {}, [&](const Tween& Running) { return IsDue(Running.End, Running.StartFrame) ? Running.End : HUGE_VAL; });
        const bool bCallIsDue = NextCall != Calls.end() && IsDue(NextCall->Due, NextCall->StartFrame);
        const bool bTweenIsDue = NextTween != Tweens.end() && IsDue(NextTween->End, NextTween->StartFrame);
        if (bTweenIsDue && (!bCallIsDue || NextTween->End <= NextCall->Due + Rounding))
        {
            const Tween Ended = std::move(*NextTween);
            Tweens.erase(NextTween);
            if (Ended.Owner)
            {
                Time = std::max(Time, Ended.End);
                Ended.Step(1.0);
                if (Ended.AtEnd)
                {
                    Ended.AtEnd();
                }
            }
        }
        else if (bCallIsDue)
        {
            const WaitingCall Due = std::move(*NextCall);
            Calls.erase(NextCall);
            if (Due.Owner)
            {
                Time = std::max(Time, Due.Due);
                Due.Call();
            }
        }
        else
        {
            return;
        }
    }
}

void Tree::StepTweens()
{
    std::erase_if(Tweens, [](const Tween& Running) { return !Running.Owner; });
    // A step only sets values, so it starts and stops no other tween.
    for (const Tween& Running : Tweens)
    {
        const double Length = Running.End - Running.Start;
        Running.Step(CurveAt(Length > 0.0 ? (Time - Running.Start) / Length : 1.0, Running.Course, Running.Easing));
    }
}

void Tree::DeleteFreedNodes()
{
    // A node that was freed below another freed one goes with it, so each is taken out of the tree before anything is deleted.
    std::vector<std::unique_ptr<Node>> Freed;
    for (Node* Target : std::exchange(Deletions, {}))
    {
        Freed.push_back(Target->Detach());
    }
}

void Tree::RunEndCalls()
{
    for (const auto& Call : std::exchange(EndCalls, {}))
    {
        Call();
    }
}
