/*
 * Times a process by a stored end instead of a running counter. StartProcessIfReady stores it,
 * EnterPlace judges it on arrival and OnFrame watches it during the visit; all three can hand over
 * to Finish.
 */
#include "Scripts/Scene/BaseGameScene/Custom/TimedProcess.h"

#include "Engine/System/Console.h"
#include "Engine/System/Program.h"

#include <cstdlib>

TimedProcessScene::TimedProcessScene(const SceneSettings& Settings, TimedProcess PassedProcess)
    : BuiltScene(Settings), Process(std::move(PassedProcess))
{}

void TimedProcessScene::EnterPlace()
{
    if (!Process.IsInPlace.Holds())
    {
        return;
    }
    // Stands before the check of Runs, so a forced process is done even when that no longer holds.
    if (Is(Process.ForceKey, "yes"))
    {
        Finish(false);
        return;
    }
    if (!Process.Runs.Holds())
    {
        return;
    }
    const std::int64_t Now = Program::Get().GetUnixTime();
    const std::int64_t End = GetValueFromMain(Process.EndKey).As<std::int64_t>();
    if (End > 0 && Now > End)
    {
        Finish(false);
    }
    else if (End <= 0 || Now <= 0 || std::llabs(Now - End) > Process.Seconds)
    {
        // With 20 Seconds, an End of 1000 at 970 is 30 s off, more than the process takes, as when
        // the clock was set back.
        Print("ERROR: the end of a process can't be right, so it counts as done: ", Process.EndKey, " ", End, " at ", Now);
        Finish(false);
    }
    else
    {
        SetProcessing(true);
    }
}

void TimedProcessScene::StartProcessIfReady()
{
    if (!IsReady())
    {
        return;
    }
    const std::int64_t Now = Program::Get().GetUnixTime();
    if (Now < 0)
    {
        // A negative time gives no usable end, so this key carries the result to later visits.
        SetValueInMain(Process.ForceKey, "yes");
        Finish(true);
        return;
    }
    SetValueInMain(Process.EndKey, Now + Process.Seconds);
    SetProcessing(true);
}

void TimedProcessScene::OnFrame(double)
{
    // A scene that fades out leaves the end to the next one of its place.
    if (!bPrepSceneForDeletion && IsReady() && Program::Get().GetUnixTime() > GetValueFromMain(Process.EndKey).As<std::int64_t>())
    {
        Finish(true);
    }
}

void TimedProcessScene::Finish(bool bJustNow)
{
    SetProcessing(false);
    // Set ahead of ProcessIsDone and Rebuild, so that both see the process as done.
    bIsDone = true;
    ProcessIsDone(bJustNow);
    if (bJustNow)
    {
        Rebuild();
    }
}
