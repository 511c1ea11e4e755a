/*
 * Leads from the hallway to its neighbouring rooms; the way to the sink room first plays a short
 * door opening.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The hallway between the foyer, the sink room and the living room.
class Scene304 : public BaseAct3FarmhouseInteriorScenes
{
public:
    Scene304() : BaseAct3FarmhouseInteriorScenes({.SceneNum = 304, .BackSceneNum = 301}) {}

    void Build() override
    {
        if (Is("3_KitchenDoor", "open")) { Picture("kitchendoor_open"); }
        Picture(bIsDoorOpen ? "door_open" : "door_closed");
        Tap("Scene304To306", [this] { OpenDoor(); });
        Tap("Scene304To305", Go(305));
        Tap("Scene304To317", Go(317, Steps::Wood));
    }

private:
    void OpenDoor()
    {
        constexpr double Seconds = 0.39;
        LockFor(Seconds);
        Sound("sfx_door_open_04", 0.35, 1.4);
        Sound(Later(0.15, {"sfx_door_squeak_06", 0.45}));
        // 0.375 stays below Seconds, so the change to door_open fits in before scene 306 follows
        // at 0.39.
        Set(bIsDoorOpen, true, 0.375);
        After(Seconds, Go(306));
    }

    // Lives in the scene object and not under a saved key, so a new scene object starts with the
    // door closed.
    bool bIsDoorOpen = false; // in this visit
};
template struct SceneEntry<Scene304, 304>;
