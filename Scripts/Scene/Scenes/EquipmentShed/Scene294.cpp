/*
 * Shows the door and the cabinet side by side and decides where each leads. The cabinet opens onto
 * its contents in 295 or onto its closed front in 342. The door leads out to 266, and the first
 * tap on it both unlocks it and goes through.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/EquipmentShed/CabinetLabels.h"

// The door of the equipment shed, which opens from inside only, and the key cabinet beside it.
class Scene294 : public BaseAct3EquipmentShedScenes
{
public:
    Scene294() : BaseAct3EquipmentShedScenes({.SceneNum = 294, .BackSceneNum = 290, .bShouldAutoLoadImage = false}) {}

    void Build() override
    {
        Base(Lights());
        Picture(Lights() + "_sign", {.bPerLanguage = true, .ClueText = "EXIT\nOpens from this side only"});
        // Light alone is enough: with the lamps on, the player reaches 295 without the tile puzzle
        // of 343, even if 3_ESKeyRack was never solved.
        const bool bIsOpen = AreLightsOn() || Is("3_ESKeyRack", "open");
        if (!AreLightsOn()) { Picture(bIsOpen ? "lightsoff_keycabinet_open" : "lightsoff_keycabinet_closed"); }
        if (bIsOpen)
        {
            if (Is("3_CarKey", "no")) { Picture(Lights() + "_key"); }
            Picture("label_lang", CabinetLabels("labels", "Truck\nGate\nTower", 0.825, 0.875));
        }
        const bool bIsLocked = Is("3_ESDoor", "locked");
        Picture(Lights() + (bIsLocked ? "_doorlocked" : "_doorunlocked"));
        Tap("Scene294To295", Go(bIsOpen ? 295 : 342));
        Tap("Scene294Door", bIsLocked ? [this] { Unlock(); } : Leave());
    }

private:
    Action Leave()
    {
        return Go(266, [this] {
            Sound("sfx_door_metalopen_04", 0.5, 1.1);
            Sound("sfx_door_squeak_03", 0.175, 0.9);
        });
    }

    void Unlock()
    {
        // Do only makes the action; the second pair of brackets runs it at once. Leaving waits 0.4
        // seconds, the same time the unlocking is given, so the latch is heard before the door.
        Do({.Gives = {{"3_ESDoor", "unlocked"}}, .Sounds = {{"sfx_latch_unlock_02", 0.5, 1.25}}, .Seconds = 0.4})();
        After(0.4, Leave());
    }
};
template struct SceneEntry<Scene294, 294>;
