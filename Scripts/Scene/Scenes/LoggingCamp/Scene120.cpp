/*
 * Gives the view of the crane and the ways to its parts. The state of the hook splits Build in
 * two: raised, crane and hook just give spoken answers; otherwise the way to the hook at 123 is
 * open.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The crane in the yard. Its hook hangs too high until its gears lower it.
class Scene120 : public BaseAct2LoggingCampScenes
{
public:
    Scene120() : BaseAct2LoggingCampScenes({.SceneNum = 120, .BackSceneNum = 106}) {}

    void Build() override
    {
        ShowPollen();
        if (Is("2_Hook", "raised"))
        {
            const Action TooHigh = Say("INGAMETEXT_1049", 3.6);
            Target("Scene120Crane", {{"item_ladder", TooHigh}, {AnyOther, Say("INGAMETEXT_1050", 4.0)}});
            Picture("chain_raised");
            Target("Scene120Hook", {{"item_ladder", TooHigh}, {AnyOther, Say("INGAMETEXT_1051", 3.6)}});
        }
        else
        {
            Picture("chain_lowered");
            // "no" means lowered but not yet taken. Once Scene123 stores "yes", the chain hangs
            // here without it.
            if (Is("2_Hook", "no")) { Picture("hook"); }
            Tap("Scene120To123", Go(123, Steps::Dirt));
        }
        if (Is("2_CraneHatch", "open")) { Picture("hatch_open"); }
        // Open in both states, since the crane must be reachable while the hook is still raised.
        Tap("Scene120To121", Go(121, Steps::Dirt));
        Tap("Scene120To125", Go(125, Steps::Dirt));
        Leaves({{.Position = {0.865, -0.125}, .Type = 1, .Size = 0.14, .Amount = 7, .Scale = 0.7, .Speed = -0.2}});
    }
};
template struct SceneEntry<Scene120, 120>;
