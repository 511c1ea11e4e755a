/*
 * Shows the crib board up close and, by its saved state, takes the pegs, leads to the puzzle or
 * leads to the open drawer.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Cookhouse/CribBoard.h"

// The crib board. It lacks its pegs.
class Scene181 : public BaseAct2CookhouseInteriorScenes
{
public:
    Scene181() : BaseAct2CookhouseInteriorScenes({.SceneNum = 181, .BackSceneNum = 180}) {}

    void Build() override
    {
        ShowCribBoard(*this, true);
        if (Is("2_CribBoard", "open")) { Tap("Scene181To183", Go(183)); }
        else { Target("Scene181To182", BoardAnswers()); }
    }

private:
    Answers BoardAnswers()
    {
        // Once the pegs are in, whatever is used leads to the puzzle, so they can't be placed
        // twice.
        if (Is("2_CribPegs", "placed1", "placed2")) { return {{AnyOther, Go(182)}}; }
        // Both peg items share this action; placed1 makes ShowCribBoard draw the pegs in their
        // rows.
        const Action Place = Use({.Gives = {{"2_CribPegs", "placed1"}}, .Sounds = {{"sfx_item_placemedium_01", 0.35, 1.25}}});
        return {{"item_pegs", Place}, {"item_pegs_cb", Place}, {AnyOther, Say("INGAMETEXT_1083")}};
    }
};
template struct SceneEntry<Scene181, 181>;
