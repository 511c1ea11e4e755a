#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Puzzles/BridgeKeys.h"

// The open drawer of the crib board, with one of the keys to the bridge.
class Scene183 : public BaseAct2CookhouseInteriorScenes
{
public:
    Scene183() : BaseAct2CookhouseInteriorScenes({.SceneNum = 183, .BackSceneNum = 181}) {}

    void Build() override { Takeable("key", "Scene183Key", FindBridgeKey(2, 1.15)); }
};
template struct SceneEntry<Scene183, 183>;
