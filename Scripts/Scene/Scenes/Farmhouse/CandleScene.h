#pragma once

#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/Scenes/Puzzles/Marks.h"
#include "Scripts/Scene/Solutions.h"

// Three candles in the farmhouse tell how the chest in the loft opens. On the holder of each the notches are marked whose sliders stand as
// high as it burns.
class CandleScene : public BaseAct3FarmhouseInteriorScenes
{
protected:
    using BaseAct3FarmhouseInteriorScenes::BaseAct3FarmhouseInteriorScenes;

    void ShowCandle(const std::string& Look, int Stop)
    {
        std::vector<int> Notches;
        for (int Slider = 0; Slider < static_cast<int>(Solutions::LoftChest.size()); ++Slider)
        {
            if (Solutions::LoftChest[Slider] == Stop) { Notches.push_back(Slider); }
        }
        Base("", {.ClueText = Look + "\nNotches in its holder:\n" + DrawMarks(Notches, 7, 1)});
    }
};
