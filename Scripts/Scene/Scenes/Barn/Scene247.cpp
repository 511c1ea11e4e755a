#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The shuttered window at the far end of the loft. Open, it lets the light in and is the second that tells of the mailbox.
class Scene247 : public BaseAct3BarnInteriorScenes
{
public:
    Scene247() : BaseAct3BarnInteriorScenes({.SceneNum = 247, .BackSceneNum = 246, .bShouldAutoLoadImage = false}) {}

    void Build() override
    {
        if (Is("3_BarnWindow", "open"))
        {
            Base("open");
            return;
        }
        Base("closed");
        Tap("Scene247Window",
            Do({.Gives = {{"3_BarnWindow", "open"}}, .Sounds = {{"sfx_hatch_woodenopen_01", 0.35, 0.95}}, .Seconds = 0.65}));
    }
};
template struct SceneEntry<Scene247, 247>;
