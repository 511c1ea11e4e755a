#pragma once

#include "Engine/System/Value.h"

#include <string>
#include <vector>

class InventoryManager;

// A point in the course of an act at which the game can be entered. It holds what the player did since the checkpoint before it.
struct Checkpoint
{
    std::string Caption;
    int Scene;
    Dictionary Changes;             // of the progress
    std::vector<std::string> Items; // all that the player carries now; empty when that is what it was before
};

// Of act 1, 2 or 3, in the order of play.
const std::vector<Checkpoint>& GetCheckpoints(int Act);

// Replaces the saved game by one that stands at a checkpoint, given by its place in its act. The player's settings stay.
void EnterCheckpoint(InventoryManager& Store, int Act, int Index);
