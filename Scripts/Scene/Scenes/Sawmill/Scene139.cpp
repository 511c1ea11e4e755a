/*
 * Hands out the drill bit and a small gear. The bit takes two steps through 2_DrillBit: at
 * "attached" the chuck key runs Loosen, which makes it "no", and taking the bit makes it "yes".
 * The other views of the mill read the same value to draw the bit.
 */
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Sawmill/MillScene.h"

// The drill press. Its key loosens the bit; a gear lies beside it.
class Scene139 : public MillScene
{
public:
    Scene139() : MillScene({.SceneNum = 139, .BackSceneNum = 135}) {}

    void Build() override
    {
        // With bNeedsNoGear, running water is enough for the blade's sound here, even before the
        // large gear is placed.
        HearMill({.Wheel = 0.06, .Waterfall = 0.0085, .Sawblade = 0.0175, .SawbladeFrom = 0.2, .bNeedsNoGear = true});
        Tap("Scene139DrillPress", Say("INGAMETEXT_1066", 4.2));
        if (Is("2_DrillBit", "attached"))
        {
            Picture("drill_attached");
            Target("Scene139DrillArea", {{"item_chuck", [this] { Loosen(); }}, {PlainTap, Say("INGAMETEXT_1067")}});
        }
        Takeable("drill", "Scene139Drill",
                 {.Item = "item_drillbit",
                  .Gives = {{"2_DrillBit", "yes"}},
                  .Sounds = {{"sfx_item_metal_01", 0.75}},
                  .Said = {"INGAMETEXT_811", 3.6}});
        Takeable("gear", "Scene139Gear",
                 {.Item = "item_gearcrane3",
                  .Gives = {{"2_Gear3", "yes"}},
                  .Sounds = {{"sfx_item_takemetal_03", 0.5, 1.1}},
                  .Said = {"INGAMETEXT_534", 4.2, "A small gear, it won't be useful here any longer"}});
    }

private:
    void Loosen()
    {
        SoundRow({"sfx_action_metalscrew_01_", 0.06, 1.25}, {1, 2, 3, 4}, 0.3, true);
        // Use only makes the action; the second pair of parentheses runs it at once.
        Use({.Gives = {{"2_DrillBit", "no"}}})();
    }
};
template struct SceneEntry<Scene139, 139>;
