/*
 * Draws the table up close and leads to the scratches (184) and to the crib board, either as the
 * puzzle or as the plain view.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Cookhouse/CribBoard.h"

// The table: on one side the crib board, on the other what somebody scratched into it.
class Scene180 : public BaseAct2CookhouseInteriorScenes
{
public:
    Scene180() : BaseAct2CookhouseInteriorScenes({.SceneNum = 180, .BackSceneNum = 177}) {}

    void Build() override
    {
        if (!IsHard()) { Picture("corners", {.Fades = {.In = 0.55, .Course = Curve::Cubic}}); }
        ShowCribBoard(*this, true);
        if (Is("2_TracingPaper", "placed")) { Picture("paper"); }
        Target("Scene180To184", Go(184));
        // The puzzle (182) needs a closed board with its pegs in it. Otherwise the way goes to
        // 181, which takes the pegs or leads to the drawer.
        const bool bCanPlay = Is("2_CribBoard", "closed") && Is("2_CribPegs", "placed1", "placed2");
        Target("Scene180To181", Go(bCanPlay ? 182 : 181));
        if (Is("2_CribBoard", "open")) { Target("Scene180To181_2", Go(181)); }
    }
};
template struct SceneEntry<Scene180, 180>;
