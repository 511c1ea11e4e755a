/*
 * Layers the river film between a still picture and the base, then leads on to scene 86.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The path along the river.
class Scene85 : public BaseAct2RiverShedScenes
{
public:
    Scene85() : BaseAct2RiverShedScenes({.SceneNum = 85, .BackSceneNum = 84, .bShouldAutoLoadImage = false}) {}

    void Build() override
    {
        ShowPollen();
        Picture("river_base", WholeView);
        Film("river", {.Fades = {.In = 0.45, .Course = Curve::Cubic, .Out = 0.3}});
        Base();
        Tap("Scene85To86", Go(86, [this] {
                // With its own function given to Go, the footsteps are played here, beside the
                // river's fade.
                PlayFootsteps(Steps::Dirt);
                Fade("river", 0.0, 0.55);
            }));
    }
};
template struct SceneEntry<Scene85, 85>;
