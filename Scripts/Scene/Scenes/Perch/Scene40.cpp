/*
 * Offers a single spot whose answer hangs on the progress value 1_RopeLadder. Until that is
 * "placed", the spot takes the ladder item; afterwards the same spot leads up to scene 45.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act1Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Perch/RopeLadder.h"

// The top of the perch from below, where its ladder is missing.
class Scene40 : public BaseAct1HunterCampScenes
{
public:
    Scene40() : BaseAct1HunterCampScenes({.SceneNum = 40, .BackSceneNum = 51}) {}

    void Build() override
    {
        if (Is("1_RopeLadder", "placed"))
        {
            // From here on the ladder item is no longer asked for.
            Picture("ropeladder");
            Target("Scene40Top", Go(45, [this] { RopeLadder::Climb(*this); }));
            return;
        }
        Target("Scene40Top", {{"item_ropeladder", Use(RopeLadder::Hang())}, {AnyOther, Say("INGAMETEXT_1226")}});
    }
};
template struct SceneEntry<Scene40, 40>;
