#pragma once

#include "Scripts/Scene/Progress.h"

#include <algorithm>

// The hand-pumped log splitter: four strokes split the log that lies on it, and the axe in the log comes free.
class LogSplitter
{
public:
    static constexpr int Empty = 0;
    static constexpr int Loaded = 1;
    static constexpr int Split = 5;

    explicit LogSplitter(int PassedStage) : Stage(std::clamp(PassedStage, Empty, Split)) {}

    static LogSplitter FromProgress() { return FromText(State("1_LogSplitter")); }

    // What is no stage is the last one.
    static LogSplitter FromText(const std::string& Text)
    {
        return LogSplitter(Text.size() == 1 && Text[0] >= '0' && Text[0] <= '4' ? Text[0] - '0' : Split);
    }

    int GetStage() const { return Stage; }
    bool CanPump() const { return Stage >= Loaded && Stage < Split; }
    LogSplitter Pump() const { return LogSplitter(Stage + (CanPump() ? 1 : 0)); }

private:
    int Stage;
};
