#pragma once

#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/BaseGameScene/CycleLock.h"
#include "Scripts/Scene/Scenes/Puzzles/QuiltBlocks.h"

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
