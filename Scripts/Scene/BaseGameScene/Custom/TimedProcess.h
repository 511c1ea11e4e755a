#pragma once

#include "Scripts/Scene/BaseGameScene/BuiltScene.h"
#include "Scripts/Scene/Condition.h"

// Something that takes its time by the wall clock, also while the player is elsewhere or the game is closed.
struct TimedProcess
{
    Condition IsInPlace = false;
    Condition Runs = false;
    std::string EndKey;   // holds the Unix second at which it is done; -1: not started
    std::string ForceKey; // "yes": it counts as done
    int Seconds = 0;
    std::string WrongEnd; // what the console says when the end can't be right: then it counts as done
};

// The base of places with such a process: whichever of their scenes is shown learns when it is done.
class TimedProcessScene : public BuiltScene
{
protected:
    TimedProcessScene(const SceneSettings& Settings, TimedProcess PassedProcess);

    // To be called when something was put in place or switched on.
    void StartProcessIfReady();

    // What Build shows of it. When it is done the scene is built again.
    bool IsProcessRunning() const { return IsReady() && !bIsDone; }
    bool IsProcessDone() const { return Process.IsInPlace.Holds() && bIsDone; }
    bool bIsJustDone = false; // during this visit

    // For its sounds. Once a visit: on arrival when it is done already, else at the moment when it is.
    virtual void ProcessIsDone(bool /*bJustNow*/) {}

    void EnterPlace() override;
    void OnFrame(double Delta) override;

private:
    bool IsReady() const { return Process.IsInPlace.Holds() && Process.Runs.Holds(); }
    void Finish(bool bJustNow);

    const TimedProcess Process;
    bool bIsDone = false;
};
