/*
 * Shows the bridge in one of three states of the fence. Open, it has its own base picture, and its
 * taps lead through the closing film to scene 80. Unlocked, it can be tapped open. In any other
 * state the padlock is drawn with the keys it holds, and the ways to 132 and 133 are there.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/BaseGameScene/Custom/ActEnd.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Road/BridgePadlock.h"

// The bridge, behind a fence with a padlock. Act 2 ends behind it.
class Scene131 : public BaseAct2LoggingCampScenes
{
public:
    Scene131() : BaseAct2LoggingCampScenes({.SceneNum = 131, .BackSceneNum = 129, .bShouldAutoLoadImage = false}) {}

    void Arrive() override
    {
        if (CameFrom(133) && IsFirst("2_SeenPadlock")) { UpdateObjectiveText(true); }
        // Heard after the last key, when Scene133 comes back here by itself. With the fence
        // unlocked, Build adds no tap to 133.
        if (CameFrom(133) && Is("2_Fence", "unlocked")) { Sound("sfx_item_chain_03", 0.25, 1.2); }
        Note("2_SeenBridge");
    }

    void Build() override
    {
        ShowPollen();
        if (Is("2_Fence", "open"))
        {
            Base("open");
            Tap({"Scene131To80", "Scene131Exit"}, [this] {
                GoOnAfterFilm(*this, "act2_cinematic_outro", 3, 80);
                After(1.5, RemoveItemsForAct2);
            });
            return;
        }
        Base();
        Tap("Scene131Bridge", Say("INGAMETEXT_1062", 4.0));
        if (Is("2_Fence", "unlocked"))
        {
            Tap("Scene131FenceOpen", Do({.Gives = {{"2_Fence", "open"}}, .Sounds = {{"sfx_door_fenceopen_01", 0.1}}, .Seconds = 0.5}));
            return;
        }
        Picture("padlock");
        for (const int Slot : {1, 2, 3})
        {
            // With keys in slots 1 and 3, key1 and key3 are drawn and key2 is left out.
            if (BridgePadlock::HasKey(Slot)) { Picture("key" + std::to_string(Slot)); }
        }
        Tap("Scene131To133", Go(133, Steps::Wood));
        Tap("Scene131To132", Go(132, Steps::Wood, 1.0));
    }
};
template struct SceneEntry<Scene131, 131>;
