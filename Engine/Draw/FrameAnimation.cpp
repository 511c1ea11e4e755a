/*
 * Moves a time along a named run of key frames and shows the sheet's frame for it. Play chooses
 * the run and turns processing on, OnFrame shifts Time, and ShowFrame works out the frame anew
 * from Time and the run's keys. Current points into Runs and stays set after a stop, so Seek still
 * works then.
 */
#include "Engine/Draw/FrameAnimation.h"

#include <algorithm>

void FrameAnimation::Add(const std::string& RunName, double Length, std::vector<FrameKey> Keys, FrameCourse Course, bool bLoops)
{
    Runs[RunName] = {Length, std::move(Keys), Course, bLoops};
}

void FrameAnimation::Play(const std::string& RunName, bool bForward)
{
    const auto Found = Runs.find(RunName);
    if (Found == Runs.end())
    {
        return;
    }
    // Only the same run goes on after a pause; the pause is forgotten even if another one begins.
    const bool bGoesOn = std::exchange(bPaused, false) && Current == &Found->second;
    Current = &Found->second;
    bForwards = bForward;
    Time = bGoesOn ? Time : bForward ? 0.0 : Current->Length;
    bPlays = true;
    SetProcessing(true);
    ShowFrame();
}

void FrameAnimation::Pause()
{
    // A run that has ended or was stopped doesn't become paused, so Play starts it afresh.
    bPaused = std::exchange(bPlays, false) || bPaused;
}

void FrameAnimation::Stop(bool bKeepFrame)
{
    bPlays = bPaused = false;
    if (!bKeepFrame && Current)
    {
        Seek(0.0);
    }
}

void FrameAnimation::Seek(double Seconds)
{
    if (Current)
    {
        Time = std::clamp(Seconds, 0.0, Current->Length);
        ShowFrame();
    }
}

void FrameAnimation::OnFrame(double Delta)
{
    if (!bPlays)
    {
        SetProcessing(false);
        return;
    }
    Time += bForwards ? Delta : -Delta;
    if (Time < 0.0 || Time > Current->Length)
    {
        bPlays = Current->bLoops;
        // With a length of 1.0, a loop takes 1.1 to 0.1 and, backwards, -0.2 to 0.8.
        Time = Current->bLoops ? Time - Current->Length * std::floor(Time / Current->Length) : std::clamp(Time, 0.0, Current->Length);
    }
    ShowFrame();
}

// A cubic curve from one key to the next. Its time runs on a curve too, so the place on it is sought by halving.
static double FollowCurve(const FrameKey& From, const FrameKey& To, double Time)
{
    const Vector2 Start{From.Time, From.Frame};
    const Vector2 End{To.Time, To.Frame};
    const Vector2 First = Start + From.HandleOut;
    const Vector2 Second = End + To.HandleIn;
    double Low = 0.0;
    double High = 1.0;
    Vector2 Point;
    // This needs a curve whose time never turns back; 20 steps narrow the place to about a
    // millionth of it.
    for (int Step = 0; Step < 20; ++Step)
    {
        const double Share = (Low + High) / 2.0;
        const double Rest = 1.0 - Share;
        Point = Start * (Rest * Rest * Rest) + First * (3.0 * Rest * Rest * Share) + Second * (3.0 * Rest * Share * Share) +
                End * (Share * Share * Share);
        (Point.X < Time ? Low : High) = Share;
    }
    return Point.Y;
}

void FrameAnimation::ShowFrame()
{
    const auto& Keys = Current->Keys;
    if (!Sheet || Keys.empty())
    {
        return;
    }
    // Keys must be sorted by time. Next is strictly later than Time, so the division below never
    // meets two equal times. Outside the keys, the nearest one's frame holds.
    const auto Next = std::ranges::upper_bound(Keys, Time, {}, &FrameKey::Time);
    const FrameKey& From = Next == Keys.begin() ? *Next : *(Next - 1);
    double Frame = From.Frame;
    if (Next != Keys.begin() && Next != Keys.end() && Current->Course != FrameCourse::Stepped)
    {
        Frame = Current->Course == FrameCourse::Curved
                    ? FollowCurve(From, *Next, Time)
                    : From.Frame + (Next->Frame - From.Frame) * (Time - From.Time) / (Next->Time - From.Time);
    }
    // A frame that is reached but for a rounding is reached.
    Sheet->SetFrame(static_cast<int>(Frame + 1e-6));
}
