/*
 * Leads to the log and lets the player open the key cabinet and empty it. Each stage offers one
 * action on the cabinet: open it, take the key, or hear that nothing is left.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Puzzles/BridgeKeys.h"

// The overseer's desk. In the key cabinet hangs one of the keys to the bridge.
class Scene171 : public BaseAct2BunkhouseInteriorScenes
{
public:
    Scene171() : BaseAct2BunkhouseInteriorScenes({.SceneNum = 171, .BackSceneNum = 169}) {}

    void Build() override
    {
        Picture("paper", {.bPerLanguage = true, .ClueText = "Overseer's log\nKeep it short"});
        Tap("Scene171Books", Say("INGAMETEXT_158"));
        Tap("Scene171Papers", Say("INGAMETEXT_113"));
        Picture("keycabinet_" + State("2_KeyCabinet"));
        // Closed is tested first, so the key can't be drawn or taken before the cabinet is open.
        if (Is("2_KeyCabinet", "closed"))
        {
            Tap("Scene171Cabinet",
                Do({.Gives = {{"2_KeyCabinet", "open"}}, .Sounds = {{"sfx_hatch_woodenopen_02", 0.35, 0.975}}, .Seconds = 0.4}));
        }
        else if (Is("2_KeyExit1", "no"))
        {
            Picture("key");
            // FindBridgeKey supplies all that Take needs, which keeps the bridge keys' details in
            // one place.
            Tap("Scene171Key", Take(FindBridgeKey(1, 1.25)));
        }
        else { Tap("Scene171Cabinet", SayInEnglish("There's no more keys in here, just the one from before", 3.75)); }
        Tap("Scene171To172", Go(172));
    }
};
template struct SceneEntry<Scene171, 171>;
