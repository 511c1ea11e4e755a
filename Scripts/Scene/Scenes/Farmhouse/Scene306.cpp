/*
 * Shows the sink room with dust in the air and leads on to scenes 307 and 309.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The sink room, behind which the bathroom lies.
class Scene306 : public BaseAct3FarmhouseInteriorScenes
{
public:
    Scene306() : BaseAct3FarmhouseInteriorScenes({.SceneNum = 306, .BackSceneNum = 304, .OffsetBiasX = 0.6}) {}

    void Build() override
    {
        // Seen from afar here; taking it in scene 309 sets 3_HS to yes, which removes it from this
        // view too.
        if (Is("3_HS", "no")) { Picture("horseshoe"); }
        Tap("Scene306To307", Go(307));
        Tap("Scene306To309", Go(309, Steps::Tiles));
        Dust({{.Position = {0.54245, 0.47339}, .Radius = {0.175, 0.175}, .Amount = 1.15, .Size = 0.8, .Alpha = 0.8}});
    }
};
template struct SceneEntry<Scene306, 306>;
