/*
 * Shows the pegboard, notes that it was seen, and gives out the nails.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The pegboard above the workbench. Its pegs show where three of the crib board's belong.
class Scene198 : public BaseAct2WarehouseScenes
{
public:
    Scene198() : BaseAct2WarehouseScenes({.SceneNum = 198, .BackSceneNum = 197}) {}

    void Arrive() override { Note("2_SeenPegboard"); }

    void Build() override
    {
        if (IsColourBlind()) { Picture("pegboard_cb"); }
        Tap("Scene198Pegboard", Say("INGAMETEXT_65", 3.6, "This symbol looks familiar..."));
        // Taking them sets 2_Nails to "yes", which also removes the box from scenes 196 and 197
        // and the second way here from 197.
        Takeable("nailbox", "Scene198Nails",
                 {.Item = "item_nails",
                  .Gives = {{"2_Nails", "yes"}},
                  .Sounds = {{"sfx_item_takemisc_03", 0.35}},
                  .Said = {"INGAMETEXT_818", 3.9}});
        Dust({{.Position = {0.84531, 0.370583}, .Radius = {0.36975, 0.15}, .Size = 0.875}});
    }
};
template struct SceneEntry<Scene198, 198>;
