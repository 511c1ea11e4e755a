/*
 * Switches between two states of the backpack. While it is closed, a tap runs Unzip, which sets
 * "1_Backpack" to "open"; after that the same tap area leads into scene 4.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act1Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The backpack in front of the tent. It has to be unzipped before the player can look inside.
class Scene3 : public BaseAct1CampsiteScenes
{
public:
    Scene3() : BaseAct1CampsiteScenes({.SceneNum = 3, .BackSceneNum = 2}) {}

    void Build() override
    {
        HidePollen();
        Tap("Scene3Tent", Say("INGAMETEXT_1185"));
        if (Is("1_Backpack", "closed"))
        {
            Picture("bag_closed");
            Tap("Scene3Backpack", [this] { Unzip(); });
            // Leaves before the open bag and the way to scene 4 are set up.
            return;
        }
        Picture("bag_open");
        Tap("Scene3Backpack", Go(4));
        if (Is("1_Journal", "closed"))
        {
            Picture("journal_out");
        }
        else if (Is("1_Journal", "open"))
        {
            Picture("journal_open", {.bPerLanguage = true});
        }
    }

private:
    void Unzip()
    {
        constexpr double FadeTime = 0.65;
        // The lock lasts as long as the fade, so both use FadeTime.
        LockFor(FadeTime);
        Sound("sfx_action_zipper_01", 0.975, 0.925);
        Sound("sfx_item_takebag_03", 0.1, 1.65);
        Change({{"1_Backpack", "open"}}, FadeTime, OldPictures::StayBeneath);
    }
};
static const SceneEntry<Scene3> Entry(3);
