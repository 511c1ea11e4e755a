#pragma once

#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/BaseGameScene/CycleLock.h"

// A picture of a patch; some patches consist of two.
struct QuiltPiece
{
    int Patch;
    std::string Part; // what its file adds to the other's name
};

struct QuiltBlock
{
    std::string Key; // of the progress, "solved" once it is
    std::vector<int> Solution;
    std::vector<int> Colors;           // the number of the picture for each of the four colours
    std::vector<int> ColorsColorBlind; // the same for colour-blind players, if there are others for them
    std::vector<QuiltPiece> Pieces;    // from the lowest to the uppermost
};

// A quilt block on the steamer trunk. Each of its patches is a button that takes the next of four colours when it is released.
class BaseAct3QuiltPuzzleScenes : public BaseAct3FarmhouseInteriorScenes
{
protected:
    BaseAct3QuiltPuzzleScenes(int SceneNum, QuiltBlock PassedBlock);
    void Build() override;

    const QuiltBlock Block;
    CycleLock Patches;

private:
    void TapButton(int Patch, DragEvent Event);

    int PressedPatch = -1;
};
