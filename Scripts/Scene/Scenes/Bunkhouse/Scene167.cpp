/*
 * Shows the box while it is shut: one tap gives a remark, the other leads to the lock in scene
 * 175, and both lead back to 205.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The toy box, as long as it is locked.
class Scene167 : public BaseAct2BunkhouseInteriorScenes
{
public:
    Scene167() : BaseAct2BunkhouseInteriorScenes({.SceneNum = 167, .BackSceneNum = 205}) {}

    void Build() override
    {
        Tap("Scene167Box", Say("INGAMETEXT_112", 3.8, "The box is locked up by that locking mechanism"));
        Tap("Scene167To175", Go(175));
    }
};
template struct SceneEntry<Scene167, 167>;
