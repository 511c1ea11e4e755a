#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Sawmill/MillScene.h"

// The yard behind the sawmill. The log sticks out of the mill, before the door of the storage shed.
class Scene143 : public MillScene
{
public:
    Scene143() : MillScene({.SceneNum = 143, .BackSceneNum = 134}) {}

    void Arrive() override { DriftPollen(Act2Pollen, "topright", false); } // no other view of the mill lies in the open air

    void Build() override
    {
        ShowPollen();
        HearMill({.Wheel = 0.045, .Waterfall = 0.006, .Gears = 0.015, .Sawblade = 0.03, .SawbladeFrom = 0.9});
        if (Is("2_Coal", "no", "unlocked")) { Picture("coalcrate"); }
        Picture("door_" + State("2_SawmillDoor"));
        Picture("log" + State("2_Log"));
        Tap({"Scene143To144", "Scene143To144_2"}, Go(144));
        Tap("Scene143To104", Go(104, Steps::Wood));
    }
};
template struct SceneEntry<Scene143, 143>;
