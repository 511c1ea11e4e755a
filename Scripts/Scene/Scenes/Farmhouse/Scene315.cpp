#include "Scripts/Scene/BaseGameScene/Custom/QuiltPuzzleScenes.h"
#include "Scripts/Scene/SceneTable.h"

// The right lock of the steamer trunk.
class Scene315 : public BaseAct3QuiltPuzzleScenes
{
public:
    Scene315() : BaseAct3QuiltPuzzleScenes(315, QuiltBlocks::Right) {}
};
template struct SceneEntry<Scene315, 315>;
