/*
 * Draws the yard from progress values: the truck, the hook once it is placed, and the fence while
 * the gate is closed. Its spots lead to scenes 272 and 255.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/ServiceTruck/ServiceTruck.h"

// The yard of the radio compound, seen from its door.
class Scene254 : public BaseAct3RadioTowerScenes
{
public:
    Scene254() : BaseAct3RadioTowerScenes({.SceneNum = 254, .BackSceneNum = 83}) {}

    void Build() override
    {
        ShowPollen();
        ServiceTruck::Show(*this, {"wheel", "hose", "hood0", "hood1", "hood2"}, Fades);
        if (Is("3_Hook", "placed")) { Picture("grapplinghook", {.Fades = Fades}); }
        if (Is("3_Gate", "closed")) { Picture("fenceclosed", {.Fades = Fades}); }
        Tap("Scene254To272", Go(272));
        Tap({"Scene254To255", "Scene254To255_2"}, Go(255, Steps::Dirt));
    }

private:
    // Shared by the truck, the hook and the fence, so that they fade alike.
    static constexpr FadeLook Fades{.In = 0.3, .Delay = 0.05, .Course = Curve::Quadratic, .Out = 0.35};
};
template struct SceneEntry<Scene254, 254>;
