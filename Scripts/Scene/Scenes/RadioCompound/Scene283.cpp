/*
 * Draws the roadside from progress made elsewhere: the fuse box, the fence and the truck. The
 * closed gate decides both the picture and whether the fence can be passed.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/ServiceTruck/ServiceTruck.h"

// The road along the fence of the radio compound, beside its gate.
class Scene283 : public BaseAct3RadioTowerScenes
{
public:
    Scene283() : BaseAct3RadioTowerScenes({.SceneNum = 283, .BackSceneNum = 82, .GlobalShiftX = 0.0125}) {}

    void Build() override
    {
        ShowPollen();
        const bool bIsClosed = Is("3_Gate", "closed");
        if (!Is("3_EBox", "closed")) { Picture("ebox_open"); }
        // Fence and truck share one picture, so its name joins both states: a closed gate with
        // 3_Jack at "placed2" gives fenceclosed_truckjacked. Any other value of 3_Jack shows the
        // fallen truck.
        const std::string Truck =
            std::string(bIsClosed ? "fenceclosed" : "fenceopen") + (Is("3_Jack", "placed2") ? "_truckjacked" : "_truckfallen");
        Picture(Truck, {.Fades = Fades});
        ServiceTruck::ShowParts(*this, Truck, {"hose", "hood2"}, Fades);
        Tap("Scene283Fence",
            bIsClosed ? Say("INGAMETEXT_280", 3.9, "The gate is closed, I need to find a way to open it") : Go(269, Steps::Dirt));
        Tap("Scene283To284", Go(284, Steps::Dirt));
        Mist({0.66883, 0.46656}, 1.35, 0.975, 0.85);
    }

private:
    // Shared by the truck and its parts, so that they appear together.
    static constexpr FadeLook Fades{.In = 0.25, .Course = Curve::Quadratic};
};
template struct SceneEntry<Scene283, 283>;
