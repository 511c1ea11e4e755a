#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The overseer's box, as long as it is locked.
class Scene173 : public BaseAct2BunkhouseInteriorScenes
{
public:
    Scene173() : BaseAct2BunkhouseInteriorScenes({.SceneNum = 173, .BackSceneNum = 169}) {}

    void Build() override
    {
        Tap("Scene173Box", Say("INGAMETEXT_320", 3.75));
        Tap("Scene173To176", Go(176));
    }
};
template struct SceneEntry<Scene173, 173>;
