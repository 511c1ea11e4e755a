/*
 * Runs the rain barrel from a missing spigot to a full kettle. Build reads the progress into a
 * RainBarrel, which decides what the barrel and the spigot answer to the item in hand. Fitting and
 * placing just store a new state, but Fill also marks the scene busy and plays a timed sequence on
 * pictures that Build adds for that time. A last rebuild then leaves the scene in its resting
 * state.
 */
#include "Scripts/Components/SpriteComponent.h"
#include "Scripts/Controller/Audio/Sound/SoundController.h"
#include "Scripts/Scene/BaseGameScene/Custom/Act1Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/HunterCamp/RainBarrel.h"

// The rain barrel. The player fits its spigot, stands the kettle beneath it and fills it.
class Scene25 : public BaseAct1HunterCampScenes
{
public:
    Scene25() : BaseAct1HunterCampScenes({.SceneNum = 25, .BackSceneNum = 24}) {}

    void Build() override
    {
        HidePollen();
        const RainBarrel Barrel(State("1_Spigot"), State("1_Teapot"));
        // The answers are chosen now, and their actions hold this and not Barrel, which is gone
        // when Build returns.
        Target("Scene25Barrel", BarrelAnswers(Barrel));
        Target("Scene25Spigot", SpigotAnswers(Barrel));
        if (Barrel.IsKettleBeneath())
        {
            Picture("teapot");
        }
        if (Barrel.IsKettleFull())
        {
            // During the filling the water starts invisible and Fill fades it in; in a later visit
            // it is there at once.
            Picture("teapot_water", {.Alpha = IsBusy() ? 0.0 : 1.0});
            Tap("Scene25Teapot", Take({.Item = "item_teapotfilled",
                                       .Gives = {{"1_Teapot", "yes_filled"}},
                                       .Sounds = {{.Name = "sfx_item_bottle_01", .Volume = 0.165, .Pitch = 0.95, .FadeInTime = 0.5},
                                                  {"sfx_item_grass_01", 0.65, 1.1}},
                                       .Said = {"INGAMETEXT_828"}}));
        }
        // The film and the running water exist just in a build made while the scene is busy, and
        // Fill's timed steps rely on them.
        if (IsBusy())
        {
            Film("ripple_video", "ripple_sheet_03", {.Mask = "teapot_mask", .Alpha = 0.0, .Tint = {0.8f, 0.714f, 0.639f}});
            Sheet("water_sheet", 10, 2, 20, 0.9, true);
        }
        if (Barrel.HasSpigot())
        {
            Picture("spigot_nohandle");
            Sheet("spigot_sheet", 2, 9, 18, 0.8, true);
        }
    }

private:
    Answers BarrelAnswers(const RainBarrel& Barrel)
    {
        if (Barrel.CanPlaceKettle())
        {
            return {{"item_teapot", [this] { PlaceKettle(); }}, {AnyOther, Say("INGAMETEXT_1128")}};
        }
        // An empty kettle beneath the barrel gets a remark; a full or taken one gets no answer.
        return {{AnyOther, State("1_Teapot") == "placed1" ? Say("INGAMETEXT_1129") : [] {}}};
    }

    Answers SpigotAnswers(const RainBarrel& Barrel)
    {
        // The kettle can be placed before the spigot is fitted, so both orders lead to the state
        // that CanFill asks for.
        if (!Barrel.HasSpigot())
        {
            return {{"item_spigot", [this] { FitSpigot(); }},
                    {"item_teapot",
                     [this] {
                         Sound("sfx_item_pickupdirt_01", 0.6, 0.95);
                         PlaceKettle();
                     }},
                    {AnyOther, Say("INGAMETEXT_1131")}};
        }
        // Filling sets 1_Teapot to "filled", after which CanFill is false and a second tap on the
        // spigot does not start the water again.
        if (Barrel.CanFill())
        {
            return {{AnyOther, [this] { Fill(); }}};
        }
        if (Barrel.CanPlaceKettle())
        {
            return {{"item_teapot", [this] { PlaceKettle(); }}, {AnyOther, Say("INGAMETEXT_1130", 3.6)}};
        }
        return {{AnyOther, [] {}}};
    }

    void PlaceKettle()
    {
        Sound("sfx_item_pickupdirt_01", 0.35, 0.9);
        UseUp({{"1_Teapot", "placed1"}});
    }

    void FitSpigot()
    {
        Sound("sfx_item_placemetal_01", 0.45, 0.9);
        UseUp({{"1_Spigot", "placed"}});
    }

    // The handle turns open, the water runs for a while, and the handle turns shut.
    void Fill()
    {
        constexpr double OpeningTime = 2.4;
        constexpr double ClosingStart = 5.4;
        constexpr double End = ClosingStart + OpeningTime;
        // With these values the handle opens from 0 to 2.4, rests until 5.4 and closes until 7.8.
        // The busy time must be set before the change, so that a build the change brings about
        // already finds IsBusy true and adds the water and the film.
        BusyFor(End);
        LockFor(End);
        Change({{"1_Teapot", "filled"}});

        TurnHandle(true);
        After(0.5, [this] {
            Get<SpriteComponent>("water_sheet")->PlayAnim();
            Fade("water_sheet", 1.0, 0.75);
        });
        After(0.7, [this] {
            Sound({.Name = "sfx_misc_pouringwater_01", .Volume = 0.065, .Pitch = 0.7, .FadeInTime = 0.65});
            Sound({.Name = "sfx_liquid_pour_06", .Volume = 0.275, .Pitch = 0.825, .FadeInTime = 0.65});
        });
        After(0.75, [this] {
            Fade("teapot_water", 1.0, 3.5);
            Fade("ripple_video", 0.2, 3.5);
        });
        // The handle stands still from here until ClosingStart, while the water runs on.
        After(OpeningTime, [this] { Get<SpriteComponent>("spigot_sheet")->StopAnim(); });
        After(ClosingStart, [this] { TurnHandle(false); });
        // The water fades from 6.65 to 7.4, so it is gone shortly before the handle stops at 7.8.
        After(ClosingStart + 1.25, [this] { Fade("water_sheet", 0.0, 0.75); });
        After(End, [this] {
            Get<SpriteComponent>("spigot_sheet")->StopAnim();
            // The ripple film is not faded out by a step of its own; a build outside the busy time
            // leaves it out, along with the water sheet.
            Rebuild(2.0);
        });
    }

    // Both turns share one sheet and one row of squeaks; bOpens is what tells them apart for
    // PlayAnim.
    void TurnHandle(bool bOpens)
    {
        Get<SpriteComponent>("spigot_sheet")->PlayAnim("normal", bOpens);
        const std::string Squeak = "sfx_misc_squeakyhandle_0";
        SoundControllerRef()->PlaySoundSequence({Squeak + "1", Squeak + "2", Squeak + "3", Squeak + "4", Squeak + "2", Squeak + "3"}, 0.4,
                                                0.4, true, 0.045, 0.0, 0.85);
    }
};
static const SceneEntry<Scene25> Entry(25);
