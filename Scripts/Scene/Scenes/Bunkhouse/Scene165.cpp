/*
 * Lets one spot, the flint box, do three things in turn: open, give up its flint, and then only
 * get a remark. Build draws the box by the same two states that GetBoxAction reads, so picture and
 * action stay in step.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The flint box beside the card table. It only has to be opened.
class Scene165 : public BaseAct2BunkhouseInteriorScenes
{
public:
    Scene165() : BaseAct2BunkhouseInteriorScenes({.SceneNum = 165, .BackSceneNum = 164}) {}

    void Build() override
    {
        if (Is("2_FlintBox", "closed"))
        {
            Picture("flintbox_closed");
            Picture("flintbox_closed_Lang", {.File = "flintbox_closed", .bPerLanguage = true, .ClueText = "FLINT"});
        }
        else
        {
            Picture("flintbox_open");
            if (Is("2_Flint", "no")) { Picture("flint"); }
        }
        if (Is("2_Card", "placed")) { Picture("card", {.Fades = {.In = 0.4, .Out = 0.35}}); }
        Target("Scene165To166", Go(166));
        Tap("Scene165FlintBox", GetBoxAction());
    }

private:
    // Chosen when the scene is built, not when it is tapped. The order of the tests matters: a
    // closed box also still has its flint, so without the first test it could be taken through the
    // lid.
    Action GetBoxAction()
    {
        if (Is("2_FlintBox", "closed"))
        {
            return Do({.Gives = {{"2_FlintBox", "open"}}, .Sounds = {{"sfx_latch_toolboxopen_01", 0.25, 2.0}}, .Seconds = 0.35});
        }
        if (Is("2_Flint", "no"))
        {
            return Take({.Item = "item_flint",
                         .Gives = {{"2_Flint", "yes"}},
                         .Sounds = {{"sfx_item_grass_03", 0.4, 1.25}},
                         .Said = {"INGAMETEXT_812"}});
        }
        return Say("INGAMETEXT_106", 3.8, "Nothing else useful there, only the flint");
    }
};
template struct SceneEntry<Scene165, 165>;
