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
        const bool bIsOpen = Is("2_CribBoard", "open");
        Target("Scene181To182", bIsOpen                                  ? Answers{{AnyOther, Nothing}}
                                : Is("2_CribPegs", "placed1", "placed2") ? Answers{{AnyOther, Go(182)}}
                                                                         : EmptyBoardAnswers());
        ShowCribBoard(*this, "pegs", true);
        if (bIsOpen) { Tap("Scene181To183", Go(183)); }
    }

private:
    Answers EmptyBoardAnswers()
    {
        const Action Place = Use({.Gives = {{"2_CribPegs", "placed1"}}, .Sounds = {{"sfx_item_placemedium_01", 0.35, 1.25}}});
        return {{"item_pegs", Place}, {"item_pegs_cb", Place}, {AnyOther, Say("INGAMETEXT_1083")}};
    }
};
static const SceneEntry<Scene181> Entry(181);
