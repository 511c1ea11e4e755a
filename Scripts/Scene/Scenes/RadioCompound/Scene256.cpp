/*
 * Shows the truck and the ammunition box before the building, with ways to scenes 266 and 257. A
 * selected grappling hook gets the same refusal at the building and on the way to scene 266.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/RadioCompound/UtilityBuilding.h"
#include "Scripts/Scene/Scenes/ServiceTruck/ServiceTruck.h"

// Before the utility building, where the service truck stands. The hook can't be thrown to the roof from here.
class Scene256 : public BaseAct3RadioTowerScenes
{
public:
    Scene256() : BaseAct3RadioTowerScenes({.SceneNum = 256, .BackSceneNum = 255, .OffsetBiasX = 0.75}) {}

    void Arrive() override { Note("3_SeenEnclosure"); }

    void Build() override
    {
        HearFan(*this, 0.45);
        ServiceTruck::Show(*this, {"wheel", "hose", "hood0", "hood1", "hood2", "gascap"},
                           {.In = 0.225, .Delay = 0.05, .Course = Curve::Quadratic, .Out = 0.35});
        if (Is("3_AmmoBox", "open")) { Picture("ammobox_open"); }
        const Action RefuseHook = Say("INGAMETEXT_1139");
        Target("Scene256Building", {{"item_grapplinghook", RefuseHook}, {AnyOther, Nothing}});
        // The selected item is looked up at the tap, not during Build, since it can change in
        // between. RefuseHook is captured by copy because the local variable is gone by then.
        Tap({"Scene256To266", "Scene256To266_2"},
            [=, this] { GetSelectedItemString() == "item_grapplinghook" ? RefuseHook() : Go(266, Steps::Dirt)(); });
        Tap("Scene256To257", Go(257, Steps::Dirt));
    }
};
template struct SceneEntry<Scene256, 256>;
