/*
 * Has a single way on, down to the basement in scene 70, and goes back to scene 53.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act1Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The stairs down to the basement.
class Scene69 : public BaseAct1CabinScenes
{
public:
    Scene69() : BaseAct1CabinScenes({.SceneNum = 69, .BackSceneNum = 53}) {}

    void Build() override { Tap("Scene69To70", Go(70, Steps::Ladder, 1.0)); }
};
template struct SceneEntry<Scene69, 69>;
