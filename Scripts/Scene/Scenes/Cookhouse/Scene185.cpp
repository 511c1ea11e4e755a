/*
 * Shows the dartboard with the chalked numbers and lets the player take the dart.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Solutions.h"

// The dartboard. The numbers beside it open the logging truck.
class Scene185 : public BaseAct2CookhouseInteriorScenes
{
public:
    Scene185() : BaseAct2CookhouseInteriorScenes({.SceneNum = 185, .BackSceneNum = 177, .bShouldAutoLoadImage = false}) {}

    void Build() override
    {
        // The text is put together from the solution itself, so it changes along with
        // Solutions::LoggingTruck.
        Base("",
             {.ClueText = "Chalked up beside the dartboard:\n" + Solutions::ToText(Solutions::LoggingTruck) + "\nDon't wipe this off!"});
        // Using the dart on the board gets a remark, while anything else is passed over in
        // silence.
        Target("Scene185Dartboard", {{"item_dart", Say("INGAMETEXT_1084", 3.6)}, {AnyOther, Nothing}});
        Takeable("dart", "Scene185Dart",
                 {.Item = "item_dart",
                  .Gives = {{"2_Dart", "yes"}},
                  .Sounds = {{"sfx_item_taketool_01", 0.75, 1.85}},
                  .Said = {"INGAMETEXT_814", 3.5}});
    }
};
template struct SceneEntry<Scene185, 185>;
