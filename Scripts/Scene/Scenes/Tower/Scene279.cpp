/*
 * Looks down from the platform's edge at the truck and the shed, and offers the way to scene 280.
 * That way opens in two steps: the grappling hook is used here, which sets 3_Hook to "placed", and
 * from then on the same target leads across.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/ServiceTruck/ServiceTruck.h"

// The edge of the tower's platform. With a grappling hook a rope leads from here to the roof of the shed.
class Scene279 : public BaseAct3RadioTowerScenes
{
public:
    Scene279() : BaseAct3RadioTowerScenes({.SceneNum = 279, .BackSceneNum = 273}) {}

    void Arrive() override { Note("3_SeenRadioPlatform"); }

    void Build() override
    {
        ServiceTruck::Show(*this, {"wheel", "hose"});
        Picture("hatch_" + State("3_ESHatch"));
        if (Is("3_TireIron", "no")) { Picture("tireiron"); }
        if (Is("3_Hook", "placed"))
        {
            Picture("grapplinghook");
            Target("Scene279To280", Go(280, [this] { Sound("sfx_action_grapple_01", 0.75, 0.925); }));
            // Returning here leaves out the answers below, so the hook can't be placed a second
            // time.
            return;
        }
        // The rope alone has a remark of its own, apart from the one for everything else. The
        // hook's own sound comes 0.35 seconds late, after the throw.
        Target("Scene279To280", {
                                    {"item_grapplinghook", Use({.Gives = {{"3_Hook", "placed"}},
                                                                .Sounds = {{"sfx_item_rope_01_1", 0.25, 1.2},
                                                                           {"sfx_action_throwrope_01", 0.125, 0.95},
                                                                           Later(0.35, {"sfx_action_grapplehook_01", 0.125})},
                                                                .Seconds = 0.6})},
                                    {"item_rope", Say("INGAMETEXT_1170", 3.9)},
                                    {AnyOther, Say("INGAMETEXT_433")},
                                });
    }
};
template struct SceneEntry<Scene279, 279>;
