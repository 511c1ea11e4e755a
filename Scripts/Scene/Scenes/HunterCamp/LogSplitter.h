#pragma once

#include "Scripts/Scene/Progress.h"

// The hand-pumped log splitter: four strokes split the log that lies on it, and the axe in the log comes free.
namespace LogSplitter
{
constexpr int Empty = 0;
constexpr int Split = 5;

// What is no stage is the last one.
inline int GetStage()
{
    const std::string Stage = State("1_LogSplitter");
    return Stage.size() == 1 && Stage[0] >= '0' && Stage[0] <= '4' ? Stage[0] - '0' : Split;
}
}
