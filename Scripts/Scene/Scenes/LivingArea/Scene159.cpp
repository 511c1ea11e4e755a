#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The symbols on the door of the outhouse, one for each dial of its lock.
class Scene159 : public BaseAct2LivingAreaScenes
{
public:
    Scene159()
        : BaseAct2LivingAreaScenes(
              {.SceneNum = 159, .BackSceneNum = 158, .OffsetBiasX = 1.25, .OffsetBiasY = 1.25, .bShouldAutoLoadImage = false})
    {}

    void Build() override
    {
        Base();
        Tap("Scene159Sign", Say("INGAMETEXT_337", 3.6, "There's some celestial symbols carved into the outhouse door"));
    }
};
template struct SceneEntry<Scene159, 159>;
