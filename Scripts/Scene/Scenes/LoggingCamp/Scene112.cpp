/*
 * Takes the furnace from empty to burning. The saved keys for coal and fire hold the lasting
 * progress, while four flags hold what passes within a visit. Build draws from both and asks
 * FurnaceAnswers for what the furnace takes now; the chosen handler changes keys or flags, and
 * timers put the flags back.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The furnace of the steam winch. Coal doesn't catch fire from sparks alone: it takes diesel, poured over it before or while they fly.
class Scene112 : public BaseAct2LoggingCampScenes
{
public:
    Scene112() : BaseAct2LoggingCampScenes({.SceneNum = 112, .BackSceneNum = 109, .GlobalShiftX = 0.0325}) {}

    void Build() override
    {
        if (Is("2_Coal", "placed", "diesel")) { Picture("coal"); }
        if (Is("2_Coal", "diesel")) { Picture("coaldiesel", {.Alpha = 0.5}); }
        // Light stores the fire at once, so without the flag the flames would show before the
        // sparks have had their second.
        if (IsBurning() && !bCatchesFire)
        {
            Hear({.Name = "sfx_misc_fire_01", .Volume = 0.075, .FadeInTime = 0.65});
            Picture("illuminated", {.Flicker = 0.3, .FlickerTime = 0.075});
            Film("fire", {.Shared = "fire_anim_01", .Mask = "firemask", .Alpha = 0.925});
        }
        // The film runs once and lasts as long as the flag does, so it isn't cut off or left
        // standing at its end.
        if (bSparksFly) { Film("spark", {.bAddsLight = true, .Alpha = 0.85, .bLoops = false, .Seconds = SparkTime}); }
        Target("Scene112Furnace", FurnaceAnswers());
    }

private:
    static constexpr double SparkTime = 5.75;

    static bool IsBurning() { return Is("2_SteamdonkeyFire", "on"); }

    // The order of the tests matters: fire comes before the wait, and the wait before the state of
    // the coal, so a waiting furnace can't be struck or filled a second time.
    Answers FurnaceAnswers()
    {
        const Action SayHalf = Say("INGAMETEXT_798", 3.9);
        if (IsBurning())
        {
            return {{AnyOther,
                     Say("INGAMETEXT_108", 3.9, "Excellent, I managed to ignite it! There should be enough coal to last quite a while")}};
        }
        // After a strike in vain the wait is 7.0 seconds but the sparks last 5.75, so the can has
        // no effect in the last 1.25. After Pour no sparks fly, and the can does nothing for the
        // whole wait.
        if (bWaits)
        {
            return {{"item_jerrycanfilled", bSparksFly ? [this] { PourIntoSparks(); } : Nothing}, {AnyOther, Nothing}};
        }
        if (Is("2_Coal", "diesel"))
        {
            return {{"item_flintandsteel", [this] { Light(); }},
                    {"item_flint", SayHalf},
                    {"item_striker", SayHalf},
                    {PlainTap, Say("INGAMETEXT_1031", 3.6)}};
        }
        if (Is("2_Coal", "placed"))
        {
            return {{"item_flintandsteel", [this] { StrikeInVain(); }},
                    {"item_jerrycanfilled", [this] { Pour(); }},
                    {"item_flint", SayHalf},
                    {"item_striker", SayHalf},
                    {PlainTap, bHasFailed ? Say("INGAMETEXT_1032") : Say("INGAMETEXT_1033", 3.6)}};
        }
        return {{"item_coal", Use({.Gives = {{"2_Coal", "placed"}},
                                   .Sounds = {{"sfx_item_debris_02", 0.175, 1.15},
                                              {"sfx_action_poursolid_02", 0.125, 0.85},
                                              Later(0.15, {"sfx_item_debris_01", 0.25, 0.925})}})},
                {"item_flintandsteel", Say("INGAMETEXT_195", 3.6)},
                {PlainTap, Say("INGAMETEXT_1034", 3.9)}};
    }

    // Assigning the flag draws nothing by itself: StrikeInVain rebuilds the scene afterwards, and
    // Light goes on to Use.
    void Strike()
    {
        Sound("sfx_misc_flintstrike_01", 0.3, 1.15);
        Sound(Later(0.4, {"sfx_misc_sparks_07", 0.08, 0.8}));
        bSparksFly = true;
        After(SparkTime, [this] { Set(bSparksFly, false); });
    }

    // The furnace takes nothing for so long.
    void WaitFor(double Seconds)
    {
        bWaits = true;
        After(Seconds, [this] { Set(bWaits, false); });
    }

    void StrikeInVain()
    {
        DeselectItem();
        Strike();
        WaitFor(7.0);
        Rebuild();
        // The fire is tested first, so a strike rescued with diesel doesn't count as failed.
        // std::exchange returns the old value while setting the new one: the first failure speaks,
        // later ones in the visit stay silent.
        After(5.0, [this] {
            if (!IsBurning() && !std::exchange(bHasFailed, true)) { Say("INGAMETEXT_1028", 3.9)(); }
        });
    }

    // The crane's tank needs the rest, unless it is full already.
    void EmptyJerrycan()
    {
        // Scene122 makes the matching test on the coal, so whichever of the two is served second
        // takes the can away.
        Sound("sfx_liquid_pour_05", 0.25, 1.05);
        if (Is("2_CraneFuelTank", "filled")) { RemoveSelectedItem(); }
        else
        {
            DeselectItem();
            After(1.25, Say("INGAMETEXT_1029", 4.2));
        }
    }

    void Pour()
    {
        EmptyJerrycan();
        WaitFor(1.7);
        Change({{"2_Coal", "diesel"}}, 0.8);
    }

    void PourIntoSparks()
    {
        EmptyJerrycan();
        // The can is the selected item here, so the flint and steel has to be removed by its name.
        RemoveItemNamed("item_flintandsteel");
        // Both keys change together, so the coal is not left soaked but unlit while the sparks
        // still fly.
        Change({{"2_Coal", "diesel"}, {"2_SteamdonkeyFire", "on"}}, 1.5);
    }

    void Light()
    {
        LockFor(2.5);
        Strike();
        // Has to be set before Use stores the fire, or a view built from that change would already
        // show the flames.
        bCatchesFire = true;
        Use({.Gives = {{"2_SteamdonkeyFire", "on"}}})();
        After(1.0, [this] { Set(bCatchesFire, false, 1.5); });
    }

    bool bSparksFly = false;
    bool bWaits = false;
    bool bHasFailed = false;   // with sparks alone, in this visit
    bool bCatchesFire = false; // it is lit, but doesn't show yet
};
template struct SceneEntry<Scene112, 112>;
