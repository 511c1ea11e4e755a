/*
 * Leads from the winch to its plaque, its furnace and its valves, and picks each way by what has
 * been done already. The hatch is opened here, while the plaque is cleaned in Scene110.
 */
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/LoggingCamp/WinchScene.h"

// The front of the steam winch: its plaque, the hatch of its furnace, its valves.
class Scene109 : public WinchScene
{
public:
    Scene109() : WinchScene({.SceneNum = 109, .BackSceneNum = 108, .OffsetBiasY = 1.15}) {}

    void Arrive() override
    {
        // The player who comes back from the furnace with the fire lit hears the hatch close,
        // which fits the closed hatch that Build then shows.
        if (CameFrom(112) && IsBurning()) { Sound("sfx_hatch_metalclose_01", 0.175, 0.95); }
    }

    void Build() override
    {
        HearWinch(0.015, 0.0225, 0.0225);
        const bool bIsClean = Is("2_SteamdonkeyPlaque", "clean");
        if (bIsClean) { Picture("plaque_clean", {.bPerLanguage = true, .ClueText = "Steam winch\nRead before use"}); }
        else if (Is("2_SteamdonkeyPlaque", "dirty")) { Picture("plaque_dirty", {.bPerLanguage = true}); }
        else { Picture("plaque_cleansol", {.bPerLanguage = true}); }
        ShowWinch({"steamdonkey3", "steamdonkey2", "steamdonkey1"});
        Picture(Is("2_SteamdonkeyHatch", "open") && !IsBurning() ? "hatch_open" : "hatch_closed");
        // A clean plaque needs no more work, so the tap passes over Scene110 and goes to 111.
        Target("Scene109To110", Go(bIsClean ? 111 : 110));
        Tap("Scene109To112", GetWayToFurnace());
        Tap("Scene109To113", Go(113));
    }

private:
    static bool IsBurning() { return Is("2_SteamdonkeyFire", "on"); }

    // The first tap only opens the hatch, the next one goes to the furnace. Once the fire burns,
    // "2_SteamdonkeyHatch" can still be "open", so the fire has to be asked about too, or the
    // player could get back in.
    Action GetWayToFurnace()
    {
        if (Is("2_SteamdonkeyHatch", "closed"))
        {
            return Do({.Gives = {{"2_SteamdonkeyHatch", "open"}}, .Sounds = {{"sfx_hatch_open_01", 0.65, 0.85}}, .Seconds = 0.4});
        }
        return IsBurning()
                   ? SayInEnglish("I've already ignited the furnace, it's best to keep the hatch closed to let the pressure build up", 4.2)
                   : Go(112);
    }
};
template struct SceneEntry<Scene109, 109>;
