/*
 * Shows the cabinet shut or open by "1_TC". While it is shut, the view follows the hatch and leads
 * to it or to the puzzle; once it is open, it offers the spade handle.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act1Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The tool cabinet. Behind its hatch lies the puzzle that opens it.
class Scene298 : public BaseAct1StorageRoomScenes
{
public:
    Scene298() : BaseAct1StorageRoomScenes({.SceneNum = 298, .BackSceneNum = 43, .bShouldAutoLoadImage = false}) {}

    void Arrive() override
    {
        // Leaving the puzzle unsolved also comes from 300, so the value is tested too, and the
        // door is heard only once it is open.
        if (Is("1_TC", "open") && CameFrom(300))
        {
            Sound("sfx_door_open_09", 0.35);
            Sound("sfx_door_metalopen_04", 0.35);
            Sound("sfx_door_metalsqueak_02_1", 0.25);
        }
    }

    void Build() override
    {
        if (Is("1_TC", "open"))
        {
            BuildOpen();
        }
        else
        {
            BuildClosed();
        }
    }

private:
    void BuildClosed()
    {
        Base("closed");
        Tap("Scene298Background", Say("INGAMETEXT_442", 3.9));
        const bool bHatchIsOpen = Is("1_TCHatch", "open");
        // An open hatch shows the puzzle, an unlocked one has lost its bolts, and any other value
        // still shows them. Only the open hatch skips 299 and leads straight to 300.
        Picture(bHatchIsOpen ? "puzzle" : Is("1_TCHatch", "unlocked") ? "hatch" : "bolts");
        Tap("Scene298To299", Go(bHatchIsOpen ? 300 : 299));
    }

    void BuildOpen()
    {
        Base("open");
        if (Is("1_SpadeHandle", "no"))
        {
            Picture("shovelhandle");
            // The spoken line is chosen when the scene is built: "1_SpadeHead" at "down" or "no"
            // gives the first, anything else the second.
            Tap("Scene298SpadeHandle", Take({.Item = "item_spadehandle",
                                             .Gives = {{"1_SpadeHandle", "yes"}},
                                             .Sounds = {{"sfx_item_takemisc_03", 0.35, 1.3}},
                                             .Said = {Is("1_SpadeHead", "down", "no") ? "INGAMETEXT_1183" : "INGAMETEXT_1184"}}));
        }
        else
        {
            Tap("Scene298Background",
                Say("INGAMETEXT_18", 3.9, "Only rusted tools, engine oil and old equipment are left. Nothing else of use."));
        }
    }
};
static const SceneEntry<Scene298> Entry(298);
