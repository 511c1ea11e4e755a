/*
 * Shows the fence door closed or open by 3_BDoor. Closed, it leads only to its lock in scene 253;
 * open, it leads inside and shows the truck, hook and gate beyond.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/ServiceTruck/ServiceTruck.h"

// The door in the fence of the radio compound, with its lock.
class Scene83 : public BaseAct3RadioTowerScenes
{
public:
    Scene83() : BaseAct3RadioTowerScenes({.SceneNum = 83, .BackSceneNum = 82, .bShouldAutoLoadImage = false}) {}

    void Arrive() override
    {
        // The sounds of the opening door belong to the return from the lock, so other ways in stay
        // silent.
        if (CameFrom(253) && Is("3_BDoor", "open"))
        {
            Sound("sfx_door_gate_01", 0.6, 1.15);
            Sound("sfx_door_metalsqueak_01", 0.4, 1.1);
        }
    }

    void Build() override
    {
        if (Is("3_BDoor", "closed"))
        {
            Base("closed");
            Tap("Scene83Door", Say("INGAMETEXT_23", 3.7));
            Tap("Scene83To253", Go(253));
            // Nothing behind the door is built while it is closed.
            return;
        }
        Base("open");
        Tap({"Scene83To254", "Scene83To254_2"}, Go(254, Steps::Dirt));
        ServiceTruck::Show(*this, {"wheel", "hose", "hoodopen"}, Fades);
        if (Is("3_Hook", "placed")) { Picture("grapplinghook", {.Fades = Fades}); }
        if (Is("3_Gate", "closed")) { Picture("fenceclosed", {.Fades = Fades}); }
    }

private:
    static constexpr FadeLook Fades{.In = 0.4, .Delay = 0.1, .Course = Curve::Quadratic, .Out = 0.35};
};
template struct SceneEntry<Scene83, 83>;
