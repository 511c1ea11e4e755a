/*
 * Shows the cabinet from its stored state and hands the player on: to the panel in 97 while it is
 * shut, to the drawer in 98 once it is open.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The tool cabinet, with a crowbar beside it. Its buttons stand as they were left.
class Scene96 : public BaseAct2ShedScenes
{
public:
    Scene96() : BaseAct2ShedScenes({.SceneNum = 96, .BackSceneNum = 95}) {}

    void Build() override
    {
        Tap("Scene96Cabinet", Say("INGAMETEXT_442", 3.8, "This tool cabinet must contain something useful, how can I get it open?"));
        Takeable(
            "crowbar", "Scene96Crowbar",
            {.Item = "item_crowbar", .Gives = {{"2_Crowbar", "yes"}}, .Sounds = {{"sfx_item_metal_02", 0.25}}, .Said = {"INGAMETEXT_507"}});
        const bool bIsOpen = Is("2_ToolCabinet", "open");
        // The stored value is itself the picture's name, so a new state would need a picture
        // called the same.
        Picture(State("2_ToolCabinet"));
        if (bIsOpen)
        {
            if (Is("2_Hammer", "no")) { Picture("hammer"); }
            Tap("Scene96To98", Go(98));
        }
        for (int Button = 0; Button < 16; ++Button)
        {
            const std::string Number = std::to_string(Button);
            // A button at 1 gets no picture: with "s97_3" at 1, "dial3" is left out. Any other
            // value draws it.
            if (GetValueFromPuzzle("s97_" + Number) != 1) { Picture("dial" + Number); }
        }
        Tap("Scene96To97",
            bIsOpen ? Say("INGAMETEXT_666", 3.8, "The tool cabinet's open, no need to mess around with that anymore") : Go(97));
    }
};
template struct SceneEntry<Scene96, 96>;
