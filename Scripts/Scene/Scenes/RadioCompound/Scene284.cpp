/*
 * Shows the fuse box from a distance, layered by how far 3_EBox has come, and notes that the road
 * was seen.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The fuse box at the end of the road, which feeds the radio compound.
class Scene284 : public BaseAct3RadioTowerScenes
{
public:
    Scene284() : BaseAct3RadioTowerScenes({.SceneNum = 284, .BackSceneNum = 283}) {}

    void Arrive() override { Note("3_SeenRoad"); }

    void Build() override
    {
        ShowPollen();
        const bool bIsOn = Is("3_EBox", "on");
        if (bIsOn) { Hear("ambience_electricalhum_02", 0.025); }
        if (Is("3_EBox", "closed")) { Picture("ebox_closed"); }
        else
        {
            // The layers add up: "open" has the switch up, "solved" adds ebox_solved, and "on"
            // keeps that but has the switch down.
            Picture("ebox_open");
            if (!Is("3_EBox", "open")) { Picture("ebox_solved"); }
            Picture(bIsOn ? "switch_down" : "switch_up");
        }
        Tap("Scene284To285", Go(285, Steps::Grass));
        Tap("Scene284Distance", Say("INGAMETEXT_1173", 4.25));
        Mist({0.68883, 0.48656}, 1.45, 1.1, 0.885);
    }
};
template struct SceneEntry<Scene284, 284>;
