#include "Engine/System/Console.h"
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The fenced compound of the radio tower. The road forks to its door and to the gate.
class Scene82 : public BaseAct3RadioTowerScenes
{
public:
    Scene82() : BaseAct3RadioTowerScenes({.SceneNum = 82, .BackSceneNum = 81}) {}

    void Arrive() override
    {
        Note("3_SeenRadio");
        // Whoever left the battery on its charger and comes back this way has waited long enough, whatever the clock says.
        if (Is("3_Battery", "placed1") && Is("3_Power", "on") && Is("3_JC", "placed") && IsFirst("3_BatteryFC"))
        {
            Print("Forcing battery to charge (failsafe)");
        }
    }

    void Build() override
    {
        ShowPollen();
        Tap({"Scene82To83", "Scene82To83_2"}, Go(83, Steps::Dirt));
        Tap("Scene82To283", Go(283, Steps::Dirt));
        const PictureLook Distant{.Fades = {.In = 0.4, .Delay = 0.2, .Course = Curve::Quadratic, .Out = 0.2}};
        if (Is("3_Gate", "open")) { Picture("fence_open", Distant); }
        if (Is("3_Hook", "placed")) { Picture("grapplinghook", Distant); }
        if (Is("3_STHood", "2")) { Picture("truck_hoodopen", Distant); }
        if (Is("3_BDoor", "open")) { Picture("door_open", Distant); }
        Mist({0.76883, 0.55656}, 1.45, 0.975, 0.825);
    }
};
template struct SceneEntry<Scene82, 82>;
