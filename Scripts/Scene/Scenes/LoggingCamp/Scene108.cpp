/*
 * Leads to the two sides of the winch, scenes 109 and 114, and shows the plaque, the hatch and the
 * chain as the player left them.
 */
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/LoggingCamp/WinchScene.h"

// The steam winch up close: its furnace and valves on one side, its lever on the other.
class Scene108 : public WinchScene
{
public:
    Scene108() : WinchScene({.SceneNum = 108, .BackSceneNum = 107, .OffsetBiasX = 0.75}) {}

    void Build() override
    {
        HearWinch(0.011, 0.0125, 0.015);
        // A burning furnace hides the open hatch even though its value is still "open". Scene109
        // does the same.
        if (Is("2_SteamdonkeyHatch", "open") && Is("2_SteamdonkeyFire", "off")) { Picture("hatch_open"); }
        if (Is("2_SteamdonkeyPlaque", "dirty")) { Picture("plaque_dirty"); }
        if (Is("2_SteamdonkeyPlaque", "sprayed")) { Picture("plaque_cleaningsolution"); }
        const bool bIsChainBroken = Is("2_WarehouseChain", "broken");
        // "2" and "3" share a picture, other values get "chain1", and a broken chain is not shown.
        if (!bIsChainBroken) { Picture(Is("2_WarehouseChain", "2", "3") ? "chain2" : "chain1"); }
        ShowWinch({"steamdonkey3", "steamdonkey2", "steamdonkey1"});
        Tap("Scene108Steamdonkey", Is("2_Steamdonkey", "off") ? Say("INGAMETEXT_1023", 4.2) : Nothing);
        Tap("Scene108To109", Go(109));
        Tap("Scene108To114", bIsChainBroken ? Say("INGAMETEXT_1022") : Go(114));
    }
};
template struct SceneEntry<Scene108, 108>;
