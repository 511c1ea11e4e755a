#pragma once

#include "Scripts/Scene/Condition.h"

#include <vector>

// A line of an objective's list.
struct ObjectiveStep
{
    Condition IsDone;
    Condition IsListed = true;
};

// What the player is after. Its texts are "OBJECTIVE", the number, and "_TITLE", "_BODY", "_LIST1", "_LIST2" and so on.
struct Objective
{
    Condition When;
    int Number = 0;
    std::vector<ObjectiveStep> Steps;
};

// The one for the progress as it stands; null when there is none.
const Objective* FindObjective();
