#include "Scripts/Scene/BaseGameScene/Custom/QuiltPuzzleScenes.h"
#include "Scripts/Scene/SceneTable.h"

// The left lock of the steamer trunk.
class Scene313 : public BaseAct3QuiltPuzzleScenes
{
public:
    Scene313() : BaseAct3QuiltPuzzleScenes(313, QuiltBlocks::Left) {}
};
template struct SceneEntry<Scene313, 313>;
