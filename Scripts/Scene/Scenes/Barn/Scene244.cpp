/*
 * Leads on to the loft's two ends and answers a tap on the loft with a remark.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The hayloft, at the top of the ladder.
class Scene244 : public BaseAct3BarnInteriorScenes
{
public:
    // Back goes straight to the ladder's foot, past 243 at its top.
    Scene244() : BaseAct3BarnInteriorScenes({.SceneNum = 244, .BackSceneNum = 242}) {}

    void Build() override
    {
        Tap("Scene244Loft", Say("INGAMETEXT_1124", 4.0));
        Tap("Scene244To246", Go(246, Steps::Wood));
        Tap("Scene244To245", Go(245, Steps::Wood));
    }
};
template struct SceneEntry<Scene244, 244>;
