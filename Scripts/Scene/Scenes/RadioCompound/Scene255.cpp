/*
 * Shows the truck, the ammunition box and the gate as progress has left them, and leads on to
 * scenes 256 and 269. The building itself only answers to the grappling hook, with a remark.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/RadioCompound/UtilityBuilding.h"
#include "Scripts/Scene/Scenes/ServiceTruck/ServiceTruck.h"

// The yard beside the service truck, with the magnetic gate and its lamp.
class Scene255 : public BaseAct3RadioTowerScenes
{
public:
    Scene255() : BaseAct3RadioTowerScenes({.SceneNum = 255, .BackSceneNum = 254}) {}

    void Build() override
    {
        ShowPollen();
        HearFan(*this, 0.35);
        ServiceTruck::Show(*this, {"wheel", "hose", "hood0", "hood1", "hood2"}, Fades);
        if (Is("3_AmmoBox", "open")) { Picture("ammobox_open", {.Fades = Fades}); }
        // An open gate shows green without a look at the power. A closed one shows red only while
        // the power is on, so without power neither lamp picture is added.
        if (Is("3_Gate", "open")) { Picture("light_green"); }
        else
        {
            Picture("fenceclosed", {.Fades = Fades});
            if (Is("3_Power", "on")) { Picture("light_red"); }
        }
        Target("Scene255Building", {{"item_grapplinghook", Say("INGAMETEXT_1139")}, {AnyOther, Nothing}});
        Tap({"Scene255To256", "Scene255To256_2"}, Go(256, Steps::Dirt));
        Tap("Scene255To269", Go(269, Steps::Dirt));
    }

private:
    static constexpr FadeLook Fades{.In = 0.3, .Delay = 0.05, .Course = Curve::Quadratic, .Out = 0.35};
};
template struct SceneEntry<Scene255, 255>;
