#pragma once

#include "Scripts/Scene/BaseGameScene/BuiltScene.h"
#include "Scripts/Scene/Condition.h"

#include <vector>

// What the player's character says when asked for a hint. Of a list, the first one counts whose condition holds.
struct Hint
{
    Condition When;
    Remark Said = {"INGAMETEXT_650"}; // this can't be solved yet
};

// The course of each act, from the first step to the last: the earliest that is not done answers.
extern const std::vector<Hint> Act1Hints;
extern const std::vector<Hint> Act2Hints;
extern const std::vector<Hint> Act3Hints;

enum class PuzzleHelp { Pictures, SkipPrompt, Solve };

// The help with the puzzle of a scene. There the hints of the act don't answer.
struct PuzzleHint
{
    int Scene = 0;
    std::vector<Hint> Before; // said in place of helping
    PuzzleHelp Help = PuzzleHelp::Pictures;
    int NumberOfPictures = 0;
    bool bColourBlind = false;      // the pictures have another look for colour-blind players
    std::vector<int> Solution = {}; // the sketch card of the last picture tells it
    Condition Applies = true;       // otherwise the scene is like any other
};

extern const std::vector<PuzzleHint> PuzzleHints;
