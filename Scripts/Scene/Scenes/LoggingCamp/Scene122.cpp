/*
 * Unscrews the cap and fills the crane's tank from the jerrycan. The saved key goes from "closed"
 * through "open" to "filled"; bHasCap and bFills keep the pictures in step with the movements,
 * which last longer than the change of the key.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The fuel tank of the crane. The can holds enough for it and for the fire of the winch; it is empty after the second of them.
class Scene122 : public BaseAct2LoggingCampScenes
{
public:
    Scene122() : BaseAct2LoggingCampScenes({.SceneNum = 122, .BackSceneNum = 121}) {}

    void Arrive() override { bHasCap = !Is("2_CraneFuelTank", "open"); }

    void Build() override
    {
        Picture("tank", {.bPerLanguage = true, .ClueText = "DIESEL ONLY\nWipe your hands"});
        Target("Scene122Tank", TankAnswers());
        // The still cap shows on a later visit, as bHasCap stays false for the one in which it was
        // unscrewed and the tank filled.
        if (bHasCap && Is("2_CraneFuelTank", "filled")) { Picture("cap"); }
        else if (bHasCap) { Sheet("cap_sheet", {.Columns = 7, .Rows = 4, .Seconds = 1.6}); }
        if (Is("2_CraneFuelTank", "closed"))
        {
            Tap("Scene122Cap", [this] { Open(); });
        }
        if (bFills) { Picture("jerrycan"); }
    }

private:
    Answers TankAnswers()
    {
        if (Is("2_CraneFuelTank", "open"))
        {
            return {{"item_jerrycanfilled", [this] { Fill(); }},
                    {"item_jerrycan", Say("INGAMETEXT_1056", 3.5)},
                    {PlainTap, Say("INGAMETEXT_1057", 3.5)}};
        }
        // A full tank is remarked on only while the hook is still raised; a closed one stays
        // silent.
        return {{AnyOther, Is("2_CraneFuelTank", "filled") && Is("2_Hook", "raised") ? Say("INGAMETEXT_1055") : Nothing}};
    }

    void Open()
    {
        // As long as the cap's film: the cap is cleared at 1.2 seconds with a further 0.4, which
        // makes 1.6.
        LockFor(1.6);
        SoundRow({"sfx_action_screw_10_", 0.25}, {1, 2, 3, 4, 5}, 0.325, true);
        Change({{"2_CraneFuelTank", "open"}});
        Play("cap_sheet");
        After(1.2, [this] { Set(bHasCap, false, 0.4); });
    }

    void Fill()
    {
        LockFor(3.15);
        // Soaked coal means the can has served the furnace already, so this use empties it.
        // Otherwise it is only deselected and stays for the coal.
        const bool bIsLast = Is("2_Coal", "diesel");
        bIsLast ? RemoveSelectedItem() : DeselectItem();
        Sound("sfx_liquid_fill_03", 0.1, 0.9);
        bFills = true;
        Change({{"2_CraneFuelTank", "filled"}}, 0.4);
        After(2.7, [this] { Set(bFills, false, 0.4); });
        After(3.25, bIsLast ? Say("INGAMETEXT_1053") : Say("INGAMETEXT_1054", 5.0));
    }

    bool bHasCap = false; // once it is off, it stays so for the visit
    bool bFills = false;
};
template struct SceneEntry<Scene122, 122>;
