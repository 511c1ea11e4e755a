#pragma once

#include <string>
#include <vector>

class InventoryManager;

// A point in the course of an act at which the game can be entered.
struct Checkpoint
{
    std::string Caption;
    int Scene;
    std::string Items;   // all that the player carries, without "item_"
    std::string Changes; // of the progress since the checkpoint before, such as "1_Tree=3"; a key alone becomes "yes"
};

// Of act 1, 2 or 3, in the order of play.
const std::vector<Checkpoint>& GetCheckpoints(int Act);

// Replaces the saved game by one that stands at a checkpoint, given by its place in its act. The player's settings stay.
void EnterCheckpoint(InventoryManager& Store, int Act, int Index);
