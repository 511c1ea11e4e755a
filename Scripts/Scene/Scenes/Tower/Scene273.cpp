/*
 * Joins the ladder from below, the hatch and the walkway to scene 279. The value of 3_RadioHatch
 * picks both the hatch's picture and where a tap on it leads.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The platform of the radio tower. A hatch leads on to the top, a walkway to the edge.
class Scene273 : public BaseAct3RadioTowerScenes
{
public:
    Scene273() : BaseAct3RadioTowerScenes({.SceneNum = 273, .BackSceneNum = 272, .OffsetBiasX = 0.85, .OffsetBiasY = 0.35}) {}

    void Arrive() override
    {
        // Coming back from the lock isn't enough: the hatch is heard only if it is open by then.
        if (CameFrom(274) && Is("3_RadioHatch", "open"))
        {
            Sound("sfx_hatch_metalopen_05", 0.35, 1.25);
            Sound({.Name = "sfx_door_squeak_06", .Volume = 0.95, .Pitch = 0.9, .FadeInTime = 0.1});
        }
    }

    void Build() override
    {
        Picture("hatch_" + State("3_RadioHatch"));
        // While the hatch is closed the way leads to its lock in scene 274, and afterwards up the
        // ladder to 275.
        if (Is("3_RadioHatch", "closed")) { Tap("Scene273To274", Go(274)); }
        else { Tap("Scene273To275", Go(275, Steps::MetalLadder, 1.0)); }
        if (Is("3_Hook", "placed")) { Picture("grapplinghook"); }
        Tap("Scene273To279", Go(279, [this] {
                Sound({.Name = "sfx_machine_metalcreak_02_3", .Volume = 0.05, .From = Vector2{0.5, 0.5}});
                PlayFootsteps(Steps::MetalPlatform, 1.0);
            }));
        Tap("Scene273To272", Go(272));
    }
};
template struct SceneEntry<Scene273, 273>;
