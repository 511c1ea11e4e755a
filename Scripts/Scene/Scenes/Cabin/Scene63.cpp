/*
 * Takes the stove from a closed door through wood and matches to a fire, and the kettle from the
 * hand to the top and back. DoorAnswers() and TopAnswers() offer what fits the present state.
 * Lighting the wood and setting down the filled kettle both call StartProcessIfReady(), so the two
 * can come in either order. Once IsProcessDone() holds, there is steam and the kettle can be
 * taken.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act1Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The stove. With wood and fire in it, it brings the kettle on its top to the boil.
class Scene63 : public BaseAct1CabinScenes
{
public:
    Scene63() : BaseAct1CabinScenes({.SceneNum = 63, .BackSceneNum = 52, .OffsetBiasY = 0.0}) {}

    void Build() override
    {
        HearStove(0.04, 0.0375);
        ShowStove();
        Target("Scene63StoveDoor", DoorAnswers());
        Target("Scene63StoveTop", TopAnswers());
        if (Is("1_Teapot", "placed2"))
        {
            Picture("teapot");
            // Before it boils, a tap only gives a remark, which depends on whether the fire burns.
            Tap("Scene63Teapot", IsProcessDone() ? TakeKettle() : Say(Is("1_StoveFire", "on") ? "INGAMETEXT_1251" : "INGAMETEXT_1252"));
        }
        if (IsProcessDone())
        {
            Film("steam_video", {.Shared = "smoke_anim_01", .Mask = "steam_mask", .Alpha = 0.65, .Speed = 0.9, .Fades = {.In = 0.6}});
        }
    }

private:
    void ShowStove()
    {
        // While the wood catches, 1_StoveDoor may already say "closed", so bTakesFire has to
        // overrule it to keep the door open in the picture.
        if (Is("1_StoveDoor", "closed") && !bTakesFire)
        {
            Picture("stove_closed");
            if (Is("1_StoveFire", "on")) { Picture("stove_closed_fire", {.Flicker = 0.2}); }
            return;
        }
        Picture("stove_open");
        if (Is("1_Firewood", "placed")) { Picture("wood"); }
        if (bTakesFire)
        {
            Picture("stove_open_fire");
            Film("fire", {.Shared = "fire_anim_01", .Mask = "fire_mask", .Alpha = 0.85, .Speed = 0.9});
        }
    }

    Answers DoorAnswers()
    {
        // Has to come first: lighting also closes the door, and the next case would let the player
        // open it again.
        if (Is("1_StoveFire", "on")) { return {{AnyOther, Nothing}}; }
        if (Is("1_StoveDoor", "closed"))
        {
            return {{AnyOther, Do({.Gives = {{"1_StoveDoor", "open"}},
                                   .Sounds = {{"sfx_hatch_open_01", 0.55, 1.1}, {"sfx_hatch_metalcreak_01", 0.04, 1.85}},
                                   .Seconds = 0.5})}};
        }
        if (Is("1_Firewood", "placed"))
        {
            // With wood in place, matches light it and everything else gets the same remark.
            return {{"item_matches", [this] { Light(); }}, {AnyOther, Say("INGAMETEXT_1242", 3.9)}};
        }
        return {
            {"item_firewood", Use({.Gives = {{"1_Firewood", "placed"}},
                                   .Sounds = {{"sfx_item_takewood_01", 0.4, 1.15}, {"sfx_item_placewood_01", 0.35, 0.75}}})},
            {"item_matches", Say("INGAMETEXT_1243")},
            {"item_axelog", Say("INGAMETEXT_1244")},
            {PlainTap, Say("INGAMETEXT_1246", 3.9)},
            {AnyOther, Say("INGAMETEXT_1245")},
        };
    }

    // The wood catches fire behind the open door, and then the door falls shut.
    void Light()
    {
        constexpr double Shuts = 2.25;
        constexpr double ShuttingTime = 0.5;
        // Covers the burning behind the open door and the time it takes to shut: 2.25 + 0.5 = 2.75
        // seconds.
        LockFor(Shuts + ShuttingTime);
        // Set before the state changes, or the door would be shown shut at once.
        bTakesFire = true;
        // Use() only returns an action; the brackets at the end run it here.
        Use({.Gives = {{"1_StoveFire", "on"}, {"1_StoveDoor", "closed"}},
             .Sounds = {{"sfx_action_ignitematch_01", 0.35},
                        Later(Shuts, {"sfx_hatch_open_01", 0.4, 0.9}),
                        Later(Shuts + 0.2, {"sfx_hatch_metalclose_01", 0.15, 1.25})},
             .Seconds = 0.3,
             .Then = [this] { StartProcessIfReady(); }})();
        // From here on the picture follows 1_StoveDoor again, which by now says "closed".
        After(Shuts, [this] { Set(bTakesFire, false, ShuttingTime); });
    }

    Answers TopAnswers()
    {
        // With a kettle already on top, nothing more can be put there.
        if (Is("1_Teapot", "placed2", "placed3")) { return {{AnyOther, Nothing}}; }
        return {
            {"item_teapotfilled", Use({.Gives = {{"1_Teapot", "placed2"}},
                                       .Sounds = {{"sfx_item_placemetal_04", 0.3, 1.25}},
                                       .Then = [this] { StartProcessIfReady(); }})},
            {"item_teapotboiled", Say("INGAMETEXT_1247", 3.9)},
            {"item_teapot", Say("INGAMETEXT_1248", 3.9)},
            {AnyOther, Is("1_Teapot", "yes_boiled") ? Nothing : Say("INGAMETEXT_1249", 3.9)},
        };
    }

    // Only its steam stays for a moment.
    Action TakeKettle()
    {
        return [this] {
            // If the item is not taken, the kettle stays on the stove and its state is unchanged.
            if (!TakeItem("item_teapotboiled")) { return; }
            Sound("sfx_item_metal_04", 0.225, 1.05);
            StopAmbientSoundNamed("sfx_misc_teakettle_01");
            // Removed by hand, because the change of state below takes 0.6 seconds and the kettle
            // should be gone at once.
            RemoveComponentByName("teapot");
            Say("INGAMETEXT_1250")();
            Change({{"1_Teapot", "yes_boiled"}}, 0.6);
        };
    }

    // True from the striking of the match until the door falls shut; it affects only what is
    // drawn.
    bool bTakesFire = false;
};
template struct SceneEntry<Scene63, 63>;
