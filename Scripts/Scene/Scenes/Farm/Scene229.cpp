/*
 * Plays the sounds of the opening box on arrival from its lock, scene 230, and offers the jumper
 * cables until they are taken.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The open box from under the truck, with the jumper cables.
class Scene229 : public BaseAct3FarmScenes
{
public:
    Scene229() : BaseAct3FarmScenes({.SceneNum = 229, .BackSceneNum = 226}) {}

    void Arrive() override
    {
        if (CameFrom(230))
        {
            Sound("sfx_box_opentoolbox_01", 0.4);
            Sound("sfx_latch_open_03", 0.4);
        }
    }

    void Build() override
    {
        // The remark and the pickup share the tap area Scene229Background, so the remark is left
        // out while the cables still lie there.
        if (!Is("3_JC", "no"))
        {
            Tap("Scene229Background", Say("INGAMETEXT_79", 3.8, "Nothing else here looks useful, only the jumper cables"));
        }
        Takeable("jumpercables", "Scene229Background",
                 {.Item = "item_jc",
                  .Gives = {{"3_JC", "yes"}},
                  .Sounds = {{"sfx_item_takeequipment_03", 0.75}},
                  .Said = {"INGAMETEXT_819", 4.2}});
    }
};
template struct SceneEntry<Scene229, 229>;
