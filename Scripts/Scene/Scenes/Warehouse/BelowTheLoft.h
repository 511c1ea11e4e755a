#pragma once

#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"

// Two views of the warehouse show the loft and the place below it, where the stepladder leads up once it stands there.
class BelowTheLoft : public BaseAct2WarehouseScenes
{
protected:
    using BaseAct2WarehouseScenes::BaseAct2WarehouseScenes;

    void ShowLoft()
    {
        if (Is("2_GearLarge", "no")) { Picture("gear"); }
        if (HasLadder()) { Picture("ladder"); }
    }

    static bool HasLadder() { return Is("2_Ladder", "placed2"); }
    Action GetWayUp() { return HasLadder() ? Go(201, Steps::Ladder, 1.0) : Say("INGAMETEXT_1086"); }

    Answers LadderAnswers(const Action& WithoutLadder)
    {
        if (HasLadder()) { return {{AnyOther, GetWayUp()}}; }
        return {{"item_ladder", Use({.Gives = {{"2_Ladder", "placed2"}}, .Sounds = {{"sfx_item_placeladder_01", 0.2, 0.95}}})},
                {AnyOther, WithoutLadder}};
    }
};
