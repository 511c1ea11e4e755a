/*
 * Draws what has not been taken yet and leads to the closer views of the cabinet and the work
 * table. It changes none of the values it reads: those of the crowbar, the cabinet and the drill
 * are set in scenes 96, 97 and 99.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// Inside the shack: the tool cabinet, and shelves with a hand drill.
class Scene95 : public BaseAct2ShedScenes
{
public:
    Scene95() : BaseAct2ShedScenes({.SceneNum = 95, .BackSceneNum = 94}) {}

    void Build() override
    {
        if (Is("2_Crowbar", "no"))
        {
            Picture("crowbar");
            Tap("Scene95To96_2", Go(96, Steps::Wood));
        }
        if (Is("2_ToolCabinet", "open")) { Picture("cabinetopen"); }
        Tap("Scene95WallRight", Say("INGAMETEXT_106", 3.8, "Old carpenter tools line that wall, but nothing I can use"));
        Tap("Scene95BottomShelf",
            Is("2_HandDrill", "no") ? Nothing : Say("INGAMETEXT_18", 3.8, "Nothing else useful there, only the hand drill"));
        Tap("Scene95TopShelf", Say("INGAMETEXT_18", 3.8, "Some empty tin cans and plastic containers"));
        if (Is("2_HandDrill", "no"))
        {
            Picture("drill");
            Tap("Scene95To99", Go(99, Steps::Wood));
        }
        // With the cabinet open and the crowbar gone, the tap skips 96 and goes straight to the
        // drawer in 98. If the cabinet is open but the crowbar is still there, it leads to 96.
        const bool bIsOnlyDrawerLeft = Is("2_ToolCabinet", "open") && Is("2_Crowbar", "yes");
        Tap("Scene95To96", Go(bIsOnlyDrawerLeft ? 98 : 96, Steps::Wood));
    }
};
template struct SceneEntry<Scene95, 95>;
