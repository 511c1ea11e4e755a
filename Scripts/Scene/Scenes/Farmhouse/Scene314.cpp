#include "Scripts/Scene/BaseGameScene/Custom/QuiltPuzzleScenes.h"
#include "Scripts/Scene/SceneTable.h"

// The middle lock of the steamer trunk.
class Scene314 : public BaseAct3QuiltPuzzleScenes
{
public:
    Scene314() : BaseAct3QuiltPuzzleScenes(314, QuiltBlocks::Middle) {}
};
template struct SceneEntry<Scene314, 314>;
