/*
 * Takes the drawer through the states of "1_NS": locked, then "closed", which means unlocked but
 * still shut, then "open". Build picks the view from that state, and bKeyTurns covers the time in
 * which the key's animation runs.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act1Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The drawer of the nightstand. A key unlocks it, then it can be opened.
class Scene66 : public BaseAct1CabinScenes
{
public:
    Scene66() : BaseAct1CabinScenes({.SceneNum = 66, .BackSceneNum = 65, .bShouldAutoLoadImage = false}) {}

    void Build() override
    {
        if (Is("1_NS", "open")) { ShowInside(); }
        else { ShowClosed(); }
    }

private:
    void ShowInside()
    {
        Base("open");
        Tap("Scene66OpenBackground",
            Is("1_HexKey", "no") ? Nothing : Say("INGAMETEXT_79", 3.8, "Nothing else in here looks useful, only the hex key"));
        Takeable("hexkey", "Scene66HexKey",
                 {.Item = "item_hexkey",
                  .Gives = {{"1_HexKey", "yes"}},
                  .Sounds = {{"sfx_item_takesmall_04", 0.6}},
                  .Said = {"INGAMETEXT_486"}});
    }

    void ShowClosed()
    {
        Base("closed");
        if (bKeyTurns) { Sheet("KeyAnim", {.File = "key_sheet", .Columns = 6, .Rows = 6, .Seconds = 1.7, .bRuns = true}); }
        // While the key turns, "1_NS" may already be "closed"; the flag keeps the drawer from
        // being opened before the animation is over.
        if (Is("1_NS", "closed") && !bKeyTurns)
        {
            Target(
                "Scene66Unlocked",
                Do({.Gives = {{"1_NS", "open"}}, .Sounds = {{"sfx_drawer_open_02", 0.6}, {"sfx_drawer_open_03", 0.75}}, .Seconds = 0.65}));
            return;
        }
        const Action Locked = Say("INGAMETEXT_22", 3.8, "The drawer's locked, I'll need a key to open it");
        Target("Scene66Closed", Locked);
        Target("Scene66ClosedLock", {{"item_keyns", [this] { TurnKey(); }}, {PlainTap, Locked}});
    }

    void TurnKey()
    {
        constexpr double FadeTime = 0.2;
        constexpr double Gone = 1.89;
        LockFor(Gone);
        // Has to come before Use, so that a Build after the change of "1_NS" finds the flag set.
        bKeyTurns = true;
        Use({.Gives = {{"1_NS", "closed"}},
             .Sounds = {Later(0.7, {"sfx_item_keycard_01", 0.075}), Later(1.125, {"sfx_door_unlock_05", 0.225, 1.2})},
             .Seconds = FadeTime})();
        // The fade starts at 1.89 - 0.2 = 1.69 seconds, about when the sheet's 1.7 are over, and
        // ends together with the lock.
        After(Gone - FadeTime, [this] { Set(bKeyTurns, false, FadeTime); });
    }

    bool bKeyTurns = false;
};
template struct SceneEntry<Scene66, 66>;
